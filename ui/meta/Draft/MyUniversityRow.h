#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

// Something that a university spends its points on, or what a year of it brought.
struct MyUniversityRow {
    Q_GADGET
    QML_VALUE_TYPE(myUniversityRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString effect MEMBER effect)
    Q_PROPERTY(QString price MEMBER price)
    Q_PROPERTY(int value MEMBER value)
    Q_PROPERTY(bool isChosen MEMBER isChosen)
    Q_PROPERTY(bool canChoose MEMBER canChoose)
public:
    QString id, icon, name, detail, effect, price;
    int value = 0;
    bool isChosen = false, canChoose = false;
    bool operator==(const MyUniversityRow&) const = default;
};
