#pragma once
#include "HockeyPlayer.h"
#include "MinorTeam.h"

// The user's affiliate, where his youngsters play and learn until he needs them.
class HockeyMinorTeam : public MinorTeamOf<HockeyPlayer> {
public:
    using MinorTeamOf::MinorTeamOf;

    double GetWinChance(bool hasBigLeagueTeamWon) const override;
    bool CanPlayerBeTrained(const SportsPlayer& player) const override { return !player.IsLegendary() && player.SportsPlayer::CanTrainForClub(); }
    int GetTrainingThreshold(const SportsPlayer& player) const override;
};
