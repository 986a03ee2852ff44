#pragma once
#include "SportsTeam.h"
#include "SportsTeamStats.h"

#include <QHash>

// A league's table: clubs grouped by conference in the order the conferences first appear, each group by ranking points,
// the league's own order among equals.
class StandingsCalculator {
public:
    using TeamList = std::vector<std::shared_ptr<SportsTeam>>;
    using StatsList = std::vector<const SportsTeamStats*>;

    StandingsCalculator(const TeamList& teams, const StatsList& stats);

    TeamList listTeams;         // in the table's order
    const std::shared_ptr<SportsTeam>& GetItem(int position) const { return listTeams[position]; }
    const SportsTeamStats* GetStatsByPosition(const QString& teamId) const { return mapTeamsStats.value(teamId); }

    // From 1, within the club's group.
    static std::vector<int> GetRankingOfTeams(const TeamList& teams, const StatsList& stats, const std::vector<QString>& teamIds);
    static TeamList SortTeamsByWinPoints(const TeamList& teams, const StatsList& stats);

private:
    QHash<QString, const SportsTeamStats*> mapTeamsStats;
};
