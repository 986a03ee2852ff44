#pragma once
#include "SportsTeam.h"

// How clubs run by the computer shop among the free agents: where they look, what they spend, whom they pick.
namespace FreeAgentFinder {

struct Offer {
    std::shared_ptr<SportsPlayer> Player;       // none: no offer
    std::shared_ptr<SportsContract> Contract;
};

void SearchForPotentialFreeAgents(SportsTeam& team, const std::vector<std::shared_ptr<SportsPlayer>>& players, int offseasonDay,
                                  bool isLookingForBigFish);
Offer GetPlayerForOffer(const SportsTeam& team, const std::vector<std::shared_ptr<SportsPlayer>>& players,
                        const SportsTeam::Need& need, double money, bool canGoWithMaxBudget, double overrideMaxBudgetForPosition);
}
