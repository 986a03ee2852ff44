/*
 * Follows the scouts from the first find to the player in the youth team, and draws the pages on
 * the way. The fixture founds a league when it is constructed, and its helpers play on to a given
 * moment, answer a waiting scout or call up a prospect. The long test goes through two years with
 * them and restarts in between, to see that reports and picks have been saved. The other tests set
 * up scouts or reports directly in the engine, which they share with the screens.
 */
#include "DataContainer.h"
#include "MinorTeam.h"
#include "NavigationArgs.h"
#include "ScoutingEngine.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

#include <QTest>

class ScoutingScreensTest : public ScreenTest {
protected:
    void Start() {
        // Start is called again after a restart, so it sets the chance anew and fetches the season
        // again; the old pointer would still show the season from before.
        engine.ScoutingMetadata.ProspectProbability = 25;
        season = std::dynamic_pointer_cast<SoccerSeason>(DataContainer::Instance().GetSeason());
        screens->DisplayScene("GameScene");
        Settle();
    }
    // Place is a condition to wait for. It counts only on the home screen with no event card open,
    // since a card would have to be answered before anything else can be tapped.
    template <class Place> void PlayTo(const Place& place) {
        while (!(CurrentName() == "NextGameScreen" && place() && !Shows("Choice0")) && !HasFailure()) GoOn();
    }

    // Somebody has been seen: from the hub to the scout who waits, and back.
    void Decide(const QString& button) {
        PlayTo([&] { return Shows("ScoutsButton"); });
        Tap("ScoutsButton");
        // The position in the list is also the number in the button's name: if the third scout
        // waits, waiting is 2 and the button is Scout2. Somebody must be waiting, for otherwise
        // the index would lie past the end of the list.
        const auto& scouts = engine.GetListScouts();
        const auto waiting = std::ranges::find_if(scouts, &Scout::IsWaitingADecision) - scouts.begin();
        Tap("Scout" + QString::number(waiting));
        SavePicture(season->IsOffseason ? "ScoutingDecisionLate" : "ScoutingDecision");
        // The third answer is offered during the season, but no longer once the offseason has
        // begun.
        EXPECT_EQ(Shows("DecisionButton2"), !season->IsOffseason);
        Tap(button);
        EXPECT_FALSE(scouts[waiting].IsWaitingADecision);
        GoBack();
    }

    // There is time to think again.
    void Pick(const SportsPlayer& prospect, bool isSure) {
        // The click goes straight to the middle of the button and the clock moves on by 1000, so
        // the call is still open when the picture is taken. After that, Settle lets it go through,
        // or UndoButton takes it back.
        QQuickItem* button = Find("PickButton" + prospect.Id);
        QTest::mouseClick(window, Qt::LeftButton, {}, button->mapToScene(button->boundingRect().center()).toPoint());
        Advance(1000), Render();
        SavePicture("ScoutingProspectCalled");
        EXPECT_TRUE(Shows(prospect.Name + " is called. Take it back"));
        if (isSure) Settle();
        else Tap("UndoButton");
    }

    ScoutingEngine& engine = ScoutingEngine::GetInstance();
    // Founded while the fixture is constructed, so a test body finds the league ready without
    // asking for it.
    std::shared_ptr<SoccerSeason> season = FoundLeague();
};

