#pragma once
#include "Npc.h"

#include <memory>
#include <vector>

class SportsPlayer;
class SportsTeam;

// An entry of the log of trades. It keeps the names of players who have long retired.
struct TransactionHistory {
    enum TransactionType : int { Trade, Draft, FreeAgency, Shop, Prodigy, Mp };

    QString Id;
    TransactionType Type = Trade;
    QString FirstTeamId, SecondTeamId;      // the user's club, the other one
    int TradeYear = 0, TradeDay = 0;
    std::vector<GenericNpc> ListFirstTeamGivenPlayers, ListSecondTeamGivenPlayers;
    std::vector<int> ListCoachTeamGivenPicks, ListSecondTeamGivenPicks;

    TransactionHistory();
    TransactionHistory(const SportsTeam& coachTeam, const SportsTeam& secondTeam,
                       const std::vector<std::shared_ptr<SportsPlayer>>& coachTeamGivenPlayers,
                       const std::vector<std::shared_ptr<SportsPlayer>>& secondTeamGivenPlayers,
                       const std::vector<int>& coachTeamGivenPicks, const std::vector<int>& secondTeamGivenPicks);

    bool IsTwoWayTransaction() const { return !ListFirstTeamGivenPlayers.empty() && !ListSecondTeamGivenPlayers.empty(); }
    static GenericNpc GenerateNpcFromSportsPlayer(const SportsPlayer& player);
};
