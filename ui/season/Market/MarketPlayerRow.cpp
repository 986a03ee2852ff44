#include "MarketPlayerRow.h"
#include "ColorUtils.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "SoccerPlayer.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

MarketPlayerRow::MarketPlayerRow(const SoccerPlayer& player, const SportsTeam& team)
    : id(player.Id), name(player.Name), portrait(TeamUiUtils::GetPortrait(player, team.Color)), shirt(ColorUtils::ParseColor(team.Color)),
      rating(player.GetPlayerRating()) {
    const auto& contract = player.CurrentContract;
    const char* text = !contract ? "market_player_asks" : contract->money > 0 ? "market_player" : "market_player_free";
    detail = QuindrelComponent::GetString(text, PlayerUiHelper::GetPlayerPositionLabel(player), player.Age,
                                          NumberExtensions::ToMoney(contract ? contract->money : player.GetPlayerPrice()));
}
