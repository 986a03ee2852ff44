#pragma once
#include <QString>

#include <memory>
#include <utility>
#include <vector>

class Season;
class SportsPlayer;
class SportsTeam;
struct TradeOffer;

// Whether a club run by the computer accepts a trade. The first club proposes, and its players are valued as the user's;
// the second must accept.
namespace Trader {

using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;

int GetPlayerTradeRating(const SportsPlayer& player, bool isOnTradeBlock);
int GetTradeValueFromRating(int rating, bool isOnTradeBlock);
int GetDraftPickValue(int position, int round);
int GetCoachPlayerTradeRating(const SportsPlayer& player);
int GetCoachTradeValueFromRating(double rating, int potential);
int GetCoachDraftPickValue(int position, int round);

// This season's payroll after the trade, and the next one's.
std::pair<double, double> getTeamPayrollWithTrade(const SportsTeam& team, const PlayerList& received, const PlayerList& sent);
bool IsTradeAcceptableRegardingTeamMoney(const SportsTeam& team, const PlayerList& sent, const PlayerList& received);

// What the second club loses: it accepts at 0 or less. 1000 is a flat refusal.
int IsTradeAcceptableForSecondTeam(const PlayerList& firstTeamPlayers, const PlayerList& secondTeamPlayers,
                                   const std::vector<QString>& secondTeamTradeBlock, const std::vector<int>& firstTeamPicksGiven,
                                   const std::vector<int>& secondTeamPicksGiven, int firstTeamDraftPosition,
                                   int secondTeamDraftPosition, int maxAutoTradeQualityThreshold);
bool IsContractFair(const SportsPlayer& player);
bool IsPlayerOkayToNegotiate(const Season& season, bool isExtensionContract);

bool CleanTradeOffers(const Season& season, std::vector<TradeOffer>& offers);      // of players who have left; whether one was dropped
void AddTradeHistory(const SportsTeam& coachTeam, const SportsTeam& secondTeam, const PlayerList& coachTeamGivenPlayers,
                     const PlayerList& secondTeamGivenPlayers, const std::vector<int>& coachTeamGivenPicks,
                     const std::vector<int>& secondTeamGivenPicks);
}
