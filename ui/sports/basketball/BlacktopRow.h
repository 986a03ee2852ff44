#pragma once
#include <QColor>
#include <QObject>
#include <QtQml/qqmlregistration.h>

// Who waits on the court in the street. The coach's own substitutes come under his club's crest, all others under a sign of theirs.
struct BlacktopRow {
    Q_GADGET
    QML_VALUE_TYPE(blacktopRow)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QString sign MEMBER sign)
    Q_PROPERTY(QColor color MEMBER color)
    Q_PROPERTY(bool canPlay MEMBER canPlay)
public:
    int id = 0;
    QString name, description, crest, sign;
    QColor color;
    bool canPlay = true;
    bool operator==(const BlacktopRow&) const = default;
};
