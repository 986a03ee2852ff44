#include "DataContainer.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"

// What somebody who starts the game for the first time does, through the screens he sees.
class NewPlayerTest : public ScreenTest {
protected:
    void FoundClub() {
        screens->DisplayScene("MainMenuScene");
        Settle();
        Tap("NewGameButton");
        Tap("TermsToggle");
        SavePicture("Privacy");
        Tap("Start");
        Tap("England");
        SavePicture("CreateTeamCities");
        Tap("Bristol");
        Type("TeamNameInput", "Lanterns");
        Type("CoachNameInput", "Ann Ferrow");
        SavePicture("CreateTeamDetails");
        Tap("ValidateButton");
        Tap("Regular: your club for as long as you like");
    }
};

TEST_F(NewPlayerTest, FoundsAClub) {
    FoundClub();
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    EXPECT_TRUE(Shows("Bristol Lanterns"));
}
