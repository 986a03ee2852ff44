/*
 * Judges trades from the side of the second club, which gives up secondTeamPlayers for
 * firstTeamPlayers. IsTradeAcceptableForSecondTeam first turns down what breaks a rule, then waves
 * through an obviously good swap, and otherwise subtracts the value gained from the value lost.
 * The two sides are priced on different scales: what the club gives by a quadratic, what it
 * receives by the Coach functions. Payroll isn't part of that answer;
 * IsTradeAcceptableRegardingTeamMoney checks it apart. The last functions keep the season's trade
 * block, the open offers and the history up to date.
 */
#include "Trader.h"
#include "DataContainer.h"
#include "LeagueRules.h"
#include "Logger.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "TradeOffer.h"
#include "TransactionHistory.h"

#include <numeric>

namespace {

// Returned in place of a computed loss, so callers that test for 0 or less see a refusal without a
// special case.
constexpr int REFUSED = 1000;
constexpr double MAX_FAIR_MONEY = 32, ALWAYS_FAIR_MONEY = 8, FAIR_SHARE_OF_PRICE = 1.3;

template <class Value> int Sum(const Trader::PlayerList& players, const Value& value) {
    return std::accumulate(players.begin(), players.end(), 0, [&](int sum, auto& player) { return sum + value(*player); });
}

// The best of them, if anybody is worth something.
template <class Value> const SportsPlayer* Best(const Trader::PlayerList& players, const Value& value) {
    // Nobody yet counts as 0, so players valued at 0 or less are passed over and the result may be
    // null. The first of equals is kept.
    const SportsPlayer* best = nullptr;
    for (auto& player : players)
        if (value(*player) > (best ? value(*best) : 0)) best = player.get();
    return best;
}

// Nobody haggles over an ordinary player when a better one is offered for him.
bool IsObviouslyGood(const Trader::PlayerList& offered, const Trader::PlayerList& wanted, int maxQuality) {
    const auto rating = [](const SportsPlayer& p) { return p.GetPlayerRatingForTrade(); };
    const SportsPlayer* target = Best(wanted, rating);
    const SportsPlayer* star = Best(offered, rating);
    // The best offered must beat the best wanted, and the totals must agree, with potential
    // counted for the offered side only. A 72 with potential 3 for a 70 passes, 70 < 75, if
    // maxQuality is above 70; for a 70 and a 60 he doesn't, 130 > 75.
    return target && star && rating(*target) < maxQuality && rating(*target) < rating(*star) &&
           Sum(wanted, rating) < Sum(offered, [&](const SportsPlayer& p) { return rating(p) + p.Potential; });
}

bool IsRefusedOutright(const LeagueRules& rules, const Trader::PlayerList& offered, const Trader::PlayerList& wanted, bool hasPicksOffered, bool hasPicksWanted) {
    // A side is empty when it brings neither players nor picks; that is a gift unless clubs can
    // pay money.
    const bool isOneSided = (wanted.empty() && !hasPicksWanted) || (offered.empty() && !hasPicksOffered);
    if (isOneSided && !rules.HasTransferMoney) return true;

    const auto isLegendary = [](auto& player) { return player->IsLegendary(); };
    if (std::ranges::any_of(wanted, [&](auto& player) { return player->GetPlayerRating() > rules.MaxRatingForTrade; })) return true;
    if (rules.AreLegendsSwappedForLegends && std::ranges::any_of(wanted, isLegendary) && std::ranges::none_of(offered, isLegendary)) return true;
    return !std::ranges::all_of(offered, [](auto& player) { return Trader::IsContractFair(*player); });
}

}

bool Trader::IsForTrade(const SportsPlayer& player) { return player.Name != "Jack Talbrook"; }

int Trader::GetPlayerTradeRating(const SportsPlayer& player, bool isOnTradeBlock) {
    return GetTradeValueFromRating(player.GetPlayerRatingForTrade(), isOnTradeBlock);
}

