/*
 * Holds the formulas for ratings, prices, injuries, training, ageing and forecasts, and for the
 * mark a match earns, to fixed numbers. No league or running program is needed: a test builds a
 * player or a statistics object and calls its methods directly. Whoever changes a formula on
 * purpose has to change the expected numbers here with it.
 */
#include "SoccerGameStats.h"
#include "SoccerPlayer.h"

#include <gtest/gtest.h>

namespace {

// Fields not named here keep their defaults. Field players can leave out the last rating, and get
// 10.
SoccerPlayer PlayerOf(SoccerPlayer::PositionType position, int shooting, int passing, int technicity, int defence, int goalkeeping = 10) {
    SoccerPlayer player;
    player.Position = position;
    player.ShootingRating = shooting;
    player.PassingRating = passing;
    player.TechnicityRating = technicity;
    player.DefenseRating = defence;
    player.GoalkeeperRating = goalkeeping;
    return player;
}

}

TEST(SoccerPlayer, RatingLooksAtWhatHisPositionNeeds) {
    // The three 99s must not count for a goalkeeper. The result fits 0.9 * 80 + 0.1 * 40 = 76.
    EXPECT_EQ(PlayerOf(SoccerPlayer::Goalkeeper, 99, 40, 99, 99, 80).GetPlayerRating(), 76);
    EXPECT_EQ(PlayerOf(SoccerPlayer::Defense, 40, 60, 50, 75).GetPlayerRating(), 63);
    EXPECT_EQ(PlayerOf(SoccerPlayer::Middle, 60, 80, 70, 50).GetPlayerRating(), 68);
    // One point of shooting, from 80 to 81, lifts the same forward from 44 to 85. It is a step,
    // not a slope.
    EXPECT_EQ(PlayerOf(SoccerPlayer::Attack, 80, 20, 20, 20).GetPlayerRating(), 44);
    EXPECT_EQ(PlayerOf(SoccerPlayer::Attack, 81, 20, 20, 20).GetPlayerRating(), 85) << "a great shooter is a star whatever else he can't do";
}

TEST(SoccerPlayer, PricesRiseWithTheRating) {
    struct Case {
        int rating, price;
        double transferPrice;
    };
    constexpr Case CASES[] = {{30, 1, 1}, {31, 1, 5}, {50, 4, 5}, {55, 5, 3.5}, {65, 7, 12}, {75, 9, 39.5}, {85, 14, 96.5}, {95, 25, 197.5}};
    for (auto [rating, price, transferPrice] : CASES) {
        SCOPED_TRACE(rating);
        // Goalkeeping and passing get the same value, so the goalkeeper's rating comes out as
        // exactly that value.
        auto player = PlayerOf(SoccerPlayer::Goalkeeper, 0, rating, 0, 0, rating);
        EXPECT_EQ(player.GetPlayerPrice(), price);
        EXPECT_EQ(player.GetTransferPrice(), transferPrice);
        player.ListBadges = {SoccerPlayer::LONG_RANGE_STOP};
        // The badge adds 5 to the transfer price, whatever the rating.
        EXPECT_EQ(player.GetTransferPrice(), transferPrice + 5);
        player.PlayerLevel = SportsPlayer::PLAYER_LEVEL_ROOKIE;
        // The badge is still there. A rookie's price is cut to 20 before 1 is added: 25 becomes
        // 21, and 14 becomes 15.
        EXPECT_EQ(player.GetPlayerPrice(), std::min(price, 20) + 1);
    }
}

TEST(SoccerPlayer, InjuriesWeakenHim) {
    auto player = PlayerOf(SoccerPlayer::Attack, 70, 60, 50, 40);
    player.InjuryDays = 3;
    // With true the injury counts: 3 days take 70 down to 60, and 8 days to 54. With false the
    // rating itself comes back, so an injury leaves no mark on it.
    EXPECT_EQ(player.GetShootingRating(true), 60);
    player.InjuryDays = 8;
    EXPECT_EQ(player.GetShootingRating(true), 54);
    EXPECT_EQ(player.GetShootingRating(false), 70);
}

TEST(SoccerPlayer, TrainingEndsAtItsTop) {
    auto player = PlayerOf(SoccerPlayer::Middle, 50, 50, 50, 50);
    // More trainings than there is room for: from 50 the rating stops at 55, and passing can't be
    // trained any further.
    for (int i = 0; i < 8; ++i) player.TrainPlayer(SoccerPlayer::TrainPassing);
    EXPECT_EQ(player.GetPassingRating(false), 55);
    EXPECT_FALSE(player.CanBeTrained(SoccerPlayer::TrainPassing));
    player.TrainingBonus = 10;
    player.TrainPlayer(SoccerPlayer::TrainShooting);
    EXPECT_EQ(player.TrainingBonus, 10);
}

TEST(SoccerPlayer, AgeTakesWhatItGave) {
    auto player = PlayerOf(SoccerPlayer::Attack, 70, 70, 70, 50);
    player.PlayerLevel = SportsPlayer::PLAYER_LEVEL_NORMAL;
    player.Age = 33;
    player.UpdatePlayerAfterSeason(false);
    EXPECT_EQ(player.Age, 34);
    EXPECT_LT(player.ShootingRating, 70);
    EXPECT_LT(player.PassingRating, 70);
    // Age takes shooting and passing from a forward, while his defence stays as it was.
    EXPECT_EQ(player.DefenseRating, 50);
}

TEST(SoccerPlayer, HisNextYearsFollowFromTheLastThree) {
    auto player = PlayerOf(SoccerPlayer::Attack, 70, 70, 70, 50);
    player.Age = 25;
    // Two seasons are too few, so even a past age gives 0.
    player.ListSeasonWars = {2, 3};
    EXPECT_EQ(player.GetWarForAge(24), 0) << "too early to tell";
    player.ListSeasonWars = {1, 2, 3};
    // The last entry belongs to the year before the present age, so at 25 the three seasons are
    // those at 22, 23 and 24, and 21 has none. From 25 on the value is a forecast, which starts at
    // 2.5 and then declines slowly.
    constexpr std::pair<int, double> WARS[] = {{21, 0}, {22, 1}, {24, 3}, {25, 2.5}, {26, 2.48}};
    for (auto [age, war] : WARS) EXPECT_NEAR(player.GetWarForAge(age), war, 0.001) << age;
}

TEST(SoccerGameStats, AMatchBecomesAMark) {
    SoccerGameStats scorer;
    scorer.OnShot(true, true);
    EXPECT_EQ(scorer.GetGameScore(), 8);
    EXPECT_NEAR(scorer.GetGameScoreAsSoccerRating(), 6.8, 0.001);

    SoccerGameStats keeper("", SoccerPlayer::Goalkeeper);
    keeper.OnStopOrGoal(false);
    keeper.OnStopOrGoal(true);
    keeper.OnStopOrGoal(true);
    // A mark has no floor at zero: a goalkeeper can end well below it.
    EXPECT_EQ(keeper.GetGameScore(), -14);
}
