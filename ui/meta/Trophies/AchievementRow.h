/*
 * Holds the plain values that QML shows for achievements: a single one, and a card that gathers a
 * category's under a title.
 */
#pragma once
#include <QString>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

struct AchievementRow {
    Q_GADGET
    QML_VALUE_TYPE(achievementRow)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(bool isUnlocked MEMBER isUnlocked)
public:
    // While the achievement is locked, icon holds a lock instead of its own picture.
    QString icon, name, description;
    bool isUnlocked = false;
    bool operator==(const AchievementRow&) const = default;
};

// A category of achievements, and what it brings when it is complete.
struct AchievementsCard {
    Q_GADGET
    QML_VALUE_TYPE(achievementsCard)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QVariantList achievements MEMBER achievements)
public:
    QString title, subtitle;
    // Each entry is an AchievementRow wrapped in a QVariant, so comparing two cards also compares
    // their rows.
    QVariantList achievements;
    bool operator==(const AchievementsCard&) const = default;
};
