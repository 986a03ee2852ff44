/*
 * Lets the user put together a swap with one other club and judges it after each change. Handlers
 * alter given, wanted or secondTeam and then call UpdateUi, which describes both sides, looks for
 * an obstacle and, if there is none, asks what the other club is missing. Players arrive through
 * OnNavigateTo, from the picker or from an offer, or from the list of those found by asking
 * around, and in each case AddPlayer decides whether they may join. OnValidateClick carries out
 * the swap on the strength of the last verdict.
 */
#include "TradesScreen.h"
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SharedList.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"
#include "TradeUiHelper.h"
#include "Trader.h"
#include "VoEngine.h"

using NumberExtensions::ToMoney;

namespace {

constexpr int CHANCE_OF_RUMOR = 15;                     // in percent, whenever somebody is picked

}

void TradesScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Asked only on a fresh arrival, not when the user comes back from a picker or a player. The
    // first obstacle in this order is the one told.
    if (!fromBack) {
        const char* obstacle = !season->SeasonConfig->AreTradesOpen ? "scenarios_trade_not_allowed"
                               : HasGameInProgress()                ? "trade_error_game_progress"
                               : !season->AreTradesOpen()           ? "trades_closed"
                                                                    : nullptr;
        if (obstacle) {
            ToastWithTranslation(obstacle);
            return Finish();
        }
    }
    // Some partner must be set before anything below, since AddPlayer and UpdateUi dereference it.
    // The first club that is not the user's serves until another is chosen.
    if (!secondTeam)
        for (auto& team : season->GetListTeams())
            if (team != coachTeam && !secondTeam) secondTeam = team;
    // The answer of the player picker that OnAddPlayerClick opens. A team or player who can't be
    // found is passed over.
    if (const auto* picked = std::any_cast<LineupResultArgs>(&args))
        if (const auto team = season->GetTeamById(picked->TeamId))
            if (const auto player = team->GetPlayerById(picked->PlayerId)) {
                AddPlayer(*team, player);
                if (RandomExtension::RollD100() <= CHANCE_OF_RUMOR) DataContainer::Instance().GetPersonaEngine().AddTradeRumorMessage(*player, *coachTeam, *secondTeam);
            }
    if (const auto* offered = std::any_cast<TradeOfferArgs>(&args)) {
        const TradeOffer& offer = offered->TradeOffer;
        const bool isTheirs = offer.secondTeamId == coachTeam->Id;
        // Remembered only if the bid was made to the user's club. IsTheirOffer later compares the
        // swap with it, and any other offer clears it.
        tradeOffer = isTheirs ? std::optional(offer) : std::nullopt;
        // The proposing club gives its own listed players and the second club gives the wanted
        // ones. AddPlayer sorts them into given or wanted by club, so this works whichever of the
        // two is the user's.
        for (auto& id : {offer.proposingTeamId, offer.secondTeamId})
            if (const auto team = season->GetTeamById(id))
                for (auto& playerId : id == offer.proposingTeamId ? offer.listProposingTeamPlayersId : offer.listWantedPlayersId)
                    if (const auto player = team->GetPlayerById(playerId)) AddPlayer(*team, player);
    }
    UpdateUi();
}

void TradesScreen::AddPlayer(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) {
    const bool isOwn = team.Id == coachTeam->Id;
    // A player of a third club makes that club the partner. This comes before he is added, because
    // the change empties the wanted side.
    if (!isOwn && team.Id != secondTeam->Id) ChangeSecondTeam(season->GetTeamById(team.Id));
    PlayerList& players = (isOwn ? given : wanted).Players;
    if (!Trader::IsForTrade(*player)) ToastWithTranslation("neverending_trade_jack_error");
    else if (player->IsInjured()) ToastWithTranslation("trade_injured");
    else if (players.size() < MAX_PLAYERS && !Contains(players, *player)) players.push_back(player);
}

// What was wanted belonged to the former partner and has to go. The user's own gift stays.
// Choosing the same club again empties the wanted side too.
void TradesScreen::ChangeSecondTeam(const std::shared_ptr<SportsTeam>& team) {
    secondTeam = team;
    wanted = {};
}

void TradesScreen::OpenTeamPicker() {
    auto teams = season->GetListTeams();
    std::erase(teams, coachTeam);
    const auto team = co_await teamPicker.Show(teams, false);
    // Without a choice the swap stays as it was.
    if (!team) co_return;
    ChangeSecondTeam(team);
    UpdateUi();
}

void TradesScreen::OnAddPlayerClick(bool isOwn) {
    NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = (isOwn ? coachTeam : secondTeam)->Id, .IsPlayerPicker = true});
}

void TradesScreen::OnRemovePlayer(const QString& playerId) {
    // Searches both sides, so the caller need not say whose player it is.
    for (auto* gift : {&given, &wanted}) std::erase_if(gift->Players, [&](auto& player) { return player->Id == playerId; });
    UpdateUi();
}

