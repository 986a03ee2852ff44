/*
 * Builds up the user's stadium through its pages and checks the ground behind them: stalls,
 * dishes, events, prices, the name and the next size. One test goes the whole way from an empty
 * ground to the first takings and a restart, while the others set money, size or season directly
 * and open the page they need. Pages are opened again after such a change, so that they show the
 * new values. Attendances and earnings come from match days that are really played, either by
 * tapping or by the engine alone.
 */
#include "DataContainer.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"
#include "StadiumEngine.h"
#include "VoEngine.h"

class StadiumScreenTest : public ScreenTest {
protected:
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0];

    // Looked up anew at each call, so it also finds the stadium loaded after a restart. The team
    // held by the fixture is then the old one, but its Id is still right.
    Stadium& Ground() { return *StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(coachTeam->Id); }

    void PlayUntilHomeMatchIsOver() {
        // A home match adds one entry to the attendances and an away match none. With 3 entries at
        // the start, days are played until there are no longer 3.
        const auto matches = Ground().ListSeasonAttendances.size();
        while (Ground().ListSeasonAttendances.size() == matches) VoEngine::FinishGameDay(*season, false);
    }
};

// A new coach's first steps, from the hub to the first takings and on after a restart.
TEST_F(StadiumScreenTest, OpensAStallAndFillsTheTill) {
    screens->DisplayScene("GameScene");
    Settle();
    Tap("Skip"), Tap("Clubhouse"), Tap("Stadium");
    SavePicture("StadiumNew");
    Tap("AddShopButton"), Tap("The Leaning Sausage");
    EXPECT_EQ(CurrentName(), "StadiumMainScreen");
    EXPECT_EQ(Ground().Money, 2);
    EXPECT_TRUE(Shows("1 of 10 places taken"));
    SavePicture("StadiumBuilding");
    Tap("AddShopButton");
    EXPECT_TRUE(Shows("The builders are busy until the next home match")) << "one thing at a time";

    Tap("FoodButton");
    SavePicture("StadiumMenuEmpty");
    Tap("AddFoodButton"), Tap("Standing-room sausage ★");
    EXPECT_EQ(Ground().ListFoodItems.size(), 1u);
    EXPECT_TRUE(Shows("Fed") && Shows("Hungry")) << "supporters like it, families don't";
    GoBack();

    // Buying the stall has left only 2, so money is put in for the film.
    Ground().Money = 8;
    Tap("AddEventButton"), Tap("Open-air film"), Tap("ValidateNameButton");
    EXPECT_EQ(CurrentName(), "StadiumMainScreen");
    // Kept until after the restart, when the film must have become the last event.
    const QString film = Ground().UpcomingEvent->EventAttractionName;
    EXPECT_TRUE(Shows("At the next home match: " + film));
    Tap("AddEventButton");
    EXPECT_EQ(CurrentName(), "StadiumMainScreen") << "one event at a time";

    Tap("RenameButton");
    Type("StadiumNameInput", "X"), Tap("ValidateNameButton");
    EXPECT_TRUE(Shows("Between 2 and 48 letters, please"));
    // Quotation marks are taken out of the name, and what is left is accepted.
    Type("StadiumNameInput", "The \"Lamp\""), Tap("ValidateNameButton");
    EXPECT_EQ(Ground().Name, "The Lamp");
    GoBack(), Tap("Home");

    Ground().SeasonTicketHolders = 1'000;
    while ((Ground().ListSeasonAttendances.empty() || Shows("Choice0")) && !HasFailure()) {
        // Set again before each step, because the days played in between can change popularity and
        // streak, and the sum expected below holds just for these values.
        for (auto& team : season->ListTeams) team->SetPopularity(10), team->RivalTeamId.clear();
        season->GetTeamStatsById(coachTeam->Id)->Streak = "L2";
        GoOn();
    }
    EXPECT_EQ(Ground().ListSeasonAttendances[0], 18'700) << "800 + 1,400 + 400 − 2,000 + 100 + 18,000";
    // 2.5 × 1.16 = 2.9, which the page then shows as €2.9k: money is counted in thousands.
    EXPECT_NEAR(Ground().ListSeasonEarnings[0], 2.5 * 1.16, 1e-9);
    Tap("Clubhouse"), Tap("Stadium");
    EXPECT_TRUE(Shows("€2.9k") && Shows("18,700 people came. This is what they left."));
    SavePicture("StadiumAfterMatch");

    RestartProgram();
    EXPECT_EQ(Ground().Name, "The Lamp");
    EXPECT_EQ(Ground().LastEvent->EventAttractionName, film);
}

TEST_F(StadiumScreenTest, GrowsWithOneMoreThanThePrice) {
    // Eleven stalls for a ground that starts with ten places. Only 57 is still there after the
    // extension.
    Ground().ListShops = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 57};
    // Exactly the price isn't enough. With 701 the button works, and 701 − 700 leaves 1 in the
    // till.
    Ground().Money = 700;
    Open("Stadium/StadiumMain");
    EXPECT_FALSE(Find("UpgradeButton")->isEnabled());
    Tap("UnlockSpotButton");
    EXPECT_EQ(Ground().GetMaxShopsCount(), 11);
    GoBack();
    Ground().Money = 701;
    Open("Stadium/StadiumMain");
    Tap("UpgradeButton");
    SavePicture("StadiumUpgrade");
    EXPECT_TRUE(Shows("Build it for €700k?"));
    Tap("Build it");
    EXPECT_EQ(Ground().Size, 1);
    EXPECT_EQ(Ground().Money, 1);
    EXPECT_EQ(Ground().ListShops, std::vector{57});
    EXPECT_TRUE(Shows("30,000"));
}

