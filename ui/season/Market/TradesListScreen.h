/*
 * Declares the list of incoming bids and the row that shows one of them. A row carries finished
 * text, while the full bids stay in the screen and are found again by id.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "Rows.h"
#include "TradeOffer.h"

struct TradeOfferRow {
    Q_GADGET
    QML_VALUE_TYPE(tradeOfferRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString details MEMBER details)
public:
    // The id is that of the offer, and the view passes it back when the user opens or refuses it.
    QString id, crest, title, details;
    bool operator==(const TradeOfferRow&) const = default;
};

// What other clubs bid for the user's players.
class TradesListScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* offers READ GetOffers CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LIST_TRADES"; }

    Q_INVOKABLE void OnSeeTradeOfferClick(const QString& offerId);
    Q_INVOKABLE void OnRefuseOfferClick(const QString& offerId);
    // Goes to the same screen as an offer does but without arguments, so no bid is laid out there.
    Q_INVOKABLE void OnNewTradeClick() { NavigateToScreen("Clubhouse/Trades"); }

    RowsModel* GetOffers() { return &rows; }

private:
    void UpdateUi();

    std::vector<TradeOffer> listOffers;
    Rows<TradeOfferRow> rows;
};