void TradesScreen::OnPlayerClick(const QString& playerId) {
    if (const auto team = season->GetPlayerTeamById(playerId)) SeePlayerDetails(team.get(), team->GetPlayerById(playerId).get(), false);
}

void TradesScreen::OnPickClick(bool isOwn, int pick) {
    auto& picks = (isOwn ? given : wanted).Picks;
    // The view sends a position in the club's list of picks, but the gift stores the round found
    // there. If erasing removes nothing, the round was not yet given and is added.
    const int round = season->GetPicks(isOwn ? *coachTeam : *secondTeam).at(pick);
    if (std::erase(picks, round) == 0) picks.push_back(round);
    UpdateUi();
}

// Returns the first reason why the swap can't be made, or an empty text if there is none. Money
// comes first, then picks, then rosters, and within each the user's club before the other.
QString TradesScreen::FindObstacle() const {
    // Gives by how much a payroll would exceed the club's money, this year and next. A payroll of
    // 105 against money of 100 gives 5, an obstacle, while 0 or less is fine.
    const auto tooMuch = [](const SportsTeam& team, const PlayerList& received, const PlayerList& sent) {
        const auto [now, next] = Trader::getTeamPayrollWithTrade(team, received, sent);
        return std::pair(now - team.TeamMoney(), next - team.TeamMoney());
    };
    const auto [ownNow, ownNext] = tooMuch(*coachTeam, wanted.Players, given.Players);
    if (ownNow > 0) return GetString("trade_error_money_coach_team", ToMoney(ownNow));
    if (ownNext > 0) return GetString("trade_error_money_coach_team_next_year", ToMoney(ownNext));
    // What the user gives is what the other club receives, so the lists change places.
    const auto [otherNow, otherNext] = tooMuch(*secondTeam, given.Players, wanted.Players);
    if (otherNow > 0) return GetString("trade_error_money_second_team", secondTeam->City, ToMoney(otherNow));
    if (otherNext > 0) return GetString("trade_error_money_second_team_next_year", secondTeam->City, ToMoney(otherNext));
    const int sent = int(given.Picks.size()), received = int(wanted.Picks.size());
    // Both counts are seen from the user's side and therefore swapped for the other club.
    const auto crowded = !season->HasRoomForPicks(*coachTeam, received, sent) ? coachTeam : !season->HasRoomForPicks(*secondTeam, sent, received) ? secondTeam : nullptr;
    if (crowded) return GetString("swap_error_picks", crowded->City, season->Rules().MostPicks);
    const bool isPlayable = coachTeam->CanTrade(given.Players, wanted.Players) && secondTeam->CanTrade(wanted.Players, given.Players);
    return isPlayable ? "" : GetString("swap_error_roster");
}

// What they would lose, where nothing else stands in the way: they accept at 0 or less.
int TradesScreen::FindMissing() const {
    // Their own bid counts as accepted without being valued. FindObstacle has been asked before,
    // so money, picks and rosters still have to fit.
    if (IsTheirOffer()) return 0;
    return Trader::IsTradeAcceptableForSecondTeam(season->Rules(), given.Players, wanted.Players, season->GetTradeBlock(secondTeam->Id), given.Picks, wanted.Picks,
                                                  season->GetDraftPosition(*coachTeam), season->GetDraftPosition(*secondTeam));
}

// They stand by their own offer, whatever they would say to the same one from the user.
bool TradesScreen::IsTheirOffer() const {
    // Equal length and each id found means the same players in any order. That suffices because
    // AddPlayer lets nobody in twice.
    const auto isExactly = [](const PlayerList& players, const std::vector<QString>& ids) {
        return players.size() == ids.size() && std::ranges::all_of(players, [&](auto& player) { return std::ranges::count(ids, player->Id) > 0; });
    };
    // Any pick added on either side makes it a different deal, which is then valued like the
    // user's own.
    return tradeOffer && tradeOffer->proposingTeamId == secondTeam->Id && given.Picks.empty() && wanted.Picks.empty() &&
           isExactly(given.Players, tradeOffer->listWantedPlayersId) && isExactly(wanted.Players, tradeOffer->listProposingTeamPlayersId);
}

SwapSide TradesScreen::Describe(const SportsTeam& team, const Gift& gift) const {
    SwapSide side{.club = TeamUiUtils::GetClub(team), .title = GetString("swap_gives", team.City), .money = GetString("swap_money", ToMoney(team.moneyForFreeAgents())), .canAdd = gift.Players.size() < MAX_PLAYERS};
    for (auto& player : gift.Players) side.players << QVariant::fromValue(MarketPlayerRow(*player, team));
    for (const int round : season->GetPicks(team)) {
        // Both lists grow together, so areGiven tells about the pick at the same position. That
        // position is also what OnPickClick expects.
        side.picks << GetStringArray("swap_picks").value(round);
        side.areGiven << (std::ranges::count(gift.Picks, round) > 0);
    }
    return side;
}

