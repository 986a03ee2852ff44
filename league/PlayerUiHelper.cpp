#include "PlayerUiHelper.h"
#include "DataContainer.h"
#include "IStringProvider.h"
#include "NumberExtensions.h"
#include "Sport.h"
#include "SportsPlayer.h"
#include "StringExtensions.h"

QString PlayerUiHelper::GetLevelAndPositionLabel(const SportsPlayer& player) {
    const QString level = player.IsLegendary() ? "Legendary" : DataContainer::Instance().StringProvider->GetStringArray("player_level").value(player.PlayerLevel);
    return level + " " + GetPlayerPositionLabel(player).toLower();
}

QString PlayerUiHelper::GetPlayerPositionLabel(const SportsPlayer& player) { return Sport::Current().GetPlayerPositionLabel(player); }
QString PlayerUiHelper::GetPlayerPositionAcronym(const SportsPlayer& player) { return Sport::Current().GetPlayerPositionAcronym(player); }

QString PlayerUiHelper::GetYearsLabel(int years) {
    return StringExtensions::Format(DataContainer::Instance().StringProvider->GetString("contract_years"), years);
}

QString PlayerUiHelper::GetWagesLabel(const SportsContract& contract) {
    return contract.money == 0 ? DataContainer::Instance().StringProvider->GetString("market_no_wages") : NumberExtensions::ToMoney(contract.money);
}
