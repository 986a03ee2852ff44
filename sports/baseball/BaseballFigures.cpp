/*
 * Turns counted plays into the rates by which batters and pitchers are judged, and adds one set of
 * figures to another. Nothing is stored but the counts, so a rate is worked out anew at each call
 * and fits sums of matches as well as a single one. Both += operators walk a table of member
 * pointers.
 */
#include "BaseballFigures.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(BatterFigures, AtBat, Hits, DoubleHits, TripleHits, Homeruns, Runs, Rbi, Walks, Strikeouts, StealsAttempts, Steals)
SAVED(PitcherFigures, Outs, Hits, Runs, NotEarnedRuns, Homeruns, Walks, Strikeouts, Wins, Loses, Saves, SavesAttempts, QualityStarts,
      CompleteGames, Shutouts)

using NumberExtensions::Ratio;
using Batting = BatterFigures;
using Pitching = PitcherFigures;

double BatterFigures::Average() const { return Ratio(Hits, AtBat); }
double BatterFigures::Obp() const { return AtBat == 0 ? 0 : Ratio(Hits + Walks, PlateAppearances()); }
double BatterFigures::SluggingAverage() const { return Ratio(TotalBases(), AtBat); }

double BatterFigures::Woba() const {
    const double value = 0.9 * Singles() + 0.72 * Walks + 1.24 * DoubleHits + 1.56 * TripleHits + 1.95 * Homeruns + 0.25 * Steals -
                         0.5 * (StealsAttempts - Steals);
    // Being caught costs half a point. Three hits in 10 at-bats, one of them a double, and a walk
    // give 1.8 + 1.24 + 0.72 = 3.76, over 11 appearances 0.342.
    return Ratio(value, PlateAppearances());
}

double BatterFigures::RunsCreated() const {
    return Ratio((TotalBases() + 0.26 * Walks + 0.52 * Steals) * (Hits + Walks - (StealsAttempts - Steals)), PlateAppearances());
}

double BatterFigures::StealPercentage() const {
    constexpr int FEW = 4;
    // One to four attempts without a failure count as 0.7, so 4 of 4 ranks below 3 of 4, which
    // stays 0.75; 5 of 5 is a full 1.
    return StealsAttempts > 0 && StealsAttempts <= FEW && Steals == StealsAttempts ? 0.7 : Ratio(Steals, StealsAttempts);
}

double BatterFigures::GetVorp(double averageRunsPerOut) const {
    return AtBat == 0 ? 0 : RunsCreated() - 0.8 * (AtBat - Hits) * averageRunsPerOut;
}

double BatterFigures::QuickWar() const { return (Woba() - 0.278) * PlateAppearances() * 0.08; }

BatterFigures& BatterFigures::operator+=(const BatterFigures& other) {
    static constexpr int Batting::*ALL[] = {
        &Batting::AtBat, &Batting::Hits, &Batting::DoubleHits, &Batting::TripleHits, &Batting::Homeruns, &Batting::Runs, &Batting::Rbi,
        &Batting::Walks, &Batting::Strikeouts, &Batting::StealsAttempts, &Batting::Steals};
    // The struct holds nothing but ints, so a new figure that isn't in the table stops the build
    // instead of being lost in sums.
    static_assert(sizeof(Batting) == std::size(ALL) * sizeof(int), "every figure is added up");
    for (const auto figure : ALL) this->*figure += other.*figure;
    return *this;
}

double PitcherFigures::Whip() const { return Ratio(Walks + Hits, Innings()); }
// The numerator is whole, but Innings() is a double, so nothing is cut off: 27 outs, 2 walks, a
// home run and 8 strikeouts give 3 / 9 + 3.214 = 3.547.
double PitcherFigures::Fip() const { return Outs == 0 ? 0 : (3 * Walks + 13 * Homeruns - 2 * Strikeouts) / Innings() + 3.214; }
double PitcherFigures::WinningPercentage() const { return Ratio(Wins, Wins + Loses); }

PitcherFigures& PitcherFigures::operator+=(const PitcherFigures& other) {
    static constexpr int Pitching::*ALL[] = {
        &Pitching::Outs, &Pitching::Hits, &Pitching::Runs, &Pitching::NotEarnedRuns, &Pitching::Homeruns, &Pitching::Walks, &Pitching::Strikeouts,
        &Pitching::Wins, &Pitching::Loses, &Pitching::Saves, &Pitching::SavesAttempts, &Pitching::QualityStarts, &Pitching::CompleteGames,
        &Pitching::Shutouts};
    static_assert(sizeof(Pitching) == std::size(ALL) * sizeof(int), "every figure is added up");
    for (const auto figure : ALL) this->*figure += other.*figure;
    return *this;
}
