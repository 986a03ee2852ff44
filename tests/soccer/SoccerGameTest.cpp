#include "DataContainer.h"
#include "GameTest.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerGameHelper.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

class SoccerGameTest : public GameTest {
protected:
    SoccerGameTest() : season(FoundLeague()), home(season->ListTeams[1]), visitor(season->ListTeams[2]) {
        home->OrganizePositions();
        visitor->OrganizePositions();
    }

    SoccerGame NewGame() {
        SoccerGame game(home, visitor);
        game.GameMetadata = SoccerDataContainer::Instance().SoccerGameMetadata;
        return game;
    }
    SoccerGame PlayGame() {
        SoccerGame game = NewGame();
        while (!game.IsFinished()) game.PlayNextAction();
        return game;
    }
    // Of one thing, over many matches.
    template <class Count> double Average(const Count& count) {
        constexpr int GAMES = 600;
        double sum = 0;
        for (int i = 0; i < GAMES; ++i) sum += count(PlayGame());
        return sum / GAMES;
    }

    const std::shared_ptr<SoccerSeason> season;
    const std::shared_ptr<SoccerTeam> home, visitor;
};

TEST_F(SoccerGameTest, GoalsInTheBoxScoreAreTheResult) {
    for (int i = 0; i < 50; ++i) {
        const SoccerGame game = PlayGame();
        for (bool isHome : {true, false}) {
            int scored = 0, conceded = 0;
            for (auto& [id, stats] : game.GetTeamStats(isHome)) (stats.Position == SoccerPlayer::Goalkeeper ? conceded : scored) += stats.Goals;
            EXPECT_EQ(scored, isHome ? game.HomeScore : game.VisitorScore);
            EXPECT_EQ(conceded, isHome ? game.VisitorScore : game.HomeScore);
        }
    }
}

TEST_F(SoccerGameTest, FeelsLikeFootball) {
    const double goals = Average([](const SoccerGame& game) { return game.HomeScore + game.VisitorScore; });
    EXPECT_TRUE(goals > 1.8 && goals < 3.6) << goals;
    const double draws = Average([](const SoccerGame& game) { return game.HomeScore == game.VisitorScore; });
    EXPECT_TRUE(draws > 0.08 && draws < 0.35) << draws;
}

TEST_F(SoccerGameTest, TacticsDoWhatTheySay) {
    using Strategies = SoccerGameStrategies;
    struct Case {
        const char* name;
        std::function<void(Strategies&)> little, much;
        std::function<double(const SoccerGame&)> count;
    };
    const Case cases[] = {
        {"shots from far", [](auto& s) { s.LongRangShootingStrategy = Strategies::LongRangShootingStrategies(0); },
         [](auto& s) { s.LongRangShootingStrategy = Strategies::LongRangShootingStrategies(2); }, [](auto& game) { return game.GetShotsCount(true); }},
        {"tackles", [](auto& s) { s.TackleStrategy = Strategies::TackleStrategies(0); }, [](auto& s) { s.TackleStrategy = Strategies::TackleStrategies(2); },
         [](auto& game) { return game.GetFouls(true); }},
    };
    for (auto& tactic : cases) {
        SCOPED_TRACE(tactic.name);
        Strategies strategies;
        tactic.little(strategies);
        home->SetStrategies(strategies);
        const double few = Average(tactic.count);
        tactic.much(strategies);
        home->SetStrategies(strategies);
        EXPECT_GT(Average(tactic.count), few * 1.03);
    }
}

TEST_F(SoccerGameTest, KnockoutsHaveAWinner) {
    for (int i = 0; i < 200; ++i) {
        SoccerGame game = NewGame();
        game.GameConfig.IsEliminationGame = true;
        while (!game.IsFinished()) game.PlayNextAction();
        EXPECT_NE(game.HomeScore, game.VisitorScore);
    }
}

TEST_F(SoccerGameTest, ANilNilCountsAsPlayed) {
    SoccerGameScore score;
    EXPECT_FALSE(score.HasBeenPlayed());
    score.InitFromGame(NewGame());
    EXPECT_TRUE(score.HasBeenPlayed());
}

TEST_F(SoccerGameTest, SubstitutionsAreTakenBackAfterTheMatch) {
    SoccerGame game = NewGame();
    const auto substitutes = game.GetPotentialSubs(home->Id);
    ASSERT_GE(substitutes.size(), 2u);
    const auto starter = home->GetListPlayingPlayersAtPosition(SoccerPlayer::Attack)[0];
    const auto place = starter->CurrentLineupWing;
    game.SubPlayer(home->Id, starter->Id, substitutes[0]->Id);
    game.SubPlayer(home->Id, substitutes[0]->Id, substitutes[1]->Id);
    EXPECT_FALSE(starter->IsOnPitch());
    EXPECT_EQ(substitutes[1]->CurrentLineupWing, place);
    EXPECT_EQ(game.RemainingSubs, SoccerGame::MAX_SUBS - 2);

    game.ResetSubsAndLineup(*home);
    EXPECT_EQ(starter->CurrentLineupWing, place);
    EXPECT_FALSE(substitutes[0]->IsOnPitch() || substitutes[1]->IsOnPitch());
}

// Left in the middle of a match, the program goes on with it, and the result counts for the clubs of the league.
TEST_F(SoccerGameTest, AMatchGoesOnAfterARestart) {
    const auto game = std::make_shared<SoccerGame>(NewGame());
    for (int i = 0; i < 40; ++i) game->PlayNextAction();
    SoccerDataContainer::Instance().SaveCurrentGame(game);
    RestartProgram();

    const auto resumed = SoccerDataContainer::Instance().GetCurrentGame();
    ASSERT_TRUE(resumed);
    EXPECT_EQ(resumed->ActionsPlayed, game->ActionsPlayed);
    EXPECT_EQ(resumed->HomeScore, game->HomeScore);
    EXPECT_EQ(resumed->HomeTeamStats.size(), game->HomeTeamStats.size());
    EXPECT_EQ(resumed->HomeTeam, SoccerDataContainer::Instance().GetSeason()->getTeamById(home->Id));
}
