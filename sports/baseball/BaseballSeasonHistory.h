#pragma once
#include "BaseballFigures.h"
#include "OrderedMap.h"
#include "SportsSeasonHistory.h"
#include "SportsTeamStats.h"

#include <vector>

class BaseballPlayer;
class BaseballSeason;

// A past season: its final table, who led it in what, and what may be a record.
struct BaseballSeasonHistory : SportsSeasonHistory {
    using PlayerAndTeam = std::pair<QString, QString>;      // their ids; none when nobody led, or who did has left the league

    PlayerAndTeam HomerunsChampionAndTeamId, StealsChampionAndTeamId, OpsChampionAndTeamId, AvgChampionAndTeamId, BatterMvpAndTeamId;
    QString HomerunsChampionName, StealsChampionName, OpsChampionName, AvgChampionName, BatterMvpName;
    PlayerAndTeam EraChampionAndTeamId, StrikeoutsChampionAndTeamId, WhipChampionAndTeamId, Bb9ChampionAndTeamId, PitcherMvpAndTeamId;
    QString EraChampionName, StrikeoutsChampionName, WhipChampionName, Bb9ChampionName, PitcherMvpName;
    int MostHomeruns = 0, MostSteals = 0, MostStrikeouts = 0;
    double BestOps = 0, BestAvg = 0, BestEra = 0, BestWhip = 0, BestBb9 = 0;
    double AverageOps = 0, AverageEra = 0;                  // the league's
    std::vector<SportsTeamStats> ListTeamStats;
    std::vector<HistoryRecord> ListHistoryRecords;

    using SportsSeasonHistory::SportsSeasonHistory;
    void SetSeasonStats(BaseballSeason& season);
    const HistoryRecord* GetRecordByType(HistoryType type) const;

private:
    void SetBattersStats(BaseballSeason& season);
    void SetPitchersStats(BaseballSeason& season);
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
