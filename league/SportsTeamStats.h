/*
 * Holds one club's wins, losses and streak, and derives its ranking and points from them through
 * virtual methods a subclass can replace.
 */
#pragma once
#include <QString>

// A club's record in the season that is played.
struct SportsTeamStats {
    QString TeamId;
    int Wins = 0, Loses = 0;
    int PlayoffsWins = 0, PlayoffsLoses = 0;
    QString Streak = "-";

    SportsTeamStats() = default;
    explicit SportsTeamStats(const QString& teamId) : TeamId(teamId) {}
    virtual ~SportsTeamStats() = default;

    // A club yet to play gets 0 instead of a division by zero; 3 wins and 1 loss give 0.75.
    double Percentage() const { return Wins + Loses == 0 ? 0 : double(Wins) / (Wins + Loses); }
    virtual double GetRankingPoints() const { return Percentage(); }
    virtual int GetSeasonPoints() const { return Wins; }
    virtual int GetSeasonScore(int scoreOfWin) const { return scoreOfWin * Wins; }        // of the user's year
    virtual void ReinitStats();
    void ReinitPlayoffsStats() { PlayoffsWins = PlayoffsLoses = 0; }
};
