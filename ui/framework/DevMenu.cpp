/*
 * Moves the season on by playing whole days in a loop and saving once at the end, not after each
 * day. The jumps to the playoffs and to the draft both go through AdvanceDays, which cuts the
 * number to what the current phase has left. The other entries change the club, the player or the
 * challenges directly.
 */
#include "DevMenu.h"
#include "AbstractScreen.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "IAnalyticsSender.h"
#include "Logger.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "VoEngine.h"

namespace {

Season& TheSeason() { return *DataContainer::Instance().GetSeason(); }

void FinishDay(Season& season) {
    AnalyticsSender analyticsSender;
    VoEngine::FinishGameDay(season, false);
}

}

void DevMenu::AdvanceDays(int days) {
    auto& season = TheSeason();
    if (season.IsOffseason) {
        Logger::Log("You're in offseason");
        return;
    }
    const int limit = season.IsPreseason ? season.Rules().PreseasonDays : season.DaysInSeason();
    // With a limit of 82, day 79 and 7 days asked for, min(7, 2) plays 2. A number of 0 or less
    // plays none.
    for (int i = std::min(days, limit - season.CurrentDay - 1); i > 0; --i) FinishDay(season);
    VoEngine::SaveSeasonAndPlayer(season, true);
    Hide();
}

void DevMenu::AdvanceToPlayoffs() {
    // More than can be left, so the limit in AdvanceDays decides. In the preseason that is the
    // preseason's last day.
    AdvanceDays(TheSeason().DaysInSeason());
}

void DevMenu::AdvanceToDraft() {
    // Negative once the draft day has passed, and then no day is played.
    AdvanceDays(TheSeason().DraftDay() - TheSeason().CurrentDay);
}

void DevMenu::SkipPlayoffs() {
    auto& season = TheSeason();
    if (season.IsInPlayoffs()) {
        while (!season.IsSeasonComplete()) FinishDay(season);
        VoEngine::SaveSeasonAndPlayer(season, true);
    }
    Hide();
}

void DevMenu::AddTrainingPoints() {
    auto& season = TheSeason();
    season.GetTeamById(DataContainer::Instance().getPlayerTeamId())->AddTrainingPoints(500);
}

void DevMenu::TakeBestTeam() {
    auto& season = TheSeason();
    const auto stats = season.GetListTeamsStats();
    // Of several teams with equally many wins, the first in the list is taken.
    const auto best = std::ranges::max_element(stats, {}, &SportsTeamStats::Wins);
    DataContainer::Instance().GetPlayer()->TeamId = (*best)->TeamId;
    VoEngine::SaveSeasonAndPlayer(season, true);
}

void DevMenu::ResetChallenges() {
    ChallengesEngine::GetInstance().ResetChallenges();
}

void DevMenu::OpenTestPitch() {
    Hide();
    // The cast gives null when the owner is no AbstractScreen, and then the sheet just closes.
    if (auto* screen = qobject_cast<AbstractScreen*>(parent())) screen->NavigateToScreen("Game/Soccer");
}
