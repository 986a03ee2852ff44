/*
 * Declares a screen for the trophies of one club, which may be the coach's or another. The
 * navigation picks the team, and the values shown are copied from it whenever UpdateUi runs.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "Rows.h"
#include "TrophyRow.h"

// A club's trophy shelf: its own club's, or another one's that was asked for.
class AwardsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString coachName MEMBER coachName NOTIFY Changed)
    Q_PROPERTY(int wins MEMBER wins NOTIFY Changed)
    Q_PROPERTY(int ties MEMBER ties NOTIFY Changed)
    Q_PROPERTY(int losses MEMBER losses NOTIFY Changed)
    Q_PROPERTY(int seasonsCount MEMBER seasonsCount NOTIFY Changed)
    Q_PROPERTY(bool isCoachTeam MEMBER isCoachTeam NOTIFY Changed)
    Q_PROPERTY(RowsModel* trophies READ GetTrophies CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_AWARDS"; }

    Q_INVOKABLE void OnAchievementsClick() { NavigateToScreen("Clubhouse/Achievements"); }

    RowsModel* GetTrophies() { return &trophies; }

private:
    // Needs selectedTeam to be set, so it may run only once OnNavigateTo has chosen one.
    void UpdateUi();
    void UnlockAchievements();

    // Null until the first navigation; as a shared pointer it keeps the team alive while the
    // screen refers to it.
    std::shared_ptr<SportsTeam> selectedTeam;
    ClubView club;
    QString coachName;
    int wins = 0, ties = 0, losses = 0, seasonsCount = 0;
    // Set together with selectedTeam; decides whether a visit may unlock achievements.
    bool isCoachTeam = false;
    Rows<TrophyRow> trophies;
};
