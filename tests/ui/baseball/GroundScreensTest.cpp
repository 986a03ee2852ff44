/*
 * Visits the kitchen, the monuments and the museum of a club's ground, paying with training points
 * or the ground's money and checking what is left. The tests set up the club, the season or the
 * ground directly, open the stadium's first page with OpenGround() and tap on from there. Where
 * something has to happen meanwhile, they call the engines or move the clock between two taps,
 * then open the page again to see the result. Season and club are shared with the data containers,
 * so changes made by the screens show up in them.
 */
#include "BaseballSeason.h"
#include "Clock.h"
#include "DataContainer.h"
#include "ExpeditionEngine.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SouvenirEngine.h"
#include "StadiumEngine.h"
#include "TimeUtils.h"
#include "VoEngine.h"

// Kitchen, monuments and museum, from the ground's first page.
class GroundScreensTest : public ScreenTest {
protected:
    // Members are initialised in the order they're declared, and the club is looked up in the
    // season, so the season has to stay first.
    std::shared_ptr<Season> season = FoundLeague(GameType::Baseball);
    std::shared_ptr<SportsTeam> club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());

    void OpenGround() {
        screens->DisplayScene("GameScene");
        Settle();
        if (Shows("Skip")) Tap("Skip");
        screens->LoadScreen("Stadium/StadiumMain", {}, true);
        Settle();
    }
    Stadium& Ground() { return *StadiumEngine::GetInstance().StadiumContainer.GetStadiumByTeamId(club->Id); }
};

TEST_F(GroundScreensTest, AChefCooksAgainstNineOthers) {
    club->TrainingPoints = 3000;
    season->CurrentDay = 14;
    DataContainer::Instance().GetPlayer()->SeasonsCount = 2;
    OpenGround();
    Tap("KitchenButton");
    EXPECT_TRUE(Shows("Nobody cooks here yet"));
    Tap("RecruitButton", Find("Chef0")), Tap("Hire");
    ASSERT_TRUE(Ground().Chef);
    SavePicture("StadiumKitchen");
    GoBack();
    // Called between two visits to the kitchen, so that the page opened next already has the show
    // to take part in.
    StadiumEngine::GetInstance().ManageChefChallenge(*season, *DataContainer::Instance().GetPlayer());
    Tap("KitchenButton");
    Tap("Take part");
    SavePicture("StadiumShowMeals");
    // A round either offers meals to choose from or just lets one watch, and "Go on" ends both
    // kinds. Five rounds are the limit if the points never come.
    for (int round = 0; !Shows("Take your points") && round < 5 && !HasFailure(); ++round) {
        if (Shows("Meal0")) Tap("Meal0");
        else Tap("See what they cook");
        if (round == 0) SavePicture("StadiumShowGrades");
        Tap("Go on");
    }
    // Read after the hiring and the show, so that the comparison sees nothing but what the last
    // tap brings.
    const int before = club->TrainingPoints;
    Tap("Take your points");
    EXPECT_GT(club->TrainingPoints, before);
    EXPECT_FALSE(Shows("ShowButton"));
}

