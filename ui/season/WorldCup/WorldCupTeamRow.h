#pragma once
#include <QObject>
#include <QtQml/qqmlregistration.h>

// A selection that would like the user on its bench.
struct WorldCupTeamRow {
    Q_GADGET
    QML_VALUE_TYPE(worldCupTeamRow)
    Q_PROPERTY(int continentId MEMBER continentId)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString continent MEMBER continent)
    Q_PROPERTY(QString name MEMBER name)
public:
    bool operator==(const WorldCupTeamRow&) const = default;

    int continentId = 0;
    QString crest, continent, name;
};
