/*
 * Finds, completes and carries out swaps of players between clubs. GenerateTradeOffersBetweenTeams
 * shuffles the clubs and lets FindSwap look for one player against another; the offers hold ids,
 * which AcceptTrade looks up again before it moves anybody. MakeItWork adds players to an offer
 * until the other side agrees, and TradeAroundGivenPlayer lists whom a given player could fetch.
 * ValidateTrade carries out a deal with its picks. Both executing methods check first and then
 * change the rosters through MovePlayer.
 */
#include "ChroniclerEngine.h"
#include "LeagueRules.h"
#include "ListExtensions.h"
#include "Logger.h"
#include "Season.h"
#include "SharedList.h"
#include "SportsTeam.h"
#include "TradeOffer.h"
#include "Trader.h"

// Clubs that swap players, and what it takes to have one.

namespace {

using Trader::PlayerList;

template <class Value> int Sum(const PlayerList& players, const Value& value) {
    int sum = 0;
    for (auto& player : players) sum += value(*player);
    return sum;
}

int Rating(const SportsPlayer& player) { return player.GetPlayerRating(); }

PlayerList SortedByRating(PlayerList players) {
    std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
    return players;
}

// Callers read zero or less as a yes from the club that gives up the wanted players.
int Verdict(const LeagueRules& rules, const PlayerList& offered, const PlayerList& wanted, const std::vector<QString>& tradeBlock) {
    return Trader::IsTradeAcceptableForSecondTeam(rules, offered, wanted, tradeBlock, {}, {}, -1, -1);
}

bool PlaysAtOneOf(const SportsPlayer& player, const std::vector<QString>& positions) {
    return std::ranges::any_of(positions, [&](auto& position) { return player.IsPlayingAtPosition(position); });
}

// A need equal to RealNeed doesn't count; it must be greater.
std::vector<QString> RealNeeds(const LeagueRules& rules, const SportsTeam& team) {
    auto needs = team.listTeamNeeds();
    std::erase_if(needs, [&](auto& need) { return need.second <= rules.RealNeed; });
    std::vector<QString> positions;
    for (auto& need : needs) positions.push_back(need.first);
    return positions;
}

// Goes through the roster, not the ids: an id the club no longer has yields nothing, so the result
// may be shorter or empty.
PlayerList PlayersWithIds(const SportsTeam& team, const std::vector<QString>& ids) {
    PlayerList players = team.GetListAllPlayers();
    std::erase_if(players, [&](auto& player) { return !std::ranges::count(ids, player->Id); });
    return players;
}

// Everybody but the only man for a place.
PlayerList ListSparePlayers(const SportsTeam& team) {
    const PlayerList players = team.GetListAllPlayers();
    PlayerList spare;
    for (auto& need : team.listTeamNeeds()) {
        const auto plays = [&](auto& player) { return player->IsPlayingAtPosition(need.first); };
        // Whoever plays several such places is listed several times. The callers bear it, as they
        // look for one man and don't count.
        if (std::ranges::count_if(players, plays) > 1) std::ranges::copy_if(players, std::back_inserter(spare), plays);
    }
    return spare;
}

// The best man the partner has where the club is weak, for somebody the partner needs more than others and the club doesn't.
// A coach who has said whom he would sell is asked for nobody else.
std::optional<TradeOffer> FindSwap(const SportsTeam& team, const SportsTeam& partner, const std::vector<QString>& needed, const std::vector<QString>& forSale) {
    PlayerList wanted = forSale.empty() ? ListSparePlayers(partner) : PlayersWithIds(partner, forSale);
    // The rating limit holds where no block was given; a man whom his coach has put up for sale
    // may be above it. Either way he must play where the club is weak.
    std::erase_if(wanted, [&](auto& player) {
        return !Trader::IsForTrade(*player) || (forSale.empty() && player->GetPlayerRating() >= Trader::MAX_RATING_FOR_TRADE) || !PlaysAtOneOf(*player, needed);
    });
    if (wanted.empty()) return {};
    const auto target = SortedByRating(wanted)[0];

    // The man given must be close to the target: ratings of 80 and 84 are 4 apart, which passes a
    // limit of 5 but not one of 4.
    const auto isOffered = [&](const SportsPlayer& player) {
        const int rating = player.GetPlayerRating();
        return Trader::IsForTrade(player) && rating < Trader::MAX_RATING_FOR_TRADE && std::abs(rating - target->GetPlayerRating()) < Trader::MAX_DIFF_RATING_FOR_TRADE &&
               !PlaysAtOneOf(player, needed);
    };
    auto partnersNeeds = partner.listTeamNeeds();
    std::ranges::stable_sort(partnersNeeds, std::greater(), &SportsTeam::Need::second);
    const auto players = ListSparePlayers(team);
    for (auto& need : partnersNeeds) {
        // The first spare man who fits the need is put to the money and roster test. If he fails,
        // the search goes on with the next need, not the next man.
        const auto offered = std::ranges::find_if(players, [&](auto& player) { return player->IsPlayingAtPosition(need.first) && isOffered(*player); });
        if (offered == players.end() || !Trader::IsTradeAcceptableWithMoneyAndRoster(team, partner, {target}, {*offered})) continue;
        Logger::Log(QString("Trade offer generated between %1 and %2 sending %3 against %4")
                        .arg(team.City, partner.City, (*offered)->Name, target->Name));
        return TradeOffer(team.Id, partner.Id, {(*offered)->Id}, {target->Id}, false, false);
    }
    return {};
}

// The caller's list must hold its own pointer to the player, which keeps him alive between leaving
// and arriving.
void MovePlayer(const std::shared_ptr<SportsPlayer>& player, SportsTeam& from, SportsTeam& to, bool organizesLineup) {
    player->ListOfferedContract.clear();
    from.RemovePlayerById(player->Id);
    to.AddNewPlayer(player, organizesLineup);
}

}

