#pragma once
#include <QString>

#include <utility>

class SportsPlayer;
class SportsTeam;

// A past season in a line; the sport adds its own winners.
struct SportsSeasonHistory {
    enum HistoryType : int {
        BatterWar, BatterDoubles, BatterTriples, PitcherWar, PitcherGameScore, Wins, CareerHr, CareerK, CareerWins, CareerHits,
        CareerOps, CareerSteals, CareerEra, CareerSaves
    };

    int Year = 0;
    QString ChampionId;
    bool DidCoachMadePlayoffs = false;
    QString CoachTeamId;                            // the user's club
    int CoachWins = 0, CoachLoses = 0;
    int CoachPlace = 0;                             // in its table; 0: it wasn't kept yet
    QString CoachYearTeamId, CoachYearTeamName;     // the coach of the year's club, and his name
    std::pair<QString, QString> CupMvpAndTeamId;
    QString CupMvpName;

    SportsSeasonHistory() = default;
    SportsSeasonHistory(int year, const QString& championId, bool didCoachMadePlayoffs, const QString& coachTeamId,
                        int coachWins, int coachLoses);
    virtual ~SportsSeasonHistory() = default;

    void SetCoachOfYear(const SportsTeam& team);
};

// Who holds a record.
struct HistoryRecord {
    QString PlayerId, PlayerName, TeamId;
    double RecordValue = 0;
    SportsSeasonHistory::HistoryType Type = SportsSeasonHistory::BatterWar;

    HistoryRecord() = default;
    HistoryRecord(const SportsPlayer& player, const QString& teamId, double recordValue, SportsSeasonHistory::HistoryType type);
};

struct AbstractPlayerHistory;

// Every player's line of a year; the lines are the sport's.
struct SeasonStatsHistory {
    int Year = 0;

    virtual ~SeasonStatsHistory() = default;
    virtual const AbstractPlayerHistory* Find(const QString& /*playerId*/) const { return nullptr; }
};

// A player's season in a line.
struct AbstractPlayerHistory {
    QString PlayerId, TeamId;
    int SeasonGames = 0;

    AbstractPlayerHistory() = default;
    AbstractPlayerHistory(const SportsPlayer& player, const QString& teamId);
    virtual ~AbstractPlayerHistory() = default;
};
