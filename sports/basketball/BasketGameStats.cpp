/*
 * A steal or an assist is counted here together with the percent it brings to later shots.
 */
#include "BasketGameStats.h"
#include "Saved.h"

#include <algorithm>

SAVED(BasketGameStats, PlayerId, IsStarter, IsBlacktopMode, GameEnergy, GameSuccess, ShotBonus, ShotAssistBonus)

bool BasketGameStats::HasPlayed() const { return GameSuccess != 0 || FreeThrowsAttempts > 0 || Rebounds() > 0 || Points() > 0 || Assists > 0 || Blocks > 0; }

// A steal gives wings.
void BasketGameStats::OnSteal() {
    // It adds up: two steals before the next shot make 20.
    constexpr int CONFIDENCE = 10;
    ++Steals;
    ShotBonus += CONFIDENCE;
}

// Passes get better while they lead to something.
void BasketGameStats::OnAssist() {
    ++Assists;
    ++ShotAssistBonus;
}

// Stops at 0, so failed passes never make a shot worse.
void BasketGameStats::OnShotAssistFailed() { ShotAssistBonus = std::max(0, ShotAssistBonus - 1); }
