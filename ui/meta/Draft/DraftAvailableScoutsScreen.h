/*
 * Declares a screen that offers candidates for one staff job, with a confirmation before the
 * points are spent. The rows and the popup are members behind constant pointers; the job and the
 * points are refreshed through Changed.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "DraftScoutRow.h"
#include "Rows.h"

// Who could take a job in the staff, for training points.
class DraftAvailableScoutsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString job MEMBER job NOTIFY Changed)
    Q_PROPERTY(int trainingPoints MEMBER trainingPoints NOTIFY Changed)
    Q_PROPERTY(RowsModel* scouts READ GetScouts CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_DRAFT_SCOUTS_AVAILABLE"; }
    Q_INVOKABLE void OnScoutSelected(QString scoutId);

    RowsModel* GetScouts() { return &scouts; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    // Kept as the number that also indexes the job names; 0 until arguments bring another.
    int type = 0; // DraftScouts::ScoutType
    QString job;
    int trainingPoints = 0;
    Rows<DraftScoutRow> scouts;
    ConfirmPopup confirm{this};
};
