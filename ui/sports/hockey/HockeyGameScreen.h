/*
 * Declares the rows and the screen that bring a hockey game to QML. The screen overrides the steps
 * of a match, such as opening, playing, stopping and redrawing, and they work on one game object
 * that OpenGame sets; private helpers turn its last action into texts, sounds and places. Plain
 * values reach QML through the Changed signal, while the row models and the lines stay the same
 * objects and change their content.
 */
#pragma once
#include "AbstractMatchScreen.h"
#include "HockeyLines.h"

#include <QPointF>

// Only named here: the game is held by a shared pointer and its side is returned by reference, so
// this header needs neither definition.
class HockeyGame;
struct HockeyGameSide;

// A man on the ice: along the rink from the home goal, across it from the benches.
struct RinkCellRow {
    Q_GADGET
    QML_VALUE_TYPE(rinkCellRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(double along MEMBER along)
    Q_PROPERTY(double across MEMBER across)
    Q_PROPERTY(bool isHome MEMBER isHome)
    Q_PROPERTY(bool hasPuck MEMBER hasPuck)
    Q_PROPERTY(bool hadPuck MEMBER hadPuck)
    Q_PROPERTY(bool isStar MEMBER isStar)
public:
    // The defaults make up the empty row of a man who is absent or in the box: no id, number 0, no
    // puck.
    QString id, name;
    int number = 0;
    double along = 0, across = 0;
    bool isHome = false, hasPuck = false, hadPuck = false, isStar = false;
    bool operator==(const RinkCellRow&) const = default;
};

// Who sits in the box, and how long still.
struct PenaltyRow {
    Q_GADGET
    QML_VALUE_TYPE(penaltyRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString time MEMBER time)
    Q_PROPERTY(bool isHome MEMBER isHome)
public:
    QString name, time;
    bool isHome = false;
    bool operator==(const PenaltyRow&) const = default;
};

// The user's match on the rink.
class HockeyGameScreen : public AbstractMatchScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString shots MEMBER shots NOTIFY Changed)
    Q_PROPERTY(QString homeLine MEMBER homeLine NOTIFY Changed)
    Q_PROPERTY(QString awayLine MEMBER awayLine NOTIFY Changed)
    Q_PROPERTY(QPointF puckBefore MEMBER puckBefore NOTIFY Changed)
    Q_PROPERTY(QPointF puckFrom MEMBER puckFrom NOTIFY Changed)
    Q_PROPERTY(QPointF puck MEMBER puck NOTIFY Changed)
    Q_PROPERTY(int actionsPlayed MEMBER actionsPlayed NOTIFY Changed)
    Q_PROPERTY(bool isStolen MEMBER isStolen NOTIFY Changed)
    Q_PROPERTY(RowsModel* skaters READ GetSkaters CONSTANT)
    Q_PROPERTY(RowsModel* penalties READ GetPenalties CONSTANT)
    Q_PROPERTY(HockeyLines* lines READ GetLines CONSTANT)
    Q_PROPERTY(GamePopup* linesSheet READ GetLinesSheet CONSTANT)
public:
    Q_INVOKABLE void OnLinesClick();

    RowsModel* GetSkaters() { return &skaters; }
    RowsModel* GetPenalties() { return &penalties; }
    HockeyLines* GetLines() { return &lines; }
    GamePopup* GetLinesSheet() { return &linesSheet; }

protected:
    bool OpenGame() override;
    bool IsGameFinished() const override;
    void PlayAction() override;
    void PlayToTheEnd() override;
    bool StopForBreak() override;
    void UpdateInGameUi() override;
    const char* GetStandSound() const override { return "organ"; }
    std::shared_ptr<GameScore> DescribeSoFar() const override;
    QString GetMinute() const override;

private:
    HockeyGameSide& OwnSide() const;
    QString NameOf(bool ofHome, int player) const;
    QString DescribeAction() const;
    void TellWhatCounts();
    void UpdateRink();
    void UpdateLines();

    // Empty until OpenGame succeeds. Playing and drawing use it without a check, so OpenGame has
    // to come first.
    std::shared_ptr<HockeyGame> game;
    QString shots, homeLine, awayLine;
    bool isStolen = false;                  // nothing else has happened to the puck
    // Shares of the rink from 0 to 1, with the centre at 0.5. UpdateRink sets all three; when the
    // attacker keeps the puck, puckFrom and puck are the same spot.
    QPointF puckBefore{0.5, 0.5}, puckFrom{0.5, 0.5}, puck{0.5, 0.5};      // from the last action to who had it in this one, and on
    int actionsPlayed = 0;
    Rows<RinkCellRow> skaters;
    Rows<PenaltyRow> penalties;
    HockeyLines lines{this};
    GamePopup linesSheet{this};
};
