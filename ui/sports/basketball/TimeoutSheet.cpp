/*
 * Runs the timeout popup of a basketball match: a countdown, the five on the floor, and the choice
 * of who replaces one of them. One row list serves both steps, and selected tells which is on
 * show: -1 for the five, otherwise the squad index of who comes out. A finished swap goes through
 * ReplacePlayerByAnother, which changes the game's own side and returns to the five.
 */
#include "TimeoutSheet.h"
#include "BasketGameConsts.h"
#include "BasketballGame.h"
#include "ColorUtils.h"
#include "Delay.h"
#include "PlayerUiHelper.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"

#include <ranges>

void TimeoutSheet::Show(const SportsTeam& coachTeam, const std::shared_ptr<BasketballGame>& game) {
    currentGame = game;
    isHome = game->Home.TeamId == coachTeam.Id;
    shirt = ColorUtils::ParseColor(coachTeam.Color);
    hint = GetString("game_timeout_hint", Side().Players.front()->GetGenderQualifier());
    // Needs currentGame and isHome set above, because Side() reads both; it also clears a
    // selection left from before.
    HidePlayerSelection();
    GamePopup::Show();
    CountDown();
}

// Who was about to replace somebody is back with the five first.
void TimeoutSheet::Hide() {
    if (!IsShown()) return;
    if (selected >= 0) return HidePlayerSelection();
    // Makes the number held by the running CountDown stale, so that it ends after its current
    // second instead of ticking on a closed sheet.
    ++timeouts;
    GamePopup::Hide();
    emit Closed();
}

// Nobody is sent back to the floor when it is over.
Background TimeoutSheet::CountDown() {
    // Each countdown keeps its own number. If the sheet is closed and shown again within a second,
    // the old loop finds a newer number and leaves remainingDuration to the new one.
    const int mine = ++timeouts;
    for (remainingDuration = BasketGameConsts::TIMEOUT_DURATION; remainingDuration > 0; --remainingDuration) {
        emit Changed();
        co_await Delay(1000);
        if (mine != timeouts) co_return;
    }
    emit Changed();
}

BasketballGameSide& TimeoutSheet::Side() const { return currentGame->GetSide(isHome); }

std::vector<int> TimeoutSheet::GetBench() const {
    std::vector<int> bench = Side().GetBench();
    std::ranges::sort(bench);
    return bench;
}

TimeoutRow TimeoutSheet::RowOf(int player) const {
    const BasketballPlayer& man = *Side().Players[player];
    const BasketGameStats& line = Side().Squad[player];
    const QString position = PlayerUiHelper::GetPlayerPositionAcronym(man);
    // Squad and Players share one index. A GameEnergy of 30 is shown as 60, and 50 or more as 100.
    return {man.Id, man.Name, man.IsInjured() ? GetString("lineup_injured", position, man.InjuryDays) : GetString("game_timeout_line", position, line.PointsMade(), line.Rebounds()),
            TeamUiUtils::GetPortrait(man, Side().Team->Color), Sport::Current().Tables().RatingOf(man), GetEnergyShown(line.GameEnergy)};
}

void TimeoutSheet::HidePlayerSelection() {
    selected = -1;
    replaceTitle = "";
    std::vector<TimeoutRow> rows;
    for (const int player : Side().OnFloor) rows.push_back(RowOf(player));
    players.Set(std::move(rows));
    emit Changed();
}

// Two of his position are suggested; anybody else can be picked from the whole bench.
void TimeoutSheet::SelectPlayer(int player) {
    selected = player;
    replaceTitle = GetString("lineup_replace_by", Side().Players[player]->Name);
    std::vector<TimeoutRow> rows;
    // The bench is sorted, so the suggestions are the first two of that position in squad order;
    // with none, the list stays empty.
    for (const int other : GetBench())
        if (int(rows.size()) < SUGGESTIONS && Side().Players[other]->Position == Side().Players[player]->Position) rows.push_back(RowOf(other));
    players.Set(std::move(rows));
    emit Changed();
}

void TimeoutSheet::OnPlayerClick(const QString& playerId) {
    // An id that is not in the squad gives the squad's size as index, and the click is ignored.
    const int player = int(std::ranges::find(Side().Squad, playerId, &BasketGameStats::PlayerId) - Side().Squad.begin());
    if (player == int(Side().Squad.size())) return;
    if (selected < 0) SelectPlayer(player);
    else ReplacePlayerByAnother(selected, player);
}

void TimeoutSheet::OnOtherPlayersClick() {
    const std::vector<int> bench = GetBench();
    QStringList names;
    for (const int player : bench) {
        const BasketballPlayer& man = *Side().Players[player];
        names << GetString("game_timeout_other_player", man.Name, PlayerUiHelper::GetPlayerPositionAcronym(man), GetEnergyShown(Side().Squad[player].GameEnergy));
    }
    // The answer is an index into names, so bench must keep the same order and is held across the
    // wait. A negative one means nothing was picked.
    const int choice = co_await replaceDropdown.Show(GetString("game_timeout_replace_other_players"), names, -1);
    if (choice < 0) HidePlayerSelection();
    else ReplacePlayerByAnother(selected, bench[choice]);
}

void TimeoutSheet::ReplacePlayerByAnother(int player, int replacement) {
    Side().SwapPlayers(player, replacement);
    HidePlayerSelection();
    emit PlayerReplaced();
}
