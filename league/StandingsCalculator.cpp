/*
 * Orders clubs by the ranking points of their records, group by group for a table or all together
 * in SortTeamsByWinPoints. Records are looked up by club id in a hash of plain pointers, so they
 * must outlive the calculator.
 */
#include "StandingsCalculator.h"

namespace {

// When two records carry the same TeamId, the later one wins.
QHash<QString, const SportsTeamStats*> ByTeam(const StandingsCalculator::StatsList& stats) {
    QHash<QString, const SportsTeamStats*> byTeam;
    for (auto* record : stats) byTeam[record->TeamId] = record;
    return byTeam;
}

void SortByPoints(std::ranges::range auto&& teams, const QHash<QString, const SportsTeamStats*>& stats) {
    std::ranges::stable_sort(teams, std::greater(), [&](const std::shared_ptr<SportsTeam>& team) {
        const auto* record = stats.value(team->Id);
        // A club without a record sorts as if it had 0 points.
        return record ? record->GetRankingPoints() : 0;
    });
}

}

StandingsCalculator::StandingsCalculator(const TeamList& teams, const StatsList& stats) : mapTeamsStats(ByTeam(stats)) {
    std::vector<int> groups;
    for (auto& team : teams)
        if (!std::ranges::count(groups, team->StandingsGroup())) groups.push_back(team->StandingsGroup());
    for (const int group : groups) {
        // An index rather than an iterator, since appending the group may reallocate the vector.
        const auto first = listTeams.size();
        std::ranges::copy_if(teams, std::back_inserter(listTeams), [&](auto& team) { return team->StandingsGroup() == group; });
        SortByPoints(std::ranges::subrange(listTeams.begin() + first, listTeams.end()), mapTeamsStats);
    }
}

std::vector<int> StandingsCalculator::GetRankingOfTeams(const TeamList& teams, const StatsList& stats, const std::vector<QString>& teamIds) {
    const StandingsCalculator standings(teams, stats);
    std::vector<int> ranks;
    for (auto& id : teamIds) {
        const auto team = std::ranges::find(standings.listTeams, id, &SportsTeam::Id);
        // Counts the clubs of the same group placed above, plus one: fourth in the list but second
        // of its group gives 2. An unknown id gives 0.
        ranks.push_back(team == standings.listTeams.end() ? 0 : 1 + int(std::count_if(standings.listTeams.begin(), team, [&](auto& other) {
            return other->StandingsGroup() == (*team)->StandingsGroup();
        })));
    }
    return ranks;
}

StandingsCalculator::TeamList StandingsCalculator::SortTeamsByWinPoints(const TeamList& teams, const StatsList& stats) {
    TeamList sorted = teams;
    SortByPoints(sorted, ByTeam(stats));
    return sorted;
}
