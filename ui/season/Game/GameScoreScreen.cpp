/*
 * Presents a finished match: score, periods, scorers, notable players and what the result means
 * for the user. The game comes either complete in the arguments or by its ids from the season, and
 * nothing more is filled in if it can't be found. The summary is worked out first, then
 * UpdateGamescoreUi fills the rest and announces the change once. Most texts depend on whether the
 * user's club took part, which IsOurs tells.
 */
#include "GameScoreScreen.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "ITavrelEngine.h"
#include "LeagueRules.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"
#include "OsTaskHelper.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "TranslationService.h"

namespace {
// Selections have no city.
QString ShortName(const SportsTeam& team) { return team.City.isEmpty() ? team.Name : team.City; }
}

void GameScoreScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    const auto* game = std::any_cast<GameScoreArgs>(&args);
    if (fromBack || !game) return;
    // On this path gameDayId stays empty, which later keeps FindReport from looking for an
    // article.
    if (game->MpGameScore) {
        currentGamescore = game->MpGameScore;
        homeTeam = game->MpHomeTeam;
        visitorTeam = game->MpVisitorTeam;
    } else {
        const auto day = season->GetGameDayById(game->GameDayId);
        currentGamescore = day ? day->GetGameById(game->GameScoreId) : nullptr;
        gameDayId = game->GameDayId;
        // Set only for a game found in the season, since OpenBoxscore passes on ids and not the
        // game itself.
        hasBoxscore = currentGamescore != nullptr;
    }
    if (!currentGamescore) return;
    // Fills in only a side that didn't come with the arguments.
    if (!homeTeam) homeTeam = season->GetTeamById(currentGamescore->homeTeamId);
    if (!visitorTeam) visitorTeam = season->GetTeamById(currentGamescore->visitorTeamId);
    // Must be set before DescribeResult, which reads it.
    isJustOver = game->HasJustFinishedGame;
    if (isJustOver) PlayPostGameSounds();
    // In the playoffs this may also write the table text, through DescribeCup.
    summary = DescribeResult();
    // CloseGame gives a former place only outside the playoffs, so the standing of a series isn't
    // overwritten after such a match.
    if (game->PlaceBefore > 0) table = DescribeStep(game->PlaceBefore);
    UpdateGamescoreUi();
}

// A draw is neither cheered nor mourned.
void GameScoreScreen::PlayPostGameSounds() {
    if (currentGamescore->IsDraw()) return;
    // Anyone else's win sounds as a defeat.
    FxManager::Instance().PlaySound(currentGamescore->GetWinnerTeamId() == coachTeam->Id ? "victory" : "defeat");
}

void GameScoreScreen::UpdateGamescoreUi() {
    home = TeamUiUtils::GetClub(*homeTeam);
    away = TeamUiUtils::GetClub(*visitorTeam);
    // The user's colour when he is the visitor, otherwise the home side's. It is taken before the
    // away shirt is changed on the next line, so it remains the club's own.
    color = IsOurs() && coachTeam->Id == visitorTeam->Id ? away.color : home.color;
    // Has to come before the periods are built, as they are given both clubs.
    away.color = ColorUtils::GetAwayShirt(away.color, home.color);
    score = QString("%1\u2009–\u2009%2").arg(currentGamescore->GetHomeTeamScore()).arg(currentGamescore->GetVisitorTeamScore());
    if (currentGamescore->HasGoneToOvertime()) overtime = GetString("result_overtime");
    background = TeamUiUtils::GetTeamBackground(homeTeam->City, homeTeam->Color);
    const SportTables& tables = Sport::Current().Tables();
    homeScorers = tables.Scorers(*currentGamescore, *homeTeam), awayScorers = tables.Scorers(*currentGamescore, *visitorTeam);
    stats.Set(StatsSummaryRow::Of(tables.Summary(*currentGamescore)));
    periods.Set(PeriodScoreRow::Of(*currentGamescore, home, away));
    HonourPlayers();
    FindReport();
    emit Changed();
}

// Reads both teams, so they must be set by then.
bool GameScoreScreen::IsOurs() const { return homeTeam->Id == coachTeam->Id || visitorTeam->Id == coachTeam->Id; }

// What it means for the user, if it is his match.
QString GameScoreScreen::DescribeResult() {
    const int lead = currentGamescore->GetHomeTeamScore() - currentGamescore->GetVisitorTeamScore();
    if (lead == 0) return GetString("team_draw_message");
    if (!IsOurs()) return GetString("team_win_message", ShortName(lead > 0 ? *homeTeam : *visitorTeam));
    // Both halves must agree. The user visits and it ends 1–3: lead is -2, so home hasn't won, and
    // home isn't his, so he has.
    const bool hasWon = (lead > 0) == (homeTeam->Id == coachTeam->Id);
    // The series is read as it stands now, which fits a match just ended but not an older one that
    // is opened again.
    if (isJustOver && season->IsInPlayoffs()) return DescribeCup(hasWon);
    return GetString(hasWon ? "result_won" : "result_lost");
}

