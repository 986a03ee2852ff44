/*
 * Says whether a deal is possible at all, leaving aside whether the other club likes it.
 * FindObstacle returns the text of the first thing in the way, or an empty one, going from wages
 * to transfer money to rosters. Each test is made for both clubs, with the lists of players
 * swapped for the second.
 */
#include "TransferDeal.h"
#include "NumberExtensions.h"
#include "QuindrelComponent.h"
#include "SharedList.h"
#include "SoccerTrader.h"
#include "Trader.h"

using NumberExtensions::ToMoney;

namespace {

// How far wages would rise above what the club has, this season and in the next.
std::pair<double, double> GetOverspending(const SoccerTeam& team, const Trader::PlayerList& received, const Trader::PlayerList& sent) {
    const auto [now, next] = Trader::getTeamPayrollWithTrade(team, received, sent);
    // With 50 to spend, wages of 52 now and 48 next give 2 and -2; only a result above zero is an
    // obstacle.
    return {now - team.TeamMoney(), next - team.TeamMoney()};
}

}

bool TransferDeal::HasRoomInRosters(const SoccerTeam& coachTeam, const SoccerTeam& secondTeam) const {
    const auto toSecond = CastList<SportsPlayer>(listCoachTeamSelectedPlayers), toCoach = CastList<SportsPlayer>(listSecondTeamSelectedPlayers);
    // What leaves one club arrives at the other, so the second call has the same lists the other
    // way round.
    return coachTeam.CanTrade(toSecond, toCoach) && secondTeam.CanTrade(toCoach, toSecond);
}

QString TransferDeal::FindObstacle(const SoccerTeam& coachTeam, const SoccerTeam& secondTeam) const {
    const auto& given = listCoachTeamSelectedPlayers;
    const auto& received = listSecondTeamSelectedPlayers;
    const auto toSecond = CastList<SportsPlayer>(given), toCoach = CastList<SportsPlayer>(received);
    const auto text = [](const QString& key, auto... arguments) { return QuindrelComponent::GetString(key, arguments...); };

    // The arriving players come first here, then those who leave.
    const auto [coachNow, coachNext] = GetOverspending(coachTeam, toCoach, toSecond);
    if (coachNow > 0) return text("trade_error_money_coach_team", ToMoney(coachNow));
    // Reached only if this season is in order, so the nearer problem is the one that gets
    // reported.
    if (coachNext > 0) return text("trade_error_money_coach_team_next_year", ToMoney(coachNext));
    const auto [secondNow, secondNext] = GetOverspending(secondTeam, toSecond, toCoach);
    if (secondNow > 0) return text("trade_error_money_second_team", secondTeam.City, ToMoney(secondNow));
    if (secondNext > 0) return text("trade_error_money_second_team_next_year", secondTeam.City, ToMoney(secondNext));

    // Each club is asked with its own players first and the sum that it pays itself.
    if (!SoccerTrader::IsTradeAcceptableRegardingTeamTransferMoney(coachTeam, given, received, coachTeamGivingMoney))
        return text("trade_soccer_transfer_error_money_coach");
    if (!SoccerTrader::IsTradeAcceptableRegardingTeamTransferMoney(secondTeam, received, given, secondTeamGivingMoney))
        return text("trade_soccer_transfer_error_money_second", secondTeam.City);
    // Comes last, so the general message about rosters appears only when the money is in order.
    return HasRoomInRosters(coachTeam, secondTeam) ? "" : text("trade_error_roster_soccer_generic");
}
