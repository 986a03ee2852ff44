/*
 * Founds a university team from a scenario and checks which doors its clubhouse has and how a
 * freshman is offered a scholarship. SetUp goes the whole way through the creation form, so both
 * tests begin with a college season already running. The summer test finishes that season with the
 * engine first, because the season's end, the weeks after it and the freshmen follow one another.
 */
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "GameSaves.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SportsTeam.h"
#include "VoEngine.h"

// A university's life by tapping: from the scenario to a freshman's scholarship.
class CollegeScreensTest : public ScreenTest {
protected:
    void SetUp() override {
        GameSaves::AddNewSave();
        Open("CreateTeam");
        // The order is that of the form: sport, scenario, then city. The names are typed after
        // that and the whole is confirmed last.
        for (auto* step : {"Baseball", "ScenariosButton", "Nobody stays for ever", "Take it on", "Boston"}) Tap(step);
        Type("TeamNameInput", "Lanterns");
        Type("CoachNameInput", "Ann Ferrow");
        Tap("ValidateButton");
    }

    static Season& GetSeason() { return *DataContainer::Instance().GetSeason(); }
    static SportsTeam& GetTeam() { return *GetSeason().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
};

TEST_F(CollegeScreensTest, HaveDoorsForStudentsOnly) {
    EXPECT_EQ(CurrentName(), "NextGameScreen");
    EXPECT_TRUE(GetSeason().IsCollegeMode());
    SavePicture("CollegeHub");
    Tap("Clubhouse");
    SavePicture("CollegeClubhouse");
    for (auto* label : {"Affiliate", "Trades", "Draft", "Scouts abroad", "Hall of fame", "Ballpark", "Rivalry"}) EXPECT_FALSE(Shows(label)) << label;
    // Every door must lead away from the clubhouse, and GoBack() returns there so that the next
    // label can be found.
    for (auto* label : {"University", "Squad", "Freshmen", "Search", "Sports office", "Trophies"}) {
        Tap(label);
        EXPECT_NE(CurrentName(), "ClubhouseScreen") << label;
        GoBack();
    }
}

TEST_F(CollegeScreensTest, OfferScholarshipsInSummer) {
    while (!GetSeason().IsSeasonComplete()) VoEngine::FinishGameDay(GetSeason(), false);
    Open("EndSeason");
    SavePicture("CollegeSeasonEnd");
    Tap("NextSeasonButton");
    SavePicture("CollegeSummer");
    for (int week = 0; week < 3; ++week) Tap("AdvanceTimeButton");
    Tap("FreeAgentsButton");
    SavePicture("CollegeFreshmen");
    const auto freshmen = GetSeason().GetFreeAgentsTeam()->GetListAllPlayers();
    // Takes the first player aged exactly 18. The result is dereferenced at once, so the list must
    // contain one.
    const auto freshman = *std::ranges::find(freshmen, 18, &SportsPlayer::Age);
    Open("Lineup/ContractOffer", ContractOfferArgs{.PlayerId = freshman->Id, .IsFreeAgent = true});
    EXPECT_TRUE(Shows("4 years"));
    SavePicture("CollegeScholarship");
}
