/*
 * Shows one side's figures at a time, with a further tab if the sport retells the match in words.
 * Opening finds the game and both teams, and each change of tab then rebuilds the player rows from
 * them.
 */
#include "BoxscoreScreen.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"

void BoxscoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    if (const auto* boxscore = std::any_cast<BoxscoreArgs>(&args)) {
        const auto day = season->GetGameDayById(boxscore->GameDayId);
        // A game handed over directly wins over the search by day and id, which is how a match
        // still being played can be shown.
        gameScore = boxscore->ArbitraryGameScore ? boxscore->ArbitraryGameScore : day ? day->GetGameById(boxscore->GamescoreId) : nullptr;
    }
    if (gameScore) {
        homeTeam = season->GetTeamById(gameScore->homeTeamId);
        visitorTeam = season->GetTeamById(gameScore->visitorTeamId);
    }
    // Without a game neither team is set, so this also keeps UpdateUi from using a null game.
    if (!homeTeam || !visitorTeam) return Finish();
    tabs = {homeTeam->City, visitorTeam->City};
    std::vector<MatchEventRow> told;
    for (auto& [title, text] : Sport::Current().Tables().Retell(*gameScore)) told.push_back({title, "", text});
    // The third tab appears only when there is something to read on it.
    if (!told.empty()) tabs << GetString("boxscore_told");
    chapters.Set(std::move(told));
    UpdateUi();
}

void BoxscoreScreen::SelectTab(int tab) {
    selectedTabIndex = tab;
    UpdateUi();
}

void BoxscoreScreen::SelectPlayer(const QString& playerId) { SeePlayerOfLetter(playerId); }

void BoxscoreScreen::UpdateUi() {
    // Any tab but the first yields the visitors' rows, the told one included.
    const bool isHome = selectedTabIndex == 0;
    std::vector<BoxscoreRow> rows;
    for (auto& table : Sport::Current().Tables().Boxscore(*gameScore, *(isHome ? homeTeam : visitorTeam), isHome)) {
        // A table without lines gets no header. The header reuses the row's fields: its title as
        // the name, its column names as the figures.
        if (!table.Lines.empty()) rows.push_back({"", table.Title, table.Columns, true});
        for (auto& line : table.Lines) rows.push_back({line.PlayerId, line.Name, line.Values});
    }
    players.Set(std::move(rows));
    emit Changed();
}
