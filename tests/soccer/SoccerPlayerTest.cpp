#include "SoccerGameStats.h"
#include "SoccerPlayer.h"

#include <gtest/gtest.h>

namespace {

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
    EXPECT_EQ(PlayerOf(SoccerPlayer::Goalkeeper, 99, 40, 99, 99, 80).GetPlayerRating(), 76);
    EXPECT_EQ(PlayerOf(SoccerPlayer::Defense, 40, 60, 50, 75).GetPlayerRating(), 63);
    EXPECT_EQ(PlayerOf(SoccerPlayer::Middle, 60, 80, 70, 50).GetPlayerRating(), 68);
    EXPECT_EQ(PlayerOf(SoccerPlayer::Attack, 80, 20, 20, 20).GetPlayerRating(), 44);
    EXPECT_EQ(PlayerOf(SoccerPlayer::Attack, 81, 20, 20, 20).GetPlayerRating(), 85) << "a great shooter is a star whatever else he can't do";
}

TEST(SoccerPlayer, InjuriesWeakenHim) {
    auto player = PlayerOf(SoccerPlayer::Attack, 70, 60, 50, 40);
    player.InjuryDays = 3;
    EXPECT_EQ(player.GetShootingRating(true), 60);
    player.InjuryDays = 8;
    EXPECT_EQ(player.GetShootingRating(true), 54);
    EXPECT_EQ(player.GetShootingRating(false), 70);
}

TEST(SoccerPlayer, TrainingEndsAtItsTop) {
    auto player = PlayerOf(SoccerPlayer::Middle, 50, 50, 50, 50);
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
    EXPECT_EQ(player.DefenseRating, 50);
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
    EXPECT_EQ(keeper.GetGameScore(), -14);
}
