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
    using NumberExtensions::ToMoney;
    const auto& contract = player.CurrentContract;
    const QString wages = !contract              ? QuindrelComponent::GetString("market_asks", ToMoney(player.GetPlayerPrice()))
                          : contract->money == 0 ? QuindrelComponent::GetString("market_no_wages")
                                                 : ToMoney(contract->money);
    detail = QuindrelComponent::GetString("market_player", PlayerUiHelper::GetPlayerPositionAcronym(player), player.Age, wages);
}
