#pragma once
#include <vector>

// One side's pitchers in a match: who has been used, how tired each is, and what the coach has asked for. Pitchers are numbers in
// their club's list, -1 for nobody.
struct BullpenManager {
    static constexpr int RUNS_BEFORE_RELIEVER_CHANGE = 2;

    std::vector<int> Energies, Pitches;     // of each pitcher
    std::vector<int> Relievers;             // in the order in which they come, the closer last
    std::vector<int> UsedRelievers;
    int currentReliever = -1;               // none while the starter pitches
    int currentRelieverAllowedRuns = 0;
    int Closer = -1;                        // whom the coach has named
    bool isChangedRequested = false;
    int requestedPitcher = -1;

    void AddPitches(int pitcher, int pitches, bool isStarter);
    void IncreaseAllowedRuns() { currentRelieverAllowedRuns += currentReliever >= 0; }
    void CallToBullpen(int pitcher);
    bool HasBullpenBeenCalled() const { return !UsedRelievers.empty(); }
    bool HasRelieverPlayed(int pitcher) const;
    std::vector<int> GetPossibleRelievers() const;      // who hasn't pitched yet

    bool ShouldChangeRelieverBecauseOfRunsOrEnergy() const;
    bool ShouldChangeForCloser(int inning, int runsDifferential) const;
    int GetNextReliever(int inning, int runsDifferential);
};
