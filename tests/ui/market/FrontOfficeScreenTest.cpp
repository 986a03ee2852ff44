/*
 * Works through the front office: moving wages to the transfer budget, naming club and staff,
 * choosing a crest and reading the watch list. The tests make their changes in the dialogs and
 * check the team's data, or other screens that show the same names. Input that is refused leaves
 * its dialog open, and the same test goes on to type a better one.
 */
#include "DataContainer.h"
#include "MinorTeam.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

class FrontOfficeScreenTest : public ScreenTest {
protected:
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    // A reference into the season, which is declared above it and keeps the team alive.
    SoccerTeam& coachTeam = *season->ListTeams[0];
};

TEST_F(FrontOfficeScreenTest, MovesWagesToTransfers) {
    const double left = coachTeam.moneyForFreeAgents(), transfers = coachTeam.TransferMoney;
    Open("Clubhouse/FrontOffice");
    Tap("EditBudgetButton");
    Tap("Step1");
    Tap("Step0.1");
    SavePicture("FrontOfficeBudget");
    Tap("ValidateMoneyButton");
    EXPECT_DOUBLE_EQ(coachTeam.TransferMoney, transfers + 1.1);
    // What transfers gain, wages lose: 1 + 0.1. Compared with a tolerance because the sums are
    // worked out along different ways.
    EXPECT_NEAR(coachTeam.moneyForFreeAgents(), left - 1.1, 1e-9);

    Tap("EditBudgetButton");
    // Leaving the dialog without confirming must keep the budget as it was.
    GoBack();
    EXPECT_DOUBLE_EQ(coachTeam.TransferMoney, transfers + 1.1);
}

TEST_F(FrontOfficeScreenTest, GivesTheClubAnotherName) {
    Open("Clubhouse/FrontOffice");
    Tap("EditTeamButton");
    SavePicture("EditTeam");
    // The free agents already go by this name, so a club may not take it.
    Type("TeamNameInput", "Free Agents");
    Tap("ValidateTeamButton");
    EXPECT_TRUE(Shows("The club needs a name of its own"));
    Type("TeamNameInput", "Nightwatch");
    Tap("ValidateTeamButton");
    EXPECT_TRUE(Shows("London Nightwatch"));
    // The new name has to reach the main menu too, where it follows an article.
    screens->DisplayScene("MainMenuScene");
    Settle();
    EXPECT_TRUE(Shows("The London Nightwatch"));
}

TEST_F(FrontOfficeScreenTest, APickedCrestReplacesADownloadedOne) {
    // Stands for a downloaded crest, which the picked one must clear as well as set its own.
    coachTeam.CustomLogoUrl = "owl";
    Open("Clubhouse/FrontOffice");
    Tap("EditTeamButton");
    Tap("SelectLogoButton");
    const QString logo = season->ListTeams[1]->Logo;
    Tap("Logo_" + logo);
    Tap("ValidateTeamButton");
    EXPECT_EQ(coachTeam.Logo, logo);
    EXPECT_TRUE(coachTeam.CustomLogoUrl.isEmpty());
}

TEST_F(FrontOfficeScreenTest, NamesTheStaff) {
    Open("Clubhouse/Clubhouse");
    Tap("Front office");
    Tap("EditCoachesButton");
    Type("MinorTeamCoachNameInput", "X");
    Tap("ValidateStaffButton");
    SavePicture("EditCoaches");
    // The button is still there, so the dialog has not closed on a single letter.
    EXPECT_TRUE(Shows("ValidateStaffButton")) << "that is no name";
    Type("MinorTeamCoachNameInput", "Ida Holm");
    Type("CoachNameInput", "Ann Ferrow");
    Tap("ValidateStaffButton");
    EXPECT_TRUE(Shows("Coach Ann Ferrow"));
    // The youth coach's name was given in the front office but must also appear on the youth
    // team's screen.
    Open("Clubhouse/MinorTeam");
    EXPECT_TRUE(Shows("Ida Holm"));
}

TEST_F(FrontOfficeScreenTest, FindsWhoIsWatchedWhereverHePlays) {
    Open("Clubhouse/FrontOffice");
    Tap("WatchListButton");
    EXPECT_TRUE(Shows("You are not watching anybody. Mark players on their page"));
    const auto freeAgent = season->GetFreeAgentsTeam()->ListPlayers[0];
    const auto talent = DataContainer::Instance().GetMinorTeam()->GetListPlayers()[0];
    // Assigns through the returned reference, so the stored list itself changes. One player is a
    // free agent and one plays in the youth team, so neither is found in a first team.
    DataContainer::Instance().GetWatchList() = {freeAgent->Id, talent->Id};
    // Opened again, because the first time it had nobody to list.
    Tap("WatchListButton");
    EXPECT_TRUE(Shows(freeAgent->Name + " (free agent)"));
    Tap(talent->Name + " (youth team)");
    EXPECT_EQ(CurrentName(), "PlayerDetailsScreen");
}