TEST_F(StadiumScreenTest, AGrandOldGround) {
    auto& engine = StadiumEngine::GetInstance();
    Stadium& ground = Ground();
    ground.Size = Stadium::MAX_SIZE;
    ground.Money = 1'234'567;
    // Takes two of three stalls: 1 and 2 are in, 3 is out, 4 and 5 are in again. That fills the
    // picture and leaves some to choose from.
    for (auto& shop : engine.StadiumData.ListShops)
        if (shop.Id % 3) ground.ListShops.push_back(shop.Id);
    // Five dishes, the most a kitchen takes, so adding a sixth has to be refused until one is
    // removed.
    ground.ListFoodItems = {31, 32, 33, 34, 35};
    ground.ListLassitudeFoodItems = {31};
    ground.ListAwards = {Stadium::AWARD_BEST_FOOD, Stadium::AWARD_BEST_BALLPARK};
    // Played after everything is set up, so that the report and the rankings have a match of this
    // very ground to tell of.
    PlayUntilHomeMatchIsOver();
    Open("Stadium/StadiumMain");
    SavePicture("StadiumArena");
    EXPECT_FALSE(Shows("UpgradeButton"));

    Tap("AddShopButton");
    SavePicture("StadiumManyShops");
    GoBack();
    Tap("AddEventButton");
    Tap("Poster day");
    Type("StadiumNameInput", "Grandmother's recipe poster"), Tap("ValidateNameButton");
    EXPECT_EQ(ground.UpcomingEvent->EventAttractionName, "Grandmother's recipe poster");
    EXPECT_TRUE(engine.StadiumData.ListEvents[2].EventAttractionName.isEmpty()) << "what is typed belongs to the booking";

    Tap("FoodButton");
    SavePicture("StadiumMenuFull");
    EXPECT_TRUE(Shows("In love"));
    Tap("AddFoodButton");
    EXPECT_TRUE(Shows("Five dishes are enough for any kitchen. Take one off first"));
    Tap("RemoveFoodButton");
    EXPECT_EQ(ground.ListFoodItems.size(), 4u);
    GoBack();

    Tap("ReportButton");
    Tap("PricesButton");
    SavePicture("StadiumPrices");
    // Other prices may have a Low too, so it is looked for in the row of the tickets.
    Tap("Low", Find("TicketsPrice")), Tap("ValidatePricesButton");
    EXPECT_EQ(ground.TicketsPrice, Stadium::StadiumPrice::LOW);
    EXPECT_TRUE(Shows("People call you cheap, and bring their friends"));
    Tap("RankingsButton");
    EXPECT_TRUE(Shows(ground.Name, Row("Ranking", 0)));
    GoBack(), GoBack(), GoBack();
    Open("Clubhouse/Awards");
    EXPECT_TRUE(Shows("Fullest stands"));
    SavePicture("AwardsStadium");
}

TEST_F(StadiumScreenTest, TheReportBuildsInTheOffseasonAlone) {
    // More than the 700 the extension costs, so it can't be the money that hides the button.
    Ground().Money = 800;
    Open("Stadium/StadiumReport");
    EXPECT_FALSE(Shows("ExtensionBuildButton"));
    GoBack();
    season->IsOffseason = true;
    Open("Stadium/StadiumReport");
    Tap("ExtensionBuildButton"), Tap("Build it");
    EXPECT_EQ(Ground().Size, 1);
}
