/*
 * Checks which difficulty a club's share of wins leads to at the end of a season day.
 */
#include "AiDirector.h"
#include "GameTest.h"
#include "SoccerSeason.h"

class AiDirectorTest : public GameTest {};

TEST_F(AiDirectorTest, TheBetterTheClubTheHarderTheLeague) {
    const auto season = FoundLeague();
    auto& stats = season->ListTeamsStats[0];
    SeasonConfig& config = *season->SeasonConfig;
    enum { Regular, Hard, Extreme };
    // Wins are out of 100. Day 10 changes nothing even at 100; on day 11, 63 gives Extreme and 62
    // Hard. Further down the old level counts: 55 leaves Regular, yet 40 still keeps Hard, and 39
    // drops to Regular.
    for (const auto& [day, wins, before, after] : {std::tuple{10, 100, Regular, Regular}, {11, 63, Regular, Extreme}, {11, 62, Extreme, Hard}, {11, 55, Regular, Regular},
                                                  {11, 40, Hard, Hard}, {11, 39, Extreme, Regular}}) {
        season->CurrentDay = day;
        stats.Wins = wins, stats.Loses = 100 - wins;
        config.IsHardMode = before == Hard, config.IsExtremeMode = before == Extreme;
        AiDirector::OnSeasonDayEnded(*season, stats.TeamId);
        EXPECT_EQ(config.IsExtremeMode ? Extreme : config.IsHardMode ? Hard : Regular, after) << "day " << day << ", wins " << wins;
    }
}
