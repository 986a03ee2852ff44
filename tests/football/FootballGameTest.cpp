/*
 * Plays football matches, whole or from a chosen situation, and checks their rules, their figures
 * and the commentary on them. As plays end by chance, a test either repeats one until the wanted
 * result comes up, or plays many and compares averages within a margin. Downs count from 0, so 3
 * is the last one, and DistanceToGoal is measured to the goal that the side with the ball attacks.
 * The games of a test share their two clubs, so what is written to the players lasts from one game
 * to the next.
 */
#include "FootballFieldPersonaEngine.h"
#include "FootballTest.h"

using Action = FootballGameAction;
using Man = FootballPlayer;

class FootballGameTest : public FootballTest {
protected:
    // They run as men usually do: with a poor runner some plays would hardly ever end as a test wants.
    FootballGameTest() {
        // The clubs are set by their initializers, which run before this body. 1,000 yards in 200
        // attempts make 5 yards a run.
        for (auto& club : {home, visitor})
            for (auto& player : club->ListPlayers) player->CareerFigures.RushingAttempts = 200, player->CareerFigures.RushingYards = 1000;
    }

    const std::shared_ptr<FootballTeam> home = MakeClub("Ottawa"), visitor = MakeClub("Denver");

    FootballGame NewGame(const FootballSituation& situation = {}) const {
        FootballGame game(home, visitor, {});
        game.Situation = situation;
        return game;
    }
    // From this situation, until a play ends as it should.
    FootballGame PlayUntil(const FootballSituation& situation, const char* offense, const std::function<bool(const FootballGame&)>& isWanted) const {
        // Each try is a new game with a single play, so the situation is the same each time. If
        // the result never comes up, the test fails but still gets a game to go on with.
        for (int i = 0; i < 20000; ++i) {
            FootballGame game = NewGame(situation);
            game.PlayNextAction(Call(offense), Call("gap_control"));
            if (isWanted(game)) return game;
        }
        ADD_FAILURE() << "it never happens";
        return NewGame();
    }
};

TEST_F(FootballGameTest, FiguresAddUpAndSomebodyWins) {
    for (int i = 0; i < 200; ++i) {
        FootballGame game = NewGame();
        while (!game.IsFinished) {
            game.PlayNextAction();
            // Between plays the ball is always short of the goal line and a down is left;
            // touchdowns and lost downs have already been dealt with.
            ASSERT_TRUE(game.Situation.DistanceToGoal > 0 && game.Situation.Down < 4);
            ASSERT_GE(game.LastAction.To, 0) << "behind the goal line nothing is gained";
        }
        ASSERT_NE(game.Home.Score, game.Visitor.Score);
        for (const bool isHome : {true, false}) {
            const auto &side = game.GetSide(isHome), &other = game.GetSide(!isHome);
            FootballFigures sum, otherSum;
            for (auto& line : side.Squad) sum += line;
            // The other side's figures are needed for interceptions alone: one man throws them, an
            // opponent catches them.
            for (auto& line : other.Squad) otherSum += line;
            EXPECT_EQ(sum.PassingMade, sum.Receptions);
            EXPECT_EQ(sum.PassingYards, sum.ReceivingYards);
            EXPECT_EQ(sum.PassingTouchdowns, sum.ReceivedTouchdowns);
            EXPECT_EQ(sum.PassingInterceptions, otherSum.DefenseInterceptions) << "each interception counts once for both";
            // A touchdown is worth a flat 7 and a field goal 3; no other points exist.
            EXPECT_EQ(7 * sum.Touchdowns() + 3 * sum.FgMade, side.Score);
            EXPECT_EQ(side.PassingPlays, sum.PassingAttempts);
            EXPECT_EQ(side.PassingYards, sum.PassingYards);
            EXPECT_EQ(side.RushingYards, sum.RushingYards);
        }
        const auto passer = home->GetListPlayersOnOffense()[0];
        // The same club plays all the matches, so its passer must have exactly one game more after
        // each.
        ASSERT_EQ(passer->SeasonGames, i + 1);
    }
}

