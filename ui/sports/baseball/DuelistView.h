#pragma once
#include <QColor>
#include <QString>
#include <QtQml/qqmlregistration.h>

// Who stands at the plate, or on the mound, and what he has done today.
struct DuelistView {
    Q_GADGET
    QML_VALUE_TYPE(duelistView)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString detail MEMBER detail)
    Q_PROPERTY(QString today MEMBER today)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(QColor shirt MEMBER shirt)
    Q_PROPERTY(int energy MEMBER energy)
public:
    QString id, name, detail, today, portrait;
    QColor shirt;
    int energy = 0;
    bool operator==(const DuelistView&) const = default;
};
