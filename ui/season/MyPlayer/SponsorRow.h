/*
 * Declares a sponsor as a copyable value that QML reads field by field, in a list or as a single
 * property. It copies what it needs, so it does not refer to the metadata afterwards.
 */
#pragma once
#include <QColor>
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

struct MyPlayerSponsor;

// A sponsor, and what he wants before he signs.
struct SponsorRow {
    Q_GADGET
    QML_VALUE_TYPE(sponsorRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString hint MEMBER hint)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QColor color MEMBER color)
    Q_PROPERTY(bool isUnlocked MEMBER isUnlocked)
    Q_PROPERTY(bool isMine MEMBER isMine)
public:
    // The details screen holds a row before it knows its sponsor.
    SponsorRow() = default;
    SponsorRow(const MyPlayerSponsor& sponsor, bool isUnlocked, bool isPitcher);
    bool operator==(const SponsorRow&) const = default;

    QString id, name, description, hint, icon;
    QColor color;
    // Both are fixed when the row is built, so a new contract shows only in new rows.
    bool isUnlocked = false, isMine = false;
};
