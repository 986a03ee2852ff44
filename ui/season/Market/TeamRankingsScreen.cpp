#include "TeamRankingsScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "SoccerStatsEngine.h"
#include "TeamUiUtils.h"

namespace {

enum Counted { Everybody, FieldPlayers, Goalies };

template <auto Stat> double SumOf(const SoccerTeam& team, Counted counted = Everybody) {
    double sum = 0;
    for (auto& player : team.ListPlayers)
        if (counted == Everybody || player->IsGoalie() == (counted == Goalies)) sum += (*player).*Stat;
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
    namespace Engine = SoccerStatsEngine;
    static constexpr Ranking RANKINGS[] = {
        {Engine::GetSortedTeamsByGoals, [](auto& team) { return SumOf<&SoccerPlayer::SeasonGoals>(team, FieldPlayers); }},
        {Engine::GetSortedTeamsByAssists, [](auto& team) { return SumOf<&SoccerPlayer::SeasonAssists>(team); }},
        {Engine::GetSortedTeamsByXg, [](auto& team) { return SumOf<&SoccerPlayer::SeasonXg>(team); }, Decimal},
        {Engine::GetSortedTeamsBySaves, [](auto& team) { return SumOf<&SoccerPlayer::SeasonStops>(team); }},
        {Engine::GetSortedTeamsByGoalsAllowed, [](auto& team) { return SumOf<&SoccerPlayer::SeasonGoals>(team, Goalies); }},
        {Engine::GetSortedTeamsByPopularity, [](auto& team) { return double(team.Popularity()); }, Millions},
    };
    const auto [sorted, value, format] = RANKINGS[tab];
    std::vector<RankingRow> rows;
    for (auto& team : sorted(*season))
        rows.push_back({team->Id, int(rows.size()) + 1, team->teamCompleteName(), "", ToText(value(*team), format), TeamUiUtils::GetTeamLogo(*team),
                        ColorUtils::ParseColor(team->Color), team == coachTeam, value(*team)});
    return rows;
}

void TeamRankingsScreen::OnRowClick(const QString& id) { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = id}); }
