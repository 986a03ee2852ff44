#include "HockeyGameConsts.h"
#include "HockeySport.h"
#include "LeagueRules.h"

const LeagueRules& HockeySport::GetRules() const {
    using enum LeagueDay::Event;
    static const LeagueRules rules = {
        .SeasonDays = HockeyGameConsts::DAYS_IN_SEASON,
        .StadiumNames = {"{0} Arena", "{0} Ice Hall", "{0} Gardens"},
        .DoDraftScoutsAge = true,
        .Calendar = {{7, 42, 7, Trades}, {7, 77, 7, PowerRankings}, {43, TradeDeadline}, {27, SoonRetiring}, {81, SeasonEnds},
                     {42, 77, 7, ExpiringContracts}, {45, 81, 9, HappyPlayer}, {8, 32, 8, AngryPlayer}, {62, Nicknames}},
        .Votes = {{20, 60, 20, PlayerOfMonth}, {5, 15, 5, PlayerOfWeek}, {25, 35, 5, PlayerOfWeek}, {45, 55, 5, PlayerOfWeek},
                  {65, 75, 5, PlayerOfWeek}, {40, AllStars}, {79, MostValuable}, {80, RookieOfYear}, {80, KeeperOfYear}},
        .RealNeed = 0.9,
    };
    return rules;
}
