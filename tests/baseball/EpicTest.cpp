/*
 * Checks how skill points are earned and spent, and how a tier season ends. Most tests found a
 * league in tier mode, call EpicEngine directly or play out the days, and compare points, levels
 * and skills. The engine and its metadata are shared by the tests, and what it remembers about
 * players is kept by player id apart from the season. Restarts in between show which of this is
 * saved. The last test plays hundreds of matches and compares their totals, as single results are
 * random.
 */
#include "BaseballTest.h"
#include "EpicEngine.h"
#include "PlayerProfile.h"
#include "SeasonConfig.h"
#include "SportsTeamStats.h"

#include <set>

using Skill = EpicSportsSkill;

// Tiers, their goals and rewards, and what players are taught for points.
class EpicTest : public BaseballTest {
protected:
    EpicTest() { Season::HasAssistant = true; }

    // Tier mode and dynamic difficulty are switched on after founding, so a test that needs tiers
    // has to start here and not with FoundBaseballLeague.
    std::shared_ptr<BaseballSeason> FoundTiers() {
        const auto season = FoundBaseballLeague();
        season->SeasonConfig->SpecialSelectedGameMode = SeasonConfig::EpicTiers;
        season->SeasonConfig->IsDynamicDifficultyOn = true;
        return season;
    }
    static BaseballTeam& Club(BaseballSeason& season) { return *season.GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    static Skill Make(const QString& id, const QString& excludes = {}) {
        Skill skill;
        skill.Id = id, skill.ExcludesAnotherBadge = excludes;
        return skill;
    }
    // Returns the difference and not the balance, so points the club already had don't matter. The
    // club must be the same object before and after earn, which rules out a restart inside it.
    static int CountPoints(SportsTeam& club, const std::function<void()>& earn) {
        const int before = club.SkillPoints;
        earn();
        return club.SkillPoints - before;
    }

    EpicEngine& engine = EpicEngine::GetInstance();
};

TEST_F(EpicTest, WinsPayByTheirMargin) {
    engine.EpicTiersMetadata.SkillPointsPerPointsDiff = 12.5;
    const auto club = MakeClub("Ottawa");
    // A margin of 3 at 12.5 a point is 37.5, cut to 37. The playoff win with a share of 0.75 comes
    // to one and a half times that, 56.25, cut to 56. A defeat pays nothing, and neither does a
    // margin of 0.
    const struct { bool hasWon; int winner, loser; bool isPlayoffs; float share; int points; } games[] = {
        {true, 5, 2, false, 1, 37}, {true, 5, 2, true, 0.75f, 56}, {false, 5, 2, false, 1, 0}, {true, 4, 4, false, 1, 0}};
    for (auto& game : games)
        EXPECT_EQ(CountPoints(*club, [&] { engine.OnGameEnd(game.hasWon, game.winner, game.loser, *club, game.isPlayoffs, game.share); }), game.points);
}

TEST_F(EpicTest, EachSkillCostsMoreThanTheOneBefore) {
    const auto season = FoundTiers();
    BaseballTeam& club = Club(*season);
    SportsPlayer& player = *club.listBatters[0];
    player.Age = 34;
    // Enough for the first skill but not for both: the second costs 220 and is refused, so the
    // first must have taken at least 100 of the 319.
    club.SkillPoints = 319;
    Skill youth = Make("youth");
    youth.Type = Skill::Immortal;
    EXPECT_TRUE(engine.UnlockSkill(club, player, Make("contact")));
    EXPECT_FALSE(engine.UnlockSkill(club, player, youth)) << "it costs 220";
    // A refused skill must leave no trace, and this one would have changed his age.
    EXPECT_EQ(player.Age, 34);
    // Exactly the price, so the purchase has to succeed and leave 0 points. The Immortal type also
    // sets his age from 34 to 18.
    club.SkillPoints = 220;
    EXPECT_TRUE(engine.UnlockSkill(club, player, youth));
    EXPECT_EQ(std::tuple(player.Age, club.SkillPoints), std::tuple(18, 0));
    // The price doesn't simply rise with the level: it falls from 3340 at level 10 to 3000 at
    // level 11, is still 3000 at 19 and jumps to 7000 at 20.
    for (auto [level, price] : {std::pair(0, 0), {3, 400}, {10, 3340}, {11, 3000}, {19, 3000}, {20, 7000}}) EXPECT_EQ(EpicEngine::GetLevelUpPrice(level), price);
    RestartProgram();
    // The player object dates from before the restart, yet his skills are found, in the order he
    // learnt them.
    EXPECT_EQ(EpicEngine::GetListPlayerSkills(player), (std::vector<QString>{"contact", "youth"}));
}

// A, then B or C, which exclude each other, then D.
TEST_F(EpicTest, ATreeIsLearntInItsOrder) {
    const auto season = FoundTiers();
    const EpicSkillsTree tree{Make("A"), Make("B", "C"), Make("C", "B"), Make("D")};
    // With A known both B and C are open. With A and B known, C is shut out by B and only D is
    // left, and after D nothing is.
    const struct { const char* known; const char* open; } cases[] = {{"", "A"}, {"A", "BC"}, {"AB", "D"}, {"AC", "D"}, {"ABD", ""}};
    for (std::size_t i = 0; i < std::size(cases); ++i) {
        // Another batter for each case, so the skills of one case don't leak into the next.
        const SportsPlayer& player = *Club(*season).listBatters[i];
        for (const QChar id : QString(cases[i].known)) EpicEngine::GetProgression().AddSkillToPlayer(player, Make(id));
        QString open;
        for (auto& skill : tree)
            if (EpicEngine::IsSkillUnlockable(player, tree, skill)) open += skill.Id;
        EXPECT_EQ(open, cases[i].open) << "with " << cases[i].known;
    }
}

TEST_F(EpicTest, AnAbilityGrowsUntilItIsComplete) {
    const auto season = FoundTiers();
    BaseballTeam& club = Club(*season);
    // Three levels are paid, 100 + 200 + 300, which leaves 400 of the 1000. That would just cover
    // the fourth price, so the last refusal comes from the maximum level and not from a lack of
    // points.
    engine.EpicTiersMetadata.AbilityUnlockPrices = {100, 200, 300, 400};
    EpicAbility ability;
    ability.Id = "calm", ability.MaxLevel = 2;
    club.SkillPoints = 1000;
    for (const bool isPaid : {true, true, true, false}) EXPECT_EQ(engine.UnlockAbility(club, *club.listBatters[0], ability), isPaid);
    EXPECT_EQ(club.SkillPoints, 400) << "nobody pays for what he knows";
    // Levels count from 0, which is why a MaxLevel of 2 allows three purchases.
    EXPECT_EQ(EpicEngine::GetPlayerAbilityById(*club.listBatters[0], ability)->Level, 2);
}

// The cup leads up, a season without one down, and in between nobody touches the level.
TEST_F(EpicTest, OnlyTheCupMovesTheTier) {
    const auto season = FoundTiers();
    season->DdaLevel = 5;
    while (!season->IsInPlayoffs()) FinishDay(*season);
    EXPECT_EQ(season->DdaLevel, 5);
    // Even with no wins on record the tier moves by the cup alone: from 5 to 6 for the champion,
    // to 4 for anybody else.
    season->GetTeamStatsById(Club(*season).Id)->Wins = 0;
    while (!season->IsSeasonComplete()) FinishDay(*season);
    EXPECT_EQ(season->DdaLevel, season->PlayoffsChampionTeamId == Club(*season).Id ? 6 : 4);
}

// The year's goals are paid once, then others are drawn; whoever has left takes his skills with him. A restart changes nothing.
TEST_F(EpicTest, AYearEndsWithATierGoalsAndAReward) {
    auto season = FoundTiers();
    while (!season->IsSeasonComplete()) FinishDay(*season);
    const QString clubId = Club(*season).Id, playerId = Club(*season).listBatters[0]->Id;
    auto& progression = EpicEngine::GetProgression();
    // One id belongs to no player and the other to a batter of the club, so the cleaning at the
    // year's end has one entry to drop and one to keep.
    progression.MapPlayerIdAndUnlockedSkills = {{"nobody", {"seams"}}, {playerId, {"seams"}}};
    progression.ListSeasonGoals = {"fifty", "sixty", "suit"};
    // The simulated outcome is overwritten, so the reward and the goals don't depend on who really
    // won. Level 5 also enters the sum expected below.
    season->PlayoffsChampionTeamId = season->CoachYearTeamId = clubId, season->DdaLevel = 5;
    season->GetTeamStatsById(clubId)->Wins = 55;

    const auto& metadata = engine.EpicTiersMetadata;
    const double money = Club(*season).TeamMoney();
    ASSERT_TRUE(engine.CanReceiveReward(true, season->DdaLevel));
    engine.ApplyEpicReward(*season, Club(*season), EpicEngine::Payroll);
    // The reward changes both the club's money and the engine's own record. Both are saved before
    // the restart, so the checks after it read what was stored.
    VoEngine::SaveSeasonAndPlayer(*season, true);
    RestartProgram();
    season = BaseballDataContainer::Instance().GetSeason();
    EXPECT_EQ(Club(*season).TeamMoney(), money + metadata.RewardPayrollBonus);
    EXPECT_FALSE(engine.CanReceiveReward(true, season->DdaLevel)) << "one a season";

    // The fixed reward, five times the reward per level, and two of the three goals. With 55 wins
    // "fifty" is reached and "sixty" is not, so the latter is left out.
    const int expected = metadata.EndSeasonSkillPointsReward + 5 * metadata.EndSeasonSkillPointsRewardPerLevel + engine.GetGoalById("fifty")->RewardSkillPoints +
                         engine.GetGoalById("suit")->RewardSkillPoints;
    EXPECT_EQ(CountPoints(Club(*season), [&] { VoEngine::StartNextSeason(*season, Club(*season)); }), expected);
    // A copy, because the list is compared with the one read after the restart.
    const auto drawn = EpicEngine::GetProgression().ListSeasonGoals;
    RestartProgram();
    const auto& kept = EpicEngine::GetProgression();
    EXPECT_EQ(kept.ListSeasonGoals, drawn);
    EXPECT_EQ(int(std::set(drawn.begin(), drawn.end()).size()), metadata.SeasonGoalsPerSeason) << "none is drawn twice";
    EXPECT_EQ(kept.MaxLevelReached, 1) << "a tier a season";
    EXPECT_FALSE(kept.HasTakenReward);
    EXPECT_FALSE(kept.MapPlayerIdAndUnlockedSkills.contains("nobody"));
    EXPECT_TRUE(kept.MapPlayerIdAndUnlockedSkills.contains(playerId));
}

// Of each kind of skill, what it promises happens.
TEST_F(EpicTest, SkillsCountInAMatch) {
    const auto season = FoundTiers();
    const auto home = season->ListTeams[0], visitor = season->ListTeams[1];
    BaseballGameConfig config;
    config.AreSkillsEnabled = true;
    const auto play = [&](const SkillBonuses& batters, const SkillBonuses& pitchers) {
        struct { BatterFigures Batting; PitcherFigures Pitching; } sum;
        for (int match = 0; match < 300; ++match) {
            BaseballGame game(home, visitor, config);
            // Bonuses are put in after the game is built and before it is played, and for the home
            // club only.
            std::ranges::fill(game.Home.BatterSkills, batters);
            std::ranges::fill(game.Home.PitcherSkills, pitchers);
            game.PlayToEnd();
            for (auto& [id, line] : BaseballBoxscore(game.Home.HitResults).Batters) sum.Batting += line;
            // A pitcher's figures come from the hits of the side he faced, so the home pitchers
            // are found in the visitors' results.
            for (auto& [id, line] : BaseballBoxscore(game.Visitor.HitResults).Pitchers) sum.Pitching += line;
        }
        return sum;
    };
    // The first run, without bonuses, is the yardstick. Both runs have 300 matches, so plain
    // totals can be compared, and the factors below leave room for chance.
    const auto usual = play({}, {}), taught = play({.Skill1 = 30, .Skill2 = 50, .Skill3 = 40}, {.Skill1 = 30, .Skill2 = 4, .Skill3 = 15});
    EXPECT_GT(taught.Batting.Average(), usual.Batting.Average() + 0.01);
    EXPECT_GT(taught.Batting.Homeruns, 1.15 * usual.Batting.Homeruns);
    EXPECT_LT(taught.Pitching.Hits, 0.95 * usual.Pitching.Hits);
    EXPECT_LT(taught.Pitching.Walks, 0.8 * usual.Pitching.Walks);
    EXPECT_GT(taught.Pitching.Strikeouts, 1.15 * usual.Pitching.Strikeouts);
}
