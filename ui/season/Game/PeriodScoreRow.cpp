/*
 * Lays the current sport's period table out as rows for QML, a heading first and then a row for
 * each line of the table.
 */
#include "PeriodScoreRow.h"
#include "Sport.h"

std::vector<PeriodScoreRow> PeriodScoreRow::Of(const GameScore& game, const ClubView& home, const ClubView& away) {
    const auto table = Sport::Current().Tables().PeriodByPeriod(game);
    if (table.Lines.empty()) return {};
    // The heading has neither name nor crest, only the column titles. It carries the same count of
    // totals as the rows below.
    std::vector<PeriodScoreRow> rows{{"", "", table.Columns, table.TotalsCount}};
    for (auto& line : table.Lines) {
        // PlayerId holds a club's id in this table. Whatever isn't the home club's is taken for
        // the visitors'.
        const ClubView& club = line.PlayerId == home.id ? home : away;
        rows.push_back({club.name, club.crest, line.Values, table.TotalsCount});
    }
    return rows;
}
