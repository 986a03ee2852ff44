#pragma once
#include "AbstractPlayerScreen.h"
#include "LegendsCard.h"
#include "Rows.h"

// The legends who have played for the user, and those who are still to come.
class LegendsCollectionScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString total MEMBER total NOTIFY Changed)
    Q_PROPERTY(RowsModel* cards READ GetCards CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LEGENDS_COLLECTION"; }

    RowsModel* GetCards() { return &cards; }

private:
    void CollectLegendsOfTeam();

    QString total;
    Rows<LegendsCard> cards;
};
