#pragma once
#include "BasketballPlayer.h"
#include "MinorTeam.h"

// The user's affiliate, where players rest and recover until he needs them.
class BasketballMinorTeam : public MinorTeamOf<BasketballPlayer> {
public:
    using MinorTeamOf::MinorTeamOf;

    double GetWinChance(bool hasBigLeagueTeamWon) const override;
    bool CanPlayerBeTrained(const SportsPlayer& player) const override { return !player.IsLegendary() && player.CanTrainForClub(); }
    int GetTrainingThreshold(const SportsPlayer& player) const override;
};
