#include "TeamRankingsScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "SoccerStatsEngine.h"
#include "TeamUiUtils.h"

namespace {

template <class Value> double Sum(const SoccerTeam& team, const Value& value) {
    double sum = 0;
    for (auto& player : team.ListPlayers) sum += value(*player);
    return sum;
}

}

void TeamRankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    tabs = GetStringArray("ranking_teams");
    AbstractRankingsScreen::OnNavigateTo(args, fromBack);
}

std::vector<RankingRow> TeamRankingsScreen::GetRows(int tab) const {
    struct Ranking {
        SoccerStatsEngine::TeamList (*sorted)(const SoccerSeason&);
        double (*value)(const SoccerTeam&);
        Format format = Count;
    };
    static constexpr Ranking RANKINGS[] = {
        {SoccerStatsEngine::GetSortedTeamsByGoals, [](auto& team) { return Sum(team, [](auto& player) { return player.IsGoalie() ? 0 : player.SeasonGoals; }); }},
        {SoccerStatsEngine::GetSortedTeamsByAssists, [](auto& team) { return Sum(team, [](auto& player) { return player.SeasonAssists; }); }},
        {SoccerStatsEngine::GetSortedTeamsByXg, [](auto& team) { return Sum(team, [](auto& player) { return player.SeasonXg; }); }, Decimal},
        {SoccerStatsEngine::GetSortedTeamsBySaves, [](auto& team) { return Sum(team, [](auto& player) { return player.SeasonStops; }); }},
        {SoccerStatsEngine::GetSortedTeamsByGoalsAllowed, [](auto& team) { return Sum(team, [](auto& player) { return player.IsGoalie() ? player.SeasonGoals : 0; }); }},
        {SoccerStatsEngine::GetSortedTeamsByPopularity, [](auto& team) { return double(team.Popularity()); }, Millions},
    };
    const auto [sorted, value, format] = RANKINGS[tab];
    std::vector<RankingRow> rows;
    for (auto& team : sorted(*season))
        rows.push_back({team->Id, int(rows.size()) + 1, team->teamCompleteName(), "", ToText(value(*team), format), TeamUiUtils::GetTeamLogo(*team),
                        ColorUtils::ParseColor(team->Color), team == coachTeam, value(*team)});
    return rows;
}

void TeamRankingsScreen::OnRowClick(const QString& id) { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = id}); }
