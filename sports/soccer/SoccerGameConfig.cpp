/*
 * Gathers the options of one match: defaults first, then the season's difficulty through the
 * constructor, then a list of numbered modifiers through ImportFromModifiers, which can add to
 * what the constructor set.
 */
#include "SoccerGameConfig.h"
#include "Saved.h"

SAVED(SoccerGameConfig, UserTeamId, IsHardMode, IsExtremeMode, IsMpMode, IsEliminationGame, EasyModeMalus, IsSuperDefense, IsSuperAttack,
      IsSuperGks, IsSuperTech, IsRookieFriday)
SAVED(SoccerGameMetadata, ActionsPerGame, PermanentAttackerBonus, ProbabilityToShootLongRange, FreeKickBonus, MaxPassingPatienceProbability,
      ProbabilityToDoAggressiveTackle, ProbabilityToFoul, AggressiveTackleRollBonus, ProbabilityToGetYellowCard, ProbabilityToFoulHardPressing,
      ProbabilityToTryLongPass, ProbabilityToDoLongGoaliePass, ProbabilityToMoveInsteadOfPass)

SoccerGameConfig::SoccerGameConfig(const SeasonConfig& seasonConfig, const QString& coachTeamId, bool isEliminationGame)
    : UserTeamId(coachTeamId), IsHardMode(seasonConfig.IsHardMode), IsExtremeMode(seasonConfig.IsExtremeMode),
      IsEliminationGame(isEliminationGame) {}

// Turns options on and never off, so a repeated number changes nothing.
void SoccerGameConfig::ImportFromModifiers(const std::vector<int>& modifiers) {
    // A modifier is a place in this array: 2 turns on IsSuperDefense, while 7 or -1 is skipped.
    // Reordering the array changes what a given number means.
    bool* const flags[] = {&IsHardMode, &IsExtremeMode, &IsSuperDefense, &IsSuperAttack, &IsSuperGks, &IsSuperTech, &IsRookieFriday};
    for (const int modifier : modifiers)
        if (modifier >= 0 && modifier < int(std::size(flags))) *flags[modifier] = true;
}
