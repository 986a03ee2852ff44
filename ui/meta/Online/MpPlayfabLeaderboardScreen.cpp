/*
 * Shows one leaderboard, picked by the navigation arguments, and finds the user's own place in it.
 * Load fetches the coaches, turns them into rows for the list and leaves the screen if the fetch
 * fails.
 */
#include "MpPlayfabLeaderboardScreen.h"
#include "NavigationArgs.h"
#include "PlayfabService.h"
#include "PondleApi.h"

namespace {

constexpr const char *WORLD_LEADERBOARD_ID = "world", *ELO_LEADERBOARD_ID = "elo";

}

void MpPlayfabLeaderboardScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    // Coming back keeps the list already loaded.
    if (fromBack) return;
    // The cast yields null when the arguments are of another type, and the Elo ranking is shown
    // then.
    const auto* chosen = std::any_cast<MpLeaderboardArgs>(&args);
    const QString leaderboardId = chosen ? chosen->LeaderboardId : ELO_LEADERBOARD_ID;
    title = GetString(QString("mp_leaderboard_%1").arg(leaderboardId));
    Load(leaderboardId);
}

// Takes the id by value, because the coroutine still needs it after its caller has returned.
Background MpPlayfabLeaderboardScreen::Load(QString leaderboardId) {
    StartLoading(GetString("mp_leaderboard_loading"));
    try {
        const QString sessionId = co_await GetSessionId();
        if (leaderboardId == WORLD_LEADERBOARD_ID) users = co_await PondleApi::GetWorldRankingLeaderboard(sessionId);
        else users = co_await PondleApi::GetLeaderboardData(sessionId, leaderboardId);
    } catch (const std::exception& error) {
        OnError(error, "mp_gamescore_loading_error");
        Finish();
        co_return;
    }
    std::vector<MpCoach> rows;
    const QString userTag = PlayfabService::Instance().GetGamerTag();
    // One row per user in the same order, which lets OnUserClick use a row as an index into users.
    for (auto& user : users) rows.push_back(MpCoach::Of(user, userTag));
    const auto own = std::ranges::find(rows, true, &MpCoach::isUser);
    // Counted from 0: the third coach gives 2. A user who isn't in the list gives 0, the top.
    userRow = own == rows.end() ? 0 : int(own - rows.begin());
    ranking.Set(std::move(rows));
    HideLoading();
}
