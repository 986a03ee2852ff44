/*
 * Declares the street court's screen, with its picture and a list model of opponents.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "BlacktopRow.h"
#include "Rows.h"

// The court in the street, where somebody waits on any evening.
class BasketballBlacktopScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString picture MEMBER picture NOTIFY Changed)
    Q_PROPERTY(RowsModel* opponents READ GetOpponents CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_BLACKTOP"; }

    Q_INVOKABLE void OnTeamClick(int id);

    // Constant because the model itself stays the same object; its rows are replaced inside it. It
    // lives and dies with the screen.
    RowsModel* GetOpponents() { return &opponents; }

private:
    QString picture;
    Rows<BlacktopRow> opponents;
};
