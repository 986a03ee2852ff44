/*
 * Keeps one mark for each order of the line-up, picks the order with the highest, and moves that
 * mark by one after a match.
 */
#include "TeamStrategyLearner.h"
#include "RandomExtension.h"
#include "Saved.h"

#include <algorithm>

SAVED(TeamStrategyLearner, lineupOpsEfficiency, lineupObpEfficiency, lineupSlgEfficiency, lineupWobaEfficiency)

namespace {

// In the order of preference on a tie.
constexpr int TeamStrategyLearner::*EFFICIENCIES[] = {&TeamStrategyLearner::lineupOpsEfficiency, &TeamStrategyLearner::lineupObpEfficiency,
                                                      &TeamStrategyLearner::lineupSlgEfficiency, &TeamStrategyLearner::lineupWobaEfficiency};

}

TeamStrategyLearner::TeamStrategyLearner() {
    for (const auto efficiency : EFFICIENCIES) this->*efficiency = RandomExtension::NextInt(0, 3);
}

TeamStrategyLearner::LineupOrder TeamStrategyLearner::getLineupSortStrategy() const {
    const auto best = std::ranges::max_element(EFFICIENCIES, {}, [&](auto efficiency) { return this->*efficiency; });
    // The place in the table is also the enum's value, so both lists must keep the same order.
    return LineupOrder(best - std::begin(EFFICIENCIES));
}

// From 3, 3, 1, 0 a defeat makes 2, 3, 1, 0, and Obp takes over from Ops.
void TeamStrategyLearner::onGameEnd(bool hasWon) { this->*EFFICIENCIES[getLineupSortStrategy()] += hasWon ? 1 : -1; }
