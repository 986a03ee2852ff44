/*
 * Plays a map of stops from entering it to winning or losing it, with restarts of the program on
 * the way. FindLevel() asks the engine which stop can be reached from the current node, PlayStop()
 * taps it and plays it if there is a game, and LeaveTheProgram() checks that an open map is found
 * again. The batting averages set by MakeClub() decide which way the evening goes. State() and
 * Club() are looked up on each call, as a restart may replace what they refer to.
 */
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SessionMapEngine.h"

// An evening on a map, as it is tapped.
class SessionScreensTest : public ScreenTest {
protected:
    void SetUp() override { FoundByTapping("baseball"); }
    static SessionMapState& State() { return *DataContainer::Instance().GetPlayer()->SessionMapState; }
    static std::shared_ptr<SportsTeam> Club() { return DataContainer::Instance().GetSeason()->GetTeamById(DataContainer::Instance().getPlayerTeamId()); }

    void OpenMaps() {
        Tap("Clubhouse");
        Tap("Road trips");
    }
    // The stop to go to, in the list of all.
    static QString FindLevel() {
        // The buttons are numbered by place in the list, from 0: if the third level is the first
        // playable one, the name is "Level2". It's empty when no level can be reached.
        auto map = SessionMapEngine::Load();
        for (int index = 0; auto& level : map->ListLevels) {
            if (map->IsPlayable(level, State().CurrentNodeId)) return "Level" + QString::number(index);
            ++index;
        }
        return {};
    }
    void PlayStop() {
        Tap(FindLevel());
        if (!Shows("PlayLevelButton")) return;          // a place to rest
        Tap("PlayLevelButton");
        // A failed assertion leaves just this helper, not the test that called it, so the loop in
        // AMapIsWon asks HasFailure() after each stop.
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        GoBack();
    }
    void LeaveTheProgram() {
        RestartProgram();
        screens->DisplayScene("GameScene");
        Settle();
        OpenMaps();
        ASSERT_EQ(CurrentName(), "SessionMainScreen");
    }
    // Everybody hits whatever is thrown, or nothing.
    static void MakeClub(double average) {
        // The cast to a reference throws if the club isn't a baseball team. The season is saved
        // right away, so that the averages are still there after a restart.
        for (auto& batter : dynamic_cast<BaseballTeam&>(*Club()).listBatters) batter->BaseBattingAverage = average;
        DataContainer::Instance().SaveSeason(false);
    }
};

TEST_F(SessionScreensTest, AMapIsWon) {
    Club()->TrainingPoints = 99;
    OpenMaps();
    Tap("EnterButton");
    EXPECT_TRUE(Shows("You don't have enough training points"));
    // With 99 points the map was refused; 100 must be enough.
    Club()->TrainingPoints = 100;
    Tap("PreviousButton");
    EXPECT_TRUE(Shows("The last train north"));
    EXPECT_FALSE(Find("EnterButton")->isEnabled());
    SavePicture("SessionLocked");
    Tap("NextMapButton");
    Tap("EnterButton");
    ASSERT_EQ(CurrentName(), "SessionMainScreen");
    SavePicture("SessionStart");
    MakeClub(0.5);
    Tap(FindLevel());
    SavePicture("SessionLevel");
    Press(Qt::Key_Escape);
    // More lives leave room for a lost game or two, and they're saved because the program is
    // restarted in the loop.
    State().AddLives(5);
    DataContainer::Instance().SavePlayer();
    for (int stops = 0; !State().HasWon; ++stops) {
        ASSERT_LT(stops, 30);
        PlayStop();
        ASSERT_FALSE(HasFailure() || State().HasLost());
        if (stops == 2) SavePicture("SessionMiddle"), LeaveTheProgram();
    }
    LeaveTheProgram();                                  // on the victory page
    SavePicture("SessionWon");
    // Read on the victory page after the restart: tapping EndButton must not change the points any
    // more.
    const int points = Club()->TrainingPoints;
    Tap("EndButton");
    EXPECT_EQ(CurrentName(), "ClubhouseScreen");
    EXPECT_EQ(Club()->TrainingPoints, points);
    Tap("Road trips");
    EXPECT_TRUE(Shows("Won"));
    Tap("NextMapButton");
    EXPECT_TRUE(Find("EnterButton")->isEnabled());
    SavePicture("SessionUnlocked");
}

TEST_F(SessionScreensTest, AMapIsLost) {
    Club()->TrainingPoints = 100;
    OpenMaps();
    Tap("EnterButton");
    MakeClub(0.01);
    PlayStop();
    LeaveTheProgram();
    // The life lost at the first stop must still be lost after the restart, and no further one may
    // be gone.
    EXPECT_EQ(State().Lives, 2);
    while (!State().HasLost()) PlayStop();
    SavePicture("SessionLost");
    Tap("EndButton");
    Tap("Road trips");
    // A lost map is over, so the way leads to the choice of maps and not back into the old one.
    EXPECT_EQ(CurrentName(), "SessionLevelSelectionScreen");
}
