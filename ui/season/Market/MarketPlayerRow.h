/*
 * Carries one market list entry to QML as a value, with its texts already made.
 */
#pragma once
#include <QColor>
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SportsPlayer;
class SportsTeam;

// A player in the lists of the market.
struct MarketPlayerRow {
    Q_GADGET
    QML_VALUE_TYPE(marketPlayerRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QColor shirt MEMBER shirt)
    Q_PROPERTY(int rating MEMBER rating)
public:
    MarketPlayerRow() = default;
    MarketPlayerRow(const SportsPlayer& player, const SportsTeam& team);
    // Compares all the members, so a change of rating or detail alone makes two rows with the same
    // id unequal.
    bool operator==(const MarketPlayerRow&) const = default;

    QString id, name, detail, portrait; // detail: "AT, 24 · €3m"
    QColor shirt;
    int rating = 0;
};
