#include "GameScoreScreen.h"
#include "ColorUtils.h"
#include "FxManager.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "OsTaskHelper.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "TranslationService.h"

void GameScoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    const auto* game = std::any_cast<GameScoreArgs>(&args);
    if (fromBack || !game) return;
    if (game->MpGameScore) {
        currentGamescore = game->MpGameScore;
        homeTeam = game->MpHomeTeam;
        visitorTeam = game->MpVisitorTeam;
    } else {
        const auto day = season->GetGameDayById(game->GameDayId);
        currentGamescore = day ? day->GetGameScoreById(game->GameScoreId) : nullptr;
        gameDayId = game->GameDayId;
        hasBoxscore = currentGamescore != nullptr;
    }
    if (!currentGamescore) return;
    if (!homeTeam) homeTeam = season->getTeamById(currentGamescore->homeTeamId);
    if (!visitorTeam) visitorTeam = season->getTeamById(currentGamescore->visitorTeamId);
    if (game->HasJustFinishedGame) PlayPostGameSounds();
    UpdateGamescoreUi();
}

// A draw is neither cheered nor mourned.
void GameScoreScreen::PlayPostGameSounds() {
    if (currentGamescore->FinalHomeTeamScore == currentGamescore->FinalVisitorTeamScore) return;
    FxManager::Instance().PlaySound(currentGamescore->GetWinnerTeamId() == coachTeam->Id ? "victory" : "defeat");
}

void GameScoreScreen::UpdateGamescoreUi() {
    home = TeamUiUtils::GetClub(*homeTeam);
    away = TeamUiUtils::GetClub(*visitorTeam);
    away.color = ColorUtils::GetAwayShirt(away.color, home.color);
    score = QString("%1\u2009–\u2009%2").arg(currentGamescore->GetHomeTeamScore()).arg(currentGamescore->GetVisitorTeamScore());
    background = TeamUiUtils::GetTeamBackground(homeTeam->City, homeTeam->Color);
    stats.Set(StatsSummaryRow::Of(*currentGamescore));
    UpdateSummary();
    emit Changed();
}

void GameScoreScreen::UpdateSummary() {
    const int homeGoals = currentGamescore->GetHomeTeamScore(), awayGoals = currentGamescore->GetVisitorTeamScore();
    const auto& winner = homeGoals > awayGoals ? *homeTeam : *visitorTeam;
    summary = homeGoals == awayGoals ? GetString("team_draw_message") : GetString("team_win_message", winner.City);
    const auto* attacker = currentGamescore->GetBestAttacker();
    const auto* defender = currentGamescore->GetBestDefender();
    if (attacker)
        notableAttacker = DescribePlayer(winner, attacker, GetString("notable_soccer_attacker_stats", attacker->Goals, attacker->Shots, attacker->Assists,
                                                                     NumberExtensions::ToSimplePercentageString(attacker->XG)));
    if (defender)
        notableDefender = DescribePlayer(winner, defender, GetString("notable_soccer_defender_stats", defender->Interceptions,
                                                                     NumberExtensions::WholePercent(defender->PassingSuccessPercentage())));
}

NotablePlayer GameScoreScreen::DescribePlayer(const SoccerTeam& team, const SoccerGameStats* line, const QString& figures) const {
    const auto player = team.GetSoccerPlayerById(line->PlayerId);
    if (!player) return {};
    return {player->Name + " - " + team.City, figures, TeamUiUtils::GetPortrait(*player, team.Color), ColorUtils::ParseColor(team.Color)};
}

void GameScoreScreen::OpenBoxscore() {
    NavigateToScreen("Game/Boxscore", BoxscoreArgs{.GameDayId = gameDayId, .GamescoreId = currentGamescore->id});
}

void GameScoreScreen::OnShareGameScoreClick() {
    const QString result = QString("%1-%2").arg(currentGamescore->GetHomeTeamScore()).arg(currentGamescore->GetVisitorTeamScore());
    const QString adjective =
        Strings::getAdjectiveForScore(TranslationService::Instance(), currentGamescore->GetWinnerScore(), currentGamescore->GetLoserScore());
    OsTaskHelper::ShareText(GetString("share"), GetString("share_gamescore", homeTeam->teamCompleteName(), visitorTeam->getTeamCompleteName(true), adjective, result));
    SendEvent("EVENT_GAME_SHARE");
}
