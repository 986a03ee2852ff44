#include "FootballGameStats.h"
#include "Saved.h"

SAVED(FootballGameStats, PlayerId, Position, HasPlayed, GameScore)

// A fifth each for touchdowns, yards, accuracy, long passes and long runs, of the best there ever were.
int FootballGameStats::GetPassingScore() const {
    const double score = (PassingTouchdowns + RushedTouchdowns) / 7.0 * 20 + TotalYards() / 554.0 * 20 + PassingPercentage() / 0.96 * 20 +
                         YardsPerPass() / 20.5 * 20 + YardsPerRush() / 20.5 * 20 - PassingSacks - 5 * PassingInterceptions;
    return int(std::clamp(score, 0.0, 99.0));
}
