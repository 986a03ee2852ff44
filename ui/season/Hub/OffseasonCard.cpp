#include "OffseasonCard.h"
#include "GameConsts.h"
#include "NavigationArgs.h"
#include "NextGameScreen.h"
#include "SoccerSeason.h"
#include "SoccerVoEngine.h"

namespace {

constexpr int LAST_DAY = 40;

}

OffseasonCard::OffseasonCard(NextGameScreen& screen) : QuindrelComponent(&screen), screen(screen) {}

void OffseasonCard::UpdateUi() {
    constexpr int MARKET_DAY = GameConsts::OFFSEASON_FREE_AGENCY_DAY;
    const int day = screen.season->OffseasonDay;
    title = GetString("offseason_week", day + 1);
    text = GetString(day < MARKET_DAY ? "offseason_hint_beginning" : day == MARKET_DAY ? "offseason_hint_free_agents" : "offseason_hint");
    roster = GetString("offseason_roster", int(screen.coachTeam->ListPlayers.size()));
    isMarketOpen = day >= MARKET_DAY;
    emit Changed();
}

void OffseasonCard::OnRosterClick() {
    screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = screen.coachTeam->Id, .IsRosterMode = true});
}

void OffseasonCard::OnFreeAgentsClick() { screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.IsFreeAgents = true}); }

void OffseasonCard::OnAdvanceTimeClick() {
    SoccerVoEngine::AdvanceOffseason(*screen.season);
    ToastWithTranslation("offseason_advance_success");
    UpdateUi();
    screen.UpdateHeaderUi();
    if (screen.season->OffseasonDay > LAST_DAY) screen.StartSpringTraining();
}

void OffseasonCard::OnStartSpringTrainingClick() { screen.StartSpringTraining(); }
