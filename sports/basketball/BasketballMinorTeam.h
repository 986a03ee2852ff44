#pragma once
#include "BasketballPlayer.h"
#include "MinorTeam.h"

// The user's affiliate, where players rest and recover until he needs them.
class BasketballMinorTeam : public MinorTeamOf<BasketballPlayer> {
public:
    using MinorTeamOf::MinorTeamOf;

    bool HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) override;
    void UpgradeTeamAfterSeason(bool isPreseason) override;
    bool CanPlayerBeTrained(const SportsPlayer& player) const override { return !player.IsLegendary() && player.CanTrainForClub(); }
    int GetTrainingThreshold(const SportsPlayer& player) const override;
};
