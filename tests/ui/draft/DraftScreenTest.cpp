/*
 * Follows the soccer draft through its pages: the favourites, the day itself with a traded pick,
 * the scouts and the friendships that help. Each test has a league of its own, which PlayUntil
 * brings quickly to the date it needs; OpenHub must follow, as those days pass without the
 * screens. Restart() also fetches season again, without which Club() would go on answering from
 * the league before the restart.
 */
#include "CommonDraftEngine.h"
#include "DraftClass.h"
#include "DraftScouts.h"
#include "DraftingSoccer.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ScoutingEngine.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "UniversityEngine.h"
#include "VoEngine.h"

#include <map>

class DraftScreenTest : public ScreenTest {
protected:
    void PlayUntil(int day) {
        while (season->CurrentDay < day) VoEngine::FinishGameDay(*season, true);
    }
    void Restart() {
        RestartProgram();
        season = SoccerDataContainer::Instance().GetSeason();
        OpenHub();
    }
    void OpenHub() {
        Open("NextGame");
        // Something that can be skipped may lie before the hub, and a tap meant for the hub would
        // miss.
        if (Shows("Skip")) Tap("Skip");
    }
    std::shared_ptr<DraftClass> Class() { return DataContainer::Instance().GetDraftClass(); }
    const std::shared_ptr<SoccerTeam>& Club() { return season->ListTeams[0]; }
    void HireScouts() {
        auto& engine = ScoutingEngine::GetInstance();
        engine.FillPoolOfDraftScouts();
        for (const auto job : DraftScouts::JOBS) engine.GetDraftScouts().Recruit(engine.GetDraftScouts().ListAvailableScouts[0], job);
        engine.SaveDraftScouts();
    }

    // Stands above season, so it exists before the league is founded and lasts until the test is
    // over. Its rules can be changed in between.
    DraftingSoccer sport;
    std::shared_ptr<SoccerSeason> season = FoundLeague();
};

TEST_F(DraftScreenTest, FromTheFirstFavouriteToTheLastPick) {
    // The friendships have to be there before the prospects' day, or there would be nothing to
    // tell when it comes.
    for (auto& university : UniversityEngine::GetInstance().GetListUniversities() | std::views::take(8)) university.SetFriendship(3);
    PlayUntil(DraftingSoccer::PROSPECTS_DAY);
    OpenHub();
    Open("Clubhouse");
    Tap("Draft");
    ASSERT_EQ(CurrentName(), "DraftScreen");
    const auto hinted = Class()->listRevealedPlayers;
    EXPECT_FALSE(hinted.empty()) << "friends tell of their best";
    for (const int row : {0, 5, 9}) Tap(Row("Prospects", row));
    EXPECT_EQ(Class()->listFavoritePlayers.size(), 3u);
    SavePicture("DraftScouting");

    PlayUntil(DraftingSoccer::DRAFT_DAY);
    HireScouts();
    season->ListTeams[7]->GivePick(0, Club()->Id);
    Club()->DraftOrder = 99;                                // his own turn is each round's last
    // Revealing a prospect costs 500 of these, which leaves the 200 expected below.
    Club()->TrainingPoints = 700;
    OpenHub();
    Tap("PlayButton");
    SavePicture("DraftDay");
    Tap("StartDraftButton");
    ASSERT_TRUE(Shows("It's your turn: choose a prospect"));

    // The first tap narrows the list to the favourites, the second brings back the whole of it, in
    // which rows from 40 on are needed.
    Tap("Marked");
    Tap("Marked");
    int hidden = 0;
    const auto players = [this] { return Class()->GetListPlayers(); };
    while (Class()->IsRevealed(*players()[hidden])) ++hidden;
    // A look at a university in the middle of his turn: going back has to lead to the draft again.
    Open("Clubhouse/University", UniversityArgs{players()[hidden]->UniversityId});
    GoBack();
    // Which row is still hidden depends on the scouts, so pages are opened one after another until
    // one has something to reveal.
    for (int row = 40; row < 60 && !Shows("RevealButton"); ++row) {
        if (Shows("DraftPlayerButton")) GoBack();           // the page of somebody who is known
        Tap(Row("Prospects", row));
    }
    SavePicture("DraftHidden");
    Tap("RevealButton");
    EXPECT_EQ(Club()->TrainingPoints, 200);
    SavePicture("DraftRevealed");
    Tap("DraftPlayerButton");

    // The traded one comes too; then a new start of the program in the middle of round two.
    Tap(Row("Prospects", 0));
    Tap("DraftPlayerButton");
    // His pick in round one and the traded one are made; the others have chosen since, and it is
    // round two.
    EXPECT_EQ(Class()->ListPicks.back().Round, 2);
    const std::size_t picks = Class()->ListPicks.size();
    Restart();
    // Fewer would mean that picks were lost, more that the draft went on by itself during the
    // start.
    ASSERT_EQ(Class()->ListPicks.size(), picks);
    Tap("PlayButton");
    Tap("Go on with the draft");
    ASSERT_TRUE(Shows("It's your turn: choose a prospect"));
    Tap("MenuButton");
    Tap("AutoPickButton");
    EXPECT_EQ(CurrentName(), "NextGameScreen");

    std::map<QString, int> drafted;
    std::map<QString, int> places;
    for (auto& team : season->ListTeams)
        for (auto& player : team->ListPlayers) {
            // Counts each id over all squads, so a player who stands in two of them, or twice in
            // one, comes to 2 and fails.
            EXPECT_EQ(++places[player->Id], 1);
            if (player->DraftRound > 0) ++drafted[team->Id];
        }
    // Two rounds give each club two players. ListTeams[7] gave one pick away and has 1, the coach
    // got it and has 3.
    for (auto& team : season->ListTeams) EXPECT_EQ(drafted[team->Id], team == Club() ? 3 : team == season->ListTeams[7] ? 1 : 2);
    EXPECT_TRUE(season->HasDraftedPlayers);
}

