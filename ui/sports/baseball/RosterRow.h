#pragma once
#include <QMetaType>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

// A player in the roster, with the figures that the user has chosen.
struct RosterRow {
    Q_GADGET
    QML_VALUE_TYPE(rosterRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString position MEMBER position)
    Q_PROPERTY(QStringList values MEMBER values)
public:
    QString id, name, position;
    QStringList values;
    bool operator==(const RosterRow&) const = default;
};
