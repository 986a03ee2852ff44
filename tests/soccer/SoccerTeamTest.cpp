/*
 * Checks how a club picks its line-up and how much money it has left for players. Most tests
 * change the roster, the injuries or the formation, call OrganizePositions and then read the line
 * and wing it gave each player. The order matters, because a change to a player doesn't move
 * anybody until that call. The last test leaves the pitch and follows payroll and team money
 * instead.
 */
#include "GameTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"

class SoccerTeamTest : public GameTest {
protected:
    SoccerTeamTest() : season(FoundLeague()), team(*season->ListTeams[1]) {}
    // Declared before team, because members are initialised in this order and the reference is
    // taken from the season. It also keeps the club alive.
    const std::shared_ptr<SoccerSeason> season;
    SoccerTeam& team;
};

TEST_F(SoccerTeamTest, FieldsElevenInEveryFormation) {
    // One row for each formation in enum order, with defenders, midfielders and attackers as
    // columns, hence the index position - 1. Every row adds up to 10, and the keeper makes eleven.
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

// A short line takes the best who are left; spare keepers only stand where nobody else would, and never in attack.
TEST_F(SoccerTeamTest, FillsLinesWithOthers) {
    using Player = SoccerPlayer;
    // Builds a club from pairs of line and rating, lines it up as 4-3-3 and returns a function
    // that tells where a player stands by his index. That function reads the club as it is now, so
    // check one squad before building the next.
    const auto squad = [&](std::initializer_list<std::pair<Player::PositionType, int>> players) {
        team.ListPlayers.clear();
        for (auto [position, rating] : players) {
            const auto player = team.ListPlayers.emplace_back(std::make_shared<Player>());
            player->Position = position;
            // The same number for every skill, so that no mix of skills favours one line over
            // another.
            player->ShootingRating = player->PassingRating = player->TechnicityRating = player->DefenseRating = player->GoalkeeperRating = rating;
        }
        team.CurrentFormation = SoccerTeam::Formation433;
        team.OrganizePositions();
        return [&](int player) { return std::pair(team.ListPlayers[player]->CurrentLineupPosition, team.ListPlayers[player]->CurrentLineupWing); };
    };
    // Two defenders for four places. They come first, the 50 before the 40, and then the best of
    // the others: the attacker with 70 and the midfielder with 60.
    const auto twoDefenders = squad({{Player::Goalkeeper, 50}, {Player::Defense, 40}, {Player::Defense, 50}, {Player::Middle, 60}, {Player::Middle, 50},
                                     {Player::Middle, 50}, {Player::Middle, 50}, {Player::Attack, 70}, {Player::Attack, 50}, {Player::Attack, 50},
                                     {Player::Attack, 50}, {Player::Attack, 50}});
    EXPECT_EQ(twoDefenders(2), std::pair(Player::Defense, Player::Left));
    EXPECT_EQ(twoDefenders(1), std::pair(Player::Defense, Player::CenterLeft));
    EXPECT_EQ(twoDefenders(7), std::pair(Player::Defense, Player::CenterRight));
    EXPECT_EQ(twoDefenders(3), std::pair(Player::Defense, Player::Right));

    // Exactly eleven players, so both spare keepers must play. The keeper with 60 is in goal, and
    // the better attacker fills the gap in midfield. The other keepers then join defence and
    // midfield as extra men, which leaves one attacker alone in front.
    const auto threeKeepers = squad({{Player::Goalkeeper, 50}, {Player::Goalkeeper, 60}, {Player::Goalkeeper, 40}, {Player::Defense, 50}, {Player::Defense, 50},
                                     {Player::Defense, 50}, {Player::Defense, 50}, {Player::Middle, 50}, {Player::Middle, 50}, {Player::Attack, 60},
                                     {Player::Attack, 50}});
    EXPECT_EQ(threeKeepers(1), std::pair(Player::Goalkeeper, Player::PureCenter));
    EXPECT_EQ(threeKeepers(9), std::pair(Player::Middle, Player::Right));
    EXPECT_EQ(threeKeepers(10), std::pair(Player::Attack, Player::Left));
    EXPECT_EQ(threeKeepers(0), std::pair(Player::Defense, Player::PureCenter));
    EXPECT_EQ(threeKeepers(2), std::pair(Player::Middle, Player::CenterLeft));
}

TEST_F(SoccerTeamTest, WhoIsHurtMakesRoomForTheHealthy) {
    // A first line-up is needed to know who the keeper is before he gets hurt.
    team.OrganizePositions();
    auto* keeper = team.GetPlayingGoalie();
    keeper->InjuryDays = 45;
    team.OrganizePositions();
    EXPECT_NE(team.GetPlayingGoalie(), keeper);
    // It has to be another real keeper, not an outfield player standing in goal.
    EXPECT_TRUE(team.GetPlayingGoalie()->IsGoalie());

    // Even two days are enough to lose the place while healthy players of other lines are left, so
    // the attack must be filled from those.
    for (auto& player : team.ListPlayers)
        if (player->Position == SoccerPlayer::Attack) player->InjuryDays = 2;
    team.OrganizePositions();
    EXPECT_EQ(team.CountPlayingPlayers(), 11);
    for (auto& player : team.GetListPlayingPlayers()) EXPECT_FALSE(player->IsInjured()) << "somebody from another line can play there";
}

TEST_F(SoccerTeamTest, WhereOnlyOneCanMakeRoomItIsWhoIsWorthLeastToday) {
    team.CurrentFormation = SoccerTeam::Formation433;
    team.ListPlayers.clear();
    // Twelve players for eleven places, and all as good as each other: only one can sit out. The
    // fourth midfielder can cover one of the two injured attackers, who are at indices 9 and 10,
    // but not both.
    for (auto [line, count] : {std::pair(SoccerPlayer::Goalkeeper, 1), std::pair(SoccerPlayer::Defense, 4), std::pair(SoccerPlayer::Middle, 4), std::pair(SoccerPlayer::Attack, 3)})
        for (int i = 0; i < count; ++i) {
            const auto player = team.ListPlayers.emplace_back(std::make_shared<SoccerPlayer>());
            player->Position = line;
            player->ShootingRating = player->PassingRating = player->TechnicityRating = player->DefenseRating = player->GoalkeeperRating = 60;
        }
    auto &bruised = *team.ListPlayers[9], &broken = *team.ListPlayers[10];
    bruised.InjuryDays = 1, broken.InjuryDays = 45;
    team.OrganizePositions();
    EXPECT_TRUE(bruised.IsOnPitch());
    EXPECT_FALSE(broken.IsOnPitch());
}

TEST_F(SoccerTeamTest, WhomTheUserPlaysTakesThePlaceOfWhoIsWorthLeastToday) {
    const auto attackers = team.GetListPlayersAtPosition(SoccerPlayer::Attack);
    ASSERT_GE(attackers.size(), 4u);
    // Rating and days of injury. The 80 with seven days left is worth less today than a healthy
    // 70, so he is the one to go when the user's player with only 50 has to be on the pitch.
    constexpr std::pair<int, int> RATINGS_AND_INJURIES[] = {{50, 0}, {80, 7}, {70, 0}, {70, 0}};
    for (std::size_t i = 0; i < attackers.size(); ++i) {
        auto& player = *attackers[i];
        const auto [rating, days] = i < 4 ? RATINGS_AND_INJURIES[i] : std::pair(50, 45);
        player.ShootingRating = player.PassingRating = player.TechnicityRating = player.DefenseRating = rating;
        player.InjuryDays = days;
    }
    attackers[0]->IsMyFranchisePlayer = true;
    team.OrganizePositions();
    for (int i = 0; i < 4; ++i) EXPECT_EQ(attackers[i]->IsOnPitch(), i != 1) << i;
}

TEST_F(SoccerTeamTest, PlaysOnWithWhoeverIsLeft) {
    // Keeps the first seven. With too few players for the formation all of them play, and one
    // still stands in goal.
    team.ListPlayers.resize(7);
    team.OrganizePositions();
    EXPECT_EQ(team.CountPlayingPlayers(), 7);
    EXPECT_TRUE(team.GetPlayingGoalie());
    // An empty club must get through OrganizePositions as well, and then has a null keeper.
    team.ListPlayers.clear();
    team.OrganizePositions();
    EXPECT_FALSE(team.GetPlayingGoalie());
}

TEST_F(SoccerTeamTest, MoneyForNewPlayersIsWhatThePayrollLeaves) {
    const double payroll = team.currentPayroll();
    ASSERT_GT(payroll, 0);
    // Whatever the payroll is, this leaves 12: with 100 in salaries the club has 112.
    team.SetTeamMoney(payroll + 12);
    EXPECT_DOUBLE_EQ(team.moneyForFreeAgents(), 12);
    const auto& player = team.ListPlayers[0];
    // Read before the release, since the reference to the first player can't be relied on once the
    // list changes. For the same reason ReleasePlayer gets a copy. A salary of 3 then leaves 15.
    const double salary = player->ContractFormatted();
    team.ReleasePlayer(SoccerPlayer(*player));
    EXPECT_DOUBLE_EQ(team.moneyForFreeAgents(), 12 + salary);
}