TEST_F(DraftScreenTest, NobodyChoosesWhileHeIsAway) {
    // Last in the round, so the ten visits see only the picks of others and don't stop at his own
    // turn.
    Club()->DraftOrder = 99;
    PlayUntil(DraftingSoccer::DRAFT_DAY);
    OpenHub();
    for (std::size_t visit = 1; visit <= 10; ++visit) {
        Tap("PlayButton");
        // Touch instead of Tap, which would let the others choose up to his turn. Eight steps of
        // 50 are enough for one pick; any made after GoBack would show in the next count.
        Touch("StartDraftButton");
        for (int i = 0; i < 8; ++i) Advance(50);
        GoBack();
        EXPECT_EQ(Class()->ListPicks.size(), visit) << "one a visit";
    }
}

TEST_F(DraftScreenTest, ScoutsAreHiredSwapJobsAndAreLetGo) {
    Club()->TrainingPoints = 50'000;
    Open("Scouting/DraftScouts");
    for (int job = 0; job < 2; ++job) {
        // Each place on the staff has a ScoutButton, so the search is kept within the one for this
        // job.
        Tap("ScoutButton", Find("Scout" + QString::number(job)));
        Tap("RecruitButton", Find("Candidate0"));
        Tap("Hire");
    }
    auto& staff = ScoutingEngine::GetInstance().GetDraftScouts();
    ASSERT_TRUE(staff.LeaderScout && staff.PitchingScout && !staff.BattingScout);
    EXPECT_EQ(staff.ListAvailableScouts.size(), 5u);
    const QString leader = staff.LeaderScout->Id;
    staff.LeaderScout->Name = staff.PitchingScout->Name;            // who is called the same is somebody else
    staff.LeaderScout->ScoutedPlayers = 100;

    Tap("ScoutButton", Find("Scout0"));
    Tap("TrainStaffButton");
    Tap("Train");
    EXPECT_EQ(staff.LeaderScout->Level, 2);
    Tap("SwitchButton");
    // Both scouts bear this name now, so the jobs can only be swapped rightly by id; the next line
    // looks for the former leader's.
    Tap(staff.PitchingScout->Name + ", Judges defenders");
    EXPECT_EQ(staff.PitchingScout->Id, leader);
    // The second place is now held by the former leader, and letting him go must empty it and not
    // the first.
    Tap("ScoutButton", Find("Scout1"));
    Tap("FireButton");
    SavePicture("DraftScoutFired");
    Tap("Let go");
    EXPECT_FALSE(staff.PitchingScout);
    EXPECT_TRUE(Shows("Nobody yet"));
}

TEST_F(DraftScreenTest, AFriendlyCoachTellsWhatHeTeaches) {
    auto& university = UniversityEngine::GetInstance().GetListUniversities()[3];
    const auto player = DataContainer::Instance().GetPlayer();
    player->FriendshipPoints = 3;
    Open("Clubhouse/UniversitiesList");
    Tap("University3");
    EXPECT_TRUE(Shows("A friend would tell you"));
    // Two evenings use up all 3 points and bring the friendship to 2, so the third attempt below
    // has nothing to pay with.
    for (int evening = 0; evening < 2; ++evening) Tap("FriendshipButton"), Tap("ValidateFriendshipButton");
    EXPECT_EQ(university.Friendship(), 2);
    EXPECT_EQ(player->FriendshipPoints, 0);
    EXPECT_FALSE(Shows("A friend would tell you"));
    Tap("FriendshipButton");
    Tap("ValidateFriendshipButton");
    EXPECT_EQ(university.Friendship(), 2) << "an evening needs points";
    GoBack();

    Tap("EditButton");
    // A single letter isn't taken as a name, yet the motto typed along with it is kept.
    Type("UniversityNameInput", "Q");
    Type("UniversityMottoInput", "Get up");
    Tap("ValidateEditionButton");
    EXPECT_TRUE(university.OverrideName.isEmpty());
    EXPECT_EQ(university.OverrideMotto, "Get up");
}

TEST_F(DraftScreenTest, TheClubhouseHasNoDoorToItInASportWithoutDraft) {
    Open("Clubhouse");
    EXPECT_TRUE(Shows("Draft"));
    // The page is opened again after the change, since the one already there was built with the
    // draft.
    sport.rules.DraftDay = LeagueRules::NEVER;
    Open("Clubhouse");
    EXPECT_FALSE(Shows("Draft"));
}
