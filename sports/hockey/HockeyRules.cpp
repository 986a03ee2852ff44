/*
 * Hands out one constant set of league settings, built on the first call and shared by every later
 * one, so the season configuration passed in has no influence on the result.
 */
#include "HockeyGameConsts.h"
#include "HockeySport.h"
#include "LeagueRules.h"

const LeagueRules& HockeySport::GetRules(const SeasonConfig&) const {
    using enum LeagueDay::Event;
    static const LeagueRules rules = {
        .SeasonDays = HockeyGameConsts::DAYS_IN_SEASON,
        .StadiumNames = {"{0} Arena", "{0} Ice Hall", "{0} Gardens"},
        .DoDraftScoutsAge = true,
        .Votes = {{20, 60, 20, PlayerOfMonth}, {5, 15, 5, PlayerOfWeek}, {25, 35, 5, PlayerOfWeek}, {45, 55, 5, PlayerOfWeek},
                  {65, 75, 5, PlayerOfWeek}, {40, AllStars}, {79, MostValuable}, {80, RookieOfYear}, {80, KeeperOfYear}},
        .RealNeed = 0.7,
    };
    return rules;
}
