#pragma once
#include "AbstractSoccerScreen.h"
#include "ClubView.h"
#include "GameFxManager.h"
#include "HalfTimeView.h"
#include "MatchEventRow.h"
#include "MatchMoment.h"
#include "StatsSummaryRow.h"
#include "StrategyPicker.h"
#include "SubstitutePicker.h"

#include <QPointF>

#include <optional>

class SoccerGame;
class SoccerGameScore;
class SoccerPlayer;

// A player where he stands: along the pitch from the home goal, across it from the top.
struct PitchCellRow {
    Q_GADGET
    QML_VALUE_TYPE(pitchCellRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(double along MEMBER along)
    Q_PROPERTY(double across MEMBER across)
    Q_PROPERTY(bool isHome MEMBER isHome)
    Q_PROPERTY(bool hasBall MEMBER hasBall)
    Q_PROPERTY(bool hasPlayedBall MEMBER hasPlayedBall)
    Q_PROPERTY(bool isSentOff MEMBER isSentOff)
    Q_PROPERTY(bool isStar MEMBER isStar)
public:
    QString name;
    int number = 0;
    double along = 0, across = 0;
    bool isHome = false, hasBall = false, hasPlayedBall = false, isSentOff = false, isStar = false;
    bool operator==(const PitchCellRow&) const = default;
};

// What has been told of a match, and how far it has come for who watches. Kept while the program runs.
struct MatchReport {
    static constexpr int PRESSURE_BARS = 34;

    std::weak_ptr<const SoccerGame> Game;
    std::vector<MatchEventRow> Said;                                // the newest first
    QList<double> Pressure = QList<double>(PRESSURE_BARS);          // 1 is the home side at its best, -1 the away side
    bool HasSeenHalfTime = false, HasSeenFullTime = false;
};

// The user's match, action by action. It is kept after each, so that it goes on wherever it was left.
class SoccerGameScreen : public AbstractSoccerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(ClubView away MEMBER away NOTIFY Changed)
    Q_PROPERTY(QString score MEMBER score NOTIFY Changed)
    Q_PROPERTY(QString period MEMBER period NOTIFY Changed)
    Q_PROPERTY(int progress MEMBER progress NOTIFY Changed)
    Q_PROPERTY(bool isPaused MEMBER isPaused NOTIFY Changed)
    Q_PROPERTY(int remainingSubs MEMBER remainingSubs NOTIFY Changed)
    Q_PROPERTY(int gameTab MEMBER gameTab NOTIFY Changed)
    Q_PROPERTY(int actionsPlayed MEMBER actionsPlayed NOTIFY Changed)
    Q_PROPERTY(QPointF ballFrom MEMBER ballFrom NOTIFY Changed)
    Q_PROPERTY(QPointF ball MEMBER ball NOTIFY Changed)
    Q_PROPERTY(bool isBallPlayed MEMBER isBallPlayed NOTIFY Changed)
    Q_PROPERTY(int ballLine MEMBER ballLine NOTIFY Changed)
    Q_PROPERTY(bool isHomeAction MEMBER isHomeAction NOTIFY Changed)
    Q_PROPERTY(QString action MEMBER action NOTIFY Changed)
    Q_PROPERTY(QString scorer MEMBER scorer NOTIFY Changed)
    Q_PROPERTY(QString message MEMBER message NOTIFY Changed)
    Q_PROPERTY(MatchMoment moment MEMBER moment NOTIFY Changed)
    Q_PROPERTY(bool isOver READ IsOver NOTIFY Changed)
    Q_PROPERTY(QList<double> pressure READ GetPressure NOTIFY Changed)
    Q_PROPERTY(RowsModel* pitch READ GetPitch CONSTANT)
    Q_PROPERTY(RowsModel* events READ GetEvents CONSTANT)
    Q_PROPERTY(RowsModel* stats READ GetStats CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
    Q_PROPERTY(SubstitutePicker* subPicker READ GetSubPicker CONSTANT)
    Q_PROPERTY(HalfTimeView* halfTimeView READ GetHalfTimeView CONSTANT)
public:
    static constexpr int GAMELOOP_DURATION = 500, GAMELOOP_DURATION_SLOW = 1000;
    static constexpr int CHANCE_HELD = 400, GOAL_HELD = 2000, FULL_TIME_HELD = 1500;   // longer than any other action

    ~SoccerGameScreen() override;
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    void OnNavigateFrom() override;
    void Finish(bool shouldEnablePreviousScreen) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_GAME"; }

    Q_INVOKABLE void OnPauseOrResumeClick();
    Q_INVOKABLE void OnSkipGameClick();
    Q_INVOKABLE void OnSubClick();
    Q_INVOKABLE void OnChangeStrategiesClick();
    Q_INVOKABLE void OnBoxscoreClick();
    Q_INVOKABLE void OnChangeGameTab(int tab);

    RowsModel* GetPitch() { return &pitch; }
    RowsModel* GetEvents() { return &events; }
    RowsModel* GetStats() { return &stats; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }
    SubstitutePicker* GetSubPicker() { return &subPicker; }
    HalfTimeView* GetHalfTimeView() { return &halfTimeView; }
    bool IsOver() const { return report.HasSeenFullTime; }
    QList<double> GetPressure() const { return report.Pressure; }

private:
    bool OpenGame();
    void Resume();
    void Pause();
    Background PlayLoop();
    void GoOn();
    void PlayAction();
    void HoldWhatCounts();
    void StopForHalfTime();
    void BlowFinalWhistle();
    void UpdateInGameUi();
    void UpdatePitchUi();
    void UpdatePressure();
    void ReportMessage(bool isCard);
    void Report(const QString& icon, const QString& text);
    QString NameOf(const QString& playerId) const;
    QString DescribeAction(const SoccerPlayer* ownerBefore, bool wasHomeBall, int goalsBefore, int shotsBefore) const;
    const SoccerPlayer* GetBallOwner() const;
    void CheckToCloseGame();
    std::shared_ptr<SoccerGameScore> CloseGame();
    void AccomplishChallenges(const SoccerGameScore& result);
    void SendPlayfabStats(const SoccerGameScore& result) const;
    void UnlockPlayerGoals(const SoccerGameScore& result);

    std::shared_ptr<SoccerGame> currentGame;
    std::shared_ptr<SoccerTeam> homeTeam, visitorTeam;
    int loop = 0;                           // the one that runs; an older one ends by itself
    int actionDuration = GAMELOOP_DURATION, held = 0;
    bool isPaused = true, isFinishingGame = false, shouldResumePlayWhenComingBack = true, isHomeAction = true;

    ClubView home, away;
    QString score, period, action, scorer, message;
    int actionsPlayed = 0, progress = 0, remainingSubs = 0, gameTab = 0, ballLine = 0;
    QString playedBy;                       // who had the ball before the last action
    QPointF ballBefore{0.5, 0.5}, ballFrom, ball;
    bool isBallPlayed = false;              // by one to another, or at the goal
    Rows<PitchCellRow> pitch;
    static inline MatchReport report;
    MatchMoment moment;
    Rows<MatchEventRow> events;
    Rows<StatsSummaryRow> stats;
    StrategyPicker strategyPicker{this};
    SubstitutePicker subPicker{this};
    HalfTimeView halfTimeView{this};
    std::optional<GameFxManager> sounds;
};
