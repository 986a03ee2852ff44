/*
 * Draws the user's tasks from templates, counts their progress and pays them out. InitData must
 * bring the templates first; loading a game then restores the list, and UpdateChallenges drops
 * what has expired and draws new daily and weekly tasks when they are due. Events of the game add
 * progress by type, a task that reaches its target waits, and FinishChallenge removes it and pays
 * training points. The steps of the starter road live in the same list, but each opens the next
 * ones and they don't expire.
 */
#include "ChallengesEngine.h"
#include "AchievementsEngine.h"
#include "BaseProceduralTextEngine.h"
#include "DataContainer.h"
#include "FrontOfficeEngine.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "NumberExtensions.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SeasonUiHelper.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "StringExtensions.h"
#include "TimeUtils.h"
#include "VoEngine.h"

namespace {

constexpr const char* PREFS_CHALLENGES = "PREFS_CHALLENGES";
constexpr std::size_t DAILY_CHALLENGES = 5, WEEKLY_CHALLENGES = 4;
constexpr double WEEK_MS = 7 * TimeUtils::DAY_MS;

// The day, from 0, on which a step of the road can be taken.
int DayOf(ChallengesEngine::StarterChallenge step, const Season& season) {
    // In a season of 30 days half time is day 15, in one of 100 it is day 20. The other steps are
    // given day 7.
    return step == ChallengesEngine::PLAY_AT_HALF_TIME ? std::min(20, season.DaysInSeason() / 2) : 7;
}

double SpanOf(bool isDaily) { return isDaily ? TimeUtils::DAY_MS : WEEK_MS; }

// Copies the tasks, so the result stays valid when the list is changed afterwards.
template <class Condition> std::vector<Challenge> Select(const std::vector<Challenge>& challenges, const Condition& condition) {
    std::vector<Challenge> selected;
    std::ranges::copy_if(challenges, std::back_inserter(selected), condition);
    return selected;
}

// A copy of each, since drawing more tasks moves the list.
template <class Condition> std::vector<ChallengeModel> Select(const ChallengeModels& models, const Condition& condition) {
    std::vector<ChallengeModel> selected;
    std::ranges::copy_if(models.ListChallengeModels, std::back_inserter(selected), condition);
    return selected;
}

}

void ChallengesEngine::InitData(const ::ChallengeModels& models, const ::ChallengeModels& starterModels) {
    ChallengeModels = models;
    StarterChallengeModels = starterModels;
    // Tasks of the former game go with its templates. OnGameSaveLoaded fills the list again.
    ListChallenges.clear();
}

void ChallengesEngine::OnGameSaveLoaded() {
    auto& container = DataContainer::Instance();
    // The optional tells a save that never kept tasks from one that kept an empty list: only the
    // former starts the road below.
    const auto kept = container.DataSaver->Load<std::optional<std::vector<Challenge>>>(PREFS_CHALLENGES, true);
    ListChallenges = kept.value_or(std::vector<Challenge>());
    // Subtracting the span from the end gives the time of the draw. A daily task that ends three
    // days ahead would have been drawn two days ahead; brought back to now, it ends in one day.
    // The span must be the one that GenerateChallengeFromModel adds.
    for (auto& challenge : ListChallenges)          // drawn now at the latest, whatever the clock said
        challenge.EndChallengeTs = TimeUtils::NotAfterNow(challenge.EndChallengeTs - SpanOf(challenge.IsDaily)) + SpanOf(challenge.IsDaily);
    if (!kept && container.GetPlayer()) InitFirstStarterChallenge();        // a game from before there were tasks
    // Comes after the ends are put right, since it decides by them what has expired.
    UpdateChallenges(false);
}

// Whatever another league, or one that failed while it was made, has left behind is not this one's.
void ChallengesEngine::InitFirstStarterChallenge(bool isCollegeMode) {
    ListChallenges.clear();
    // The first template is the start of the road; the later steps are opened by
    // AccomplishStarterChallenge.
    if (!isCollegeMode && !StarterChallengeModels.ListChallengeModels.empty()) GenerateChallengeFromModel(StarterChallengeModels.ListChallengeModels.front(), false);
    // Saved even when the list stays empty, as in college mode, so that it replaces whatever was
    // kept before.
    SaveChallenges();
}