TEST_F(ScoutingScreensTest, EachYearOneOfTheFindsJoinsTheYouthTeam) {
    // Asks the engine at each call, so the same lambda gives the right number after a restart too.
    const auto countReports = [&] { return engine.GetListScoutingReports().size(); };
    for (int year = 1; year <= 2 && !HasFailure(); ++year) {
        Start();
        PlayTo([&] { return !season->IsOffseason && !season->IsPreseason && season->CurrentDay >= 20; });
        Decide("DecisionButton0");
        EXPECT_EQ(countReports(), 1);
        // This answer adds no report at once, so the count stays at 1. It has reached 2 by the
        // offseason, and the last decision makes it 3.
        Decide("DecisionButton2");
        EXPECT_EQ(countReports(), 1);
        RestartProgram();
        Start();
        engine.ScoutingMetadata.ProspectProbability = 100;              // somebody still waits when the league ends
        PlayTo([&] { return season->IsOffseason; });
        EXPECT_EQ(countReports(), 2);
        Decide("DecisionButton0");
        EXPECT_EQ(countReports(), 3);

        PlayTo([&] { return season->IsPreseason; });
        Tap("Pick a prospect");
        // A copy, so the places 1 and 2 still mean the same prospects after the first call has
        // been made and undone.
        const auto reports = engine.GetListScoutingReports();
        const QString chosenId = reports[1].PlayerId;
        Pick(*engine.GetProspectById(reports[2].PlayerId), false);
        // An undone call uses nothing up: it is still the day to pick, and another prospect can be
        // called.
        EXPECT_TRUE(season->IsInternationalPickDay());
        Pick(*engine.GetProspectById(chosenId), true);
        SavePicture("ScoutingArrival");
        Tap("WelcomeButton");
        EXPECT_TRUE(Shows("Play match"));

        RestartProgram();
        // Read after a restart, so the pick must have been saved. With no reports left and no
        // scout busy, the second year can expect the same counts again.
        EXPECT_TRUE(DataContainer::Instance().GetMinorTeam()->GetPlayerById(chosenId));
        EXPECT_EQ(countReports(), 0);
        EXPECT_TRUE(std::ranges::none_of(engine.GetListScouts(), &Scout::IsBusy));
    }
}

TEST_F(ScoutingScreensTest, AnExperiencedScoutLearnsAndMayBeMoreDemanding) {
    season->CurrentDay = 20;
    // This reference is used up to the restart; after it the list is fetched again.
    Scout& scout = engine.GetListScouts()[3];
    // One find short: with 4 scouted players there is no training button, and with the 5 set below
    // it appears.
    scout.Level = 2, scout.ScoutedPlayers = 4, scout.DraftedPlayers = 1;
    season->ListTeams[0]->TrainingPoints = 5000;
    Open("Scouting/Scouting");
    Tap("The best");
    EXPECT_TRUE(Shows("To tell the best from the rest takes a scout of level 3"));
    EXPECT_EQ(scout.MinPlayerSkillLevel, Scout::LOW);

    Tap("Scout3");
    EXPECT_FALSE(Shows("TrainStaffButton"));
    GoBack();
    scout.ScoutedPlayers = 5;
    Tap("Scout3"), Tap("TrainStaffButton"), Tap("Train");
    EXPECT_EQ(scout.Level, 3);
    EXPECT_LT(season->ListTeams[0]->TrainingPoints, 5000);
    Tap("EditStaffButton");
    // One letter is too short for a name, so the scout keeps the one he had.
    Type("StaffNameInput", "X"), Tap("ValidateStaffButton");
    EXPECT_NE(scout.Name, "X");
    Type("StaffNameInput", "Adomako"), Type("StaffNicknameInput", "Night Bus"), Tap("ValidateStaffButton");
    EXPECT_TRUE(Shows("Adomako “Night Bus”"));
    GoBack();
    Tap("The best");
    RestartProgram();
    EXPECT_EQ(engine.GetListScouts()[0].MinPlayerSkillLevel, Scout::HIGH);
}

TEST_F(ScoutingScreensTest, ShowsEightProspects) {
    engine.ScoutingMetadata.ProspectProbability = 101;
    // Lets the engine make scouting days without any matches between them, and answers whoever
    // waits at once, so that he can be sent out again. It ends when eight reports have come
    // together.
    while (engine.GetListScoutingReports().size() < 8) {
        engine.GenerateScoutingDay(*season->ListTeams[0], DataContainer::Instance().GetPostmanEngine(), 20, 40);
        for (auto& scout : engine.GetListScouts())
            if (scout.IsWaitingADecision)
                engine.SetScoutingDecision(*season->ListTeams[0], scout, ScoutingReport::LOW, DataContainer::Instance().GetPostmanEngine());
    }
    // Prospects are picked in the preseason, so the page is opened as it looks then.
    season->IsPreseason = true;
    Open("Scouting/ScoutingProspects");
    SavePicture("ScoutingProspectsEight");
    Resize(1280, 800);
    SavePicture("ScoutingProspectsEight-desktop");
}
