/*
 * Carries one scout's card to QML as a plain value. ScoutingScreen makes one for each scout, in
 * the order of the engine's list, so a card's position is also the scout's index.
 */
#pragma once
#include <QColor>
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

struct Continent;
struct Scout;

// A continent and the scout who travels there.
struct ScoutingRow {
    Q_GADGET
    QML_VALUE_TYPE(scoutingRow)
    Q_PROPERTY(QString continent MEMBER continent)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(bool isWaiting MEMBER isWaiting)
    Q_PROPERTY(bool canLevelUp MEMBER canLevelUp)
public:
    ScoutingRow() = default;
    ScoutingRow(const Continent& continent, const Scout& scout, const QString& clubColor);
    bool operator==(const ScoutingRow&) const = default;

    QString continent, picture, name, portrait, status;
    // The order matters: the constructor works out canLevelUp from isWaiting, and fields are set
    // in the order of declaration.
    bool isWaiting = false, canLevelUp = false;
};
