#pragma once
#include "GamePopup.h"
#include "MpCoach.h"
#include "PondleUser.h"

// What is known of a coach: his club, his record, and how far he is from his next rank.
class MpProfilePopup : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(MpCoach coach MEMBER coach NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QColor color MEMBER color NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(int level MEMBER level NOTIFY Changed)
    Q_PROPERTY(QString rankLabel MEMBER rankLabel NOTIFY Changed)
    Q_PROPERTY(QString record MEMBER record NOTIFY Changed)
    Q_PROPERTY(int worldRank MEMBER worldRank NOTIFY Changed)
    Q_PROPERTY(QString nextRank MEMBER nextRank NOTIFY Changed)
    Q_PROPERTY(double progress MEMBER progress NOTIFY Changed)
    Q_PROPERTY(bool isVisitorMode MEMBER isVisitorMode NOTIFY Changed)
public:
    using GamePopup::GamePopup;

    void Show(const PondleUser& user, bool isVisitorMode);      // a visitor sees how somebody else stands
    Q_INVOKABLE void OnTagClick();

private:
    void UpdateNextRank(const PondleUser& user);

    MpCoach coach;
    QString name, background, record, rankLabel, nextRank;
    QColor color;
    int level = 1, worldRank = 0;
    double progress = 1;
    bool isVisitorMode = false;
};
