#include "DataContainer.h"
#include "GlobalPlayerProfile.h"
#include "IAnalyticsSender.h"
#include "ScreenTest.h"
#include "SoccerTeam.h"
#include "TutorialSteps.h"
#include "TutorialView.h"

class TutorialViewTest : public ScreenTest {
protected:
    struct Counter : IAnalyticsSender {
        int steps = 0, ends = 0;
        void OnTutorialStepFinished(int) override { ++steps; }
        void OnTutorialCompleted() override { ++ends; }
    };

    TutorialViewTest() {
        DataContainer::Instance().AnalyticsSender = counter;
        team.CoachName = "Ada";
        profile.StartTutorial();
    }

    const std::shared_ptr<Counter> counter = std::make_shared<Counter>();
    GlobalPlayerProfile& profile = DataContainer::Instance().GetGlobalPlayerProfile();
    SoccerTeam team;
    QuindrelComponent hubScreen, seasonScreen;
    TutorialView hub{&hubScreen, {1, 3}}, season{&seasonScreen, {2}};
};

TEST_F(TutorialViewTest, LeadsANewCoachToHisFirstMatch) {
    hub.InitIfNeeded(team, "NextGameScreen");
    EXPECT_TRUE(hub.IsShown());
    EXPECT_TRUE(hub.property("text").toString().contains("Ada"));
    EXPECT_EQ(hub.property("marker"), "season");

    season.InitIfNeeded(team, "SeasonScreen");
    EXPECT_TRUE(season.IsShown());
    EXPECT_TRUE(profile.IsTutorialInProgress());

    hub.InitIfNeeded(team, "NextGameScreen");
    EXPECT_EQ(hub.property("marker"), "play");
    EXPECT_FALSE(profile.IsTutorialInProgress()); // nothing is blocked while he reads the last step
    EXPECT_EQ(counter->ends, 1);

    hub.InitIfNeeded(team, "NextGameScreen");
    EXPECT_FALSE(hub.IsShown());
    EXPECT_EQ(counter->ends, 1);
}

TEST_F(TutorialViewTest, ShowsAStepOnlyWhereItBelongs) {
    profile.CompleteTutorialStep();
    hub.InitIfNeeded(team, "ClubhouseScreen");
    EXPECT_FALSE(hub.IsShown());
    season.OnTutorialConditionComplete(team, "SeasonScreen", TutorialStep::Training);
    EXPECT_EQ(profile.CurrentTutorialStep, 2);
}
