#pragma once
#include "AbstractPlayerScreen.h"
#include "DraftScoutRow.h"
#include "Rows.h"

// The three who look at prospects for the club.
class DraftScoutsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* scouts READ GetScouts CONSTANT)
    Q_PROPERTY(int trainingPoints MEMBER trainingPoints NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_DRAFT_SCOUTS"; }
    Q_INVOKABLE void OnHelpClick() { GoToHelpPage(21); }
    Q_INVOKABLE void OnScoutClick(int job);     // his page, or whom the club could recruit

    RowsModel* GetScouts() { return &scouts; }

private:
    Rows<DraftScoutRow> scouts;                 // by job
    int trainingPoints = 0;
};
