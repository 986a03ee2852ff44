/*
 * Resets a club's season record to a blank start, keeping TeamId.
 */
#include "SportsTeamStats.h"
#include "Saved.h"

SAVED(SportsTeamStats, TeamId, Wins, Loses, PlayoffsWins, PlayoffsLoses, Streak)

void SportsTeamStats::ReinitStats() {
    Wins = Loses = 0;
    ReinitPlayoffsStats();
    Streak = "-";
}
