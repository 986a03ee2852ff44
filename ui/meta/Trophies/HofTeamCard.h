/*
 * Holds what the hall of fame shows of a player and of a club, as value types that QML can read.
 */
#pragma once
#include "ClubView.h"

#include <QVariantList>

struct HofPlayerRow {
    Q_GADGET
    QML_VALUE_TYPE(hofPlayerRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString figures MEMBER figures)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(int allStars MEMBER allStars)
    Q_PROPERTY(int mvps MEMBER mvps)
public:
    QString id, name, figures, portrait;
    // Stay 0 in the rows of the retired list, which sets neither.
    int allStars = 0, mvps = 0;
    bool operator==(const HofPlayerRow&) const = default;
};

// A club and its immortals.
struct HofTeamCard {
    Q_GADGET
    QML_VALUE_TYPE(hofTeamCard)
    Q_PROPERTY(ClubView club MEMBER club)
    Q_PROPERTY(QVariantList players MEMBER players)
public:
    ClubView club;
    // HofScreen puts a HofPlayerRow wrapped in a QVariant here for each player.
    QVariantList players;
    bool operator==(const HofTeamCard&) const = default;
};
