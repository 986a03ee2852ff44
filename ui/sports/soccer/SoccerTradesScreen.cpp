/*
 * Puts together a deal between the user's club and another, has it judged and carries it out.
 * Picks, bids and removals go through OnPlayerToAddSelected, which rewrites deal, and UpdateUi
 * derives the texts, the flags and the verdict from it. Confirming only starts a countdown:
 * runningDeal is not zero until MakeTrade settles the matter or OnUndoClick calls it off.
 * Meanwhile, and once isTradeMade is set, the handlers that edit the deal refuse to start.
 */
#include "SoccerTradesScreen.h"
#include "DataContainer.h"
#include "Delay.h"
#include "IPersonaEngine.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "SharedList.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerTrader.h"
#include "TeamUiUtils.h"
#include "TradeUiHelper.h"
#include "VoEngine.h"

#include <QCoreApplication>

using NumberExtensions::ToMoney;

namespace {

constexpr int CHANCE_OF_RUMOR = 15;                     // in percent, whenever somebody is picked
constexpr double LOWEST_PRICE = 1;

std::vector<MarketPlayerRow> RowsOf(const SoccerTeam::PlayerList& players, const SoccerTeam& team) {
    std::vector<MarketPlayerRow> rows;
    for (auto& player : players) rows.push_back({*player, team});
    return rows;
}

}

void SoccerTradesScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // Comes first, since everything below reads season and coachTeam from the base class.
    AbstractSoccerScreen::OnNavigateTo(args, fromBack);
    if (!fromBack && !CheckForTradePossibility()) return Finish(true);
    // Connected on the first arrival only; doing so after each visit to the picker would call
    // OnProgramEnds several times at the end.
    if (!fromBack) connect(qApp, &QCoreApplication::aboutToQuit, this, &SoccerTradesScreen::OnProgramEnds);
    // Until a club is chosen, the first one that is not the coach's stands on the other side, so
    // the rest of the code can use secondTeam without asking whether it is set.
    if (!secondTeam) secondTeam = *std::ranges::find_if(season->ListTeams, [&](auto& team) { return team != coachTeam; });
    // This form of any_cast gives null when the arguments are of another type, so a plain visit
    // passes both tests untouched.
    if (const auto* picked = std::any_cast<LineupResultArgs>(&args)) OnPlayerPicked(*picked);
    if (const auto* offered = std::any_cast<TradeOfferArgs>(&args)) FillTradeOfferFromArgs(offered->TradeOffer);
    UpdateUi();
}

bool SoccerTradesScreen::CheckForTradePossibility() {
    if (!season->SeasonConfig->AreTradesOpen) ToastWithTranslation("scenarios_trade_not_allowed");
    else if (HasGameInProgress()) ToastWithTranslation("trade_error_game_progress");
    else return true;
    return false;
}

void SoccerTradesScreen::FillTradeOfferFromArgs(const TradeOffer& offer) {
    const auto proposing = season->GetTeamById(offer.proposingTeamId), other = season->GetTeamById(offer.secondTeamId);
    if (!proposing || !other) return;
    tradeOffer = offer;
    // The bid may come from either side; secondTeam is whichever of the two is not the user's.
    secondTeam = proposing == coachTeam ? other : proposing;
    for (auto& id : offer.listProposingTeamPlayersId)
        if (const auto player = proposing->GetPlayerById(id)) OnPlayerToAddSelected(*proposing, player);
    for (auto& id : offer.listWantedPlayersId)
        if (const auto player = other->GetPlayerById(id)) OnPlayerToAddSelected(*other, player);
    // Has to follow the loops, since adding a player sets his own price. If he costs 4 and the bid
    // is 5, the deal holds 4 for a moment and then 5.
    if (offer.TransferMoney > 0) deal.secondTeamGivingMoney = offer.TransferMoney;
}

