#pragma once

// What players do, in a match, a season or a career. Field goals are shots for two points, threes are counted apart.
struct BasketballFigures {
    int FieldGoalsAttempts = 0, FieldGoalsMade = 0, ThreePointersAttempts = 0, ThreePointersMade = 0;
    int FreeThrowsAttempts = 0, FreeThrowsMade = 0;
    int OffensiveRebounds = 0, DefensiveRebounds = 0;
    int Assists = 0, Steals = 0, Blocks = 0, Turnovers = 0, Fouls = 0;

    int Points() const { return 3 * ThreePointersMade + 2 * FieldGoalsMade + FreeThrowsMade; }
    int Rebounds() const { return OffensiveRebounds + DefensiveRebounds; }
    int Shots() const { return FieldGoalsAttempts + ThreePointersAttempts; }
    double FieldGoalPercentage() const;             // as fractions, 0 without an attempt
    double ThreePointersPercentage() const;
    double FreeThrowsPercentage() const;
    double ShootingPercentage() const;              // of all shots

    BasketballFigures& operator+=(const BasketballFigures& other);
    friend BasketballFigures operator+(BasketballFigures one, const BasketballFigures& other) { return one += other; }
};
