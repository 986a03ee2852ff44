#pragma once
#include <QObject>
#include <QtQml/qqmlregistration.h>

// A selection of the cup.
struct WorldCupTeamRow {
    Q_GADGET
    QML_VALUE_TYPE(worldCupTeamRow)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString name MEMBER name)
public:
    bool operator==(const WorldCupTeamRow&) const = default;

    int id = 0;
    QString crest, detail, name; // detail: where it comes from, or its record
};
