/*
 * Checks what a football club does with its list of players and its plays: who stands on the
 * field, how the order at a position is kept, what the club lacks and what it learns from matches.
 * Clubs made by MakeClub come with a full squad, while the test of needs starts from an empty one
 * so that the numbers can be worked out. Line-ups are compared by position numbers, and the depth
 * chart by the very players in it.
 */
#include "FootballTest.h"

using FootballTeamTest = FootballTest;
using Man = FootballPlayer;

namespace {

// Keeps the order of the list, so a comparison checks both who is on the field and in which order
// the line-up is returned.
std::vector<int> PositionsOf(const FootballTeam::PlayerList& players) {
    std::vector<int> positions;
    for (auto& player : players) positions.push_back(player->playerPosition);
    return positions;
}

}

TEST_F(FootballTeamTest, ElevenMenStandOnEachSide) {
    const auto club = MakeClub("Ottawa");
    EXPECT_EQ(club->ListPlayers.size(), 34u);
    // The attack uses positions 0 to 7, with 4, 5 and 6 filled twice; the defence uses 8 to 12,
    // with 10 filled three times. Both make eleven.
    EXPECT_EQ(PositionsOf(club->GetListPlayersOnOffense()), (std::vector<int>{0, 1, 2, 3, 4, 4, 5, 5, 6, 6, 7}));
    EXPECT_EQ(PositionsOf(club->GetListPlayersOnDefense()), (std::vector<int>{8, 8, 9, 9, 10, 10, 10, 11, 11, 12, 12}));
    const auto receivers = club->GetListPlayersAtPosition(Man::WideReceiver);
    EXPECT_TRUE(std::ranges::is_sorted(receivers, std::greater(), [](auto& player) { return player->GetPlayerRating(); }));

    // A guard is missing: somebody else of the attack has to do it, and the club may not be left like that.
    const auto guards = club->GetListPlayersAtPosition(Man::Guard);
    // Two guards stand in the line-up, so the third may go but not the second as well. IsPlayable
    // just answers the question; the men are really removed below, and somebody from another
    // position has to bring the attack back to eleven.
    EXPECT_TRUE(club->IsPlayable({guards[2]}, {}));
    EXPECT_FALSE(club->IsPlayable({guards[2], guards[1]}, {}));
    for (auto& guard : {guards[1], guards[2]}) club->RemovePlayerById(guard->Id);
    EXPECT_EQ(club->GetListPlayersOnOffense().size(), 11u);
}

// What the coach has set stays as it is.
TEST_F(FootballTeamTest, TheDepthChartIsTheCoachsOwn) {
    const auto club = MakeClub("Ottawa");
    const auto receivers = club->GetListPlayersAtPosition(Man::WideReceiver);
    club->SwapPlaces(*receivers[0], *receivers[2]);
    club->SwapPlaces(*receivers[0], *club->ListPlayers[0]);             // not with a passer
    const auto star = Man::GeneratePlayer("Star", Man::WideReceiver, SportsPlayer::PLAYER_LEVEL_ALL_STAR);
    // Added twice, but he must be listed once. He goes to the end although he is a star, since a
    // newcomer may not upset the order the coach has set.
    club->AddNewPlayer(star, true);
    club->AddNewPlayer(star, true);
    EXPECT_EQ(club->GetListPlayersAtPosition(Man::WideReceiver), (FootballTeam::PlayerList{receivers[2], receivers[1], receivers[0], star}));
    // When the first one leaves, the others move up and keep their order.
    club->RemovePlayerById(receivers[2]->Id);
    EXPECT_EQ(club->GetListPlayersAtPosition(Man::WideReceiver), (FootballTeam::PlayerList{receivers[1], receivers[0], star}));
}

