/*
 * Gives the online screens their common tools: a session, the user's account, sending the club,
 * playing against another coach's club and one loading message. Requests go through GetSessionId,
 * which logs in first. The tasks throw when something fails, and the click handlers catch it and
 * end in OnError. The loading text doubles as a lock, so StartLoading and HideLoading must come in
 * pairs.
 */
#include "AbstractMpScreen.h"
#include "Clock.h"
#include "JsonConverter.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"

void AbstractMpScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractSoccerScreen::OnNavigateTo(args, fromBack);
    // Shows the account saved by the last LoadUserInfo, or an empty one when none is known, so
    // nothing has to be waited for.
    currentMpProfile = PondleService::Instance().GetUserAccount().value_or(PondleUser());
}

QCoro::Task<QString> AbstractMpScreen::GetSessionId() {
    co_await PlayfabService::Instance().LogIn();
    co_return PlayfabService::Instance().GetSessionId();
}

QCoro::Task<> AbstractMpScreen::LoadUserInfo() {
    const QString sessionId = co_await GetSessionId();
    const auto account = co_await PondleApi::GetUserAccount(sessionId);
    // A missing account becomes an exception, so callers have one way of failing to deal with, and
    // the saved profile stays as it was.
    if (!account) throw std::runtime_error("Null result");
    PondleService::Instance().SaveUserAccount(*account);
    currentMpProfile = *account;
}

QCoro::Task<> AbstractMpScreen::SaveTeam() {
    const QString sessionId = co_await GetSessionId();
    const QString team = JsonConverter::ToJson(coachTeam), strategies = JsonConverter::ToJson(coachTeam->GetStrategies());
    const auto answer = co_await PondleApi::SaveTeam(sessionId, team, strategies);
    // Two ways to fail, an error or an answer without success, are made into one exception that
    // carries the server's message.
    if (answer.IsError() || !answer.success) throw std::runtime_error("The club was refused: " + answer.message.toStdString());
    // The time is noted after the club was accepted, so a failed attempt doesn't pass for a saved
    // one.
    PondleService::Instance().SaveTimeOfClub(Clock::NowMs());
}

void AbstractMpScreen::OnSaveTeamClick() {
    if (IsLoading()) co_return;
    StartLoading(GetString("mp_save_lineup_loading"));
    try {
        co_await SaveTeam();
        HideLoading();
        ToastWithTranslation("mp_save_lineup_success");
        SendEvent("EVENT_MP_SAVE_LINEUP");
    } catch (const std::exception& error) {
        OnError(error, "mp_save_lineup_error");
    }
}

// The opponent's club is read anew from the JSON in his profile, while the user's own is used as
// it stands. Nothing is sent from here; the caller reports the score.
AbstractMpScreen::MpResult AbstractMpScreen::PlayAgainst(const PondleUser& opponent, const SoccerGameConfig& rules) const {
    const auto club = MpMatch::ReadClub(opponent.TeamAsJson);
    if (!club) throw std::runtime_error("The opponent has no club that can be played");
    const auto game = MpMatch::Prepare(coachTeam, club, rules);
    return {club, MpMatch::Play(*game)};
}

void AbstractMpScreen::ShowResult(const MpResult& result) {
    // Requests came before this, and the user may have gone elsewhere meanwhile; then he isn't
    // pulled to the score.
    if (View->isVisible())
        NavigateToScreen("Game/GameScore", GameScoreArgs{.MpGameScore = result.Score, .MpHomeTeam = coachTeam, .MpVisitorTeam = result.Opponent});
}

// With 100,000 seconds left there is 1 day and a rest of 13,600 seconds, which gives "1d
// 03:46:40". Under a day the first part is left out.
QString AbstractMpScreen::GetTimeLeft(qint64 end) {
    const qint64 seconds = (end - Clock::NowMs()) / 1000, days = seconds / 86'400;
    if (end <= Clock::NowMs()) return {};
    // The rest is below 86,400, so the clock time can't wrap past midnight.
    const QString time = QTime(0, 0).addSecs(int(seconds % 86'400)).toString("HH:mm:ss");
    return days > 0 ? QString("%1d %2").arg(days).arg(time) : time;
}

// The message must not be empty, except to end the loading, because IsLoading goes by the text
// alone.
void AbstractMpScreen::StartLoading(const QString& message) {
    loadingText = message;
    emit Changed();
}

void AbstractMpScreen::OnError(const std::exception& error, const QString& messageKey) {
    Logger::LogWarning(error.what());
    // Frees the screen for the next request; without it each later click would return at once.
    HideLoading();
    ToastWithTranslation(messageKey);
}
