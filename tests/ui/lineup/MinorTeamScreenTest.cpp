/*
 * Runs the youth team's screens: calling up a player, hiring and training a coach, building the
 * grounds and renaming the team. The tests set points, fans or money directly in the data, act
 * through the screen and compare the data afterwards. The youth team comes from the shared
 * DataContainer, so the league has to be founded before it is fetched.
 */
#include "DataContainer.h"
#include "ScreenTest.h"
#include "SoccerMinorTeam.h"
#include "SoccerSeason.h"

class MinorTeamScreenTest : public ScreenTest {
protected:
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0];
    // Fetched after season is initialised; the cast gives access to the soccer members, such as
    // the potentials.
    const std::shared_ptr<SoccerMinorTeam> minorTeam = std::dynamic_pointer_cast<SoccerMinorTeam>(DataContainer::Instance().GetMinorTeam());
};

TEST_F(MinorTeamScreenTest, CallsUpAPlayerWhoGrewThere) {
    // Takes the player with the lowest position value, the first of them if several share it.
    const auto talent = *std::ranges::min_element(minorTeam->ListPlayers, {}, &SoccerPlayer::Position);
    talent->PotentialGoalkeeping = 5;
    minorTeam->MapPlayerIdAndTraining[talent->Id] = 130;
    Open("Clubhouse/MinorTeam");
    EXPECT_TRUE(Shows("–")) << "nobody has a place before the first match";
    SavePicture("MinorTeamTalent");
    Tap(talent->Name);
    Tap("Call up to the first team");
    // He must have moved, not been copied: the first team has him and the youth team no longer
    // knows his id.
    EXPECT_TRUE(coachTeam->HasPlayer(*talent));
    EXPECT_FALSE(minorTeam->GetPlayerById(talent->Id));
}

TEST_F(MinorTeamScreenTest, HiresACoachForTrainingPoints) {
    // A copy, so that price, id and level stay as they were before the hire.
    const MinorCoach coach = minorTeam->GetListAvailableCoaches(false).back();
    // One point short of the price, so the tap must end in the message. With the exact price
    // below, the hire succeeds and leaves 0.
    coachTeam->TrainingPoints = coach.GetPrice() - 1;
    Open("Clubhouse/MinorTeam");
    Tap("CoachesButton"), Tap("RecruitButton");
    EXPECT_TRUE(Shows("You have too few training points for " + coach.Name));
    coachTeam->TrainingPoints = coach.GetPrice();
    Tap("RecruitButton"), Tap("Hire");
    EXPECT_EQ(minorTeam->GetCurrentCoach().Id, coach.Id);
    EXPECT_EQ(coachTeam->TrainingPoints, 0);
    EXPECT_EQ(CurrentName(), "MinorTeamScreen");

    minorTeam->GetCurrentCoach().Wins = 500;
    coachTeam->TrainingPoints = 5000;
    Tap("CoachButton"), Tap("TrainStaffButton"), Tap("Train");
    // Compared with the level in the copy, so training must have added exactly one.
    EXPECT_EQ(minorTeam->GetCurrentCoach().Level, coach.Level + 1);
}

TEST_F(MinorTeamScreenTest, BuildsTheGroundsWithWhatWinsBring) {
    minorTeam->Fans = 100, minorTeam->Money = 0;
    const auto fans = minorTeam->ListFansGenerators.size(), money = minorTeam->ListMoneyGenerators.size(), training = minorTeam->ListTrainingPointsGenerators.size();
    Open("Clubhouse/Training");
    // Calls the slot by its name, which needs no header of the concrete screen. It runs at once
    // for 0, 1 and 2 in turn, and the first two builds succeed while the third lacks money.
    for (int i = 0; i < 3; ++i) QMetaObject::invokeMethod(&Current<AbstractScreen>(), "OnBuildClick", Q_ARG(int, i));
    Settle();
    EXPECT_EQ(minorTeam->ListFansGenerators.size(), fans + 1);
    EXPECT_EQ(minorTeam->ListMoneyGenerators.size(), money + 1);
    EXPECT_EQ(minorTeam->ListTrainingPointsGenerators.size(), training) << "there is no money yet";
    EXPECT_TRUE(Shows("Not enough money yet. The fan shop earns it"));
    // Money was 0, so what was built has been paid for with fans.
    EXPECT_LT(minorTeam->Fans, 100);
}

TEST_F(MinorTeamScreenTest, TakesANewName) {
    Open("Clubhouse/MinorTeam");
    Tap("EditMinorTeamButton");
    // This name is refused and the input stays open, so the next one can be typed without opening
    // it again.
    Type("MinorTeamNameInput", "Free Agents");
    Tap("ValidateMinorTeamButton");
    EXPECT_NE(minorTeam->Name, "Free Agents");
    Type("MinorTeamNameInput", "Sparrows");
    Tap("ValidateMinorTeamButton");
    EXPECT_EQ(minorTeam->Name, "Sparrows");
}
