#pragma once
#include "SeasonConfig.h"

#include <vector>

// The options of one match.
struct SoccerGameConfig {
    QString UserTeamId;
    bool IsHardMode = false, IsExtremeMode = false;
    bool IsMpMode = false;
    bool IsEliminationGame = false;     // can't end in a tie
    int EasyModeMalus = 5;              // on the user's shots in regular difficulty
    bool IsSuperDefense = false, IsSuperAttack = false, IsSuperGks = false, IsSuperTech = false, IsRookieFriday = false;

    SoccerGameConfig() = default;
    SoccerGameConfig(const SeasonConfig& seasonConfig, const QString& coachTeamId, bool isEliminationGame);
    void ImportFromModifiers(const std::vector<int>& modifiers);
};

// The match's tuning: chances are compared with a roll of 1 to 100, bonuses are points added to a test.
struct SoccerGameMetadata {
    int ActionsPerGame = 100;
    int PermanentAttackerBonus = 0;
    int ProbabilityToShootLongRange = 0;
    int FreeKickBonus = 0;
    int MaxPassingPatienceProbability = 0;
    int ProbabilityToDoAggressiveTackle = 0;
    int ProbabilityToFoul = 0;
    int AggressiveTackleRollBonus = 0;
    int ProbabilityToGetYellowCard = 0;
    int ProbabilityToFoulHardPressing = 0;
    int ProbabilityToTryLongPass = 0;
    int ProbabilityToDoLongGoaliePass = 0;
    int ProbabilityToMoveInsteadOfPass = 0;
};
