/*
 * Keeps a hockey squad up to strength and assigns its men to numbered places in the line-up.
 * ListPlayers is the shared state: a man's place is stored in his own LineupPlace, and FillPlaces
 * reads those marks, keeps the valid ones and fills the gaps. Generating a team tops up the squad,
 * sets the money from the payroll and then builds the line-up. A newly added player starts on the
 * bench, so he gets a place through FillPlaces, OrganizePositions or SwapPlaces.
 */
#include "HockeyTeam.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "SeasonConfig.h"

#include <array>
#include <numeric>

SAVED(HockeyTeam, ListPlayers, PointsAllowed, PointsScored, MvpCount, RookieYearCount, listOffenseStrategies,
      listDefenseStrategies)

using namespace HockeyGameConsts;

namespace {

// By position: left wings, centres, right wings, defencemen, goalkeepers.
constexpr int SQUAD[] = {5, 5, 5, 6, 2}, SMALLEST_SQUAD[] = {4, 4, 4, 6, 2};
// The target ratings are 100 for each regular, but 150 for the goalkeeper. So a keeper rated 90
// leaves a need of 0.6, where the same gap in a skater would add 0.1.
constexpr int REGULARS[] = {3, 3, 3, 4, 1}, REGULARS_RATINGS[] = {300, 300, 300, 400, 150};

// Penalties used by FillPlaces. Their sizes set the order of the criteria: a rating plus a fifth
// of the energy must stay well below 1000, and the wrong side must cost less than an injury.
constexpr int WRONG_SIDE = 1000, INJURED = 10000;

}

// ChangeStrategy overwrites existing elements and adds none, so both lists must get their full
// length here.
HockeyTeam::HockeyTeam() : listOffenseStrategies(LINES_COUNT), listDefenseStrategies(PAIRS_COUNT) {}

// Delegates first, so that the strategy lists have their length before ChangeStrategy draws into
// them.
HockeyTeam::HockeyTeam(const QString& city, const QString& teamName, const QString& color) : HockeyTeam() {
    City = city;
    Name = teamName;
    Color = color;
    ChangeStrategy();
}

// Within the forwards the remainder gives the side: place 7 is 7 % 3 = 1, the centre of the third
// line. This relies on the three forward positions being numbered 0 to 2 in the order of a line.
HockeyTeam::PositionType HockeyTeam::PositionOfPlace(int place) {
    return place >= GOAL ? HockeyPlayer::Goalie : place >= FIRST_DEFENDER ? HockeyPlayer::Defense : PositionType(place % 3);
}

// Defence and goal are strict: without a man of that position FillPlaces leaves the place empty
// rather than using a forward.
bool HockeyTeam::CanPlayAt(const HockeyPlayer& player, int place) {
    return place < FIRST_DEFENDER ? player.IsOffensivePlayer() : player.Position == PositionOfPlace(place);
}

HockeyTeam::PlayerList HockeyTeam::GetListPlayersAtPosition(PositionType position) const {
    PlayerList players;
    std::ranges::copy_if(ListPlayers, std::back_inserter(players), [&](auto& player) { return player->Position == position; });
    return players;
}

HockeyTeam::PlayerList HockeyTeam::GetOffensePlayers() const {
    PlayerList players;
    std::ranges::copy_if(ListPlayers, std::back_inserter(players), [](auto& player) { return player->IsOffensivePlayer(); });
    return players;
}

