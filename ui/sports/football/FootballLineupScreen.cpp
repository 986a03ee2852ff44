/*
 * Lays out a football club's depth chart for one unit at a time, with the remaining men beside the
 * field and a line of advice. ShowTeam fills the texts and calls DisplayPlayers, which reads the
 * club's list for each position: the first men in it are the starters, the next their reserves.
 * Clicks change the shared unit and selectedPlayerId, or the order in the club itself, and then
 * ask for a redraw.
 */
#include "FootballLineupScreen.h"
#include "FootballSeason.h"
#include "Sport.h"
#include "SportTables.h"

namespace {

using Man = FootballPlayer;

// Where they stand, from the line backwards and from left to right: the position, and whether he is the first, second or third there.
struct Place { Man::PositionType position; int number; };
using Line = std::vector<Place>;
// Indexed by unit, so that must be 0, 1 or 2. The numbers count from 0: {Guard, 1} is the second
// guard in the club's list.
const std::vector<Line> UNITS[] = {
    {{{Man::WideReceiver, 0}, {Man::TightEnd, 0}, {Man::WideReceiver, 1}},
     {{Man::Tackle, 0}, {Man::Guard, 0}, {Man::Center, 0}, {Man::Guard, 1}, {Man::Tackle, 1}},
     {{Man::Fullback, 0}, {Man::Quarterback, 0}, {Man::Halfback, 0}}},
    {{{Man::DefensiveEnd, 0}, {Man::DefensiveTackle, 0}, {Man::DefensiveTackle, 1}, {Man::DefensiveEnd, 1}},
     {{Man::CornerBack, 0}, {Man::Linebacker, 0}, {Man::Linebacker, 1}, {Man::Linebacker, 2}, {Man::CornerBack, 1}},
     {{Man::Safety, 0}, {Man::Safety, 1}}},
    {{{Man::Kicker, 0}, {Man::KickoffReturner, 0}}}};

bool IsOfUnit(const Man& player, int unit) { return unit == (player.isOffensive() ? 0 : player.isDefensive() ? 1 : 2); }

}

void FootballLineupScreen::ShowTeam() {
    units = GetStringArray("football_units");
    advice = isAdvised ? FindAdvice() : "";
    tactics = GetString("lineup_tactics", GetStringArray("football_offense").value(Team().CoachingOffenseStrategy),
                        GetStringArray("football_defense").value(Team().CoachingDefenseStrategy));
    DisplayPlayers();
}

// While somebody is selected only the others of his position are beside the field.
void FootballLineupScreen::DisplayPlayers() {
    const QStringList acronyms = GetStringArray("player_positions_acronyms");
    const auto selected = Team().GetPlayerById(selectedPlayerId);
    if (!selected) selectedPlayerId.clear();
    const auto tokenOf = [&](const Man& player) { return LineToken(player, acronyms.value(player.playerPosition), false, player.Id == selectedPlayerId); };

    rows.clear();
    for (auto& line : UNITS[unit]) {
        QVariantList places;
        for (auto& [position, number] : line) {
            const auto men = Team().GetListPlayersAtPosition(position);
            const int starters = FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(position);
            DepthPlace place;
            // Reserves are paired with starters in list order: with two starters, place 0 gets the
            // third man and place 1 the fourth. A list that is too short leaves the place or its
            // reserve empty.
            if (number < int(men.size())) place.player = tokenOf(*men[number]);
            if (starters + number < int(men.size())) place.reserve = DescribeReserve(*men[starters + number]);
            places << QVariant::fromValue(place);
        }
        rows << QVariant::fromValue(places);
    }

    std::vector<LineToken> beside;
    for (int position = 0; position < Man::POSITIONS; ++position)
        for (int place = FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(position); auto& player : Team().GetListPlayersAtPosition(position)) {
            // The counter starts at the number of starters and falls with each man: with two it
            // reads 2, 1, 0, so the third man is the first reserve.
            const bool isReserve = place-- <= 0;
            // With a selection the starters of his position are offered too; without one, only the
            // reserves of the unit in view.
            const bool isBeside = selected ? position == selected->playerPosition && player != selected : isReserve && IsOfUnit(*player, unit);
            if (isBeside) beside.push_back(tokenOf(*player));
        }
    benchTitle = beside.empty() ? GetString("lineup_nobody_else") : selected ? GetString("lineup_swap", selected->Name) : GetString("lineup_substitutes");
    bench.Set(std::move(beside));
}

QString FootballLineupScreen::DescribeReserve(const SportsPlayer& player) const {
    const int rating = Sport::Current().Tables().RatingOf(player);
    return GetString("lineup_reserve", rating == SportTables::UNKNOWN ? "?" : QString::number(rating));
}

// About a position where somebody better sits out, or else the one where most other clubs have somebody better.
QString FootballLineupScreen::FindAdvice() const {
    constexpr int GOOD = 8, FAIR = 18;
    const auto nameOf = [](int position) { return GetStringArray("player_positions").value(position).toLower(); };
    const auto strength = [](const FootballTeam::PlayerList& players, int position) {
        int sum = 0;
        for (int places = FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(position); auto& player : players)
            if (places-- > 0) sum += player->GetPlayerRating();
        return sum;
    };
    int weakest = 0, better = -1;
    for (int position = 0; position < Man::POSITIONS; ++position) {
        auto players = Team().GetListPlayersAtPosition(position);
        const int own = strength(players, position);
        // This sorts a copy, so the club's own order stays as it is. If the men now in front add
        // up to more than the present starters, the search ends at this position.
        std::ranges::stable_sort(players, std::greater(), &FootballPlayer::GetPlayerRatingAdjusted);
        if (strength(players, position) > own) return GetString("lineup_advice_bench", nameOf(position));
        const int clubs = int(std::ranges::count_if(dynamic_cast<const FootballSeason&>(*season).ListTeams,
                                                    [&](auto& club) { return strength(club->GetListPlayersAtPosition(position), position) > own; }));
        // Because better starts at -1, the first position is taken even when no club is stronger
        // there; a tie keeps the earlier position.
        if (clubs > better) better = clubs, weakest = position;
    }
    // Up to 8 stronger clubs reads as good, 9 to 18 as fair, 19 or more as weak.
    return GetString(better <= GOOD ? "lineup_advice_good" : better <= FAIR ? "lineup_advice_fair" : "lineup_advice_weak", nameOf(weakest), better);
}

void FootballLineupScreen::OnUnitClick(int newUnit) {
    unit = newUnit;
    selectedPlayerId.clear();
    UpdateUi();
}

void FootballLineupScreen::OnPlayerClick(const QString& playerId) {
    if (!isEditable || IsTutorialInProgress()) return SeePlayer(playerId);
    const auto selected = Team().GetPlayerById(selectedPlayerId), pressed = Team().GetPlayerById(playerId);
    if (!pressed) return;
    // Only two different men of one position change places. Pressing the selected man again clears
    // the selection, and pressing one of another position moves it to him.
    const bool canSwap = selected && selected != pressed && selected->playerPosition == pressed->playerPosition;
    selectedPlayerId = canSwap || selected == pressed ? "" : playerId;
    if (canSwap) {
        Team().SwapPlaces(*selected, *pressed);
        SaveSeason(false);
    }
    UpdateUi();
}

void FootballLineupScreen::OnSortClick() {
    Team().OrganizePositions();
    selectedPlayerId.clear();
    SaveAndUpdate();
    ToastWithTranslation("lineup_sorted");
}
