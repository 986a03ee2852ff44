#pragma once
#include "FootballGameStats.h"
#include "GameDayOf.h"

class FootballGame;

// What a side did as a whole.
struct FootballSideFigures {
    int PassingPlays = 0, PassingYards = 0, RushingPlays = 0, RushingYards = 0, OtherPlays = 0;

    int TotalYards() const { return PassingYards + RushingYards; }
    int Plays() const { return PassingPlays + RushingPlays + OtherPlays; }
};

// The result of one scheduled match, with both sides' figures and the line of everybody who had something to do.
class FootballGameScore : public GameScore {
public:
    int FinalHomeTeamScore = 0, FinalVisitorTeamScore = 0;
    bool WentToOvertime = false;
    FootballSideFigures HomeFigures, VisitorFigures;
    FootballBoxscore HomeTeamStats, VisitorTeamStats;

    void InitFromGame(const FootballGame& game);
    void Copy(const FootballGameScore& other);

    bool HasBeenPlayed() const override { return FinalHomeTeamScore != FinalVisitorTeamScore; }     // no match ends in a draw
    int GetHomeTeamScore() const override { return FinalHomeTeamScore; }
    int GetVisitorTeamScore() const override { return FinalVisitorTeamScore; }
    bool HasGoneToOvertime() const override { return WentToOvertime; }
    const FootballBoxscore& GetTeamStats(bool isHome) const { return isHome ? HomeTeamStats : VisitorTeamStats; }
    const FootballSideFigures& GetFigures(bool isHome) const { return isHome ? HomeFigures : VisitorFigures; }
    int GetSum(bool isHome, int FootballFigures::*figure) const;
    const FootballGameStats* GetBestPlayer(bool isHome) const;      // who gained most yards, throwing, catching or running
};

class FootballGameDay : public GameDayOf<FootballGameScore> {};
