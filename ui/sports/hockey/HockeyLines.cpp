/*
 * Shows the lines, pairs and goalkeeper of a lineup and lets two players be exchanged or the
 * tactic of a unit be changed. The caller passes a Lineup to Show: copies of the player lists,
 * pointers to the tactics, and callbacks. A first click keeps a player in selectedPlayerId; a
 * second calls Swap and then OnChanged if both players fit. The exchange itself is the caller's
 * work, and the new places appear once Show is called again.
 */
#include "HockeyLines.h"
#include "ColorUtils.h"

using namespace HockeyGameConsts;

HockeyLines::Lineup HockeyLines::Of(HockeyTeam& team) {
    Lineup lineup;
    for (int place = 0; place < HockeyTeam::PLACES; ++place) lineup.Places.push_back(team.GetPlayerAt(place));
    std::ranges::copy_if(team.ListPlayers, std::back_inserter(lineup.Bench), [](auto& player) { return player->LineupPlace == HockeyPlayer::BENCH; });
    // The rating is negated so that within a position the higher one comes first: -80 sorts before
    // -75.
    std::ranges::stable_sort(lineup.Bench, {}, [](auto& player) { return std::pair(player->Position, -player->GetPlayerRating()); });
    // These point into the club, so it must outlive the lineup. The callbacks stay empty here, and
    // until the caller sets OnChanged nothing is editable.
    lineup.Offense = &team.listOffenseStrategies;
    lineup.Defense = &team.listDefenseStrategies;
    return lineup;
}

void HockeyLines::Show(const Lineup& newLineup, const QString& color) {
    lineup = newLineup;
    shirt = ColorUtils::ParseColor(color);
    isEditable = lineup.OnChanged != nullptr;
    UpdateUi();
}

// Anybody who is not found in Places counts as on the bench, and so does an unknown id.
int HockeyLines::PlaceOf(const QString& playerId) const {
    const auto found = std::ranges::find_if(lineup.Places, [&](auto& player) { return player && player->Id == playerId; });
    return found == lineup.Places.end() ? HockeyPlayer::BENCH : int(found - lineup.Places.begin());
}

LineToken HockeyLines::TokenOf(const HockeyPlayer& player, int place) const {
    const bool isBeside = place == HockeyPlayer::BENCH, isOnWrongSide = !isBeside && player.Position != HockeyTeam::PositionOfPlace(place);
    const QString position = isBeside ? GetStringArray("player_positions_acronyms").value(player.Position) : isOnWrongSide ? GetString("hockey_wrong_side") : "";
    return {player, position, isOnWrongSide, player.Id == selectedPlayerId};
}

// While somebody is selected only those are beside the lines who could take his place.
void HockeyLines::UpdateUi() {
    const QStringList lineMinutes = GetStringArray("hockey_line_minutes"), pairMinutes = GetStringArray("hockey_pair_minutes");
    std::vector<LineUnit> rows;
    const auto add = [&](const QString& title, const QString& minutes, const QString& tactic, int firstPlace, int size) {
        LineUnit& unit = rows.emplace_back(LineUnit{title, minutes, tactic, {}});
        for (int place = firstPlace; place < firstPlace + size; ++place)
            unit.players << QVariant::fromValue(lineup.Places[place] ? TokenOf(*lineup.Places[place], place) : LineToken());
    };
    // Each line takes three places in a row: line index 1 covers places 3 to 5.
    for (int line = 0; line < LINES_COUNT; ++line)
        add(GetString("hockey_line", line + 1), lineMinutes.value(line), GetStringArray("hockey_offense").value(int((*lineup.Offense)[line])), 3 * line, 3);
    for (int pair = 0; pair < PAIRS_COUNT; ++pair)
        add(GetString("hockey_pair", pair + 1), pairMinutes.value(pair), GetStringArray("hockey_defense").value(int((*lineup.Defense)[pair])),
            HockeyTeam::FIRST_DEFENDER + 2 * pair, 2);
    // Has to stay last: its row number is LINES_COUNT + PAIRS_COUNT, which OnTacticClick turns
    // away because there is no tactic to choose.
    add(GetString("boxscore_keepers"), "", "", HockeyTeam::GOAL, 1);
    units.Set(std::move(rows));

    // A selected man from the bench has no place, so the whole bench stays listed; only one from
    // the lines narrows it to those who can swap with him.
    const int place = PlaceOf(selectedPlayerId);
    const HockeyPlayer* selected = place == HockeyPlayer::BENCH ? nullptr : lineup.Places[place].get();
    std::vector<LineToken> beside;
    for (auto& player : lineup.Bench)
        if (!selected || CanSwap(*selected, *player)) beside.push_back(TokenOf(*player, HockeyPlayer::BENCH));
    othersTitle = beside.empty() ? GetString("lineup_nobody_else") : !selected ? GetString("lineup_substitutes") : GetString("lineup_swap", selected->Name);
    others.Set(std::move(beside));
    emit Changed();
}

// Each must be able to play where the other is now; the bench takes anybody.
bool HockeyLines::CanSwap(const HockeyPlayer& one, const HockeyPlayer& other) const {
    const auto fits = [](const HockeyPlayer& player, int place) { return place == HockeyPlayer::BENCH || HockeyTeam::CanPlayAt(player, place); };
    return fits(one, PlaceOf(other.Id)) && fits(other, PlaceOf(one.Id));
}

void HockeyLines::OnPlayerClick(const QString& playerId) {
    if (!lineup.Swap) {
        if (lineup.OnLook) lineup.OnLook(playerId);
        return;
    }
    const auto find = [&](const QString& id) -> const HockeyPlayer* {
        for (auto* list : {&lineup.Places, &lineup.Bench})
            for (auto& player : *list)
                if (player && player->Id == id) return player.get();
        return nullptr;
    };
    const auto *selected = find(selectedPlayerId), *pressed = find(playerId);
    if (!pressed) return;
    // The second press ends the selection whether or not the swap goes through, so after a refusal
    // the choice starts afresh.
    selectedPlayerId = selected ? "" : playerId;
    if (!selected || selected == pressed) return UpdateUi();
    if (!CanSwap(*selected, *pressed)) {
        ToastWithTranslation("hockey_swap_same");
        return UpdateUi();
    }
    lineup.Swap(selected->Id, playerId);
    lineup.OnChanged();
}

void HockeyLines::OnTacticClick(int unit) {
    if (!isEditable || unit >= LINES_COUNT + PAIRS_COUNT) co_return;
    if (lineup.OnTacticsOpened) lineup.OnTacticsOpened();
    const bool isLine = unit < LINES_COUNT;
    // Pairs are numbered after the lines: with four lines, unit 5 is index 1 of Defense and is
    // titled pair 2.
    const int now = isLine ? int((*lineup.Offense)[unit]) : int((*lineup.Defense)[unit - LINES_COUNT]);
    const QString title = isLine ? GetString("hockey_line", unit + 1) : GetString("hockey_pair", unit - LINES_COUNT + 1);
    const QStringList names = GetStringArray(isLine ? "hockey_offense" : "hockey_defense"), hints = GetStringArray(isLine ? "hockey_offense_hints" : "hockey_defense_hints");
    const int choice = co_await picker.Show(title, names, now, hints);
    // A negative choice leaves the tactic as it was, and OnChanged is not called.
    if (choice < 0) co_return;
    if (isLine) (*lineup.Offense)[unit] = HockeyOffense(choice);
    else (*lineup.Defense)[unit - LINES_COUNT] = HockeyDefense(choice);
    lineup.OnChanged();
}
