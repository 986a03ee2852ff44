#pragma once
#include <QString>
#include <QtQml/qqmlregistration.h>

// A year on a LineChart.
struct ChartPoint {
    Q_GADGET
    QML_VALUE_TYPE(chartPoint)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(int value MEMBER value)
    Q_PROPERTY(int line MEMBER line)
public:
    QString label;
    int value = 0;
    int line = -1;              // of the list below that tells more of it; -1: none
    bool operator==(const ChartPoint&) const = default;
};
