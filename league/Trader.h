#pragma once
#include <QString>

#include <memory>
#include <utility>
#include <vector>

class Season;
class SportsPlayer;
class SportsTeam;
struct LeagueRules;
struct TradeOffer;

// Whether a club run by the computer accepts a trade. The first club proposes, and its players are valued as the user's;
// the second must accept.
namespace Trader {

using PlayerList = std::vector<std::shared_ptr<SportsPlayer>>;

// What the user's club and another one agree on.
struct Deal {
    PlayerList Given, Received;
    std::vector<int> GivenPicks, ReceivedPicks;         // by round
    double MoneyGiven = 0, MoneyReceived = 0;           // where clubs buy players, too
    bool IsForced = false;                              // by god mode: nobody was asked
};

inline constexpr int MAX_RATING_FOR_TRADE = 85, MAX_DIFF_RATING_FOR_TRADE = 15, MAX_RATING_FOR_MAKE_IT_WORK_TRADE = 90;

bool IsForTrade(const SportsPlayer& player);                // one goes where he likes
int GetPlayerTradeRating(const SportsPlayer& player, bool isOnTradeBlock);
int GetTradeValueFromRating(int rating, bool isOnTradeBlock);
int GetDraftPickValue(int position, int round);
int GetCoachPlayerTradeRating(const SportsPlayer& player);
int GetCoachTradeValueFromRating(double rating, int potential);
int GetCoachDraftPickValue(const LeagueRules& rules, int position, int round);

// This season's payroll after the trade, and the next one's.
std::pair<double, double> getTeamPayrollWithTrade(const SportsTeam& team, const PlayerList& received, const PlayerList& sent);
bool IsTradeAcceptableRegardingTeamMoney(const SportsTeam& team, const PlayerList& sent, const PlayerList& received);

// What the second club loses: it accepts at 0 or less. 1000 is a flat refusal.
int IsTradeAcceptableForSecondTeam(const LeagueRules& rules, const PlayerList& firstTeamPlayers, const PlayerList& secondTeamPlayers,
                                   const std::vector<QString>& secondTeamTradeBlock, const std::vector<int>& firstTeamPicksGiven,
                                   const std::vector<int>& secondTeamPicksGiven, int firstTeamDraftPosition,
                                   int secondTeamDraftPosition);
bool IsContractFair(const SportsPlayer& player);
bool IsPlayerOkayToNegotiate(const Season& season, bool isExtensionContract);

// Whom the user has to add so that it does; an empty list when nothing works.
PlayerList MakeItWork(const LeagueRules& rules, const SportsTeam& coachTeam, const PlayerList& offeredPlayers, const PlayerList& wantedPlayers,
                      const std::vector<QString>& secondTeamTradeBlock);

// Swaps, a player for a player: what the clubs run by the computer offer today, to each other and to the user's.
std::vector<TradeOffer> GenerateTradeOffersBetweenTeams(const Season& season, const QString& playerTeamId);
void AcceptTrade(const TradeOffer& offer, SportsTeam& firstTeam, SportsTeam& secondTeam);
bool IsTradeAcceptableWithMoneyAndRoster(const SportsTeam& firstTeam, const SportsTeam& secondTeam, const PlayerList& playersSentToFirst,
                                         const PlayerList& playersSentToSecond);
PlayerList TradeAroundGivenPlayer(const Season& season, const SportsTeam& coachTeam, const std::shared_ptr<SportsPlayer>& player);    // the best five for him

// Doesn't only check the user's swap, but carries it out: players, their fans, and picks by round. False, and nothing changes, when a player has left.
bool ValidateTrade(const LeagueRules& rules, SportsTeam& coachTeam, SportsTeam& secondTeam, const PlayerList& coachTeamPlayers, const PlayerList& secondTeamPlayers,
                   const std::vector<int>& coachTeamPicks, const std::vector<int>& secondTeamPicks);

void AddBadPlayersToTeamBlock(Season& season, const QString& playerTeamId);       // those of the computer's clubs who have had enough
bool CleanTradeOffers(const Season& season, std::vector<TradeOffer>& offers);      // of players who have left; whether one was dropped
void AddTradeHistory(const SportsTeam& coachTeam, const SportsTeam& secondTeam, const PlayerList& coachTeamGivenPlayers,
                     const PlayerList& secondTeamGivenPlayers, const std::vector<int>& coachTeamGivenPicks,
                     const std::vector<int>& secondTeamGivenPicks);
}
