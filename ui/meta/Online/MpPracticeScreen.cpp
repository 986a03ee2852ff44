/*
 * Picks an opponent for a friendly match and hands his tag back to the screen before this one. The
 * tag comes from the recent friends, the text field, the friends screen or a practice level, and
 * all of these end in PlayGame.
 */
#include "MpPracticeScreen.h"
#include "Delay.h"
#include "NavigationArgs.h"
#include "PlayfabService.h"
#include "PondleService.h"
#include "ScreenManager.h"
#include "TeamUiUtils.h"

#include <ranges>

namespace {

// The tag length is a minimum: longer tags pass.
constexpr int FRIENDS_TO_DISPLAY = 5, TAG_LENGTH = 7;
constexpr const char* PRACTICE_KEYS[] = {"mp_practice_bronze", "mp_practice_silver", "mp_practice_gold", "mp_practice_platinium"};

}

void MpPracticeScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractMpScreen::OnNavigateTo(args, fromBack);
    const auto history = PondleService::Instance().GetFriendsHistory();
    std::vector<MpCoach> rows;
    // Takes the first five in the order of the history; a shorter one simply gives fewer rows.
    for (auto& friendly : history | std::views::take(FRIENDS_TO_DISPLAY))
        rows.push_back({.tag = friendly.GamerTag,
                        .club = friendly.TeamCity + " " + friendly.TeamName,
                        .crest = TeamUiUtils::GetTeamLogo(friendly.TeamLogo, friendly.TeamColor)});
    friends.Set(std::move(rows));
    emit Changed();
    // Whom he has picked among his friends
    const auto* picked = std::any_cast<MpFriendsArgs>(&args);
    if (!picked) co_return;
    // The wait lets the navigation that led here return first, as PlayGame navigates back at once.
    co_await Delay(16);
    PlayGame(picked->TagToAddAsFriend);
}

void MpPracticeScreen::OnMenuClick(QString gamerTag) {
    enum Action : int { Play, Add };
    // The result is a position in the string array, so its first two entries must stay in the
    // order of Action. Any other result does nothing.
    const int action = co_await picker.Show(gamerTag, GetStringArray("mp_friend_actions"), -1);
    if (action == Play) PlayGame(gamerTag);
    if (action == Add) NavigateToScreen("MP/MpFriends", MpFriendsArgs{gamerTag});
}

void MpPracticeScreen::OnValidateFriendlyGameClick(const QString& text) {
    const QString tag = text.trimmed();
    const bool isOwn = tag.compare(PlayfabService::Instance().GetGamerTag(), Qt::CaseInsensitive) == 0;
    // Length is judged before ownership. After trimming, " abc " has 3 characters and is refused
    // as too short. An empty problem means the tag may be played.
    tagProblem = tag.size() < TAG_LENGTH ? GetString("mp_gamer_tag_error") : isOwn ? GetString("mp_gamer_tag_error_same") : "";
    emit Changed();
    if (tagProblem.isEmpty()) PlayGame(tag);
}

void MpPracticeScreen::OnPlayPracticeGameClick(int level) {
    // The level indexes PRACTICE_KEYS and must be 0 to 3. A level without a published tag does
    // nothing.
    const QString tag = PlayfabService::Instance().GetTitleDataValue(PRACTICE_KEYS[level]);
    if (!tag.isEmpty()) PlayGame(tag);
}

// The dashboard does.
void MpPracticeScreen::PlayGame(const QString& gamerTag) { ScreenManager->GoBack(true, MpPracticeResultArgs{gamerTag}); }
