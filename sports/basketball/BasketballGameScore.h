#pragma once
#include "BasketGameStats.h"
#include "GameDayOf.h"

class BasketballGame;

// The result of one scheduled match, with the line of everybody in both squads.
class BasketballGameScore : public GameScore {
public:
    int FinalHomeTeamScore = 0, FinalVisitorTeamScore = 0;
    bool WentToOvertime = false;
    BasketballBoxscore HomeTeamStats, VisitorTeamStats;

    void InitFromGame(const BasketballGame& game);
    void Copy(const BasketballGameScore& other);

    bool HasBeenPlayed() const override { return FinalHomeTeamScore != FinalVisitorTeamScore; }     // no match ends in a draw
    int GetHomeTeamScore() const override { return FinalHomeTeamScore; }
    int GetVisitorTeamScore() const override { return FinalVisitorTeamScore; }
    bool HasGoneToOvertime() const override { return WentToOvertime; }
    const BasketballBoxscore& GetTeamStats(bool isHome) const { return isHome ? HomeTeamStats : VisitorTeamStats; }
    BasketballFigures GetSum(bool isHome) const;
};

class BasketballGameDay : public GameDayOf<BasketballGameScore> {};
