#pragma once
#include "AbstractPlayerScreen.h"
#include "ChartPoint.h"
#include "HistoryRow.h"
#include "Rows.h"

// The league's past seasons, the latest first, and where the user's club stood in them.
class HistoryScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* seasons READ GetSeasons CONSTANT)
    Q_PROPERTY(QList<ChartPoint> places MEMBER places NOTIFY Changed)
    Q_PROPERTY(int lastPlace MEMBER lastPlace NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_HISTORY"; }

    RowsModel* GetSeasons() { return &seasons; }

private:
    Rows<HistoryRow> seasons;
    QList<ChartPoint> places;
    int lastPlace = 1;
};
