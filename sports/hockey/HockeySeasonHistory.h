/*
 * Keeps past hockey seasons in plain values that don't depend on live players or clubs. The season
 * summary is constructed first and then filled by SetSeasonStats, while the archive of player
 * lines is complete once its constructor has run and is then searched by player id.
 */
#pragma once
#include "HockeyFigures.h"
#include "HockeyTeamStats.h"
#include "OrderedMap.h"
#include "SportsSeasonHistory.h"

#include <vector>

class HockeyPlayer;
class HockeySeason;

// A past season: its final table and who won what.
struct HockeySeasonHistory : SportsSeasonHistory {
    using PlayerAndTeam = std::pair<QString, QString>;

    std::vector<HockeyTeamStats> ListTeamStats;
    // Player id first, club id second, as in the pairs below.
    PlayerAndTeam MvpAndTeamId;
    QString MvpName;
    PlayerAndTeam GoalsChampionAndTeamId;
    QString GoalsChampionName;
    PlayerAndTeam AssistsChampionAndTeamId;
    QString AssistsChampionName;
    PlayerAndTeam BlocksChampionAndTeamId;
    QString BlocksChampionName;
    PlayerAndTeam SavesChampionAndTeamId;
    QString SavesChampionName;
    // Each belongs to the champion named above, and is 0 when there was none.
    int MostGoals = 0, MostAssists = 0, MostBlocks = 0, MostSaves = 0;

    using SportsSeasonHistory::SportsSeasonHistory;
    // Meant for a fresh object: an award without a winner leaves its ids and name untouched.
    void SetSeasonStats(HockeySeason& season);
};

// What a player did in a past season.
struct HockeyPlayerHistory : AbstractPlayerHistory {
    HockeyFigures Figures;
    double SeasonPs = 0;

    HockeyPlayerHistory() = default;
    HockeyPlayerHistory(const HockeyPlayer& player, const QString& teamId);
};

// Every player's line of a year.
struct HockeySeasonStatsHistory : SeasonStatsHistory {
    OrderedMap<QString, HockeyPlayerHistory> MapPlayerIdAndHistory;

    HockeySeasonStatsHistory() = default;
    HockeySeasonStatsHistory(const HockeySeason& season, int year, const QString& playerTeamId);
    // The pointer leads into the map, so it lasts no longer than this object; null means the
    // player has no line for that year.
    const AbstractPlayerHistory* Find(const QString& playerId) const override {
        const auto line = MapPlayerIdAndHistory.find(playerId);
        return line == MapPlayerIdAndHistory.end() ? nullptr : &line->second;
    }
};
