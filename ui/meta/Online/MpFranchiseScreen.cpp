/*
 * Fills the page from the franchise whose id came with the navigation, and lets the user leave it
 * if it is his own. Leaving goes through a limit on points, a question and a request, and closes
 * the screen only once the profile has been loaded again.
 */
#include "MpFranchiseScreen.h"
#include "ColorUtils.h"
#include "MpFranchises.h"
#include "NavigationArgs.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "TeamUiUtils.h"

namespace {

constexpr int MAX_POINTS_TO_LEAVE_FRANCHISE = 25;

}

void MpFranchiseScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    const auto* given = std::any_cast<MpFranchiseArgs>(&args);
    const auto* franchise = given ? MpFranchises::All().GetFranchiseById(given->FranchiseId) : nullptr;
    // Without arguments or with an unknown id there is nothing to show, so the screen closes
    // itself.
    if (!franchise) return Finish();
    name = franchise->Name;
    motto = franchise->Description;
    logo = TeamUiUtils::GetTeamLogo(franchise->AltLogo, franchise->Color);
    color = ColorUtils::ParseColor(franchise->Color);
    isOwn = franchise->Id == currentMpProfile.franchiseId;
    const auto tournament = PondleService::Instance().GetTournamentInfo();
    // The points are indexed by franchise id, so an id past the end leaves contestWins as it was.
    if (tournament && franchise->Id < int(tournament->franchisePoints.size()))
        contestWins = GetString("mp_tournament_franchise_contest_wins", tournament->franchisePoints[std::size_t(franchise->Id)].wins);
    emit Changed();
}

void MpFranchiseScreen::OnLeaveFranchiseClick() {
    if (IsLoading()) co_return;
    // With 25 points he may still go, with 26 no longer.
    if (currentMpProfile.tournamentPoints > MAX_POINTS_TO_LEAVE_FRANCHISE) {
        ToastWithTranslation("mp_franchise_leave_too_much_points");
        co_return;
    }
    const bool isSure = co_await leaveDialog.Show(GetString("mp_franchise_leave_question", name), GetString("mp_franchise_leave"));
    if (!isSure) co_return;
    StartLoading(GetString("mp_franchise_loading"));
    try {
        const QString sessionId = co_await GetSessionId();
        const auto answer = co_await PondleApi::LeaveFranchise(sessionId);
        // A refusal is thrown so that it takes the same way out as a failed request.
        if (!answer.success) throw std::runtime_error("He may not leave");
        co_await LoadUserInfo();
    } catch (const std::exception& error) {
        OnError(error, "tournament_load_error");
        co_return;
    }
    HideLoading();
    Finish();
}
