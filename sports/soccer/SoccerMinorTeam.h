#pragma once
#include "MinorTeam.h"
#include "SoccerPlayer.h"

class SoccerTeam;
struct SeasonConfig;

// The user's reserves, where young players grow.
class SoccerMinorTeam : public MinorTeam {
public:
    std::vector<std::shared_ptr<SoccerPlayer>> ListPlayers;

    using MinorTeam::MinorTeam;
    void GenerateTeam(const SeasonConfig& seasonConfig) override;

    double GetCurrentPayroll() const override;
    double GetNextYearPayroll() const override;
    PlayerList GetListPlayers() const override;
    std::shared_ptr<SportsPlayer> GetPlayerById(const QString& playerId) const override;
    void RemoveGivenPlayers(const PlayerList& players) override;

    // From the club and back. Who is recalled gets a year, for nothing.
    void AddPlayerToMinorTeam(const std::shared_ptr<SoccerPlayer>& player) { ListPlayers.push_back(player); }
    void RecallPlayerFromMinorTeam(SoccerTeam& team, const std::shared_ptr<SoccerPlayer>& player);

    bool HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) override;
    void GivePotentialTrainingToPlayers();
    void UpgradeTeamAfterSeason(bool isPreseason) override;
};
