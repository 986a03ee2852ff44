#include "AbstractMpScreen.h"
#include "JsonConverter.h"
#include "Logger.h"
#include "MpMatch.h"
#include "NavigationArgs.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"

void AbstractMpScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    currentMpProfile = PondleService::Instance().GetUserAccount().value_or(PondleUser());
}

QCoro::Task<QString> AbstractMpScreen::GetSessionId() {
    co_await PlayfabService::Instance().LogIn();
    co_return PlayfabService::Instance().GetSessionId();
}

QCoro::Task<> AbstractMpScreen::LoadUserInfo() {
    const QString sessionId = co_await GetSessionId();
    const auto account = co_await PondleApi::GetUserAccount(sessionId);
    if (!account) throw std::runtime_error("Null result");
    PondleService::Instance().SaveUserAccount(*account);
    currentMpProfile = *account;
}

QCoro::Task<> AbstractMpScreen::SaveTeam() {
    const QString sessionId = co_await GetSessionId();
    const QString team = JsonConverter::ToJson(coachTeam), strategies = JsonConverter::ToJson(coachTeam->GetStrategies());
    const auto answer = co_await PondleApi::SaveTeam(sessionId, team, strategies);
    if (answer.IsError() || !answer.success) throw std::runtime_error("The club was refused: " + answer.message.toStdString());
}

AbstractMpScreen::MpResult AbstractMpScreen::PlayAgainst(const PondleUser& opponent) const {
    const auto club = MpMatch::ReadClub(opponent.TeamAsJson);
    if (!club) throw std::runtime_error("The opponent has no club that can be played");
    const auto game = MpMatch::Prepare(coachTeam, club);
    return {club, MpMatch::Play(*game)};
}

void AbstractMpScreen::ShowResult(const MpResult& result) {
    if (View->isVisible())
        NavigateToScreen("Game/GameScore", GameScoreArgs{.MpGameScore = result.Score, .MpHomeTeam = coachTeam, .MpVisitorTeam = result.Opponent});
}

void AbstractMpScreen::StartLoading(const QString& message) {
    loadingText = message;
    emit Changed();
}

void AbstractMpScreen::OnError(const std::exception& error, const QString& messageKey) {
    Logger::LogWarning(error.what());
    HideLoading();
    ToastWithTranslation(messageKey);
}
