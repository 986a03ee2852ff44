/*
 * Describes one line of a match's story as a value QML can read: three strings, the minute among
 * them being text as well.
 */
#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

// What has been told of a match.
struct MatchEventRow {
    Q_GADGET
    QML_VALUE_TYPE(matchEventRow)
    Q_PROPERTY(QString minute MEMBER minute)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString text MEMBER text)
public:
    QString minute, icon, text;
    bool operator==(const MatchEventRow&) const = default;
};
