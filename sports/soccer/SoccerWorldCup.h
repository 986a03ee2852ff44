#pragma once
#include "SoccerGameScore.h"
#include "SoccerTeam.h"
#include "WorldCupOf.h"

struct Continent;

// Soccer's world cup. A league begins with players of its own country only and ends with hardly any, so whoever lacks good
// men finds some whom nobody in the league knows.
class SoccerWorldCup : public WorldCupOf<SoccerTeam, SoccerGameDay> {
public:
    static constexpr int MIN_SQUAD = 16, MAX_SQUAD = 23, KEEPERS = 2;

    void GenerateTeams(const Season& season, const ScoutingMetadata& metadata) override;
    void PlayGame(GameScore& game) const override;
    bool AddPlayer(const SportsPlayer& player) override;
    bool RemovePlayer(const QString& playerId) override;
};
