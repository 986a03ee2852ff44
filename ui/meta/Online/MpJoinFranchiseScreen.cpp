/*
 * Lets the user leaf through the franchises in a shuffled order and join the one in view. One
 * button does two jobs: the first click shows the first franchise, a later one sends the request.
 */
#include "MpJoinFranchiseScreen.h"
#include "ColorUtils.h"
#include "ListExtensions.h"
#include "PondleApi.h"
#include "SoccerTeam.h"
#include "TeamUiUtils.h"

void MpJoinFranchiseScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    if (fromBack) return;
    // A copy, so shuffling leaves the order of the shared list alone.
    listRandomizedFranchises = MpFranchises::All().ListFranchises;
    ListExtensions::Shuffle(listRandomizedFranchises);
    pageTitle = GetString("mp_franchise");
    pageText = GetString("mp_franchise_hint");
    validateText = GetString("mp_franchise_start");
    color = ColorUtils::ParseColor(coachTeam->Color);
    emit Changed();
}

void MpJoinFranchiseScreen::Present(int index) {
    const int count = int(listRandomizedFranchises.size());
    // Wraps at both ends: with 5 franchises, index -1 gives 4 and index 5 gives 0. Adding count
    // first matters because % keeps the sign of a negative number.
    currentFranchiseIndex = (index + count) % count;
    const auto& franchise = listRandomizedFranchises[std::size_t(currentFranchiseIndex)];
    pageTitle = franchise.Name;
    pageText = franchise.Description;
    logo = TeamUiUtils::GetTeamLogo(franchise.Logo, franchise.Color);
    validateText = GetString("mp_franchise_join_team", franchise.Name);
    color = ColorUtils::ParseColor(franchise.Color);
    emit Changed();
}

// First it shows them, then it joins the one that is seen.
void MpJoinFranchiseScreen::OnStartSelectionClick() {
    if (IsLoading()) co_return;
    if (!HasStarted()) {
        Present(0);
        co_return;
    }
    StartLoading(GetString("mp_franchise_loading"));
    try {
        const QString sessionId = co_await GetSessionId();
        // The Id is sent, not the index, which after shuffling means nothing outside this screen.
        const auto answer = co_await PondleApi::JoinFranchise(sessionId, listRandomizedFranchises[std::size_t(currentFranchiseIndex)].Id);
        if (!answer.success) throw std::runtime_error("Response got a failure");
        // Brings the new franchise into the shared profile before the screen closes.
        co_await LoadUserInfo();
    } catch (const std::exception& error) {
        OnError(error, "tournament_load_error");
        co_return;
    }
    HideLoading();
    ToastWithTranslation("mp_tournament_join_franchise_success");
    SendEvent("EVENT_TOURNAMENT_JOIN_FRANCHISE");
    Finish();
}
