/*
 * Lists the friends and opens the messages of the one clicked. The engine keeps the messages and
 * their read state, and UpdateUi builds the rows anew from it each time.
 */
#include "MyPlayerFriendsScreen.h"
#include "Face.h"
#include "MyPlayerEngine.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

#include <ranges>

void MyPlayerFriendsScreen::OnPlayerFound() { MyPlayerEngine::GetInstance().OnMessagesRead(); }

void MyPlayerFriendsScreen::UpdateUi() {
    std::vector<FriendRow> rows;
    for (auto& one : MyPlayerEngine::GetInstance().GetListFriends(*season)) {
        const auto team = season->GetPlayerTeamById(one.PlayerId);
        // The rival's label replaces the friend's own subtitle. The test for an empty id matters
        // when there is no rival: two empty ids would be equal and mark a friend who is no player.
        const QString subtitle = one.PlayerId == franchisePlayer->RivalPlayerId && !one.PlayerId.isEmpty() ? GetString("my_player_friends_rival") : one.Subtitle;
        // With a team, the city follows the subtitle and the portrait is the player's; without
        // one, the face comes from the avatar. A friend without messages counts as read, since
        // all_of is true for an empty list.
        rows.push_back({one.Id, one.Name, team ? subtitle + ", " + team->City : subtitle,
                        team ? TeamUiUtils::GetPortrait(*team->GetPlayerById(one.PlayerId), team->Color) : TeamUiUtils::GetFace(Face(one.Avatar), coachTeam->Color),
                        std::ranges::all_of(MyPlayerEngine::GetInstance().GetInboxMessagesFromFriend(one.Id), &PostmanMessage::IsRead)});
    }
    friends.Set(std::move(rows));
}

void MyPlayerFriendsScreen::OnFriendClick(const QString& id) {
    messages.clear();
    for (auto& message : MyPlayerEngine::GetInstance().GetInboxMessagesFromFriend(id) | std::views::reverse) messages << message.body;
    for (int i = 0; i < friends.rowCount(); ++i)
        if (friends[i].id == id) selectedName = friends[i].name;
    // UpdateUi has to come after this, or the row would keep its old unread state.
    MyPlayerEngine::GetInstance().ReadMessagesFromFriend(id);
    UpdateUi();
    emit Changed();
    details.Show();
}
