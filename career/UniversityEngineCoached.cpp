/*
 * Lets the user take over, fund, lose and leave one university, beside his club or in college
 * mode. His record is read once into myUniversity: an empty optional means not read yet, a null
 * pointer inside it that he has no record. Leaving or being fired sets HasLeft, so GetMyUniversity
 * gives nothing while the record stays. A year goes from the offers to SetMyUniversityBudget and
 * ends in JudgeMyYear or, in college mode, OnCollegeSeasonFinished. The university itself is kept
 * in the shared list, which has a record of its own to save.
 */
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "IStringProvider.h"
#include "LeagueServices.h"
#include "ListExtensions.h"
#include "Season.h"
#include "SportsTeam.h"
#include "UniversityEngine.h"

// The university that the user runs.

namespace {

constexpr const char* PREFS_MY_UNIVERSITY = "PREFS_MY_UNIVERSITY";
constexpr int UNIVERSITIES_PER_LEAGUE = 10, UNIVERSITIES_PER_CONFERENCE = 15;

}

MyUniversityData* UniversityEngine::GetMyUniversityData() {
    if (!myUniversity) myUniversity = DataContainer::Instance().DataSaver->Load<std::shared_ptr<MyUniversityData>>(PREFS_MY_UNIVERSITY, true);
    return myUniversity->get();
}

void UniversityEngine::SaveMyUniversityData() {
    auto& saver = *DataContainer::Instance().DataSaver;
    // Asking GetMyUniversityData first also fills the optional, without which *myUniversity could
    // not be read.
    if (GetMyUniversityData()) saver.Save(PREFS_MY_UNIVERSITY, *myUniversity, true);
    else saver.Delete(PREFS_MY_UNIVERSITY, true);
}

UniversityData* UniversityEngine::GetMyUniversity() {
    const auto* mine = GetMyUniversityData();
    return mine && !mine->HasLeft ? GetUniversityById(mine->UniversityId) : nullptr;
}

// The weak ones take a coach who wins. The good ones want to see cups, unless he has been the coach of a year.
bool UniversityEngine::CanTakeOwnership(const UniversityData& university, const SportsTeam& coachTeam) {
    constexpr int ENOUGH_WINS = 100, GOOD_RANKING = 10, TOP_RANKING = 5;
    const auto* mine = GetMyUniversityData();
    // One university at a time, and not the last one again, even after he has left it.
    if (IsManagingUniversity() || (mine && mine->UniversityId == university.Id)) return false;
    if (coachTeam.OverallWins < ENOUGH_WINS) return false;
    if (coachTeam.hasAward(SportsTeam::AWARD_COACH_YEAR) || university.Ranking > GOOD_RANKING) return true;
    // Reached only by ranks 0 to 10 without the coach's award: 0 to 5 ask for two cups, 6 to 10
    // for one.
    return coachTeam.GetAwardsCount(SportsTeam::AWARD_BASEBALL_CUP_CHAMPION) >= (university.Ranking <= TOP_RANKING ? 2 : 1);
}

// Only the one that has written does so, and only until the next ranking.
void UniversityEngine::OfferJob(UniversityData& university, const SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    // All offers go first, this university's too, so that last year's lapses even when no new one
    // follows. The caller saves the list.
    for (auto& other : GetListUniversities()) other.OffersJob = false;
    const auto* metadata = UniversityMetadatas.GetMetadataById(university.Id);
    if (!UniversityMetadatas.AreJobsOffered || !metadata || !CanTakeOwnership(university, coachTeam)) return;
    university.OffersJob = true;
    postmanEngine.SendMyUniversityHiringMessage(coachTeam, *metadata);
}

