/*
 * Fills the ranking tabs from the current sport's tables and lists the first players of a tab's
 * ranking. Tabs and rows both go by the position in Rankings(), so a tab's number must match its
 * ranking there.
 */
#include "RankingsScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void RankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    tabs.clear();
    for (auto& ranking : Sport::Current().Tables().Rankings()) tabs << ranking.Label;
    const auto* rankings = std::any_cast<RankingsArgs>(&args);
    // An index of 0 leaves SelectedTabIndex as it is, and so does a return from another screen.
    if (!fromBack && rankings && rankings->IndexToNavigateTo > 0) SelectedTabIndex = rankings->IndexToNavigateTo;
    AbstractRankingsScreen::OnNavigateTo(args, fromBack);
}

std::vector<RankingRow> RankingsScreen::GetRows(int tab) const {
    constexpr std::size_t MAX_PLAYERS = 25;
    const auto ranking = Sport::Current().Tables().Rankings().at(tab);
    auto players = SportTables::Rank(*season, ranking);
    // The min keeps resize from adding empty players: 10 stay 10, and 400 become 25.
    players.resize(std::min(players.size(), MAX_PLAYERS));

    std::vector<RankingRow> rows;
    for (auto& player : players) {
        const auto team = season->GetPlayerTeamById(player->Id);
        const double value = ranking.Value(*player);
        // The size before the push gives places that start at 1.
        rows.push_back({player->Id, int(rows.size()) + 1, player->Name, team->City, SportTables::ToText(value, ranking.Shown),
                        TeamUiUtils::GetPortrait(*player, team->Color), ColorUtils::ParseColor(team->Color), team == coachTeam, value});
    }
    return rows;
}

void RankingsScreen::OnRowClick(const QString& id) {
    const auto team = season->GetPlayerTeamById(id);
    SeePlayerDetails(team.get(), season->GetPlayerById(id).get(), false);
}
