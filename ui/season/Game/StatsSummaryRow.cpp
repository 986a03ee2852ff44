/*
 * Turns comparisons of two sides into rows with formatted figures and bar lengths.
 */
#include "StatsSummaryRow.h"

std::vector<StatsSummaryRow> StatsSummaryRow::Of(const std::vector<SportTables::Comparison>& comparisons) {
    std::vector<StatsSummaryRow> rows;
    for (auto& [label, home, away, format] : comparisons) {
        // The higher side gets a share of 1: with 6 and 4 the shares are 1 and about 0.67. The
        // floor of 0.001 keeps 0 and 0 from dividing by zero; both shares are then 0.
        const double highest = std::max({home, away, 0.001});
        rows.push_back({label, SportTables::ToText(home, format), SportTables::ToText(away, format), home / highest, away / highest});
    }
    return rows;
}