bool ChallengesEngine::UpdateChallenges(bool isMpDisabled) {
    auto& container = DataContainer::Instance();
    const auto player = container.GetPlayer();
    // The times of the last draws are the player's, so nothing can be due without one.
    if (!player) return false;
    const double now = TimeUtils::GetCurrentTimestamp();
    // Expired tasks leave before new ones are drawn. This covers finished tasks whose reward
    // wasn't collected in time, but not the steps of the road.
    bool hasChanged = std::erase_if(ListChallenges, [&](auto& challenge) { return challenge.IsExpired(now); }) > 0;
    // A last draw at 0 means that there was none yet. Otherwise the span must have passed in full:
    // daily tasks drawn 23 hours ago aren't due, those drawn 25 hours ago are.
    const auto isDue = [&](double last, double span) { return last == 0 || last + span < now; };
    if (isDue(player->LastDailyChallengesGen, TimeUtils::DAY_MS)) GenerateDailyChallenges(isMpDisabled), hasChanged = true;
    if (isDue(player->LastWeeklyChallengesGen, WEEK_MS)) GenerateWeeklyChallenges(isMpDisabled), hasChanged = true;
    if (!hasChanged) return false;
    // The player holds the times of the draws and the list holds the tasks, so they belong in one
    // save: one without the other would draw twice or skip a draw.
    const IDataSaver::Together together(*container.DataSaver);
    container.SavePlayer();
    SaveChallenges();
    return true;
}

void ChallengesEngine::ResetChallenges() {
    // Clears the steps of the road and the task about a player too; only daily and weekly ones are
    // drawn anew. Needs a player, whom the draws use without asking.
    ListChallenges.clear();
    GenerateDailyChallenges(false);
    GenerateWeeklyChallenges(false);
    DataContainer::Instance().SavePlayer();
    SaveChallenges();
}

void ChallengesEngine::GenerateDailyChallenges(bool isMpDisabled) {
    constexpr int CHALLENGES_TO_ACCOMPLISH = 5;
    Draw(DAILY_CHALLENGES, true, isMpDisabled);
    const auto& models = ChallengeModels.ListChallengeModels;
    const auto all = std::ranges::find(models, ChallengeModel::CHALLENGE_ACCOMPLISHED, &ChallengeModel::Type);
    // One more task on top of those drawn, which counts finished daily ones. Its target is given
    // here, so the template's range isn't used, and without such a template there is none.
    if (all != models.end()) GenerateChallengeFromModel(*all, true, CHALLENGES_TO_ACCOMPLISH);
    DataContainer::Instance().GetPlayer()->OnDailyChallengesGenerated(TimeUtils::GetCurrentTimestamp());
}

void ChallengesEngine::GenerateWeeklyChallenges(bool isMpDisabled) {
    Draw(WEEKLY_CHALLENGES, false, isMpDisabled);
    DataContainer::Instance().GetPlayer()->OnWeeklyChallengesGenerated(TimeUtils::GetCurrentTimestamp());
}

// A club without a ground of its own isn't asked to look after it.
void ChallengesEngine::Draw(std::size_t count, bool isDaily, bool isMpDisabled) {
    const RandomExtension::Aside dice;
    const auto season = DataContainer::Instance().GetSeason();
    // Only ever adds reasons to disable: a caller's true stays true. Without a season the sport
    // alone decides.
    isMpDisabled |= !Sport::Current().HasOnlinePlay() || (season && !season->SeasonConfig->CanMeetOtherCoaches());
    const bool hasStadium = (!season || season->Rules().DoClubsRunStadiums) &&
                            StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(DataContainer::Instance().getPlayerTeamId());
    // The task that counts other tasks is left out because GenerateDailyChallenges adds it itself,
    // and those about one player because AddProceduralChallengeForPlayerIfNeeded draws them.
    auto models = Select(ChallengeModels, [&](const ChallengeModel& model) {
        return (isDaily ? model.IsDaily : model.IsWeekly) && !model.IsEligibleForPlayerProcedural &&
               model.Type != ChallengeModel::CHALLENGE_ACCOMPLISHED && !(isMpDisabled && model.IsTiedToMp()) &&
               (hasStadium || !model.IsStadiumRelated());
    });
    // Shuffling and then cutting gives a random choice in which no template comes twice. If fewer
    // fit than were asked for, all of them are taken.
    ListExtensions::Shuffle(models);
    models.resize(std::min(models.size(), count));
    for (auto& model : models) GenerateChallengeFromModel(model, isDaily);
}

