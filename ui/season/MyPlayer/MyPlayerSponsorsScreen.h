/*
 * Declares the list of sponsors and the popup that asks before a sponsor is given up.
 */
#pragma once
#include "AbstractMyFranchisePlayerScreen.h"
#include "ConfirmPopup.h"
#include "Rows.h"
#include "SponsorRow.h"

// Who would like to be seen with him.
class MyPlayerSponsorsScreen : public AbstractMyFranchisePlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* sponsors READ GetSponsors CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MY_PLAYER_SPONSORS"; }
    // Takes the id by value because it is a coroutine: a reference could dangle once it has
    // waited.
    Q_INVOKABLE void OnSponsorClick(QString id);

    RowsModel* GetSponsors() { return &sponsors; }
    ConfirmPopup* GetConfirm() { return &confirm; }

private:
    void UpdateUi() override;

    Rows<SponsorRow> sponsors;
    ConfirmPopup confirm{this};
};
