/*
 * Checks how PlayerProfile keeps its running counts: reputation by year, the daily bonus by the
 * clock, and the rival's level by results. The profiles are made on the spot and the expected
 * numbers are written out, so a change to the rules of reputation or levels has to be made here
 * too.
 */
#include "Clock.h"
#include "PlayerProfile.h"
#include "TimeUtils.h"

#include <gtest/gtest.h>

TEST(PlayerProfileTest, AYearMakesOrRuinsACoachsName) {
    const struct {
        bool isChampion, hasReachedPlayoffs;
        double winningPercentage;
        int coach, owner;
    } YEARS[] = {
        {true, true, 0.7, 2, 4},
        {false, true, 0.5, 1, 3},
        {false, false, 0.49, -1, 0},
        {false, false, 0.39, -2, -2},
        {true, true, 0.25, -6, 1},
    };
    // A new profile for each row, so that the numbers are the effect of a single year. The last
    // row shows that a title doesn't outweigh a poor record: with 0.7 it brings the coach 2, with
    // 0.25 it costs him 6.
    for (auto& year : YEARS) {
        PlayerProfile player;
        player.UpdateCareerModeReputation(year.isChampion, year.hasReachedPlayoffs, year.winningPercentage);
        EXPECT_EQ(player.CoachReputation, year.coach) << year.winningPercentage;
        EXPECT_EQ(player.OwnerReputation, year.owner) << year.winningPercentage;
    }
    PlayerProfile player;
    for (int year = 0; year < 3; ++year) player.UpdateCareerModeReputation(false, false, 0.1);
    player.ChangeTeamInCareerMode("other");
    EXPECT_EQ(player.CoachReputation, -10);
    EXPECT_EQ(player.OwnerReputation, 4) << "a new club, a new start";
}

TEST(PlayerProfileTest, TheDailyBonusStartsOverAfterTenDays) {
    PlayerProfile player;
    Clock::Set(TimeUtils::DAY_MS * 20'000);
    // Each round moves the clock by a day and one millisecond. After exactly DAY_MS there is no
    // new bonus yet, one millisecond later there is. The update returns true on the tenth and the
    // twentieth claim, days 9 and 19.
    for (int day = 0; day < 20; ++day) {
        EXPECT_TRUE(player.HasNewDailyBonus());
        EXPECT_EQ(player.UpdateDailyChallengeTime(), day % 10 == 9);
        Clock::Advance(TimeUtils::DAY_MS);
        EXPECT_FALSE(player.HasNewDailyBonus()) << "a day is not over with its last second";
        Clock::Advance(1);
    }
    // Clock is set through static calls, so the time chosen here must be given up before other
    // tests ask for it.
    Clock::Release();
}

TEST(PlayerProfileTest, TheRivalGrowsWithEachDefeat) {
    PlayerProfile player;
    EXPECT_FALSE(player.OnMorvaneGamePlayed(-30, false, false));
    EXPECT_EQ(player.MorvaneReputation, 0);
    EXPECT_FALSE(player.OnMorvaneGamePlayed(5, true, true));
    // The same result twice: the first returns false, the second true, and the level is then 2
    // with no experience carried over.
    EXPECT_TRUE(player.OnMorvaneGamePlayed(5, true, true));
    EXPECT_EQ(player.MorvaneLevel, 2);
    EXPECT_EQ(player.MorvaneXp, 0);
}
