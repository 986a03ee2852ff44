/*
 * Compares a player's figures with the league's best, one slice for each ranking the sport
 * compares for him.
 */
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
        const auto ranked = SportTables::Rank(season, ranking);
        const double own = ranking.Value(player);
        double ratio = 0;
        // Being in the list also means that it isn't empty, which ranked[0] needs.
        if (std::ranges::count(ranked, player.Id, &SportsPlayer::Id) > 0) {
            const double best = ranking.Value(*ranked[0]);
            // Where low is good the fraction is turned round: own 4 against best 2 is taken as 2
            // over 4. Equality is tested first, so that 0 against 0 gives 1.
            ratio = !ranking.IsLowestFirst ? NumberExtensions::Ratio(own, best) : own == best ? 1 : NumberExtensions::Ratio(best, own);
        }
        slices.push_back({ranking.Label, SportTables::ToText(own, ranking.Shown), ratio, number});
    }
    return slices;
}