TEST_F(GroundScreensTest, TheCupGetsAStatue) {
    season->PlayoffsChampionTeamId = club->Id;
    SouvenirEngine::GetInstance().AddSouvenir(Souvenir::CUP, club->Id);
    Ground().Money = 400;
    OpenGround();
    const auto star = club->GetListAllPlayers()[4], other = club->GetListAllPlayers()[2];
    // Popularity is set before the day is finished, because the report read afterwards is the one
    // that names the star on the shirts.
    star->Popularity = 9, other->Popularity = 2;
    VoEngine::FinishGameDay(*season, true);
    SavePicture("StadiumOfBaseball");
    Tap("ReportButton");
    EXPECT_TRUE(Shows("With " + star->Name + " on the back", Find("Shirts")));
    EXPECT_EQ(Current<QuindrelComponent>().property("shirtNames").toStringList()[0], "With " + star->Name + " on the back");
    EXPECT_TRUE(Shows("Tourists")) << "they say what they miss";
    SavePicture("StadiumReportOfBaseball");
    GoBack();
    // Read after the game day, which may have changed the 400 from above. The button's €300k takes
    // 300 off, so Money is counted in thousands.
    const int before = Ground().Money;
    Tap("SouvenirsButton"), Tap("AddSouvenir3"), Tap(club->City + " " + club->Name), Tap("MonumentType0");
    SavePicture("SouvenirCreate");
    Tap("Build it for €300k");
    EXPECT_EQ(Ground().Money, before - 300);
    SavePicture("Souvenirs");
    // One millisecond more than a day, after which the sheet must have come off the monument.
    Clock::Advance(qint64(TimeUtils::DAY_MS) + 1);
    Tap(club->City + " " + club->Name);
    SavePicture("SouvenirDetails");
    EXPECT_FALSE(Shows("There's a sheet over it, and somebody under the sheet is humming."));
}

TEST_F(GroundScreensTest, AnExpeditionWritesHome) {
    club->TrainingPoints = 3000;
    OpenGround();
    Tap("MuseumButton");
    SavePicture("MuseumOffers");
    Tap("Crew");
    SavePicture("MuseumCrew");
    auto& museum = ExpeditionEngine::GetInstance();
    // "Let go" is answered with "Cancel", so the new recruit stays and the crew still counts one.
    Tap("RecruitButton", Find("Candidate0")), Tap("Hire"), Tap("Let go"), Tap("Cancel");
    EXPECT_EQ(museum.GetExpeditionCrew().ListArcheologists.size(), 1u);

    const int points = club->TrainingPoints, price = museum.ExpeditionsData.GetBudgetPrice(BudgetLevel::High);
    // The budget button is found by its price, so the page has to show the same price as the
    // engine. The first offer is cancelled and must not start anything; the second attempt sends
    // them and costs exactly that price.
    Tap("Expedition"), Tap(QString("Generous · %1").arg(price)), Tap("Offer0"), Tap("Cancel");
    EXPECT_FALSE(museum.GetCurrentExpedition());
    Tap("Offer0"), Tap("Send them");
    EXPECT_EQ(club->TrainingPoints, points - price);
    // One pass for each letter: games are ended until there's a story to answer or the expedition
    // is finished or dead, then the ground's page must announce it. The assertion stops the test
    // at a seventh letter, as an expedition that never came home would otherwise keep the loop
    // running.
    for (int letters = 0; museum.GetCurrentExpedition() && !HasFailure(); ++letters) {
        ASSERT_LT(letters, 6);
        while (!museum.GetCurrentStory() && !museum.GetCurrentExpedition()->IsFinished() && !museum.GetCurrentExpedition()->IsDead()) museum.OnGameEnd();
        GoBack();
        const Expedition& expedition = *museum.GetCurrentExpedition();
        // Giving up is asked about first, so it decides the text even if the expedition also
        // counts as finished.
        const QString letter = expedition.IsDead()       ? "They've given up in " + expedition.City + ", and would like to come home"
                               : expedition.IsFinished() ? "A crate from " + expedition.City + " waits to be opened"
                                                         : "A letter from " + expedition.City + " waits for an answer";
        EXPECT_TRUE(Shows(letter));
        if (letters == 0) {
            GoBack();
            EXPECT_TRUE(Shows(letter)) << "the hub knows it, too";
            Tap("StadiumButton");
        }
        Tap("MuseumButton");
        if (letters == 1) SavePicture("MuseumLetter");
        if (museum.GetCurrentStory()) Tap("StoryChoice1");
        else Tap("FinishButton");
    }
    // Both taps belong to the condition, since the comma makes them one statement. An expedition
    // may come home with nothing.
    if (!museum.GetExpeditionCrew().ListArtefactIds.empty()) Tap("Finds"), Tap("Find0");
    SavePicture("MuseumFinds");
}
