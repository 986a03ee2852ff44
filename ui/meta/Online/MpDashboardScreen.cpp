/*
 * Shows what was last stored about the user, the tournament, the tower and the live event, then
 * lets fresh answers replace it as they arrive. The loads are not awaited by OnNavigateTo, so they
 * may finish in either order, and UpdateUi rebuilds the labels from whatever the shared
 * currentMpProfile, currentTournament and currentTower hold by then. Ranked and friendly matches
 * follow one path: get a session, ask for an opponent, play with PlayAgainst, report the score,
 * then show the result.
 */
#include "MpDashboardScreen.h"
#include "ChallengesEngine.h"
#include "Clock.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "OsTaskHelper.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "SoccerGameScore.h"
#include "SoccerTeam.h"
#include "Strings.h"
#include "TeamUiUtils.h"

namespace {

constexpr int LAST_LEAGUE = 4;
constexpr qint64 MINUTE = 60'000;       // ms

}

void MpDashboardScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    bottomView.InitScreenManager(*this);
    currentTournament = PondleService::Instance().GetTournamentInfo();
    currentTower = PondleService::Instance().GetTowerInfo();
    liveEvent = PondleService::GetCurrentLiveEvent();
    UpdateUi();
    LoadUserProfile();
    LoadCompetitions();
    rewards.Look();
    // A pointer any_cast gives null when args holds another type, so a plain visit starts no
    // match. MpFriendsScreen hands its MpFriendsArgs back through GoBack, and the tag in it
    // becomes the opponent.
    if (const auto* practice = std::any_cast<MpPracticeResultArgs>(&args)) StartFriendlyGame(practice->GamerTag);
    if (const auto* picked = std::any_cast<MpFriendsArgs>(&args)) StartFriendlyGame(picked->TagToAddAsFriend);
}

void MpDashboardScreen::UpdateUi() {
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    coachName = coachTeam->CoachName;
    coach = MpCoach::Of(currentMpProfile);
    leagueLabel = GetString("mp_league_level_format", coach.leagueName, currentMpProfile.divisionIndex);
    placeLabel = currentMpProfile.Ranking > 0 ? GetString("mp_place", currentMpProfile.Ranking) : "";
    elo = currentMpProfile.Elo;
    level = currentMpProfile.PlayerLevel;
    rankLabel = (QStringList{GetString("mp_rank_hint", Strings::getOrdinalFor(level))} + coach.titles).join(", ");
    tournamentTitle = currentTournament && currentTournament->isEnabled ? currentTournament->title : GetString("tournament_title_none");
    // An enabled tower whose current level names no team counts as climbed to the top.
    const bool isAtTheTop = currentTower && currentTower->IsEnabled && currentTower->CurrentLevel.TeamName.isEmpty();
    // towerLevel counts from 0: at 0 the hint names the 1st level, at 4 the 5th.
    towerHint = isAtTheTop ? GetString("tower_top") : GetString("tower_level", Strings::getOrdinalFor(currentMpProfile.towerLevel + 1));
    emit Changed();
}

// Energy that is due is asked for, and again in a minute: the world's clock may be behind.
void MpDashboardScreen::OnTick() {
    // The energy label and the time left in the hints are worked out when read, so the view has to
    // be told to read them again.
    emit Changed();
    const qint64 due = currentMpProfile.NextEnergy, now = Clock::NowMs();
    if (due == 0 || due > now || now < energyAskedAt + MINUTE) return;
    // Set before the load, not after its answer, so the ticks that pass meanwhile don't ask again.
    energyAskedAt = now;
    LoadUserProfile();
}

QString MpDashboardScreen::GetEnergyLabel() const {
    const QString energy = currentMpProfile.energy > 0 ? GetString("mp_energy_label", currentMpProfile.energy) : GetString("mp_energy_none");
    const qint64 left = currentMpProfile.NextEnergy - Clock::NowMs();
    // Adding MINUTE - 1 rounds up: 61,000 ms left gives 120,999 / 60,000 = 2 minutes, and 1 ms
    // still gives 1.
    return left > 0 ? energy + ", " + GetString("mp_energy_next", (left + MINUTE - 1) / MINUTE) : energy;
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
    if (currentMpProfile.leagueIndex >= LAST_LEAGUE) UnlockAchievement(Achievement::WORLD_LEAGUE, true);
    if (currentMpProfile.isKing) UnlockAchievement(Achievement::KING, true);
    // An id below 0 stands for no franchise, while 0 counts as one.
    if (currentMpProfile.franchiseId >= 0) UnlockAchievement(Achievement::FRANCHISE, true);
    try {
        // The answers above may come after the user has left. The popup is then held back, and the
        // event stays unreported, so that a later load can still tell him.
        if (View->isVisible()) co_await ShowEventEnd();
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
    }
}

