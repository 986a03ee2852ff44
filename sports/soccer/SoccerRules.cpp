/*
 * Holds the rules of the soccer league as one constant table: its size, calendar, votes, trade
 * windows, knockout and the limits for money and contracts. GetRules hands out a reference to that
 * table and ignores the season config it is given, so the rules are the same for each soccer
 * season.
 */
#include "LeagueRules.h"
#include "SoccerGameConsts.h"
#include "SoccerSport.h"

const LeagueRules& SoccerSport::GetRules(const SeasonConfig&) const {
    using enum LeagueDay::Event;
    // Built on the first call and kept until the program ends, so callers may hold the reference.
    // Designated initializers must follow the order in which LeagueRules declares its fields.
    // Entries with three numbers read as first day, last day and step: {7, 35, 7} means days 7,
    // 14, 21, 28 and 35.
    static const LeagueRules rules = {
        .Clubs = 20,
        .Conferences = 1,
        .PreseasonDays = SoccerGameConsts::PRESEASON_DAYS,
        .SeasonDays = SoccerGameConsts::DAYS_IN_SEASON,
        .ForecastDay = LeagueRules::NEVER,
        .LegendsContestDay = 11,
        .StadiumAwardsDay = 39,
        .HomeMatchMoney = 1,
        .DraftDay = LeagueRules::NEVER,
        .ScoutingDay = 20,
        .Calendar = {{1, PlayersForSale}, {20, PlayersForSale}, {1, 5, 1, Trades}, {20, 23, 1, Trades}, {7, 35, 7, PowerRankings}, {5, TradeDeadline}, {23, TradeDeadline},
                     {27, SoonRetiring}, {39, SeasonEnds}, {21, 35, 7, ExpiringContracts}, {27, 36, 9, HappyPlayer}, {8, 16, 8, AngryPlayer},
                     {30, Nicknames}},
        .OnlyForCoaches = {TradeDeadline, ExpiringContracts, HappyPlayer, AngryPlayer, Nicknames},
        .Votes = {{10, 30, 10, PlayerOfMonth}, {4, 16, 4, PlayerOfWeek}, {24, 36, 4, PlayerOfWeek}, {19, AllStars}, {36, PlayersOfPositions},
                  {37, RookieOfYear}, {37, KeeperOfYear}, {37, DefenderOfYear}, {38, MostValuable}, {8, WorldRanking}, {31, WorldRanking}},
        .TradeWindows = {{0, 6}, {20, 24}},
        .PlayoffsWins = {1, 1, 1, 1},
        .RoundForReputation = 3,
        .InjuryChance = 84,
        .DaysWithoutInjuries = 5,
        .FullSquad = 22,                // two for each place
        .ExtensionRating = 50,
        .ExtensionShare = 0.4,
        .BigPlayerPrice = 10,
        .BigClubMoney = 5,
        .GodModeMoney = 300,
        .PointsToKeepCoach = 50,
        .DoReservesHaveContracts = false,
        .HasNewTacticsEachYear = false,
        .InsultingShare = 0.8,
        .InsultPenalty = 75,
        .HasTransferMoney = true,
    };
    return rules;
}
