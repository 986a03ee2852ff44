/*
 * Lists the user's friends and lets him add, remove, look at or challenge one. Adding and removing
 * both end in LoadFriends, which fetches the list anew and has ShowFriends turn it into rows,
 * enriched from the local history of known coaches. A challenge isn't played here: the tag goes
 * back to the screen below.
 */
#include "MpFriendsScreen.h"
#include "NavigationArgs.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "ScreenManager.h"
#include "TeamUiUtils.h"

namespace {

// Compared with the index the picker returns, so the order has to be that of the strings in
// mp_friend_actions_2. A value outside these three does nothing.
enum Action : int { Play, Remove, Profile };

}

void MpFriendsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    const auto* given = std::any_cast<MpFriendsArgs>(&args);
    // Coming back adds nobody, even if args holds a tag, but the list is loaded again.
    AddFriend(!fromBack && given ? given->TagToAddAsFriend : QString());
}

void MpFriendsScreen::OnAddClick(const QString& gamerTag) {
    if (!IsLoading() && !gamerTag.isEmpty()) AddFriend(gamerTag.toUpper());
}

// One more, or none: then they are only listed.
Background MpFriendsScreen::AddFriend(QString gamerTag) {
    if (!gamerTag.isEmpty()) {
        StartLoading(GetString("mp_friends_add_loading", gamerTag));
        try {
            co_await GetSessionId();
            co_await PlayfabService::Instance().AddFriend(gamerTag);
            Toast(GetString("mp_friends_add_success", gamerTag));
        } catch (const std::exception& error) {
            // No co_return here: when adding fails, the friends he already has are still listed.
            OnError(error, "mp_friends_add_error");
        }
    }
    StartLoading(GetString("mp_friends_loading"));
    try {
        co_await LoadFriends();
    } catch (const std::exception& error) {
        OnError(error, "mp_friends_loading_error");
        Finish();
    }
}

QCoro::Task<> MpFriendsScreen::LoadFriends() {
    co_await GetSessionId();
    listFriends = co_await PlayfabService::Instance().GetFriends();
    ShowFriends();
    HideLoading();
}

// Of whom he has played or looked at, the club is known.
void MpFriendsScreen::ShowFriends() {
    // Rows are built in the order of listFriends, one for each friend, because the clicks use the
    // row number as an index into both lists.
    const auto history = PondleService::Instance().GetFriendsHistory();
    std::vector<MpCoach> rows;
    for (auto& friendInfo : listFriends) {
        const auto* known = PondleService::GetUserInHistory(history, friendInfo);
        if (known) rows.push_back({.tag = known->GamerTag, .club = known->TeamCity + " " + known->TeamName, .crest = TeamUiUtils::GetTeamLogo(known->TeamLogo, known->TeamColor)});
        else rows.push_back({.club = GetFriendDisplayLabel(friendInfo)});
    }
    friends.Set(std::move(rows));
}

QString MpFriendsScreen::GetFriendDisplayLabel(const FriendInfo& friendInfo) {
    return friendInfo.TitleDisplayName.isEmpty() ? friendInfo.Username : friendInfo.TitleDisplayName;
}

void MpFriendsScreen::OnMenuClick(int row) {
    // Copied, since listFriends may be replaced by a reload while the picker waits for an answer.
    const FriendInfo friendInfo = listFriends[std::size_t(row)];
    const QString tag = GetFriendDisplayLabel(friendInfo);
    const int action = co_await picker.Show(friends[std::size_t(row)].club, GetStringArray("mp_friend_actions_2"), -1);
    try {
        if (action == Play) PlayGame(tag);
        if (action == Remove) co_await RemoveFriend(friendInfo);
        if (action == Profile) co_await ShowProfile(friendInfo);
    } catch (const std::exception& error) {
        OnError(error, "mp_friends_loading_error");
    }
}

// Has no catch of its own: what it throws, like what ShowProfile throws, ends in OnMenuClick.
QCoro::Task<> MpFriendsScreen::RemoveFriend(FriendInfo friendInfo) {
    StartLoading(GetString("mp_friends_remove_loading", GetFriendDisplayLabel(friendInfo)));
    co_await GetSessionId();
    co_await PlayfabService::Instance().RemoveFriend(friendInfo.FriendId);
    ToastWithTranslation("mp_friends_remove_succcess");
    co_await LoadFriends();
}

QCoro::Task<> MpFriendsScreen::ShowProfile(FriendInfo friendInfo) {
    StartLoading(GetString("mp_friends_loading"));
    const QString sessionId = co_await GetSessionId();
    const auto user = co_await PondleApi::GetFriendProfileAccount(sessionId, GetFriendDisplayLabel(friendInfo));
    if (!user || user->gamerTag.isEmpty()) throw std::runtime_error("Null result");
    auto& service = PondleService::Instance();
    // Saved only if he has a team and isn't in the history yet. The rows are then rebuilt from the
    // list at hand, which gives his row its club and crest without another request.
    if (user->HasTeam && !PondleService::GetUserInHistory(service.GetFriendsHistory(), friendInfo)) {
        service.SaveFriendInHistory(*user, user->gamerTag);
        ShowFriends();
    }
    HideLoading();
    profilePopup.Show(*user, true);
}

void MpFriendsScreen::PlayGame(const QString& gamerTag) { ScreenManager->GoBack(true, MpFriendsArgs{gamerTag}); }
