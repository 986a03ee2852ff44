#pragma once
#include <QMetaType>
#include <QString>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

class Season;
class SportsTeam;

// What a season in the tiers may be good for, and whether it is by now.
struct EpicGoalRow {
    Q_GADGET
    QML_VALUE_TYPE(epicGoalRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString reward MEMBER reward)
    Q_PROPERTY(bool isMet MEMBER isMet)
public:
    QString name, description, reward;
    bool isMet = false;

    static QVariantList Of(Season& season, const SportsTeam& coachTeam);
};
