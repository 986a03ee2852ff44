#include "AbstractMatchScreen.h"
#include "ChallengesEngine.h"
#include "CoachInGameAdvices.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "GameScore.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "JsonConverter.h"
#include "LeagueServices.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "PlayerGoalsEngine.h"
#include "ScreenManager.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

void AbstractMatchScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    WatchedMatchScreen::OnNavigateTo(args, fromBack);
    if (!fromBack && !isPaused) DataContainer::Instance().AnalyticsSender->OnLevelStart(season->CurrentDay);
}

std::shared_ptr<GameScore> AbstractMatchScreen::MeetOpponent() {
    const auto today = season->GetTodayTeamGameScore(coachTeam->Id);
    if (!today || today->HasBeenPlayed()) return nullptr;
    Meet(*season->GetTeamById(today->homeTeamId), *season->GetTeamById(today->visitorTeamId));
    const QString series = GetSeriesScore(today->homeTeamId, today->visitorTeamId);
    occasion = season->IsPreseason     ? GetString("preseason_title")
               : !season->IsInPlayoffs() ? GetString("day_formatter", season->CurrentDay + 1)
               : series.isEmpty()      ? GetPlayoffsRound()
                                       : GetString("match_in_series", GetPlayoffsRound(), series);
    return today;
}

void AbstractMatchScreen::Meet(const SportsTeam& homeTeam, const SportsTeam& visitorTeam) {
    isHome = homeTeam.Id == coachTeam->Id;
    home = TeamUiUtils::GetClub(homeTeam), away = TeamUiUtils::GetClub(visitorTeam);
    away.color = ColorUtils::GetAwayShirt(away.color, home.color);
}

bool AbstractMatchScreen::OpenReport(const std::shared_ptr<const void>& game, int period) {
    const bool isNew = report.Game.lock() != game;
    if (isNew) report = {.Game = game, .Period = period};
    events.Set(report.Told);
    return isNew;
}

void AbstractMatchScreen::Tell(const QString& minute, const QString& icon, const QString& text) {
    report.Told.insert(report.Told.begin(), {minute, icon, text});
    events.Set(report.Told);
}

bool AbstractMatchScreen::HasPeriodEnded(int period) {
    return std::exchange(report.Period, std::max(period, report.Period)) < period;
}

void AbstractMatchScreen::TakeBreak(const QString& title, const QString& resumeText, const QString& advice) {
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

QString AbstractMatchScreen::ClockText(int seconds) { return QString("%1:%2").arg(seconds / 60).arg(seconds % 60, 2, 10, QChar('0')); }

void AbstractMatchScreen::UpdateUi(int secondsLeft) {
    if (secondsLeft >= 0) clock = ClockText(IsGameFinished() ? 0 : secondsLeft);
    stats.Set(StatsSummaryRow::Of(Sport::Current().Tables().Summary(*DescribeSoFar())));
    emit Changed();
}

void AbstractMatchScreen::OnBoxscoreClick() {
    const auto live = DescribeSoFar();
    NavigateToScreen("Game/Boxscore", BoxscoreArgs{.GamescoreId = live->id, .ArbitraryGameScore = live});
}

void AbstractMatchScreen::OnChangeGameTab(int tab) {
    gameTab = tab;
    emit Changed();
}

// The result counts for the league, and the match is no longer kept: both or neither.
void AbstractMatchScreen::CloseGame() {
    GameScoreArgs args{.GameDayId = season->ListGamedaysIds[season->CurrentDay], .HasJustFinishedGame = true};
    const bool hasTable = season->CurrentDay > 0 && !season->IsInPlayoffs() && !season->IsPreseason;        // before the first match nobody has a place
    if (hasTable) args.PlaceBefore = GetPlaceInTable(*coachTeam);
    auto& container = DataContainer::Instance();
    {
        const IDataSaver::Together together(*container.DataSaver);
        const auto result = BookResult();
        args.GameScoreId = result->id;
        container.AnalyticsSender->OnLevelComplete(result->GetWinnerTeamId() == coachTeam->Id, season->CurrentDay);
        SpeakAbout(*result, *season->GetTeamById(result->homeTeamId), *season->GetTeamById(result->visitorTeamId));
        season->UpdateTeamsFromGame(*result, LeagueServices::Current());
        Guarded([&] { container.GetTavrelEngine().CreateArticleAboutGamescore(*season, *result, args.GameDayId); });
        season->PrepareToFinishDay();
        AccomplishChallenges(*result);
        PlayerGoalsEngine::GetInstance().OnGamePlayed(*coachTeam, std::bind_front(&AbstractMatchScreen::CountForGoal, this, std::cref(*result)));
        VoEngine::SaveSeasonAndPlayer(*season, true);
        Sport::Current().DeleteCurrentGame();
    }
    ShowResult(args);
}

void AbstractMatchScreen::SpeakAbout(const GameScore& result, const SportsTeam& homeTeam, const SportsTeam& visitorTeam) const {
    Guarded([&] {
        auto players = coachTeam->GetListAllPlayers();
        std::erase_if(players, [](auto& player) { return !Sport::Current().Tables().IsPlaying(*player); });       // nobody speaks of the others
        auto& container = DataContainer::Instance();
        container.GetPersonaEngine().GenerateMessagesForGame(*container.StringProvider, result, homeTeam, visitorTeam, season->IsInPlayoffs(), coachTeam->Id, players);
    });
}

void AbstractMatchScreen::ShowResult(const GameScoreArgs& args) {
    auto* screens = ScreenManager;
    Finish(false);
    screens->LoadScreen("Game/GameScore", args, true);
}

void AbstractMatchScreen::AccomplishChallenges(const GameScore& result) const {
    auto& challenges = ChallengesEngine::GetInstance();
    challenges.AddProgressToChallengesOfType(ChallengeModel::PLAY_X_GAMES, 1, false);
    for (const auto& [type, count] : CountForChallenges(result)) challenges.AddProgressToChallengesOfType(type, float(count), false);
    challenges.AccomplishStarterChallenge(1);
    if (season->CurrentDay >= 7) challenges.AccomplishStarterChallenge(4);
    if (season->CurrentDay >= std::min(20, season->DaysInSeason() / 2)) challenges.AccomplishStarterChallenge(9);
    challenges.SaveChallenges();
}
