#pragma once
#include "GameDayOf.h"
#include "HockeyGameStats.h"

class HockeyGame;

// The result of one scheduled match, with the line of everybody who played.
class HockeyGameScore : public GameScore {
public:
    int FinalHomeTeamScore = 0, FinalVisitorTeamScore = 0;
    bool WentToOvertime = false;
    HockeyBoxscore HomeTeamStats, VisitorTeamStats;

    void InitFromGame(const HockeyGame& game);
    void Copy(const HockeyGameScore& other);

    bool HasBeenPlayed() const override { return FinalHomeTeamScore != FinalVisitorTeamScore; }     // no match ends in a draw
    int GetHomeTeamScore() const override { return FinalHomeTeamScore; }
    int GetVisitorTeamScore() const override { return FinalVisitorTeamScore; }
    bool HasGoneToOvertime() const override { return WentToOvertime; }
    const HockeyBoxscore& GetTeamStats(bool isHome) const { return isHome ? HomeTeamStats : VisitorTeamStats; }
    int GetSum(bool isHome, int HockeyFigures::*figure) const;

    const HockeyGameStats* GetBestAttacker() const;     // of the winners
    const HockeyGameStats* GetBestDefender() const;
};

class HockeyGameDay : public GameDayOf<HockeyGameScore> {};
