#include "BoxscoreScreen.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

void BoxscoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    if (const auto* boxscore = std::any_cast<BoxscoreArgs>(&args)) {
        const auto day = season->GetGameDayById(boxscore->GameDayId);
        gameScore = boxscore->ArbitraryGameScore ? boxscore->ArbitraryGameScore : day ? day->GetGameScoreById(boxscore->GamescoreId) : nullptr;
    }
    if (gameScore) {
        homeTeam = gameScore->HomeTeam ? gameScore->HomeTeam : season->GetTeamById(gameScore->homeTeamId);
        visitorTeam = gameScore->VisitorTeam ? gameScore->VisitorTeam : season->GetTeamById(gameScore->visitorTeamId);
    }
    if (!homeTeam || !visitorTeam) return Finish();
    teams = {homeTeam->City, visitorTeam->City};
    UpdateUi();
}

void BoxscoreScreen::SelectTeam(bool isHome) {
    selectedTabIndex = isHome ? 0 : 1;
    UpdateUi();
}

void BoxscoreScreen::SelectPlayer(const QString& playerId) {
    if (const auto team = season->GetPlayerTeamById(playerId)) SeePlayerDetails(team.get(), team->GetPlayerById(playerId).get(), false);
}

// The field players by line and name, then the keepers.
void BoxscoreScreen::UpdateUi() {
    const bool isHome = selectedTabIndex == 0;
    const auto& lines = gameScore->GetTeamStats(isHome);
    auto list = (isHome ? homeTeam : visitorTeam)->ListPlayers;
    std::erase_if(list, [&](auto& player) {
        const auto line = lines.find(player->Id);
        return line == lines.end() || !line->second.HasPlayed();
    });
    std::ranges::stable_sort(list, [](auto& left, auto& right) { return left->Name.localeAwareCompare(right->Name) < 0; });
    std::ranges::stable_sort(list, {}, [](auto& player) { return std::pair(player->IsGoalie(), player->Position); });

    std::vector<BoxscoreRow> rows;
    for (bool hasKeeperHeader = false; auto& player : list) {
        if (rows.empty() && !player->IsGoalie()) rows.push_back({"", GetString("player_name"), GetStringArray("boxscore_field_columns"), true});
        if (player->IsGoalie() && !std::exchange(hasKeeperHeader, true))
            rows.push_back({"", GetString("boxscore_keepers"), GetStringArray("boxscore_keeper_columns"), true});
        const SoccerGameStats& stats = lines.at(player->Id);
        const QString mark = NumberExtensions::ToSimplePercentageString(stats.GetGameScoreAsSoccerRating());
        QStringList figures{QString("%1/%2").arg(stats.Goals).arg(stats.Shots), QString::number(stats.Assists),
                            QString::number(NumberExtensions::WholePercent(stats.PassingSuccessPercentage())), mark};
        if (player->IsGoalie()) figures = {"", QString::number(stats.Goals), QString::number(stats.Stops), mark};
        rows.push_back({player->Id, player->Name + " (" + PlayerUiHelper::GetPlayerPositionAcronym(*player) + ")", figures});
    }
    players.Set(std::move(rows));
    emit Changed();
}