Challenge& ChallengesEngine::GenerateChallengeFromModel(const ChallengeModel& model, bool isDaily, int x) {
    const RandomExtension::Aside dice;
    // An x of 0 asks for a number from the template's range. The fraction is cut, so a range from
    // 3 to 6 gives 3, 4 or 5.
    if (x == 0) x = int(RandomExtension::NextDouble(model.XMinValue, model.XMaxValue));
    Challenge challenge;
    challenge.Id = RandomExtension::GenerateId();
    challenge.StarterId = model.StarterId;
    challenge.ModelTemplateId = model.Id;
    challenge.Title = model.Title;
    // Works on a copy, which leaves the mark in the template for the next draw. The spaces around
    // X belong to the mark, so an X inside a word isn't touched.
    challenge.Description = QString(model.Description).replace(" X ", " " + NumberExtensions::ToGrouped(x) + " ");
    // The day comes from DayOf, which OnGamePlayed asks as well, so the text names the day that
    // really counts. Without a season the word stays.
    if (const auto season = DataContainer::Instance().GetSeason(); season && challenge.Description.contains("DAY"))
        challenge.Description.replace("DAY", StringExtensions::LcFirst(SeasonUiHelper::GetDayLabel(Sport::CurrentType(), DayOf(StarterChallenge(model.StarterId), *season))));
    challenge.Type = model.Type;
    challenge.IsDaily = isDaily;
    challenge.IsStarter = model.Type == ChallengeModel::STARTER;
    // Steps of the road are generated with isDaily false too, so they have to be kept out of the
    // weekly ones here.
    challenge.IsWeekly = !isDaily && !challenge.IsStarter;
    challenge.ValueToAchieve = float(x);
    challenge.RewardValue = model.GetReward(x);
    // A step of the road gets an end as well, a week ahead, but IsExpired doesn't look at it.
    challenge.EndChallengeTs = TimeUtils::GetCurrentTimestamp() + SpanOf(isDaily);
    // The reference leads into the list and is good only until the list is changed again.
    return ListChallenges.emplace_back(std::move(challenge));
}

std::vector<Challenge> ChallengesEngine::GetDailyChallenges() const { return Select(ListChallenges, &Challenge::IsDaily); }
std::vector<Challenge> ChallengesEngine::GetWeeklyChallenges() const { return Select(ListChallenges, &Challenge::IsWeekly); }
std::vector<Challenge> ChallengesEngine::GetStarterChallenges() const { return Select(ListChallenges, &Challenge::IsStarter); }

int ChallengesEngine::GetWaitingChallenges(bool isCollegeMode) const {
    return int(std::ranges::count_if(ListChallenges, [&](auto& challenge) {
        // In college mode the steps of the road aren't counted, even when they wait.
        return challenge.State == Challenge::WAITING && !(isCollegeMode && challenge.IsStarter);
    }));
}

// The starters stand in the order of the road; what hangs beside it comes behind its last step.
bool ChallengesEngine::IsOnStarterRoad() const {
    for (auto& model : StarterChallengeModels.ListChallengeModels) {
        if (std::ranges::count(ListChallenges, model.StarterId, &Challenge::StarterId) > 0) return true;
        // Checked after the step itself, so the last step still counts as being on the road, while
        // the templates behind it don't.
        if (model.IsLastStarterChallenge) break;
    }
    return false;
}

void ChallengesEngine::AddProgressToChallengesOfType(ChallengeModel::ChallengeType type, float progress, bool shouldSave, const QString& playerId) {
    const double now = TimeUtils::GetCurrentTimestamp();
    for (auto& challenge : ListChallenges) {
        // The end is checked here too, because an expired task stays in the list until the next
        // UpdateChallenges.
        const bool isOpen = challenge.Type == type && challenge.State == Challenge::IN_PROGRESS && !challenge.IsExpired(now);
        // A task about one player counts only what is reported with his id; one without a player
        // counts everything of its type.
        if (isOpen && (challenge.PlayerId.isEmpty() || challenge.PlayerId == playerId)) challenge.AddProgress(progress);
    }
    if (shouldSave) SaveChallenges();
}

