#include "RankingsScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "SoccerStatsEngine.h"
#include "TeamUiUtils.h"

void RankingsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    tabs = GetStringArray("ranking_players");
    const auto* rankings = std::any_cast<RankingsArgs>(&args);
    if (!fromBack && rankings && rankings->IndexToNavigateTo > 0) SelectedTabIndex = rankings->IndexToNavigateTo;
    AbstractRankingsScreen::OnNavigateTo(args, fromBack);
}

std::vector<RankingRow> RankingsScreen::GetRows(int tab) const {
    enum Ranked { Everybody, FieldPlayers, Goalies };
    struct Ranking {
        double (*value)(const SoccerPlayer&);
        Format format;
        Ranked ranked = Everybody;
    };
    static constexpr Ranking RANKINGS[] = {
        {[](auto& player) { return double(player.SeasonGoals); }, Count, FieldPlayers},
        {[](auto& player) { return double(player.SeasonShots); }, Count},
        {[](auto& player) { return player.GetSeasonShootingPercentage(); }, Percentage, FieldPlayers},
        {[](auto& player) { return double(player.SeasonAssists); }, Count},
        {[](auto& player) { return player.GetSeasonPassingCompletion(); }, Percentage},
        {[](auto& player) { return player.SeasonXg; }, Decimal},
        {[](auto& player) { return player.GetSeasonSavePercentage(); }, Percentage, Goalies},
    };
    static constexpr std::size_t MAX_PLAYERS = 25;

    const auto [value, format, ranked] = RANKINGS[tab];
    auto players = SoccerStatsEngine::GetEligiblePlayersForRankings(*season, true);
    if (ranked != Everybody) std::erase_if(players, [&](auto& player) { return player->IsGoalie() != (ranked == Goalies); });
    std::ranges::stable_sort(players, std::greater(), [&](auto& player) { return value(*player); });
    players.resize(std::min(players.size(), MAX_PLAYERS));

    std::vector<RankingRow> rows;
    for (auto& player : players) {
        const auto team = season->GetPlayerTeamById(player->Id);
        rows.push_back({player->Id, int(rows.size()) + 1, player->Name, team->City, ToText(value(*player), format),
                        TeamUiUtils::GetPortrait(*player, team->Color), ColorUtils::ParseColor(team->Color), team == coachTeam, value(*player)});
    }
    return rows;
}

void RankingsScreen::OnRowClick(const QString& id) {
    const auto team = season->GetPlayerTeamById(id);
    SeePlayerDetails(team.get(), season->GetPlayerById(id).get(), false);
}
