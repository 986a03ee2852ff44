/*
 * Holds one position's card in the collection and the legends on it, as value types that QML can
 * read.
 */
#pragma once
#include <QString>
#include <QVariantList>
#include <QtQml/qqmlregistration.h>

struct LegendRow {
    Q_GADGET
    QML_VALUE_TYPE(legendRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(bool isCollected MEMBER isCollected)
public:
    // For a legend not yet collected the name is "?" and the portrait is empty.
    QString name, portrait;
    bool isCollected = false;
    bool operator==(const LegendRow&) const = default;
};

// The legends of one position.
struct LegendsCard {
    Q_GADGET
    QML_VALUE_TYPE(legendsCard)
    Q_PROPERTY(QString position MEMBER position)
    Q_PROPERTY(QString count MEMBER count)
    Q_PROPERTY(QVariantList legends MEMBER legends)
public:
    // The count is ready-made text, collected over listed, such as 2/5.
    QString position, count;
    QVariantList legends;
    bool operator==(const LegendsCard&) const = default;
};
