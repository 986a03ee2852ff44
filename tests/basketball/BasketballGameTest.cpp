/*
 * Plays basketball matches action by action between evenly matched clubs and checks rules,
 * statistics and balance. Single matches are compared with the players' season figures, while Wins
 * plays many and turns them into the home side's percentage for questions of strength. Finish
 * drives a match to its end; tests that need a state in between call PlayNextAction themselves. An
 * ordinary match writes to the players it was given, so their state carries over to the next one
 * within a test. One test takes its clubs from a league instead, to save and restore a match.
 */
#include "BasketballGameHelper.h"
#include "BasketballGameScore.h"
#include "BasketballTest.h"
#include "Saved.h"

class BasketballGameTest : public BasketballTest {
protected:
    const std::shared_ptr<BasketballTeam> home = MakeEvenClub("Boston"), visitor = MakeEvenClub("Denver");

    // In percent; both clubs are made of the same men.
    double Wins(const BasketGameConfig& config = {}, int matches = 1500) {
        int wins = 0;
        for (int match = 0; match < matches; ++match) {
            // The same players are used again and a match changes their energy, which would bend
            // the later results.
            for (auto& club : {home, visitor})
                for (auto& player : club->ListPlayers) player->Energy = 100;
            BasketballGame game(home, visitor, config);
            Finish(game);
            wins += game.HasHomeTeamWon();
        }
        return 100.0 * wins / matches;
    }
};

TEST_F(BasketballGameTest, TheBoxscoreIsTrue) {
    constexpr int MATCHES = 600;
    int overtimes = 0, actions = 0;
    for (int match = 0; match < MATCHES; ++match) {
        BasketballGame game(home, visitor, {});
        Finish(game);
        actions += game.ActionsPlayed;
        BasketballGameScore score;
        score.InitFromGame(game);
        ASSERT_TRUE(score.HasBeenPlayed());
        overtimes += score.HasGoneToOvertime();
        for (const bool isHome : {true, false}) {
            // What one side did must show in the other's sums: a steal is a turnover there, and a
            // foul gives the opponent two free throws. A block needs a missed shot. Two-pointers
            // and threes are counted apart, hence the additions.
            const BasketballFigures own = score.GetSum(isHome), others = score.GetSum(!isHome);
            EXPECT_EQ(own.Points(), score.GetTeamScore(isHome));
            EXPECT_EQ(own.Steals, others.Turnovers);
            EXPECT_EQ(own.FreeThrowsAttempts, 2 * others.Fouls);
            EXPECT_LE(own.Assists, own.FieldGoalsMade + own.ThreePointersMade);
            EXPECT_LE(own.Blocks, others.Shots() - others.FieldGoalsMade - others.ThreePointersMade);
        }
    }
    // An integer division: 144,000 actions in 600 matches give 240.
    EXPECT_NEAR(actions / MATCHES, 240, 25);
    EXPECT_GT(overtimes, 0);
    // Fewer than one match in five may go to overtime.
    EXPECT_LT(overtimes, 120);
}

// Every action counts once: what the lines of a match say is what players have at its end.
TEST_F(BasketballGameTest, PlayersKeepWhatTheyDid) {
    BasketballGame game(home, visitor, {});
    Finish(game);
    for (auto& line : game.Home.Squad) {
        const auto player = home->GetPlayerById(line.PlayerId);
        // The clubs are new, so the season holds this match alone, and HasPlayed compares as 1 or
        // 0 matches.
        EXPECT_EQ(player->SeasonGames, line.HasPlayed());
        EXPECT_EQ(player->SeasonFigures.Points(), line.Points());
        EXPECT_EQ(player->SeasonFigures.Rebounds(), line.Rebounds());
    }
}

