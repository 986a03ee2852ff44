/*
 * Copies what a market list shows from a player and his team, so the row holds no pointer to
 * either.
 */
#include "MarketPlayerRow.h"
#include "ColorUtils.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

MarketPlayerRow::MarketPlayerRow(const SportsPlayer& player, const SportsTeam& team)
    : id(player.Id), name(player.Name), portrait(TeamUiUtils::GetPortrait(player, team.Color)), shirt(ColorUtils::ParseColor(team.Color)),
      rating(Sport::Current().Tables().RatingOf(player)) {
    const auto& contract = player.CurrentContract;
    // A player under contract shows his wages; one without shows what he asks, as there is no
    // contract to read.
    const QString wages = contract ? PlayerUiHelper::GetWagesLabel(*contract) : QuindrelComponent::GetString("market_asks", NumberExtensions::ToMoney(player.GetAskedSalary()));
    detail = QuindrelComponent::GetString("market_player", PlayerUiHelper::GetPlayerPositionAcronym(player), player.Age, wages);
}
