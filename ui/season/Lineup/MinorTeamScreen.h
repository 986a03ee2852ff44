/*
 * Declares the youth team's screen: its record and advice as finished texts, its players as a row
 * model, and the sheet that edits it. The other clicks only lead on to training or to the coaches.
 */
#pragma once
#include "AbstractMinorTeamScreen.h"
#include "EditMinorTeamSheet.h"
#include "LineupRow.h"
#include "Rows.h"

// The youth team: how it does, who grows, and who coaches it.
class MinorTeamScreen : public AbstractMinorTeamScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString record MEMBER record NOTIFY Changed)
    Q_PROPERTY(QString percentage MEMBER percentage NOTIFY Changed)
    Q_PROPERTY(QString rank MEMBER rank NOTIFY Changed)
    Q_PROPERTY(QString advice MEMBER advice NOTIFY Changed)
    Q_PROPERTY(QString coach MEMBER coach NOTIFY Changed)
    Q_PROPERTY(RowsModel* players READ GetPlayers CONSTANT)
    Q_PROPERTY(EditMinorTeamSheet* editSheet READ GetEditSheet CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MINOR_TEAM"; }

    Q_INVOKABLE void SelectPlayer(const QString& playerId);
    Q_INVOKABLE void OnTrainingClick() { NavigateToScreen("Clubhouse/Training"); }
    Q_INVOKABLE void OnCoachClick() { NavigateToScreen("Clubhouse/MinorTeamCoachDetails"); }
    Q_INVOKABLE void OnCoachesClick() { NavigateToScreen("Clubhouse/MinorTeamCoaches"); }
    Q_INVOKABLE void OnEditClick();

    RowsModel* GetPlayers() { return &players; }
    EditMinorTeamSheet* GetEditSheet() { return &editSheet; }

private:
    // Writes the texts and replaces the rows together, so both show the team at the same moment.
    void UpdateUi() override;

    // Texts ready to show, not numbers: percentage is empty until a game has been played.
    QString record, percentage, rank, advice, coach;
    Rows<LineupRow> players;
    // Owned by the screen, which waits for its answer in OnEditClick.
    EditMinorTeamSheet editSheet{this};
};
