#pragma once
#include <QColor>
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

// A club as screens show it.
struct ClubView {
    Q_GADGET
    QML_VALUE_TYPE(clubView)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString crest MEMBER crest)
    Q_PROPERTY(QColor color MEMBER color)
public:
    QString id, name, crest; // crest: its picture's address
    QColor color{"#101815"};
    bool operator==(const ClubView&) const = default;
};
