#pragma once
#include "OrderedMap.h"

#include <QString>

// The situation in which a play is called.
struct FootballSituation {
    int Down = 0;                                   // the first is 0
    int YardsToGo = 10;                             // for a new first down
    int DistanceToGoal = 65;

    int GetLeverage() const;                        // 0 to 2: how much hangs on it
};

// A play that was called, and what came of it.
struct FootballStrategyContext : FootballSituation {
    QString StrategyId;
    bool IsDefense = false, IsSuccess = false;
};

// What a club knows of one play.
struct FootballStrategyNode {
    int lowLeveragesSuccess = 0, lowLeveragesFailures = 0, mediumLeveragesSuccess = 0, mediumLeveragesFailures = 0, highLeveragesSuccess = 0,
        highLeveragesFailures = 0;

    int successesCount() const { return lowLeveragesSuccess + mediumLeveragesSuccess + highLeveragesSuccess; }
    int count() const { return successesCount() + lowLeveragesFailures + mediumLeveragesFailures + highLeveragesFailures; }
    void OnPlay(const FootballStrategyContext& play);
    double GetSuccessRate() const;
    double GetNodeRating(const FootballSituation& situation) const;     // half of it is what worked when as much hung on it
};

// What a club has learnt: how its own plays worked, and how others stopped them.
struct FootballStrategyLearner {
    OrderedMap<QString, FootballStrategyNode> mapOffenseStrategyIdAndNode, mapDefenseStrategyIdAndNode;

    QString GetBestStrategy(const FootballSituation& situation, bool isOffense) const;      // none when it knows nothing
    void OnGameFinished(const std::vector<FootballStrategyContext>& plays);
    void Reset() { *this = {}; }
};