// By who plays: how far the regulars of a position are from the best there could be.
std::vector<SportsTeam::Need> HockeyTeam::listTeamNeeds() const {
    // NOBODY is the need of a position without a single player; HIGHEST caps the computed ones.
    constexpr double NOBODY = 2, HIGHEST = 2.5;
    std::vector<Need> needs;
    for (int position = 0; position < HockeyPlayer::POSITIONS; ++position) {
        std::vector<int> ratings;
        for (auto& player : ListPlayers)
            if (player->Position == position) ratings.push_back(player->GetPlayerRating());
        std::ranges::sort(ratings, std::greater());
        // The minimum matters: resizing a shorter list upwards would append zeros, and an empty
        // one would no longer be recognised below.
        ratings.resize(std::min<std::size_t>(ratings.size(), REGULARS[position]));
        const int sum = std::accumulate(ratings.begin(), ratings.end(), 0);
        // Three left wings rated 90, 85 and 80 sum to 255, so the need is (300 - 255) / 100 =
        // 0.45. A missing regular adds nothing to the sum and so raises the need by a whole point.
        needs.push_back({QString::number(position), ratings.empty() ? NOBODY : std::min(HIGHEST, (REGULARS_RATINGS[position] - sum) / 100.0)});
    }
    return needs;
}

// Every line and pair can be staffed, and a second goalkeeper sits on the bench.
int HockeyTeam::CountMissingPlayers(const SportsTeam::PlayerList& sent, const SportsTeam::PlayerList& received) const {
    int forwards = 0, defenders = 0, goalies = 0;
    const auto count = [&](const HockeyPlayer& player, int sign) {
        (player.IsGoalie() ? goalies : player.IsDefensivePlayer() ? defenders : forwards) += sign;
    };
    for (auto& player : ListPlayers) count(*player, 1);
    for (auto& player : CastList<HockeyPlayer>(received)) count(*player, 1);
    for (auto& player : CastList<HockeyPlayer>(sent)) count(*player, -1);
    // Shortages are added up group by group, so a surplus in one can't hide a gap in another: with
    // 11 forwards, 8 defenders and enough goalkeepers the result is 1.
    return std::max(0, MIN_OFFENSE_PLAYERS_COUNT - forwards) + std::max(0, MIN_DEFENSE_PLAYERS_COUNT - defenders) + std::max(0, MIN_GOALIES_PLAYERS_COUNT - goalies);
}

void HockeyTeam::SetListAllPlayers(const SportsTeam::PlayerList& players) {
    TeamOf::SetListAllPlayers(players);
    // Places that the players bring with them are kept if valid. Free agents have no line-up to
    // fill.
    if (!IsFreeAgentsTeam()) FillPlaces();
}

void HockeyTeam::AddNewPlayer(const std::shared_ptr<SportsPlayer>& newPlayer, bool) {
    const auto player = std::dynamic_pointer_cast<HockeyPlayer>(newPlayer);
    // Players of another sport fail the cast and are dropped, as are those already in the team.
    if (!player || HasPlayer(*player)) return;
    // A place kept from a former club could clash with the man who holds it here.
    player->LineupPlace = HockeyPlayer::BENCH;
    SportsTeam::AddNewPlayer(player, false);
}

void HockeyTeam::GenerateTeam(const Rosters& existingPlayers, const SeasonConfig& config) {
    constexpr double MIN_MONEY = 150, MONEY_ABOVE_PAYROLL = 5;
    const auto& lastNames = DataContainer::Instance().GetListLastNames();
    if (!config.IsUsingRandomRosters) AddExistingPlayersToTeam(existingPlayers);
    for (int position = 0; position < HockeyPlayer::POSITIONS; ++position)
        for (int count = int(GetListPlayersAtPosition(PositionType(position)).size()); count < SQUAD[position]; ++count)
            AddRandomPlayer(lastNames, PositionType(position), SportsPlayer::GetRandomPlayerLevel());
    // The money depends on the payroll, so the squad must be complete first. A payroll of 148
    // gives 153, one of 120 gives the minimum of 150.
    SetTeamMoney(std::max(currentPayroll() + MONEY_ABOVE_PAYROLL, MIN_MONEY));
    OrganizePositions();
}

// Stop-gaps, who won't get any better.
void HockeyTeam::FillEmptyPlayerSpots(const std::vector<QString>& lastNames) {
    // Tops up to twelve forwards, six defenders and two goalkeepers. The new men stay on the
    // bench, as no place is filled here.
    for (int position = 0; position < HockeyPlayer::POSITIONS; ++position)
        for (int count = int(GetListPlayersAtPosition(PositionType(position)).size()); count < SMALLEST_SQUAD[position]; ++count)
            AddRandomPlayer(lastNames, PositionType(position), SportsPlayer::PLAYER_LEVEL_ROOKIE)->Potential = 0;
}