int Trader::GetTradeValueFromRating(int rating, bool isOnTradeBlock) {
    // A 90 gives 227.8, cut to 227, or 182 on the trade block. Ratings of 45 and a little below
    // come out negative.
    const double value = 0.0424 * rating * rating - 0.6182 * rating - 60;
    return int((isOnTradeBlock ? 0.8 : 1.0) * value);
}

int Trader::GetDraftPickValue(int position, int round) {
    // Two positions cost one rating point, by integer division, and a round costs 8. Position 10
    // in round 1 is rated 77, worth 143; the floor of 60 is worth 55.
    return GetTradeValueFromRating(std::max(90 - position / 2 - round * 8, 60), false);
}

int Trader::GetCoachPlayerTradeRating(const SportsPlayer& player) {
    return GetCoachTradeValueFromRating(player.GetPlayerRating(), player.Potential);
}

// The user's ordinary players are worth little, his stars climb fast. The powers are taken first: rated 90 must give 164.
int Trader::GetCoachTradeValueFromRating(double rating, int potential) {
    // Potential counts only below 85: an 84 with potential 3 gives 87, while an 85 gives 112
    // whatever his potential.
    if (rating < 85) return int(rating + potential);
    const double square = rating * rating;
    // On paper a 90 comes to exactly 165, so the rounding of the doubles decides what int() cuts
    // it to. Regrouping the terms can change the result.
    return int(0.0397 * (square * rating) - 10.714 * square + 973.29 * rating - 29589);
}

int Trader::GetCoachDraftPickValue(const LeagueRules& rules, int position, int round) {
    // Each position costs a full rating point here, not half as in GetDraftPickValue. Later rounds
    // lower the potential too, even once the rating has hit its floor.
    const int rating = rules.FirstPickRating - position - rules.RatingsPerRound * round;
    return GetCoachTradeValueFromRating(std::max(rules.LowestPickRating, rating), rules.PickPotential - round);
}

// Whoever has spent all he has may still swap, though many salaries never add up exactly.
std::pair<double, double> Trader::getTeamPayrollWithTrade(const SportsTeam& team, const PlayerList& received, const PlayerList& sent) {
    constexpr double DUST = 1e-6;
    double now = team.currentPayroll() - DUST, next = team.nextYearPayroll() - DUST;
    for (auto& player : received) now += player->ContractFormatted(), next += player->getNextYearMoneyContract();
    for (auto& player : sent) now -= player->ContractFormatted(), next -= player->getNextYearMoneyContract();
    return {now, next};
}

bool Trader::IsTradeAcceptableRegardingTeamMoney(const SportsTeam& team, const PlayerList& sent, const PlayerList& received) {
    // The payroll function takes received before sent, the reverse of this one. Both are the same
    // type, so a mix-up would still compile.
    const auto [now, next] = getTeamPayrollWithTrade(team, received, sent);
    return team.TeamMoney() >= now && team.TeamMoney() >= next;
}

int Trader::IsTradeAcceptableForSecondTeam(const LeagueRules& rules, const PlayerList& firstTeamPlayers, const PlayerList& secondTeamPlayers,
                                           const std::vector<QString>& secondTeamTradeBlock, const std::vector<int>& firstTeamPicksGiven,
                                           const std::vector<int>& secondTeamPicksGiven, int firstTeamDraftPosition,
                                           int secondTeamDraftPosition) {
    const bool hasPicksOffered = !firstTeamPicksGiven.empty(), hasPicksWanted = !secondTeamPicksGiven.empty();
    if (IsRefusedOutright(rules, firstTeamPlayers, secondTeamPlayers, hasPicksOffered, hasPicksWanted)) return REFUSED;
    // Only for swaps of players alone, as the shortcut doesn't weigh picks.
    if (!hasPicksOffered && !hasPicksWanted && IsObviouslyGood(firstTeamPlayers, secondTeamPlayers, rules.HaggledRating)) return 0;

    int gained = Sum(firstTeamPlayers, [](const SportsPlayer& player) {
        // Fillers add nothing: rating 66 with potential 4 makes 70 and counts 0, with potential 5
        // he counts.
        return player.GetPlayerRating() + player.Potential > 70 ? GetCoachPlayerTradeRating(player) : 0;
    });
    int lost = Sum(secondTeamPlayers, [&](const SportsPlayer& player) {
        return GetPlayerTradeRating(player, std::ranges::count(secondTeamTradeBlock, player.Id) > 0);
    });
    Logger::Log(QString("first team rating: %1. Second team rating: %2").arg(gained).arg(lost));
    // A negative position leaves the picks out of the sum.
    if (firstTeamDraftPosition < 0 || secondTeamDraftPosition < 0) return lost - gained;

    for (const int round : firstTeamPicksGiven) gained += GetCoachDraftPickValue(rules, firstTeamDraftPosition, round);
    for (const int round : secondTeamPicksGiven) lost += GetDraftPickValue(secondTeamDraftPosition, round);
    Logger::Log(QString("After draft pick values: first team rating: %1. Second team rating: %2").arg(gained).arg(lost));
    // Above 0 the club loses: giving a 90 worth 227 for an 85 worth 112 leaves 115.
    return lost - gained;
}

