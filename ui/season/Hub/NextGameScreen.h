/*
 * Backs the hub page of the season: plain fields hold what the page shows, and QML reads them
 * through properties. The MEMBER properties share one Changed signal, which a plain assignment in
 * C++ doesn't emit, so code has to fill the fields first and emit once afterwards. Larger blocks
 * such as the offseason card, the feed and the random event are objects of their own, held by
 * value and handed to QML as pointers. Control also comes back from them: OffseasonCard and
 * PersonaView keep a reference to this screen and navigate through it, and OffseasonCard calls
 * UpdateHeaderUi and StartSpringTraining.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "BottomView.h"
#include "ClubView.h"
#include "DailyBonusView.h"
#include "NextStepsCard.h"
#include "OffseasonCard.h"
#include "PersonaView.h"
#include "RandomEventView.h"
#include "TutorialView.h"

// Forward declarations are enough because this header only takes them by reference. ClubView and
// the cards are held by value, so their headers must be included in full.
class GameScore;
class Stadium;

// The season's hub: the next match, what comes after it, and the days that pass without the user.
class NextGameScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(NextGameScreen::State state MEMBER state NOTIFY Changed)
    Q_PROPERTY(bool isLoading MEMBER isLoading NOTIFY Changed)
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString trainingPoints MEMBER trainingPoints NOTIFY Changed)
    Q_PROPERTY(bool hasTrainingButton MEMBER hasTrainingButton NOTIFY Changed)
    Q_PROPERTY(QString skillsHint MEMBER skillsHint NOTIFY Changed)
    Q_PROPERTY(QString skillPoints MEMBER skillPoints NOTIFY Changed)
    Q_PROPERTY(bool hasLeaderboards MEMBER hasLeaderboards NOTIFY Changed)
    Q_PROPERTY(QString myPlayer MEMBER myPlayer NOTIFY Changed)
    Q_PROPERTY(QString myPlayerHint MEMBER myPlayerHint NOTIFY Changed)
    Q_PROPERTY(int myPlayerRating MEMBER myPlayerRating NOTIFY Changed)
    Q_PROPERTY(int unreadMessages MEMBER unreadMessages NOTIFY Changed)
    Q_PROPERTY(int unreadNews MEMBER unreadNews NOTIFY Changed)
    Q_PROPERTY(QString nextGameTitle MEMBER nextGameTitle NOTIFY Changed)
    Q_PROPERTY(QString gameLabel MEMBER gameLabel NOTIFY Changed)
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(QString place MEMBER place NOTIFY Changed)
    Q_PROPERTY(QString series MEMBER series NOTIFY Changed)
    Q_PROPERTY(QString score MEMBER score NOTIFY Changed)                   // of a match that was left
    Q_PROPERTY(QString homeForm MEMBER homeForm NOTIFY Changed)
    Q_PROPERTY(QString awayForm MEMBER awayForm NOTIFY Changed)
    Q_PROPERTY(QString homeRecord MEMBER homeRecord NOTIFY Changed)
    Q_PROPERTY(ClubView away MEMBER away NOTIFY Changed)
    Q_PROPERTY(QString awayRecord MEMBER awayRecord NOTIFY Changed)
    Q_PROPERTY(bool isEpic MEMBER isEpic NOTIFY Changed)
    Q_PROPERTY(QString playLabel MEMBER playLabel NOTIFY Changed)
    Q_PROPERTY(QString injured MEMBER injured NOTIFY Changed)
    Q_PROPERTY(QString stadium MEMBER stadium NOTIFY Changed)
    Q_PROPERTY(QString stadiumHint MEMBER stadiumHint NOTIFY Changed)
    Q_PROPERTY(bool hasDailyBonus MEMBER hasDailyBonus NOTIFY Changed)
    Q_PROPERTY(bool hasChallenges MEMBER hasChallenges NOTIFY Changed)
    Q_PROPERTY(int waitingRewards MEMBER waitingRewards NOTIFY Changed)
    Q_PROPERTY(bool hasOpenBudget MEMBER hasOpenBudget NOTIFY Changed)                  // of the user's university
    Q_PROPERTY(bool hasBeginnerGuide MEMBER hasBeginnerGuide NOTIFY Changed)
    Q_PROPERTY(bool hasWaitingScout MEMBER hasWaitingScout NOTIFY Changed)
    Q_PROPERTY(QString worldCup MEMBER worldCup NOTIFY Changed)
    Q_PROPERTY(QString worldCupName MEMBER worldCupName NOTIFY Changed)
    Q_PROPERTY(bool hasNextSteps MEMBER hasNextSteps NOTIFY Changed)
    Q_PROPERTY(NextStepsCard* nextSteps READ GetNextSteps CONSTANT)
    Q_PROPERTY(OffseasonCard* offseasonCard READ GetOffseasonCard CONSTANT)
    Q_PROPERTY(bool hasFeed MEMBER hasFeed NOTIFY Changed)
    Q_PROPERTY(PersonaView* feed READ GetFeed CONSTANT)
    Q_PROPERTY(DailyBonusView* dailyBonus READ GetDailyBonus CONSTANT)
    Q_PROPERTY(RandomEventView* randomEvent READ GetRandomEvent CONSTANT)
    Q_PROPERTY(GamePopup* newPlayerPopup READ GetNewPlayerPopup CONSTANT)
    Q_PROPERTY(TutorialView* tutorial READ GetTutorial CONSTANT)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
public:
    // Q_ENUM makes the values readable by name in QML, so a renamed value has to be renamed there
    // too. The state field starts as Nothing, which lets the page tell that no state has been
    // chosen yet.
    enum State : int { Nothing, NextGame, Offseason, Arcade };
    Q_ENUM(State)

    NextGameScreen();

    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_NEXT_GAME"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override;
    void Finish(bool) override {}                       // the back key never closes it

    Q_INVOKABLE void OnPlayClick();
    // The inbox, the news, the leaderboards and the stadium go through OpenUnlessBlocked. The
    // lineup, the scouts, the world cup and the other inline handlers that call NavigateToScreen
    // go past it, so a condition added to that helper doesn't reach them.
    Q_INVOKABLE void OnInboxClick() { OpenUnlessBlocked("InboxScreen"); }
    Q_INVOKABLE void OnNewsClick() { OpenUnlessBlocked("InboxNewsScreen"); }
    Q_INVOKABLE void OnLeaderboardsClick() { OpenUnlessBlocked("Leaderboards"); }
    Q_INVOKABLE void OnLineupClick() { NavigateToScreen("Lineup/Lineup"); }
    Q_INVOKABLE void SeeNextGameTeam(bool isHomeTeam);
    // The click is passed on to the bottom bar, so this button and the bar share one way into the
    // season screens.
    Q_INVOKABLE void OnSeasonClick() { bottomView.OnSeasonClick(); }
    Q_INVOKABLE void OnStadiumClick() { OpenUnlessBlocked("Stadium/StadiumMain"); }
    Q_INVOKABLE void OnTrainingClick();
    Q_INVOKABLE void OnSkillPointsClick();
    Q_INVOKABLE void OnScoutsClick() { NavigateToScreen("Scouting/Scouting"); }
    Q_INVOKABLE void OnWorldCupClick() { NavigateToScreen("WorldCup/WorldCup"); }
    Q_INVOKABLE void OnMyPlayerClick() { NavigateToScreen("MyPlayer/MyFranchisePlayer"); }
    Q_INVOKABLE void OnDailyBonusClick();
    Q_INVOKABLE void OnEventsClick() { NavigateToScreen("Challenges"); }
    Q_INVOKABLE void OnUniversityClick() { NavigateToScreen("Clubhouse/University"); }
    Q_INVOKABLE void OnBeginnerGuideClick();
    Q_INVOKABLE void OnNewPlayerPopupAnswered();
    Q_INVOKABLE void OnNewPlayerPopupValidateClick();

    // Public, like StartSpringTraining, because OffseasonCard calls it. The card has already
    // advanced the season by then, so the header must be computed from the season afresh and not
    // from values kept earlier.
    void UpdateHeaderUi();
    void StartSpringTraining();

    // The getters return addresses of members, never null and the same for the whole life of the
    // screen. That is why their properties can be CONSTANT: what changes is inside the objects,
    // not the pointer. Nobody may delete them or keep them longer than the screen.
    NextStepsCard* GetNextSteps() { return &nextSteps; }
    OffseasonCard* GetOffseasonCard() { return &offseasonCard; }
    PersonaView* GetFeed() { return &feed; }
    DailyBonusView* GetDailyBonus() { return &dailyBonus; }
    RandomEventView* GetRandomEvent() { return &randomEvent; }
    GamePopup* GetNewPlayerPopup() { return &newPlayerPopup; }
    TutorialView* GetTutorial() { return &tutorial; }
    BottomView* GetBottomView() { return &bottomView; }

private:
    // The members that return QCoro::Task are coroutines. A call runs up to the first point where
    // it has to wait and then returns, so the lines after the call may run before the work is
    // done. Whoever depends on the result, or on the order of two of them, has to co_await the
    // task.
    QCoro::Task<> UpdateUi();
    QCoro::Task<> FinishCurrentGameDay();
    void AskForRandomEvent();
    QCoro::Task<> SimulatePlayoffs();
    QCoro::Task<> EndOffseason();
    void UpdateMyFranchisePlayerUi();
    // The const helpers that return a QString only build the text. Their caller has to store it in
    // the field behind the property and emit Changed, or the page keeps the old text.
    QString GetWorldCupHint() const;
    QString DescribeSkills() const;
    void WelcomeNewPlayer();
    void ShowNextGame(const GameScore& game);
    void ShowStadium(const Stadium& ground, bool isAtHome);
    void ShowArcadeGame();
    void ShowDailyBonus();
    // The team is a parameter so that one helper can describe either side of the match;
    // DescribePlace and DescribeInjured take none and depend on the screen's own data.
    QString RecordOf(const SportsTeam& team) const;             // place, wins, draws and losses
    QString DescribePlace() const;                              // and where it was yesterday
    QString DescribeInjured() const;                            // who start all the same
    bool HasProspectToPick() const;
    void LaunchEndSeasonScreen();
    // The default argument is a temporary that ends with the calling statement, so the body must
    // not keep a reference to args beyond the call.
    void OpenUnlessBlocked(const QString& screen, const INavigationArgs& args = {});
    void SetLoading(bool isOn);

    // These fields have initial values because QML may read a property before the first update,
    // and an uninitialised bool or int would be undefined there. A new plain field needs an
    // initial value too; a QString starts empty by itself.
    State state = Nothing;
    bool isLoading = false, hasTrainingButton = false, isEpic = false, hasDailyBonus = false, hasChallenges = false, hasNextSteps = false,
         hasFeed = false, hasLeaderboards = false, hasOpenBudget = false, hasBeginnerGuide = false, hasWaitingScout = false;
    int unreadMessages = 0, unreadNews = 0, waitingRewards = 0;
    ClubView club, home, away;
    QString place, series, score, homeForm, awayForm, homeRecord, awayRecord;
    QString background, nextGameTitle, gameLabel, playLabel, injured, stadium, stadiumHint, worldCup, worldCupName;
    QString trainingPoints, skillPoints, skillsHint;
    QString myPlayer, myPlayerHint;                             // whom the user plays; nobody elsewhere
    int myPlayerRating = 0;
    // The blocks receive the screen while it is still being constructed, and the body of its
    // constructor hasn't run yet. Their constructors may store the pointer or reference, as
    // OffseasonCard and PersonaView do, but mustn't use the season or the team through it. Being
    // members, they are destroyed before the base classes of the screen.
    NextStepsCard nextSteps{this};
    OffseasonCard offseasonCard{*this};
    PersonaView feed{*this};
    DailyBonusView dailyBonus{this};
    RandomEventView randomEvent{this};
    GamePopup newPlayerPopup{this};
    TutorialView tutorial{this, {1, 3, 10}};
    BottomView bottomView{this};
};
