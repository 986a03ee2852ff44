/*
 * Taps through a baseball player's career from its creation: one test goes by way of the students'
 * cup to the first day at the club, the other skips that and visits the career's pages as a
 * pitcher and as a batter. The first keeps the player's id and the number of wins from before a
 * restart and compares them afterwards, so it checks that progress is kept as well as that the
 * pages open. The second runs once for each value of its bool parameter.
 */
#include "BaseballPlayer.h"
#include "DataContainer.h"
#include "MyPlayerEngine.h"
#include "ScreenTest.h"
#include "Season.h"
#include "SportsTeam.h"
#include "WorldCup.h"
#include "WorldCupEngine.h"

// The beginning of a single player's career in baseball, by tapping.
class CollegeCupScreenTest : public ScreenTest {
protected:
    void Restart() {
        RestartProgram();
        screens->DisplayScene("GameScene");
        Settle();
    }
};

TEST_F(CollegeCupScreenTest, LeadsFromTheUniversityToTheFirstDay) {
    FoundByTapping("Baseball", true);
    ASSERT_EQ(CurrentName(), "MyFranchisePlayerCreateScreen");
    SavePicture("BaseballPositions");
    // The comma operator runs these calls from left to right, so the form is filled in before
    // NextButton is tapped.
    Tap("Starter"), Type("PlayerNameInput", "Tolvanen"), Tap("RandomTeamToggle"), Tap("NextButton");
    Tap("Choice2"), SavePicture("BaseballRole"), Tap("The one they couldn't hit"), Tap("I queued for gear");

    auto& cups = WorldCupEngine::GetInstance();
    // The cup is fetched anew on every call, so the same lambda can be used before and after
    // Restart().
    const auto countWins = [&] {
        const auto cup = cups.GetCurrentStudentsCup();
        return cup->GetTeamStatsById(cup->GetCoachTeam()->Id)->Wins;
    };
    ASSERT_EQ(CurrentName(), "MyPlayerCollegeCupScreen");
    SavePicture("CollegeCupStart");
    const int wins = countWins();
    Tap("NextButton");
    SavePicture("CollegeCupFirstGame");
    // The first game is looked at but not played, so the wins must be the same after the restart.
    GoBack();
    EXPECT_EQ(CurrentName(), "MainMenuScreen") << "the club waits";
    Restart();
    ASSERT_EQ(CurrentName(), "MyPlayerCollegeCupScreen") << "it goes on where it was left";
    EXPECT_EQ(countWins(), wins) << "the year counts";

    const auto player = [] {
        const auto season = DataContainer::Instance().GetSeason();
        return MyPlayerEngine::GetInstance().GetPlayerFromSeason(*season);
    };
    const auto id = player()->Id;
    // Ends when the books can be handed in, after three games at the latest, or at the first
    // failure. The restart after game 0 makes the later games go on from a reloaded cup.
    for (int games = 0; !Shows("Hand in your books") && games < 3 && !HasFailure(); ++games) {
        Tap("Play the game");
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        SavePicture(QString("CollegeCupResult%1").arg(games));
        GoBack();
        SavePicture(QString("CollegeCupAfter%1").arg(games));
        if (games == 0) Restart();
    }
    const auto cup = cups.GetCurrentStudentsCup();
    ASSERT_TRUE(cup);
    EXPECT_EQ(cup->CurrentStep, WorldCup::FINISHED);
    // The button carries the id of its game, here the first game of the second game day.
    Tap("Result" + cup->GetListGameDays()[1]->GetGames()[0]->id), GoBack();
    Tap("Hand in your books");
    SavePicture("CollegeCupSummary");
    Tap("To the dressing room");
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    SavePicture("BaseballCareerFirstDay");
    // The cup is gone once the career begins, but the player must still be the same one, not a new
    // one with the same name.
    EXPECT_FALSE(cups.GetCurrentStudentsCup());
    EXPECT_EQ(player()->Id, id);
    Restart();
    EXPECT_EQ(CurrentName(), "NextGameScreen");
}

class BaseballCareerScreenTest : public ScreenTest, public testing::WithParamInterface<bool> {};

// The career's pages, in the words of a pitcher and of a batter.
TEST_P(BaseballCareerScreenTest, EveryPageKnowsWhoPitches) {
    // True is the run of the starter, false that of the shortstop. testing::Bool() supplies both.
    const bool isPitcher = GetParam();
    FoundByTapping("Baseball", true);
    Tap(isPitcher ? "Starter" : "Shortstop"), Type("PlayerNameInput", "Tolvanen"), Tap("NextButton"), Tap("NextButton");
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    // Gives both runs pictures of their own, such as PitchersShop and BattersShop, so that neither
    // overwrites the other's.
    const auto name = [&](const char* page) { return QString(isPitcher ? "Pitchers" : "Batters") + page; };
    auto& engine = MyPlayerEngine::GetInstance();
    // Goes on until the season has reached its first day, but gives up after 30 steps rather than
    // loop for ever.
    for (int steps = 0; DataContainer::Instance().GetSeason()->CurrentDay < 1 && steps < 30; ++steps) GoOn();
    engine.GetPlayer()->AddTrainingPoints(300'000);
    Open("MyPlayer/MyFranchisePlayer");
    // The word has to be there for the pitcher and has to be missing for the batter.
    EXPECT_EQ(Shows("Strikeouts"), isPitcher);
    Tap("UpgradeButton1"), Tap("+10"), Tap("Train");
    SavePicture(name("Page"));
    Tap("ItemsButton"), SavePicture(name("Shop"));
    Tap("ItemButton", Find("Item0")), Tap("Buy");
    Tap("ItemsButton"), SavePicture(name("Gear")), GoBack();
    Tap("SponsorButton"), Tap("SponsorButton0"), Tap("SponsorButton"), SavePicture(name("Sponsor")), GoBack();
    Tap("BadgesButton"), SavePicture(name("Badges")), GoBack();
    Tap("HelpButton"), SavePicture(name("Help")), GoBack();
    Tap("LegendButton"), Tap("Bring one");
    EXPECT_EQ(CurrentName(), "PlayerArrivalScreen");
    SavePicture(name("Legend")), GoBack();
    Open("MyPlayer/MyPlayerEnd"), SavePicture(name("End"));
}

INSTANTIATE_TEST_SUITE_P(Kinds, BaseballCareerScreenTest, testing::Bool());
