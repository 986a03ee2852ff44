/*
 * Checks the arcade opponent, the win and loss counts and the training points that a finished
 * match brings. A match goes in through OnGameEnd; the result is read from the profile or from the
 * club.
 */
#include "ArcadeEngine.h"
#include "GameTest.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"

class ArcadeEngineTest : public GameTest {
protected:
    // Asked for anew at each use, so that nothing is read from a profile held since before a
    // restart.
    static ArcadeUserProfile& Profile() { return *ArcadeEngine::GetInstance().GetArcadeProfile(); }
};

TEST_F(ArcadeEngineTest, AnOpponentStaysUntilHeIsBeaten) {
    const auto team = FoundLeague()->ListTeams[0];        // the restart closes its league
    const QString first = Profile().NextTeam->Id;
    RestartProgram();
    EXPECT_EQ(Profile().NextTeam->Id, first) << "also when he is only just met";
    ArcadeEngine::GetInstance().OnGameEnd(*team, false, 1, 4);
    EXPECT_EQ(Profile().NextTeam->Id, first);
    ArcadeEngine::GetInstance().OnGameEnd(*team, true, 3, 1);
    EXPECT_NE(Profile().NextTeam->Id, first);
    RestartProgram();
    EXPECT_EQ(Profile().Wins, 1);
    EXPECT_EQ(Profile().Losses, 1);
}

TEST_F(ArcadeEngineTest, WomenMeetWomen) {
    const auto config = std::make_shared<SoccerSeasonConfig>();
    config->IsWomenLeague = true;
    FoundLeague(config);
    EXPECT_TRUE(std::ranges::all_of(Profile().NextTeam->ListPlayers, [](auto& player) { return player->IsFemale(); }));
}

TEST_F(ArcadeEngineTest, MatchesEarnTrainingPoints) {
    SoccerTeam& team = *FoundLeague()->ListTeams[0];
    struct Case { bool isWin; int own, other, points; };
    // A defeat by three goals earns 50 and one by nine 35; 0:33 ends at 0 and not below.
    for (const Case& game : {Case{true, 3, 1, 175}, {false, 1, 4, 50}, {false, 0, 9, 35}, {false, 0, 33, 0}}) {
        // The cases share one club, so it starts each of them from 0.
        team.TrainingPoints = 0;
        ArcadeEngine::GetInstance().OnGameEnd(team, game.isWin, game.own, game.other);
        EXPECT_EQ(team.TrainingPoints, game.points) << game.own << ":" << game.other;
    }
}
