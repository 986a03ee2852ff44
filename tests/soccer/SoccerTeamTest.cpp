#include "GameTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"

class SoccerTeamTest : public GameTest {
protected:
    SoccerTeamTest() : season(FoundLeague()), team(*season->ListTeams[1]) {}
    const std::shared_ptr<SoccerSeason> season;
    SoccerTeam& team;
};

TEST_F(SoccerTeamTest, FieldsElevenInEveryFormation) {
    constexpr int LINES[][3] = {{4, 3, 3}, {4, 2, 4}, {3, 4, 3}, {4, 4, 2}, {4, 5, 1}, {3, 5, 2}};
    for (int formation = SoccerTeam::Formation433; formation <= SoccerTeam::Formation352; ++formation) {
        SCOPED_TRACE(formation);
        team.CurrentFormation = SoccerTeam::FormationPattern(formation);
        team.OrganizePositions();
        EXPECT_EQ(team.CountPlayingPlayers(), 11);
        EXPECT_EQ(team.GetListPlayingPlayersAtPosition(SoccerPlayer::Goalkeeper).size(), 1u);
        for (auto position : {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack})
            EXPECT_EQ(int(team.GetListPlayingPlayersAtPosition(position).size()), LINES[formation][position - 1]) << position;
        QSet<int> places;
        for (auto& player : team.GetListPlayingPlayers()) places.insert(player->CurrentLineupPosition * 10 + player->CurrentLineupWing);
        EXPECT_EQ(places.size(), 11) << "two stand in one place";
    }
}

TEST_F(SoccerTeamTest, PlaysOnWithWhoeverIsLeft) {
    team.ListPlayers.resize(7);
    team.OrganizePositions();
    EXPECT_EQ(team.CountPlayingPlayers(), 7);
    EXPECT_TRUE(team.GetPlayingGoalie());
    team.ListPlayers.clear();
    team.OrganizePositions();
    EXPECT_FALSE(team.GetPlayingGoalie());
}

TEST_F(SoccerTeamTest, MoneyForNewPlayersIsWhatThePayrollLeaves) {
    const double payroll = team.currentPayroll();
    ASSERT_GT(payroll, 0);
    team.SetTeamMoney(payroll + 12);
    EXPECT_DOUBLE_EQ(team.GetMoneyForFreeAgents(), 12);
    const auto& player = team.ListPlayers[0];
    const double salary = player->ContractFormatted();
    team.ReleasePlayer(SoccerPlayer(*player));
    EXPECT_DOUBLE_EQ(team.GetMoneyForFreeAgents(), 12 + salary);
}