void ChallengesEngine::SetProgressToChallengesOfType(ChallengeModel::ChallengeType type, float progress, bool shouldSave) {
    const double now = TimeUtils::GetCurrentTimestamp();
    // Replaces the progress instead of adding to it, so it can also go down: 3 followed by 1
    // leaves 1.
    for (auto& challenge : ListChallenges)
        if (challenge.Type == type && challenge.State == Challenge::IN_PROGRESS && !challenge.IsExpired(now)) challenge.SetProgress(progress);
    if (shouldSave) SaveChallenges();
}

void ChallengesEngine::OnGamePlayed(const Season& season, const std::vector<std::pair<ChallengeModel::ChallengeType, int>>& counts) {
    // The counts are added without saving, and the save at the end keeps them together.
    AddProgressToChallengesOfType(ChallengeModel::PLAY_X_GAMES, 1, false);
    for (const auto& [type, count] : counts) AddProgressToChallengesOfType(type, float(count), false);
    AccomplishStarterChallenge(PLAY_MATCH);
    // Runs after the step for the match itself, and in this order, because accomplishing a step
    // puts the next ones into the list at once. A step opened by this game can be taken with the
    // same game if its day has come.
    for (const StarterChallenge step : {PLAY_AFTER_A_WEEK, PLAY_AT_HALF_TIME})
        if (season.CurrentDay >= DayOf(step, season)) AccomplishStarterChallenge(step);
    SaveChallenges();
}

// The next steps open at once, whenever the reward is collected.
void ChallengesEngine::AccomplishStarterChallenge(StarterChallenge id) {
    const auto challenge = std::ranges::find(ListChallenges, id, &Challenge::StarterId);
    // A step that isn't open yet, or already waits, is passed over. That also keeps the next steps
    // from being opened twice.
    if (challenge == ListChallenges.end() || challenge->State != Challenge::IN_PROGRESS) return;
    // Has to be set before the next steps are generated: adding to the list may move it, and the
    // iterator is no longer valid then.
    challenge->State = Challenge::WAITING;
    if (const auto* model = StarterChallengeModels.GetStarter(id)) {
        // Places without a template are skipped, and the world cup's step opens only in a sport
        // that makes one.
        for (const int next : model->UnlockedChallengeId)
            if (const auto* unlocked = StarterChallengeModels.GetStarter(next); unlocked && (next != WIN_WORLD_CUP || Sport::Current().MakeWorldCup()))
                GenerateChallengeFromModel(*unlocked, false);
        // The end of the road is an achievement too. It needs an open season, by which the engine
        // decides whether the save counts.
        if (model->IsLastStarterChallenge) AchievementsEngine::GetInstance().UnlockAchievement(*DataContainer::Instance().GetSeason(), Achievement::ROAD, true);
    }
    SaveChallenges();
}

// The task goes and the points come: both are kept, or neither.
void ChallengesEngine::FinishChallenge(const QString& challengeId, SportsTeam& coachTeam) {
    const auto found = std::ranges::find(ListChallenges, challengeId, &Challenge::Id);
    // Only a waiting task pays, so collecting the same one a second time does nothing.
    if (found == ListChallenges.end() || found->State != Challenge::WAITING) return;
    // A copy, since erasing the task destroys the one in the list while its reward is still
    // needed.
    const Challenge challenge = *found;
    ListChallenges.erase(found);
    VoEngine::AddTrainingPoints(coachTeam, challenge.RewardValue, "challenge");
    // With 4 of 5 daily tasks collected before, this one brings the counting task to 5, and it
    // waits for its own reward.
    if (challenge.IsDaily) AddProgressToChallengesOfType(ChallengeModel::CHALLENGE_ACCOMPLISHED, 1, false);
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    DataContainer::Instance().SaveSeason(false);
    SaveChallenges();
}

void ChallengesEngine::SaveChallenges() const { DataContainer::Instance().DataSaver->Save(PREFS_CHALLENGES, ListChallenges, true); }