// Of each kind of skill that a passer learns, what it promises happens.
TEST_F(FootballGameTest, APassersSkillsCount) {
    constexpr int PLAYS = 12000;
    // Plays both calls PLAYS times from 80 yards out, with the given bonuses for the whole home
    // squad. It returns the share of completed passes, the yards per pass, the yards per run and
    // the number of sacks.
    const auto play = [&](const SkillBonuses& skills) {
        FootballFigures sum;
        int yardsRun = 0;
        for (const char* call : {"cross", "inside_run"})
            for (int i = 0; i < PLAYS; ++i) {
                FootballGame game = NewGame({.DistanceToGoal = 80});
                std::ranges::fill(game.Home.Skills, skills);
                game.PlayNextAction(Call(call), Call("press"));
                for (auto& line : game.Home.Squad) sum += line;
                // Yards are added for the run call only, which is why the sum is divided by PLAYS
                // and not by twice that.
                yardsRun += Call(call).type == FootballGameStrategy::Run ? game.LastAction.RushYards : 0;
            }
        return std::tuple(double(sum.PassingMade) / sum.PassingAttempts, sum.YardsPerPass(), double(yardsRun) / PLAYS, sum.PassingSacks);
    };
    const auto [accuracy, length, run, sacks] = play({});
    // The four bonuses are given together, so each comparison below shows their joint effect:
    // passes and runs should both get about 2 yards longer.
    const auto [betterAccuracy, betterLength, betterRun, fewerSacks] = play({.Skill1 = 20, .Skill2 = 8, .Skill3 = 8, .Skill4 = 20});
    EXPECT_GT(betterAccuracy, accuracy + 0.03);
    EXPECT_NEAR(betterLength, length + 2, 0.4);
    EXPECT_NEAR(betterRun, run + 2, 0.5);
    EXPECT_LT(fewerSacks, sacks);
}

TEST_F(FootballGameTest, DownsAreCounted) {
    // Repeats the run until it gains exactly these yards, so that what follows can be worked out
    // by hand.
    const auto gain = [&](const FootballSituation& situation, int yards) {
        return PlayUntil(situation, "inside_run", [&](auto& game) { return game.LastAction.RushYards == yards; });
    };
    auto game = gain({.Down = 1, .YardsToGo = 7, .DistanceToGoal = 50}, 4);
    EXPECT_EQ(std::tuple(game.Situation.Down, game.Situation.YardsToGo, game.Situation.DistanceToGoal), std::tuple(2, 3, 46));
    // 4 yards where 3 were needed: the count goes back to down 0 with 10 to go, and the ball moves
    // from 46 to 42.
    game = gain({.Down = 2, .YardsToGo = 3, .DistanceToGoal = 46}, 4);
    EXPECT_EQ(std::tuple(game.Situation.Down, game.Situation.YardsToGo, game.Situation.DistanceToGoal), std::tuple(0, 10, 42));

    game = gain({.Down = 3, .YardsToGo = 2, .DistanceToGoal = 30}, 1);
    EXPECT_FALSE(game.IsHomeAttacking) << "one yard short";
    // The run ends at 29. The other side attacks the opposite goal, so for them it is 100 - 29 =
    // 71.
    EXPECT_EQ(game.Situation.DistanceToGoal, 71);
    EXPECT_TRUE(game.LastAction.IsTurnover);

    game = gain({.Down = 3, .YardsToGo = 4, .DistanceToGoal = 4}, 4);
    EXPECT_TRUE(game.LastAction.IsTouchdown) << "the line is enough";
    EXPECT_EQ(game.Home.Score, 7);
    EXPECT_FALSE(game.IsHomeAttacking);
}

// Behind his own goal line nobody starts, or the next play would be a touchdown.
TEST_F(FootballGameTest, ALostBallStaysOnTheField) {
    for (auto& player : visitor->ListPlayers) player->defensiveLinePassingRating = 100;         // somebody always reaches the passer
    const FootballSituation ownLine{.Down = 1, .YardsToGo = 10, .DistanceToGoal = 99};
    auto game = PlayUntil(ownLine, "slant", [](auto& game) { return game.LastAction.IsFumble; });
    EXPECT_FALSE(game.IsHomeAttacking);
    // From 99 the passer stands one yard before his own line, and a sack would throw him back
    // behind it. The spot is held at 1, since 0 or less would already count as a touchdown for the
    // visitors.
    EXPECT_EQ(game.Situation.DistanceToGoal, 1);
    EXPECT_EQ(game.Home.Score + game.Visitor.Score, 0);

    // On fourth down the ball is theirs already: a fumble doesn't give it back.
    for (int i = 0; i < 300; ++i) {
        // A sack on the last down gives the ball away, and a fumble does so too. If both took
        // effect, the home side would have it again, so the sack is repeated 300 times to let the
        // two meet.
        game = PlayUntil({.Down = 3, .YardsToGo = 5, .DistanceToGoal = 4}, "slant", [](auto& game) { return game.LastAction.Type == Action::Sack; });
        ASSERT_FALSE(game.IsHomeAttacking);
    }
}

