/*
 * Fills the desk at which the user answers a university's offer or runs the university. UpdateUi
 * is the centre: it reads the engine, settles which task applies, has ShowBudget or ShowResult
 * fill the lists, and emits Changed at the end. Clicks on steps, policies and buildings touch only
 * the local budget, and only after a changed copy has passed CanPay. OnDecideClick then hands that
 * budget to the engine. SetUniversity has to come first, since UpdateUi looks up the id it stores.
 */
#include "MyUniversityDesk.h"
#include "AbstractPlayerScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "LeagueServices.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "StringExtensions.h"
#include "Strings.h"
#include "UniversityEngine.h"

using NumberExtensions::ToSigned;

namespace {

constexpr int BAD_REPUTATION = 2, BEST_POTENTIAL = 5;
constexpr int PLAYERS_BY_CHANCE = 5;                            // of a class; one of them brings those who were hired
constexpr std::size_t SHOWN_YEARS = 50;
constexpr int REPUTATION = MyUniversityBudget::PURPOSES;       // stands behind the four in the list of what can be gained

// GetPurpose is the index, so the order must follow the purposes of the budget, with the star for
// reputation in the fifth place.
constexpr const char* ICONS[] = {"record_voice_over", "group_add", "fitness_center", "build", "star"};

UniversityEngine& Engine() { return UniversityEngine::GetInstance(); }
QString NameInSentence(int universityId) { return BaseProceduralTextEngine::WithArticle(Engine().GetUniversityName(universityId)); }
bool Has(const std::vector<QString>& ids, const QString& id) { return std::ranges::count(ids, id) > 0; }

// A policy's type serves directly as the index of its purpose, except that reputation is moved
// behind the four. FireCoach has no purpose, so callers must rule it out with IsAboutCoach first.
int GetPurpose(const MyUniversityPolicy& policy) { return policy.Type == MyUniversityPolicy::CoachReputation ? REPUTATION : policy.Type; }
// Building types are counted from Marketing, which gives 0; a type two above it gives 2.
int GetPurpose(const MyUniversityBuilding& building) { return building.Type - MyUniversityBuilding::Marketing; }
// These pairs of overloads hide the different field names of policies and buildings, so that one
// template can serve both.
int GetReward(const MyUniversityPolicy& policy) { return policy.RewardValue; }
int GetReward(const MyUniversityBuilding& building) { return building.Bonus; }
int GetChance(const MyUniversityPolicy& policy) { return policy.ProbabilityToWork; }
int GetChance(const MyUniversityBuilding& building) { return building.ProbabilityToGenerateBonus; }

// The comparison is compiled for policies only; for a building the answer is false.
template <class Item> bool IsAboutCoach(const Item& item) {
    if constexpr (std::same_as<Item, MyUniversityPolicy>) return item.Type == MyUniversityPolicy::FireCoach;
    return false;
}

// The check for the coach comes first because such a policy has no entry among the purposes. An
// index beyond the translated names would give an empty string, not a crash.
template <class Item> QString DescribeGain(const Item& item) {
    if (IsAboutCoach(item)) return QuindrelComponent::GetString("university_other_specialties");
    return QuindrelComponent::GetStringArray("university_purposes").value(GetPurpose(item)) + " " + ToSigned(GetReward(item));
}

template <class Item> MyUniversityRow Describe(const Item& item) {
    return {.id = item.Id, .icon = IsAboutCoach(item) ? "person" : ICONS[GetPurpose(item)], .name = item.Name, .detail = item.Description};
}

// Items are compared by address, not by id: erase reports how many it removed, and zero means that
// the item wasn't chosen yet and is added.
template <class Item> void Toggle(std::vector<const Item*>& chosen, const Item* item) {
    if (std::erase(chosen, item) == 0) chosen.push_back(item);
}

}

MyUniversityDesk::MyUniversityDesk(AbstractPlayerScreen& screen) : QuindrelComponent(&screen), screen(screen) {}

// A plan belongs to one university, so another id throws it away. Setting the same id again keeps
// the unfinished plan and only refreshes what is shown.
void MyUniversityDesk::SetUniversity(int id) {
    if (std::exchange(universityId, id) != id) budget = {};
    UpdateUi();
}

