/*
 * Holds a player's counters for one match and the interface that adds them up for a side. A line
 * starts at zero, grows through the On methods, and is kept by player id in a SoccerStatsByPlayer.
 * An implementer of the interface supplies the lines and the two scores, and the sums and
 * percentages are built on those three calls.
 */
#pragma once
#include "SmallMap.h"
#include "SoccerPlayer.h"

// What one player did in one match.
struct SoccerGameStats {
    QString PlayerId;
    // A line left at this default is passed over by the rankings, which skip goalkeepers.
    SoccerPlayer::PositionType Position = SoccerPlayer::Goalkeeper;
    int Shots = 0, ShotsOnTarget = 0;
    int Goals = 0;                  // the keeper's are those let in
    int Assists = 0, Interceptions = 0;
    double XG = 0;
    int PassesAttempted = 0, PassesCompleted = 0;
    int Fouls = 0, YellowCards = 0, RedCards = 0;
    int Stops = 0;
    // Lets HasPlayed be true for a substitute who has done nothing yet.
    bool IsReplacingOrIsReplaced = false;

    SoccerGameStats() = default;
    SoccerGameStats(const QString& playerId, SoccerPlayer::PositionType position) : PlayerId(playerId), Position(position) {}

    void OnPass(bool isCompleted);
    void OnInterception() { ++Interceptions; }
    void OnFoul(bool isYellowCard, bool isRedCard);
    void OnShot(bool isGoal, bool isOnTarget);
    void AddXG(double xg) { XG += xg; }
    void OnStopOrGoal(bool isGoal);
    void OnAssist() { ++Assists; }

    // Once true, IsFoul finds no further foul by him, and Decide makes him lose to an opponent who
    // hasn't been sent off.
    bool HasRedCard() const { return RedCards > 0; }
    bool HasPlayed() const;
    double PassingSuccessPercentage() const;
    // Can be negative; a line without any counts gives 0.
    int GetGameScore() const;
    double GetGameScoreAsSoccerRating() const;      // 0 to 10
    int GetOffenseGameScore() const;
    int GetDefenseGameScore() const;
};

using SoccerStatsByPlayer = SmallMap<QString, SoccerGameStats>;

// A side's sums, of a running match or of a stored result.
class ISoccerGameStatsCalculator {
public:
    virtual ~ISoccerGameStatsCalculator() = default;
    virtual const SoccerStatsByPlayer& GetTeamStats(bool isHome) const = 0;
    virtual int GetHomeTeamScore() const = 0;
    virtual int GetVisitorTeamScore() const = 0;

    int GetShotsCount(bool isHome) const;
    int GetShotsOnGoal(bool isHome) const;
    int GetInterceptions(bool isHome) const;
    int GetStopsCount(bool isHome) const;
    double GetXg(bool isHome) const;
    int GetFouls(bool isHome) const;
    int GetCards(bool isHome) const;
    int GetYellowCards(bool isHome) const;
    int GetRedCards(bool isHome) const;
    int GetAssists(bool isHome) const;
    float GetPassingPercentage(bool isHome) const;      // as fractions, 0 without an attempt
    float GetShotPercentage(bool isHome) const;
};
