/*
 * Ranks the stadiums of the league, one tab for each ranking that StadiumEngine offers. Tabs and
 * rankings are matched by position.
 */
#include "StadiumRankingsScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "TeamUiUtils.h"

void StadiumRankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // Cuts the labels to the number of rankings, so that no tab points past the end of
    // GetRankings. They are set before the base class handles the arrival.
    tabs = GetStringArray("ranking_stadium_teams").mid(0, int(StadiumEngine::GetInstance().GetRankings().size()));
    AbstractRankingsScreen::OnNavigateTo(args, fromBack);
}

std::vector<RankingRow> StadiumRankingsScreen::GetRows(int tab) const {
    auto& engine = StadiumEngine::GetInstance();
    const auto ranking = engine.GetRankings()[tab];
    std::vector<RankingRow> rows;
    for (auto* stadium : engine.GetRanking(ranking)) {
        const auto team = season->GetTeamById(stadium->TeamId);
        // A ground without a team gets no row. Places come from the engine and not from a count of
        // rows, so leaving one out does not renumber the others.
        if (!team) continue;
        const int value = engine.GetRankingValue(*stadium, ranking);
        rows.push_back({team->Id, engine.GetPlace(*stadium, ranking), stadium->Name, "", NumberExtensions::ToGrouped(value), TeamUiUtils::GetTeamLogo(*team),
                        ColorUtils::ParseColor(team->Color), team == coachTeam, double(value)});
    }
    return rows;
}

void StadiumRankingsScreen::OnRowClick(const QString& id) { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = id}); }
