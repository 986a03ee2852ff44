/*
 * Carries one prospect to QML as a plain value, filled in one go from the player, the scout's name
 * and the report, so that the list needs none of the engine's types.
 */
#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

class SportsPlayer;
struct ScoutingReport;

// Somebody whom a scout has found, and what he says of him.
struct ProspectRow {
    Q_GADGET
    QML_VALUE_TYPE(prospectRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString subtitle MEMBER subtitle)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QString report MEMBER report)
    Q_PROPERTY(QString accuracy MEMBER accuracy)
    Q_PROPERTY(QString scout MEMBER scout)
    Q_PROPERTY(int rating MEMBER rating)
public:
    ProspectRow() = default;
    ProspectRow(const SportsPlayer& prospect, const QString& scoutName, const ScoutingReport& report, const QString& clubColor);
    // Compares field by field, so a field added later counts by itself.
    bool operator==(const ProspectRow&) const = default;

    // OnProspectClick gets this id back and finds the row by it.
    QString id, name, subtitle, portrait, report, accuracy, scout;
    int rating = 0;
};
