#pragma once
#include "BaseballGameScore.h"
#include "BaseballTeam.h"
#include "SelectionsOf.h"
#include "WorldCupOf.h"

class BaseballSeason;

// Baseball's world cup, with selections as soccer's: about equally strong. The champions' players have it on their pages.
class BaseballWorldCup : public WorldCupOf<BaseballTeam, BaseballGameDay> {
public:
    static constexpr int MIN_BATTERS = 11, MAX_BATTERS = 16, MIN_PITCHERS = 5, MAX_PITCHERS = 9;

    void GenerateTeams(const Season& season, const ScoutingMetadata& metadata) override;
    void PlayGame(GameScore& game) const override;
    bool AddPlayer(const SportsPlayer& player) override;
    bool RemovePlayer(const QString& playerId) override;
    std::vector<int> GetListInterestedTeamsForCoach(const SportsTeam& coachTeam) const override;

protected:
    using IsOwn = std::function<bool(const SportsPlayer&, int selection)>;
    using Rename = std::function<void(SportsPlayer&, int selection)>;           // somebody nobody in the league knows
    void FillTeams(const BaseballSeason& season, const IsOwn& isOwn, const Rename& rename);
    void OnChampion(Season& season, const SportsTeam& champion) const override;
};

// Six universities call their former students, in a spring without the world's cup.
class BaseballAlumniCup : public BaseballWorldCup {
public:
    void GenerateTeams(const Season& season, const ScoutingMetadata& metadata) override;
    std::vector<int> GetListInterestedTeamsForCoach(const SportsTeam& coachTeam) const override;
    bool IsWorldCup() const override { return false; }
    void StartCup() override;

protected:
    bool IsFromHome(const SportsPlayer& player) const override;
    void OnChampion(Season&, const SportsTeam&) const override {}
};
