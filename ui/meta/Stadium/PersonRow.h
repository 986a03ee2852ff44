#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

// Somebody who can be hired for the ground: a chef, or who goes on expeditions.
struct PersonRow {
    Q_GADGET
    QML_VALUE_TYPE(personRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QString bio MEMBER bio)
    Q_PROPERTY(QString skills MEMBER skills)
    Q_PROPERTY(QString action MEMBER action)
    Q_PROPERTY(bool canAct MEMBER canAct)
public:
    QString id, name, subtitle, portrait, bio, skills;
    QString action;                         // what can be done with him: hired, for so much, or let go
    int price = 0;                          // in training points
    bool canAct = false;
    bool operator==(const PersonRow&) const = default;
};