TEST_F(FootballGameTest, OnFourthDownTheyKickUnlessTheGoalIsNear) {
    const FootballGame game = NewGame();
    using enum FootballGameStrategy::PlayType;
    // The cases sit on the borders: 34 is the longest field goal and 35 already a punt, 6 is still
    // kicked and 5 is played out. In overtime they punt even from 20. An empty call stands for any
    // play that isn't a kick.
    const std::tuple<int, bool, std::optional<FootballGameStrategy::PlayType>> CALLS[] = {
        {34, false, FieldGoal}, {35, false, Punt}, {20, true, Punt}, {6, false, FieldGoal}, {5, false, {}}};
    for (auto& [distance, isOvertime, call] : CALLS) {
        SCOPED_TRACE(distance);
        // Asked repeatedly, as the choice may differ from one time to the next.
        for (int i = 0; i < 50; ++i) {
            const auto& play = game.Home.GetOffensiveStrategy({.Down = 3, .YardsToGo = 2, .DistanceToGoal = distance}, isOvertime);
            if (call) EXPECT_EQ(play.type, *call);
            else EXPECT_FALSE(play.IsKick());
        }
    }
}

// The home club receives first, the visitors after half-time, whoever had the ball before it.
TEST_F(FootballGameTest, TheSecondHalfStartsWithAKickToTheVisitors) {
    for (const bool hadHomeTheBall : {true, false}) {
        FootballGame game = NewGame({.Down = 1, .YardsToGo = 7, .DistanceToGoal = 30});
        game.IsHomeAttacking = hadHomeTheBall;
        // Late enough in the second quarter for the half to end within a few plays.
        game.CurrentQuarter = 2, game.SecondsPlayed = 195;
        do game.PlayNextAction(Call("inside_run"), Call("gap_control"));
        while (!game.LastAction.IsHalfOver);        // a touchdown takes no time
        EXPECT_FALSE(game.IsHomeAttacking);
        EXPECT_EQ(std::tuple(game.Situation.Down, game.Situation.YardsToGo), std::tuple(0, 10));
        EXPECT_GE(game.Situation.DistanceToGoal, 48);
        const int start = game.Situation.DistanceToGoal;
        game.PlayNextAction(Call("inside_run"), Call("gap_control"));
        // The record of the drive must start at the new spot, without the plays from before
        // half-time.
        EXPECT_EQ(game.Drive.front(), start) << "a drive of their own";
    }
}

TEST_F(FootballGameTest, ALevelMatchGoesOnUntilSomebodyScores) {
    FootballGame game = NewGame();
    // Set by hand, so no player has these points in his figures; the count of touchdowns below
    // relies on that.
    game.Home.Score = game.Visitor.Score = 21;
    game.CurrentQuarter = 4;
    game.SecondsPlayed = 199;
    game.PlayNextAction(Call("field_goal"), Call("gap_control"));          // too far to go in
    ASSERT_FALSE(game.IsFinished);
    EXPECT_TRUE(game.IsOvertime());
    while (!game.IsFinished) game.PlayNextAction();
    // 21 + 7: overtime was decided by a touchdown.
    EXPECT_EQ(std::max(game.Home.Score, game.Visitor.Score), 28);
    EXPECT_TRUE(game.WentToOvertime);

    // The play that decides it is in the books.
    int touchdowns = 0;
    // The figures are read from the players, not from the squad lines of the game, to see that the
    // deciding play was passed on to them as well.
    for (auto& side : {game.Home, game.Visitor})
        for (auto& player : side.Players) touchdowns += player->SeasonFigures.Touchdowns();
    EXPECT_EQ(touchdowns, 1);
}

