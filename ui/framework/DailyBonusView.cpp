/*
 * Hands out the daily bonus as soon as the popup is asked for, then shows what was given and when
 * the next is due. Show settles whether legends take part, lets GiveBonus pay out if a new day has
 * come, and only then reads the day and the time from the profile, so that both are up to date.
 * The season and the player are saved within GiveBonus.
 */
#include "DailyBonusView.h"
#include "AbstractPlayerScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "NotificationHelper.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TimeUtils.h"
#include "VoEngine.h"

namespace {

constexpr int DAYS = 10, POINTS = 50;

}

void DailyBonusView::Show() {
    const auto player = DataContainer::Instance().GetPlayer();
    hasLegends = !DataContainer::Instance().GetSeason()->SeasonConfig->AreLegendsDisabledInDailyBonus;
    SendEvent("SCREEN_DAILY_BONUS");
    // Opened again on the same day, the popup has no new reward to tell of.
    reward.clear();
    if (player->HasNewDailyBonus()) {
        if (AbstractPlayerScreen::HasGameInProgress()) {
            ToastWithTranslation("daily_bonus_game_progress");
            // Neither paid out nor shown while a game is in progress; the bonus stays there to be
            // taken.
            return;
        }
        GiveBonus();
    }
    currentBonusDay = player->CurrentDailyBonusDay;
    nextBonusTs = player->LastDailyBonus + TimeUtils::DAY_MS;
    const int left = DAYS - currentBonusDay;
    if (hasLegends) legendaryPlayerLabel = GetString("daily_bonus_player_time", left);
    GamePopup::Show();
}

void DailyBonusView::GiveBonus() {
    auto& container = DataContainer::Instance();
    const auto player = container.GetPlayer();
    const auto season = DataContainer::Instance().GetSeason();
    const auto team = season->GetTeamById(player->TeamId);
    // Worked out before UpdateDailyChallengeTime is called below: a CurrentDailyBonusDay of 3
    // gives 50 * 4 = 200 points.
    const int points = POINTS * (player->CurrentDailyBonusDay + 1);
    reward = GetString("challenge_reward_formatter_training", points);
    VoEngine::AddTrainingPoints(*team, points, "daily");
    const bool isTenthDay = player->UpdateDailyChallengeTime();
    if (isTenthDay && hasLegends) AddLegendaryPlayer(*season, team);
    VoEngine::SaveSeasonAndPlayer(*season, false);
    ChallengesEngine::GetInstance().AccomplishStarterChallenge(ChallengesEngine::TAKE_DAILY_BONUS);
    NotificationHelper::ScheduleDailyBonusNotification();
}

// One for the user, and one for somebody else, to keep it fair.
void DailyBonusView::AddLegendaryPlayer(const Season& season, const std::shared_ptr<SportsTeam>& team) {
    const auto legend = VoEngine::AddLegendaryPlayerToTeam(*team, false);
    auto others = season.GetListTeams();
    // The user's club is taken out first, so the second legend can't land there too.
    std::erase(others, team);
    VoEngine::AddLegendaryPlayerToTeam(*ListExtensions::Sample(others), false);
    // Without a legend the reward goes on naming the training points.
    if (legend) reward = GetString("daily_bonus_player_joins_team", legend->Name);
    SendEvent("EVENT_DAILY_BONUS_PLAYER");
}

QString DailyBonusView::GetNextBonusLabel() const {
    // Timestamps are in milliseconds. A bonus that is overdue counts as 0 seconds, not as a
    // negative time.
    const int seconds = int(std::max(0.0, nextBonusTs - TimeUtils::GetCurrentTimestamp()) / 1000);
    // QTime wraps at midnight, so a full 24 hours would read 00:00:00; the cap makes it 23:59:59.
    return GetString("daily_bonus_next_label", QTime(0, 0).addSecs(std::min(seconds, 24 * 3600 - 1)).toString("HH:mm:ss"));
}
