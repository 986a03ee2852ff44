#pragma once
#include "MinorTeam.h"
#include "SoccerPlayer.h"

struct SeasonConfig;

// The user's reserves, where young players grow.
class SoccerMinorTeam : public MinorTeamOf<SoccerPlayer> {
public:
    using MinorTeamOf::MinorTeamOf;
    void GenerateTeam(const SeasonConfig& seasonConfig) override;

    void RecallPlayerFromMinorTeam(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) override;     // for a year, for nothing
    double GetWinChance(bool hasBigLeagueTeamWon) const override;
    void GivePotentialTrainingToPlayers() override;
    void UpgradeTeamAfterSeason(bool isPreseason) override;
    void ChangeTeamInCareerMode(const SportsTeam& newTeam) override;
    bool CanPlayerBeTrained(const SportsPlayer& player) const override;
    int GetTrainingOfLesson(const SportsPlayer& player) const override;

private:
    void TakeNewProspects();                // for the places that are free
};
