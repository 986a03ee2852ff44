/*
 * Declares the state behind the dashboard and what its view may call. Most labels are stored and
 * rebuilt together by UpdateUi, while energyLabel, tournamentHint, eventName and eventHint are
 * computed on each read because they depend on the time. Both kinds share the one Changed signal,
 * so a single emit refreshes them all. Clicks either open another screen at once or start a
 * coroutine that talks to the server.
 */
#pragma once
#include "AbstractMpScreen.h"
#include "BottomView.h"
#include "ClubView.h"
#include "MessagePopup.h"
#include "MpProfilePopup.h"
#include "MpRecords.h"
#include "MpRewards.h"

// The user among the other coaches: where he stands, his next match, and the ways to competitions, friends and rankings.
class MpDashboardScreen : public AbstractMpScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString coachName MEMBER coachName NOTIFY Changed)
    Q_PROPERTY(MpCoach coach MEMBER coach NOTIFY Changed)
    Q_PROPERTY(QString leagueLabel MEMBER leagueLabel NOTIFY Changed)
    Q_PROPERTY(QString placeLabel MEMBER placeLabel NOTIFY Changed)
    Q_PROPERTY(int elo MEMBER elo NOTIFY Changed)
    Q_PROPERTY(QString energyLabel READ GetEnergyLabel NOTIFY Changed)
    Q_PROPERTY(int level MEMBER level NOTIFY Changed)
    Q_PROPERTY(QString rankLabel MEMBER rankLabel NOTIFY Changed)
    Q_PROPERTY(QString tournamentTitle MEMBER tournamentTitle NOTIFY Changed)
    Q_PROPERTY(QString tournamentHint READ GetTournamentHint NOTIFY Changed)
    Q_PROPERTY(QString towerHint MEMBER towerHint NOTIFY Changed)
    Q_PROPERTY(QString eventName READ GetEventName NOTIFY Changed)
    Q_PROPERTY(QString eventHint READ GetEventHint NOTIFY Changed)
    Q_PROPERTY(MpRewards* rewards READ GetRewards CONSTANT)
    Q_PROPERTY(MessagePopup* eventEndPopup READ GetEventEndPopup CONSTANT)
    Q_PROPERTY(MpProfilePopup* profilePopup READ GetProfilePopup CONSTANT)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MP_DASHBOARD"; }

    Q_INVOKABLE void OnTick();                  // each second
    Q_INVOKABLE void OnPlayRankedGameClick();
    Q_INVOKABLE void OnFriendlyGameClick() { NavigateToScreen("MP/MpPractice"); }
    Q_INVOKABLE void OnTournamentClick();
    Q_INVOKABLE void OnTowerClick();
    Q_INVOKABLE void OnLiveEventsClick() { NavigateToScreen("MP/MpLiveEvent"); }
    Q_INVOKABLE void OnFriendsClick() { NavigateToScreen("MP/MpFriends"); }
    Q_INVOKABLE void OnHistoryClick() { NavigateToScreen("MP/MpHistory"); }
    Q_INVOKABLE void OnTagClick();
    // Uses the profile as last loaded, without a new request.
    Q_INVOKABLE void OnMpProfileClick() { profilePopup.Show(currentMpProfile, false); }
    Q_INVOKABLE void OnLeaderboardsClick();
    Q_INVOKABLE void OnWorldBestClick();
    Q_INVOKABLE void OnHelpClick();

    // The getters hand out addresses of members, which stay the same as long as the screen lives;
    // hence CONSTANT in the properties.
    MpRewards* GetRewards() { return &rewards; }
    MessagePopup* GetEventEndPopup() { return &eventEndPopup; }
    MpProfilePopup* GetProfilePopup() { return &profilePopup; }
    BottomView* GetBottomView() { return &bottomView; }

private:
    void UpdateUi();
    Background LoadUserProfile();
    Background LoadCompetitions();
    // A Task, unlike the Background loads: LoadUserProfile awaits it and catches what it throws.
    QCoro::Task<> ShowEventEnd();
    QString GetEnergyLabel() const;
    QString GetTournamentHint() const;
    QString GetEventName() const;               // none when there is no event
    QString GetEventHint() const;
    Background StartFriendlyGame(QString gamerTag);

    ClubView club;
    QString background, coachName, leagueLabel, placeLabel, rankLabel;
    MpCoach coach;
    int elo = 0, level = 1;
    // When OnTick last asked for due energy, in ms. The 0 lets the first due tick ask at once.
    qint64 energyAskedAt = 0;
    // These three stay empty until something is known, so each use has to test them first.
    std::optional<MpTournament> currentTournament;
    std::optional<MpTower> currentTower;
    std::optional<LiveEvent> liveEvent;
    QString tournamentTitle, towerHint;
    MpRewards rewards{this};
    MessagePopup eventEndPopup{this};
    MpProfilePopup profilePopup{this};
    BottomView bottomView{this};
};
