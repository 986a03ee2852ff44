/*
 * Copies what is remembered of a player into a record that no longer needs him. The position is
 * kept as its label, and IsNumberRetired and IsStarter begin as false.
 */
#include "RetiredPlayer.h"
#include "PlayerUiHelper.h"
#include "Saved.h"
#include "SportsPlayer.h"

SAVED(RetiredPlayer, Position, JerseyNumber, IsNumberRetired, IsStarter, IsHallOfFame, IsMvp, IsAllStar)

RetiredPlayer::RetiredPlayer(const SportsPlayer& player, bool isHallOfFame)
    : Npc(player.Id), Position(PlayerUiHelper::GetPlayerPositionLabel(player)), JerseyNumber(player.JerseyNumber), IsHallOfFame(isHallOfFame), IsMvp(player.IsMvp()),
      IsAllStar(player.PlayerLevel == SportsPlayer::PLAYER_LEVEL_ALL_STAR) {
    Name = player.Name;
    Nickname = player.Nickname;
    Age = player.Age;
}
