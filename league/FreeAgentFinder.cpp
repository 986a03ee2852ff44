/*
 * Turns the needs of a club into contract offers to free agents. The search goes through the
 * positions from the most needed down; for each, GetPlayerForOffer sets a budget, picks a player
 * below it and works out money and years. Every offer is taken off the money before the next
 * position, so all of them together stay within what the club had. An offer is only added to the
 * player's list here; nobody signs.
 */
#include "FreeAgentFinder.h"
#include "GameConsts.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Sport.h"

namespace {

constexpr int MAX_OFFERS = 3;

// What a club spends on one position; none: nothing.
double PositionBudget(const SportsTeam& team, double weight, double money, bool canGoWithMaxBudget, double override) {
    // Comes before the other rules, so neither the late offseason nor an override changes the
    // budget of these clubs.
    if (team.EconomyStrategy == SportsTeam::ECONOMY_STRATEGY_RESTRICTIVE || team.EconomyStrategy == SportsTeam::ECONOMY_STRATEGY_VERY_RESTRICTIVE)
        return team.GetHighestSalary();
    if (canGoWithMaxBudget) return money;
    // The share grows with the need: of 40, a weight of 1.5 gives 20, 1.1 gives the least share of
    // 0.2, which is 8, and 2 or more gives all.
    return override > 0 ? override : std::floor(money * std::clamp(weight - 1, 0.2, 1.0));
}

// One of the best he can pay, not always the very best.
std::shared_ptr<SportsPlayer> PickPlayer(std::vector<std::shared_ptr<SportsPlayer>> players, double budget, double money) {
    std::erase_if(players, [&](auto& player) {
        const double price = player->GetPlayerPriceForTrade();
        // The last limit matters where the budget isn't drawn from the money, as with restrictive
        // clubs or an override.
        return price >= budget || player->MinAskedPriceForContract >= budget || price >= 1.2 * money;
    });
    if (players.empty()) return nullptr;
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    // Never more choices than players, so the index stays valid.
    const int choices = std::min(int(players.size()), budget >= 20 ? 3 : 4);
    return players[RandomExtension::NextInt(0, choices - 1)];
}

double OfferedMoney(const SportsTeam& team, const SportsPlayer& player, double weight, double budget) {
    double eagerness = weight > 1.5 && weight < 2.0 ? 0.9 : weight >= 2.1 ? 1.2 : 1.0;
    if (player.MinAskedPriceForContract > 0) eagerness = eagerness < 1 ? 1.0 : 1.1;

    const double base = std::min<double>(player.GetPlayerPriceForTrade(), eagerness * budget);
    // He is offered more than he asks. With a price of 28, an asked price of 27, a budget of 30
    // and eagerness 1.1, base is 28 and the offer 27 + 1 + 2.8 = 30.8.
    double offer = std::max(player.MinAskedPriceForContract + 1 + std::abs(0.1 * int(base)), base);
    offer = Sport::Current().AdjustOfferPrice(team, player, offer);
    if (team.EconomyStrategy == SportsTeam::ECONOMY_STRATEGY_NEGOTIATE) offer *= 0.9;
    // The salary limit comes last, so that no adjustment above can break it.
    return NumberExtensions::RoundHalfToEven(std::min(offer, team.GetHighestSalary()));
}

// Careful clubs and those that rebuild don't tie themselves to old players.
int OfferedYears(const SportsTeam& team, const SportsPlayer& player) {
    const int strategy = team.EconomyStrategy;
    int years = player.GetYearsWantedForContract();
    if (strategy == SportsTeam::ECONOMY_STRATEGY_VERY_RESTRICTIVE || strategy == SportsTeam::ECONOMY_STRATEGY_SABERMETRICS ||
        team.EconomyIsRebuilding)
        years = std::min(years, 3);
    if (team.EconomyIsRebuilding) {
        // Works on years already cut to 3: a man of 31 who wants 5 gets 3 first and then 2.
        if (years >= 3 && player.Age >= 30) years = 2;
        else if (years >= 2 && player.Age >= 35) years = 1;
    }
    if (strategy == SportsTeam::ECONOMY_STRATEGY_NO_LONG_CONTRACT) years = std::min(years, 2);
    if (strategy == SportsTeam::ECONOMY_STRATEGY_RESTRICTIVE) years = std::min(years, 3);
    return years;
}

}

void FreeAgentFinder::SearchForPotentialFreeAgents(SportsTeam& team, const std::vector<std::shared_ptr<SportsPlayer>>& players,
                                                   int offseasonDay, bool isLookingForBigFish) {
    // The sport may do the whole search itself; true means there is nothing left to do here.
    if (Sport::Current().SearchForFreeAgents(team, players, offseasonDay, isLookingForBigFish)) return;

    double money = team.moneyForFreeAgents();
    if (money <= 0) return;
    auto needs = team.listTeamNeeds();
    std::ranges::stable_sort(needs, std::greater(), &SportsTeam::Need::second);

    int offers = 0;
    for (auto& need : needs) {
        // The needs are sorted, so the first without weight ends the search.
        if (need.second <= 0 || offers == MAX_OFFERS) return;
        std::vector<std::shared_ptr<SportsPlayer>> candidates;
        std::ranges::copy_if(players, std::back_inserter(candidates), [&](auto& player) { return player->IsPlayingAtPosition(need.first); });
        // After that day a position may take all the money; -1 stands for no override.
        const Offer offer = GetPlayerForOffer(team, candidates, need, money, offseasonDay > GameConsts::OFFSEASON_DAY_BEFORE_MAX_BUDGET, -1);
        // A position without an offer doesn't use up one of the three.
        if (!offer.Player) continue;
        offer.Player->ListOfferedContract.push_back(offer.Contract);
        money -= offer.Contract->money;
        ++offers;
    }
}

FreeAgentFinder::Offer FreeAgentFinder::GetPlayerForOffer(const SportsTeam& team, const std::vector<std::shared_ptr<SportsPlayer>>& players,
                                                          const SportsTeam::Need& need, double money, bool canGoWithMaxBudget,
                                                          double overrideMaxBudgetForPosition) {
    const double budget = PositionBudget(team, need.second, money, canGoWithMaxBudget, overrideMaxBudgetForPosition);
    const auto player = budget > 0 ? PickPlayer(players, budget, money) : nullptr;
    if (!player || player->hasAlreadyReceivedOfferFromTeam(team.Id)) return {};

    const double offer = OfferedMoney(team, *player, need.second, budget);
    // Needed because eagerness, the asked price or a budget from the highest salary can lift the
    // offer above the money left.
    if (offer > money) return {};
    return {player, std::make_shared<SportsContract>(OfferedYears(team, *player), offer, false, false, team.Id, team.Popularity())};
}
