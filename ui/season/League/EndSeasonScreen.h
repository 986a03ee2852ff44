/*
 * Gives QML the summary of a finished season as fields that share one Changed signal, so a single
 * emit makes it read them all again. Two clicks lead on: one goes to the reward while there is one
 * to receive and otherwise to the next season, the other asks for a new club as well. Both ways
 * into the season meet in StartNextSeason, whose flag tells them apart. The popups and views are
 * members of the screen, handed out by pointer.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "BottomView.h"
#include "ClubView.h"
#include "ConfirmPopup.h"
#include "GenericStringPickerPopup.h"
#include "ScenarioDetails.h"

// How the season went for the user's club, and the way into the next one.
class EndSeasonScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString ground MEMBER ground NOTIFY Changed)
    Q_PROPERTY(QString rankingTitle MEMBER rankingTitle NOTIFY Changed)
    Q_PROPERTY(bool wasInFinal MEMBER wasInFinal NOTIFY Changed)
    Q_PROPERTY(QString rankingText MEMBER rankingText NOTIFY Changed)
    Q_PROPERTY(QString cupText MEMBER cupText NOTIFY Changed)
    Q_PROPERTY(QString seasonScore MEMBER seasonScore NOTIFY Changed)
    Q_PROPERTY(QString scoreText MEMBER scoreText NOTIFY Changed)
    Q_PROPERTY(QString careerText MEMBER careerText NOTIFY Changed)
    Q_PROPERTY(QString tier MEMBER tier NOTIFY Changed)
    Q_PROPERTY(QString tierText MEMBER tierText NOTIFY Changed)
    Q_PROPERTY(QString tierColor MEMBER tierColor NOTIFY Changed)
    Q_PROPERTY(QVariantList goals MEMBER goals NOTIFY Changed)
    Q_PROPERTY(QString nextLabel MEMBER nextLabel NOTIFY Changed)
    Q_PROPERTY(int stars MEMBER stars NOTIFY Changed)
    Q_PROPERTY(bool canStartSeason MEMBER canStartSeason NOTIFY Changed)
    Q_PROPERTY(bool canChangeTeam MEMBER canChangeTeam NOTIFY Changed)
    Q_PROPERTY(bool isStartingSeason MEMBER isStartingSeason NOTIFY Changed)
    Q_PROPERTY(GenericStringPickerPopup* teamPicker READ GetTeamPicker CONSTANT)
    Q_PROPERTY(ConfirmPopup* confirm READ GetConfirm CONSTANT)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
    Q_PROPERTY(ScenarioDetails* scenario READ GetScenario CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_END_SEASON"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::END_SEASON; }

    // The reward goes first: while CanReceiveReward holds, this click does not call
    // StartNextSeason itself. False means that the club is to stay the same.
    Q_INVOKABLE void OnStartNewSeasonClick() { CanReceiveReward() ? PickReward() : StartNextSeason(false); }
    Q_INVOKABLE void OnPickNewTeamForSeason() { StartNextSeason(true); }

    // The address of a member stays the same for the life of the screen, which is what lets these
    // properties be CONSTANT. Whoever gets the pointer must not delete it.
    GenericStringPickerPopup* GetTeamPicker() { return &teamPicker; }
    ConfirmPopup* GetConfirm() { return &confirm; }
    ScenarioDetails* GetScenario() { return &scenario; }
    BottomView* GetBottomView() { return &bottomView; }

private:
    void UpdateUi();
    void PostSeasonScoreOnLeaderboards() const;
    QString GetVerdict(int rankFromPlayoffs) const;
    void UpdateUiFromScenario();
    QString DescribeCup() const;
    QString DescribeScore() const;
    void UpdateUiFromCareerMode();
    void UpdateUiFromTiers();
    bool CanReceiveReward() const;                      // of the tiers
    void PickReward();
    void StartNextSeason(bool wantsToChangeTeam);
    // A coroutine, so the club comes later than the call: the caller awaits it and must test the
    // pointer before use.
    QCoro::Task<std::shared_ptr<SportsTeam>> PickNewTeam();             // none: he has thought better of it
    bool IsCareerOver() const;                          // of the single player
    Question<int>::Awaiter AskForClub(const char* question, const std::vector<std::shared_ptr<SportsTeam>>& teams);
    QCoro::Task<std::shared_ptr<SportsTeam>> PickClubForPlayer();       // none: he has thought better of it, or stops

    ClubView club;
    QString background, ground, rankingTitle, rankingText, cupText, seasonScore, scoreText, careerText, tier, tierText, tierColor, nextLabel;
    // A plain list without a model behind it: a change reaches QML only through Changed, and as a
    // whole.
    QVariantList goals;                                 // of EpicGoalRow
    int stars = 0;
    // What QML reads before the first update: a season can be started, the club cannot be changed,
    // and no start is under way.
    bool wasInFinal = false, canStartSeason = true, canChangeTeam = false, isStartingSeason = false;
    // Declared after the plain fields, so these are built once the fields exist and are destroyed
    // before them.
    GenericStringPickerPopup teamPicker{this};
    ConfirmPopup confirm{this};
    ScenarioDetails scenario{this};
    BottomView bottomView{this};
};
