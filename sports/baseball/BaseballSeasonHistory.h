#pragma once
#include "BaseballFigures.h"
#include "OrderedMap.h"
#include "SportsSeasonHistory.h"
#include "SportsTeamStats.h"

#include <vector>

class BaseballPlayer;
class BaseballSeason;

// A past season: its final table, and who were its best batter and pitcher.
struct BaseballSeasonHistory : SportsSeasonHistory {
    struct Leader {
        QString Name, TeamId;
        int Count = 0;
    };

    std::vector<SportsTeamStats> ListTeamStats;
    Leader MvpBatter, MvpPitcher, Homeruns, Hits, Steals, Strikeouts, Wins;

    using SportsSeasonHistory::SportsSeasonHistory;
    void SetSeasonStats(BaseballSeason& season);
};

// What a player did in a past season: at bat or on the mound.
struct BaseballPlayerHistory : AbstractPlayerHistory {
    BatterFigures Batting;
    PitcherFigures Pitching;
    int SeasonErrors = 0;
    double SeasonWar = 0;

    BaseballPlayerHistory() = default;
    BaseballPlayerHistory(const BaseballPlayer& player, const QString& teamId, double averageRunsPerOut, double leagueAverageRa9);
};

// Every player's line of a year.
struct BaseballSeasonStatsHistory : SeasonStatsHistory {
    OrderedMap<QString, BaseballPlayerHistory> MapPlayerIdAndHistory;

    BaseballSeasonStatsHistory() = default;
    BaseballSeasonStatsHistory(const BaseballSeason& season, int year, const QString& playerTeamId);
    const AbstractPlayerHistory* Find(const QString& playerId) const override {
        const auto line = MapPlayerIdAndHistory.find(playerId);
        return line == MapPlayerIdAndHistory.end() ? nullptr : &line->second;
    }
};
