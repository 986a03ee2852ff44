#pragma once
#include "BaseballGame.h"
#include "Dice.h"
#include "QuindrelComponent.h"

#include <QPointF>
#include <QVariantList>

class GameFxManager;

// On his way from base to base: 0 is the plate, 4 home again.
struct RunnerRow {
    Q_GADGET
    QML_VALUE_TYPE(runnerRow)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(double from MEMBER from)
    Q_PROPERTY(double to MEMBER to)
    Q_PROPERTY(bool isOut MEMBER isOut)
public:
    int number = 0;
    double from = 0, to = 0;
    bool isOut = false;
};

// What is seen of a baseball match: who stands in the field, the runners, and the ball that one batter has hit or missed. Points are
// in metres from home plate, to the right and ahead.
class BaseballField : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(int plays MEMBER plays NOTIFY Changed)
    Q_PROPERTY(int length MEMBER length NOTIFY Changed)
    Q_PROPERTY(QVariantList fielders READ GetFielders CONSTANT)
    Q_PROPERTY(QVariantList runners MEMBER runners NOTIFY Changed)
    Q_PROPERTY(int fielder MEMBER fielder NOTIFY Changed)
    Q_PROPERTY(QPointF ball MEMBER ball NOTIFY Changed)
    Q_PROPERTY(double height MEMBER height NOTIFY Changed)
    Q_PROPERTY(int outs MEMBER outs NOTIFY Changed)
    Q_PROPERTY(QString outsText READ GetOutsText NOTIFY Changed)
    Q_PROPERTY(bool isHomeAtBat MEMBER isHomeAtBat NOTIFY Changed)
    Q_PROPERTY(QString mark MEMBER mark NOTIFY Changed)
public:
    // One batter: how it ended, and everything that was recorded until then.
    struct Play {
        GameHit::Result Result;
        std::shared_ptr<BaseballBatter> Batter;
        std::shared_ptr<BaseballPitcher> Pitcher;
        bool IsHomeAtBat;
        std::vector<GameHit> Records;

        int CountRuns() const { return int(std::ranges::count(Records, GameHit::RUN, &GameHit::result)); }
    };

    using QuindrelComponent::QuindrelComponent;
    void Show(const BaseballGame& game);            // as it stands
    Play Watch(BaseballGame& game);                 // plays to the next batter
    void PlaySounds(GameFxManager& sounds, const Play& play) const;
    int GetHeld() const { return length - SHORT; }

private:
    static constexpr int SHORT = 400;               // milliseconds

    static QVariantList GetFielders();
    QString GetOutsText() const { return GetString("diamond_outs", outs); }
    void FollowBall(GameHit::Result result);

    int plays = 0, length = SHORT, fielder = -1, outs = 0;
    QVariantList runners;                           // of RunnerRow
    QPointF ball;
    double height = 0;
    bool isHomeAtBat = false;
    QString mark;
    Dice dice{1};                                   // for what no record tells: where a ball came down
};
