/*
 * Shows the current week of the offseason and moves it forward at the user's click. UpdateUi
 * derives each field from the season and the team of the screen, so it has to run after each
 * change of the day. OnAdvanceTimeClick does that, refreshes the header of the screen too, and
 * hands over to spring training once the last day has passed.
 */
#include "OffseasonCard.h"
#include "GameConsts.h"
#include "NavigationArgs.h"
#include "NextGameScreen.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"

namespace {

// The last day that still stays on the card: the comparison is strict, so 40 remains here and 41
// starts spring training.
constexpr int LAST_DAY = 40;

}

OffseasonCard::OffseasonCard(NextGameScreen& screen) : QuindrelComponent(&screen), screen(screen) {}

void OffseasonCard::UpdateUi() {
    // The market day splits the card in three: before it the leaving players are listed and the
    // market is closed, on the day itself the market opens, and after it isLastStep is set as
    // well.
    constexpr int MARKET_DAY = GameConsts::OFFSEASON_FREE_AGENCY_DAY;
    const int day = screen.season->OffseasonDay;
    title = GetString("offseason_week", day + 1);
    text = GetString(day < MARKET_DAY ? "offseason_hint_beginning" : day == MARKET_DAY ? "offseason_hint_free_agents" : "offseason_hint");
    leaving = day < MARKET_DAY ? DescribeLeaving() : "";
    roster = GetString("offseason_roster", int(screen.coachTeam->GetListAllPlayers().size()));
    isMarketOpen = day >= MARKET_DAY;
    isLastStep = day > MARKET_DAY;
    emit Changed();
}

// The best first: whom nobody offers a new contract goes.
QString OffseasonCard::DescribeLeaving() const {
    constexpr int NAMED = 5;
    auto players = screen.coachTeam->GetListAllPlayers();
    // players is a copy of the list, so erasing and sorting here leave the roster alone.
    std::erase_if(players, [](auto& player) { return !player->IsContractSoonExpiring(); });
    // Stable, so players with equal ratings keep their order from the roster.
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    QStringList names;
    for (auto& player : players) names << player->Name;
    if (names.isEmpty()) return {};
    const QString named = names.mid(0, NAMED).join(", ");
    // With 8 names the first 5 are written out and the other 3 only counted; with exactly 5 there
    // is no remainder to mention.
    return names.size() > NAMED ? GetString("offseason_leaving_more", named, int(names.size()) - NAMED) : GetString("offseason_leaving", named);
}

void OffseasonCard::OnRosterClick() {
    screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = screen.coachTeam->Id, .IsRosterMode = true});
}

// Opens the same screen as the roster; only the arguments tell the two uses apart.
void OffseasonCard::OnFreeAgentsClick() { screen.NavigateToScreen("Lineup/Lineup", LineupArgs{.IsFreeAgents = true}); }

// The engine goes first, since the card and the header both read the season it changes. The check
// for the end comes last, with the new day.
void OffseasonCard::OnAdvanceTimeClick() {
    VoEngine::AdvanceOffseason(*screen.season);
    ToastWithTranslation("offseason_advance_success");
    UpdateUi();
    screen.UpdateHeaderUi();
    if (screen.season->OffseasonDay > LAST_DAY) screen.StartSpringTraining();
}

void OffseasonCard::OnStartSpringTrainingClick() { screen.StartSpringTraining(); }
