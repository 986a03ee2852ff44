/*
 * Learns which plays work for a club and picks the most promising one. After a match
 * OnGameFinished sorts its plays into the attack's or the defence's map, where each node counts
 * successes and failures by leverage. GetBestStrategy later rates those nodes for the situation at
 * hand.
 */
#include "FootballStrategyLearner.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(FootballSituation, Down, YardsToGo, DistanceToGoal)
SAVED(FootballStrategyContext, StrategyId, IsDefense, IsSuccess)
SAVED(FootballStrategyNode, lowLeveragesSuccess, lowLeveragesFailures, mediumLeveragesSuccess, mediumLeveragesFailures, highLeveragesSuccess,
      highLeveragesFailures)
SAVED(FootballStrategyLearner, mapOffenseStrategyIdAndNode, mapDefenseStrategyIdAndNode)

using NumberExtensions::Ratio;

// Second down is Down 1. Third and 2 at 10 from the goal gives 1 + 1 = 2; the same down at 40
// gives 1.
int FootballSituation::GetLeverage() const {
    const bool isNearGoal = DistanceToGoal < 15;
    const bool isLongSecond = Down == 1 && (YardsToGo == 9 || YardsToGo == 10), isShortThird = Down == 2 && YardsToGo <= 3;
    return isNearGoal + (isLongSecond || isShortThird);
}

// What was long ago fades, or nobody would notice for years that a coach has changed his mind.
void FootballStrategyNode::OnPlay(const FootballStrategyContext& play) {
    constexpr int REMEMBERED = 300;
    int* const successes[] = {&lowLeveragesSuccess, &mediumLeveragesSuccess, &highLeveragesSuccess};
    int* const failures[] = {&lowLeveragesFailures, &mediumLeveragesFailures, &highLeveragesFailures};
    // Halving comes before the new play is counted, so that play keeps its full weight: 200
    // successes and 100 failures become 100 and 50, and the rate stays.
    const bool isFull = count() >= REMEMBERED;
    for (int leverage = 0; isFull && leverage < 3; ++leverage) *successes[leverage] /= 2, *failures[leverage] /= 2;
    ++*(play.IsSuccess ? successes : failures)[play.GetLeverage()];
}

double FootballStrategyNode::GetSuccessRate() const { return Ratio(successesCount(), count()); }

double FootballStrategyNode::GetNodeRating(const FootballSituation& situation) const {
    const double rates[] = {Ratio(lowLeveragesSuccess, lowLeveragesSuccess + lowLeveragesFailures),
                            Ratio(mediumLeveragesSuccess, mediumLeveragesSuccess + mediumLeveragesFailures),
                            Ratio(highLeveragesSuccess, highLeveragesSuccess + highLeveragesFailures)};
    // Rates of 0.75 at this leverage and 0.5 overall give 0.625.
    return (rates[situation.GetLeverage()] + GetSuccessRate()) / 2;
}

QString FootballStrategyLearner::GetBestStrategy(const FootballSituation& situation, bool isOffense) const {
    QString best;
    // Below any rate, so that a play which has never worked can still be chosen. On a tie the
    // earlier one in the map stays.
    double highest = -1;
    for (auto& [id, node] : isOffense ? mapOffenseStrategyIdAndNode : mapDefenseStrategyIdAndNode)
        if (const double rating = node.GetNodeRating(situation); rating > highest) highest = rating, best = id;
    return best;
}

void FootballStrategyLearner::OnGameFinished(const std::vector<FootballStrategyContext>& plays) {
    // A play met for the first time gets an empty node here.
    for (auto& play : plays) (play.IsDefense ? mapDefenseStrategyIdAndNode : mapOffenseStrategyIdAndNode)[play.StrategyId].OnPlay(play);
}
