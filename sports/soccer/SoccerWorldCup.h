#pragma once
#include "SoccerGameScore.h"
#include "SoccerTeam.h"
#include "WorldCup.h"

struct Continent;

// Football's world cup. A league begins with players of its own country only and ends with hardly any, so whoever lacks good
// men finds some whom nobody in the league knows.
class SoccerWorldCup : public WorldCup {
public:
    static constexpr int MIN_SQUAD = 16, MAX_SQUAD = 23, KEEPERS = 2;

    std::vector<std::shared_ptr<SoccerTeam>> ListTeams;
    std::vector<std::shared_ptr<SoccerGameDay>> listGameDays;

    void GenerateTeams(const Season& season, const ScoutingMetadata& metadata) override;
    TeamList GetListTeams() const override;
    std::vector<std::shared_ptr<GameDay>> GetListGameDays() const override;
    std::shared_ptr<GameDay> AddGameDay() override;
    void PlayGame(GameScore& game) const override;
    bool AddPlayer(const SportsPlayer& player) override;
    bool RemovePlayer(const QString& playerId) override;
};
