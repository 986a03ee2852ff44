#pragma once
#include "MyUniversityData.h"

#include <algorithm>
#include <memory>
#include <optional>

class IPersonaEngine;
class IPostmanEngine;
class Season;
class SportsPlayer;
class SportsTeam;

struct LeagueRules;
struct LeagueServices;

struct UniversityMetadata {
    int Id = 0;
    QString Name, City, Description, Motto, Color, Logo;
    int PlayerTitleId = -1;                         // that its best man may carry into the draft
};

struct UniversityMetadatas {
    std::vector<UniversityMetadata> ListMetadatas;

    // For whoever runs one of them.
    bool AreJobsOffered = false;                    // beside the coach's club
    int ProbabilityToBeFired = 0;                   // in a year with a bad name
    int AvailablePolicies = 0, AvailableBuildings = 0;
    std::vector<MyUniversityPolicy> ListPolicies;
    std::vector<MyUniversityBuilding> ListBuildings;

    const UniversityMetadata* GetMetadataById(int id) const;
};

// A university of the league, as it stands: its coach, what it teaches, how it ranks.
struct UniversityData {
    static constexpr int BEST_FRIEND = 5;

    int Id = 0;
    QString CoachName;
    QString OverrideName, OverrideDescription, OverrideMotto, OverrideColor, OverrideLogoUrl;       // the user's own
    int ChampionTitles = 0;
    int StatsPlayersWithTitles = 0, StatsProspects = 0;
    bool IsInFirstLeague = false;
    int CoachYearAtUniversity = 0;
    int friendship = 0;
    int RankingPoints = 0;
    int Ranking = 0, LastYearRanking = -1;          // 0 is the best
    int DraftedPlayers = 0, TotalDraftedPlayers = 0;
    int FirstStrategy = 0, SecondStrategy = 0;      // what it is known for
    std::vector<QString> listUniversityRankedPlayers;
    bool OffersJob = false;                         // it has written to the user this year

    UniversityData() = default;
    UniversityData(int id, const QString& coachName, int ranking, bool isFirstLeague, const LeagueRules& rules);

    int Friendship() const { return friendship; }
    void SetFriendship(int value) { friendship = std::clamp(value, 0, BEST_FRIEND); }
    void OnListPlayersGenerated(const std::vector<std::shared_ptr<SportsPlayer>>& players);
    void OnPlayerAwarded();
    void SetRanking(int ranking);
    void PromoteToNewLeague();
    void DemoteToSecondLeague(const QString& newCoachName, const LeagueRules& rules);
    void FireCoach(const QString& newCoachName);
    void DrawSpecialties(const LeagueRules& rules);
};

// The universities that young players come from: two leagues of ten, ranked once a year by those who were drafted.
class UniversityEngine {
public:
    ::UniversityMetadatas UniversityMetadatas;

    static UniversityEngine& GetInstance();
    void InitMetadata(const ::UniversityMetadatas& metadatas);
    void RestartGame();

    std::vector<UniversityData>& GetListUniversities();         // none in a sport without a draft
    std::vector<const UniversityData*> GetRankedListUniversities();
    UniversityData* GetUniversityById(int id);
    void SaveListUniversities();
    void ImportGameSave(const std::vector<UniversityData>& list, const std::shared_ptr<MyUniversityData>& mine);
    void GenerateUniversitiesForTeams(const Season& season, const std::vector<QString>& lastNames);

    void OnPlayerDrafted(const SportsPlayer& player);
    void OnDraftEnded();
    void GenerateUniversitiesRanking(const SportsTeam& coachTeam, const std::vector<QString>& lastNames, IPostmanEngine& postmanEngine);

    // The one that the user runs, beside his club or, in the universities' league, as his club.
    MyUniversityData* GetMyUniversityData();                    // also of the last one, which he has left; none: he has never run one
    UniversityData* GetMyUniversity();                          // none when he runs none
    void SaveMyUniversityData();
    bool IsManagingUniversity() { return GetMyUniversity() != nullptr; }
    bool CanTakeOwnership(const UniversityData& university, const SportsTeam& coachTeam);
    bool IsJobOffered(const UniversityData& university, const SportsTeam& coachTeam) { return university.OffersJob && CanTakeOwnership(university, coachTeam); }
    void CoachTakesOwnership(const SportsTeam& coachTeam, int universityId, IPersonaEngine& personaEngine);
    void LeaveMyUniversity();
    void RemindOfBudget(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    std::pair<std::vector<const MyUniversityPolicy*>, std::vector<const MyUniversityBuilding*>> GetMyUniversityOffers();     // of this year
    int SetMyUniversityBudget(const MyUniversityBudget& budget, SportsTeam& coachTeam, const LeagueServices& services);        // the points that his players get
    static int GetCollegeReward(int trainingBudget, int reputation) { return trainingBudget * 1000 + reputation * 100; }     // the same, before it is paid
    void JoinMyUniversityInCollegeMode(const SportsTeam& coachTeam, IPersonaEngine& personaEngine);
    void OnCollegeSeasonFinished(const SportsTeam& coachTeam, int ranking, bool madePlayoffs, bool isChampion, IPostmanEngine& postmanEngine);
    void OnCollegeModeDraftPlayed(int coachDraftedPlayers);

    // As the user calls and describes them.
    QString GetUniversityName(const UniversityMetadata& metadata);
    QString GetUniversityName(int id);                          // empty for one that isn't there
    QString GetUniversityDescription(const UniversityMetadata& metadata);
    QString GetUniversityMotto(const UniversityMetadata& metadata);
    QString GetUniversityColor(const UniversityMetadata& metadata);

private:
    void CalculateUniversitiesRankings(bool resetsPoints);
    void OfferJob(UniversityData& university, const SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    void JudgeMyYear(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    void FireMeIfDisliked(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine);
    QString Called(const UniversityMetadata& metadata, QString UniversityData::*own, QString UniversityMetadata::*usual);

    std::vector<UniversityData> universities;
    std::optional<std::shared_ptr<MyUniversityData>> myUniversity;
};
