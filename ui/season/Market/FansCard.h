#pragma once
#include <QList>
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class Season;
class SportsTeam;

// How many follow the club, and what that brings it.
struct FansCard {
    Q_GADGET
    QML_VALUE_TYPE(fansCard)
    Q_PROPERTY(int popularity MEMBER popularity)
    Q_PROPERTY(int mostFans MEMBER mostFans)
    Q_PROPERTY(QList<int> levels MEMBER levels)
    Q_PROPERTY(QString fans MEMBER fans)
    Q_PROPERTY(QString currentBonus MEMBER currentBonus)
    Q_PROPERTY(QString trend MEMBER trend)
public:
    FansCard() = default;
    FansCard(const Season& season, const SportsTeam& team);
    bool operator==(const FansCard&) const = default;

    int popularity = 0, mostFans = 200; // where the bar ends
    QList<int> levels;                  // each brings a higher bonus
    QString fans, currentBonus, trend;
};
