/*
 * Shows a club's starters on the court and the others on the bench, and lets the user swap two of
 * them by pressing one after the other. The selection is kept as an id, and each DisplayPlayers
 * looks it up again and builds all the rows anew from the club. FindAdvice compares starters with
 * the bench and with the other clubs, for the line of advice above.
 */
#include "BasketballLineupScreen.h"
#include "BasketballStatsEngine.h"
#include "PlayerUiHelper.h"
#include "Sport.h"
#include "SportTables.h"

#include <ranges>

void BasketballLineupScreen::ShowTeam() {
    advice = isAdvised ? FindAdvice() : "";
    const auto& strategies = BasketballGameStrategies::Get();
    tactics = GetString("lineup_tactics", strategies.GetStrategyById(Team().MainOffenseStrategy, true).Name,
                        strategies.GetStrategyById(Team().MainDefenseStrategy, false).Name);
    DisplayPlayers();
}

// While a starter is selected the bench begins with who knows his place.
void BasketballLineupScreen::DisplayPlayers() {
    const auto positionOf = [](int position) { return GetStringArray("player_positions_acronyms").value(position); };
    const auto isSelected = [&](auto& player) { return player->Id == selectedPlayerId; };
    const auto selected = std::ranges::find_if(Team().ListPlayers, isSelected);
    // Who is no longer in this club cannot stay selected. The bench title below relies on it: with
    // an id left, the iterator points at a player.
    if (selected == Team().ListPlayers.end()) selectedPlayerId.clear();

    const auto starters = Team().GetStarters();
    const auto places = Sport::Current().Tables().Lineup(Team())[0].Places;
    std::vector<LineToken> onCourt;
    for (int place = 0; place < int(starters.size()); ++place) {
        const auto& player = starters[place];
        // A starter's index is also the number of the position he plays, so the two can be
        // compared directly.
        const bool isOutOfPlace = player->Position != place;
        const QString position = isOutOfPlace ? GetString("lineup_out_of_place", positionOf(player->Position), positionOf(place)) : positionOf(place);
        LineToken& token = onCourt.emplace_back(*player, position, isOutOfPlace, isSelected(player));
        token.along = places[place].Along, token.across = places[place].Across;
    }
    five.Set(std::move(onCourt));

    // The starters come first in ListPlayers, the bench after them. This is a copy, so sorting it
    // leaves the club's own order alone.
    BasketballTeam::PlayerList others{Team().ListPlayers.begin() + int(starters.size()), Team().ListPlayers.end()};
    // Equals the number of starters when nobody or a bench player is selected; the distance is
    // then 0 for everyone and position decides.
    const int wanted = std::ranges::find_if(starters, isSelected) - starters.begin();
    const auto distance = [&](auto& player) { return wanted < int(starters.size()) ? std::abs(player->Position - wanted) : 0; };
    // By distance, then position, then the better rating first. With the starter at place 1
    // selected, bench players of position 1 lead, followed by those of 0 and then 2, both one
    // away.
    std::ranges::stable_sort(others, {}, [&](auto& player) { return std::tuple(distance(player), player->Position, -player->GetPlayerRating()); });
    std::vector<LineToken> beside;
    std::vector<LineupRow> rows;
    for (auto& player : others) {
        beside.emplace_back(*player, positionOf(player->Position), false, isSelected(player));
        rows.emplace_back(*player, Team().Color, false, false);
    }
    bench.Set(std::move(beside));
    benchInFull.Set(std::move(rows));
    benchTitle = selectedPlayerId.isEmpty() ? GetString("lineup_substitutes") : GetString("lineup_swap", (*selected)->Name);
}

// About a place whose better man sits out, or else the one where most other clubs have somebody better. A worn-out five is told of, too:
// it still wins more than the bench would.
QString BasketballLineupScreen::FindAdvice() const {
    constexpr int GOOD = 5, FAIR = 15, WORN_OUT = 25, MOST_WORN_OUT = 2;
    const auto starters = Team().GetStarters();
    const auto bench = Team().ListPlayers | std::views::drop(starters.size());
    // The first in the bench's order who is fit and beats the starter at his own position, not the
    // best of them. An injured starter is beaten by anyone fit.
    const auto better = std::ranges::find_if(bench, [&](auto& player) {
        const auto& starter = *starters[player->Position];
        return !player->IsInjured() && (starter.IsInjured() || player->GetPlayerRating() > starter.GetPlayerRating());
    });
    const auto nameOf = [](int position) { return GetStringArray("player_positions").value(position).toLower(); };
    const auto [place, rank] = BasketballStatsEngine::GetWeakestPlace(dynamic_cast<const BasketballSeason&>(*season), Team());
    const char* weakest = rank <= GOOD ? "lineup_advice_good" : rank <= FAIR ? "lineup_advice_fair" : "lineup_advice_weak";
    // A better man on the bench goes before any weak place. The rank less one is the number of
    // clubs ahead: rank 6 is fair, with 5 better.
    const QString found = better != bench.end() ? GetString("lineup_advice_bench", nameOf((*better)->Position)) : GetString(weakest, nameOf(place), rank - 1);
    const auto wornOut = std::ranges::count_if(starters, [](auto& player) { return player->Energy < WORN_OUT; });
    // Three or more starters below 25 are needed; the advice already found is put inside the
    // warning, not lost.
    return wornOut > MOST_WORN_OUT ? GetString("lineup_worn_out", found) : found;
}

void BasketballLineupScreen::OnPlayerClick(const QString& playerId) {
    if (!isEditable || IsTutorialInProgress()) return SeePlayer(playerId);
    const auto selected = Team().GetPlayerById(selectedPlayerId), pressed = Team().GetPlayerById(playerId);
    // The second press ends the selection whatever it hits. Pressing the same player twice
    // therefore just lets go of him, without a swap or a save.
    selectedPlayerId = selected ? "" : playerId;
    if (selected && pressed && selected != pressed) {
        Team().SwapPlayers(*std::dynamic_pointer_cast<BasketballPlayer>(selected), *std::dynamic_pointer_cast<BasketballPlayer>(pressed));
        SaveSeason(false);
    }
    UpdateUi();
}

void BasketballLineupScreen::OnSortClick() {
    Team().OrganizePositions();
    // The order has changed under the selection, so the next press shall begin a new one.
    selectedPlayerId.clear();
    SaveAndUpdate();
    ToastWithTranslation("lineup_sorted");
}