void SoccerTradesScreen::OnPlayerPicked(const LineupResultArgs& result) {
    const auto team = season->GetTeamById(result.TeamId);
    const auto player = team ? team->GetPlayerById(result.PlayerId) : nullptr;
    if (!player) return;
    // Somebody from a third club brings his club along. It must happen before he is added, because
    // the deal only knows him as a player of the second team.
    if (team != coachTeam && team != secondTeam) ChangeSecondTeam(team);

    if (!Trader::IsForTrade(*player)) ToastWithTranslation("neverending_trade_jack_error");
    else if (player->IsInjured()) ToastWithTranslation("trade_injured");
    else OnPlayerToAddSelected(*team, player);
    // Rolled after the verdict above and whatever it was, so even a player who was turned down can
    // start a rumour.
    if (RandomExtension::RollD100() <= CHANCE_OF_RUMOR)
        DataContainer::Instance().GetPersonaEngine().AddTradeRumorMessage(*player, *coachTeam, *secondTeam);
}

// One player at a time: whoever is picked takes the place of the one before.
void SoccerTradesScreen::OnPlayerToAddSelected(SoccerTeam& team, const std::shared_ptr<SoccerPlayer>& player) {
    // Cleared before the checks: picking somebody who is not for sale leaves the deal empty rather
    // than as it was.
    deal = {};
    // The side decides who pays. For the coach's own player the other club gives the money, for
    // one of theirs the coach does.
    if (&team == coachTeam.get()) {
        deal.listCoachTeamSelectedPlayers = {player};
        deal.secondTeamGivingMoney = player->GetTransferPrice();
    } else if (!team.IsForSale(*player, season->Rules())) {
        Toast(GetString("player_not_for_sale", team.City));
    } else {
        deal.listSecondTeamSelectedPlayers = {player};
        deal.coachTeamGivingMoney = player->GetTransferPrice();
    }
}

void SoccerTradesScreen::OpenPlayerPicker(const SoccerTeam& team) {
    // The player chosen there comes back through OnNavigateTo as LineupResultArgs.
    if (!isTradeMade && !IsMakingDeal()) NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = team.Id, .IsPlayerPicker = true});
}

void SoccerTradesScreen::OpenTeamPicker() {
    if (IsMakingDeal() || isTradeMade) co_return;
    auto teams = season->GetListTeams();
    std::erase(teams, coachTeam);
    const auto team = co_await teamPicker.Show(teams, true);
    // Asked again after the wait, because a deal may have been confirmed or made while the popup
    // was open. No team means that none was chosen.
    if (!team || IsMakingDeal() || isTradeMade) co_return;
    ChangeSecondTeam(std::dynamic_pointer_cast<SoccerTeam>(team));
    UpdateUi();
}

// Only what belonged to the former club goes. A player the coach is selling stays in the deal with
// his price, now offered to the new club. The callers refresh the page.
void SoccerTradesScreen::ChangeSecondTeam(const std::shared_ptr<SoccerTeam>& team) {
    secondTeam = team;
    deal.listSecondTeamSelectedPlayers.clear();
    deal.coachTeamGivingMoney = 0;
}

void SoccerTradesScreen::UpdateUi() {
    const auto budget = [](const SoccerTeam& team) {
        return GetString("trade_team_payroll", ToMoney(team.moneyForFreeAgents()), ToMoney(team.TransferMoney));
    };
    coachClub = TeamUiUtils::GetClub(*coachTeam), secondClub = TeamUiUtils::GetClub(*secondTeam);
    // Overwrites the name that GetClub filled in, so it has to come after it.
    coachClub.name = coachTeam->City, secondClub.name = secondTeam->City;
    coachBudget = budget(*coachTeam), secondBudget = budget(*secondTeam);
    coachTeamPlayers.Set(RowsOf(deal.listCoachTeamSelectedPlayers, *coachTeam));
    secondTeamPlayers.Set(RowsOf(deal.listSecondTeamSelectedPlayers, *secondTeam));
    // In a swap of one for one both sums are zero: it is no sale, the price stays empty and the
    // button merely says that they agree.
    isSale = deal.secondTeamGivingMoney > 0;
    const double money = isSale ? deal.secondTeamGivingMoney : deal.coachTeamGivingMoney;
    price = money > 0 ? ToMoney(money) : "";
    validateLabel = money == 0 ? GetString("trade_agree") : isSale ? GetString("trade_sell", price) : GetString("trade_buy", price);
    UpdateTradeNegociation();
    emit Changed();
}

