/*
 * Takes a baseball coach through a job at a university: the letter, a first budget, a later year
 * with buildings and policies, and the end of it, by his own goodbye or by dismissal. The tests
 * write wins, points or reputation straight into the club and the engine's data, open the page and
 * tap. What came of it is read from the same engine.
 */
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "Season.h"
#include "SportsTeam.h"
#include "UniversityEngine.h"

class UniversityScreenTest : public ScreenTest {
protected:
    static UniversityEngine& Engine() { return UniversityEngine::GetInstance(); }
    void RankUniversities() { Engine().GenerateUniversitiesRanking(*club, {"Odric"}, DataContainer::Instance().GetPostmanEngine()); }

    // Members are made in the order of their declaration, and club is looked up in season, so
    // season has to stay above it.
    std::shared_ptr<Season> season = FoundLeague(GameType::Baseball);
    std::shared_ptr<SportsTeam> club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
};

TEST_F(UniversityScreenTest, FromTheLetterToTheWayOut) {
    // The wins must be there before RankUniversities(), which is handed the club and after which
    // the letter lies in the inbox.
    club->OverallWins = 100;
    const int weakest = Engine().GetRankedListUniversities().back()->Id;
    Open("Clubhouse/University", UniversityArgs{weakest});
    EXPECT_FALSE(Shows("AcceptButton")) << "nobody has asked";
    RankUniversities();
    Open("Inbox/Inbox");
    Tap(DataContainer::Instance().GetPostmanEngine().GetListAllMessages().back().subject);
    SavePicture("UniversityLetter");
    Tap("To the university");
    SavePicture("UniversityOffer");
    Tap("AcceptButton");
    ASSERT_TRUE(Engine().IsManagingUniversity());
    auto& mine = *Engine().GetMyUniversityData();

    Tap("MoreButton", Find("Purpose0"));
    Tap("MoreButton", Find("Purpose3"));
    // The third tap comes when Purpose0 and Purpose3 have taken both points; it has to leave the
    // count at 0.
    Tap("MoreButton", Find("Purpose1"));
    EXPECT_TRUE(Shows("0 left")) << "there was no third point";
    SavePicture("UniversityFirstBudget");
    Tap("DecideButton");
    EXPECT_EQ(mine.BudgetMarketing, 1);
    EXPECT_EQ(mine.BudgetHiring, 0);
    EXPECT_FALSE(Shows("DecideButton")) << "once a year";

    // Some years later.
    for (const int drafted : {3, 6, 7}) {
        // Set before each ranking, so that 3, 6 and 7 go into three rankings one after the other.
        Engine().GetMyUniversity()->DraftedPlayers = drafted;
        RankUniversities();
    }
    // Given after the last ranking, so that it can't change them, and before the page is opened,
    // which is to offer what they buy.
    mine.CollegePoints = 7, mine.FacilityPoints = 4;
    Open("Clubhouse/University", UniversityArgs{weakest});
    // The ids of the offers are also the names of their buttons, hence the question to the engine
    // before the taps.
    const auto [policies, buildings] = Engine().GetMyUniversityOffers();
    Tap(buildings[0]->Id);
    Tap(policies[0]->Id);
    SavePicture("UniversityChoice");
    Resize(1280, 800);
    SavePicture("UniversityChoiceDesktop");
    Resize(412, 892);
    // Points are still left, so this first tap only brings up a question; the decision falls with
    // the second.
    Tap("DecideButton");
    SavePicture("UniversityUnspent");
    Tap("Decide anyway");
    EXPECT_EQ(mine.ListBuiltFacilities, std::vector{buildings[0]->Id});
    EXPECT_EQ(mine.ListEnactedPolicies, std::vector{policies[0]->Id});
    Resize(412, 1300);
    SavePicture("UniversityResult");
    Resize(412, 892);
    Tap("The place");
    SavePicture("UniversityPlace");
    Tap("LeaveButton");
    Tap("Say goodbye");
    EXPECT_FALSE(Engine().IsManagingUniversity());
    EXPECT_FALSE(Shows("LeaveButton"));
}

TEST_F(UniversityScreenTest, ABadNameCostsTheJob) {
    Engine().CoachTakesOwnership(*club, 3, DataContainer::Instance().GetPersonaEngine());
    Engine().GetMyUniversityData()->Reputation = 1;
    // More than a full hundred, so the dismissal doesn't hang on a lucky draw. It has to be set
    // before the decision is made.
    Engine().UniversityMetadatas.ProbabilityToBeFired = 101;
    Open("Clubhouse/University", UniversityArgs{3});
    SavePicture("UniversityInDanger");
    Tap("DecideButton"), Tap("Decide anyway");
    SavePicture("UniversityDismissed");
    EXPECT_FALSE(Shows("The place"));
    EXPECT_FALSE(Engine().IsManagingUniversity());
}
