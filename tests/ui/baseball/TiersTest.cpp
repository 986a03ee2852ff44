/*
 * Plays a baseball league of rising difficulty through its pages, from the scenario's choice to
 * the season after the first title. SetUp taps from the main menu into the new game, the engine
 * plays the days in between, and the test taps only where it has something to check. Season() and
 * Club() look their objects up at each call, so what is asked after RestartProgram() doesn't come
 * from a reference taken before it.
 */
#include "BaseballDataContainer.h"
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "EpicEngine.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SeasonConfig.h"
#include "VoEngine.h"

// The league that gets harder with each cup, from its scenario to the reward.
class TiersTest : public ScreenTest {
protected:
    void SetUp() override {
        screens->DisplayScene("MainMenuScene");
        Settle();
        Tap("NewGameButton"), Tap("TermsToggle"), Tap("Start");
        Tap("baseball"), Tap("ScenariosButton"), Tap("The staircase");
        SavePicture("TiersScenario");
        Tap("Take it on"), Tap("Boston");
        Type("TeamNameInput", "Lanterns"), Type("CoachNameInput", "Ann Ferrow");
        Tap("ValidateButton"), Tap("Skip");
    }
    static BaseballSeason& Season() { return *BaseballDataContainer::Instance().GetSeason(); }
    static BaseballTeam& Club() { return *Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // VoEngine plays its days without the screens, so the scene is displayed anew before they are
    // read or tapped.
    void ReopenGame() {
        screens->DisplayScene("GameScene");
        Settle();
    }
};

TEST_F(TiersTest, AChampionHasHisSkillsAndHisReward) {
    ASSERT_TRUE(Season().IsEpicMode() && Season().SeasonConfig->IsDynamicDifficultyOn);
    EXPECT_EQ(Club().TeamMoney(), 120);
    ::Season::HasAssistant = true;
    while (Season().CurrentDay < 30) VoEngine::FinishGameDay(Season(), false);
    ReopenGame();

    const auto batter = Club().listBatters[0];
    // Kept because the wins decide how much there is: with 130 points, the lesson has to leave 30.
    const int points = Club().SkillPoints;
    ASSERT_GE(points, 100) << "wins have paid";
    EXPECT_TRUE(Shows("Tier 0 of 10. Teach your players"));
    Open("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = Club().Id, .PlayerId = batter->Id});
    SavePicture("TiersPlayer");
    Tap("SkillsButton");
    SavePicture("TiersSkills");
    Tap("doors");
    EXPECT_TRUE(Shows("First comes what stands above it"));
    Tap("seams");
    SavePicture("TiersSkillQuestion");
    Tap("Teach");
    EXPECT_EQ(EpicEngine::GetListPlayerSkills(*batter), std::vector<QString>{"seams"});
    EXPECT_EQ(Club().SkillPoints, points - 100);
    SavePicture("TiersSkillLearnt");
    Tap("Goals");
    SavePicture("TiersGoals");
    GoBack();

    // Whoever meets this club in the cup goes home at once.
    Season().GetTeamStatsById(Club().Id)->Wins += 45;
    // The four playoff wins are written before each day, so they stand whatever the day before has
    // made of the count.
    while (!Season().IsSeasonComplete()) {
        if (Season().IsInPlayoffs()) Season().GetTeamStatsById(Club().Id)->PlayoffsWins = 4;
        VoEngine::FinishGameDay(Season(), true);
    }
    ASSERT_EQ(Season().PlayoffsChampionTeamId, Club().Id);
    // The title lifts the level from 0 to 1, which is the tier the end page then shows.
    EXPECT_EQ(Season().DdaLevel, 1);
    Open("EndSeason");
    EXPECT_TRUE(Shows("Tier 1 of 10"));
    Resize(412, 1300);
    SavePicture("TiersEnd");
    Resize(412, 892);
    Tap("Choose your reward");
    SavePicture("TiersReward");
    const std::size_t batters = Club().listBatters.size();
    Tap("A star for two seasons");
    EXPECT_EQ(Club().listBatters.size(), batters + 1);

    // The restart proves that the choice was saved: a reward already taken may not be offered
    // again.
    RestartProgram();
    Open("EndSeason");
    EXPECT_FALSE(Shows("Choose your reward"));
    Tap("NextSeasonButton");
    EXPECT_TRUE(Season().IsOffseason);
    EXPECT_EQ(EpicEngine::GetProgression().MaxLevelReached, 1);
}