// Cornerbacks cover wide receivers, safeties the tight end, linebackers the backs.
TEST_F(FootballGameTest, EverybodyIsCoveredByHisMan) {
    const std::pair<Man::PositionType, Man::PositionType> PAIRS[] = {
        {Man::WideReceiver, Man::CornerBack}, {Man::TightEnd, Man::Safety}, {Man::Halfback, Man::Linebacker}};
    for (auto& [receiver, cover] : PAIRS) {
        const auto game = PlayUntil({}, "slant", [&](auto& game) {
            return game.LastAction.Type == Action::Pass && game.Home.Players[game.LastAction.Runner]->playerPosition == receiver;
        });
        // Runner is an index into the attackers' players, Defenders holds indexes into the other
        // side's. The first defender is the man who covers the receiver.
        EXPECT_EQ(game.Visitor.Players[game.LastAction.Defenders.at(0)]->playerPosition, cover);
    }
    const auto receiver = home->GetListPlayersAtPosition(Man::WideReceiver)[0], corner = visitor->GetListPlayersAtPosition(Man::CornerBack)[0];
    // Sets the catch rate to about a half, so that the chance has room to fall by 10 without
    // reaching a limit.
    receiver->CareerFigures.Receptions = receiver->CareerFigures.ReceivingTargets / 2;
    corner->defensiveLinePassingRating = 65;
    const double usual = FootballGameHelper::GetCatchChance(*receiver, *corner, 8, false);
    corner->defensiveLinePassingRating = 85;
    // 20 points more for the defender take 10 off the chance, half a point for each.
    EXPECT_NEAR(FootballGameHelper::GetCatchChance(*receiver, *corner, 8, false), usual - 10, 1e-9);
}

TEST_F(FootballGameTest, FieldGoalsGetHarderWithDistance) {
    Man kicker;
    kicker.CareerFigures = {.FgAttempts = 40, .FgMade = 32, .FgYards = 32 * 30};
    // From 25 to 54 these values fall by a point a yard: 75, then 60 at 40 and 46 at 54. Nearer in
    // the slope is steeper, 94 at 20 against 75 at 25, and from 55 nothing goes in.
    const std::pair<int, double> CHANCES[] = {{20, 94}, {25, 75}, {40, 60}, {54, 46}, {55, 0}};
    for (auto& [distance, chance] : CHANCES) EXPECT_DOUBLE_EQ(FootballGameHelper::GetFieldGoalChance(kicker, distance), chance);
}

// Whatever a coach prefers, and sticks to, he wins about as often.
TEST_F(FootballGameTest, NoTacticIsATrap) {
    constexpr int GAMES = 50;
    const auto season = FoundFootballLeague();
    for (int FootballTeam::*tactic : {&FootballTeam::CoachingOffenseStrategy, &FootballTeam::CoachingDefenseStrategy})
        for (int choice = 0; choice < 3; ++choice) {
            int wins = 0;
            for (auto& club : season->ListTeams) {
                // One club at a time sticks to the choice while the others keep theirs. Its own is
                // put back afterwards, or the next club would meet changed opponents.
                const int usual = std::exchange((*club).*tactic, choice);
                for (int i = 0; i < GAMES; ++i) {
                    // The offset runs from 1 to 31, so a club never meets itself. The last one, at
                    // index 31, starts with (31 + 1 + 0) % 32 = 0.
                    const auto other = season->ListTeams[(std::ranges::find(season->ListTeams, club) - season->ListTeams.begin() + 1 + i % 31) % 32];
                    FootballGame game(i % 2 ? club : other, i % 2 ? other : club, {});
                    while (!game.IsFinished) game.PlayNextAction();
                    // The club is at home when i is odd, so it has won when the home side's win
                    // and an odd i agree.
                    wins += game.HasHomeTeamWon() == (i % 2 == 1);
                }
                (*club).*tactic = usual;
            }
            // 32 clubs with 50 games each make 1,600 games for a choice, and the share won has to
            // lie between 41 and 58 percent.
            EXPECT_NEAR(100.0 * wins / GAMES / 32, 49.5, 8.5) << choice;
        }
}

// Matches are decided by who plays: about as often as in the sport.
TEST_F(FootballGameTest, BetterPlayersWinMoreOften) {
    constexpr int PAIRS = 50, GAMES = 12;
    int wins = 0;
    for (int pair = 0; pair < PAIRS; ++pair) {
        const auto better = MakeClub("Ottawa"), other = MakeClub("Denver");
        for (auto& player : better->ListPlayers) {
            // Training bonuses are cleared first, so that they don't add to the 15 points given to
            // each rating.
            player->TrainingBonus = player->TrainingBonusStats2 = player->TrainingBonusStats3 = 0;
            player->offensiveLinePassingRating += 15, player->offensiveLineRunningRating += 15;
            player->defensiveLinePassingRating += 15, player->defensiveLineRunningRating += 15;
            player->PotentialBonus += 15;
        }
        for (int i = 0; i < GAMES; ++i) {
            // Home and away alternate, so playing at home favours neither side.
            FootballGame game(i % 2 ? better : other, i % 2 ? other : better, {});
            while (!game.IsFinished) game.PlayNextAction();
            wins += game.HasHomeTeamWon() == (i % 2 == 1);
        }
    }
    // Of 600 games the better club must win more than 330 but fewer than 576: strength shows, yet
    // upsets remain possible.
    EXPECT_GT(wins, PAIRS * GAMES * 55 / 100);
    EXPECT_LT(wins, PAIRS * GAMES * 96 / 100);
}

