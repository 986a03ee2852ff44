/*
 * Pins down how a football player's rating, training, ageing and merit follow from his figures.
 * Hand-made players with fixed career figures are compared with exact ratings. Generated players
 * are random, so they are compared with a value read earlier from the same man, or with a bound
 * that has to hold for whoever was drawn. The fixture is FootballTest under another name, which
 * switches the engine to football before the test body runs.
 */
#include "FootballGameStats.h"
#include "FootballTables.h"
#include "FootballTest.h"

#include <map>

using FootballPlayerTest = FootballTest;
using Man = FootballPlayer;

namespace {

// The figures are totals of ten games, so RUNNER's 1801 rushing yards stand for 180.1 a game.
// Change the ten and the exact ratings expected below may no longer hold.
Man Make(Man::PositionType position, const FootballFigures& ability) {
    Man player;
    player.playerPosition = position;
    player.CareerFigures = ability;
    player.CareerGames = 10;
    return player;
}

constexpr FootballFigures RUNNER{.ReceivingTargets = 163, .Receptions = 115, .ReceivingYards = 1023, .RushingAttempts = 347, .RushingYards = 1801};

}

TEST_F(FootballPlayerTest, RatingsFollowFromWhatHeIsAbleToDo) {
    // RUNNER stands here twice with the same figures: 85 as a receiver, 80 as a halfback. The
    // position decides how they are weighed.
    const std::tuple<Man::PositionType, FootballFigures, int> PLAYERS[] = {
        {Man::WideReceiver, RUNNER, 85},
        {Man::Halfback, RUNNER, 80},
        {Man::Quarterback, {.PassingAttempts = 580, .PassingMade = 350, .PassingYards = 5208}, 68},
        {Man::Kicker, {.FgAttempts = 42, .FgMade = 34, .FgYards = 1030}, 80},
        {Man::KickoffReturner, {.PuntsMade = 46, .PuntsYards = 960}, 72},
    };
    for (auto& [position, ability, rating] : PLAYERS) EXPECT_EQ(Make(position, ability).GetPlayerRating(), rating) << position;

    // The same halfback who was rated 80 above. The 13 points more come from UniqueId alone, as
    // nothing else differs.
    Man legend = Make(Man::Halfback, RUNNER);
    legend.UniqueId = "legend";
    EXPECT_EQ(legend.GetPlayerRating(), 93);
}

// What a coach is promised before he pays for it.
TEST_F(FootballPlayerTest, EachTrainingShowsAsAPoint) {
    const FootballTables tables;
    for (int position = 0; position < Man::POSITIONS; ++position) {
        Man player = *Man::GeneratePlayer("Test", Man::PositionType(position), SportsPlayer::PLAYER_LEVEL_NORMAL, 1);
        for (int training = 0; training < player.CountTrainings(); ++training) {
            SCOPED_TRACE(testing::Message() << "position " << position << ", training " << training);
            // The row of the skills table and the number of the training must mean the same skill,
            // as one index is used for both.
            const int before = tables.Skills(player)[training].Rating;
            for (int level = 0; level < 3; ++level) player.TrainPlayer(SportsPlayer::SportsTrainingType(training));
            // Three trainings are three points, up to the cap: 70 becomes 73, but 97 becomes 99
            // and not 100.
            EXPECT_EQ(tables.Skills(player)[training].Rating, std::min(99, before + 3));
        }
    }
}

