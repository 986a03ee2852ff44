/*
 * Checks how one hockey player is rated, generated, aged and credited with a match. Forward builds
 * a skater and turns his career figures into base stats as its last step, once figures and games
 * are in place. The tests then change one thing at a time and compare the rating or the figures
 * with a value saved before the change.
 */
#include "HockeyGameStats.h"
#include "HockeyTest.h"

class HockeyPlayerTest : public HockeyTest {
protected:
    static HockeyPlayer Forward(int goals, int assists, int games = 82) {
        HockeyPlayer player;
        player.Position = HockeyPlayer::Center;
        // Shots follow goals at ten to one: 20 goals mean 200 shots, and no goals mean no shots at
        // all.
        player.CareerFigures = {.Goals = goals, .Assists = assists, .Shots = 10 * goals};
        player.InitialGames = games;
        player.CalculateBaseStats();
        return player;
    }
};

TEST_F(HockeyPlayerTest, RatingsTellWhatSomebodyDoes) {
    struct Case { int points, rating; };
    // The points are assists over 82 games, so 41 is half a point a game. From 100 to 160 the
    // rating gains just 2 and ends at 99.
    for (auto [points, rating] : {Case{0, 61}, Case{41, 74}, Case{100, 97}, Case{160, 99}}) EXPECT_EQ(Forward(0, points).GetPlayerRating(), rating) << points;

    HockeyPlayer prospect = Forward(0, 41);
    // Potential lowers the present rating: 41 points gave 74 above and give 66 here. A UniqueId
    // lifts him to 92 although Potential is still 4.
    prospect.Potential = 4;
    EXPECT_EQ(prospect.GetPlayerRating(), 66);
    prospect.UniqueId = "legend";
    EXPECT_EQ(prospect.GetPlayerRating(), 92);

    HockeyPlayer goalie;
    goalie.Position = HockeyPlayer::Goalie;
    goalie.goalieDurability = 50;
    goalie.BaseGoalieSavesPercentage = 0.915;
    const int average = goalie.GetPlayerRating();
    goalie.BaseGoalieSavesPercentage = 0.935;
    EXPECT_GT(goalie.GetPlayerRating(), average + 5);

    HockeyPlayer defender;
    defender.Position = HockeyPlayer::Defense;
    defender.BaseFieldGoalPercentage = 0.09;
    defender.BaseHitsPerGame = defender.BaseBlocksPerGame = 1.1;
    const int before = defender.GetPlayerRating();
    defender.TrainDefense(false);
    defender.TrainDefense(false);           // once in a career
    // One lesson takes the blocks from 1.1 to 1.3. Had the second counted as well, they would
    // stand at 1.5.
    EXPECT_NEAR(defender.BaseBlocksPerGame, 1.3, 1e-9);
    EXPECT_GT(defender.GetPlayerRating(), before + 3);
}

TEST_F(HockeyPlayerTest, NewcomersCouldHaveExisted) {
    for (int i = 0; i < 2000; ++i) {
        // Five positions and four values of the last argument make twenty pairs, so 2000 turns try
        // each a hundred times.
        const auto player = HockeyPlayer::GeneratePlayer("Frost", HockeyPlayer::PositionType(i % 5), i % 4);
        const auto& career = player->CareerFigures;
        EXPECT_TRUE(!player->IsOffensivePlayer() || career.Shots >= 5 * career.Goals);
        // A skater compares 0.905 with itself and passes; a goalkeeper must lie between 0.865 and
        // 0.945.
        EXPECT_NEAR(player->IsGoalie() ? player->BaseGoalieSavesPercentage : 0.905, 0.905, 0.04);
        EXPECT_GE(player->GetPlayerRating(), 60);
        EXPECT_GE(player->GetPlayerPrice(), 0);
    }
}

TEST_F(HockeyPlayerTest, TheYoungGrowAndTheOldDecline) {
    HockeyPlayer player = Forward(20, 20);
    player.Age = 20, player.Potential = 3;
    const int young = player.GetPlayerRating();
    player.UpdatePlayerAfterSeason(false);
    EXPECT_EQ(player.GetPlayerRating(), young + 2);
    // Read after the first summer, so that his growth isn't mixed into the decline measured below.
    const double shooting = player.BaseFieldGoalPercentage;
    player.Age = 35, player.Potential = 0;
    player.UpdatePlayerAfterSeason(true);
    EXPECT_EQ(player.BaseFieldGoalPercentage, shooting) << "the preseason makes nobody older";
    player.UpdatePlayerAfterSeason(false);
    EXPECT_NEAR(player.BaseFieldGoalPercentage, shooting - 0.02, 1e-9);
}

TEST_F(HockeyPlayerTest, AMatchIsRemembered) {
    HockeyPlayer player = Forward(20, 20);
    player.Morale = 50, player.InjuryDays = 0;
    HockeyGameStats game;
    game.HasPlayed = true;
    game.Goals = 3, game.Assists = 1, game.Shots = 5;
    player.FinishGame(true, game);
    EXPECT_EQ(player.SeasonFigures.HatTricks, 1);
    EXPECT_EQ(player.Morale, 50 + 10 + 22);
    EXPECT_EQ(player.LastGameScore, 33);

    HockeyPlayer goalie;
    goalie.Position = HockeyPlayer::Goalie;
    struct Night { int saves, goals, quality, bad, shutouts; };
    // Of the shots faced, 20 of 26 saved is 0.769 and a bad start, 30 of 30 is a quality start and
    // a shutout, and 18 of 21 is 0.857, which is neither.
    for (const Night& night : {Night{20, 6, 0, 1, 0}, Night{30, 0, 1, 0, 1}, Night{18, 3, 0, 0, 0}}) {
        // A copy, not a reference: the same goalkeeper collects all three nights, and each is
        // judged by what it adds.
        const HockeyFigures before = goalie.SeasonFigures;
        HockeyGameStats line;
        line.HasPlayed = true;
        line.Saves = night.saves, line.GoalsAgainst = night.goals;
        goalie.FinishGame(false, line);
        EXPECT_EQ(goalie.SeasonFigures.QualityStarts - before.QualityStarts, night.quality) << night.goals;
        EXPECT_EQ(goalie.SeasonFigures.ReallyBadStarts - before.ReallyBadStarts, night.bad) << night.goals;
        EXPECT_EQ(goalie.SeasonFigures.Shutouts - before.Shutouts, night.shutouts) << night.goals;
    }
}