// How the last tournament or tower ended for him, one at a time, until the world knows that he has been told.
QCoro::Task<> MpDashboardScreen::ShowEventEnd() {
    const PondleUser& user = currentMpProfile;
    // A last position below 0 means there is nothing to tell. If both have ended, the tournament
    // goes first and the tower waits for a later load of the profile.
    const bool isTournament = !user.TournamentHasNotified && user.tournamentLastPosition >= 0;
    const bool isTower = !user.TowerHasNotified && user.towerLastPosition >= 0;
    if (!isTournament && !isTower) co_return;
    // The same word picks the texts, such as tower_title and tower_notification_text, and names
    // the event in the report, so it has to fit both.
    const QString event = isTournament ? "tournament" : "tower";
    const QString place = Strings::getOrdinalFor(isTournament ? user.tournamentLastPosition : user.towerLastPosition);
    eventEndPopup.Show(GetString(event + "_title"), GetString(event + "_notification_text", place));
    const QString sessionId = co_await GetSessionId();
    co_await PondleApi::OnUserNotified(sessionId, event);
}

// Each answer is kept as soon as it is there. If the tower request fails, the new tournament stays
// while the tower and the live event keep their former values, and UpdateUi after the catch draws
// that mixture.
Background MpDashboardScreen::LoadCompetitions() {
    try {
        const QString sessionId = co_await GetSessionId();
        currentTournament = co_await PondleApi::GetTournamentInfo(sessionId);
        PondleService::Instance().SaveTournamentInfo(*currentTournament);
        currentTower = co_await PondleApi::GetTowerData(sessionId);
        PondleService::Instance().SaveTower(*currentTower);
        co_await PlayfabService::Instance().LoadTitleData();        // the world's clock ends an event, not the computer's
        liveEvent = PondleService::GetCurrentLiveEvent();
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
        ToastWithTranslation("tournament_load_error");
    }
    UpdateUi();
}

QString MpDashboardScreen::GetTournamentHint() const {
    if (!currentTournament || !currentTournament->isEnabled) return GetString("tournament_title_none_hint");
    const auto modifiers = currentTournament->GetModifiers();
    const QString rule = modifiers.empty() ? QString() : GetStringArray("mp_saga_modifiers").value(modifiers.front());
    QStringList hints{currentMpProfile.isRegisteredForTournament ? rule : GetString("tournament_enter")};
    if (const QString left = GetTimeLeft(currentTournament->endDate); !left.isEmpty()) hints << GetString("tournament_end_label_formatter_short", left);
    // Drops an empty rule, so that a registered user in a tournament without modifiers reads just
    // the end text, with no comma before it.
    hints.removeAll("");
    return hints.join(", ");
}

QString MpDashboardScreen::GetEventName() const { return liveEvent && !liveEvent->IsFinished() ? liveEvent->Name : QString(); }
QString MpDashboardScreen::GetEventHint() const {
    return liveEvent ? GetString("tournament_end_label_formatter_short", GetTimeLeft(liveEvent->endDateTs * 1000)) : QString();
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
        // Reported before anything is counted or shown: if this fails, the challenges get no
        // progress and the user sees an error in place of the result.
        co_await PondleApi::OnRankedGamePlayed(sessionId, opponent.gamerTag, result.Score->FinalHomeTeamScore, result.Score->FinalVisitorTeamScore);
        ChallengesEngine::GetInstance().AddProgressToChallengesOfType(ChallengeModel::PLAY_MP_GAMES, 1, true);
        HideLoading();
        ShowResult(result);
        SendEvent("EVENT_MP_PLAY_GAME_RANKED");
    } catch (const std::exception& error) {
        OnError(error, "mp_play_game_error");
    }
}

// Takes the tag by value because the coroutine may go on after OnNavigateTo and its args are gone.
// Unlike a ranked match, this one checks no energy.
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

void MpDashboardScreen::OnTournamentClick() {
    if (IsLoading() || !currentTournament || !currentTournament->isEnabled) co_return;
    if (!currentMpProfile.isRegisteredForTournament) {
        StartLoading(GetString("tournament_join_loading"));
        try {
            co_await SaveTeam();
            const QString sessionId = co_await GetSessionId();
            currentTournament = co_await PondleApi::JoinTournament(sessionId);
            PondleService::Instance().SaveTournamentInfo(*currentTournament);
            // The profile is fetched again because it holds the registration that the check above
            // and the tournament hint read.
            co_await LoadUserInfo();
        } catch (const std::exception& error) {
            OnError(error, "tournament_join_error");
            co_return;
        }
        HideLoading();
        ToastWithTranslation("tournament_join_success");
        UnlockAchievement(Achievement::TOURNAMENT, true);
    }
    // Joining takes several requests, and whoever has gone to another screen meanwhile is not
    // pulled away from it.
    if (View->isVisible()) NavigateToScreen("MP/MpTournament");
}

void MpDashboardScreen::OnTowerClick() {
    if (currentTower && currentTower->IsEnabled) NavigateToScreen("MP/MpTower");
    else ToastWithTranslation("tower_closed");
}

void MpDashboardScreen::OnTagClick() {
    OsTaskHelper::CopyToClipboard(currentMpProfile.gamerTag);
    ToastWithTranslation("mp_gamer_tag_hint");
}

void MpDashboardScreen::OnLeaderboardsClick() { NavigateToScreen("MP/MpPlayfabLeaderboard", MpLeaderboardArgs{"elo"}); }
void MpDashboardScreen::OnWorldBestClick() { NavigateToScreen("MP/MpPlayfabLeaderboard", MpLeaderboardArgs{"world"}); }
void MpDashboardScreen::OnHelpClick() { NavigateToScreen("More/Help", HelpArgs{.IsMpHelp = true}); }