// Whatever somebody learns, or loses, shows in his rating and on the field.
TEST_F(FootballPlayerTest, TrainingPotentialAndAgeCountAtEveryPosition) {
    const FootballGameHelper::Play pass{Call("slant"), Call("stacked_box")};
    // One measure for a position, taken from what is used on the field rather than from the
    // rating. In all of them more must be better, since the checks below expect training to raise
    // the value and age to lower it.
    const std::map<Man::PositionType, std::function<double(const Man&)>> ON_FIELD = {
        {Man::Quarterback, [&](auto& man) { return FootballGameHelper::GetPassChance(man, 40, pass); }},
        {Man::Halfback, [](auto& man) { return man.getRushingYardsAverage(); }},
        {Man::Tackle, [](auto& man) { return double(man.GetOffensiveRatingForPlay(false, false)); }},
        {Man::WideReceiver, [](auto& man) { return FootballGameHelper::GetCatchChance(man, Man(), 8, true); }},
        {Man::CornerBack, [](auto& man) { return double(man.GetDefensiveRatingForPlay(false, false)); }},
        {Man::Kicker, [](auto& man) { return FootballGameHelper::GetFieldGoalChance(man, 35); }},
        {Man::KickoffReturner, [](auto& man) { return man.getPuntYardsAverage(); }},
    };
    for (auto& [position, value] : ON_FIELD) {
        SCOPED_TRACE(position);
        Man player;
        do player = *Man::GeneratePlayer("Test", position, SportsPlayer::PLAYER_LEVEL_NORMAL, 1);
        while (player.GetPlayerRating() < 60);          // lower ones may all be called 50
        // Pins the catch rate at about one half, 81 of 163 targets for instance, so that the
        // comparison doesn't hang on the rate the generator happened to draw.
        if (position == Man::WideReceiver) player.CareerFigures.Receptions = player.CareerFigures.ReceivingTargets / 2;
        const int rating = player.GetPlayerRating();
        const double before = value(player);
        // Both are copies. The player himself has to stay as he was when the value was read,
        // because the rookie below is copied from him too.
        Man trained = player, old = player;
        for (int type = 0; type < trained.CountTrainings(); ++type)
            for (int level = 0; level < 4; ++level) trained.TrainPlayer(SportsPlayer::SportsTrainingType(type));
        EXPECT_GT(trained.GetPlayerRating(), rating);
        EXPECT_GT(value(trained), before);
        // Trainings are numbered from 0, so their count is the first number that has to be
        // refused.
        EXPECT_FALSE(player.CanTrain(SportsPlayer::SportsTrainingType(player.CountTrainings())));

        old.Age = 35;
        old.UpdatePlayerAfterSeason(false);
        EXPECT_LT(value(old), before);
        // Starts again from the untouched player: with high potential at 21, four seasons must
        // leave him better than he was, where a single one at 35 made the other copy worse.
        Man rookie = player;
        rookie.Age = 21;
        rookie.Potential = 4;
        for (int year = 0; year < 4; ++year) rookie.UpdatePlayerAfterSeason(false);
        EXPECT_GT(value(rookie), before);
    }
}

// He can play: a passer without an arm would end a match at nothing.
TEST_F(FootballPlayerTest, WhoFillsAGapIsBadButAbleToPlay) {
    // The passer is drawn at random, so many are tried to catch a rare one outside the bounds. The
    // rating is bounded from above, his passing from below: he must be poor, yet still complete
    // passes and gain yards.
    for (int i = 0; i < 300; ++i) {
        const auto passer = Man::GeneratePlayer("Gap", Man::Quarterback, SportsPlayer::PLAYER_LEVEL_ROOKIE, 0.85);
        passer->MakeReallyBad();
        EXPECT_LE(passer->GetPlayerRating(), 60);
        EXPECT_GT(passer->GetPassingPercentage(), 0.3);
        EXPECT_GT(passer->CareerFigures.YardsPerPass(), 9);
    }
}

// A week of -30 leaves the season's merit at 0 instead of pulling it down, and the next one of 80
// brings it to 50, so neither the loss is carried over nor the score taken as it is. The merit is
// read after StartNewWeek, which also has to clear that of the week.
TEST_F(FootballPlayerTest, AWeekCountsOnceItIsGood) {
    Man player;
    FootballGameStats game;
    game.HasPlayed = true;
    game.GameScore = -30;
    player.FinishGame(false, game);
    player.StartNewWeek();
    EXPECT_EQ(player.GetSeasonMerit(), 0);
    game.GameScore = 80;
    player.FinishGame(true, game);
    player.StartNewWeek();
    EXPECT_EQ(player.GetSeasonMerit(), 50);
    EXPECT_EQ(player.GetMeritOfWeek(), 0);
}
