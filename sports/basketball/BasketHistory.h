#pragma once
#include "SportsSeasonHistory.h"
#include "SportsTeamStats.h"

#include <vector>

class BasketballSeason;

// A past season: its final table and who was its best.
struct BasketHistory : SportsSeasonHistory {
    struct Leader {
        QString Name, TeamId;
        int Count = 0;
    };

    std::vector<SportsTeamStats> ListTeamStats;
    Leader Mvp, Points, Rebounds, Assists;

    using SportsSeasonHistory::SportsSeasonHistory;
    void SetSeasonStats(BasketballSeason& season);
};
