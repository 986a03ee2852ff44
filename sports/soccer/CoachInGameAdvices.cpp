/*
 * Picks a piece of advice that fits the state of a match. The score is read from the coach's side,
 * each advice is tested against its ranges, and one of the fitting ones is drawn at random.
 */
#include "CoachInGameAdvices.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"

SAVED(CoachInGameAdvice, Text, MinCoachGoals, MaxCoachGoals, MinOpponentGoals, MaxOpponentGoals, MinCoachShots, MaxCoachShots, MinOpponentShots,
      MaxOpponentShots, MinFouls, MaxFouls)
SAVED(CoachInGameAdvices, ListAdvices)

bool CoachInGameAdvice::IsEligible(int coachScore, int opponentScore, int coachShots, int opponentShots, int coachFouls) const {
    // Both limits are included. An advice with at least 1 own goal and at most 0 against fits 1:0
    // but not 1:1.
    const auto isInRange = [](int value, int min, int max) { return min <= value && value <= max; };
    return isInRange(coachScore, MinCoachGoals, MaxCoachGoals) && isInRange(opponentScore, MinOpponentGoals, MaxOpponentGoals) &&
           isInRange(coachShots, MinCoachShots, MaxCoachShots) && isInRange(opponentShots, MinOpponentShots, MaxOpponentShots) &&
           isInRange(coachFouls, MinFouls, MaxFouls);
}

CoachInGameAdvice CoachInGameAdvices::GetRelevantAdvice(const SoccerGameScore& gamescore, const SoccerTeam& coachTeam) const {
    // A team that isn't the home side is taken for the visitor, so it must be one of the two.
    const bool isHome = gamescore.homeTeamId == coachTeam.Id;
    std::vector<CoachInGameAdvice> fitting;
    std::ranges::copy_if(ListAdvices, std::back_inserter(fitting), [&](auto& advice) {
        return advice.IsEligible(gamescore.GetTeamScore(isHome), gamescore.GetTeamScore(!isHome), gamescore.GetShotsCount(isHome),
                                 gamescore.GetShotsCount(!isHome), gamescore.GetFouls(isHome));
    });
    return ListExtensions::Sample(fitting);
}
