#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

// A piece of the prodigy's equipment, or the place where one is missing.
struct EquipmentRow {
    Q_GADGET
    QML_VALUE_TYPE(equipmentRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString effects MEMBER effects)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(int rarity MEMBER rarity)
    Q_PROPERTY(QString action MEMBER action)
    Q_PROPERTY(QString fullPrice MEMBER fullPrice)
    Q_PROPERTY(bool canAct MEMBER canAct)
public:
    QString id, name, effects, picture;
    int rarity = -1;                                    // from 0; none in an empty place
    QString action, fullPrice;                          // fullPrice: only of a bargain
    bool canAct = true;
    bool operator==(const EquipmentRow&) const = default;
};
