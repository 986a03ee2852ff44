/*
 * Turns players and contracts into short texts for the screen. Positions are named by the sport in
 * play, the other words come from the string provider, save for the fixed "Legendary". The time
 * left on a contract also depends on the season that is open, which is asked for afresh at each
 * call.
 */
#include "PlayerUiHelper.h"
#include "DataContainer.h"
#include "GameConsts.h"
#include "IStringProvider.h"
#include "NumberExtensions.h"
#include "Season.h"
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

bool PlayerUiHelper::IsInLastWeeks(const SportsContract& contract) {
    // There may be no season, and then no contract is in its last weeks. During the league a
    // contract with 1 left still reads as a year; only in the offseason, before free agency day,
    // does it count as ending.
    const auto season = DataContainer::Instance().GetSeason();
    return contract.remainingDuration == 1 && !contract.isInternational && season && season->IsOffseason &&
           season->OffseasonDay < GameConsts::OFFSEASON_FREE_AGENCY_DAY;
}

QString PlayerUiHelper::GetTimeLeftLabel(const SportsContract& contract) {
    const auto& texts = *DataContainer::Instance().StringProvider;
    // This has to come before the count of years, or a contract about to end would still promise
    // one more.
    if (IsInLastWeeks(contract)) return texts.GetString("contract_duration_expire_soon");
    return contract.isInternational ? texts.GetString("contract_duration_international") : GetYearsLabel(contract.remainingDuration);
}

QString PlayerUiHelper::GetWagesLabel(const SportsContract& contract) {
    return contract.money == 0 ? DataContainer::Instance().StringProvider->GetString("market_no_wages") : NumberExtensions::ToMoney(contract.money);
}
