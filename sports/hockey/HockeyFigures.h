#pragma once

// What skaters and goalkeepers do, in a match, a season or a career.
struct HockeyFigures {
    int Goals = 0, Assists = 0, Shots = 0, Blocks = 0, Hits = 0;
    int FaceoffWins = 0, FaceoffLosses = 0;
    int PenaltiesTime = 0;                          // in the box, in minutes
    int HatTricks = 0;
    int GoalsOnIce = 0, GoalsAgainstOnIce = 0;      // of both sides, while he was there
    int Saves = 0, GoalsAgainst = 0;                // a goalkeeper's, like all that follow
    int Wins = 0, Loses = 0, Shutouts = 0, QualityStarts = 0, ReallyBadStarts = 0;

    int Points() const { return Goals + Assists; }
    int PlusMinus() const { return GoalsOnIce - GoalsAgainstOnIce; }
    int ShotsAgainst() const { return Saves + GoalsAgainst; }
    double ShootingPercentage() const;              // as fractions, 0 without an attempt
    double FaceoffWinPercentage() const;
    double SavePercentage() const;

    HockeyFigures& operator+=(const HockeyFigures& other);
    friend HockeyFigures operator+(HockeyFigures one, const HockeyFigures& other) { return one += other; }
};
