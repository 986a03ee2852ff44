/*
 * Runs the user's university through its year: what is on offer is drawn, a budget is chosen and
 * paid, and the season's end judges the result. DrawOnce keeps the offers in the stored id lists,
 * SetBudget turns steps, policies and buildings into this year's budget and next year's points,
 * and OnSeasonEnd clears the lists so that the next year draws anew. Reputation ties the years
 * together, as it decides which policies can be offered.
 */
#include "MyUniversityData.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "UniversityEngine.h"

SAVED(MyUniversityPolicy, Id, Name, Type, Description, Price, ProbabilityToWork, RewardValue, HasConditions, MinRanking, MaxRanking, MinReputation, MaxReputation)
SAVED(MyUniversityBuilding, Id, Name, Type, Description, Price, ProbabilityToGenerateBonus, Bonus, HasConditions, RequiredBuildingId, MaxRanking)
SAVED(MyUniversityYear, Ranking, Reputation, DraftedPlayers)
SAVED(MyUniversityData, UniversityId, Reputation, CollegePoints, FacilityPoints, ScholarYearsSpent, HasDecidedTheBudget, BudgetMarketing, BudgetHiring,
      BudgetTraining, BudgetFacilities, ListAvailableFacilities, ListBuiltFacilities, ListAvailablePolicies, ListEnactedPolicies, ListSuccessPolicies, HasLeft,
      ListSuccessFacilities, ListYears)

namespace {

// Rankings count from 0, the best, so 19 is the twentieth place, and a minimum of 20 lies beyond
// them all.
constexpr int WORST_RANKING = 19, MAX_FACILITY_POINTS = 1000;

bool Has(const std::vector<QString>& ids, const QString& id) { return std::ranges::count(ids, id) > 0; }

// A lowest value above all others, and a highest of nothing, are no bounds.
bool IsWithin(int value, int min, int max, int highest) { return (min >= highest || value >= min) && (max <= 0 || value <= max); }

// The ids are the caller's stored list, filled only while it is empty, so later calls in the same
// year return the same offers, without asking the condition again. If nothing was possible the
// list stays empty, and the next call tries once more.
template <class Item, class Condition>
std::vector<const Item*> DrawOnce(std::vector<QString>& ids, const std::vector<Item>& all, int count, const Condition& isPossible) {
    if (ids.empty()) {
        for (auto& item : all)
            if (isPossible(item)) ids.push_back(item.Id);
        ListExtensions::Shuffle(ids);
    }
    // Shortens the shuffled list to the number on offer: 7 possible ones and a count of 3 leave 3,
    // while 2 possible ones stay 2.
    ids.resize(std::min<std::size_t>(ids.size(), count));
    std::vector<const Item*> items;
    for (auto& id : ids)
        if (const auto item = std::ranges::find(all, id, &Item::Id); item != all.end()) items.push_back(&*item);
    return items;
}

}

// Steps and policies are paid from the same points: steps of 1, 0, 2 and 0 with a policy at 2 make
// 5. Buildings are paid from the other kind.
int MyUniversityBudget::GetCollegePoints() const {
    int points = 0;
    for (const int steps : Steps) points += steps;
    for (auto* policy : Policies) points += policy->Price;
    return points;
}

int MyUniversityBudget::GetFacilityPoints() const {
    int points = 0;
    for (auto* building : Buildings) points += building->Price;
    return points;
}

// In the universities' league he is the coach himself, and nobody is there to be dismissed.
std::vector<const MyUniversityPolicy*> MyUniversityData::GetAvailablePolicies(const UniversityData& university, const UniversityMetadatas& metadatas, bool isCollegeMode) {
    return DrawOnce(ListAvailablePolicies, metadatas.ListPolicies, metadatas.AvailablePolicies, [&](auto& policy) {
        return !(isCollegeMode && policy.Type == MyUniversityPolicy::FireCoach) && IsPolicyConditionFilled(university, policy);
    });
}

std::vector<const MyUniversityBuilding*> MyUniversityData::GetAvailableFacilities(const UniversityData& university, const UniversityMetadatas& metadatas) {
    return DrawOnce(ListAvailableFacilities, metadatas.ListBuildings, metadatas.AvailableBuildings, [&](auto& building) {
        // What stands already is not offered again, and a building that needs another one waits
        // until that one is built.
        return !Has(ListBuiltFacilities, building.Id) && IsBuildingConditionFilled(university, building);
    });
}

bool MyUniversityData::IsPolicyConditionFilled(const UniversityData& university, const MyUniversityPolicy& policy) const {
    return !policy.HasConditions || (IsWithin(Reputation, policy.MinReputation, policy.MaxReputation, MAX_REPUTATION) &&
                                     IsWithin(university.Ranking, policy.MinRanking, policy.MaxRanking, WORST_RANKING + 1));
}

bool MyUniversityData::IsBuildingConditionFilled(const UniversityData& university, const MyUniversityBuilding& building) const {
    // The ranking has no lower bound here, only a worst one that is still allowed. An empty
    // RequiredBuildingId asks for no other building.
    return !building.HasConditions || (IsWithin(university.Ranking, 0, building.MaxRanking, WORST_RANKING + 1) &&
                                       (building.RequiredBuildingId.isEmpty() || Has(ListBuiltFacilities, building.RequiredBuildingId)));
}

