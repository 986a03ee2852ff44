/*
 * Filters the stored advices down to those whose ranges all hold for the state of the match, then
 * draws one of them at random.
 */
#include "CoachInGameAdvices.h"
#include "ListExtensions.h"
#include "Saved.h"

SAVED(CoachInGameAdvice, Text, MinCoachGoals, MaxCoachGoals, MinOpponentGoals, MaxOpponentGoals, MinLead, MaxLead, MinCoachShots, MaxCoachShots,
      MinOpponentShots, MaxOpponentShots, MinFouls, MaxFouls)
SAVED(CoachInGameAdvices, ListAdvices)

bool CoachInGameAdvice::IsEligible(int coachScore, int opponentScore, int coachShots, int opponentShots, int coachFouls) const {
    // Both ends count, so equal bounds ask for one exact value. The lead can be negative, which is
    // why its default range starts at -1000 and not at -1 as for the counts.
    const auto isInRange = [](int value, int min, int max) { return min <= value && value <= max; };
    return isInRange(coachScore, MinCoachGoals, MaxCoachGoals) && isInRange(opponentScore, MinOpponentGoals, MaxOpponentGoals) &&
           isInRange(coachScore - opponentScore, MinLead, MaxLead) && isInRange(coachShots, MinCoachShots, MaxCoachShots) &&
           isInRange(opponentShots, MinOpponentShots, MaxOpponentShots) && isInRange(coachFouls, MinFouls, MaxFouls);
}

CoachInGameAdvice CoachInGameAdvices::GetRelevantAdvice(int coachScore, int opponentScore, int coachShots, int opponentShots, int coachFouls) const {
    // These are copies, so the advice handed back doesn't depend on ListAdvices afterwards.
    std::vector<CoachInGameAdvice> fitting;
    std::ranges::copy_if(ListAdvices, std::back_inserter(fitting),
                         [&](auto& advice) { return advice.IsEligible(coachScore, opponentScore, coachShots, opponentShots, coachFouls); });
    return ListExtensions::Sample(fitting);
}
