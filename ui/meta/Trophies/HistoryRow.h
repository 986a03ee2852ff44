#pragma once
#include "ClubView.h"

#include <QStringList>

// A past season: who won the cup, how the club did that the user had then, and whom the league chose.
struct HistoryRow {
    Q_GADGET
    QML_VALUE_TYPE(historyRow)
    Q_PROPERTY(QString year MEMBER year)
    Q_PROPERTY(ClubView champion MEMBER champion)
    Q_PROPERTY(QString record MEMBER record)
    Q_PROPERTY(QStringList winners MEMBER winners)
public:
    QString year;
    ClubView champion;
    QString record;
    QStringList winners;
    bool operator==(const HistoryRow&) const = default;
};