std::shared_ptr<HockeyPlayer> HockeyTeam::AddRandomPlayer(const std::vector<QString>& lastNames, PositionType position, int level) {
    const auto player = HockeyPlayer::GeneratePlayer(ListExtensions::Sample(lastNames), position, level);
    // The first player decides for the whole team; an empty team starts with men.
    player->Gender = ListPlayers.empty() ? SportsPlayer::GENDER_MALE : ListPlayers[0]->Gender;
    AddContractToPlayerAtTeamGen(*player);
    AddNewPlayer(player, false);
    return player;
}

void HockeyTeam::OrganizePositions() {
    // With everybody benched, FillPlaces chooses anew from the whole squad instead of keeping the
    // present places.
    for (auto& player : ListPlayers) player->LineupPlace = HockeyPlayer::BENCH;
    FillPlaces();
}

// Each empty place gets the best man who has none: fit before injured, on his own side if there is one, fresh before tired.
void HockeyTeam::FillPlaces() {
    std::array<bool, PLACES> isTaken{};
    struct Candidate {
        HockeyPlayer* player;
        int value;
    };
    std::vector<Candidate> bench;
    for (auto& player : ListPlayers) {
        // The place is taken away first and given back only if it is valid and still free. When
        // two men claim the same one, the earlier in the list keeps it.
        const int place = std::exchange(player->LineupPlace, HockeyPlayer::BENCH);
        if (place >= 0 && place < PLACES && !std::exchange(isTaken[place], true)) player->LineupPlace = place;
        else bench.push_back({player.get(), player->GetPlayerRating() + player->Energy / 5 - (player->IsInjured() ? INJURED : 0)});
    }
    // Places are filled in ascending order, so the first line chooses before the second and the
    // goal comes last.
    for (int place = 0; place < PLACES && !bench.empty(); ++place) {
        if (isTaken[place]) continue;
        const auto valueThere = [&](const Candidate& candidate) {
            // For a centre's place, a fit left wing worth 110 counts as -890 and an injured centre
            // worth 95 as -9905, so the wing plays.
            return candidate.value - (candidate.player->Position == PositionOfPlace(place) ? 0 : WRONG_SIDE);
        };
        auto best = bench.end();
        for (auto candidate = bench.begin(); candidate != bench.end(); ++candidate)
            if (CanPlayAt(*candidate->player, place) && (best == bench.end() || valueThere(*candidate) > valueThere(*best))) best = candidate;
        // Nobody on the bench can play here, but a later place may still suit someone.
        if (best == bench.end()) continue;
        best->player->LineupPlace = place;
        bench.erase(best);
    }
}

std::shared_ptr<HockeyPlayer> HockeyTeam::GetPlayerAt(int place) const {
    const auto player = std::ranges::find(ListPlayers, place, &HockeyPlayer::LineupPlace);
    return player == ListPlayers.end() ? nullptr : *player;
}

// Either both men move or neither does. A centre and a left wing may change places, a centre and a
// defender in the line-up may not; the bench suits everyone.
void HockeyTeam::SwapPlaces(HockeyPlayer& one, HockeyPlayer& other) {
    const auto fits = [](const HockeyPlayer& player, int place) { return place == HockeyPlayer::BENCH || CanPlayAt(player, place); };
    if (fits(one, other.LineupPlace) && fits(other, one.LineupPlace)) std::swap(one.LineupPlace, other.LineupPlace);
}

void HockeyTeam::ChangeStrategy() {
    for (auto& strategy : listOffenseStrategies) strategy = HockeyOffense(RandomExtension::NextInt(0, 2));
    for (auto& strategy : listDefenseStrategies) strategy = HockeyDefense(RandomExtension::NextInt(0, 2));
}