// Everybody asks the user first, who hears no more than three; the others turn to each other. Whoever has found a swap looks for no second one.
std::vector<TradeOffer> Trader::GenerateTradeOffersBetweenTeams(const Season& season, const QString& playerTeamId) {
    constexpr int MOST_FOR_USER = 3, FEWEST_SWAPS = 5, MOST_SWAPS = 7;
    const auto& usersBlock = season.GetTradeBlock(playerTeamId);
    const auto isUsers = [&](auto& team) { return team->Id == playerTeamId; };
    auto proposing = season.GetListTeams();
    ListExtensions::Shuffle(proposing);
    // Copied after the shuffle; the partition then puts the user's club in front, so it is tried
    // first while the others keep their random order.
    auto partners = proposing;
    std::ranges::stable_partition(partners, isUsers);
    std::erase_if(proposing, isUsers);

    std::vector<TradeOffer> offers;
    int forUser = MOST_FOR_USER, swaps = RandomExtension::NextInt(FEWEST_SWAPS, MOST_SWAPS);
    for (auto& team : proposing) {
        // A club no longer among the partners has its swap already, so it gets no needs and is
        // skipped.
        const auto needed = std::ranges::count(partners, team) ? RealNeeds(season.Rules(), *team) : std::vector<QString>();
        if (needed.empty()) continue;
        for (auto& partner : partners) {
            // There are two budgets, and the reference makes the decrement below hit the right
            // one. At zero the loop still tries the remaining partners.
            int& left = isUsers(partner) ? forUser : swaps;
            const auto offer = partner == team || left == 0 ? std::nullopt : FindSwap(*team, *partner, needed, isUsers(partner) ? usersBlock : std::vector<QString>());
            if (!offer) continue;
            --left;
            offers.push_back(*offer);
            // Both clubs leave the market, except the user's, which may hear from others. Erasing
            // shifts the list the loop runs over, so the break must follow at once, and the
            // partner is matched by the offer's id, not by the reference into the list.
            std::erase_if(partners, [&](auto& other) { return other == team || (other->Id == offer->secondTeamId && !isUsers(other)); });
            break;
        }
    }
    return offers;
}

