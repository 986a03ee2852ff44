/*
 * Carries what QML shows of one friend, as a plain value without any logic.
 */
#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

// A friend, by what he wrote last.
struct FriendRow {
    Q_GADGET
    QML_VALUE_TYPE(friendRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(bool isRead MEMBER isRead)
public:
    QString id, name, subtitle, portrait;
    // Read unless set otherwise, so no row looks new by accident.
    bool isRead = true;
    bool operator==(const FriendRow&) const = default;
};
