/*
 * Adds ties and goals to a team's record and derives points from them: 5 wins and 2 ties make 17
 * points, a season score of 119.
 */
#pragma once
#include "SportsTeamStats.h"

struct SoccerTeamStats : SportsTeamStats {
    int Ties = 0, GoalsScored = 0, GoalsTaken = 0;

    using SportsTeamStats::SportsTeamStats;
    void ReinitStats() override;
    int GetSeasonPoints() const override { return 3 * Wins + Ties; }
    int GetSeasonScore(int) const override { return 7 * GetSeasonPoints(); }
    int GetGoalAverage() const { return GoalsScored - GoalsTaken; }
    double GetRankingPoints() const override { return GetSeasonPoints(); }
};