TEST_F(FootballGameTest, AMatchGoesOnAfterARestart) {
    const auto season = FoundFootballLeague();
    const auto game = std::make_shared<FootballGame>(season->ListTeams[0], season->ListTeams[1], FootballGameConfig(*season->SeasonConfig, season->ListTeams[0]->Id));
    for (int i = 0; i < 40; ++i) game->PlayNextAction();
    // Changed in the middle of the match and in the game alone, so it can only come back from the
    // saved game.
    game->Home.CoachingOffenseStrategy = FootballGameStrategy::MediumPass;
    FootballDataContainer::Instance().SaveCurrentGame(game);
    RestartProgram();
    const auto restored = FootballDataContainer::Instance().GetCurrentGame();
    ASSERT_TRUE(restored);
    EXPECT_EQ(restored->PlaysPlayed, 40);
    // The old object stays alive through the restart and serves as the measure for the restored
    // one.
    EXPECT_EQ(restored->Situation.DistanceToGoal, game->Situation.DistanceToGoal);
    EXPECT_EQ(restored->Drive, game->Drive);
    EXPECT_EQ(restored->Home.CoachingOffenseStrategy, FootballGameStrategy::MediumPass);

    // Read before the match goes on, because the points are paid to the club by its end.
    const int points = restored->Home.Team->TrainingPoints;
    while (!restored->IsFinished) restored->PlayNextAction();
    EXPECT_EQ(restored->Home.Team->TrainingPoints, points + restored->Home.TrainingPoints) << "what was announced is paid";
    // Begun before the restart and ended after it, the match still counts once.
    EXPECT_EQ(restored->Home.Team->GetListPlayersOnOffense()[0]->SeasonGames, 1);
}

TEST_F(FootballGameTest, WhoIsPushedBackAfterTheCatchHasGainedLess) {
    FootballFieldPersonaEngine commentator({.listPassSuccessfulMessages = {{"YARDS"}}}, 3);
    FootballGame game = NewGame();
    game.LastAction.Type = FootballGameAction::PassAndRush;
    game.LastAction.Passer = 0, game.LastAction.Runner = 1;
    // The pass went 21 yards and the receiver then lost 4, so the text must say 21 - 4 = 17.
    game.LastAction.Yards = 21, game.LastAction.RushYards = -4;
    commentator.OnPlay(game);
    EXPECT_EQ(commentator.GetMessages().at(0), "17 yards");
}

TEST_F(FootballGameTest, WhatHappenedIsToldBeforeWhatCameOfIt) {
    FootballFieldPersonaEngine commentator({.listPassFailedMessages = {{"wide"}, {"high"}}, .listTurnChangeMessages = {{"TEAM come on"}}}, 3);
    FootballGame game = NewGame();
    game.LastAction.Type = FootballGameAction::PassFailed;
    commentator.OnPlay(game);
    const QString before = commentator.GetMessages()[0];
    game.LastAction.IsTurnover = true;
    commentator.OnPlay(game);
    // The newest play stands first, but within it the failed pass comes before the change of
    // possession. The second call must pick the line not used yet, so whichever came first, the
    // other one is expected. Lines get a capital letter, and TEAM becomes the club's name.
    EXPECT_EQ(commentator.GetMessages(), (QStringList{before == "Wide" ? "High" : "Wide", "Denver come on", before}));
}

TEST_F(FootballGameTest, AllLinesAreHeardBeforeOneReturns) {
    FootballFieldPersonaEngine commentator({.listPassFailedMessages = {{"wide"}, {"high"}, {"short"}}}, 3);
    QStringList told;
    for (int match = 0; match < 5; ++match)
        for (FootballGame game = NewGame(); !game.IsFinished;) {
            // Cleared before each play, so that the messages read below are those of that play
            // alone and no line is counted twice.
            commentator.Clear();
            game.PlayNextAction();
            commentator.OnPlay(game);
            for (auto& line : commentator.GetMessages()) told << line;
        }
    ASSERT_GE(told.size(), 6);
    // Only failed passes have lines here, three of them, so each block of three must hold three
    // different ones. An unfinished last round is left out.
    for (int i = 0; i + 3 <= told.size(); i += 3) EXPECT_EQ((QSet<QString>{told[i], told[i + 1], told[i + 2]}).size(), 3);
}
