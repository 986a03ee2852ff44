#pragma once

// What players do with the ball and against it, in a match or a season.
struct FootballFigures {
    int PassingAttempts = 0, PassingMade = 0, PassingYards = 0, PassingTouchdowns = 0, PassingInterceptions = 0, PassingSacks = 0;
    int ReceivingTargets = 0, Receptions = 0, ReceivingYards = 0, ReceivedTouchdowns = 0;
    int RushingAttempts = 0, RushingYards = 0, RushedTouchdowns = 0;
    int DefenseInterceptions = 0, DefenseSacks = 0, DefenseTackles = 0;
    int FgAttempts = 0, FgMade = 0, FgYards = 0;
    int PuntsMade = 0, PuntsYards = 0;

    int TotalYards() const { return PassingYards + RushingYards; }
    int GainedYards() const { return ReceivingYards + RushingYards; }       // with the ball in his hands
    int Touchdowns() const { return ReceivedTouchdowns + RushedTouchdowns; }
    double PassingPercentage() const;               // as fractions, 0 without an attempt
    double YardsPerPass() const;                    // of those that were caught
    double YardsPerRush() const;
    double ReceivingPercentage() const;
    double YardsPerReception() const;
    double FieldGoalPercentage() const;
    double YardsPerPunt() const;
    double YardsPerFieldGoal() const;

    FootballFigures& operator+=(const FootballFigures& other);
    bool operator==(const FootballFigures&) const = default;
    bool IsEmpty() const { return *this == FootballFigures(); }
};