// Works everything out again from given, wanted and secondTeam, so each change to them has to end
// here. Otherwise the view and OnValidateClick would rely on an old verdict.
void TradesScreen::UpdateUi() {
    own = Describe(*coachTeam, given), other = Describe(*secondTeam, wanted);
    const auto isEmpty = [](const Gift& gift) { return gift.Players.empty() && gift.Picks.empty(); };
    isSwap = !isEmpty(given) && !isEmpty(wanted);
    // Reset first, because an incomplete or blocked swap never reaches the valuation below.
    isAcceptable = canMakeItWork = false;
    interest = 0;
    canAskAround = given.Players.size() == 1 && wanted.Players.empty() && wanted.Picks.empty();
    // The names found are for one offered player with nothing asked in return, and mean nothing
    // once the swap looks different.
    if (!canAskAround) found.Set({});

    feedback = isSwap ? FindObstacle() : GetString("swap_choose");
    // An empty text means that the swap is complete and nothing stands in its way. Only then is
    // the other club asked.
    if (feedback.isEmpty()) {
        const int missing = FindMissing();
        isAcceptable = missing <= 0;
        // If 30 is missing the interest is 70. The clamp keeps it at 100 when they gain, as with
        // -20, and at 0 when more than 100 is missing.
        interest = std::clamp(100 - missing, 0, 100);
        feedback = isAcceptable ? GetString("trade_feedback_okay") : TradeUiHelper::DescribeRefusal(*secondTeam, missing, given.Players);
    }
    // Also true while the user gives nothing yet or an obstacle exists, as other players may solve
    // either.
    canMakeItWork = !isAcceptable && !wanted.Players.empty() && wanted.Picks.empty();
    emit Changed();
}

// Somebody more, or else the cheapest whom they take alone: clubs without money to spare pay no two for one. Nobody is told how to get a star.
void TradesScreen::OnMakeItWorkClick() {
    const PlayerList before = given.Players;
    // Tries a list by really putting it into given, since FindObstacle and FindMissing read it
    // from there. The list that works stays in place. Picks already given count in each try.
    const auto works = [&](const PlayerList& players) {
        given.Players = players;
        return !players.empty() && players.size() <= MAX_PLAYERS && FindObstacle().isEmpty() && FindMissing() <= 0;
    };
    const auto isStar = [](auto& player) { return player->GetPlayerRating() >= Trader::MAX_RATING_FOR_MAKE_IT_WORK_TRADE; };
    // Left empty for a star, so the search for a single player below has nobody to try. This local
    // list hides the member of the same name.
    PlayerList own = std::ranges::any_of(wanted.Players, isStar) ? PlayerList() : coachTeam->GetListAllPlayers();
    std::erase_if(own, [](auto& player) { return player->IsInjured() || !Trader::IsForTrade(*player); });
    // Lowest rating first, so that any_of stops at the least player who is enough. If those rated
    // 60, 65 and 71 are tried and 65 works, 71 is never asked about.
    std::ranges::stable_sort(own, {}, [](auto& player) { return player->GetPlayerRating(); });

    // The suggestion that builds on the present gift goes first. Single players, who would replace
    // that gift, are tried only if it fails.
    const bool isFound = works(Trader::MakeItWork(season->Rules(), *coachTeam, before, wanted.Players, season->GetTradeBlock(secondTeam->Id))) ||
                         std::ranges::any_of(own, [&](auto& player) { return works({player}); });
    if (!isFound) {
        // The last failed try is still in given and must be undone.
        given.Players = before;
        return ToastWithTranslation("trade_make_it_work_error");
    }
    UpdateUi();
}

void TradesScreen::OnAskAroundClick() {
    std::vector<MarketPlayerRow> rows;
    // Needs a player in given, which holds while canAskAround is true.
    for (auto& player : Trader::TradeAroundGivenPlayer(*season, *coachTeam, given.Players.at(0)))
        rows.push_back({*player, *season->GetPlayerTeamById(player->Id)});
    if (rows.empty()) ToastWithTranslation("swap_nobody");
    // Set even when nobody was found, so that names from an earlier question disappear.
    found.Set(std::move(rows));
}

void TradesScreen::OnFoundClick(const QString& playerId) {
    // AddPlayer makes his club the partner if it was another. Once he is wanted, UpdateUi clears
    // the list of those found.
    if (const auto team = season->GetPlayerTeamById(playerId)) AddPlayer(*team, team->GetPlayerById(playerId));
    UpdateUi();
}

void TradesScreen::OnValidateClick() {
    // Uses the verdict of the last UpdateUi instead of valuing the swap again.
    if (!isAcceptable) return;
    const bool isMade = VoEngine::MakeTrade(*season, *coachTeam, *secondTeam,
                                            {.Given = given.Players, .Received = wanted.Players, .GivenPicks = given.Picks, .ReceivedPicks = wanted.Picks});
    // On failure the screen stays open with the swap as it was.
    if (!isMade) return ToastWithTranslation("trade_failed");
    SendEvent("EVENT_TRADE_SUCCESS");
    ToastWithTranslation("trade_success");
    Finish();
}