void MyUniversityDesk::UpdateUi() {
    const auto* university = Engine().GetMyUniversity();
    // Reset first, so that a university which neither is his nor wants him ends with no task.
    task = None;
    if (university && university->Id == universityId) {
        const auto& mine = *Engine().GetMyUniversityData();
        canLeave = !screen.season->IsCollegeMode();
        reputation = mine.Reputation;
        reputationLabel = GetString("university_reputation_of", reputation, MyUniversityData::MAX_REPUTATION);
        // In the universities' league he can't leave, so he is never shown as in danger there;
        // elsewhere a reputation of 2 is in danger and 3 is not.
        isInDanger = canLeave && reputation <= BAD_REPUTATION;
        goal = GetString(!canLeave ? "university_college_goal" : isInDanger ? "university_danger" : "university_goal");
        if (mine.HasDecidedTheBudget) ShowResult(mine);
        else ShowBudget(mine);
        ShowYears(mine);
    } else if (Engine().IsJobOffered(*Engine().GetUniversityById(universityId), *screen.coachTeam)) {
        task = Offer;
        offer = GetString("university_offer", StringExtensions::UcFirst(NameInSentence(universityId)));
    }
    // One signal covers all the plain properties, so it comes after the last of them is set.
    emit Changed();
}

void MyUniversityDesk::ShowBudget(const MyUniversityData& mine) {
    // Must be set before ShowPurposes, because DescribeSteps reads the task to word the hint on
    // facilities.
    task = Budget;
    // What is left after the current plan: with 10 points and a plan that costs 7, it says 3.
    collegePoints = GetString("university_points_left", mine.CollegePoints - budget.GetCollegePoints());
    facilityPoints = GetString("university_building_points", mine.FacilityPoints - budget.GetFacilityPoints());
    tooLate = HaveProspectsChosen() ? GetString("university_too_late") : "";
    ShowPurposes(mine, budget.Steps);
    const auto [offeredPolicies, offeredBuildings] = Engine().GetMyUniversityOffers();
    policies.Set(ListOffers(offeredPolicies, &MyUniversityBudget::Policies));
    buildings.Set(ListOffers(offeredBuildings, &MyUniversityBudget::Buildings));
}

// Who has chosen where to play doesn't choose again: until the next class, nobody is left to hire and to train.
bool MyUniversityDesk::HaveProspectsChosen() const {
    // Before and after the season, and in seasons without a draft, it is never too late. Otherwise
    // it is as soon as a draft class exists, and it stays so after the draft up to and including
    // the universities' day.
    const Season& season = *screen.season;
    if (season.IsPreseason || season.IsOffseason || !season.HasDraft()) return false;
    return DataContainer::Instance().GetDraftClass() || (season.HasDraftedPlayers && season.CurrentDay <= season.Rules().UniversitiesDay);
}

// The steps shown are passed in, since they come from the plan while deciding and from the stored
// budget afterwards.
void MyUniversityDesk::ShowPurposes(const MyUniversityData& mine, const std::array<int, MyUniversityBudget::PURPOSES>& steps) {
    const QStringList names = GetStringArray("university_purposes");
    std::vector<MyUniversityRow> rows;
    for (int purpose = 0; purpose < MyUniversityBudget::PURPOSES; ++purpose) {
        // Tries one more step on a copy, so the button is offered only if the whole plan with that
        // step can still be paid.
        MyUniversityBudget more = budget;
        ++more.Steps[purpose];
        // Outside the universities' league training ends at the best potential: at 5 steps no
        // further one is offered, even if there are points for it.
        const bool isEnough = purpose == MyUniversityBudget::Training && steps[purpose] >= BEST_POTENTIAL && !screen.season->IsCollegeMode();
        rows.push_back({.icon = ICONS[purpose], .name = names.value(purpose), .detail = DescribeSteps(mine, purpose, steps[purpose]),
                        .value = steps[purpose], .canChoose = mine.CanPay(more) && !isEnough});
    }
    purposes.Set(std::move(rows));
}

