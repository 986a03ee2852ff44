/*
 * Gives the general league machinery the numbers and dates by which a football year runs:
 * calendar, votes, draft, playoffs, injuries, trades and fans. All of it sits in one constant
 * table, and GetRules does no more than hand out a reference to it. The season's configuration is
 * ignored, so each football season gets the same rules.
 */
#include "FootballGameConsts.h"
#include "FootballSport.h"
#include "LeagueRules.h"

// The parameter has no name because nothing here depends on it.
const LeagueRules& FootballSport::GetRules(const SeasonConfig&) const {
    using enum LeagueDay::Event;
    // Built at the first call and kept until the program ends, so the returned reference stays
    // valid. Designated initialisers must stand in the order in which LeagueRules declares its
    // fields, or this no longer compiles.
    static const LeagueRules rules = {
        .PreseasonDays = 4,
        .SeasonDays = FootballGameConsts::SEASON_LENGTH,
        .CoverDay = 2,
        .LegendsContestDay = 3,
        .StadiumAwardsDay = 14,
        .StadiumNames = {"{0} Stadium", "{0} Field", "{0} Bowl"},
        .DoStadiumAwardsPay = true,
        .HasTourists = true,
        .HomeMatchMoney = 2.5,
        .ProspectsDay = 2,
        .DraftDay = 10,
        .DraftRounds = 4,
        .MostPicks = 6,
        .UniversitiesDay = 12,
        .UniversitiesReminderDay = 13,
        .UniversitySpecialties = 4,
        .HasDraftReports = true,
        .Calendar = {{6, 16, 1, WinterIsForgotten}, {1, 14, 1, PowerRankings}, {6, TradeDeadline}, {9, SoonRetiring}, {16, SeasonEnds}, {7, 14, 7, ExpiringContracts},
                     {5, 13, 8, HappyPlayer}, {8, 16, 8, AngryPlayer}, {11, Nicknames}},
        .Votes = {{4, 12, 4, PlayerOfMonth}, {1, 3, 1, PlayerOfWeek}, {5, 7, 1, PlayerOfWeek}, {9, 11, 1, PlayerOfWeek}, {13, 14, 1, PlayerOfWeek},
                  {12, AllStars}, {13, TeamsOfYear}, {14, PlayersOfPositions}, {15, MostValuable}, {15, RookieOfYear}},
        .TradeWindows = {{0, 7}},
        .PlayoffsClubs = 8,
        .PlayoffsWins = {1, 1, 1},
        .RivalMargin = 10,
        .DaysPerRivalMargin = LeagueRules::NEVER,
        .InjuryChance = 89,
        .DaysWithoutInjuries = 3,
        .FullSquad = 39,
        .BigSigningMoney = 3,
        .BestFreeAgents = 10,
        .PointsToKeepCoach = 5,
        .DoRebuildersKeepCoach = true,
        .ScoreOfWin = 50,
        .TeamBuildingMorale = 5,
        .HasNewTacticsEachYear = false,
        .AreNewcomersOffered = false,
        .FewestFansTraded = 0,
        .MostFansTraded = 5,
        .FirstPickRating = 90,
        .RatingsPerRound = 10,
        .LowestPickRating = 50,
        .PickPotential = 3,
    };
    return rules;
}
