/*
 * Carries what the league matches of the different sports share: finding today's match, telling
 * its events, breaks, the clock and the closing. A sport's screen supplies DescribeSoFar and
 * GetMinute, and the statistics, the boxscore and the final result are drawn from the first of
 * these. What has been told lives in a static report, so it outlasts the screen and is found again
 * when the same match is reopened. CloseGame enters the result in the season and then gives way to
 * the result screen.
 */
#include "AbstractMatchScreen.h"
#include "CoachInGameAdvices.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "GameScore.h"
#include "IAnalyticsSender.h"
#include "JsonConverter.h"
#include "NavigationArgs.h"
#include "ScreenManager.h"
#include "Season.h"
#include "SeasonUiHelper.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

void AbstractMatchScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    WatchedMatchScreen::OnNavigateTo(args, fromBack);
    // A match that opens paused, or is returned to, isn't reported as a new start.
    if (!fromBack && !isPaused) DataContainer::Instance().AnalyticsSender->OnLevelStart(season->CurrentDay);
}

std::shared_ptr<GameScore> AbstractMatchScreen::MeetOpponent() {
    const auto today = season->GetTodayTeamGameScore(coachTeam->Id);
    // Callers must expect null: there is no match today, or it has already been played.
    if (!today || today->HasBeenPlayed()) return nullptr;
    Meet(*season->GetTeamById(today->homeTeamId), *season->GetTeamById(today->visitorTeamId));
    const QString series = GetSeriesScore(today->homeTeamId, today->visitorTeamId);
    // The cases are tested in order: preseason, then an ordinary day, then the playoffs, where the
    // round stands alone until there is a series score to add.
    occasion = season->IsPreseason     ? GetString("preseason_title")
               : !season->IsInPlayoffs() ? SeasonUiHelper::GetDayLabel(Sport::CurrentType(), season->CurrentDay)
               : series.isEmpty()      ? GetPlayoffsRound()
                                       : GetString("match_in_series", GetPlayoffsRound(), series);
    return today;
}

void AbstractMatchScreen::Meet(const SportsTeam& homeTeam, const SportsTeam& visitorTeam) {
    isHome = homeTeam.Id == coachTeam->Id;
    home = TeamUiUtils::GetClub(homeTeam), away = TeamUiUtils::GetClub(visitorTeam);
    // Needs the home colour, so both clubs are set first.
    away.color = ColorUtils::GetAwayShirt(away.color, home.color);
}

// After the program has ended nobody knows any more what was told.
bool AbstractMatchScreen::OpenReport(const std::shared_ptr<const void>& game, int period, bool hasBegun) {
    // The report holds the match weakly and doesn't keep it alive; once the match is gone, lock()
    // gives null and another match counts as new.
    const bool isNew = report.Game.lock() != game;
    if (isNew) report = {.Game = game, .Period = period};
    // Needed for a known match too: the model belongs to this screen and starts out empty, while
    // the report is shared.
    events.Set(report.Told);
    action = GetString(hasBegun ? "match_goes_on" : "match_kick_off");
    // A match taken up midway with nothing told of it gets an opening line, so the list isn't
    // blank.
    if (isNew && hasBegun) Report("play_arrow", action);
    return isNew;
}

void AbstractMatchScreen::Report(const QString& icon, const QString& text) {
    report.Told.insert(report.Told.begin(), {GetMinute(), icon, text});
    events.Set(report.Told);
}

bool AbstractMatchScreen::HasPeriodEnded(int period) {
    // The exchange stores the higher period and returns the former one. With 1 stored, a call with
    // 2 stores 2 and gives true; a second call with 2 gives false, and a lower number can't turn
    // it back.
    return std::exchange(report.Period, std::max(period, report.Period)) < period;
}

void AbstractMatchScreen::TakeBreak(const QString& title, const QString& resumeText, const QString& advice) {
    // The match stands still until OnBreakOverClick resumes it.
    Pause();
    matchBreak.Show(title, resumeText, advice, *coachTeam, GetPerformers());
}

void AbstractMatchScreen::OnBreakOverClick() {
    matchBreak.Hide();
    Resume();
}

MatchBreak::Performers AbstractMatchScreen::GetPerformers() const { return {Sport::Current().Tables().NotablePlayers(*DescribeSoFar(), *coachTeam), {}}; }

QString AbstractMatchScreen::GetAdvice(int own, int other, int ownShots, int otherShots, int fouls) {
    const auto advices = JsonConverter::FromResFile<CoachInGameAdvices>(Sport::GetFolder(Sport::CurrentType()) + "CoachInGameAdvices");
    return advices.GetRelevantAdvice(own, other, ownShots, otherShots, fouls).Text;
}

// The seconds are padded to two digits: 125 gives 2:05.
QString AbstractMatchScreen::ClockText(int seconds) { return QString("%1:%2").arg(seconds / 60).arg(seconds % 60, 2, 10, QChar('0')); }

void AbstractMatchScreen::UpdateUi(int secondsLeft) {
    // A negative value, the default, leaves the clock text alone; a finished match shows 0:00
    // whatever is left.
    if (secondsLeft >= 0) clock = ClockText(IsGameFinished() ? 0 : secondsLeft);
    stats.Set(StatsSummaryRow::Of(Sport::Current().Tables().Summary(*DescribeSoFar())));
    emit Changed();
}

void AbstractMatchScreen::OnBoxscoreClick() {
    const auto live = DescribeSoFar();
    // The live result goes along itself, as BoxscoreScreen prefers it to a search by id.
    NavigateToScreen("Game/Boxscore", BoxscoreArgs{.GamescoreId = live->id, .ArbitraryGameScore = live});
}

void AbstractMatchScreen::OnChangeGameTab(int tab) {
    gameTab = tab;
    emit Changed();
}

void AbstractMatchScreen::CloseGame() {
    GameScoreArgs args{.GameDayId = season->ListGamedaysIds[season->CurrentDay], .HasJustFinishedGame = true};
    // Taken before the result is entered, so that GameScoreScreen can tell whether the club has
    // climbed or dropped. It isn't taken in the playoffs.
    if (HasTable() && !season->IsInPlayoffs()) args.PlaceBefore = season->GetPlaceInTable(*coachTeam);
    args.GameScoreId = VoEngine::FinishUserGame(*season, *coachTeam, *DescribeSoFar())->id;
    ShowResult(args);
}

void AbstractMatchScreen::ShowResult(const GameScoreArgs& args) {
    // Fetched first, so that nothing of this object is read after Finish.
    auto* screens = ScreenManager;
    Finish(false);
    screens->LoadScreen("Game/GameScore", args, true);
}
