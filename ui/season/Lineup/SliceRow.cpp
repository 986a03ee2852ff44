#include "SliceRow.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"

std::vector<SliceRow> SliceRow::Of(const Season& season, const SportsPlayer& player) {
    const SportTables& tables = Sport::Current().Tables();
    const auto rankings = tables.Rankings();
    std::vector<SliceRow> slices;
    for (const int number : tables.ComparedRankings(player)) {
        const auto& ranking = rankings.at(number);
        const auto leaders = SportTables::Rank(season, ranking);
        const double own = ranking.Value(player), best = leaders.empty() ? 0 : ranking.Value(*leaders[0]);
        const double ratio = ranking.IsLowestFirst ? NumberExtensions::Ratio(best, own) : NumberExtensions::Ratio(own, best);
        slices.push_back({ranking.Label, SportTables::ToText(own, ranking.Shown), std::clamp(ratio, 0.0, 1.0), number});
    }
    return slices;
}
