/*
 * Follows a new player from the main menu to his first match and on into the second year, and
 * tries the places where he could lose something: a full disk, an unreadable season, a window
 * closed too early. Clubs are founded through the screens where the founding itself is tested, and
 * with FoundLeague where a finished one will do. The failure tests flush or save at a chosen
 * moment, so that it is certain which write fails.
 */
#include "DataContainer.h"
#include "FullDisk.h"
#include "GameSaves.h"
#include "GlobalPlayerProfile.h"
#include "IDataSaver.h"
#include "PlayerProfile.h"
#include "SaveManager.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "TeamUiUtils.h"
#include "Texts.h"

// What somebody who starts the game for the first time does, through the screens he sees.
class NewPlayerTest : public ScreenTest {
protected:
    // Walks from the main menu to the choice of game mode, which founds the club. The terms are
    // opened and left again before they are accepted, so the way back must lead to the same
    // question.
    void FoundClub() {
        screens->DisplayScene("MainMenuScene");
        Settle();
        Tap("NewGameButton");
        Tap("TermsButton");
        EXPECT_EQ(CurrentName(), "ArticleScreen");
        GoBack();
        Tap("TermsToggle");
        SavePicture("Privacy");
        Tap("Start");
        Tap("Soccer"), Tap("England");
        SavePicture("CreateTeamCities");
        Tap("Bristol");
        Type("TeamNameInput", "Lanterns");
        Type("CoachNameInput", "Ann Ferrow");
        SavePicture("CreateTeamDetails");
        Tap("ValidateButton");
        Tap("Regular: your club for as long as you like");
    }

    // Asked for at each use, because founding a club or continuing a saved game can put another
    // season in place. There has to be one, as the pointer is not checked.
    SoccerSeason& Season() { return *SoccerDataContainer::Instance().GetSeason(); }
};

TEST_F(NewPlayerTest, IsLedToHisFirstMatch) {
    FoundClub();
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    EXPECT_TRUE(Shows("Bristol Lanterns"));
    // A reference, so the steps checked below are the current ones and not those of this moment.
    const auto& profile = DataContainer::Instance().GetGlobalPlayerProfile();
    const auto team = Season().GetTeamById(DataContainer::Instance().getPlayerTeamId());
    Tap("Show me");
    SavePicture("Tutorial1");
    Tap("Season"), Tap("Home");
    SavePicture("Tutorial3");
    Tap("LineupButton");
    SavePicture("Tutorial4");
    // Players are tapped by name, here the fifth man of the line-up.
    Tap(team->GetListPlayingPlayers()[4]->Name);
    SavePicture("Tutorial5");
    Tap("TrainingButton");
    SavePicture("Tutorial6");
    Tap("TrainButton3"), Tap("Train");
    // The tutorial moves on by what he does and not by a button: training a player brings it to
    // step 7, and the visit to the strategy below to step 9.
    EXPECT_EQ(profile.CurrentTutorialStep, 7);
    GoBack(), GoBack();
    Tap("StrategyButton"), GoBack();
    EXPECT_EQ(profile.CurrentTutorialStep, 9);
    GoBack();
    SavePicture("Tutorial10");
    EXPECT_FALSE(profile.IsTutorialInProgress());
    // What lies between the hub and the match is left to GoOn. A failed expectation ends the loop,
    // which might otherwise never reach the match.
    Tap("PlayButton");
    while (CurrentName() != "SoccerGameScreen" && !HasFailure()) GoOn();
}

TEST_F(NewPlayerTest, FoundsAClubInAPlaceOfHisOwn) {
    // The screen is opened directly and not through the menu, so the save it will write to is made
    // here.
    GameSaves::AddNewSave();
    Open("CreateTeam");
    Tap("Soccer"), Tap("Spain"), Tap("A place of your own");
    Tap("SelectColorButton"), Tap("Crimson");
    // Remembered to show that the colour picked for his own place is not carried over to a town.
    const QVariant crimson = Current<AbstractScreen>().property("color");
    GoBack(), Tap("Madrid");
    EXPECT_NE(Current<AbstractScreen>().property("color"), crimson) << "a town has a colour of its own";
    GoBack(), Tap("A place of your own");
    // Read before the names are typed and the settings visited: neither may change the crest he
    // ends up with.
    const QString crest = Current<AbstractScreen>().property("crest").toString();
    Type("CityNameInput", "Port Elwin"), Type("TeamNameInput", "Herons"), Type("CoachNameInput", "Ann Ferrow");
    Tap("ConfigureButton"), GoBack();
    Tap("ValidateButton");
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    EXPECT_EQ(TeamUiUtils::GetTeamLogo(*Season().ListTeams[0]), crest) << "he gets the crest he has seen";
}

