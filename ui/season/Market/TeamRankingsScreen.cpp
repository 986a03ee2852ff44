/*
 * Ranks the clubs by the figures that the current sport defines, one tab for each. The labels and
 * GetRows read the same list, so a tab's position is the index of its ranking.
 */
#include "TeamRankingsScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void TeamRankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // The labels are appended on each arrival, so without this they would double when the user
    // comes back.
    tabs.clear();
    for (auto& ranking : Sport::Current().Tables().TeamRankings()) tabs << ranking.Label;
    AbstractRankingsScreen::OnNavigateTo(args, fromBack);
}

std::vector<RankingRow> TeamRankingsScreen::GetRows(int tab) const {
    const auto ranking = Sport::Current().Tables().TeamRankings().at(tab);
    std::vector<RankingRow> rows;
    for (auto& team : SportTables::Rank(*season, ranking)) {
        const double value = ranking.Value(*team);
        // The place is the number of rows so far plus one. Clubs with equal values therefore get
        // different places, in the order of Rank.
        rows.push_back({team->Id, int(rows.size()) + 1, team->teamCompleteName(), "", SportTables::ToText(value, ranking.Shown),
                        TeamUiUtils::GetTeamLogo(*team), ColorUtils::ParseColor(team->Color), team == coachTeam, value});
    }
    return rows;
}

void TeamRankingsScreen::OnRowClick(const QString& id) { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = id}); }
