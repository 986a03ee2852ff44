/*
 * Presents a player who has come to the coach's team. The navigation arguments carry his id, and
 * what the page shows is copied from him and the team, then announced by one Changed.
 */
#include "PlayerArrivalScreen.h"
#include "NavigationArgs.h"
#include "PlayerUiHelper.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

void PlayerArrivalScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // On the way back the page keeps what it was first filled with.
    if (fromBack) return;
    // Given a pointer, any_cast yields null for another type instead of throwing. Wrong arguments
    // and an unknown id therefore both end in Finish.
    const auto* wanted = std::any_cast<PlayerDetailsArgs>(&args);
    const auto player = wanted ? coachTeam->GetPlayerById(wanted->PlayerId) : nullptr;
    if (!player) return Finish();
    club = TeamUiUtils::GetClub(*coachTeam);
    background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);
    name = player->Name;
    nickname = player->Nickname;
    portrait = TeamUiUtils::GetPortrait(*player, coachTeam->Color);
    position = PlayerUiHelper::GetLevelAndPositionLabel(*player);
    rating = player->GetPlayerRating();
    emit Changed();
}
