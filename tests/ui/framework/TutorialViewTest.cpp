/*
 * Moves the tutorial on step by step and checks what two views, one for the hub and one for the
 * season screen, point to. Both work on the one profile in DataContainer, so a step completed
 * anywhere changes what either of them shows next.
 */
#include "DataContainer.h"
#include "GlobalPlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerTeam.h"
#include "TutorialSteps.h"
#include "TutorialView.h"

class TutorialViewTest : public ScreenTest {
protected:
    TutorialViewTest() {
        team.CoachName = "Ada";
        profile.StartTutorial();
    }

    GlobalPlayerProfile& profile = DataContainer::Instance().GetGlobalPlayerProfile();
    SoccerTeam team;
    // Declared before the views, which get pointers to them: members are destroyed in reverse
    // order, so the screens outlive their views.
    QuindrelComponent hubScreen, seasonScreen;
    TutorialView hub{&hubScreen, {1, 3, 10}}, season{&seasonScreen, {2}};
};

TEST_F(TutorialViewTest, ShowsTheWayAgainToWhoStrays) {
    hub.InitIfNeeded(team, "NextGameScreen");
    EXPECT_TRUE(hub.property("text").toString().contains("Ada"));
    EXPECT_EQ(hub.property("marker"), "season");
    season.OnTutorialConditionComplete(team, "SeasonScreen", TutorialStep::Training);
    EXPECT_EQ(profile.CurrentTutorialStep, 1) << "that is not what the step asks for";

    while (profile.CurrentTutorialStep < 6) profile.CompleteTutorialStep();
    hub.InitIfNeeded(team, "NextGameScreen");
    EXPECT_EQ(hub.property("marker"), "lineup");
    // Showing the way back doesn't complete the step.
    EXPECT_EQ(profile.CurrentTutorialStep, 6);

    while (profile.CurrentTutorialStep < 9) profile.CompleteTutorialStep();
    hub.InitIfNeeded(team, "NextGameScreen");
    EXPECT_EQ(hub.property("marker"), "play");
    EXPECT_FALSE(profile.IsTutorialInProgress()) << "nothing is blocked while he reads the last step";
    // The call before has shown the last step and ended the tutorial, so this one has nothing left
    // to show.
    hub.InitIfNeeded(team, "NextGameScreen");
    EXPECT_FALSE(hub.IsShown());
}
