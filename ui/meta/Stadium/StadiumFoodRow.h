/*
 * Carries one dish of the menu to QML as a plain value.
 */
#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

// Something on the menu.
struct StadiumFoodRow {
    Q_GADGET
    QML_VALUE_TYPE(stadiumFoodRow)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString note MEMBER note)
public:
    // StadiumFoodScreen fills the fields by position, so their order matters.
    int id = 0;
    QString icon, name, note;
    bool operator==(const StadiumFoodRow&) const = default;
};
