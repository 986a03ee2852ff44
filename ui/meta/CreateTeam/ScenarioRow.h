/*
 * Carries one scenario to a QML list as a plain value; limit may hold a problem text instead.
 */
#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

struct ScenarioRow {
    Q_GADGET
    QML_VALUE_TYPE(scenarioRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString limit MEMBER limit)
    Q_PROPERTY(QString background MEMBER background)
public:
    QString id, name, limit, background;
    bool operator==(const ScenarioRow&) const = default;
};
