/*
 * Holds the basketball league's fixed rules, from size and calendar to votes and trade limits, in
 * one table that is the same whatever season configuration is passed in.
 */
#include "BasketGameConsts.h"
#include "BasketballSport.h"
#include "LeagueRules.h"

const LeagueRules& BasketballSport::GetRules(const SeasonConfig&) const {
    using enum LeagueDay::Event;
    // Built on the first call and shared afterwards, so the returned reference stays valid.
    // Designated initializers must follow the order in which LeagueRules declares its fields, or
    // this won't compile.
    static const LeagueRules rules = {
        .Clubs = 30,
        .SeasonDays = BasketGameConsts::DAYS_IN_SEASON,
        .StadiumNames = {"{0} Arena", "{0} Fieldhouse", "{0} Coliseum", "{0} Center"},
        .AreUniversitiesOnlyForCoaches = false,
        .Votes = {{20, 60, 20, PlayerOfMonth}, {5, 15, 5, PlayerOfWeek}, {25, 35, 5, PlayerOfWeek}, {45, 55, 5, PlayerOfWeek},
                  {65, 75, 5, PlayerOfWeek}, {40, AllStars}, {78, PlayersOfPositions}, {79, MostValuable}, {80, RookieOfYear}, {80, DefenderOfYear}},
        .IsFirstRoundDrawn = true,
        .FullSquad = 11,
        .GamesToAskForContract = 10,
        .CanManyAskForContracts = true,
        .DoWinnersTrain = false,
        .RealNeed = 0.35,                   // two ordinary men at one position
        .MaxRatingForTrade = 94,
        .AreLegendsSwappedForLegends = true,
        .FewestFansTraded = 0,
        .MostFansTraded = 5,
    };
    return rules;
}
