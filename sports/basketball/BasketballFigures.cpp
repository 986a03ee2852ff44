/*
 * Turns counted shots into fractions through Ratio and adds one set of figures to another.
 */
#include "BasketballFigures.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(BasketballFigures, FieldGoalsAttempts, FieldGoalsMade, ThreePointersAttempts, ThreePointersMade, FreeThrowsAttempts, FreeThrowsMade,
      OffensiveRebounds, DefensiveRebounds, Assists, Steals, Blocks, Turnovers, Fouls)

using NumberExtensions::Ratio;
using Figures = BasketballFigures;

double BasketballFigures::FieldGoalPercentage() const { return Ratio(FieldGoalsMade, FieldGoalsAttempts); }
double BasketballFigures::ThreePointersPercentage() const { return Ratio(ThreePointersMade, ThreePointersAttempts); }
double BasketballFigures::FreeThrowsPercentage() const { return Ratio(FreeThrowsMade, FreeThrowsAttempts); }
// Twos and threes weigh the same: 5 of 10 and 2 of 5 make 7 of 15, about 0.47.
double BasketballFigures::ShootingPercentage() const { return Ratio(FieldGoalsMade + ThreePointersMade, Shots()); }

BasketballFigures& BasketballFigures::operator+=(const BasketballFigures& other) {
    static constexpr int Figures::*ALL[] = {
        &Figures::FieldGoalsAttempts, &Figures::FieldGoalsMade, &Figures::ThreePointersAttempts, &Figures::ThreePointersMade,
        &Figures::FreeThrowsAttempts, &Figures::FreeThrowsMade, &Figures::OffensiveRebounds, &Figures::DefensiveRebounds,
        &Figures::Assists, &Figures::Steals, &Figures::Blocks, &Figures::Turnovers, &Figures::Fouls};
    // All fields are ints, so the size gives their number: 13. A field that is added but not
    // listed above stops the build instead of being lost in the sums.
    static_assert(sizeof(Figures) == std::size(ALL) * sizeof(int), "every figure is added up");
    for (const auto figure : ALL) this->*figure += other.*figure;
    return *this;
}
