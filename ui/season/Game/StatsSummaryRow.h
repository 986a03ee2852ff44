#pragma once
#include "Rows.h"
#include "SportTables.h"

// One thing both sides have done, side by side.
struct StatsSummaryRow {
    Q_GADGET
    QML_VALUE_TYPE(statsSummaryRow)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString home MEMBER home)
    Q_PROPERTY(QString away MEMBER away)
    Q_PROPERTY(double homeShare MEMBER homeShare)
    Q_PROPERTY(double awayShare MEMBER awayShare)
public:
    QString label, home, away;
    double homeShare = 0, awayShare = 0;            // of the higher of the two
    bool operator==(const StatsSummaryRow&) const = default;

    static std::vector<StatsSummaryRow> Of(const std::vector<SportTables::Comparison>& comparisons);
};
