/*
 * Declares the records kept of past soccer seasons at two levels: a summary of the year with its
 * table and winners, and a map from player id to his figures for that year. The figures are plain
 * copies, and percentages are worked out from them on request instead of being stored.
 */
#pragma once
#include "OrderedMap.h"
#include "SoccerTeamStats.h"
#include "SportsSeasonHistory.h"

// Declared by name only, since the header just takes references to them; the source file includes
// what it needs.
class SoccerPlayer;
class SoccerSeason;

// A past season: its final table and who won what.
struct SoccerSeasonHistory : SportsSeasonHistory {
    using PlayerAndTeam = std::pair<QString, QString>;

    int CoachTies = 0;
    std::vector<SoccerTeamStats> ListTeamStats;
    // In these pairs the player's id comes first and his club's id second. They stay empty, like
    // the names, when no winner is recorded.
    PlayerAndTeam MvpAndTeamId;
    QString MvpName;
    PlayerAndTeam RotyAndTeamId;
    QString RotyName;
    PlayerAndTeam GoalYearAndTeamId;
    QString GoalYearName;
    PlayerAndTeam GoalsChampionAndTeamId;
    QString GoalsChampionName;
    int MostGoals = 0;
    PlayerAndTeam AssistsChampionAndTeamId;
    QString AssistsChampionName;
    int MostAssists = 0;

    SoccerSeasonHistory() = default;
    SoccerSeasonHistory(int year, const QString& championId, bool didCoachMadePlayoffs, const QString& coachTeamId, int coachWins,
                        int coachLoses, int coachTies);
    // Fills what the constructor doesn't take; it needs the season as it ended.
    void SetSeasonStats(SoccerSeason& season);
};

// What a player did in a past season.
struct SoccerPlayerHistory : AbstractPlayerHistory {
    int SeasonGoals = 0, SeasonShots = 0, SeasonShotsOnTarget = 0;
    double SeasonXg = 0;
    int SeasonAssists = 0, SeasonPassesAttempts = 0, SeasonPassesMade = 0, SeasonFouls = 0, SeasonYellowCards = 0, SeasonRedCards = 0,
        SeasonStops = 0, SeasonInterceptions = 0;
    // These matter for goalkeepers; their stops are among the counters above.
    int GoalieSeasonWins = 0, GoalieSeasonDraws = 0, GoalieSeasonLoses = 0, GoalieSeasonCleanSheets = 0;

    SoccerPlayerHistory() = default;
    SoccerPlayerHistory(const SoccerPlayer& player, const QString& teamId);

    double GetSeasonPassingCompletion() const;
    double GetSeasonShootingPercentage() const;
    double GetSeasonInterceptionsPerGame() const;
    // For a goalkeeper SeasonGoals is read as goals let in, so 30 stops and 10 goals make 40
    // shots. For other players the sum has no such meaning.
    int GetGoalieSeasonShotsOnTarget() const { return SeasonStops + SeasonGoals; }
    double GetSeasonSavePercentage() const;
    double GetSeasonCleanSheetPercentage() const;
};

// Every player's line of a year.
struct SoccerSeasonStatsHistory : SeasonStatsHistory {
    OrderedMap<QString, SoccerPlayerHistory> MapPlayerIdAndHistory;

    SoccerSeasonStatsHistory() = default;
    SoccerSeasonStatsHistory(const SoccerSeason& season, int year, const QString& playerTeamId);
    // Null when the player has no line for that year. The pointer leads into the map, so it must
    // not be kept longer than this record.
    const AbstractPlayerHistory* Find(const QString& playerId) const override {
        const auto line = MapPlayerIdAndHistory.find(playerId);
        return line == MapPlayerIdAndHistory.end() ? nullptr : &line->second;
    }
};
