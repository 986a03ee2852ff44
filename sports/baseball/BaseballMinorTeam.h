#pragma once
#include "BaseballPlayer.h"
#include "MinorTeam.h"

// The user's affiliate, where batters and pitchers play until he needs them.
class BaseballMinorTeam : public MinorTeamOf<BaseballPlayer> {
public:
    using MinorTeamOf::MinorTeamOf;

    bool CanPlayerBeTrained(const SportsPlayer& player) const override { return player.CanTrain(BaseballPlayer::MainTraining); }
    int GetTrainingThreshold(const SportsPlayer& player) const override;
};