// Each club judges the deal from its own side: what it gives comes first, what it gets second.
bool Trader::IsTradeAcceptableWithMoneyAndRoster(const SportsTeam& firstTeam, const SportsTeam& secondTeam, const PlayerList& playersSentToFirst,
                                                 const PlayerList& playersSentToSecond) {
    return firstTeam.CanTrade(playersSentToSecond, playersSentToFirst) && secondTeam.CanTrade(playersSentToFirst, playersSentToSecond) &&
           IsTradeAcceptableRegardingTeamMoney(firstTeam, playersSentToSecond, playersSentToFirst) &&
           IsTradeAcceptableRegardingTeamMoney(secondTeam, playersSentToFirst, playersSentToSecond);
}

void Trader::AcceptTrade(const TradeOffer& offer, SportsTeam& firstTeam, SportsTeam& secondTeam) {
    // The ids are resolved against the present rosters, as players may have left since the offer;
    // with nobody found on one side the trade is off.
    const auto sent = PlayersWithIds(firstTeam, offer.listProposingTeamPlayersId), wanted = PlayersWithIds(secondTeam, offer.listWantedPlayersId);
    if (sent.empty() || wanted.empty()) return Logger::Log("Cancelling the trade!");
    if (!IsTradeAcceptableWithMoneyAndRoster(firstTeam, secondTeam, wanted, sent))
        return Logger::Log("Cancelling the trade! A team has not enough money!");
    // Lineups aren't touched during the moves; both clubs are arranged once, when their rosters
    // are complete.
    for (auto& player : sent) MovePlayer(player, firstTeam, secondTeam, false);
    for (auto& player : wanted) MovePlayer(player, secondTeam, firstTeam, false);
    for (auto* team : {&firstTeam, &secondTeam}) team->OrganizePositions();
    ChroniclerEngine::GetInstance().AddChronicle({.Type = Chronicle::Trade, .TeamId = firstTeam.Id, .Team2Id = secondTeam.Id});
}

// Returns the whole package, the players already offered included, with one or two more. An empty
// list means that no deal was found.
Trader::PlayerList Trader::MakeItWork(const LeagueRules& rules, const SportsTeam& coachTeam, const PlayerList& offeredPlayers, const PlayerList& wantedPlayers,
                                      const std::vector<QString>& secondTeamTradeBlock) {
    if (wantedPlayers.empty()) return {};
    const int key = SortedByRating(wantedPlayers)[0]->GetPlayerRating();
    if (key >= MAX_RATING_FOR_MAKE_IT_WORK_TRADE) return {};

    PlayerList result = offeredPlayers, candidates = coachTeam.GetListAllPlayers();
    std::erase_if(candidates, [&](auto& player) { return !Trader::IsForTrade(*player) || Contains(offeredPlayers, *player); });
    // Ascending, so the first match is the cheapest and the last candidate the best.
    std::ranges::stable_sort(candidates, {}, [](auto& player) { return player->GetPlayerRating(); });

    // Tests the package as it has grown so far, so a second addition is judged together with the
    // first.
    const auto canLeave = [&](const std::shared_ptr<SportsPlayer>& player) {
        PlayerList sent = result;
        sent.push_back(player);
        return coachTeam.CanTrade(sent, wantedPlayers);
    };

    // The cheapest player who does and whose place can be filled; none ends the search.
    const auto add = [&](const auto& isEnough) {
        const auto found = std::ranges::find_if(candidates, [&](auto& player) { return isEnough(*player) && canLeave(player); });
        if (found == candidates.end()) return false;
        result.push_back(*found);
        candidates.erase(found);
        return true;
    };

    // From 88 on the price is counted in trade ratings, for which it matters whether a wanted man
    // is on the block, and two men are added or none.
    if (key > 87) {
        const int gap = Sum(wantedPlayers, [&](const SportsPlayer& player) {
            return GetPlayerTradeRating(player, std::ranges::count(secondTeamTradeBlock, player.Id) > 0);
        }) - Sum(offeredPlayers, GetCoachPlayerTradeRating);
        if (candidates.empty()) return {};
        const int best = candidates.back()->GetPlayerRating();
        if (!add([&](const SportsPlayer& player) { return player.GetPlayerRating() == best; })) return {};
        // The second man covers what the first leaves: with a gap of 150 and a best of 85 he must
        // count more than 65.
        return add([&](const SportsPlayer& player) { return GetCoachPlayerTradeRating(player) > gap - best; }) ? result : PlayerList();
    }
    const auto isAccepted = [&] { return Verdict(rules, result, wantedPlayers, secondTeamTradeBlock) <= 0; };
    // One man better than the best wanted is tried first: for a key of 80, the cheapest rated 81
    // or more.
    if (!add([&](const SportsPlayer& player) { return player.GetPlayerRating() > key; })) return {};
    if (isAccepted()) return result;
    // Counted with the first addition: 80 and 78 wanted against an 81 leave 158 - 81 = 77, so the
    // second must have at least 78. Below zero any man who can leave will do, but the verdict
    // still decides.
    const int missing = Sum(wantedPlayers, Rating) - Sum(result, Rating);
    return add([&](const SportsPlayer& player) { return player.GetPlayerRating() > missing; }) && isAccepted() ? result : PlayerList();
}

