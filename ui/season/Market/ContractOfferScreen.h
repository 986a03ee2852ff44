/*
 * Shows one player and the terms on offer, and sends the offer once. OnNavigateTo must have found
 * the player before OnValidateClick runs, since both the terms and the new contract are built on
 * selectedPlayer.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "ContractTerms.h"

class SportsPlayer;

// One written offer to a player. He answers by letter when the next day is over.
class ContractOfferScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString playerName MEMBER playerName NOTIFY Changed)
    Q_PROPERTY(QString playerPositionTitle MEMBER playerPositionTitle NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(int rating MEMBER rating NOTIFY Changed)
    Q_PROPERTY(ContractTerms* terms READ GetTerms CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_CONTRACT_OFFER"; }

    Q_INVOKABLE void OnValidateClick();

    ContractTerms* GetTerms() { return &terms; }

private:
    ClubView club;
    QString background, playerName, playerPositionTitle, portrait;
    int rating = 0;
    std::shared_ptr<SportsPlayer> selectedPlayer;
    // hasValidated goes true with the first offer sent and blocks later clicks;
    // isExtensionContract is fixed on arrival and goes into the contract.
    bool isExtensionContract = false, hasValidated = false;
    ContractTerms terms{this};
};
