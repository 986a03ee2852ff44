#pragma once
#include "SoccerTeam.h"
#include "TradeOffer.h"
#include "Trader.h"

class SoccerSeason;

// Transfers: clubs exchange players for money as well as for players. "First" is the club that proposes.
namespace SoccerTrader {

using SoccerPlayerList = std::vector<std::shared_ptr<SoccerPlayer>>;

using Trader::MAX_RATING_FOR_TRADE;

// What the clubs run by the computer offer today, to each other and to the user's.
std::vector<TradeOffer> GenerateTradeOffersBetweenTeams(const SoccerSeason& season, const QString& playerTeamId);
void AcceptTrade(const TradeOffer& offer, SoccerTeam& firstTeam, SoccerTeam& secondTeam);

double GetRegularTransferPrice(const SoccerPlayerList& playersSentToSecond, const SoccerPlayerList& playersSentToFirst);
bool IsTradeAcceptableWithMoneyAndRoster(const SoccerTeam& firstTeam, const SoccerTeam& secondTeam, const SoccerPlayerList& playersSentToFirst,
                                         const SoccerPlayerList& playersSentToSecond, double coachTeamGivingMoney, double secondTeamGivingMoney);
bool IsTradeAcceptableWithTransferMoney(const SoccerTeam& firstTeam, const SoccerTeam& secondTeam, const SoccerPlayerList& playersSentToFirst,
                                        const SoccerPlayerList& playersSentToSecond, double coachTeamGivingMoney, double secondTeamGivingMoney);
bool IsTradeAcceptableRegardingTeamTransferMoney(const SoccerTeam& team, const SoccerPlayerList& sent, const SoccerPlayerList& received,
                                                 double transferSentMoney);

// 0 or less accepts; else how much is missing, 1000 a flat refusal.
int IsTradeAcceptableForSecondTeam(const LeagueRules& rules, const SoccerPlayerList& firstTeamPlayers, const SoccerPlayerList& secondTeamPlayers,
                                   const std::vector<QString>& secondTeamTradeBlock, double firstTeamGivingMoney, double secondTeamGivingMoney,
                                   const SoccerTeam& secondTeam);

// Whom the user has to add; an empty list when nothing works.
SoccerPlayerList MakeItWork(const LeagueRules& rules, const SoccerTeam& coachTeam, const SoccerPlayerList& offeredPlayers, const SoccerPlayerList& wantedPlayers,
                            const std::vector<QString>& secondTeamTradeBlock);

// Carries out what was agreed; false, and nothing changes, when a player or the money is gone.
bool ValidateTrade(const LeagueRules& rules, SoccerTeam& coachTeam, SoccerTeam& secondTeam, const Trader::PlayerList& coachTeamPlayers,
                   const Trader::PlayerList& secondTeamPlayers, double coachTeamGivingMoney, double secondTeamGivingMoney);
}
