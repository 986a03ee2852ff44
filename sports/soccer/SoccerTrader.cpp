/*
 * Runs the transfer market in two stages. First the clubs run by the computer look for a player in
 * a position they need, and a bid is written down without moving anybody. Later the bid is carried
 * out against the rosters and purses as they are by then, so each condition is tested again before
 * the first player moves. The same tests of payroll, transfer money and roster serve both stages,
 * while the rest answers and settles the offers made with a coach. Ratings, contracts and payroll
 * are judged by the common Trader, which works on lists of SportsPlayer, hence the casts.
 */
#include "SoccerTrader.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "SharedList.h"
#include "SoccerSeason.h"

using SoccerTrader::SoccerPlayerList;

namespace {

constexpr int FLAT_REFUSAL = 1000;
constexpr double NEEDED_VALUE = 0.5;

template <class Value> auto Sum(const SoccerPlayerList& players, const Value& value) {
    // decltype doesn't evaluate its operand, so an empty list is never indexed and sums to 0. The
    // function has to return a plain value, since a reference type couldn't start from 0.
    decltype(value(*players[0])) sum = 0;
    for (auto& player : players) sum += value(*player);
    return sum;
}

double TransferPrice(const SoccerPlayer& player) { return player.GetTransferPrice(); }

SoccerPlayerList PlayersWithIds(const SoccerTeam& team, const std::vector<QString>& ids) {
    SoccerPlayerList players;
    // The result follows the order of the roster, not of the ids. An id that isn't in the team any
    // more is silently left out, and one given twice still yields one player.
    std::ranges::copy_if(team.ListPlayers, std::back_inserter(players), [&](auto& player) { return std::ranges::count(ids, player->Id) > 0; });
    return players;
}

// Great players are only sold by clubs that start over, and late in their career.
bool IsForSale(const SoccerPlayer& player, const SoccerTeam& seller) {
    // Below the limit anybody can be had. From the limit on, a rebuilding club lets a man of 32
    // go, and one of 29 only if his contract soon ends; any other club keeps both.
    if (player.GetPlayerRating() < SoccerTrader::MAX_RATING_FOR_TRADE) return true;
    return seller.EconomyIsRebuilding && (player.Age >= 32 || (player.Age >= 28 && player.IsContractSoonExpiring()));
}

// The best whom the buyer can pay. In a new league nobody can pay for the stars. A coach who has said whom he would sell is asked
// for nobody else.
std::shared_ptr<SoccerPlayer> FindPlayerToBuy(const SoccerTeam& seller, const SoccerTeam& buyer, const std::vector<QString>& neededPositions,
                                              const std::vector<QString>& forSale) {
    SoccerPlayerList candidates = seller.ListPlayers;
    // The cheap tests come first, so that the full check of money and rosters runs for few
    // players. The price must be strictly below the purse: with 10 in hand, a player worth 10 is
    // out.
    std::erase_if(candidates, [&](auto& player) {
        return !std::ranges::count(neededPositions, SoccerPlayer::PositionName(player->Position)) || !Trader::IsContractFair(*player) ||
               player->GetTransferPrice() >= buyer.TransferMoney ||
               !(forSale.empty() ? IsForSale(*player, seller) : std::ranges::count(forSale, player->Id) > 0);
    });
    // From the best down, so the first who passes the full check is the best possible. Equals keep
    // their order in the roster.
    std::ranges::stable_sort(candidates, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    const auto target = std::ranges::find_if(candidates, [&](auto& player) {
        return SoccerTrader::IsTradeAcceptableWithMoneyAndRoster(buyer, seller, {player}, {}, 0, 0);
    });
    return target == candidates.end() ? nullptr : *target;
}

// The caller must hold the player in a list of its own, because the old roster drops its pointer
// before the new one takes it. The lists from PlayersWithIds do that.
void MovePlayer(const std::shared_ptr<SoccerPlayer>& player, SoccerTeam& from, SoccerTeam& to) {
    player->ListOfferedContract.clear();
    from.RemovePlayerById(player->Id);
    to.AddNewPlayer(player, false);
}

int AcceptanceByRating(const LeagueRules& rules, const SoccerPlayerList& offered, const SoccerPlayerList& wanted, const std::vector<QString>& tradeBlock) {
    return Trader::IsTradeAcceptableForSecondTeam(rules, CastList<SportsPlayer>(offered), CastList<SportsPlayer>(wanted), tradeBlock, {}, {}, -1, -1);
}

}

// Each buyer makes one offer at most, and nothing is reserved, so two clubs may bid for the same
// player. Whoever carries the offers out must expect him to be gone.
std::vector<TradeOffer> SoccerTrader::GenerateTradeOffersBetweenTeams(const SoccerSeason& season, const QString& playerTeamId) {
    const auto& teams = season.ListTeams;
    const auto& usersBlock = season.GetTradeBlock(playerTeamId);
    const auto isUsers = [&](auto& team) { return team->Id == playerTeamId; };
    std::vector<TradeOffer> offers;
    for (auto& buyer : teams) {
        if (buyer->Id == playerTeamId) continue;
        // Only needs strictly above NEEDED_VALUE count, and a club without any makes no offer
        // today.
        std::vector<QString> neededPositions;
        for (auto& [position, value] : buyer->listTeamNeeds())
            if (value > NEEDED_VALUE) neededPositions.push_back(position);
        if (neededPositions.empty()) continue;

        // A copy, because shuffling must not change the order of the season's own list. The
        // shuffle keeps the first clubs of the league from being asked first every day.
        auto sellers = teams;
        ListExtensions::Shuffle(sellers);
        // The partition is stable, so the clubs behind him stay shuffled. With an empty block he
        // keeps his random place and can still be asked, under the same rule as the others.
        if (!usersBlock.empty()) std::ranges::stable_partition(sellers, isUsers);       // he is asked first
        for (auto& seller : sellers) {
            const auto player = seller->Id == buyer->Id ? nullptr : FindPlayerToBuy(*seller, *buyer, neededPositions, isUsers(seller) ? usersBlock : std::vector<QString>());
            if (!player) continue;
            // The bid is 80 to 100 percent of the price, cut to a whole number. A price of 10 with
            // a factor of 0.87 gives 8; a price of 0.6 would give 0 and is raised to 0.5.
            const double money = std::max(0.5, std::trunc(player->GetTransferPrice() * RandomExtension::NextDouble(0.8, 1.0)));   // nobody bids nothing
            Logger::Log(QString("Trade offer generated between %1 and %2 sending %3M to get %4")
                            .arg(buyer->City, seller->City).arg(money).arg(player->Name));
            offers.push_back(TradeOffer(buyer->Id, seller->Id, money, {player->Id}));
            break;
        }
    }
    return offers;
}

// An offer between two clubs run by the computer. The seller keeps his good players, and may find the price too low.
void SoccerTrader::AcceptTrade(const TradeOffer& offer, SoccerTeam& firstTeam, SoccerTeam& secondTeam) {
    // The lists are made from today's rosters and own their players, which MovePlayer relies on.
    const auto sent = PlayersWithIds(firstTeam, offer.listProposingTeamPlayersId);
    const auto wanted = PlayersWithIds(secondTeam, offer.listWantedPlayersId);
    // Players who left since the offer are missing from the lists. Without anybody wanted, or with
    // nothing given in return, there is no trade left.
    if (wanted.empty() || (sent.empty() && offer.TransferMoney == 0)) return Logger::Log("Cancelling the trade!");
    if (firstTeam.TransferMoney < offer.TransferMoney)
        return Logger::Log("Cancelling the trade! First team doesn't have the transfer money!");
    // The two zeros mean that no sum is fixed, so the purse is held against the full price. For a
    // player worth 10 the buyer needs 10, even if he bids 8.
    if (!IsTradeAcceptableWithMoneyAndRoster(firstTeam, secondTeam, wanted, sent, 0, 0))
        return Logger::Log("Cancelling the trade! A team has not enough money!");

    const SoccerPlayer& target = *wanted[0];
    // Only the first wanted player decides. A rebuilding club parts with men over 26; another one
    // only with a rating up to 60 or a contract that soon ends.
    const bool isWilling = secondTeam.EconomyIsRebuilding ? target.Age > 26 : target.GetPlayerRating() <= 60 || target.IsContractSoonExpiring();
    if (!isWilling) return;
    const double price = Sum(wanted, TransferPrice);
    // The chance is the share of the price that is offered: 8 for a price of 10 gives 80, and a
    // higher roll refuses. A bid that covers the price needs no roll.
    if (price > offer.TransferMoney && RandomExtension::RollD100() > offer.TransferMoney * 100 / price)
        return Logger::Log("Sorry, that transfer is not giving enough money!");

    for (auto& player : sent) MovePlayer(player, firstTeam, secondTeam);
    for (auto& player : wanted) {
        Logger::Log(secondTeam.City + " sending " + player->Name);
        MovePlayer(player, secondTeam, firstTeam);
    }
    // Only now are both rosters complete; line-ups made between the moves would miss the men still
    // to come.
    for (auto* team : {&firstTeam, &secondTeam}) team->OrganizePositions();
    firstTeam.AddTransferMoney(-offer.TransferMoney);
    secondTeam.AddTransferMoney(offer.TransferMoney);
}

double SoccerTrader::GetRegularTransferPrice(const SoccerPlayerList& playersSentToSecond, const SoccerPlayerList& playersSentToFirst) {
    // What the first club owes. Receiving players worth 12 for players worth 5 costs it 7; a
    // negative result is in its favour.
    return Sum(playersSentToFirst, TransferPrice) - Sum(playersSentToSecond, TransferPrice);
}

bool SoccerTrader::IsTradeAcceptableWithMoneyAndRoster(const SoccerTeam& firstTeam, const SoccerTeam& secondTeam,
                                                       const SoccerPlayerList& playersSentToFirst, const SoccerPlayerList& playersSentToSecond,
                                                       double coachTeamGivingMoney, double secondTeamGivingMoney) {
    const auto toFirst = CastList<SportsPlayer>(playersSentToFirst), toSecond = CastList<SportsPlayer>(playersSentToSecond);
    // Each test is made from both sides, and a club's outgoing players always come before its
    // incoming ones. Swapping the lists would charge a club for the players it gives away.
    return Trader::IsTradeAcceptableRegardingTeamMoney(firstTeam, toSecond, toFirst) &&
           Trader::IsTradeAcceptableRegardingTeamMoney(secondTeam, toFirst, toSecond) &&
           IsTradeAcceptableWithTransferMoney(firstTeam, secondTeam, playersSentToFirst, playersSentToSecond, coachTeamGivingMoney,
                                              secondTeamGivingMoney) &&
           firstTeam.CanTrade(toSecond, toFirst) && secondTeam.CanTrade(toFirst, toSecond);
}

bool SoccerTrader::IsTradeAcceptableWithTransferMoney(const SoccerTeam& firstTeam, const SoccerTeam& secondTeam,
                                                      const SoccerPlayerList& playersSentToFirst, const SoccerPlayerList& playersSentToSecond,
                                                      double coachTeamGivingMoney, double secondTeamGivingMoney) {
    return IsTradeAcceptableRegardingTeamTransferMoney(firstTeam, playersSentToSecond, playersSentToFirst, coachTeamGivingMoney) &&
           IsTradeAcceptableRegardingTeamTransferMoney(secondTeam, playersSentToFirst, playersSentToSecond, secondTeamGivingMoney);
}

bool SoccerTrader::IsTradeAcceptableRegardingTeamTransferMoney(const SoccerTeam& team, const SoccerPlayerList& sent,
                                                               const SoccerPlayerList& received, double transferSentMoney) {
    // Zero stands for no agreed sum, and then the difference in price counts. Sending 5 and
    // receiving 12 needs 7 in the purse, but with 4 agreed a purse of 4 is enough.
    return (transferSentMoney == 0 ? GetRegularTransferPrice(sent, received) : transferSentMoney) <= team.TransferMoney;
}

int SoccerTrader::IsTradeAcceptableForSecondTeam(const LeagueRules& rules, const SoccerPlayerList& firstTeamPlayers, const SoccerPlayerList& secondTeamPlayers,
                                                 const std::vector<QString>& secondTeamTradeBlock, double firstTeamGivingMoney,
                                                 double secondTeamGivingMoney, const SoccerTeam& secondTeam) {
    if (firstTeamPlayers.empty() && firstTeamGivingMoney == 0) return FLAT_REFUSAL;
    const int gap = AcceptanceByRating(rules, firstTeamPlayers, secondTeamPlayers, secondTeamTradeBlock);
    // For money alone a gap of up to 100 is forgiven: 100 becomes 0, while 101 remains a refusal.
    // Negative gaps already accept and pass unchanged.
    if (firstTeamPlayers.empty()) return gap >= 0 && gap <= 100 ? 0 : gap;

    // Why take somebody who wouldn't play?
    const SoccerPlayer& judged = *firstTeamPlayers[0];
    const int rating = judged.GetPlayerRating();
    // Only the first offered player is measured. If he is rated 64 and a man on the pitch in his
    // position has 70, the answer is 6, whatever the gap by rating was. The first better man found
    // settles it.
    for (auto& player : secondTeam.ListPlayers)
        if (player->Position == judged.Position && player->IsOnPitch() && player->GetPlayerRating() > rating)
            return player->GetPlayerRating() - rating;
    // Somebody who would play and is rated 60 or more is welcome as long as no more than his price
    // is asked for him. Otherwise the gap by rating stands.
    return rating >= 60 && secondTeamGivingMoney <= judged.GetTransferPrice() ? 0 : gap;
}

SoccerPlayerList SoccerTrader::MakeItWork(const LeagueRules& rules, const SoccerTeam& coachTeam, const SoccerPlayerList& offeredPlayers,
                                          const SoccerPlayerList& wantedPlayers, const std::vector<QString>& secondTeamTradeBlock) {
    return CastList<SoccerPlayer>(Trader::MakeItWork(rules, coachTeam, CastList<SportsPlayer>(offeredPlayers), CastList<SportsPlayer>(wantedPlayers),
                                                     secondTeamTradeBlock));
}

bool SoccerTrader::ValidateTrade(const LeagueRules& rules, SoccerTeam& coachTeam, SoccerTeam& secondTeam, const Trader::PlayerList& coachTeamPlayers,
                                 const Trader::PlayerList& secondTeamPlayers, double coachTeamGivingMoney, double secondTeamGivingMoney) {
    // The purses are tested before Trader::ValidateTrade is called, so a lack of money ends the
    // matter before the players are touched.
    if (coachTeam.TransferMoney < coachTeamGivingMoney || secondTeam.TransferMoney < secondTeamGivingMoney ||
        !Trader::ValidateTrade(rules, coachTeam, secondTeam, coachTeamPlayers, secondTeamPlayers, {}, {}))
        return false;
    // Both sums are settled as one difference. If the coach gives 10 and gets 3, he loses 7 and
    // the other club gains 7.
    coachTeam.AddTransferMoney(secondTeamGivingMoney - coachTeamGivingMoney);
    secondTeam.AddTransferMoney(coachTeamGivingMoney - secondTeamGivingMoney);
    return true;
}
