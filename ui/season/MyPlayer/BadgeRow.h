/*
 * Turns badges, and the categories that hold them, into values QML can read; a row keeps copies,
 * so it doesn't hang on the badge or player it was made from.
 */
#pragma once
#include <QMetaType>
#include <QString>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

class MyFranchisePlayer;
struct MyPlayerBadge;

struct BadgeRow {
    Q_GADGET
    QML_VALUE_TYPE(badgeRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(int difficulty MEMBER difficulty)
    Q_PROPERTY(bool isUnlocked MEMBER isUnlocked)
public:
    // Written out because the constructor below would otherwise take it away, and a member or an
    // empty badge needs it.
    BadgeRow() = default;
    BadgeRow(const MyPlayerBadge& badge, const MyFranchisePlayer& player);
    bool operator==(const BadgeRow&) const = default;

    QString name, description, icon;
    int difficulty = 0;
    bool isUnlocked = false;
};

struct BadgeCategoryRow {
    Q_GADGET
    QML_VALUE_TYPE(badgeCategoryRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString progress MEMBER progress)
    Q_PROPERTY(QVariantList badges MEMBER badges)
public:
    QString name, progress;
    QVariantList badges; // of BadgeRow
};