Trader::PlayerList Trader::TradeAroundGivenPlayer(const Season& season, const SportsTeam& coachTeam, const std::shared_ptr<SportsPlayer>& player) {
    constexpr std::size_t MOST_FOUND = 5;
    const auto isOffered = [&](const SportsPlayer& candidate) {
        const bool isNewcomer = candidate.CurrentContract && candidate.CurrentContract->IsRestrictedByFa;
        return candidate.GetPlayerRating() < MAX_RATING_FOR_MAKE_IT_WORK_TRADE && IsForTrade(candidate) && (season.Rules().AreNewcomersOffered || !isNewcomer);
    };
    PlayerList found;
    for (auto& team : season.GetListTeams()) {
        if (team->Id == coachTeam.Id) continue;
        for (auto& candidate : team->GetListAllPlayers())
            if (isOffered(*candidate) && Verdict(season.Rules(), {player}, {candidate}, season.GetTradeBlock(team->Id)) <= 0 &&
                IsTradeAcceptableWithMoneyAndRoster(coachTeam, *team, {candidate}, {player}))
                found.push_back(candidate);
    }
    found = SortedByRating(found);
    // The minimum matters: resizing three finds to five would append two null pointers.
    found.resize(std::min(found.size(), MOST_FOUND));
    return found;
}

// Carries the deal out and returns true; false comes back before anything has changed. It tests
// who owns the players, so a caller who wants money, roster or the other club's consent weighed
// must do that before.
bool Trader::ValidateTrade(const LeagueRules& rules, SportsTeam& coachTeam, SportsTeam& secondTeam, const PlayerList& coachTeamPlayers, const PlayerList& secondTeamPlayers,
                           const std::vector<int>& coachTeamPicks, const std::vector<int>& secondTeamPicks) {
    const auto hasAll = [](const SportsTeam& team, const PlayerList& players) {
        return std::ranges::all_of(players, [&](auto& player) { return team.HasPlayer(*player); });
    };
    if (!hasAll(coachTeam, coachTeamPlayers) || !hasAll(secondTeam, secondTeamPlayers)) return false;

    // Nobody likes to be traded, and his fans go with him.
    const auto trade = [&](const PlayerList& players, const std::vector<int>& picks, SportsTeam& from, SportsTeam& to) {
        for (auto& player : players) {
            // With bounds of 5 and 20, say, a popularity of 2 moves 5 fans and one of 60 moves 20;
            // one club loses what the other gains.
            const int fans = std::clamp(player->Popularity, rules.FewestFansTraded, rules.MostFansTraded);
            player->addOrRemoveMorale(-30);
            MovePlayer(player, from, to, true);
            from.AddPopularity(-fans);
            to.AddPopularity(fans);
        }
        for (const int round : picks) from.GivePick(round, to.Id);
    };
    trade(coachTeamPlayers, coachTeamPicks, coachTeam, secondTeam);
    trade(secondTeamPlayers, secondTeamPicks, secondTeam, coachTeam);
    ChroniclerEngine::GetInstance().AddChronicle({.Type = Chronicle::Trade, .TeamId = coachTeam.Id, .Team2Id = secondTeam.Id});
    secondTeam.OrganizePositions();
    return true;
}
