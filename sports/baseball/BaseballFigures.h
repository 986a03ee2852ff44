#pragma once

// What a batter does, in a match, a season or a career. Rates are fractions, 0 without an attempt.
struct BatterFigures {
    int AtBat = 0;                                  // walks and sacrifices don't count
    int Hits = 0, DoubleHits = 0, TripleHits = 0, Homeruns = 0;
    int Runs = 0, Rbi = 0, Walks = 0, Strikeouts = 0;
    int StealsAttempts = 0, Steals = 0;

    int Singles() const { return Hits - DoubleHits - TripleHits - Homeruns; }
    int TotalBases() const { return Hits + DoubleHits + 2 * TripleHits + 3 * Homeruns; }
    int PlateAppearances() const { return AtBat + Walks; }
    double Average() const;
    double Obp() const;
    double SluggingAverage() const;
    double Ops() const { return Obp() + SluggingAverage(); }
    double Woba() const;
    double RunsCreated() const;
    double StealPercentage() const;                 // few attempts that all went well say little
    double GetVorp(double averageRunsPerOut) const; // runs more than a stand-in would have brought
    double QuickWar() const;

    BatterFigures& operator+=(const BatterFigures& other);
    friend BatterFigures operator+(BatterFigures one, const BatterFigures& other) { return one += other; }
};

// What a pitcher does: hits, runs, home runs and walks are those he allows.
struct PitcherFigures {
    int Outs = 0;                                   // three of them are an inning
    int Hits = 0, Runs = 0, NotEarnedRuns = 0, Homeruns = 0, Walks = 0, Strikeouts = 0;      // runs after an error aren't his
    int Wins = 0, Loses = 0, Saves = 0, SavesAttempts = 0;
    int QualityStarts = 0, CompleteGames = 0, Shutouts = 0;

    double Innings() const { return Outs / 3.0; }
    int BattersFaced() const { return Outs + Hits + Walks; }
    double Era() const { return PerNine(Runs); }
    double K9() const { return PerNine(Strikeouts); }
    double Bb9() const { return PerNine(Walks); }
    double Whip() const;
    double Fip() const;
    double WinningPercentage() const;

    PitcherFigures& operator+=(const PitcherFigures& other);
    friend PitcherFigures operator+(PitcherFigures one, const PitcherFigures& other) { return one += other; }

private:
    double PerNine(int figure) const { return Outs == 0 ? 0 : figure * 27.0 / Outs; }
};
