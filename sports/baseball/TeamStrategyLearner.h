#pragma once

// Which order of the line-up wins for a club: it keeps to the one that has served it best.
struct TeamStrategyLearner {
    enum LineupOrder : int { Ops, Obp, Slg, Woba };
    static constexpr int ORDERS = 4;

    int lineupOpsEfficiency, lineupObpEfficiency, lineupSlgEfficiency, lineupWobaEfficiency;

    TeamStrategyLearner();
    LineupOrder getLineupSortStrategy() const;
    void onGameEnd(bool hasWon);
};
