#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

// A kind of trophy, and how many of it stand on the shelf.
struct TrophyRow {
    Q_GADGET
    QML_VALUE_TYPE(trophyRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(int count MEMBER count)
public:
    QString name, icon;
    int count = 0;
    bool operator==(const TrophyRow&) const = default;
};