// What can't be done in this kind of game makes room for something that can.
void ChallengesEngine::ReplaceMpChallengesIfNeeded(const Season& season) {
    const bool hasStadium = season.Rules().DoClubsRunStadiums, isMyPlayerMode = season.SeasonConfig->IsMyFranchisePlayerMode;
    // Takes tasks and templates alike, so the same test picks what has to go and keeps it from
    // being drawn again.
    const auto isImpossible = [&](const auto& task) { return task.IsTiedToMp() || (task.IsStadiumRelated() && !hasStadium); };
    // Copied before the list is cleared of them, because each one's kind decides what takes its
    // place.
    const auto replaced = Select(ListChallenges, isImpossible);
    if (replaced.empty()) return;
    std::erase_if(ListChallenges, isImpossible);
    for (auto& challenge : replaced) {
        const auto models = Select(ChallengeModels, [&](const ChallengeModel& model) {
            // The mode has to match exactly: a franchise player's game draws only templates meant
            // for it, and other games only the rest. A daily task is replaced by a daily one.
            return model.Type != ChallengeModel::CHALLENGE_ACCOMPLISHED && !model.IsEligibleForPlayerProcedural && !isImpossible(model) &&
                   model.IsEligibleForMyPlayer == isMyPlayerMode && model.IsDaily == challenge.IsDaily;
        });
        // If nothing fits, the task goes without a replacement.
        if (!models.empty()) GenerateChallengeFromModel(ListExtensions::Sample(models), challenge.IsDaily);
    }
    Logger::Log("Replacing MP challenges in non-MP save");
    SaveChallenges();
}

const Challenge* ChallengesEngine::GetProceduralChallengeForPlayerId() const {
    // Whichever task names a player is the one: AddProceduralChallengeForPlayerIfNeeded adds none
    // while another is in the list.
    const auto found = std::ranges::find_if(ListChallenges, [](auto& challenge) { return !challenge.PlayerId.isEmpty(); });
    return found == ListChallenges.end() ? nullptr : &*found;
}

const Challenge* ChallengesEngine::AddProceduralChallengeForPlayerIfNeeded(const SportsTeam& team) {
    // The list is asked first, so no die is rolled while such a task exists. Only a roll of at
    // most 1 goes on, which makes these tasks rare.
    if (GetProceduralChallengeForPlayerId() || RandomExtension::RollD100() > 1) return nullptr;
    const auto player = ListExtensions::Sample(team.GetListAllPlayers());
    const auto models = Select(ChallengeModels, [](auto& model) { return model.IsEligibleForPlayerProcedural && model.IsDaily; });
    if (!player || models.empty()) return nullptr;
    Challenge& challenge = GenerateChallengeFromModel(ListExtensions::Sample(models), true);
    // Set after generating, which knows of no player. Without the id, the task would count what
    // any player does.
    challenge.PlayerId = player->Id;
    challenge.Description.replace("PLAYER", player->Name);
    SaveChallenges();
    // Points into the list, so the caller must use it before tasks are added or removed.
    return &challenge;
}

bool ChallengesEngine::GenerateProceduralChallengeIfNeeded(const SportsTeam& coachTeam, IPostmanEngine& postmanEngine) {
    const auto* challenge = AddProceduralChallengeForPlayerIfNeeded(coachTeam);
    const auto& leaderCoach = FrontOfficeEngine::GetInstance().GetCoaches().LeaderCoach;
    // False means that no message was sent. Without a leader coach the task may still have been
    // added and saved, as nobody is there to write.
    if (!challenge || !leaderCoach) return false;
    // The player was picked from this same team a moment ago, so he is found here.
    const auto player = coachTeam.GetPlayerById(challenge->PlayerId);
    // The task keeps only its template's id, so the message is fetched from the template it was
    // just drawn from.
    const QString message = BaseProceduralTextEngine::ReplaceGenderTexts(
        ChallengeModels.GetTemplateModelById(challenge->ModelTemplateId)->PlayerProceduralMessage, *player);
    postmanEngine.SendGenericMessage(leaderCoach->GetCompleteName(), challenge->Title,
                                     BaseProceduralTextEngine::FillTokens(message, {{"PLAYER", BaseProceduralTextEngine::MakePlayerLink(*player, true)},
                                                                                    {"FASSISTANT", leaderCoach->GetFirstName()},
                                                                                    {"ASSISTANT", leaderCoach->GetCompleteName()},
                                                                                    {"COACH", coachTeam.CoachName}}),
                                     {}, false);
    return true;
}
