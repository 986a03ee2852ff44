#pragma once
#include "ClubView.h"
#include "MatchMoment.h"
#include "QuindrelComponent.h"
#include "Rows.h"

#include <QPointF>
#include <QVariantList>

class FootballGame;
class GameFxManager;
struct FootballGameAction;
struct FootballSituation;

// A man on the field: yards from the home side's goal line, and a share of the width.
struct FieldPlayerRow {
    Q_GADGET
    QML_VALUE_TYPE(fieldPlayerRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(double yards MEMBER yards)
    Q_PROPERTY(double across MEMBER across)
    Q_PROPERTY(bool isHome MEMBER isHome)
    Q_PROPERTY(bool isActing MEMBER isActing)
    Q_PROPERTY(bool isStar MEMBER isStar)
public:
    QString id;
    int number = 0;
    double yards = 0, across = 0;
    bool isHome = false;
    bool isActing = false, isStar = false;          // he had the ball or went for it; and what came of it is his
    bool operator==(const FieldPlayerRow&) const = default;
};

// Where the ball comes to, and when: in milliseconds since the snap. What is thrown or kicked flies in an arc.
struct FieldBallStop {
    Q_GADGET
    QML_VALUE_TYPE(fieldBallStop)
    Q_PROPERTY(QPointF at MEMBER at)
    Q_PROPERTY(int time MEMBER time)
    Q_PROPERTY(double height MEMBER height)
public:
    QPointF at;
    int time = 0;
    double height = 0;                              // yards, of the arc that ends here
    bool operator==(const FieldBallStop&) const = default;
};

// A play of a drive: from where to where, in yards from the home side's goal line.
struct DrivePlayRow {
    Q_GADGET
    QML_VALUE_TYPE(drivePlayRow)
    Q_PROPERTY(double from MEMBER from)
    Q_PROPERTY(double to MEMBER to)
public:
    double from = 0, to = 0;
    bool operator==(const DrivePlayRow&) const = default;
};

// What is seen of a football match: both elevens at the line, the ball on its way, how far they still have to go, and what the
// drive has brought.
class FootballField : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(ClubView home MEMBER home NOTIFY Changed)
    Q_PROPERTY(ClubView away MEMBER away NOTIFY Changed)
    Q_PROPERTY(int playsPlayed MEMBER playsPlayed NOTIFY Changed)
    Q_PROPERTY(bool isHomeAttacking MEMBER isHomeAttacking NOTIFY Changed)
    Q_PROPERTY(double line MEMBER line NOTIFY Changed)
    Q_PROPERTY(double lineToGain MEMBER lineToGain NOTIFY Changed)
    Q_PROPERTY(double middle MEMBER middle NOTIFY Changed)
    Q_PROPERTY(QVariantList way MEMBER way NOTIFY Changed)
    Q_PROPERTY(QString mark MEMBER mark NOTIFY Changed)
    Q_PROPERTY(QString markName MEMBER markName NOTIFY Changed)
    Q_PROPERTY(bool isMarkOfHome MEMBER isMarkOfHome NOTIFY Changed)
    Q_PROPERTY(QString down MEMBER down NOTIFY Changed)
    Q_PROPERTY(QString spot MEMBER spot NOTIFY Changed)
    Q_PROPERTY(QString helmet MEMBER helmet NOTIFY Changed)
    Q_PROPERTY(bool isBallOfHome MEMBER isBallOfHome NOTIFY Changed)
    Q_PROPERTY(int downNumber MEMBER downNumber NOTIFY Changed)
    Q_PROPERTY(QString drive MEMBER drive NOTIFY Changed)
    Q_PROPERTY(bool isDriveOfHome MEMBER isDriveOfHome NOTIFY Changed)
    Q_PROPERTY(RowsModel* players READ GetPlayers CONSTANT)
    Q_PROPERTY(RowsModel* drivePlays READ GetDrivePlays CONSTANT)
public:
    explicit FootballField(QuindrelComponent* owner) : QuindrelComponent(owner) {}

    void Start(const FootballGame& game);
    void Show(const FootballGame& game);            // after each play
    void PlaySounds(GameFxManager& sounds) const;   // of the last one

    const QString& GetAction() const { return action; }         // in words
    int GetHeld() const { return held; }                        // milliseconds it deserves beyond the usual ones
    const MatchMoment& GetMoment() const { return moment; }     // when it is a big one
    RowsModel* GetPlayers() { return &players; }
    RowsModel* GetDrivePlays() { return &drivePlays; }

private:
    void PlaceEverybody(const FootballGame& game);
    void FollowBall(const FootballGameAction& last);
    double GetEnd(const FootballGameAction& last) const;
    void Describe(const FootballGame& game);
    void TellSituation(const FootballGame& game);
    void TellDrive(const FootballGame& game);
    void Weigh(const FootballGame& game);
    double YardsOf(bool ofHome, double distanceToGoal) const { return ofHome ? 100 - distanceToGoal : distanceToGoal; }
    QString SpotOf(const FootballGame& game, double yards) const;

    ClubView home, away;                            // by the names that stand in their end zones
    int playsPlayed = 0, downNumber = 0, held = 0;
    bool isHomeAttacking = true, isMarkOfHome = true, isDriveOfHome = true, isBallOfHome = true;
    double line = 35, lineToGain = 45, middle = 35;
    double carrierAcross = 0.5;
    QVariantList way;                               // of FieldBallStop
    QString action, mark, markName, down, spot, drive;
    QString helmet;                                 // of whose ball it is
    MatchMoment moment;
    const char* sound = "";
    Rows<FieldPlayerRow> players;
    Rows<DrivePlayRow> drivePlays;
};
