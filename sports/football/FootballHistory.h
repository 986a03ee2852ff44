#pragma once
#include "FootballPlayer.h"
#include "OrderedMap.h"
#include "SportsSeasonHistory.h"
#include "SportsTeamStats.h"

#include <vector>

class FootballSeason;

// A past season: its final table and who was its best.
struct FootballHistory : SportsSeasonHistory {
    struct Leader {
        QString Name, TeamId;
        int Count = 0;                              // yards
    };

    std::vector<SportsTeamStats> ListTeamStats;
    Leader Mvp, RookieYear, Passing, Receiving, Rushing;

    using SportsSeasonHistory::SportsSeasonHistory;
    void SetSeasonStats(FootballSeason& season);
};

// What a player did in a past season.
struct FootballPlayerHistory : AbstractPlayerHistory {
    FootballPlayer::PositionType Position = FootballPlayer::Quarterback;
    FootballFigures Figures;

    FootballPlayerHistory() = default;
    FootballPlayerHistory(const FootballPlayer& player, const QString& teamId);
};

// Every player's line of a year.
struct FootballSeasonStatsHistory : SeasonStatsHistory {
    OrderedMap<QString, FootballPlayerHistory> MapPlayerIdAndHistory;

    FootballSeasonStatsHistory() = default;
    FootballSeasonStatsHistory(const FootballSeason& season, int year, const QString& playerTeamId);
    const AbstractPlayerHistory* Find(const QString& playerId) const override {
        const auto line = MapPlayerIdAndHistory.find(playerId);
        return line == MapPlayerIdAndHistory.end() ? nullptr : &line->second;
    }
};
