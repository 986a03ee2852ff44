#include "GameScoreScreen.h"
#include "ColorUtils.h"
#include "FxManager.h"
#include "NavigationArgs.h"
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
    if (!homeTeam) homeTeam = season->GetTeamById(currentGamescore->homeTeamId);
    if (!visitorTeam) visitorTeam = season->GetTeamById(currentGamescore->visitorTeamId);
    if (game->HasJustFinishedGame) PlayPostGameSounds();
    summary = DescribeResult(game->HasJustFinishedGame);
    if (game->PlaceBefore > 0) table = DescribeStep(game->PlaceBefore);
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
    color = IsOurs() && coachTeam->Id == visitorTeam->Id ? away.color : home.color;
    away.color = ColorUtils::GetAwayShirt(away.color, home.color);
    score = QString("%1\u2009–\u2009%2").arg(currentGamescore->GetHomeTeamScore()).arg(currentGamescore->GetVisitorTeamScore());
    background = TeamUiUtils::GetTeamBackground(homeTeam->City, homeTeam->Color);
    homeScorers = DescribeScorers(*homeTeam), awayScorers = DescribeScorers(*visitorTeam);
    stats.Set(StatsSummaryRow::Of(*currentGamescore));
    HonourPlayers();
    emit Changed();
}

bool GameScoreScreen::IsOurs() const { return homeTeam->Id == coachTeam->Id || visitorTeam->Id == coachTeam->Id; }

// What it means for the user, if it is his match.
QString GameScoreScreen::DescribeResult(bool isJustOver) const {
    const int lead = currentGamescore->GetHomeTeamScore() - currentGamescore->GetVisitorTeamScore();
    if (lead == 0) return GetString("team_draw_message");
    if (!IsOurs()) return GetString("team_win_message", (lead > 0 ? homeTeam : visitorTeam)->City);
    const bool hasWon = (lead > 0) == (homeTeam->Id == coachTeam->Id);
    if (isJustOver && season->IsInPlayoffs()) return GetStringArray(hasWon ? "cup_won" : "cup_lost").value(season->CurrentPlayoffsStep - 1);
    return GetString(hasWon ? "result_won" : "result_lost");
}

// The others of the day are still to play.
QString GameScoreScreen::DescribeStep(int placeBefore) const {
    const int place = GetPlaceInTable(*coachTeam);
    return GetString(place < placeBefore ? "result_up" : place > placeBefore ? "result_down" : "result_same", Strings::getOrdinalFor(place));
}

QString GameScoreScreen::DescribeScorers(const SoccerTeam& team) const {
    QStringList scorers;
    for (auto& [playerId, line] : currentGamescore->GetTeamStats(team.Id)) {
        const auto player = team.GetPlayerById(playerId);
        if (!player || line.Position == SoccerPlayer::Goalkeeper || line.Goals == 0) continue;
        scorers << (line.Goals == 1 ? player->Name : GetString("result_scorer", player->Name, line.Goals));
    }
    return scorers.join(", ");
}

// One who attacked and another who defended, of the winners; of a draw the user's.
void GameScoreScreen::HonourPlayers() {
    const int lead = currentGamescore->GetHomeTeamScore() - currentGamescore->GetVisitorTeamScore();
    const auto& team = lead == 0 && IsOurs() ? *coachTeam : lead >= 0 ? *homeTeam : *visitorTeam;
    const auto& lines = currentGamescore->GetTeamStats(team.Id);
    const auto firstOf = [&](const std::vector<QString>& ranking, const auto& isWorthy) -> const SoccerGameStats* {
        const auto best = std::ranges::find_if(ranking, [&](auto& id) { return isWorthy(lines.at(id)) && team.GetPlayerById(id); });
        return best == ranking.end() ? nullptr : &lines.at(*best);
    };
    const auto honour = [&](const SoccerGameStats* line, SoccerPlayer::PositionType place) {
        if (!line) return NotablePlayer();
        SoccerGameStats praised = *line;
        praised.Position = place;                       // an attacker, too, may have won the most balls
        NotablePlayer player(*team.GetPlayerById(line->PlayerId), team, praised);
        player.name += " - " + team.City;
        return player;
    };
    const auto* attacker = firstOf(currentGamescore->GetRankedListAttackers(team.Id), [](auto& line) { return line.Goals + line.Assists + line.Shots > 0; });
    const auto* defender = firstOf(currentGamescore->GetRankedListDefenders(team.Id), [&](auto& line) { return line.Interceptions > 0 && &line != attacker; });
    notableAttacker = honour(attacker, SoccerPlayer::Attack), notableDefender = honour(defender, SoccerPlayer::Defense);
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
