/*
 * Sets up one side of a match from its club and ties it to the league's players again after
 * loading. Players are known by their numbers in the lists taken at the start, so only ids and
 * numbers are saved, while the pointers are rebuilt by Bind. The queries below go through those
 * pointers and need a side that was constructed or bound successfully.
 */
#include "BaseballGame.h"
#include "BaseballGameConsts.h"
#include "Saved.h"

SAVED(BaseballGameSide::Place, Batter, Position)
SAVED(BaseballGameSide, TeamId, BatterIds, PitcherIds, Score, HitResults, Lineup, ReplacedBatters, CurrentBatterIndex, Pitcher, Bullpen, Closing)
UNSAVED(BaseballGameSide, Team, Batters, Pitchers, BatterSkills, PitcherSkills)

using BaseballGameConsts::BATTING_LINEUP_COUNT;

BaseballGameSide::BaseballGameSide(const std::shared_ptr<BaseballTeam>& team)
    : TeamId(team->Id), Team(team), Batters(team->listBatters), Pitchers(team->listPitchers) {
    for (auto& batter : Batters) {
        // The first nine of the club's list bat, in that order; the number is the length of the id
        // list before this one is added.
        if (Lineup.size() < BATTING_LINEUP_COUNT) Lineup.push_back({int(BatterIds.size()), batter->currentPosition});
        BatterIds.push_back(batter->Id);
    }
    for (auto& pitcher : Pitchers) {
        const int number = int(PitcherIds.size());
        if (!pitcher->IsInRotation()) Bullpen.Relievers.push_back(number);
        // If several are marked, the last one listed is the closer.
        if (pitcher->IsSetAsCloser) Bullpen.Closer = number;
        Bullpen.Energies.push_back(pitcher->Energy);
        PitcherIds.push_back(pitcher->Id);
    }
    // Done after the loop, because the closer is known only then. He moves to the end and the
    // others keep their order.
    std::ranges::stable_partition(Bullpen.Relievers, [&](int reliever) { return reliever != Bullpen.Closer; });       // he waits for the ninth
    Bullpen.Pitches.resize(Pitchers.size());
}

// The players of the league, as they were listed then. Whoever has left since leaves no match to go on with.
bool BaseballGameSide::Bind(const std::shared_ptr<BaseballTeam>& team) {
    // When this returns false the side may hold null players or numbers out of range, so it must
    // not be played on.
    if (!team) return false;
    Team = team;
    Batters.clear();
    Pitchers.clear();
    for (auto& id : BatterIds) Batters.push_back(team->getBatterById(id));
    for (auto& id : PitcherIds) Pitchers.push_back(team->getPitcherById(id));
    const int batters = int(Batters.size()), pitchers = int(Pitchers.size());
    const auto isBatter = [&](int number) { return number >= 0 && number < batters; };
    const auto isPitcher = [&](int number) { return number >= 0 && number < pitchers; };
    const auto isAbsentOrPitcher = [&](int number) { return number == -1 || isPitcher(number); };
    // Null players are ruled out first, then each number checked here is held against the lists it
    // points into.
    return !std::ranges::count(Batters, nullptr) && !std::ranges::count(Pitchers, nullptr) && Lineup.size() == BATTING_LINEUP_COUNT &&
           std::ranges::all_of(Lineup, isBatter, &Place::Batter) && CurrentBatterIndex < BATTING_LINEUP_COUNT && isPitcher(Pitcher) &&
           int(Bullpen.Energies.size()) == pitchers && int(Bullpen.Pitches.size()) == pitchers && std::ranges::all_of(Bullpen.Relievers, isPitcher) &&
           isAbsentOrPitcher(Bullpen.currentReliever) && isAbsentOrPitcher(Bullpen.Closer) && isAbsentOrPitcher(Bullpen.requestedPitcher) && isAbsentOrPitcher(Closing);
}

const BaseballBatter* BaseballGameSide::FindFielder(BaseballBatter::PositionType position) const {
    const auto place = std::ranges::find(Lineup, position, &Place::Position);
    return place == Lineup.end() ? nullptr : Batters[place->Batter].get();
}

int BaseballGameSide::GetDefenseRating() const {
    int sum = 0, fielders = 0;
    for (auto& place : Lineup) {
        // He doesn't field, so he counts neither in the sum nor in the divisor. The average is cut
        // to a whole number: 500 over 8 gives 62.
        if (place.Position == BaseballBatter::DesignatedHitter) continue;
        sum += Batters[place.Batter]->GetRealDefenseRating(place.Position);
        ++fielders;
    }
    return fielders == 0 ? 0 : sum / fielders;
}

std::vector<int> BaseballGameSide::GetPotentialPinchHitters() const {
    std::vector<int> substitutes;
    // Whoever is neither in the line-up nor already replaced, as numbers in the club's list.
    for (int batter = 0; batter < int(Batters.size()); ++batter)
        if (!std::ranges::count(Lineup, batter, &Place::Batter) && !std::ranges::count(ReplacedBatters, batter)) substitutes.push_back(batter);
    return substitutes;
}