TEST_F(NewPlayerTest, FoundsNoClubThatFindsNoRoom) {
    GameSaves::AddNewSave();
    Open("CreateTeam");
    Tap("Soccer"), Tap("England"), Tap("Bristol");
    Type("TeamNameInput", "Lanterns"), Type("CoachNameInput", "Ann Ferrow");
    Tap("ConfigureButton"), GoBack();
    // Writes what is still waiting while there is room, so that the two warnings come from
    // founding the club and from nothing older.
    DataContainer::Instance().DataSaver->Flush();
    for (const char* warning : {"Can't write", "Not saved"}) ExpectWarning(warning);
    {
        // The disk is full for this block alone; the second press after it finds room and must
        // succeed with what he has already typed.
        const FullDisk disk;
        Tap("ValidateButton");
        EXPECT_EQ(CurrentName(), "CreateTeamScreen");
    }
    Tap("ValidateButton");
    EXPECT_EQ(CurrentName(), "NextGameScreen");
}

TEST_F(NewPlayerTest, LosesNothingUnaskedWhenHeClosesTheWindow) {
    FoundLeague();
    // Two failed writes are expected, one from saving the player and one from the attempt to save
    // again on closing.
    for (const char* warning : {"Can't write", "Not saved", "Can't write"}) ExpectWarning(warning);
    const FullDisk disk;
    DataContainer::Instance().SavePlayer();
    // The first attempt is refused with a message. Closing again after that is his decision, and
    // the window obeys.
    window->close();
    EXPECT_TRUE(window->isVisible());
    EXPECT_TRUE(Toasts().contains(Texts::Get("closing_unsaved")));
    window->close();
    EXPECT_FALSE(window->isVisible());
}

TEST_F(NewPlayerTest, IsNotAskedForANewClubWhenHisOwnCannotBeRead) {
    FoundLeague();
    // The season must be on the disk before it is removed, or a write still waiting could put the
    // file back.
    DataContainer::Instance().DataSaver->Flush();
    QFile::remove(SaveManager::DetermineSavePath("Save_" + GameSaves::GetLastGameSaveId()) + "PREFS_SEASON.binary");
    RestartProgram();
    screens->DisplayScene("MainMenuScene");
    Settle();
    Tap("ContinueButton");
    // He stays in the menu: leading him to found a club could cost him the save that is still
    // there.
    EXPECT_EQ(CurrentName(), "MainMenuScreen");
}

// A full season, the cup, the weeks after it, and into the next year, with a restart in between.
TEST_F(NewPlayerTest, PlaysIntoTheSecondYear) {
    FoundClub();
    Tap("Skip");
    int steps = 0;
    bool hasSeenCup = false;
    // Ends on day 2 of the second year's regular season. The limit of 400 steps turns a screen
    // that leads nowhere into a failure that names the screen and the day.
    for (bool hasRestarted = false; !(DataContainer::Instance().GetPlayer()->SeasonsCount == 2 && !Season().IsOffseason && !Season().IsPreseason && Season().CurrentDay == 2); ++steps) {
        ASSERT_LT(steps, 400) << "stuck on " << qPrintable(CurrentName()) << " on day " << Season().CurrentDay;
        ASSERT_FALSE(HasFailure()) << "on day " << Season().CurrentDay;
        GoOn();
        // The flag is exchanged last in the condition, so it is set on the first visit to the hub
        // during the cup and not before, and the block runs once.
        if (Season().IsInPlayoffs() && CurrentName() == "NextGameScreen" && !std::exchange(hasSeenCup, true)) {
            Tap("Season");
            EXPECT_FALSE(Shows("0 – 0")) << "nobody has played in the cup yet";
            Tap("Home");
        }
        // By the same means once on day 12: back to the menu and on with the saved game, which
        // must resume on that day.
        if (Season().CurrentDay == 12 && CurrentName() == "NextGameScreen" && !std::exchange(hasRestarted, true)) {
            screens->DisplayScene("MainMenuScene");
            Settle();
            Tap("ContinueButton");
            ASSERT_EQ(Season().CurrentDay, 12);
        }
    }
    // One year is finished, and the one he is in does not count yet.
    EXPECT_EQ(DataContainer::Instance().GetSeasonHistory().size(), 1u);
}