TEST_F(FootballTeamTest, AClubKnowsWhatItNeeds) {
    FootballTeam club;
    for (const int made : {350, 380}) {
        const auto passer = Man::GeneratePlayer("Passer", Man::Quarterback, SportsPlayer::PLAYER_LEVEL_NORMAL);
        // Yards grow with the completions, 15 for each, so the two passers differ in accuracy and
        // not in length.
        passer->CareerFigures = {.PassingAttempts = 580, .PassingMade = made, .PassingYards = 15 * made};
        club.AddNewPlayer(passer, false);
    }
    const auto needs = club.listTeamNeeds();
    const int both = club.ListPlayers[0]->GetPlayerRating() + club.ListPlayers[1]->GetPlayerRating();
    // Two men are wanted at the position, and each fills it by his rating out of 100. Ratings of
    // 60 and 70 leave a need of (200 - 130) / 100 = 0.7; with no kicker at all it is the full 2.
    EXPECT_DOUBLE_EQ(needs[Man::Quarterback].second, (200 - both) / 100.0);
    EXPECT_EQ(needs[Man::Kicker].second, 2) << "somebody has to kick";
}

TEST_F(FootballTeamTest, ClubsLearnWhatWorksWhere) {
    FootballStrategyLearner learner;
    EXPECT_TRUE(learner.GetBestStrategy({}, true).isNull());
    const FootballSituation usual{.Down = 0, .YardsToGo = 10, .DistanceToGoal = 50}, thirdAndTwo{.Down = 2, .YardsToGo = 2, .DistanceToGoal = 50};
    const auto play = [](const FootballSituation& situation, const char* id, bool hasWorked) { return FootballStrategyContext{situation, id, false, hasWorked}; };
    // In the usual situation the slant worked 2 times of 2 and the sweep 1 of 2; on third and two
    // the slant failed and the sweep worked. Over both, each play worked 2 times of 3, so the best
    // one can't be told without the situation.
    learner.OnGameFinished({play(usual, "slant", true), play(usual, "slant", true), play(thirdAndTwo, "slant", false),
                            play(usual, "sweep", false), play(thirdAndTwo, "sweep", true), play(usual, "sweep", true)});
    EXPECT_EQ(learner.GetBestStrategy(usual, true), "slant");
    EXPECT_EQ(learner.GetBestStrategy(thirdAndTwo, true), "sweep");
    EXPECT_TRUE(learner.GetBestStrategy(usual, false).isNull());

    // Down, yards to go, yards to the goal and the leverage expected. Downs count from 0, so 2 is
    // the third down, where 4 yards to go still give 0 but 3 give 1.
    const std::tuple<int, int, int, int> LEVERAGES[] = {{0, 10, 50, 0}, {1, 10, 12, 2}, {2, 4, 50, 0}, {2, 3, 50, 1}, {3, 1, 14, 1}, {1, 9, 15, 1}};
    for (auto& [down, toGo, toGoal, leverage] : LEVERAGES) EXPECT_EQ((FootballSituation{down, toGo, toGoal}.GetLeverage()), leverage);
}

TEST_F(FootballTeamTest, ACoachHasPlaysOfHisOwn) {
    using Play = FootballGameStrategy;
    const Play pass("Trick", Play::ShortPass, true, Play::Extreme, {1, 6, 7}, Play::PassingMax), run("Wall", Play::Run, true, Play::Intermediate, {0, 1, 2, 6}, Play::Balanced);
    // The bonuses and the risk aren't passed in: the constructor works them out from the kind of
    // play, its receivers and the other choices.
    EXPECT_EQ(std::tuple(pass.runBonus, pass.passBonus, pass.RiskProbability), std::tuple(-6, 8, 40));
    EXPECT_EQ(std::tuple(run.runBonus, run.passBonus), std::tuple(8, 0));

    const auto club = MakeClub("Ottawa");
    club->AddNewCustomStrategy(pass);
    // The play must have been learnt before it is removed. Removing it has to drop what was learnt
    // about it too, so of the two plays in this match just the slant is left.
    club->StrategyLearner.OnGameFinished({{{}, pass.id, false, true}, {{}, "slant", false, true}});
    club->RemoveCustomStrategyById(pass.id);
    EXPECT_TRUE(club->ListCustomStrategies.empty());
    EXPECT_EQ(club->StrategyLearner.mapOffenseStrategyIdAndNode.size(), 1u);
}