// Doesn't ask CanTakeOwnership; that is up to the caller. The new record replaces that of a
// university he has left.
void UniversityEngine::CoachTakesOwnership(const SportsTeam& coachTeam, int universityId, IPersonaEngine& personaEngine) {
    // Lasts until the method ends, so that the record of the job and the list aren't kept one
    // without the other.
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    for (auto& university : GetListUniversities()) university.OffersJob = false;
    myUniversity = std::make_shared<MyUniversityData>(universityId);
    SaveMyUniversityData();
    SaveListUniversities();
    personaEngine.AddMyUniversityJoinMessage(coachTeam, GetUniversityName(universityId));
}

void UniversityEngine::LeaveMyUniversity() {
    if (!IsManagingUniversity()) return;
    GetMyUniversityData()->HasLeft = true;
    SaveMyUniversityData();
}

void UniversityEngine::RemindOfBudget(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    if (!IsManagingUniversity() || GetMyUniversityData()->HasDecidedTheBudget) return;
    if (const auto* metadata = UniversityMetadatas.GetMetadataById(GetMyUniversityData()->UniversityId))
        postmanEngine.SendMyUniversityReminderMessage(coachTeam, *metadata);
}

// Kept at once, or a restart would bring others.
std::pair<std::vector<const MyUniversityPolicy*>, std::vector<const MyUniversityBuilding*>> UniversityEngine::GetMyUniversityOffers() {
    const auto* university = GetMyUniversity();
    if (!university) return {};
    const RandomExtension::Aside dice;
    auto& mine = *GetMyUniversityData();
    // Asked before the two calls below, which may fill these lists; afterwards it couldn't be told
    // whether there is something new to save.
    const bool areNew = mine.ListAvailablePolicies.empty() || mine.ListAvailableFacilities.empty();
    const auto policies = mine.GetAvailablePolicies(*university, UniversityMetadatas, DataContainer::Instance().GetSeason()->IsCollegeMode());
    const auto buildings = mine.GetAvailableFacilities(*university, UniversityMetadatas);
    if (areNew) SaveMyUniversityData();
    return {policies, buildings};
}

// The result is the points paid, so 0 doesn't mean refusal alone: a budget accepted outside
// college mode gives 0 too.
int UniversityEngine::SetMyUniversityBudget(const MyUniversityBudget& budget, SportsTeam& coachTeam, const LeagueServices& services) {
    auto* university = GetMyUniversity();
    if (!university) return 0;
    auto& container = DataContainer::Instance();
    const bool isCollegeMode = container.GetSeason()->IsCollegeMode();
    auto& mine = *GetMyUniversityData();
    if (mine.HasDecidedTheBudget || !mine.CanPay(budget)) return 0;

    const IDataSaver::Together together(*container.DataSaver);
    mine.SetBudget(budget, UniversityMetadatas);
    if (std::ranges::count(budget.Policies, MyUniversityPolicy::FireCoach, &MyUniversityPolicy::Type)) {
        // Comes before FireCoach, as the message names the coach who goes.
        services.Persona.AddMyUniversityCoachFiredMessage(coachTeam, GetUniversityName(university->Id), university->CoachName);
        university->FireCoach(ListExtensions::Sample(container.GetListLastNames()));
        university->DrawSpecialties(container.GetSeason()->Rules());        // why else change him
        SaveListUniversities();
    }
    // Before the save, so that a dismissal goes into the record with the budget.
    if (!isCollegeMode) FireMeIfDisliked(coachTeam, services.Postman);
    SaveMyUniversityData();
    if (!isCollegeMode) return 0;

    // A training budget of 3 with a reputation of 4 gives 3 * 1000 + 4 * 100 = 3400, paid once as
    // training points and once as skill points.
    const int points = GetCollegeReward(mine.BudgetTraining, mine.Reputation);
    coachTeam.AddMoneyBonus(mine.BudgetHiring);
    coachTeam.AddTrainingPoints(points);
    coachTeam.AddSkillPoints(points);
    container.SaveSeason(false);
    return points;
}

