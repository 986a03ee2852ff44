/*
 * Keeps one favourite player's goal, counts towards it after matches and sells him levels for
 * training points. The saved data is loaded on first use and shared by all methods through Data();
 * the metadata must be set by InitMetadata before goals can be drawn. Naming a favourite draws a
 * goal, OnGamePlayed fills it, and a finished goal allows LevelUpPlayer, which draws the next.
 * Methods that change the data save it before they return.
 */
#include "PlayerGoalsEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "ListExtensions.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "VoEngine.h"

namespace {

constexpr const char* PREFS_PLAYER_GOALS = "PREFS_PLAYER_GOALS";

}

void PlayerGoalsEngine::InitMetadata(const PlayerGoalGenericMetadatas& generic, const PlayerGoalMetadatas& goals) {
    genericMetadatas = generic;
    goalMetadatas = goals;
}

// After RestartGame has emptied the field, the next call loads again.
PlayerGoalData& PlayerGoalsEngine::Data() {
    if (!data) data = DataContainer::Instance().DataSaver->Load<PlayerGoalData>(PREFS_PLAYER_GOALS, true);
    return *data;
}

void PlayerGoalsEngine::SaveGoals() { DataContainer::Instance().DataSaver->Save(PREFS_PLAYER_GOALS, Data(), true); }

bool PlayerGoalsEngine::HasFavoritePlayer(const std::vector<std::shared_ptr<SportsPlayer>>& players) {
    return std::ranges::any_of(players, [&](auto& player) { return player->Id == Data().FavoritePlayerId; });
}

// Who is named again goes on from the level he had.
void PlayerGoalsEngine::DesignateAsFavoritePlayer(const SportsPlayer& player) {
    Data().FavoritePlayerId = player.Id;
    // insert leaves an existing entry alone, so only a newcomer starts at 0.
    Data().MapPlayerIdAndlevel.insert({player.Id, 0});
    GenerateGoalForPlayer(player);
    SaveGoals();
}

void PlayerGoalsEngine::GenerateGoalForPlayer(const SportsPlayer& player) {
    // A copy, because goals for other kinds of players are erased from it. If none remains, the
    // player's earlier goal, if he has one, stays.
    auto goals = goalMetadatas.ListGoalMetadatas;
    std::erase_if(goals, [kind = Sport::Current().Tables().KindOf(player)](auto& goal) { return goal.Kind != SportTables::ANY && goal.Kind != kind; });
    if (goals.empty()) return;
    const auto goal = ListExtensions::Sample(goals);
    // The level counts from 0, hence the 1: at level 2 a drawn 7 becomes a target of 21. Progress
    // starts again at 0.
    const int factor = goal.CanRangeBeMultipliedByLevel ? GetPlayerCurrentLevel(player) + 1 : 1;
    Data().MapPlayerIdAndGoal[player.Id] = {goal.Id, factor * RandomExtension::NextInt(goal.MinRange, goal.MaxRange)};
}

int PlayerGoalsEngine::GetPlayerCurrentLevel(const SportsPlayer& player) {
    const auto level = Data().MapPlayerIdAndlevel.find(player.Id);
    return level == Data().MapPlayerIdAndlevel.end() ? 0 : level->second;
}

// The pointer leads into the saved map, so it shows later changes to that goal; null means he has
// none.
const PlayerGoal* PlayerGoalsEngine::GetPlayerGoal(const SportsPlayer& player) {
    const auto goal = Data().MapPlayerIdAndGoal.find(player.Id);
    return goal == Data().MapPlayerIdAndGoal.end() ? nullptr : &goal->second;
}

const PlayerGoalMetadata* PlayerGoalsEngine::GetPlayerGoalMetadata(const PlayerGoal& goal) const {
    const auto& all = goalMetadatas.ListGoalMetadatas;
    const auto found = std::ranges::find(all, goal.MetadataId, &PlayerGoalMetadata::Id);
    return found == all.end() ? nullptr : &*found;
}

void PlayerGoalsEngine::IncrementGoalCounter(const SportsPlayer& player, int count) {
    if (!GetPlayerGoal(player)) return;
    Data().MapPlayerIdAndGoal[player.Id].IncrementProgress(count);
    SaveGoals();
}

void PlayerGoalsEngine::OnGamePlayed(const SportsTeam& coachTeam, const std::function<int(const QString& playerId, int goalType)>& countOf) {
    const auto player = coachTeam.GetPlayerById(GetFavoritePlayerId());
    const PlayerGoal* goal = player ? GetPlayerGoal(*player) : nullptr;
    const PlayerGoalMetadata* kind = goal ? GetPlayerGoalMetadata(*goal) : nullptr;
    if (!kind) return;
    // Must be read before counting, since goal points at the entry that is about to change. The
    // letter goes out only on the step from unfinished to finished, not after each later match.
    const bool wasFinished = goal->IsFinished();
    IncrementGoalCounter(*player, countOf(player->Id, kind->Type));
    if (!wasFinished && GetPlayerGoal(*player)->IsFinished()) DataContainer::Instance().GetPostmanEngine().SendSuperstarGoalAchieved(coachTeam, *player);
}

bool PlayerGoalsEngine::IsLevelUpAvailable(const SportsPlayer& player) {
    const PlayerGoal* goal = GetPlayerGoal(player);
    return goal && goal->IsFinished() && !HasReachedMaxLevel(player);
}

int PlayerGoalsEngine::GetLevelUpPrice(const SportsPlayer& player) {
    // The level is the index: the first entry is the price of leaving level 0.
    return genericMetadatas.TrainingPointsRequiredForLevelUp[GetPlayerCurrentLevel(player)];
}

// At the top he keeps the goal he has reached.
void PlayerGoalsEngine::LevelUpPlayer(SportsTeam& coachTeam, SportsPlayer& player) {
    // Paid before the level rises, because the price is looked up by the current level.
    VoEngine::AddTrainingPoints(coachTeam, -GetLevelUpPrice(player), "Superstar");
    const int level = ++Data().MapPlayerIdAndlevel[player.Id];
    Sport::Current().LevelUpFavoritePlayer(player, level);
    if (!HasReachedMaxLevel(player)) GenerateGoalForPlayer(player);
    SaveGoals();
}

void PlayerGoalsEngine::ResetCurrentGoal(SportsTeam& coachTeam, const SportsPlayer& player) {
    if (HasReachedMaxLevel(player)) return;
    VoEngine::AddTrainingPoints(coachTeam, -GetResetGoalPrice(), "Superstar_reset");
    GenerateGoalForPlayer(player);
    SaveGoals();
}