void SoccerTradesScreen::UpdateTradeNegociation() {
    // Everything is reset first, so that each early return below leaves a deal that cannot be
    // confirmed.
    feedbackTitle = feedback = "";
    interest = NO_INTEREST;
    isAcceptable = canMakeItWork = canForce = false;
    if (deal.IsEmpty()) return;

    const bool canBePaid = coachTeam->TransferMoney >= deal.coachTeamGivingMoney && secondTeam->TransferMoney >= deal.secondTeamGivingMoney;
    // Worked out before the obstacles are looked for, so a forced trade may pass over wages and
    // the other club's opinion. The transfer money and the room in both rosters still count.
    canForce = season->SeasonConfig->IsGodMode && canBePaid && deal.HasRoomInRosters(*coachTeam, *secondTeam);
    feedback = deal.FindObstacle(*coachTeam, *secondTeam);
    if (!feedback.isEmpty()) return;

    feedbackTitle = GetString("trade_feedback_title_formatter", secondTeam->City);
    const int missing = SoccerTrader::IsTradeAcceptableForSecondTeam(season->Rules(), deal.listCoachTeamSelectedPlayers, deal.listSecondTeamSelectedPlayers,
                                                                     season->GetTradeBlock(secondTeam->Id), deal.coachTeamGivingMoney,
                                                                     deal.secondTeamGivingMoney, *secondTeam);
    // Anything from 1 upwards is what the offer still lacks in their eyes, unless it is their own
    // bid.
    isAcceptable = missing < 1 || IsTradeOfferFromAi();
    if (isAcceptable) {
        feedback = GetString("trade_feedback_okay");
        return;
    }
    feedback = TradeUiHelper::DescribeRefusal(*secondTeam, missing, CastList<SportsPlayer>(deal.listCoachTeamSelectedPlayers));
    // Missing 30 shows an interest of 70, and missing 140 shows 0 rather than a negative number
    // that could be taken for NO_INTEREST.
    interest = std::max(0, 100 - missing);
    // Without one of their players in the deal there is nothing to offer an exchange for.
    canMakeItWork = !deal.listSecondTeamSelectedPlayers.empty();
}

// They stand by their own bid, whatever they would say to the same one from the user.
bool SoccerTradesScreen::IsTradeOfferFromAi() const {
    const auto& given = deal.listCoachTeamSelectedPlayers;
    // Equal sizes and every given player among the wanted ones make the order irrelevant. The size
    // is needed because all_of is also true of an empty list. The sum must be exactly the one
    // offered: a bid of 5 edited to 6 is judged like any other.
    return tradeOffer && tradeOffer->proposingTeamId == secondTeam->Id && given.size() == tradeOffer->listWantedPlayersId.size() &&
           std::ranges::all_of(given, [&](auto& player) { return std::ranges::count(tradeOffer->listWantedPlayersId, player->Id) > 0; }) &&
           deal.coachTeamGivingMoney == 0 && deal.secondTeamGivingMoney == tradeOffer->TransferMoney;
}

void SoccerTradesScreen::OnPlayerClick(const QString& playerId) {
    const auto team = season->GetPlayerTeamById(playerId);
    if (team && !isTradeMade) SeePlayerDetails(team.get(), team->GetPlayerById(playerId).get(), false);
}

void SoccerTradesScreen::OnRemovePlayer(const QString& playerId) {
    if (IsMakingDeal() || isTradeMade) return;
    // Works from a copy, since each player added again clears deal. If A was to be swapped for B
    // and B is removed, A is added alone and becomes a sale at his price.
    const TransferDeal before = std::exchange(deal, {});    // who is left of a swap has his price again
    for (auto& player : before.listCoachTeamSelectedPlayers)
        if (player->Id != playerId) OnPlayerToAddSelected(*coachTeam, player);
    for (auto& player : before.listSecondTeamSelectedPlayers)
        if (player->Id != playerId) OnPlayerToAddSelected(*secondTeam, player);
    UpdateUi();
}

void SoccerTradesScreen::OnEditTransferMoneyReceivedClick() {
    // Only a sale has a price to edit; what the coach pays for a player is fixed by
    // OnPlayerToAddSelected.
    if (deal.secondTeamGivingMoney <= 0 || IsMakingDeal() || isTradeMade) co_return;
    const double money = co_await budgetDialog.Show(*secondTeam, deal.secondTeamGivingMoney);
    if (money <= 0) co_return;
    // Keeps the sum within what the buyer has and not below the lowest price: with 20 in the bank,
    // 50 becomes 20 and 0.4 becomes 1.
    deal.secondTeamGivingMoney = std::max(LOWEST_PRICE, std::min(secondTeam->TransferMoney, money));
    UpdateUi();
}

