/*
 * Holds the fixed numbers and dates a baseball league runs by and picks the set that fits the
 * season's settings. There are three tables: the full league, a smaller one and a college one. The
 * last two start as copies of the first and overwrite only what differs, so a change to the first
 * reaches them as well unless they set that value themselves.
 */
#include "BaseballGameConsts.h"
#include "BaseballSport.h"
#include "LeagueRules.h"
#include "SeasonConfig.h"

// The tables are local statics, built once on the first call and shared by all later ones. They
// must therefore not depend on the config, which only chooses between them at the end. The
// reference stays valid until the program ends.
const LeagueRules& BaseballSport::GetRules(const SeasonConfig& config) const {
    using enum LeagueDay::Event;
    // Designated initializers have to keep the order in which LeagueRules declares its fields. A
    // field left out here keeps the default it has there.
    static const LeagueRules rules = {
        .Clubs = 30,
        .Conferences = 3,
        .SeasonDays = BaseballGameConsts::SEASON_LENGTH,
        .StadiumNames = {"{0} Park", "{0} Stadium", "{0} Field"},
        .DoStadiumAwardsPay = true,
        .HasDifficultySteps = true,
        .HasTourists = true,
        .AreShirtsCounted = true,
        .DoGroundsRefresh = false,
        .DraftRounds = 3,
        .DraftForecastDay = 55,
        .ProspectInterviewDay = 56,
        .UniversitySpecialties = 7,
        .DoSpecialtiesGoWithCoach = false,
        .HasDraftReports = true,
        .DoDraftScoutsAge = true,
        .HasFrontOffice = true,
        .ScoutingDay = 46,
        .Calendar = {{10, 40, 10, PlayersForSale}, {5, 40, 5, Trades}, {41, Trades}, {30, 81, 1, WinterIsForgotten}, {7, 77, 7, PowerRankings}, {43, TradeDeadline}, {27, SoonRetiring}, {81, SeasonEnds},
                     {52, ExpiringContracts}, {64, ExpiringContracts}, {71, ExpiringContracts}, {45, 81, 9, HappyPlayer}, {8, 32, 8, AngryPlayer},
                     {62, Nicknames}},
        .OnlyForCoaches = {TradeDeadline, SoonRetiring, ExpiringContracts, HappyPlayer, AngryPlayer},
        .Votes = {{20, 60, 40, PlayerOfMonth}, {5, 15, 5, PlayerOfWeek}, {25, 35, 5, PlayerOfWeek}, {45, 55, 5, PlayerOfWeek},
                  {65, 75, 5, PlayerOfWeek}, {39, Contests}, {40, AllStars}, {76, DefenderOfYear}, {78, PlayersOfPositions}, {78, BestFromAbroad}, {79, MostValuable},
                  {69, AwardRace}, {80, RookieOfYear}, {7, PitchersWorldRanking}, {30, 60, 30, PitchersWorldRanking}, {8, WorldRanking}, {31, 61, 30, WorldRanking},
                  {79, MostImproved}},
        .PlayoffsClubs = 10,
        .Wildcards = 4,
        .PlayoffsWins = {1, 3, 4, 4},
        .ArePlayoffsLikeDerbies = true,
        .FirstCupThatPays = 1,
        .RoundForReputation = 2,
        .InjuryChance = 29,
        .FullSquad = LeagueRules::NEVER,        // clubs look for whom they lack, see BaseballSport::SearchForFreeAgents
        .ExtensionShare = 0.25,
        .DoExtensionsFollowEconomy = true,
        .MustExtensionsFit = true,
        .BigSigningMoney = 8,
        .AreKindsNamedApart = true,
        .IsMarketNews = false,
        .HardBidding = {2, 3},
        .LastBiddingDay = 21,
        .MostDoubt = 10,
        .LastDayOfDoubt = 10,
        .GodModeMoney = 300,
        .PointsToKeepCoach = 35,
        .DoRebuildersKeepCoach = true,
        .TeamBuildingMorale = 5,
        .HaggledRating = 88,
    };
    // With an odd number of clubs one rests in each series.
    static const LeagueRules small = [] {
        // Only the number of clubs changes: there are still ten clubs in the playoffs, now out of
        // 15 instead of 30.
        LeagueRules fewer = rules;
        fewer.Clubs = 15;
        return fewer;
    }();
    // Students have to go to lectures, too: a short season, a knockout of single games, and nobody who buys or sells them.
    static const LeagueRules college = [] {
        LeagueRules others = rules;
        others.SeasonDays = 32;
        others.ForecastDay = others.CoverDay = others.LegendsContestDay = others.ScoutingDay = LeagueRules::NEVER;
        others.DoClubsRunStadiums = others.HasTourists = others.HasFrontOffice = others.DoDraftScoutsAge = false;
        // Assigning replaces the whole list, so the professionals' deadlines and trade days are
        // gone. The date must fit into the 32 days set above.
        others.Calendar = {{31, SeasonEnds}};
        // These dates, too, end before day 32, while the professionals' votes run up to day 80.
        others.Votes = {{5, 15, 5, PlayerOfWeek}, {15, AllStars}, {20, PlayerOfMonth}, {25, 30, 5, PlayerOfWeek}, {28, PlayersOfPositions}, {28, FreshmanOfYear},
                        {28, MostValuable}};
        others.TradeWindows.clear();
        // One win decides each of the four rounds, where the professionals need 1, 3, 4 and 4.
        others.PlayoffsWins = {1, 1, 1, 1};
        others.WinsOfGreatYear = 27, others.LeadOfGreatYear = 4;
        others.DaysWithoutInjuries = 4;
        others.BigSigningMoney = 0;
        others.PointsToKeepCoach = 14;
        return others;
    }();
    // College is asked for first, so it wins when both settings are on.
    if (config.IsCollegeMode()) return college;
    return config.Is16TeamsLeague ? small : rules;
}
