#pragma once
#include "AbstractPlayerScreen.h"
#include "HistoryRow.h"
#include "Rows.h"

// The league's past seasons, the latest first.
class HistoryScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* seasons READ GetSeasons CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_HISTORY"; }

    RowsModel* GetSeasons() { return &seasons; }

private:
    Rows<HistoryRow> seasons;
};
