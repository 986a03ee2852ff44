#pragma once
#include "BasePostmanEngine.h"

// The letters that only football sends.
class SoccerPostmanEngine : public BasePostmanEngine {
public:
    void SendFreeAgencyOpeningMessage(const PlayerList& players) override;
    void SendGoalOfYearMessage(const SoccerPlayer& player, const SoccerTeam& team) override;
    void SendBestDefenderMessage(const SoccerPlayer& player, const SoccerTeam& team) override;
    void SendBestPlayersWorldRankingMessage(const SoccerSeason& season, const std::vector<std::shared_ptr<SoccerPlayer>>& players) override;
};
