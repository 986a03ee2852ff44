/*
 * Declares the soccer match screen and the row that places each player on the pitch. The
 * overridden steps of AbstractMatchScreen work on currentGame and leave their results in the
 * fields shown to QML. PlayAction has to set playedBy and ballBefore before UpdatePitchUi runs, as
 * the path of the ball is made from them.
 */
#pragma once
#include "AbstractMatchScreen.h"
#include "StrategyPicker.h"
#include "SubstitutePicker.h"

#include <QPointF>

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
    // Shares of the pitch's length and width. The away side's basic places are the home side's
    // turned round: (0.42, 0.1) becomes (0.58, 0.9).
    double along = 0, across = 0;
    // isStar marks the scorer or whoever stopped the shot, and lasts until the next action.
    bool isHome = false, hasBall = false, hasPlayedBall = false, isSentOff = false, isStar = false;
    bool operator==(const PitchCellRow&) const = default;
};

// The user's match on the pitch.
class SoccerGameScreen : public AbstractMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int remainingSubs MEMBER remainingSubs NOTIFY Changed)
    Q_PROPERTY(int actionsPlayed MEMBER actionsPlayed NOTIFY Changed)
    Q_PROPERTY(QPointF ballFrom MEMBER ballFrom NOTIFY Changed)
    Q_PROPERTY(QPointF ball MEMBER ball NOTIFY Changed)
    Q_PROPERTY(bool isBallPlayed MEMBER isBallPlayed NOTIFY Changed)
    Q_PROPERTY(int ballLine MEMBER ballLine NOTIFY Changed)
    Q_PROPERTY(bool isHomeAction MEMBER isHomeAction NOTIFY Changed)
    Q_PROPERTY(bool isHomeMessage MEMBER isHomeMessage NOTIFY Changed)
    Q_PROPERTY(QString scorer MEMBER scorer NOTIFY Changed)
    Q_PROPERTY(QString message MEMBER message NOTIFY Changed)
    Q_PROPERTY(QList<double> pressure READ GetPressure NOTIFY Changed)
    Q_PROPERTY(RowsModel* pitch READ GetPitch CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
    Q_PROPERTY(SubstitutePicker* subPicker READ GetSubPicker CONSTANT)
public:
    // A coroutine: it returns to its caller at the first question, with the choice still open.
    Q_INVOKABLE void OnSubClick();
    Q_INVOKABLE void OnChangeStrategiesClick();

    RowsModel* GetPitch() { return &pitch; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }
    SubstitutePicker* GetSubPicker() { return &subPicker; }
    QList<double> GetPressure() const { return pressure; }

protected:
    bool OpenGame() override;
    bool IsGameFinished() const override;
    void PlayAction() override;
    void PlayToTheEnd() override;
    bool StopForBreak() override;
    void UpdateInGameUi() override;
    std::shared_ptr<GameScore> DescribeSoFar() const override;
    QString GetMinute() const override;
    MatchBreak::Performers GetPerformers() const override;
    void CloseGame() override;

private:
    // At three actions a bar they hold 102; the 103rd opens a new bar and the oldest falls out.
    static constexpr int PRESSURE_BARS = 34;

    void HoldWhatCounts();
    void UpdatePitchUi();
    // Once for each action: it adds to the current bar, so a second call would count the same
    // action twice.
    void UpdatePressure();
    void ReportMessage(bool wasHomeBall, bool isCard, bool isRed);
    QString NameOf(const QString& playerId) const;
    QString DescribeAction(const SoccerPlayer* ownerBefore, bool wasHomeBall, int goalsBefore, int shotsBefore) const;
    // Null when nobody of the side with the ball is playing, so callers test it.
    const SoccerPlayer* GetBallOwner() const;
    std::shared_ptr<SoccerGameScore> MakeScore() const;
    void SendPlayfabStats(const SoccerGameScore& result) const;

    // The same object that SoccerDataContainer gives out and saves, which lets
    // OnChangeStrategiesClick tell whether it is still current.
    std::shared_ptr<SoccerGame> currentGame;
    QString scorer, message;
    // ballLine is the line shown; after a goal or a save it can differ from the game's own ball
    // position.
    int actionsPlayed = 0, remainingSubs = 0, ballLine = 0;
    // Empty before the first action, and then no pass is shown.
    QString playedBy;                       // who had the ball before the last action
    // The centre spot is where the ball comes from until an action has been played.
    QPointF ballBefore{0.5, 0.5}, ballFrom, ball;
    bool isBallPlayed = false;              // by one to another, or at the goal
    bool isHomeAction = true, isHomeMessage = true;
    static inline QList<double> pressure;   // of the match that is told: 1 is the home side at its best, -1 the away side
    Rows<PitchCellRow> pitch;
    StrategyPicker strategyPicker{this};
    SubstitutePicker subPicker{this};
};
