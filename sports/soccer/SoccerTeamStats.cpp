/*
 * Clears soccer's own counters together with the base record.
 */
#include "SoccerTeamStats.h"
#include "Saved.h"

SAVED(SoccerTeamStats, Ties, GoalsScored, GoalsTaken)

void SoccerTeamStats::ReinitStats() {
    SportsTeamStats::ReinitStats();
    Ties = GoalsScored = GoalsTaken = 0;
}
