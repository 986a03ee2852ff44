/*
 * Follows the scouts from the day one of them notices a prospect to the day the club makes its
 * pick. A scout with a prospect waits for a decision; the accuracy chosen settles how many more
 * days he stays before his report is in and he is free again. The helpers let days pass on the
 * shared engine and force a find when a test needs one. On pick day the chosen prospect moves to
 * the minor team, and the reports and the scouts' current work are cleared.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "IPostmanEngine.h"
#include "PostmanMessage.h"
#include "ScoutingEngine.h"
#include "SharedList.h"
#include "SoccerMinorTeam.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"

class ScoutingEngineTest : public GameTest {
protected:
    // Length of the season as the engine is told. The usual day 20 leaves time enough for a new
    // prospect.
    static constexpr int DAYS = 40;

    void PassDay(int day = 20) { engine.GenerateScoutingDay(*club, postman(), day, DAYS); }
    Scout& WaitingScout() {
        // A chance above 100 makes the find certain, so that one day is enough: the result of
        // find_if is dereferenced without a look at the end. Back at 0, the other scouts shouldn't
        // begin with somebody new while a test counts days.
        engine.ScoutingMetadata.ProspectProbability = 101;
        if (!engine.IsAnyScoutWaiting()) PassDay();
        engine.ScoutingMetadata.ProspectProbability = 0;
        return *std::ranges::find_if(engine.GetListScouts(), &Scout::IsWaitingADecision);
    }
    void Decide(Scout& scout, ScoutingEngine::Accuracy accuracy) { engine.SetScoutingDecision(*club, scout, accuracy, postman()); }
    IPostmanEngine& postman() { return DataContainer::Instance().GetPostmanEngine(); }

    ScoutingEngine& engine = ScoutingEngine::GetInstance();
    std::shared_ptr<SoccerSeason> season = FoundLeague();
    std::shared_ptr<SoccerTeam> club = season->ListTeams[0];
};

TEST_F(ScoutingEngineTest, ALongerStayMakesASurerReport) {
    // The days are those after the decision: a quick report is there at once, a medium one after
    // one day, a high one after three.
    const struct { ScoutingEngine::Accuracy decision; int days; } CASES[] = {{ScoutingReport::LOW, 0}, {ScoutingReport::MEDIUM, 1}, {ScoutingReport::HIGH, 3}};
    for (auto& [decision, days] : CASES) {
        Scout& scout = WaitingScout();
        // Copied, because scout refers to the engine's own object, which changes as the days go
        // by.
        const QString prospectId = scout.ScoutedPlayerId;
        const int firstImpression = scout.ScoutedPlayerBaseRating, before = scout.ScoutedPlayers;
        // A day of waiting is counted but shortens nothing: for HIGH the scout waits one day and
        // still needs three more after the decision.
        PassDay();
        EXPECT_EQ(scout.ScoutedPlayerDaysSpent, 1) << "he waits for as long as it takes";
        Decide(scout, decision);
        for (int day = 0; day < days; ++day) {
            EXPECT_EQ(scout.ScoutedPlayerId, prospectId);
            PassDay();
        }
        EXPECT_FALSE(scout.IsBusy());
        EXPECT_EQ(scout.ScoutedPlayers, before + 1);
        const ScoutingReport& report = engine.GetListScoutingReports().back();
        EXPECT_EQ(report.PlayerId, prospectId);
        EXPECT_EQ(report.AccuracyLevel, decision);
        // The quick report repeats the first impression, but not above 80: 72 stays 72, and 86
        // becomes 80.
        EXPECT_TRUE(decision != ScoutingReport::LOW || report.Rating == std::min(firstImpression, 80));
        EXPECT_FALSE(report.ReportText.contains('{') || report.ReportText.contains("HER")) << qPrintable(report.ReportText);
    }
}

TEST_F(ScoutingEngineTest, ExperienceAndPatienceComeCloserToTheTruth) {
    const SoccerPlayer& player = *club->ListPlayers[0];
    // The largest of 400 errors, as a percentage of the true draft rating, comes close to the edge
    // of the range from which the engine draws. The integer division cuts off: an error of 20 at a
    // rating of 41 gives 48. The scout is a local one, so those of the engine stay as they are.
    const auto farthest = [&](int level, ScoutingEngine::Accuracy accuracy) {
        Scout scout;
        scout.Level = level;
        int error = 0;
        for (int i = 0; i < 400; ++i) error = std::max(error, std::abs(engine.GetProspectRating(scout, player, accuracy) - player.GetDraftRating()));
        return 100 * error / player.GetDraftRating();
    };
    // Level and accuracy both narrow the range: a beginner's quick look may be wrong by half, a
    // quick look at level 5 by 30 percent, and a beginner's medium one by a quarter.
    EXPECT_NEAR(farthest(1, ScoutingReport::LOW), 50, 3);
    EXPECT_NEAR(farthest(5, ScoutingReport::LOW), 30, 3);
    EXPECT_NEAR(farthest(1, ScoutingReport::MEDIUM), 25, 3);
    EXPECT_LE(farthest(3, ScoutingReport::HIGH), 2);
}

TEST_F(ScoutingEngineTest, TellsOnlyOfThoseWhoAreWanted) {
    engine.ScoutingMetadata.ProspectProbability = 101;
    // Day 37 of 40: even a certain find is not begun any more.
    PassDay(DAYS - 3);
    EXPECT_FALSE(engine.IsAnyScoutWaiting()) << "it is too late to begin with somebody new";
    // A day may now pass without anybody good enough, so days are passed until a scout has found
    // somebody. Scouts with nothing to do are left out of the check below.
    engine.SetMinSkillLevel(Scout::HIGH);
    while (!engine.IsAnyScoutWaiting()) PassDay();
    for (auto& scout : engine.GetListScouts()) EXPECT_TRUE(!scout.IsBusy() || scout.ScoutedPlayerBaseRating >= 45);
}

TEST_F(ScoutingEngineTest, ProspectsAreYoungPeopleOfTheirContinentWhoCanStillGrow) {
    const auto women = std::make_shared<SoccerSeasonConfig>();
    women->IsWomenLeague = true;
    // The helpers work with club, so it has to be replaced together with the season.
    season = FoundLeague(women);
    club = season->ListTeams[0];
    const Scout& scout = WaitingScout();
    const auto prospect = std::dynamic_pointer_cast<SoccerPlayer>(engine.GetProspectById(scout.ScoutedPlayerId));
    ASSERT_TRUE(prospect);
    // The scout's continent id is the index into this list. Name and city must both come from the
    // same entry.
    const Continent& continent = engine.ScoutingMetadata.ListContinents[scout.CurrentContinentId];
    EXPECT_TRUE(std::ranges::count(continent.ListNames, prospect->Name) && std::ranges::count(continent.ListCities, prospect->OriginCity));
    EXPECT_TRUE(prospect->IsFemale());
    EXPECT_GT(prospect->GetPlayerRatingWithPotential(), prospect->GetPlayerRating());
}

TEST_F(ScoutingEngineTest, ThePickJoinsTheYouthTeamAndTheOthersAreForgotten) {
    Scout& scout = WaitingScout();
    // The ids are copied, as they are what the test goes by after the restarts.
    const QString pickId = scout.ScoutedPlayerId, scoutId = scout.Id;
    scout.ScoutedPlayers = 5;
    Decide(scout, ScoutingReport::LOW);
    EXPECT_TRUE(engine.IsAnyScoutWaiting()) << "others have seen somebody, too";
    RestartProgram();

    // Fetched again after the restart, and put into preseason before the question, since the pick
    // day depends on it. The sizes below are taken from this season, too.
    season = std::dynamic_pointer_cast<SoccerSeason>(DataContainer::Instance().GetSeason());
    season->IsPreseason = true;
    ASSERT_TRUE(season->IsInternationalPickDay());
    const std::size_t squad = season->ListTeams[1]->ListPlayers.size(), letters = postman().GetListAllMessages().size();
    engine.FinishPickDay(*season, *season->ListTeams[0], pickId, postman());
    EXPECT_EQ(postman().GetListAllMessages().size(), letters + 1) << "his scout can learn something new";
    RestartProgram();

    // Everything is read after a second restart, so the pick has to be saved and not just done.
    // The club at index 1 isn't the one that picked, and its larger squad shows that the others
    // were served as well.
    EXPECT_TRUE(DataContainer::Instance().GetMinorTeam()->GetPlayerById(pickId));
    EXPECT_FALSE(DataContainer::Instance().GetSeason()->IsInternationalPickDay());
    EXPECT_EQ(DataContainer::Instance().GetSeason()->GetListTeams()[1]->GetListAllPlayers().size(), squad + 1) << "every club finds somebody";
    EXPECT_TRUE(engine.GetListScoutingReports().empty());
    EXPECT_FALSE(engine.GetProspectById(pickId));
    for (auto& each : engine.GetListScouts()) {
        EXPECT_FALSE(each.IsBusy() || each.IsWaitingADecision);
        // The comparison gives 1 for the scout who found the pick and 0 for the others, so nobody
        // else gets the credit.
        EXPECT_EQ(each.DraftedPlayers, each.Id == scoutId);
    }
}

TEST_F(ScoutingEngineTest, ANewClubHasScoutsOfItsOwn) {
    const QString before = WaitingScout().Id;
    engine.ChangeTeamInCareerMode();
    RestartProgram();
    // One scout for each continent, and the id noted before the change must not be among them.
    EXPECT_EQ(engine.GetListScouts().size(), engine.ScoutingMetadata.ListContinents.size());
    EXPECT_EQ(std::ranges::count(engine.GetListScouts(), before, &Scout::Id), 0);
    EXPECT_FALSE(engine.IsAnyScoutWaiting());
}
