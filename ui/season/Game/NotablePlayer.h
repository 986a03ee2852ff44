/*
 * Declares a small value with a player's name, figures, portrait and shirt colour, which can
 * travel to QML inside a QVariant without keeping the player or his team.
 */
#pragma once
#include <QColor>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SportsPlayer;
class SportsTeam;

// Somebody who made a difference, and how.
struct NotablePlayer {
    Q_GADGET
    QML_VALUE_TYPE(notablePlayer)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString stats MEMBER stats)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QColor shirt MEMBER shirt)
public:
    // A value type must also be constructible from nothing, as Qt makes empty ones itself.
    NotablePlayer() = default;
    NotablePlayer(const SportsPlayer& player, const SportsTeam& team, const QString& stats);

    QString name, stats, portrait;
    QColor shirt;
    bool operator==(const NotablePlayer&) const = default;
};