// Both kinds of points must suffice, each by itself, and spending the last one is allowed.
// SetBudget does not ask this, so its caller has to.
bool MyUniversityData::CanPay(const MyUniversityBudget& budget) const {
    return budget.GetCollegePoints() <= CollegePoints && budget.GetFacilityPoints() <= FacilityPoints;
}

// One roll for the year. A success is noted by id as well as paid, so call it once for each
// policy; a failure gives 0 and leaves no trace.
int MyUniversityData::GetPolicyReward(const MyUniversityPolicy& policy) {
    if (RandomExtension::RollD100() >= policy.ProbabilityToWork) return 0;
    ListSuccessPolicies.push_back(policy.Id);
    return policy.RewardValue;
}

int MyUniversityData::GetBuildingReward(const MyUniversityBuilding& building) {
    if (RandomExtension::RollD100() >= building.ProbabilityToGenerateBonus) return 0;
    ListSuccessFacilities.push_back(building.Id);
    return building.Bonus;
}

// What was chosen, and what policies and buildings add to it. Marketing pays for the next year.
void MyUniversityData::SetBudget(const MyUniversityBudget& budget, const UniversityMetadatas& metadatas) {
    // A copy, because rewards are added to the steps while the chosen budget stays as it was.
    auto steps = budget.Steps;
    for (auto* policy : budget.Policies) {
        ListEnactedPolicies.push_back(policy->Id);
        // Dismissing the coach needs no roll and counts as a success at once. This type and
        // CoachReputation must be caught before the last branch, as the four steps have no place
        // for them.
        if (policy->Type == MyUniversityPolicy::FireCoach) ListSuccessPolicies.push_back(policy->Id);
        else if (policy->Type == MyUniversityPolicy::CoachReputation) Reputation += GetPolicyReward(*policy);
        else steps.at(policy->Type) += GetPolicyReward(*policy);
    }
    for (auto* building : budget.Buildings) {
        FacilityPoints -= building->Price;
        // Entered before the yearly bonuses are paid below, so a new building can be of use in the
        // year it is bought.
        ListBuiltFacilities.push_back(building->Id);
        if (building->Type == MyUniversityBuilding::Reputation && RandomExtension::RollD100() <= building->ProbabilityToGenerateBonus) {
            ListSuccessFacilities.push_back(building->Id);
            Reputation += building->Bonus;
        }
    }
    for (auto& building : metadatas.ListBuildings) {
        const bool paysEachYear = building.Type != MyUniversityBuilding::None && building.Type != MyUniversityBuilding::Reputation;
        // Building types begin with None, hence the shift: Marketing, 1, becomes index 0 and
        // Facilities, 4, becomes 3. Reputation is left out because it is settled once, at the
        // purchase.
        if (paysEachYear && Has(ListBuiltFacilities, building.Id)) steps.at(building.Type - MyUniversityBuilding::Marketing) += GetBuildingReward(building);
    }
    BudgetMarketing = steps[MyUniversityBudget::Marketing];
    BudgetHiring = steps[MyUniversityBudget::Hiring];
    BudgetTraining = steps[MyUniversityBudget::Training];
    BudgetFacilities = steps[MyUniversityBudget::Facilities];
    // Replaces what was left, so unspent college points are lost: a marketing step of 2 with a
    // reward of 1 gives 3, and 4 points to spend next.
    CollegePoints = BudgetMarketing + 1;
    // Facility points are saved up instead, to at most 1000: 850 and 200 more would be 1050 and
    // become 1000.
    FacilityPoints = std::min(FacilityPoints + BudgetFacilities, MAX_FACILITY_POINTS);
    // Adds nothing, but brings the reputation back into its range after the direct additions
    // above.
    IncreaseReputation(0);
    HasDecidedTheBudget = true;
}

// Whoever drops out of the first league has had a bad year, whatever else was good.
void MyUniversityData::OnSeasonEnd(const UniversityData& university, bool isCollegeMode, int universitiesPerLeague) {
    const int ranking = university.Ranking, lastRanking = university.LastYearRanking;
    // Stars are five or more drafted players, or four or more with titles; the titles do not count
    // in college mode.
    const bool hasStars = university.DraftedPlayers > 4 || (university.StatsPlayersWithTitles > 3 && !isCollegeMode);
    const bool wasDemoted = lastRanking >= 1 && lastRanking <= universitiesPerLeague && ranking > universitiesPerLeague;
    // There is no neutral year: first place, a better ranking or stars give 1, anything else takes
    // 1 away. Staying sixth without stars costs a point.
    IncreaseReputation((ranking == 0 || ranking < lastRanking || hasStars) && !wasDemoted ? 1 : -1);
    // Written after the change, so the history shows the reputation with which the university
    // leaves the year.
    ListYears.push_back({ranking, Reputation, university.DraftedPlayers});

    ++ScholarYearsSpent;
    HasDecidedTheBudget = false;
    BudgetMarketing = 1;
    BudgetHiring = BudgetTraining = BudgetFacilities = 0;
    // Emptying the offers is what makes DrawOnce draw again. ListBuiltFacilities is not among
    // these, because buildings stay.
    for (auto* list : {&ListAvailablePolicies, &ListEnactedPolicies, &ListSuccessPolicies, &ListAvailableFacilities, &ListSuccessFacilities}) list->clear();
}

// The bonus may be negative. At 10 a good year changes nothing, and at 1 a bad one does not
// either.
void MyUniversityData::IncreaseReputation(int bonus) { Reputation = std::clamp(Reputation + bonus, 1, MAX_REPUTATION); }
