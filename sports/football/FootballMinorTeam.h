#pragma once
#include "FootballPlayer.h"
#include "MinorTeam.h"

// The user's affiliate, where his youngsters play and learn until he needs them.
class FootballMinorTeam : public MinorTeamOf<FootballPlayer> {
public:
    using MinorTeamOf::MinorTeamOf;

    bool CanPlayerBeTrained(const SportsPlayer& player) const override { return player.CanTrainForClub(); }
    int GetTrainingThreshold(const SportsPlayer& player) const override;
    int GetTrainingPointPerWin() const override { return 4; }           // there are few of them
};
