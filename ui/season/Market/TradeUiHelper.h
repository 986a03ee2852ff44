#pragma once
#include "Trader.h"

// What clubs say to a trade.
namespace TradeUiHelper {
QString DescribeRefusal(const SportsTeam& team, int missing, const Trader::PlayerList& offered);
}
