/*
 * Checks how a basketball player's stored averages become ratings, and how seasons, matches and
 * courses change him. Scorer supplies a 25-year-old of known values, so that a test can vary one
 * thing and compare exact numbers; generated newcomers are held to ranges instead. The players
 * stand alone, without club or league, and a match is replaced by a BasketGameStats filled by
 * hand.
 */
#include "BasketGameStats.h"
#include "BasketballTest.h"

class BasketballPlayerTest : public BasketballTest {
protected:
    static BasketballPlayer Scorer(double points) {
        BasketballPlayer player;
        player.BasePointsPerGame = points;
        player.Base3FieldGoalPercentage = BasketballPlayer::LEAGUE_THREE_POINTS;
        player.BaseAssistsPerGame = 3;
        player.DefenseRating = 50;
        player.Age = 25;
        return player;
    }
};

TEST_F(BasketballPlayerTest, RatingsTellWhatSomebodyDoes) {
    struct Case { double points; int shooting, rating; };
    // The curve flattens: from 10 to 20 points shooting gains 32, from 20 to 27 it gains 14 and
    // from 27 to 31 just 5.
    for (auto [points, shooting, rating] : {Case{10, 46, 79}, Case{20, 78, 83}, Case{27, 92, 89}, Case{31, 97, 92}}) {
        EXPECT_EQ(Scorer(points).GetShootingRating(), shooting) << points;
        EXPECT_EQ(Scorer(points).GetPlayerRating(), rating) << points;
    }
    BasketballPlayer centre = Scorer(10);
    EXPECT_EQ(centre.Get3PtsShootingRating(), 70);
    // The same percentage is worth 42 instead of 70 once he is a centre, so the check above has to
    // come before the position changes.
    centre.Position = BasketballPlayer::Center;
    centre.BaseDefenseReboundsPerGame = 10;
    EXPECT_EQ(centre.Get3PtsShootingRating(), 42);
    EXPECT_EQ(centre.GetReboundsRating(), 78);

    BasketballPlayer star = Scorer(27);
    // Unused potential is taken off: the 89 from the table less 4 is 85.
    star.Potential = 4;
    EXPECT_EQ(star.GetPlayerRating(), 85) << "he has yet to learn something";
    star.UniqueId = "legend";
    star.TrainingBonus = 3;
    EXPECT_EQ(star.GetPlayerRating(), 97);
}

TEST_F(BasketballPlayerTest, NewcomersCouldHaveExisted) {
    // 5 and 4 share no factor, so 2000 rounds reach all twenty pairs of position and level, a
    // hundred times each.
    for (int i = 0; i < 2000; ++i) {
        const auto player = BasketballPlayer::GeneratePlayer("Frost", BasketballPlayer::PositionType(i % 5), i % 4);
        const auto& career = player->CareerFigures;
        EXPECT_GT(career.FieldGoalPercentage(), 0.3);
        EXPECT_LT(career.FieldGoalPercentage(), 0.63);
        EXPECT_GT(career.Rebounds(), 0) << "small men take some, too";
        EXPECT_GE(player->BaseAssistsPerGame, 0.1);
        EXPECT_LE(player->GetPlayerPrice(), i % 4 == 0 ? 20 : 40);
    }
}

TEST_F(BasketballPlayerTest, TheYoungGrowAndTheOldDecline) {
    BasketballPlayer player = Scorer(20);
    player.Potential = 2;
    const int young = player.GetPlayerRating();
    player.UpdatePlayerAfterSeason(false);
    EXPECT_EQ(player.GetPlayerRating(), young + 1);
    EXPECT_EQ(player.PotentialBonus, 1);
    // Decline is measured from Scorer's own values, 50 to 45 in defence, so the season of growth
    // before it is expected to leave them alone.
    player.Age = 30, player.Potential = 0;
    player.UpdatePlayerAfterSeason(false);
    EXPECT_EQ(player.Age, 31);
    EXPECT_EQ(player.DefenseRating, 45);
    EXPECT_NEAR(player.Base3FieldGoalPercentage, BasketballPlayer::LEAGUE_THREE_POINTS - 0.01, 1e-6);
}

TEST_F(BasketballPlayerTest, AMatchCostsStrengthAndABenchGivesIt) {
    struct Case { int energyAtEnd; bool hasPlayed; int change; };
    for (const auto& [energyAtEnd, hasPlayed, change] : {Case{10, true, -3}, Case{60, true, 0}, Case{90, true, 2}, Case{20, false, 25}}) {
        BasketballPlayer player = Scorer(20);
        player.Energy = 50;
        BasketGameStats game;
        game.GameEnergy = energyAtEnd;
        // A line without figures stands for a man on the bench, who gains 25. Two field goals make
        // the 4 points checked below.
        if (hasPlayed) game.FieldGoalsAttempts = 3, game.FieldGoalsMade = 2, game.GameSuccess = 1;
        player.FinishGame(true, game);
        EXPECT_EQ(player.Energy, 50 + change);
        EXPECT_EQ(player.SeasonGames, hasPlayed);
        EXPECT_EQ(player.SeasonFigures.Points(), hasPlayed ? 4 : 0);
    }
}

TEST_F(BasketballPlayerTest, TheDefenceCourseIsTakenOnce) {
    BasketballPlayer player = Scorer(20);
    player.DefenseRating = 55;
    EXPECT_EQ(player.GetDefenseTrainingPrice(), 343);
    player.TrainDefense(false);
    // The second purchase changes nothing: 55 rises by 10 once, to 65.
    player.TrainDefense(false);
    EXPECT_EQ(player.DefenseRating, 65);
    player.TrainDefense(true);              // a favourite gets it as a present
    EXPECT_EQ(player.DefenseRating, 75);
}
