#pragma once
#include <QMetaType>
#include <QString>
#include <QtQml/qqmlregistration.h>

#include <vector>

class Season;
class SportsPlayer;

// A figure of a player's beside that of whoever leads the league in it.
struct SliceRow {
    Q_GADGET
    QML_VALUE_TYPE(sliceRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(double ratio MEMBER ratio)
public:
    QString name, value;
    double ratio = 0;               // 1: he leads it himself; 0 also while he has hardly played
    int ranking = 0;
    bool operator==(const SliceRow&) const = default;

    static std::vector<SliceRow> Of(const Season& season, const SportsPlayer& player);      // none in a sport that doesn't compare
};
