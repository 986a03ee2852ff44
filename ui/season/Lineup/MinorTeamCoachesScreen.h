/*
 * Declares a list of coaches for hire and the popup that asks before one is taken.
 */
#pragma once
#include "AbstractMinorTeamScreen.h"
#include "CoachRow.h"
#include "ConfirmPopup.h"
#include "Rows.h"

// Who else could coach the youth team.
class MinorTeamCoachesScreen : public AbstractMinorTeamScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* coaches READ GetCoaches CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MINOR_TEAM_COACHES"; }
    // Takes the id by value, so the coroutine keeps its own copy while it waits for the answer.
    Q_INVOKABLE void OnCoachClick(QString coachId);

    RowsModel* GetCoaches() { return &coaches; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    void UpdateUi() override;

    Rows<CoachRow> coaches;
    ConfirmPopup confirm{this};
};
