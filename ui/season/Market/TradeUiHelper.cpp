/*
 * Picks the words with which a club turns down a trade, graded by how much is missing for it.
 */
#include "TradeUiHelper.h"
#include "QuindrelComponent.h"
#include "SportsTeam.h"

// No other gift makes up for a player who earns too much.
QString TradeUiHelper::DescribeRefusal(const SportsTeam& team, int missing, const Trader::PlayerList& offered) {
    // Finds the first offered player with an unfair contract, or the end if there is none. He is
    // named only when 50 or more is missing: 9 is small, 10 medium, 49 still high.
    const auto overpaid = std::ranges::find_if_not(offered, [](auto& player) { return Trader::IsContractFair(*player); });
    const QString answer = missing < 10                ? QuindrelComponent::GetString("trade_feedback_ko_small")
                           : missing < 25              ? QuindrelComponent::GetString("trade_feedback_ko_medium")
                           : missing < 50              ? QuindrelComponent::GetString("trade_feedback_ko_high")
                           : overpaid == offered.end() ? QuindrelComponent::GetString("trade_feedback_ko_extreme")
                                                       : QuindrelComponent::GetString("trade_feedback_ko_wages", (*overpaid)->Name);
    return QString(answer).replace("CITY", team.City);
}
