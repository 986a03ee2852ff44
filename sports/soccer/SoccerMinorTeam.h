#pragma once
#include "MinorTeam.h"
#include "SoccerPlayer.h"

class SoccerTeam;

// The user's reserves, where young players grow.
class SoccerMinorTeam : public MinorTeam {
public:
    std::vector<std::shared_ptr<SoccerPlayer>> ListPlayers;

    using MinorTeam::MinorTeam;
    void GenerateTeam(const SeasonConfig& seasonConfig);
    void AddPlayerToMinorTeam(const std::shared_ptr<SoccerPlayer>& player);
    void RecallPlayerFromMinorTeam(SoccerTeam& team, const std::shared_ptr<SoccerPlayer>& player);
    void OnMinorTeamPlayed(SoccerPlayer& player);
    void GivePotentialTrainingToPlayers();
};