// The round is won or lost, or its series goes on.
QString GameScoreScreen::DescribeCup(bool hasWon) {
    const int round = season->GetPlayoffsRound();
    const auto winsOf = [&](const SportsTeam& team) { return season->GetTeamStatsById(team.Id)->PlayoffsWins; };
    const int own = winsOf(*coachTeam), other = winsOf(homeTeam->Id == coachTeam->Id ? *visitorTeam : *homeTeam);
    // Neither side has the wins the round takes, so the series goes on. If it takes 4, a 2 to 1
    // shows the user in the lead, while 4 to 1 falls through to the cup text.
    if (std::max(own, other) < season->Rules().PlayoffsWins[round]) {
        // Tells the standing of the series, while the returned text tells of this match alone.
        table = GetString(own > other ? "series_lead" : own < other ? "series_trail" : "series_level", own, other);
        return GetString(hasWon ? "result_won" : "result_lost");
    }
    return GetStringOfRound(*season, hasWon ? "cup_won" : "cup_lost", round);
}

// The others of the day are still to play.
QString GameScoreScreen::DescribeStep(int placeBefore) const {
    const int place = season->GetPlaceInTable(*coachTeam);
    // Days count from 0, so in a season of 30 days the last one is 29, and from then on the place
    // is given as final.
    if (season->CurrentDay + 1 >= season->DaysInSeason()) return GetString("result_last", Strings::getOrdinalFor(place));
    // A smaller number is a better place: from 5 to 3 is up.
    return GetString(place < placeBefore ? "result_up" : place > placeBefore ? "result_down" : "result_same", Strings::getOrdinalFor(place));
}

// Whom the user plays comes first. Then those of the winners; of a draw the user's.
void GameScoreScreen::HonourPlayers() {
    const int lead = currentGamescore->GetHomeTeamScore() - currentGamescore->GetVisitorTeamScore();
    // A draw honours the user's side if he played, else the home side. A home win of 2–1 gives the
    // home side, a 1–2 the visitors.
    const auto& team = lead == 0 && IsOurs() ? *coachTeam : lead >= 0 ? *homeTeam : *visitorTeam;
    notablePlayers.clear();
    const auto self = IsInMyPlayerMode() && IsOurs() ? MyPlayerEngine::GetInstance().GetPlayerFromTeam(*coachTeam) : nullptr;
    // Stays empty if there is no such player or the rules find no line for him in this game; he
    // then gets no entry ahead of the others.
    const auto line = self ? MyPlayerEngine::Rules().FindGame(*currentGamescore, *self) : std::nullopt;
    if (line) {
        // The binding needs exactly five figures, so a change in their number must be made here as
        // well.
        const auto& [a, b, c, d, e] = line->Figures;
        notablePlayers << QVariant::fromValue(NotablePlayer(*self, *coachTeam, GetString(MyPlayerEngine::Rules().WordsOf("my_player_stats_game", *self), a, b, c, d, e)));
    }
    for (auto& praise : Sport::Current().Tables().NotablePlayers(*currentGamescore, team)) {
        // He already stands at the top. A line exists only where self does, so reading his id here
        // is sound.
        if (line && praise.PlayerId == self->Id) continue;
        // Each praised player must be found in the team passed here, as the result is used at
        // once.
        NotablePlayer player(*SportTables::FindWhoPlayed(team, praise.PlayerId), team, praise.Text);
        // Changes the name in this row, not the player's.
        player.name += " · " + ShortName(team);
        notablePlayers << QVariant::fromValue(player);
    }
}

void GameScoreScreen::FindReport() {
    // The day's id is also the article's. Matches of other clubs don't get a headline here.
    const auto article = IsOurs() && !gameDayId.isEmpty() ? DataContainer::Instance().GetTavrelEngine().GetArticleById(gameDayId) : nullptr;
    if (article) report = article->Title;
}

void GameScoreScreen::OpenBoxscore() {
    // Sends just the ids, so BoxscoreScreen looks the game up in the season again.
    NavigateToScreen("Game/Boxscore", BoxscoreArgs{.GameDayId = gameDayId, .GamescoreId = currentGamescore->id});
}

void GameScoreScreen::OnShareGameScoreClick() {
    if (!currentGamescore) return;
    // Home score first, whoever won.
    const QString result = QString("%1–%2").arg(currentGamescore->GetHomeTeamScore()).arg(currentGamescore->GetVisitorTeamScore());
    // The adjective, by contrast, is chosen from the winner's score and the loser's, wherever they
    // played.
    const QString adjective =
        Strings::getAdjectiveForScore(TranslationService::Instance(), currentGamescore->GetWinnerScore(), currentGamescore->GetLoserScore());
    OsTaskHelper::ShareText(GetString("share"), GetString("share_gamescore", homeTeam->teamCompleteName(), visitorTeam->getTeamCompleteName(true), adjective, result));
    SendEvent("EVENT_GAME_SHARE");
}