// In the universities' league the players are there already: what others hire with is their pay, and all of them are trained.
QString MyUniversityDesk::DescribeSteps(const MyUniversityData& mine, int purpose, int steps) const {
    const bool isCollege = screen.season->IsCollegeMode();
    switch (purpose) {
    case MyUniversityBudget::Marketing: return GetString("university_marketing_hint", steps + 1);
    case MyUniversityBudget::Hiring:
        if (isCollege) return steps == 0 ? GetString("university_college_no_hiring_hint") : GetString("university_college_hiring_hint", steps);
        // The first step adds nobody, as the hired then take the place of one who comes by chance:
        // 0 and 1 steps both give 5 players, 2 steps give 6.
        return GetString("university_hiring_hint", std::max(PLAYERS_BY_CHANCE, PLAYERS_BY_CHANCE - 1 + steps));
    case MyUniversityBudget::Training:
        if (isCollege) return GetString("university_college_training_hint", NumberExtensions::ToGrouped(UniversityEngine::GetCollegeReward(steps, mine.Reputation)));
        return steps == 0 ? GetString("university_no_training_hint") : GetString("university_training_hint", std::min(steps, BEST_POTENTIAL));
    // While deciding, the planned steps are added and the planned buildings taken off: 3 points, 2
    // steps and buildings for 4 leave 1. Once decided, the stored points are shown as they are.
    default: return GetString("university_facilities_hint", mine.FacilityPoints + (task == Budget ? steps - budget.GetFacilityPoints() : 0));
    }
}

// The pointer to member tells which list of the budget belongs to these offers, so policies and
// buildings share the code.
template <class Item>
std::vector<MyUniversityRow> MyUniversityDesk::ListOffers(const std::vector<const Item*>& offers, std::vector<const Item*> MyUniversityBudget::*chosen) {
    const auto& mine = *Engine().GetMyUniversityData();
    std::vector<MyUniversityRow> rows;
    for (auto* item : offers) {
        MyUniversityRow row = Describe(*item);
        row.effect = IsAboutCoach(*item) ? DescribeGain(*item) : GetString("university_chance", DescribeGain(*item), GetChance(*item));
        // A negative price gives points back; the sign goes into the choice of text, and the
        // number is shown without it.
        row.price = GetString(item->Price < 0 ? "university_brings" : "university_costs", std::abs(item->Price));
        row.isChosen = std::ranges::count(budget.*chosen, item) > 0;
        // Toggling a copy answers for both directions: whether an open item can be added, and
        // whether a chosen one can be taken back. The latter matters for items that bring points
        // on which the rest of the plan may rely.
        MyUniversityBudget other = budget;
        Toggle(other.*chosen, item);
        row.canChoose = mine.CanPay(other);
        rows.push_back(row);
    }
    return rows;
}

// Here isChosen no longer means picked but successful, because everything listed was picked.
void MyUniversityDesk::ShowResult(const MyUniversityData& mine) {
    task = Result;
    tooLate.clear();
    ShowPurposes(mine, {mine.BudgetMarketing, mine.BudgetHiring, mine.BudgetTraining, mine.BudgetFacilities});
    std::vector<MyUniversityRow> tried, standing;
    // Going through the metadata gives the rows its order, whatever the order in which the ids
    // were stored.
    for (auto& policy : Engine().UniversityMetadatas.ListPolicies) {
        if (!Has(mine.ListEnactedPolicies, policy.Id)) continue;
        MyUniversityRow row = Describe(policy);
        row.detail.clear();
        row.isChosen = Has(mine.ListSuccessPolicies, policy.Id);
        // When a policy with a negative reward doesn't work, that is good news, so it gets a text
        // of its own.
        row.effect = row.isChosen ? DescribeGain(policy) : GetString(policy.RewardValue < 0 ? "university_no_harm" : "university_no_luck");
        tried.push_back(row);
    }
    for (auto& building : Engine().UniversityMetadatas.ListBuildings) {
        if (!Has(mine.ListBuiltFacilities, building.Id)) continue;
        MyUniversityRow row = Describe(building);
        row.detail.clear();
        row.isChosen = Has(mine.ListSuccessFacilities, building.Id);
        // A reputation building without success shows no effect at all, where the others report
        // bad luck.
        row.effect = row.isChosen ? DescribeGain(building) : building.Type == MyUniversityBuilding::Reputation ? "" : GetString("university_no_luck");
        standing.push_back(row);
    }
    policies.Set(std::move(tried));
    buildings.Set(std::move(standing));
}