bool Trader::IsContractFair(const SportsPlayer& player) {
    const auto& current = player.CurrentContract;
    if (current && current->money > MAX_FAIR_MONEY) return false;
    // The next contract, if signed, is judged instead of the current one, though a current one
    // above the maximum has already failed.
    const auto& contract = player.NextContract ? player.NextContract : current;
    // The exemption for cheap contracts is for current ones only; a next contract is measured
    // against the price however small it is.
    if (!contract || (!player.NextContract && contract->money <= ALWAYS_FAIR_MONEY)) return true;
    // A player priced at 20 may earn up to 26; at 30 the maximum of 32 applies before 39 does.
    return contract->money <= MAX_FAIR_MONEY && contract->money <= FAIR_SHARE_OF_PRICE * player.GetPlayerPriceForTrade();
}

bool Trader::IsPlayerOkayToNegotiate(const Season& season, bool isExtensionContract) {
    // New contracts can be discussed at any time, extensions in preseason or early on: with 82
    // days, up to day 36.
    return !isExtensionContract || season.IsPreseason || season.CurrentDay <= season.DaysInSeason() / 2 - 5;
}

void Trader::AddTradeHistory(const SportsTeam& coachTeam, const SportsTeam& secondTeam, const PlayerList& coachTeamGivenPlayers,
                             const PlayerList& secondTeamGivenPlayers, const std::vector<int>& coachTeamGivenPicks,
                             const std::vector<int>& secondTeamGivenPicks) {
    DataContainer::Instance().AddTradeToHistory(
        {coachTeam, secondTeam, coachTeamGivenPlayers, secondTeamGivenPlayers, coachTeamGivenPicks, secondTeamGivenPicks});
}

void Trader::AddBadPlayersToTeamBlock(Season& season, const QString& playerTeamId) {
    constexpr int TOO_GOOD = 90;
    const Sport& sport = Sport::Current();
    for (auto& team : season.GetListTeams()) {
        if (team->Id == playerTeamId) continue;
        // Whoever is already on the block is skipped, so his id isn't added twice.
        for (auto& player : team->GetListAllPlayers())
            if (player->Morale <= sport.GetMoraleToLeave(*player) && player->GetPlayerRating() < TOO_GOOD && !std::ranges::count(season.GetTradeBlock(team->Id), player->Id))
                season.TradeBlock[team->Id].push_back(player->Id);
    }
}

bool Trader::CleanTradeOffers(const Season& season, std::vector<TradeOffer>& offers) {
    const auto hasLost = [&](const QString& teamId, const std::vector<QString>& playerIds) {
        const auto team = season.GetTeamById(teamId);
        // A club that isn't found also voids the offer, and is tested first because the player
        // look-up needs it. An empty list, as in a money offer, loses nobody.
        return !team || std::ranges::any_of(playerIds, [&](const QString& id) { return !team->GetPlayerById(id); });
    };
    return std::erase_if(offers, [&](const TradeOffer& offer) {
        return hasLost(offer.proposingTeamId, offer.listProposingTeamPlayersId) || hasLost(offer.secondTeamId, offer.listWantedPlayersId);
    }) > 0;
}
