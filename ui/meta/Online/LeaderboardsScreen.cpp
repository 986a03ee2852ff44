/*
 * Shows leaderboards by tab, once the user has agreed to take part. UpdateTabIndex shows a page
 * that was loaded before or has LoadPage fetch it, and ShowPage turns the entries into rows. Pages
 * are kept in a map, so a tab that has been loaded isn't asked for again while the screen lives.
 */
#include "LeaderboardsScreen.h"
#include "Logger.h"
#include "TeamUiUtils.h"

namespace {

constexpr int REWARDED_PLACES = 5;

}

void LeaderboardsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractSoccerScreen::OnNavigateTo(args, fromBack);
    // Without the user's consent nothing is loaded and the state stays at Agreement. On the way
    // back the tab and its rows are left as they were.
    if (!fromBack && GetGameSettings().HasEnabledLeaderboards) UpdateTabIndex(0);
}

void LeaderboardsScreen::OnAcceptClick() {
    auto settings = GetGameSettings();
    settings.HasEnabledLeaderboards = true;
    co_await SaveGameSettings(settings);
    UpdateTabIndex(SelectedTabIndex);
}

void LeaderboardsScreen::UpdateTabIndex(int index) {
    SelectedTabIndex = index;
    const auto known = pages.find(index);
    if (known != pages.end()) ShowPage(known->second);
    else LoadPage(index);
}

// What arrives for a tab that has been left is kept for when he comes back to it.
Background LeaderboardsScreen::LoadPage(int index) {
    state = Loading;
    ranking.Set({});
    emit Changed();
    try {
        co_await PlayfabService::Instance().LogIn();
        // The right side is evaluated first, so a request that throws leaves no empty page in the
        // map. The check with contains below relies on that.
        pages[index] = co_await PlayfabService::Instance().LoadLeaderboard(index);
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
    }
    // During the wait the user may have chosen another tab, whose rows and state must not be
    // touched.
    if (index != SelectedTabIndex) co_return;
    if (pages.contains(index)) ShowPage(pages[index]);
    else state = Failed;
    emit Changed();
    // The prizes are looked up once, after the first page that was loaded and shown here. A failed
    // load doesn't use up the chance, as exchange isn't reached then.
    if (state == Shown && !std::exchange(hasMadeFirstLoading, true)) rewards.Look();
}

void LeaderboardsScreen::ShowPage(const Page& page) {
    const QString userTag = PlayfabService::Instance().GetGamerTag();
    std::vector<LeaderboardRow> rows;
    for (auto& entry : page) {
        const QStringList club = entry.AvatarUrl.split(PlayfabService::AVATAR_SEPARATOR);
        // Four parts are needed: the first two form the name, the third and fourth go to the
        // crest. With fewer, the row gets the text for an unknown team and no crest.
        const bool isKnown = club.size() >= 4;
        // Positions count from 0 and places from 1, so positions 0 to 4 are the places 1 to 5 that
        // have a reward.
        rows.push_back({.place = entry.Position + 1,
                        .club = isKnown ? club[0] + " " + club[1] : GetString("leaderboards_unknown_team"),
                        .crest = isKnown ? TeamUiUtils::GetTeamLogo(club[3], club[2]) : "",
                        .value = entry.StatValue,
                        .isUser = entry.DisplayName == userTag,
                        .hasReward = entry.Position < REWARDED_PLACES});
    }
    ranking.Set(std::move(rows));
    state = Shown;
    emit Changed();
}
