/*
 * Lets players answer the offers clubs have made them. ManageContractOffers walks all squads and
 * then the free agents, and ConsiderContract ends each case in one of five ways: he hesitates,
 * drops an offer that can't be paid, refuses all, waits for a higher bid, or signs through
 * PlayerAcceptsContract. What isn't settled stays in ListOfferedContract for the next day.
 */
#include "GameConsts.h"
#include "IPostmanEngine.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeam.h"

// Every player with offers on the table decides. One may leave the list that is walked; who slips past decides tomorrow.
void Season::ManageContractOffers(const LeagueServices& services) {
    TeamList owners = GetListTeams();
    // The free agents come last, so one who signs joins a club that has already been walked today.
    owners.push_back(GetFreeAgentsTeam());
    for (auto& owner : owners) {
        auto players = owner->GetListAllPlayers();
        for (std::size_t i = 0; i < players.size(); ++i) {
            if (players[i]->ListOfferedContract.empty()) continue;
            ConsiderContract(players[i], *owner, services);
            players = owner->GetListAllPlayers();
        }
    }
}

// The more offers, the harder the choice. In the last days of the summer, and in the season, there is no time for that.
bool Season::IsUndecided(const SportsPlayer& player) const {
    // Three offers give 3 * 5 = 15, and a roll of up to 15 leaves him undecided; MostDoubt is the
    // ceiling, however many offers there are.
    constexpr int DOUBT_PER_OFFER = 5;
    const bool hasTime = OffseasonDay >= GameConsts::OFFSEASON_FREE_AGENCY_DAY && OffseasonDay <= Rules().LastDayOfDoubt;
    if (!hasTime || Rules().MostDoubt == 0) return false;
    return RandomExtension::RollD100() <= std::min(DOUBT_PER_OFFER * int(player.ListOfferedContract.size()), Rules().MostDoubt);
}

// Needs at least one offer on the table, which ManageContractOffers checks: the refusal below
// reads the first one.
void Season::ConsiderContract(const std::shared_ptr<SportsPlayer>& player, SportsTeam& owner, const LeagueServices& services) {
    constexpr double DUST = 1e-6;           // a payroll is the sum of many salaries, and all that is left may be offered
    if (IsUndecided(*player)) return;
    const bool isFreeAgent = owner.IsFreeAgentsTeam();
    const auto best = player->EvaluateListOffers(isFreeAgent, IsOffseason, *SeasonConfig);
    const auto offers = player->ListOfferedContract;
    const auto& bidding = SeasonConfig->IsRegularDifficulty() ? Rules().RegularBidding : Rules().HardBidding;
    // With a trade price of 10 and a From of 5, a best offer of 12 opens the bidding, while 20 is
    // signed at once, as it is no longer below 2 * 10.
    const bool isNegotiating = best && !player->CurrentContract && best->money > bidding.From && best->money < 2 * player->GetPlayerPriceForTrade() &&
                               offers.size() >= 2 && OffseasonDay <= Rules().LastBiddingDay;

    // A club that has spent its money meanwhile is out, and the player chooses again tomorrow: nobody has been refused yet.
    const auto bidder = best ? GetTeamById(best->teamId) : nullptr;
    // Where extensions needn't fit, the budget is set to the offer itself, so that the test below
    // passes.
    const double budget = !bidder ? 0 : !best->isExtension ? bidder->moneyForFreeAgents() : Rules().MustExtensionsFit ? bidder->moneyForExtension() : best->money;
    const bool canPay = bidder && best->money <= budget + DUST;
    if (best && !isNegotiating && !canPay) {
        if (bidder)
            Logger::Log(QString("%1 had a contract from %2 for %3 but it was more than their budget of %4")
                            .arg(player->Name, bidder->City).arg(best->money).arg(budget));
        // Only this offer goes. The others stay and are weighed again without it.
        std::erase(player->ListOfferedContract, best);
        if (bidder && bidder->Id == services.PlayerTeamId && !SeasonConfig->IsMyFranchisePlayerMode) services.Postman.SendUnpaidOfferMessage(*player, *bidder, *best);
        return;
    }

    const auto playerTeam = GetTeamById(services.PlayerTeamId);
    // A negotiation also refuses the user's lower offer, since only the best one is kept below.
    if (playerTeam && !SeasonConfig->IsMyFranchisePlayerMode)
        for (auto& offer : offers)
            if (offer != best && offer->teamId == playerTeam->Id) {
                services.Postman.SendContractOfferRefusal(*player, owner.Id, *playerTeam, *offer, best.get(), bidder.get(), isNegotiating);
                OnContractDecided(*player, false);
            }

    if (!best) {
        Logger::Log(QString("%1 has refused %2 offers").arg(player->Name).arg(offers.size()));
        if (offers[0]->isExtension) player->addOrRemoveMorale(-SportsPlayer::MORALE_LOST_BY_REFUSAL);
        player->ListOfferedContract.clear();
    } else if (isNegotiating) {
        // The best offer now stands alone. Unless somebody bids again, the next decision finds
        // fewer than two offers, and so no more negotiating. With a best of 12 and a Raise of 2, a
        // newcomer is asked for 14.
        player->ListOfferedContract = {best};
        player->MinAskedPriceForContract = best->money + bidding.Raise;
    } else PlayerAcceptsContract(player, owner, best, services);
}

void Season::PlayerAcceptsContract(const std::shared_ptr<SportsPlayer>& player, SportsTeam& owner, const std::shared_ptr<SportsContract>& offer,
                                   const LeagueServices& services) {
    const auto team = GetTeamById(offer->teamId);
    // Whatever length was offered is overwritten, and this must come before the contract is
    // accepted.
    if (IsCollegeMode()) offer->duration = offer->remainingDuration = GetYearsForContract(*player);
    player->AcceptContract(offer, !offer->isExtension);
    if (!offer->isExtension) {
        team->AddNewPlayer(player, false);
        GetFreeAgentsTeam()->RemovePlayerById(player->Id);
    }
    if (team->Id == services.PlayerTeamId) OnContractDecided(*player, true);
    const bool concernsUser = owner.Id == services.PlayerTeamId || team->Id == services.PlayerTeamId;
    if (concernsUser && !SeasonConfig->IsMyFranchisePlayerMode)
        services.Postman.SendContractOfferAcceptation(*player, owner.Id, *team, *offer);
}
