#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

// Something to buy for the stadium: a shop, a decoration or an event.
struct StadiumRow {
    Q_GADGET
    QML_VALUE_TYPE(stadiumRow)
    Q_PROPERTY(int id MEMBER id)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString gain MEMBER gain)
    Q_PROPERTY(QString price MEMBER price)
    Q_PROPERTY(bool canPay MEMBER canPay)
public:
    int id = 0;
    QString icon, name, description, gain, price;
    bool canPay = false;
    bool operator==(const StadiumRow&) const = default;
};
