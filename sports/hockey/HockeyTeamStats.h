#pragma once
#include "SportsTeamStats.h"

// Who loses in overtime still gets a point.
struct HockeyTeamStats : SportsTeamStats {
    int OvertimeLoses = 0;          // they count as losses too

    using SportsTeamStats::SportsTeamStats;
    void ReinitStats() override;
    int GetSeasonPoints() const override { return 2 * Wins + OvertimeLoses; }
    double GetRankingPoints() const override { return GetSeasonPoints(); }
};
