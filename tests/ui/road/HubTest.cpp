#include "ScreenTest.h"
#include "SoccerSeasonConfig.h"

class HubTest : public ScreenTest {
protected:
    void Enter() {
        screens->DisplayScene("GameScene");
        Settle();
    }
};

TEST_F(HubTest, ALookAtANewGameLosesNothing) {
    FoundLeague();
    Enter();
    Tap("Skip"), Tap("More"), Tap("MainMenuButton");
    Tap("NewGameButton"), Tap("England"), Tap("Bristol");
    GoBack(), GoBack(), GoBack();
    ASSERT_EQ(CurrentName(), "MainMenuScreen");
    Tap("ContinueButton");
    EXPECT_TRUE(Shows("London Lamplighters"));
}

TEST_F(HubTest, AnArcadeGameIsOneMatchAfterTheOther) {
    const auto config = std::make_shared<SoccerSeasonConfig>();
    config->SpecialSelectedGameMode = SeasonConfig::Arcade;
    FoundLeague(config);
    Enter();
    for (const char* button : {"InboxButton", "NewsButton", "Season"}) EXPECT_FALSE(Shows(button)) << button;
    for (int i = 0; i < 3; ++i) {
        Tap("PlayButton");
        Tap("Second half");
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        EXPECT_FALSE(Shows("BoxscoreButton"));
        Tap("ContinueButton");
    }
}
