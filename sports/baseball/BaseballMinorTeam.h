#pragma once
#include "BaseballPlayer.h"
#include "MinorTeam.h"

// The user's affiliate, where batters and pitchers play until he needs them.
class BaseballMinorTeam : public MinorTeamOf<BaseballPlayer> {
public:
    using MinorTeamOf::MinorTeamOf;

    bool HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) override;
    void UpgradeTeamAfterSeason(bool isPreseason) override;
    bool CanPlayerBeTrained(const SportsPlayer& player) const override { return player.CanTrain(BaseballPlayer::MainTraining); }
    int GetTrainingThreshold(const SportsPlayer& player) const override;
};
