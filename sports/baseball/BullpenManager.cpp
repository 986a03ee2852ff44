#include "BullpenManager.h"
#include "Saved.h"

#include <algorithm>

SAVED(BullpenManager, Energies, Pitches, Relievers, UsedRelievers, currentReliever, currentRelieverAllowedRuns, Closer, isChangedRequested,
      requestedPitcher)

// Whoever isn't used to it tires twice as fast.
void BullpenManager::AddPitches(int pitcher, int pitches, bool isStarter) {
    Pitches[pitcher] += pitches;
    Energies[pitcher] = std::max(0, Energies[pitcher] - pitches * (isStarter ? 1 : 2));
}

void BullpenManager::CallToBullpen(int pitcher) {
    if (!std::ranges::count(GetPossibleRelievers(), pitcher)) return;
    isChangedRequested = true;
    requestedPitcher = pitcher;
}

bool BullpenManager::HasRelieverPlayed(int pitcher) const { return std::ranges::count(UsedRelievers, pitcher) > 0; }

std::vector<int> BullpenManager::GetPossibleRelievers() const {
    std::vector<int> possible = Relievers;
    std::erase_if(possible, [&](int pitcher) { return HasRelieverPlayed(pitcher); });
    return possible;
}

bool BullpenManager::ShouldChangeRelieverBecauseOfRunsOrEnergy() const {
    if (currentReliever < 0 || GetPossibleRelievers().empty()) return false;
    return currentRelieverAllowedRuns > RUNS_BEFORE_RELIEVER_CHANGE || Energies[currentReliever] == 0;
}

// He comes in the ninth when it is close, if he is fresh.
bool BullpenManager::ShouldChangeForCloser(int inning, int runsDifferential) const {
    constexpr int NINTH = 9, CLOSE = 2, FRESH = 50;
    return inning == NINTH && runsDifferential <= CLOSE && Closer >= 0 && !HasRelieverPlayed(Closer) && Energies[Closer] >= FRESH;
}

// Whom the coach has called, the closer, or the next in line; without a reason to change whoever is there goes on.
int BullpenManager::GetNextReliever(int inning, int runsDifferential) {
    const std::vector<int> waiting = GetPossibleRelievers();
    const bool isDue = currentReliever < 0 || isChangedRequested || ShouldChangeRelieverBecauseOfRunsOrEnergy();
    int next = currentReliever;
    if (isChangedRequested && requestedPitcher >= 0) next = requestedPitcher;
    else if (ShouldChangeForCloser(inning, runsDifferential)) next = Closer;
    else if (isDue && !waiting.empty()) next = waiting.front();
    isChangedRequested = false;
    requestedPitcher = -1;
    if (next != currentReliever) currentRelieverAllowedRuns = 0;
    currentReliever = next;
    if (!HasRelieverPlayed(next)) UsedRelievers.push_back(next);
    return next;
}
