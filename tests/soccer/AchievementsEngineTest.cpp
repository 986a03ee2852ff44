/*
 * Checks how unlocked achievements add up to the player's XP, which of them a sport offers and
 * which settings of a save rule them out. The tests share one engine that outlives a restart,
 * while what is unlocked belongs to the game founded last. So each test founds its league first
 * and then asks the engine.
 */
#include "AchievementsEngine.h"
#include "GameTest.h"
#include "SoccerSeason.h"

class AchievementsEngineTest : public GameTest {
protected:
    AchievementsEngine& engine = AchievementsEngine::GetInstance();
};

TEST_F(AchievementsEngineTest, ACategoryPaysOnceWhenItIsComplete) {
    const auto season = FoundLeague();
    // Two GOAT entries of 1.5 XP and an MP one that stays locked. After the first the fraction is
    // dropped, 1.5 reading as 1; after both, 3 plus what the complete category pays reads as 4,
    // and the 9 of the MP entry is not in it.
    engine.Achievements.MapAchievements = {{3, {.Id = "a", .Category = Achievement::GOAT, .Xp = 1.5f}},
                                           {7, {.Id = "b", .Category = Achievement::GOAT, .Xp = 1.5f}},
                                           {8, {.Id = "c", .Category = Achievement::MP, .Xp = 9}}};
    EXPECT_TRUE(engine.UnlockAchievement(*season, 3, true));
    EXPECT_FALSE(engine.UnlockAchievement(*season, 3, true));
    EXPECT_FALSE(engine.UnlockAchievement(*season, 4, true)) << "there is none of that number";
    EXPECT_EQ(engine.GetPlayerXp(), 1);
    EXPECT_TRUE(engine.UnlockAchievement(*season, 7, true));
    RestartProgram();
    EXPECT_EQ(engine.GetPlayerXp(), 4);
    EXPECT_TRUE(engine.HasUnlockedAchievement("a") && engine.HasUnlockedAchievement("b"));
    FoundLeague();
    EXPECT_FALSE(engine.HasUnlockedAchievement("a")) << "that was another game";
}

// Soccer drafts nobody, hockey has neither scouts abroad nor other coaches.
TEST_F(AchievementsEngineTest, WhoHasAllOfHisSportHasTheHighestLevel) {
    for (const auto sport : {GameType::Soccer, GameType::Hockey, GameType::Basketball}) {
        const auto season = FoundLeague(sport);
        // A copy, so the loop doesn't walk over the engine's own map while achievements are being
        // unlocked.
        const auto all = engine.Achievements.MapAchievements;
        for (auto& [index, achievement] : all) {
            const auto reachable = engine.GetReachable(*season, achievement.Category);
            if (std::ranges::count(reachable, achievement.Id, &Achievement::Id) > 0) engine.UnlockAchievement(*season, index, false);
        }
        // Without this, a sport that offers nothing would pass the next line with 0 on both sides.
        EXPECT_GT(engine.GetPlayerXp(), 6) << int(sport);
        EXPECT_EQ(engine.GetPlayerXp(), engine.GetHighestXp(*season)) << int(sport);
    }
}

TEST_F(AchievementsEngineTest, NothingCountsWhereTheRulesAreOthers) {
    const auto season = FoundLeague();
    // The values are copied and put back before each change, so a refusal comes from that one
    // change alone.
    const SeasonConfig usual = *season->SeasonConfig;
    const std::function<void(SeasonConfig&)> changes[] = {[](auto& config) { config.IsGodMode = true; }, [](auto& config) { config.ScenarioId = "one"; },
                                                          [](auto& config) { config.IsMyFranchisePlayerMode = true; }, [](auto& config) { config.IsModdedConfig = true; },
                                                          [](auto& config) { config.CanPlayMpMode = false; }};
    for (auto& change : changes) {
        *season->SeasonConfig = usual;
        EXPECT_TRUE(AchievementsEngine::CanUnlockAchievementsInSave(*season));
        change(*season->SeasonConfig);
        EXPECT_FALSE(AchievementsEngine::CanUnlockAchievementsInSave(*season));
    }
}

TEST_F(AchievementsEngineTest, NobodyIsAskedForWhatHisSportHasNot) {
    for (const auto& [sport, id] : {std::pair(GameType::Soccer, "superstar"), {GameType::Baseball, "monuments"}, {GameType::Baseball, "lamps"}}) {
        SCOPED_TRACE(id);
        for (const auto played : {sport, GameType::Hockey}) {
            const auto season = FoundLeague(played);
            int offers = 0;
            for (const auto category : {Achievement::GOAT, Achievement::IMPOSSIBLE})
                offers += int(std::ranges::count(engine.GetReachable(*season, category), QString(id), &Achievement::Id));
            // The bool counts as 1 or 0: one offer over both categories in his own sport, none in
            // hockey.
            EXPECT_EQ(offers, played == sport);
        }
    }
}
