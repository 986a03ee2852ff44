/*
 * Shows how far the favourite player is towards his next level and lets the coach pay training
 * points to raise him or to change his goal. The goals engine holds the truth, and UpdateUi copies
 * it into the properties, so each change ends with another UpdateUi. Both paid actions compare the
 * price with the club's points before they touch anything.
 */
#include "FavoritePlayerScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IDataSaver.h"
#include "NumberExtensions.h"
#include "PlayerGoalsEngine.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"

using NumberExtensions::ToGrouped;

namespace {

constexpr int HELP_PAGE = 15;

}

void FavoritePlayerScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    favoritePlayer = coachTeam->GetPlayerById(PlayerGoalsEngine::GetInstance().GetFavoritePlayerId());
    // Has to come before UpdateUi, which uses the player without asking whether there is one.
    if (!favoritePlayer) return Finish(); // he has left the club
    UpdateUi();
}

void FavoritePlayerScreen::UpdateUi() {
    auto& engine = PlayerGoalsEngine::GetInstance();
    card = PlayerCard(*favoritePlayer, *coachTeam, false);
    level = engine.GetPlayerCurrentLevel(*favoritePlayer);
    maxLevel = engine.GetMaxLevel();
    const PlayerGoal* current = engine.GetPlayerGoal(*favoritePlayer);
    // Without a current goal there is no metadata either, and the screen then shows the same text
    // as at the highest level.
    const PlayerGoalMetadata* kind = current ? engine.GetPlayerGoalMetadata(*current) : nullptr;
    // Cleared first, since each case below fills only some of them and would otherwise leave the
    // texts of the last one standing.
    description.clear(), progress.clear(), levelUpText.clear();
    if (!kind || level >= maxLevel) goal = GetString("favorite_player_max_level");
    else {
        goal = kind->Name;
        if (engine.IsLevelUpAvailable(*favoritePlayer)) {
            description = kind->SuccessText;
            levelUpText = GetString("favorite_player_level_up", engine.GetLevelUpPrice(*favoritePlayer));
        } else {
            description = StringExtensions::Format(kind->Description, current->Target);
            progress = ToGrouped(current->CurrentProgress) + "/" + ToGrouped(current->Target);
            // Whole percents, rounded down: 30 of 40 gives 75. A target of 0 is divided as 1.
            // Other cases leave the value alone, so it means something only while progress has a
            // text.
            percentage = 100 * current->CurrentProgress / std::max(1, current->Target);
        }
    }
    emit Changed();
}

void FavoritePlayerScreen::OnLevelUpClick() {
    auto& engine = PlayerGoalsEngine::GetInstance();
    if (!engine.IsLevelUpAvailable(*favoritePlayer)) co_return;
    if (coachTeam->TrainingPoints < engine.GetLevelUpPrice(*favoritePlayer)) {
        Toast(GetString("favorite_player_level_up_error_tp", engine.GetLevelUpPrice(*favoritePlayer), coachTeam->TrainingPoints));
        co_return;
    }
    // Read before the level rises, because UpdateUi overwrites level: going up from level 2 takes
    // the award at index 2.
    const QString reward = GetStringArray("favorite_player_awards").value(level);
    co_await VoEngine::LevelUpFavoritePlayer(season, coachTeam, favoritePlayer);
    SendEvent("EVENT_FAVORITE_PLAYER_LEVEL_UP");
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    UpdateUi();
    successTitle = GetString("favorite_player_level_up_success", favoritePlayer->Name, level + 1);
    successText = reward;
    success.Show();
    emit Changed();
    // UpdateUi has refreshed level by now, so the achievement comes with the very step that
    // reaches the top.
    if (level >= maxLevel) UnlockAchievement(Achievement::SUPERSTAR, true);
}

void FavoritePlayerScreen::OnResetGoalClick() {
    auto& engine = PlayerGoalsEngine::GetInstance();
    const int price = engine.GetResetGoalPrice();
    const QString cost = GetString("favorite_player_reset_goal_message", price, coachTeam->TrainingPoints);
    const bool isSure = co_await confirm.Show(GetString("favorite_player_reset_goal_title"), GetString("favorite_player_reset_goal_verb"), cost);
    if (!isSure) co_return;
    // Asked only after the coach has confirmed; having exactly the price is enough.
    if (coachTeam->TrainingPoints < price) {
        Toast(GetString("favorite_player_reset_goal_error", price, coachTeam->TrainingPoints));
        co_return;
    }
    // Lives until the end of the function, and so spans both the reset and the save of the season.
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    engine.ResetCurrentGoal(*coachTeam, *favoritePlayer);
    SaveSeason(false);
    Toast(GetString("favorite_player_reset_goal_success", favoritePlayer->Name));
    UpdateUi();
}

void FavoritePlayerScreen::OnHelpClick() { GoToHelpPage(HELP_PAGE); }
