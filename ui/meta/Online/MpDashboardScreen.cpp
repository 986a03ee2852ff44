#include "MpDashboardScreen.h"
#include "ChallengesEngine.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "OsTaskHelper.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"
#include "TeamUiUtils.h"

namespace {

enum Achievement : int { ReachedTheTop = 33, ReachedTheLastLeague = 34, JoinedAFranchise = 35 };
constexpr int LAST_LEAGUE = 4;

}

void MpDashboardScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    UpdateUi();
    LoadUserProfile();
    if (const auto* practice = std::any_cast<MpPracticeResultArgs>(&args)) StartFriendlyGame(practice->GamerTag);
}

void MpDashboardScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    coachName = coachTeam->CoachName;
    coach = MpCoach::Of(currentMpProfile);
    leagueLabel = GetString("mp_league_level_format", coach.leagueName, currentMpProfile.divisionIndex);
    placeLabel = currentMpProfile.Ranking > 0 ? GetString("mp_place", currentMpProfile.Ranking) : "";
    elo = currentMpProfile.Elo;
    energyLabel = currentMpProfile.energy > 0 ? GetString("mp_energy_label", currentMpProfile.energy) : GetString("mp_energy_none");
    level = currentMpProfile.PlayerLevel;
    rankLabel = (QStringList{GetString("mp_rank_hint", level)} + coach.titles).join(", ");
    emit Changed();
}

// Without an answer he sees what was last known. Who has no club there, since it once did not arrive, sends it again.
Background MpDashboardScreen::LoadUserProfile() {
    try {
        co_await LoadUserInfo();
        if (!currentMpProfile.HasTeam) co_await SaveTeam();
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
        co_return;
    }
    UpdateUi();
    if (currentMpProfile.leagueIndex >= LAST_LEAGUE) UnlockAchievement(ReachedTheLastLeague, true);
    if (currentMpProfile.isKing) UnlockAchievement(ReachedTheTop, true);
    if (currentMpProfile.franchiseId >= 0) UnlockAchievement(JoinedAFranchise, true);
}

void MpDashboardScreen::OnPlayRankedGameClick() {
    if (IsLoading()) co_return;
    if (currentMpProfile.energy <= 0) {
        ToastWithTranslation("mp_energy_error");
        LoadUserProfile(); // some may have come back meanwhile
        co_return;
    }
    StartLoading(GetString("mp_play_loading", coachTeam->Name));
    try {
        const QString sessionId = co_await GetSessionId();
        const auto opponent = co_await PondleApi::PlayRankedGame(sessionId);
        const auto result = PlayAgainst(opponent);
        co_await PondleApi::OnRankedGamePlayed(sessionId, opponent.gamerTag, result.Score->FinalHomeTeamScore, result.Score->FinalVisitorTeamScore);
        ChallengesEngine::GetInstance().AddProgressToChallengesOfType(ChallengeModel::PLAY_MP_GAMES, 1, true);
        HideLoading();
        ShowResult(result);
        SendEvent("EVENT_MP_PLAY_GAME_RANKED");
    } catch (const std::exception& error) {
        OnError(error, "mp_play_game_error");
    }
}

Background MpDashboardScreen::StartFriendlyGame(QString gamerTag) {
    StartLoading(GetString("mp_play_loading", coachTeam->Name));
    try {
        const QString sessionId = co_await GetSessionId(), tag = gamerTag.toUpper();
        const auto opponent = co_await PondleApi::PlayFriendlyGame(sessionId, tag);
        const auto result = PlayAgainst(opponent);
        co_await PondleApi::OnFriendlyGamePlayed(sessionId, opponent.gamerTag, result.Score->FinalHomeTeamScore, result.Score->FinalVisitorTeamScore);
        PondleService::Instance().SaveFriendInHistory(opponent, tag);
        HideLoading();
        ShowResult(result);
        SendEvent("EVENT_MP_PLAY_GAME_UNRANKED");
    } catch (const std::exception& error) {
        OnError(error, "mp_friendly_game_error");
    }
}

void MpDashboardScreen::OnSaveTeamClick() {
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

void MpDashboardScreen::OnTagClick() {
    OsTaskHelper::CopyToClipboard(currentMpProfile.gamerTag);
    ToastWithTranslation("mp_gamer_tag_hint");
}

void MpDashboardScreen::OnLeaderboardsClick() { NavigateToScreen("MP/MpPlayfabLeaderboard", MpLeaderboardArgs{"elo"}); }
void MpDashboardScreen::OnWorldBestClick() { NavigateToScreen("MP/MpPlayfabLeaderboard", MpLeaderboardArgs{"world"}); }
void MpDashboardScreen::OnHelpClick() { NavigateToScreen("More/Help", HelpArgs{.IsMpHelp = true}); }
