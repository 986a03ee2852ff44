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
    bool HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) override;
    void GivePotentialTrainingToPlayers();
    void UpgradeTeamAfterSeason(bool isPreseason) override;
    bool CanPlayerBeTrained(const SportsPlayer& player) const override;
    int GetTrainingOfLesson(const SportsPlayer& player) const override;
};
