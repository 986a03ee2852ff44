#pragma once
#include "ClubView.h"
#include "MatchMoment.h"
#include "QuindrelComponent.h"
#include "Rows.h"

#include <QPointF>
#include <QVariantList>

class BasketballGame;
class GameFxManager;
struct BasketballGameAction;

// A man on the floor: along the court from the home side's basket, across it from the benches.
struct CourtPlayerRow {
    Q_GADGET
    QML_VALUE_TYPE(courtPlayerRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(double along MEMBER along)
    Q_PROPERTY(double across MEMBER across)
    Q_PROPERTY(bool isHome MEMBER isHome)
    Q_PROPERTY(bool isActing MEMBER isActing)
    Q_PROPERTY(bool isStar MEMBER isStar)
public:
    QString id;
    int number = 0;
    double along = 0, across = 0;
    bool isHome = false;
    bool isActing = false, isStar = false;  // he had the ball or went for it; and what came of it is his
    bool operator==(const CourtPlayerRow&) const = default;
};

// Where the ball comes to, and when: in milliseconds since the action began. What was shot flies in an arc.
struct BallStop {
    Q_GADGET
    QML_VALUE_TYPE(ballStop)
    Q_PROPERTY(QPointF at MEMBER at)
    Q_PROPERTY(int time MEMBER time)
    Q_PROPERTY(double height MEMBER height)
    Q_PROPERTY(bool isHeld MEMBER isHeld)
public:
    QPointF at;
    int time = 0;
    double height = 0;                      // metres, of the arc that ends here
    bool isHeld = true;                     // by somebody, at his side
    bool operator==(const BallStop&) const = default;
};

// What is seen of a basketball match, whoever plays it and wherever: both fives, the ball on its way and what came of it.
class BasketballCourt : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(ClubView away MEMBER away NOTIFY Changed)
    Q_PROPERTY(bool isHalf MEMBER isHalf NOTIFY Changed)
    Q_PROPERTY(int actionsPlayed MEMBER actionsPlayed NOTIFY Changed)
    Q_PROPERTY(QVariantList way MEMBER way NOTIFY Changed)
    Q_PROPERTY(bool isBasket MEMBER isBasket NOTIFY Changed)
    Q_PROPERTY(QString mark MEMBER mark NOTIFY Changed)
    Q_PROPERTY(QString markName MEMBER markName NOTIFY Changed)
    Q_PROPERTY(QPointF markAt MEMBER markAt NOTIFY Changed)
    Q_PROPERTY(bool isMarkOfHome MEMBER isMarkOfHome NOTIFY Changed)
    Q_PROPERTY(RowsModel* players READ GetPlayers CONSTANT)
public:
    explicit BasketballCourt(QuindrelComponent* owner) : QuindrelComponent(owner) {}

    void Start(const ClubView& homeClub, const ClubView& awayClub);
    void Show(const BasketballGame& game);          // after each action
    void PlaySounds(GameFxManager& sounds) const;   // of the last one

    const QString& GetAction() const { return action; }         // in words
    int GetHeld() const { return held; }                        // milliseconds it deserves beyond the usual ones
    const MatchMoment& GetMoment() const { return moment; }     // when it is a big one
    RowsModel* GetPlayers() { return &players; }

private:
    void KeepFloors(const BasketballGame& game);
    void PlaceEverybody(const BasketballGame& game);
    void FollowBall(const BasketballGameAction& last);
    void Mark(const BasketballGameAction& last);
    void Describe(const BasketballGame& game);
    void Weigh(const BasketballGame& game);
    QPointF FromHome(QPointF seenByAttack) const;
    QPointF PlaceOf(bool isAttacking, int player) const;

    ClubView home, away;
    bool isHalf = false, isHomeAttacking = true, isBasket = false, isMarkOfHome = true;
    int actionsPlayed = 0, held = 0;
    QVariantList way;                       // of BallStop
    QString action, mark, markName;         // what came of it, and whose it is
    QPointF markAt;
    MatchMoment moment;
    const char* sound = "";
    std::vector<int> floors[2];             // who was on the floor at home and away when the action began
    std::vector<CourtPlayerRow> cells;
    Rows<CourtPlayerRow> players;
};