// They name the player they would take instead of money. A swap of one for one is all that a deal can hold.
void SoccerTradesScreen::OnMakeItWorkClick() {
    if (IsMakingDeal() || isTradeMade) return;
    // The coach's side is passed as empty, so the search starts from their player alone.
    const auto players = SoccerTrader::MakeItWork(season->Rules(), *coachTeam, {}, deal.listSecondTeamSelectedPlayers, season->GetTradeBlock(secondTeam->Id));
    if (players.size() != 1) return ToastWithTranslation("trade_make_it_work_error");
    deal.listCoachTeamSelectedPlayers = players;
    // The player named takes the place of the money, so neither side pays. UpdateUi then has the
    // new deal judged afresh.
    deal.coachTeamGivingMoney = deal.secondTeamGivingMoney = 0;
    UpdateUi();
}

void SoccerTradesScreen::OnValidateClick() {
    if (!isAcceptable || IsMakingDeal() || isTradeMade) return;
    // A new number each time tells the countdowns apart. If deal 1 is undone and deal 2 confirmed,
    // the first countdown wakes with 1, finds 2 and does nothing.
    runningDeal = ++lastDeal;
    emit Changed();
    FinishDealUnlessUndone(runningDeal);
}

void SoccerTradesScreen::OnUndoClick() {
    // The countdown itself goes on, but zero matches no number it could have been given.
    runningDeal = 0;
    emit Changed();
}

// Whoever leaves has made up his mind: nothing is left to happen in the middle of a match.
void SoccerTradesScreen::Finish(bool shouldEnablePreviousScreen) {
    if (IsMakingDeal()) ValidateTradeForReal(false);
    AbstractPlayerScreen::Finish(shouldEnablePreviousScreen);
}

// What has been agreed holds, even if nobody waits for the end.
void SoccerTradesScreen::OnProgramEnds() {
    // Only the trade itself is made: no messages and no change of screen while the program is
    // closing.
    if (IsMakingDeal()) MakeTrade(false);
}

Background SoccerTradesScreen::FinishDealUnlessUndone(int mine) {
    co_await Delay(UNDO_DURATION);
    // Besides the number, the season must still be the loaded one, or the trade would go into a
    // game that has been left.
    if (mine == runningDeal && SoccerDataContainer::Instance().GetSeason() == season) ValidateTradeForReal(false);
}

void SoccerTradesScreen::OnForceTradeClick() {
    // Needs canForce instead of isAcceptable and goes through at once, with no time to undo it.
    if (!canForce || IsMakingDeal() || isTradeMade) return;
    SendEvent("EVENT_TRADE_FORCE_GOD_MODE");
    ValidateTradeForReal(true);
}

bool SoccerTradesScreen::MakeTrade(bool isForced) {
    // Cleared whatever the outcome and before anything else. A successful trade calls Finish,
    // which would otherwise find the deal still running and make it again.
    runningDeal = 0;
    isTradeMade = VoEngine::MakeTrade(*season, *coachTeam, *secondTeam,
                                      {.Given = CastList<SportsPlayer>(deal.listCoachTeamSelectedPlayers), .Received = CastList<SportsPlayer>(deal.listSecondTeamSelectedPlayers),
                                       .MoneyGiven = deal.coachTeamGivingMoney, .MoneyReceived = deal.secondTeamGivingMoney, .IsForced = isForced});
    // After a failure the deal is kept, so the page can show it again.
    if (isTradeMade) deal = {};
    return isTradeMade;
}

void SoccerTradesScreen::ValidateTradeForReal(bool isForced) {
    // A failure stays on the page, and the refresh also tells it that the countdown is over.
    // Success leaves the screen.
    if (!MakeTrade(isForced)) {
        ToastWithTranslation("trade_failed");
        return UpdateUi();
    }
    SendEvent("EVENT_TRADE_SUCCESS");
    ToastWithTranslation("trade_success");
    Finish(true);
}