// The latest first.
void MyUniversityDesk::ShowYears(const MyUniversityData& mine) {
    std::vector<MyUniversityRow> rows;
    // The first year is compared with the reputation of a fresh MyUniversityData. Numbers are
    // given while going from the oldest year to the latest, so they stay right after the list is
    // reversed.
    for (int number = 1, before = MyUniversityData().Reputation; auto& year : mine.ListYears) {
        // The exchange returns the previous reputation and stores this one for the next round:
        // after 3, years of 4, 4 and 2 give +1, 0 and -2. A year without change counts as a good
        // one but shows no number.
        const int change = year.Reputation - std::exchange(before, year.Reputation);
        rows.push_back({.icon = change < 0 ? "trending_down" : "trending_up", .name = GetString("university_year", Strings::getOrdinalFor(number++)),
                        .detail = GetString("university_year_detail", Strings::getOrdinalFor(year.Ranking + 1), year.DraftedPlayers),
                        .effect = change == 0 ? "" : ToSigned(change), .value = year.Reputation, .isChosen = change >= 0});
    }
    std::ranges::reverse(rows);
    // Cut only after reversing, so the oldest years are the ones dropped: of 53 years, the first
    // three go.
    if (rows.size() > SHOWN_YEARS) rows.resize(SHOWN_YEARS);
    years.Set(std::move(rows));
}

void MyUniversityDesk::OnAcceptClick() {
    // Ignores a click that arrives when the offer is no longer on show.
    if (task != Offer) return;
    Engine().CoachTakesOwnership(*screen.coachTeam, universityId, DataContainer::Instance().GetPersonaEngine());
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    UpdateUi();
}

void MyUniversityDesk::OnDeclineClick() {
    // The refusal is a flag on the university itself, so the list is saved before the desk is
    // refreshed.
    Engine().GetUniversityById(universityId)->OffersJob = false;
    Engine().SaveListUniversities();
    UpdateUi();
}

// The change may be negative. It is made on a copy, so a step below zero or one that can't be paid
// leaves the plan as it was. A purpose outside the array makes at() throw.
void MyUniversityDesk::OnStepClick(int purpose, int change) {
    MyUniversityBudget other = budget;
    other.Steps.at(purpose) += change;
    if (other.Steps[purpose] < 0 || !Engine().GetMyUniversityData()->CanPay(other)) return;
    budget = other;
    UpdateUi();
}

// Looks the id up among the current offers and ignores one that isn't there. As with the steps,
// the plan is replaced only if the changed copy can be paid.
template <class Item>
void MyUniversityDesk::Choose(const std::vector<const Item*>& offers, std::vector<const Item*> MyUniversityBudget::*chosen, const QString& id) {
    const auto item = std::ranges::find(offers, id, &Item::Id);
    if (item == offers.end()) return;
    MyUniversityBudget other = budget;
    Toggle(other.*chosen, *item);
    if (!Engine().GetMyUniversityData()->CanPay(other)) return;
    budget = other;
    UpdateUi();
}

void MyUniversityDesk::OnPolicyClick(const QString& id) { Choose(Engine().GetMyUniversityOffers().first, &MyUniversityBudget::Policies, id); }
void MyUniversityDesk::OnBuildingClick(const QString& id) { Choose(Engine().GetMyUniversityOffers().second, &MyUniversityBudget::Buildings, id); }

// A coroutine: it asks only if points would be left over, and a refusal ends it with the plan
// untouched. With 5 points and a plan for 3, he is asked about 2.
void MyUniversityDesk::OnDecideClick() {
    const int left = Engine().GetMyUniversityData()->CollegePoints - budget.GetCollegePoints();
    if (left > 0) {
        const bool isSure = co_await confirm.Show(GetString("university_unspent", left), GetString("university_unspent_verb"), GetString("university_unspent_hint"));
        if (!isSure) co_return;
    }
    // The exchange empties the local plan while passing it on, so the next decision starts from
    // nothing.
    const int points = Engine().SetMyUniversityBudget(std::exchange(budget, {}), *screen.coachTeam, LeagueServices::Current());
    // Deciding can cost him the post, so this is asked only after the engine has taken the budget.
    if (!Engine().IsManagingUniversity()) ToastWithTranslation("university_dismissed");
    else FxManager::Instance().PlaySound(FxManager::SUCCESS);
    if (points > 0) {
        const int money = Engine().GetMyUniversityData()->BudgetHiring;
        const QString paid = GetString("university_college_paid", NumberExtensions::ToGrouped(points));
        Toast(money > 0 ? GetString("university_college_money", money) + ", " + paid : paid);
    }
    UpdateUi();
}

// Nothing is changed until he has confirmed; the refresh then settles anew what the desk shows for
// this university.
void MyUniversityDesk::OnLeaveClick() {
    const bool isSure = co_await confirm.Show(GetString("university_leave_question", NameInSentence(universityId)), GetString("university_leave_verb"),
                                              GetString("university_leave_hint"));
    if (!isSure) co_return;
    Engine().LeaveMyUniversity();
    UpdateUi();
}
