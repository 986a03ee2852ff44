/*
 * Lists the stored bids for the user's players and lets him look at one or refuse it.
 * DataContainer holds the lasting list and listOffers is the copy behind the visible rows, so
 * UpdateUi reads it anew on arrival and after a refusal.
 */
#include "TradesListScreen.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

void TradesListScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    UpdateUi();
}

// Bids for players who have left are gone. Without any the list closes.
void TradesListScreen::UpdateUi() {
    auto& container = DataContainer::Instance();
    // Comes first, because the names below are read without asking whether the wanted player is
    // still in the club.
    VoEngine::CleanTradeOffers(*season, container.getListTradeOffers());
    listOffers = container.getListTradeOffers();
    if (listOffers.empty()) return Finish();

    std::vector<TradeOfferRow> next;
    for (auto& offer : listOffers) {
        const auto& team = *season->GetTeamById(offer.proposingTeamId);
        QStringList names;
        for (auto& id : offer.listWantedPlayersId) names << coachTeam->GetPlayerById(id)->Name;
        next.push_back({offer.id, TeamUiUtils::GetTeamLogo(team), GetString("trade_offer_card_title", team.City),
                        GetString("trade_details", team.City, names.join(", "), offer.GetPrice(team))});
    }
    rows.Set(std::move(next));
}

void TradesListScreen::OnSeeTradeOfferClick(const QString& offerId) {
    SendEvent("EVENT_TRADE_OFFER");
    // The id must come from a visible row: the result of find is used without comparing it to the
    // end.
    NavigateToScreen("Clubhouse/Trades", TradeOfferArgs{*std::ranges::find(listOffers, offerId, &TradeOffer::id)});
}

void TradesListScreen::OnRefuseOfferClick(const QString& offerId) {
    std::erase_if(listOffers, [&](auto& offer) { return offer.id == offerId; });
    // Must be saved before UpdateUi, which reloads the list from the container and would bring the
    // refused bid back. Refusing the last one closes the screen.
    DataContainer::Instance().saveTradeOffers(listOffers);
    UpdateUi();
}
