/*
 * Fills the tabs of the league page from the season on each arrival, also on the way back.
 * OnNavigateTo sets the title and the flags first, because UpdatePlayoffsUi reads hasPlayoffs;
 * then come the tables, the results of the last day and the statistics, and at the end the
 * selected tab is put right and QML is told. Clicks either change the tab or lead to another
 * screen.
 */
#include "SeasonScreen.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "TeamUiUtils.h"

void SeasonScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    // The first test that holds wins, so the playoffs come before the off-season when both hold.
    // Days count from 0: CurrentDay 11 is shown as 12.
    title = season->IsInPlayoffs() ? GetString("playoffs_title")
            : season->IsOffseason  ? GetString("offseason")
            : season->IsPreseason  ? GetString("preseason_title")
                                   : GetString("season_standings_gameday_label", season->CurrentDay + 1);
    hasSchedule = !season->IsPreseason && !season->IsOffseason;
    hasPlayoffs = season->IsInPlayoffs() && !season->IsOffseason;
    UpdateStandingsUi();
    UpdatePlayoffsUi();
    // The last finished day is CurrentDay - 1. Where there is none, the empty list clears what
    // stood there before.
    scoreboard.Set(season->CurrentDay > 0 && !season->IsOffseason ? ScoreRow::OfDay(*season, season->CurrentDay - 1, coachTeam->Id)
                                                                  : std::vector<ScoreRow>());
    statsTab.SetSeason(season, *coachTeam);
    // The cup takes the selection on each arrival while it is on. Once it is over its tab must not
    // stay selected; any other choice is kept.
    if (hasPlayoffs) selectedTabIndex = Playoffs;
    else if (selectedTabIndex == Playoffs) selectedTabIndex = Standings;
    emit Changed();
}

// One table below the other. Where there are several, a line stands under the last club that plays for the cup.
void SeasonScreen::UpdateStandingsUi() {
    const auto figures = Sport::Current().Tables().Standings();
    const bool hasSeveral = season->Rules().Conferences > 1;
    auto qualified = season->GetQualified();
    if (season->CurrentDay == 0) qualified.Wildcards.clear();       // nobody has earned one yet
    standingsColumns.clear();
    for (auto& column : figures) standingsColumns << column.Label;
    const auto forms = GetForms();
    std::vector<StandingRow> rows;
    // Relies on GetStandings keeping the clubs of a group together, as each change of group starts
    // a new table at rank 1. With a single table there is no heading and places stays 0, which no
    // rank equals, so no line is drawn.
    for (int rank = 0, group = -1, places = 0; auto& team : season->GetStandings()) {
        if (hasSeveral && group != team->StandingsGroup()) {
            group = team->StandingsGroup();
            rank = 0;
            places = qualified.CountOfTable(group);
            rows.push_back({.name = GetStringArray("conferences").value(group)});
        }
        const auto& stats = *season->GetTeamStatsById(team->Id);
        QStringList values;
        for (auto& column : figures) values << column.Value(stats);
        ++rank;
        // Taken before the row is added, so the size is its index, headings included: after one
        // heading and three clubs it is 4.
        if (team == coachTeam) ownRow = int(rows.size());
        rows.push_back({team->Id, team->ToString(), TeamUiUtils::GetTeamLogo(*team), forms.value(team->Id), values, HasTable() ? rank : 0, team == coachTeam, rank == places});
    }
    standings.Set(std::move(rows));
}

// The round that is on. A series shows how often each has won.
void SeasonScreen::UpdatePlayoffsUi() {
    const auto rounds = season->GetPlayoffsRounds();
    std::vector<ScoreRow> rows;
    if (hasPlayoffs && season->CurrentPlayoffsStep >= 1) {
        playoffsRound = GetPlayoffsRound();
        // When the season is complete, the last matches lie one day back.
        const auto day = season->GetGameDay(season->IsSeasonComplete() ? season->CurrentDay - 1 : season->CurrentDay);
        const auto games = day ? day->GetGames() : std::vector<std::shared_ptr<GameScore>>();
        const auto& teamIds = *rounds[season->GetPlayoffsRound()];
        // Neighbours in the list meet: 0 with 1, 2 with 3. Testing i + 1 leaves out a last club
        // without an opponent and also holds for an empty list, where size() - 1 would wrap round.
        for (std::size_t i = 0; i + 1 < teamIds.size(); i += 2) {
            const auto home = season->GetTeamById(teamIds[i]), away = season->GetTeamById(teamIds[i + 1]);
            if (!home || !away) continue;
            const auto game = std::ranges::find_if(games, [&](auto& game) { return game->IsPlayedBy(home->Id); });
            rows.push_back(ScoreRow::Of(*home, *away, game == games.end() ? nullptr : game->get(), coachTeam->Id));
            if (const QString series = GetSeriesScore(home->Id, away->Id); !series.isEmpty()) rows.back().score = series;
        }
    }
    // Only now, as a series may have replaced the score whose length is measured.
    ScoreRow::AlignScores(rows);
    playoffs.Set(std::move(rows));
}

void SeasonScreen::OnTabClick(int tab) {
    selectedTabIndex = tab;
    emit Changed();
}

void SeasonScreen::OnTeamClick(const QString& teamId) { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = teamId}); }

void SeasonScreen::OnGameScoreClick(const QString& gameScoreId) {
    // The scoreboard was filled from this same day, so the id has to be looked up there.
    if (const auto day = season->GetGameDay(season->CurrentDay - 1)) NavigateToScreen("Game/GameScore", GameScoreArgs{.GameDayId = day->id, .GameScoreId = gameScoreId});
}
