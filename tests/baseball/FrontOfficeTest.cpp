/*
 * Hires two coaches, trains one and lets three seasons pass, then checks who is still there, what
 * he has gathered and what was written about the one who left. The staff is saved before the
 * seasons and read again after them, and a change of club empties it at the end.
 */
#include "BaseballTest.h"
#include "FrontOfficeEngine.h"
#include "IPostmanEngine.h"

class FrontOfficeTest : public BaseballTest {};

// They win and lose with the club and grow old. Whoever leaves is replaced by the user, or by nobody.
TEST_F(FrontOfficeTest, HasCoachesForYears) {
    const auto season = FoundBaseballLeague();
    auto& office = FrontOfficeEngine::GetInstance();
    auto& container = DataContainer::Instance();
    const auto club = season->GetTeamById(container.getPlayerTeamId());
    const auto& names = container.GetListLastNames();
    EXPECT_TRUE(office.GetCoaches().HasMissingCoach());
    const auto candidates = office.GetListAvailableCoaches(names, false);
    ASSERT_EQ(candidates.size(), 12u);
    auto& staff = office.GetCoaches();
    // Giving a coach a job takes him off the market, so two appointments turn 12 candidates into
    // 10.
    staff.SetCoachAtJob(candidates[0].Id, BaseballCoaches::LEADER);
    staff.SetCoachAtJob(candidates[1].Id, BaseballCoaches::DEFENSE);
    EXPECT_EQ(staff.ListAvailableCoaches.size(), 10u);
    EXPECT_EQ(staff.GetCoachJob(candidates[1].Id), BaseballCoaches::DEFENSE);
    EXPECT_EQ(staff.GetTotalSkill(50), 50 + candidates[0].CoachingBonus);
    // The ages decide the outcome: in three years the leader goes from 40 to 43, far from 80,
    // while the other passes his retirement age of 68.
    staff.LeaderCoach->Age = 40, staff.LeaderCoach->RetirementAge = 80;
    staff.DefenseCoach->Age = 66, staff.DefenseCoach->RetirementAge = 68;
    office.SaveCoaches();

    // Training takes 600 of the 700 points, and the 100 left don't pay for a second time.
    club->TrainingPoints = 700;
    EXPECT_TRUE(office.TrainCoach(*club, *staff.LeaderCoach));
    EXPECT_EQ(club->TrainingPoints, 100);
    EXPECT_FALSE(office.TrainCoach(*club, *staff.LeaderCoach));

    for (int year = 0; year < 3; ++year) {
        while (!season->IsSeasonComplete()) VoEngine::FinishGameDay(*season, false);
        VoEngine::StartNextSeason(*season, *club);
        VoEngine::EndOffseason(*season);
    }
    office.RestartGame();
    const auto& after = office.GetCoaches();
    ASSERT_TRUE(after.LeaderCoach);
    EXPECT_EQ(after.LeaderCoach->Age, 43);
    EXPECT_EQ(after.LeaderCoach->Level, 2);
    // At least 82 decisions a season, 246 in three; more are allowed.
    EXPECT_GE(after.LeaderCoach->Wins + after.LeaderCoach->Loses, 3 * 82);
    EXPECT_FALSE(after.DefenseCoach);
    EXPECT_EQ(after.ListAvailableCoaches.size(), 12u);
    const auto& letters = container.GetPostmanEngine().GetListAllMessages();
    EXPECT_TRUE(std::ranges::any_of(letters, [&](auto& letter) { return letter.body.contains(candidates[1].Name); })) << "a farewell";

    office.ChangeTeamInCareerMode();
    EXPECT_FALSE(office.GetCoaches().LeaderCoach);
    EXPECT_TRUE(office.GetCoaches().ListAvailableCoaches.empty());
}