TEST_F(BasketballGameTest, NobodyPlaysUntilHeDropsUnlessHeIsTold) {
    BasketballGame game(home, visitor, {});
    Finish(game);
    const auto hasPlayed = [](auto& side) { return std::ranges::count_if(side.Squad, &BasketGameStats::HasPlayed); };
    EXPECT_GT(hasPlayed(game.Home), 7);

    home->FourthQuarterRotationStrategy = BasketballTeam::KeepStarters;
    BasketballGame late(home, visitor, {});
    while (late.CurrentQuarter < 4 || late.secondsPlayed < 320) late.PlayNextAction();
    EXPECT_EQ(late.Home.OnFloor, (std::vector{0, 1, 2, 3, 4})) << "who starts also ends";

    BasketGameConfig manual;
    manual.CoachTeamId = home->Id;
    manual.HasManualSubsEnabled = true;
    BasketballGame alone(home, visitor, manual);
    // OnFloor holds places in the squad: 8 takes over from 1 and must still be there at the end,
    // as nobody else may change the line-up of a club with manual substitutions.
    alone.Home.SwapPlayers(1, 8);
    Finish(alone);
    EXPECT_EQ(alone.Home.OnFloor, (std::vector{0, 8, 2, 3, 4}));
}

TEST_F(BasketballGameTest, InTheStreetTheFirstTo21Wins) {
    BasketGameConfig street;
    street.IsStreetGame = true;
    BasketballGame game(home, visitor, street);
    Finish(game);
    // The margin of 1 lets a last basket carry the winner to 22.
    EXPECT_NEAR(std::max(game.Home.Score, game.Visitor.Score), 21, 1);
    EXPECT_LT(std::min(game.Home.Score, game.Visitor.Score), 21);
    int points = 0;
    for (auto& line : game.Home.Squad) points += line.PointsMade();
    EXPECT_EQ(points, game.Home.Score);
    EXPECT_EQ(game.Home.Count(&BasketballFigures::FreeThrowsAttempts), 0);
    EXPECT_EQ(home->ListPlayers[0]->SeasonGames, 0) << "it leaves no trace";
}

TEST_F(BasketballGameTest, AnInterruptedMatchGoesOnWithTheLeaguesPlayers) {
    auto season = FoundBasketballLeague();
    const auto today = season->GetTodayTeamGameScore(season->ListTeams[0]->Id);
    const auto game = std::make_shared<BasketballGame>(season->GetTeamById(today->homeTeamId), season->GetTeamById(today->visitorTeamId), BasketGameConfig());
    while (game->CurrentQuarter < 3) game->PlayNextAction();
    game->AskForTimeout();
    BasketballDataContainer::Instance().SaveCurrentGame(game);
    const int score = game->Home.Score, shots = game->Home.Squad[0].Shots();
    RestartProgram();

    // Season and match are fetched anew after the restart. The restored match has to write to the
    // players of this season, which the shots from before and after the break show together.
    season = BasketballDataContainer::Instance().GetSeason();
    const auto restored = BasketballDataContainer::Instance().GetCurrentGame();
    ASSERT_TRUE(restored);
    EXPECT_EQ(restored->Home.Score, score);
    EXPECT_EQ(restored->Home.Squad[0].Shots(), shots);
    EXPECT_EQ(restored->remainingTimeouts, 6);
    Finish(*restored);
    EXPECT_EQ(season->GetPlayerById(restored->Home.Squad[0].PlayerId)->SeasonFigures.Shots(), restored->Home.Squad[0].Shots());

    // Whoever was traded meanwhile leaves no match to go on with.
    BasketballDataContainer::Instance().SaveCurrentGame(std::make_shared<BasketballGame>(season->ListTeams[0], season->ListTeams[1], BasketGameConfig()));
    // The player leaves after the match is saved, and the season is saved after that, so the
    // restart meets a match naming a man the club no longer has.
    season->ListTeams[0]->RemovePlayerById(season->ListTeams[0]->ListPlayers[0]->Id);
    DataContainer::Instance().SaveSeason(false);
    RestartProgram();
    EXPECT_FALSE(BasketballDataContainer::Instance().GetCurrentGame());
}

