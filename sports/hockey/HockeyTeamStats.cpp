/*
 * Clears the overtime losses together with the base season record.
 */
#include "HockeyTeamStats.h"
#include "Saved.h"

SAVED(HockeyTeamStats, OvertimeLoses)

void HockeyTeamStats::ReinitStats() {
    SportsTeamStats::ReinitStats();
    OvertimeLoses = 0;
}