void UniversityEngine::FireMeIfDisliked(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    constexpr int BAD_REPUTATION = 2;
    auto& mine = *GetMyUniversityData();
    // A reputation of 3 or more keeps him without a roll. With a probability of 30 a roll below 30
    // fires him; with 0 none does. The callers save.
    if (mine.Reputation > BAD_REPUTATION || RandomExtension::RollD100() >= UniversityMetadatas.ProbabilityToBeFired) return;
    mine.HasLeft = true;
    if (const auto* metadata = UniversityMetadatas.GetMetadataById(mine.UniversityId)) postmanEngine.SendMyUniversityFiredMessage(coachTeam, *metadata);
}

// Whoever made no budget wasn't judged with it, and is now.
void UniversityEngine::JudgeMyYear(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    auto& mine = *GetMyUniversityData();
    // Read before OnSeasonEnd, which closes the year that the flag belongs to.
    const bool hadBudget = mine.HasDecidedTheBudget;
    mine.OnSeasonEnd(*GetMyUniversity(), false, UNIVERSITIES_PER_LEAGUE);
    if (!hadBudget) FireMeIfDisliked(coachTeam, postmanEngine);
    SaveMyUniversityData();
}

// The university of his club's town; where there is none, the first one moves there.
void UniversityEngine::JoinMyUniversityInCollegeMode(const SportsTeam& coachTeam, IPersonaEngine& personaEngine) {
    const auto& metadatas = UniversityMetadatas.ListMetadatas;
    if (metadatas.empty()) return;
    const auto own = std::ranges::find(metadatas, coachTeam.City, &UniversityMetadata::City);
    const int id = own == metadatas.end() ? metadatas.front().Id : own->Id;
    const auto& strings = *DataContainer::Instance().StringProvider;
    // Only a university that has to move is renamed; one from his own town keeps its names. The
    // list is saved in CoachTakesOwnership, so this has to come first.
    if (auto* university = GetUniversityById(id); university && own == metadatas.end()) {
        university->OverrideName = coachTeam.City + " " + coachTeam.Name;
        university->OverrideColor = coachTeam.Color;
        university->OverrideMotto = strings.GetString("university_college_motto");
        university->OverrideDescription = strings.GetString("university_college_description");
    }
    CoachTakesOwnership(coachTeam, id, personaEngine);
}

void UniversityEngine::OnCollegeSeasonFinished(const SportsTeam& coachTeam, int ranking, bool madePlayoffs, bool isChampion,
                                               IPostmanEngine& postmanEngine) {
    auto* university = GetMyUniversity();
    if (!university) return;
    auto& mine = *GetMyUniversityData();
    university->SetRanking(ranking);
    if (isChampion) ++university->ChampionTitles;
    mine.OnSeasonEnd(*university, true, UNIVERSITIES_PER_CONFERENCE);
    // Missing the playoffs costs one point, reaching them brings one, the title two.
    mine.IncreaseReputation(!madePlayoffs ? -1 : isChampion ? 2 : 1);
    // OnSeasonEnd must have added the year by now. The reputation has changed since, so the year's
    // entry gets the new value.
    mine.ListYears.back().Reputation = mine.Reputation;
    SaveListUniversities();
    SaveMyUniversityData();
    if (const auto* metadata = UniversityMetadatas.GetMetadataById(mine.UniversityId)) postmanEngine.SendCollegeYearMessage(coachTeam, *metadata, mine.ListYears.back());
}

// To be called once for each draft: a second call would replace DraftedPlayers but add to the
// total again.
void UniversityEngine::OnCollegeModeDraftPlayed(int coachDraftedPlayers) {
    auto* university = GetMyUniversity();
    if (!university) return;
    university->DraftedPlayers = coachDraftedPlayers;
    university->TotalDraftedPlayers += coachDraftedPlayers;
    auto& years = GetMyUniversityData()->ListYears;
    if (!years.empty()) years.back().DraftedPlayers = coachDraftedPlayers;
    SaveListUniversities();
    SaveMyUniversityData();
}
