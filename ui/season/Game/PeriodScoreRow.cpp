#include "PeriodScoreRow.h"
#include "Sport.h"

// The board has room for nine periods: of a long match the last ones are seen.
std::vector<PeriodScoreRow> PeriodScoreRow::Of(const GameScore& game, const ClubView& home, const ClubView& away) {
    constexpr int PERIODS = 9;
    const auto table = Sport::Current().Tables().PeriodByPeriod(game);
    if (table.Lines.empty()) return {};
    const int totals = table.TotalsCount;
    const auto shown = [&](const QStringList& values) { return values.mid(std::max<qsizetype>(0, values.size() - totals - PERIODS)); };
    std::vector<PeriodScoreRow> rows{{"", "", shown(table.Columns), totals}};
    for (auto& line : table.Lines) {
        const ClubView& club = line.PlayerId == home.id ? home : away;
        rows.push_back({club.name, club.crest, shown(line.Values), totals});
    }
    return rows;
}
