#include "SeasonScreen.h"
#include "NavigationArgs.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "TeamUiUtils.h"

void SeasonScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    title = season->IsInPlayoffs() ? GetString("playoffs_title")
            : season->IsOffseason  ? GetString("offseason")
            : season->IsPreseason  ? GetString("preseason_title")
                                   : GetString("season_standings_gameday_label", season->CurrentDay + 1);
    hasSchedule = !season->IsPreseason && !season->IsOffseason;
    hasPlayoffs = season->IsInPlayoffs() && !season->IsOffseason;
    UpdateStandingsUi();
    UpdatePlayoffsUi();
    scoreboard.Set(season->CurrentDay > 0 && !season->IsOffseason ? ScoreRow::OfDay(*season, season->CurrentDay - 1, coachTeam->Id)
                                                                  : std::vector<ScoreRow>());
    statsTab.SetSeason(season, *coachTeam);
    if (hasPlayoffs) selectedTabIndex = Playoffs;
    else if (selectedTabIndex == Playoffs) selectedTabIndex = Standings;
    emit Changed();
}

void SeasonScreen::UpdateStandingsUi() {
    std::vector<StandingRow> rows;
    for (auto& team : season->GetStandings()) {
        const auto& stats = *season->GetTeamStatsById(team->Id);
        rows.push_back({team->Id, team->ToString(), TeamUiUtils::GetTeamLogo(*team), int(rows.size()) + 1, stats.GetSeasonPoints(), stats.Wins, stats.Ties,
                        stats.Loses, team == coachTeam});
    }
    standings.Set(std::move(rows));
}

void SeasonScreen::UpdatePlayoffsUi() {
    struct Round {
        const std::vector<QString>& teamIds;
        const char* title;
    };
    const Round rounds[] = {{season->ListPlayoffsWildcardTeamIds, "playoffs_first_round"},
                            {season->ListPlayoffsFirstRoundTeamIds, "playoffs_second_round"},
                            {season->ListPlayoffsSecondRoundTeamIds, "playoffs_third_round"},
                            {season->ListPlayoffsFinaleTeamIds, "playoffs_finale_series"}};
    std::vector<ScoreRow> rows;
    if (const int step = season->CurrentPlayoffsStep; hasPlayoffs && step >= SoccerSeason::Wildcard) {
        const auto& [teamIds, name] = rounds[std::min<int>(step, SoccerSeason::Finale) - 1];
        playoffsRound = GetString(name);
        const auto matches = step == SoccerSeason::Finished ? season->GetLastGameDay() : season->CurrentGameDay();
        for (std::size_t i = 0; i + 1 < teamIds.size(); i += 2) {
            const auto home = season->GetTeamById(teamIds[i]), away = season->GetTeamById(teamIds[i + 1]);
            const auto match = home && matches ? matches->GetGameScoreByTeamId(home->Id) : nullptr;
            if (home && away) rows.push_back(ScoreRow::Of(*home, *away, match.get(), coachTeam->Id));
        }
    }
    playoffs.Set(std::move(rows));
}

void SeasonScreen::OnTabClick(int tab) {
    selectedTabIndex = tab;
    emit Changed();
}

void SeasonScreen::OnTeamClick(const QString& teamId) { NavigateToScreen("Lineup/Lineup", LineupArgs{.TeamId = teamId}); }

void SeasonScreen::OnGameScoreClick(const QString& gameScoreId) {
    if (const auto day = season->GetLastGameDay()) NavigateToScreen("Game/GameScore", GameScoreArgs{.GameDayId = day->id, .GameScoreId = gameScoreId});
}
