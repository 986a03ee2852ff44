#pragma once
#include <QColor>
#include <QString>
#include <QtQml/qqmlregistration.h>

// What a match stands still for: a goal, with its scorer in his club's colour, or the final whistle.
struct MatchMoment {
    Q_GADGET
    QML_VALUE_TYPE(matchMoment)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QColor color MEMBER color)
public:
    QString title, name, portrait;
    QColor color{"#101815"};
    bool operator==(const MatchMoment&) const = default;
};
