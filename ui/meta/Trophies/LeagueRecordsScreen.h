#pragma once
#include "AbstractPlayerScreen.h"
#include "LeagueRecordRow.h"
#include "Rows.h"

// The best that anybody has ever done in one season of this league.
class LeagueRecordsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* records READ GetRecords CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_LEAGUE_RECORDS"; }

    RowsModel* GetRecords() { return &records; }

private:
    Rows<LeagueRecordRow> records;
};
