#pragma once
#include "AbstractPlayerScreen.h"
#include "HofTeamCard.h"
#include "Rows.h"

// The hall of fame, club by club, the user's own first. Behind it lies the rest of the league's memory.
class HofScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel* teams READ GetTeams CONSTANT)
    Q_PROPERTY(RowsModel* retired READ GetRetired CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_HOF"; }

    Q_INVOKABLE void OnPlayerClick(const QString& teamId, const QString& playerId);
    Q_INVOKABLE void OnHistoryClick() { NavigateToScreen("Clubhouse/History"); }
    Q_INVOKABLE void OnRecordsClick() { NavigateToScreen("Clubhouse/LeagueRecords"); }
    Q_INVOKABLE void OnLegendsClick() { NavigateToScreen("Clubhouse/LegendsCollection"); }

    RowsModel* GetTeams() { return &teams; }
    RowsModel* GetRetired() { return &retired; }

private:
    Rows<HofTeamCard> teams;
    Rows<HofPlayerRow> retired;             // the others who have ended their careers at the user's club, the last one first
};
