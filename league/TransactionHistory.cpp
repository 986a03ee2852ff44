/*
 * Builds log entries of trades that copy what they need from clubs and players, so that an entry
 * doesn't depend on either living on.
 */
#include "TransactionHistory.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SportsTeam.h"

SAVED(TransactionHistory, Id, Type, FirstTeamId, SecondTeamId, TradeYear, TradeDay, ListFirstTeamGivenPlayers, ListSecondTeamGivenPlayers,
      ListCoachTeamGivenPicks, ListSecondTeamGivenPicks)

TransactionHistory::TransactionHistory() : Id(RandomExtension::GenerateShortId()) {}

// Delegates to the default constructor for the Id. Type stays Trade, and TradeYear and TradeDay
// stay 0 until the caller sets them. The coach's club is stored as the first team.
TransactionHistory::TransactionHistory(const SportsTeam& coachTeam, const SportsTeam& secondTeam,
                                       const std::vector<std::shared_ptr<SportsPlayer>>& coachTeamGivenPlayers,
                                       const std::vector<std::shared_ptr<SportsPlayer>>& secondTeamGivenPlayers,
                                       const std::vector<int>& coachTeamGivenPicks, const std::vector<int>& secondTeamGivenPicks)
    : TransactionHistory() {
    FirstTeamId = coachTeam.Id;
    SecondTeamId = secondTeam.Id;
    for (auto& player : coachTeamGivenPlayers) ListFirstTeamGivenPlayers.push_back(GenerateNpcFromSportsPlayer(*player));
    for (auto& player : secondTeamGivenPlayers) ListSecondTeamGivenPlayers.push_back(GenerateNpcFromSportsPlayer(*player));
    ListCoachTeamGivenPicks = coachTeamGivenPicks;
    ListSecondTeamGivenPicks = secondTeamGivenPicks;
}

// Copies three fields by value, so the entry holds no pointer to the player.
GenericNpc TransactionHistory::GenerateNpcFromSportsPlayer(const SportsPlayer& player) {
    GenericNpc npc;
    npc.Id = player.Id;
    npc.Name = player.Name;
    npc.Gender = player.Gender;
    return npc;
}
