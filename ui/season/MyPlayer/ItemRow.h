/*
 * Holds the texts, picture and marks of one item for QML; the constructor fills all but the price,
 * and the picture can be had alone.
 */
#pragma once
#include <QMetaType>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

struct MyPlayerItem;

// A pair of boots, owned or for sale.
struct ItemRow {
    Q_GADGET
    QML_VALUE_TYPE(itemRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString rarity MEMBER rarity)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString effects MEMBER effects)
    Q_PROPERTY(QString price MEMBER price)
    Q_PROPERTY(QString picture MEMBER picture)
    Q_PROPERTY(bool isWorn MEMBER isWorn)
    Q_PROPERTY(bool isOwned MEMBER isOwned)
public:
    ItemRow() = default;
    // The names in skills must be in the order of the skills' numbers.
    ItemRow(const MyPlayerItem& item, const QStringList& skills);
    bool operator==(const ItemRow&) const = default;

    // Static, so that a screen can show the picture without building a row.
    static QString GetPicture(const MyPlayerItem& item);

    QString id, name, rarity, description, effects, price, picture; // price: only in the shop
    bool isWorn = false, isOwned = false;
};