// Nobody chooses between one good plan and ten bad ones.
TEST_F(BasketballGameTest, EveryStrategyIsWorthTrying) {
    visitor->SetListAllPlayers(home->GetListAllPlayers());
    for (int offense = 1; offense <= BasketballGameStrategies::OFFENSES; ++offense) {
        for (auto& club : {home, visitor}) club->SecondaryOffenseStrategy = club->SecondaryDefenseStrategy = club->MainDefenseStrategy = 1;
        // The modulus closes a ring: 1 meets 2, 2 meets 3 and the last meets 1, so each plan plays
        // once at home and once away. The home share must lie between 42 and 60 percent.
        visitor->MainOffenseStrategy = offense % BasketballGameStrategies::OFFENSES + 1;
        home->MainOffenseStrategy = offense;
        EXPECT_NEAR(Wins(), 51, 9) << offense;
    }
    // Back to plan 1 for both, or the last pair of offences would colour the comparison of
    // defences.
    visitor->MainOffenseStrategy = home->MainOffenseStrategy = 1;
    for (int defense = 1; defense <= BasketballGameStrategies::DEFENSES; ++defense) {
        visitor->MainDefenseStrategy = defense % BasketballGameStrategies::DEFENSES + 1;
        home->MainDefenseStrategy = defense;
        EXPECT_NEAR(Wins(), 51, 9) << defense;
    }
}

TEST_F(BasketballGameTest, TalentAndHardLevelsAreFelt) {
    visitor->SetListAllPlayers(home->GetListAllPlayers());
    BasketGameConfig hard;
    hard.CoachTeamId = home->Id;
    hard.IsHardMode = true;
    EXPECT_LT(Wins(hard), 35);
    // The visitor gets men of its own, so that the training bonus given below counts for the home
    // club alone.
    visitor->SetListAllPlayers(DeepCopy(*home).GetListAllPlayers());
    for (auto& player : home->ListPlayers) player->TrainingBonus = 3;
    EXPECT_GT(Wins(), 58);
}

TEST_F(BasketballGameTest, TheOddsFollowWhatBothCanDo) {
    BasketballPlayer shooter, guard;
    shooter.BaseFieldGoalPercentage = 0.5, shooter.Position = guard.Position = BasketballPlayer::Center;
    guard.DefenseRating = 50;
    // Captures by reference, so a change to shooter or guard counts from the next call on. The
    // checks build on one another and depend on their order.
    const auto chance = [&](bool isPaint, int energy = 50, int bonus = 0) {
        return BasketballGameHelper::GetShotChance({shooter, guard, nullptr, false, isPaint, energy, bonus});
    };
    EXPECT_NEAR(chance(true), 0.5, 1e-9);
    // Outside the paint 0.5 becomes 0.333. Energy 0 takes a tenth, down to 0.45, and a bonus of 60
    // adds half, up to 0.75.
    EXPECT_NEAR(chance(false), 0.5 / 1.5, 1e-9);
    EXPECT_NEAR(chance(true, 0), 0.45, 1e-9);
    EXPECT_NEAR(chance(true, 50, 60), 0.75, 1e-9);
    shooter.TrainingBonus = 2, shooter.Potential = 1, shooter.PotentialBonus = 3;
    EXPECT_NEAR(chance(true), 0.51, 1e-9) << "who has learnt everything shoots as his rates say, or scores grow from year to year";
    guard.TrainPlayer(BasketballPlayer::Defense);
    EXPECT_NEAR(chance(true), 0.5, 1e-9);
    guard.DefenseRating = 100;
    EXPECT_NEAR(chance(true), 0.4, 1e-9);
    shooter.InjuryDays = 3;
    // An injury halves what is there: the guard's 100 had already brought the chance down to 0.4.
    EXPECT_NEAR(chance(true), 0.2, 1e-9);
    EXPECT_NEAR(BasketballGameHelper::GetStealChance(shooter, guard), 0.1, 1e-9);
}
