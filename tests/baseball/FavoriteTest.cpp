/*
 * Follows one favorite player, first a batter and then a pitcher, from the choice of his goal to
 * his second level. The club's matches are played until his goal is reached, and the level's
 * effect is read from the hit probability of a fixed pair of players.
 */
#include "BaseballGameHelper.h"
#include "BaseballTest.h"
#include "PlayerGoalsEngine.h"

class FavoriteTest : public BaseballTest, public testing::WithParamInterface<bool> {};

// He is asked for what is his trade, his matches bring him there, and what he gets shows in those that follow.
TEST_P(FavoriteTest, ReachesHisGoalAndGetsBetter) {
    const bool isPitcher = GetParam();
    auto& goals = PlayerGoalsEngine::GetInstance();
    const auto season = FoundBaseballLeague();
    const auto club = std::dynamic_pointer_cast<BaseballTeam>(season->GetTeamById(DataContainer::Instance().getPlayerTeamId()));
    const auto batter = club->listBatters[0];
    const auto pitcher = club->listPitchers[0];
    const std::shared_ptr<SportsPlayer> favorite = isPitcher ? std::shared_ptr<SportsPlayer>(pitcher) : batter;
    // At least 50 draws check that the goal suits his trade, and drawing goes on for as long as
    // the last one is "thief".
    for (int i = 0; i < 50 || goals.GetPlayerGoal(*favorite)->MetadataId == "thief"; ++i) {     // not everybody steals
        goals.DesignateAsFavoritePlayer(*favorite);
        EXPECT_EQ(goals.GetPlayerGoalMetadata(*goals.GetPlayerGoal(*favorite))->Kind, isPitcher);
    }

    while (!goals.IsLevelUpAvailable(*favorite) && !season->IsInPlayoffs()) {
        // The club's own match is played and booked before the day is finished, and a match
        // already played is not played again.
        if (const auto game = season->GetTodayTeamGameScore(club->Id); game && !game->HasBeenPlayed()) {
            season->PlayGame(*game);
            VoEngine::FinishUserGame(*season, *club, *game);
        }
        FinishDay(*season);
    }
    ASSERT_TRUE(goals.IsLevelUpAvailable(*favorite));

    const auto chance = [&] { return BaseballGameHelper::GetHitProbability({.Batter = *batter, .Position = batter->preferedPosition, .Pitcher = *pitcher}); };
    goals.LevelUpPlayer(*club, *favorite);
    // Measured after the first level, so the difference is what the second level alone is worth:
    // 0.01 more for a batter, 0.01 less against a pitcher.
    const double before = chance();
    // Fills the new goal at once instead of playing another season for it.
    goals.IncrementGoalCounter(*favorite, 1000);
    goals.LevelUpPlayer(*club, *favorite);
    EXPECT_NEAR(chance() - before, isPitcher ? -0.01 : 0.01, 0.001);
}

INSTANTIATE_TEST_SUITE_P(Kinds, FavoriteTest, testing::Bool());
