#pragma once
#include "SportsTeamStats.h"

struct SoccerTeamStats : SportsTeamStats {
    int Ties = 0, GoalsScored = 0, GoalsTaken = 0;

    using SportsTeamStats::SportsTeamStats;
    void ReinitStats() override;
    int GetSeasonPoints() const { return 3 * Wins + Ties; }
    int GetGoalAverage() const { return GoalsScored - GoalsTaken; }
    double GetRankingPoints() const override { return GetSeasonPoints(); }
};
