#pragma once
#include <QString>

#include <array>
#include <vector>

struct UniversityData;
struct UniversityMetadatas;

// Something to try for a year. It costs college points, and may or may not work.
struct MyUniversityPolicy {
    enum PolicyType : int { BetMarketing, BetHiring, BetTraining, BetFacilities, FireCoach, CoachReputation };

    QString Id, Name, Description;
    PolicyType Type = BetMarketing;
    int Price = 0;
    int ProbabilityToWork = 50, RewardValue = 0;
    bool HasConditions = false;
    int MinRanking = 20, MaxRanking = -1;           // 0 is the best; these and the next stand for no bound
    int MinReputation = 10, MaxReputation = -1;
};

// Stands for ever once it is paid for with facility points, and may be of use each year.
struct MyUniversityBuilding {
    enum BonusType : int { None, Marketing, Hiring, Training, Facilities, Reputation };

    QString Id, Name, Description;
    BonusType Type = None;
    int Price = 0;
    int ProbabilityToGenerateBonus = 100, Bonus = 0;
    bool HasConditions = false;
    QString RequiredBuildingId;
    int MaxRanking = -1;
};

// What a year's college points go into: one for each step of the four, and the policies' prices.
struct MyUniversityBudget {
    enum Purpose : int { Marketing, Hiring, Training, Facilities, PURPOSES };

    std::array<int, PURPOSES> Steps{};
    std::vector<const MyUniversityPolicy*> Policies;
    std::vector<const MyUniversityBuilding*> Buildings;

    int GetCollegePoints() const;
    int GetFacilityPoints() const;
};

// How a year ended.
struct MyUniversityYear {
    int Ranking = 0, Reputation = 0, DraftedPlayers = 0;
};

// The university that the user runs beside his club: its name among universities, and what this year's points go into.
struct MyUniversityData {
    static constexpr int MAX_REPUTATION = 10;

    int UniversityId = 0;
    int Reputation = 5;                     // 1 to 10
    int CollegePoints = 2, FacilityPoints = 0;
    int ScholarYearsSpent = 0;
    bool HasDecidedTheBudget = false;
    int BudgetMarketing = 1, BudgetHiring = 0, BudgetTraining = 0, BudgetFacilities = 0;
    std::vector<QString> ListAvailableFacilities, ListBuiltFacilities, ListSuccessFacilities;
    std::vector<QString> ListAvailablePolicies, ListEnactedPolicies, ListSuccessPolicies;
    std::vector<MyUniversityYear> ListYears;
    bool HasLeft = false;

    MyUniversityData() = default;
    explicit MyUniversityData(int universityId) : UniversityId(universityId) {}

    // What is on offer is drawn once a year.
    std::vector<const MyUniversityPolicy*> GetAvailablePolicies(const UniversityData& university, const UniversityMetadatas& metadatas, bool isCollegeMode);
    std::vector<const MyUniversityBuilding*> GetAvailableFacilities(const UniversityData& university, const UniversityMetadatas& metadatas);
    bool IsPolicyConditionFilled(const UniversityData& university, const MyUniversityPolicy& policy) const;
    bool IsBuildingConditionFilled(const UniversityData& university, const MyUniversityBuilding& building) const;

    bool CanPay(const MyUniversityBudget& budget) const;
    void SetBudget(const MyUniversityBudget& budget, const UniversityMetadatas& metadatas);
    void OnSeasonEnd(const UniversityData& university, bool isCollegeMode, int universitiesPerLeague);
    void IncreaseReputation(int bonus);

private:
    int GetPolicyReward(const MyUniversityPolicy& policy);
    int GetBuildingReward(const MyUniversityBuilding& building);
};
