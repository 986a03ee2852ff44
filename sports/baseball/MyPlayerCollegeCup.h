#pragma once
#include "BaseballWorldCup.h"

// The last days of his time at university, and the first of a single player's career. His team comes first, and he plays in it as
// a copy: nothing of this follows him into the league.
class MyPlayerCollegeCup : public BaseballWorldCup {
public:
    void GenerateTeams(const Season& season, const ScoutingMetadata& metadata) override;
    std::vector<int> GetListInterestedTeamsForCoach(const SportsTeam&) const override { return {}; }
    bool IsWorldCup() const override { return false; }
    bool IsStudentsCup() const override { return true; }
    void PlayGame(GameScore& game) const override;

protected:
    void OnChampion(Season&, const SportsTeam&) const override {}
    int GetRounds() const override { return 1; }

private:
    void LetHimStart() const;
};
