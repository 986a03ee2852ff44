/*
 * Plays whole matches between two clubs and checks that the score, the boxscore, the table of
 * innings and the players' season figures tell the same story. One pair of clubs serves a whole
 * test, so figures add up from match to match, and tests that play many call Rest() before each. A
 * match goes through PlayToEnd() and then ClosingGame(), after which the score and the players are
 * read. Most results are drawn at random, so many expectations are bounds over many matches rather
 * than exact values.
 */
#include "BaseballGameHelper.h"
#include "BaseballGameScore.h"
#include "BaseballInGameMessages.h"
#include "BaseballStatsEngine.h"
#include "BaseballTables.h"
#include "BaseballTest.h"
#include "JsonConverter.h"
#include "Saved.h"

#include <QRegularExpression>

class BaseballGameTest : public BaseballTest {
protected:
    // The pointers are const, the clubs behind them are not. GoogleTest builds a new fixture for
    // each test, so season figures start afresh with every test; the totals at the end of
    // TheRulesHold depend on that.
    const std::shared_ptr<BaseballTeam> home = MakeClub("Boston"), visitor = MakeClub("Denver");

    // Brings both clubs to the same starting point before a match: without it, the energy left
    // over from earlier matches would weigh on later ones, and the starters wouldn't be rotated.
    void Rest() {
        for (auto& club : {home, visitor}) {
            for (auto& player : club->GetListAllPlayers()) player->Energy = 100;
            club->RotateStarters();
        }
    }
    // The game lives only inside this call. What stays is the returned score and what
    // ClosingGame() has written into the players of both clubs.
    BaseballGameScore Play() {
        Rest();
        BaseballGame game(home, visitor, {});
        game.PlayToEnd();
        game.ClosingGame();
        BaseballGameScore score;
        score.InitFromGame(game);
        return score;
    }
    static int CountOuts(const std::vector<GameHit>& inning) { return int(std::ranges::count_if(inning, &GameHit::isOut)); }
};

// Whatever happens in it, a match obeys its rules, and everything that is told of it says the same.
TEST_F(BaseballGameTest, TheRulesHold) {
    const BaseballTables tables;
    // These count the rarer courses a match can take. They are compared with lower bounds at the
    // end, since the checks inside the loop would also pass if no such match had come up.
    int walkoffs = 0, extraInnings = 0, saves = 0;
    for (int match = 0; match < 300; ++match) {
        SCOPED_TRACE(match);
        const BaseballGameScore score = Play();
        ASSERT_TRUE(score.HasBeenPlayed());
        const int innings = score.InningsCount();
        ASSERT_GE(innings, 9);
        extraInnings += innings > 9;
        // Innings count from 1 and the vectors from 0. The visitors bat first, so even their last
        // half runs to its three outs.
        for (int inning = 1; inning <= innings; ++inning) EXPECT_EQ(CountOuts(score.VisitorHitResults[inning - 1]), 3);
        // Who leads needs no last half, and who takes the lead in it stops there.
        const bool isLastPlayed = int(score.HomeHitResults.size()) == innings, isWalkoff = isLastPlayed && score.homeTeamScore > score.visitorTeamScore;
        // When the last home half was not needed, HomeHitResults is one shorter than the innings,
        // 8 against 9 for example, and then the home team must be ahead.
        EXPECT_TRUE(isLastPlayed || score.homeTeamScore > score.visitorTeamScore);
        for (int inning = 1; inning < innings; ++inning) EXPECT_EQ(CountOuts(score.HomeHitResults[inning - 1]), 3);
        // Of a last half that was played, exactly one thing is true: it has three outs, or the
        // home team won in it. A home win with three outs fails here, and so does a defeat or a
        // tie with two.
        EXPECT_TRUE(!isLastPlayed || (CountOuts(score.HomeHitResults.back()) == 3) != isWalkoff);
        walkoffs += isWalkoff;

        const auto board = tables.PeriodByPeriod(score);
        for (const bool isHome : {false, true}) {
            // A boxscore made from one side's hits holds that side's batters and the pitchers they
            // faced, which is why both sums below come from the same object. A side's errors
            // happen while the other bats, so they are read from the other boxscore.
            const BaseballBoxscore own(score.GetHitResults(isHome)), other(score.GetHitResults(!isHome));
            BatterFigures batting;
            PitcherFigures pitching;
            for (auto& [id, line] : own.Batters) {
                batting += line;
                EXPECT_EQ(line.ReplacedId, QString()) << "the nine who began ended it";
            }
            for (auto& [id, line] : own.Pitchers) pitching += line;
            EXPECT_EQ(batting.Runs, score.GetTeamScore(isHome));
            // Runs of a pitcher leaves out the unearned ones: five runs scored with one unearned
            // must stand as 4 + 1.
            EXPECT_EQ(pitching.Runs + pitching.NotEarnedRuns, batting.Runs);
            EXPECT_EQ(pitching.Hits, batting.Hits);
            EXPECT_EQ(pitching.Strikeouts, batting.Strikeouts);
            EXPECT_LE(batting.Rbi, batting.Runs);
            EXPECT_GE(batting.Runs, batting.Homeruns);
            const QStringList& line = board.Lines[isHome].Values;
            int runs = 0;
            // The last three values are the totals of runs, hits and errors, so with 12 values the
            // loop adds up 0 to 8. toInt() gives 0 for text that is no number, so such an entry
            // adds nothing.
            for (qsizetype inning = 0; inning < line.size() - 3; ++inning) runs += line[inning].toInt();
            EXPECT_EQ(runs, batting.Runs);
            EXPECT_EQ(line[line.size() - 3].toInt(), batting.Runs);
            EXPECT_EQ(line[line.size() - 2].toInt(), batting.Hits);
            EXPECT_EQ(line[line.size() - 1].toInt(), other.CountErrors());
        }
        saves += !score.SavedById.isEmpty();
        EXPECT_TRUE(score.SavedById.isEmpty() || (innings == 9 && !isWalkoff)) << "whoever loses a lead has saved nothing";
    }
    EXPECT_GT(walkoffs, 0);
    EXPECT_GT(extraInnings, 5);
    EXPECT_GT(saves, 20);
    // Each match must leave one win and one loss among the pitchers of both clubs, hence 300 of
    // each, and as many saves as the scores named.
    int wins = 0, losses = 0, saved = 0;
    for (auto& club : {home, visitor})
        for (auto& pitcher : club->listPitchers) wins += pitcher->SeasonFigures.Wins, losses += pitcher->SeasonFigures.Loses, saved += pitcher->SeasonFigures.Saves;
    EXPECT_EQ(wins, 300);
    EXPECT_EQ(losses, 300);
    EXPECT_EQ(saved, saves);
}

// The same men on both sides: it is a level match, unless the user has asked for less.
TEST_F(BaseballGameTest, DifficultyWeighsOnTheUserAlone) {
    *visitor = DeepCopy(*home);
    // The copy has the same ids as the original. With the suffix the twins can be told apart, and
    // UserTeamId further down names the home club alone.
    for (auto& player : visitor->GetListAllPlayers()) player->Id += "'s twin";
    visitor->Id += "'s twin";
    const auto share = [&](const BaseballGameConfig& config) {
        // With 2500 matches the standard error of a share near 50% is about one point, so the
        // tolerances of 6 and 7 are rarely missed by chance.
        constexpr int MATCHES = 2500;
        int wins = 0;
        for (int match = 0; match < MATCHES; ++match) {
            Rest();
            BaseballGame game(home, visitor, config);
            game.PlayToEnd();
            wins += game.HasHomeTeamWon();
        }
        return 100.0 * wins / MATCHES;
    };
    // Both modes are on but UserTeamId is unset, so neither club may suffer from them.
    BaseballGameConfig config;
    config.IsHardMode = config.IsExtremeMode = true;
    EXPECT_NEAR(share(config), 50, 6) << "nobody here is the user";
    // From here the home club is the user's, and one mode is on at a time so that their effects
    // can be compared: 28 to 42% of wins in hard mode, fewer in extreme mode but still more than
    // 12%.
    config.UserTeamId = home->Id, config.IsExtremeMode = false;
    const double hard = share(config);
    config.IsHardMode = false, config.IsExtremeMode = true;
    const double extreme = share(config);
    EXPECT_NEAR(hard, 35, 7);
    EXPECT_LT(extreme, hard);
    EXPECT_GT(extreme, 12);
}

// All that happened stands once in the players' books.
TEST_F(BaseballGameTest, PlayersKeepWhatTheyDid) {
    // A single match on new clubs, so the season figures must equal the lines of that one
    // boxscore.
    const BaseballGameScore score = Play();
    for (const bool isHome : {true, false}) {
        const BaseballBoxscore batting(score.GetHitResults(isHome)), fielding(score.GetHitResults(!isHome));
        for (auto& batter : (isHome ? home : visitor)->listBatters) {
            // The bench is compared as well: who never batted must show 0 in both places.
            const BatterGameStats line = batting.GetBatter(batter->Id);
            EXPECT_EQ(batter->SeasonFigures.AtBat, line.AtBat);
            EXPECT_EQ(batter->SeasonFigures.Hits, line.Hits);
            // The comparison gives 1 for whoever had a position and 0 for the bench, which is also
            // the number of games expected.
            EXPECT_EQ(batter->SeasonGames, batter->currentPosition != BaseballBatter::Bench);
        }
        // A pitcher's outs are found in the hits of the side he faced, hence the opposite
        // boxscore.
        for (auto& pitcher : (isHome ? home : visitor)->listPitchers) EXPECT_EQ(pitcher->SeasonFigures.Outs, fielding.GetPitcher(pitcher->Id).Outs);
    }
}

// What a runner does becomes his career, from which his next attempt is drawn: it has to bring him back towards the others.
TEST_F(BaseballGameTest, RunnersCareersDontRunAway) {
    // With 100 attempts behind him, the runner's steals are his percentage. A successful 85 must
    // yield a chance below 0.85 and a poor 55 one above 0.55, each against a catcher who favours
    // the opposite, so that repeated attempts pull both towards the middle.
    const auto getChance = [](int stealsOfHundred, int defense) {
        BaseballBatter runner, catcher;
        runner.CareerFigures.StealsAttempts = 100, runner.CareerFigures.Steals = stealsOfHundred;
        catcher.preferedPosition = BaseballBatter::Catcher, catcher.DefenseRating = defense;
        return BaseballGameHelper::GetStealProbability(runner, &catcher, BaseballPitcher());
    };
    EXPECT_LT(getChance(85, 50), 0.85) << "even where catchers are weak";
    EXPECT_GT(getChance(55, 60), 0.55) << "even where they are good";
}

TEST_F(BaseballGameTest, TheCoachChangesPitchersAndHitters) {
    BaseballGame game(home, visitor, {});
    const auto reliever = home->ListRelievers()[1];
    game.CoachCallsForBullpen(true, reliever->Id);              // the visitors bat: he comes at once
    EXPECT_EQ(game.Home.CurrentPitcher().Id, reliever->Id);
    // The bullpen lists its men as indexes into Pitchers, and whoever has come in must be gone
    // from that list.
    for (const int left : game.Home.Bullpen.GetPossibleRelievers()) EXPECT_NE(game.Home.Pitchers[left]->Id, reliever->Id);

    // The reference stays with the man himself, so it still names him once CurrentBatter() gives
    // the substitute. His position is read before the change for the same reason: the substitute
    // has to take over his place in the field too.
    const BaseballBatter& replaced = game.Visitor.CurrentBatter();
    const auto position = game.Visitor.Lineup[game.Visitor.CurrentBatterIndex].Position;
    const auto substitute = game.Visitor.Batters[game.Visitor.GetPotentialPinchHitters()[0]];
    ASSERT_TRUE(game.ReplacePinchHitter(substitute->Id));
    EXPECT_EQ(game.Visitor.CurrentBatter().Id, substitute->Id);
    EXPECT_EQ(game.Visitor.FindFielder(position)->Id, substitute->Id);
    EXPECT_FALSE(game.ReplacePinchHitter(replaced.Id)) << "who has left doesn't come back";
    // A batter of the other club is refused.
    EXPECT_FALSE(game.ReplacePinchHitter(home->listBatters.back()->Id));
    game.PlayToEnd();
    game.ClosingGame();
    EXPECT_EQ(substitute->currentPosition, BaseballBatter::Bench) << "tomorrow everybody has his place back";
    EXPECT_EQ(substitute->SeasonGames, 1);
    EXPECT_EQ(replaced.SeasonGames, 1);
}

// Before the ninth he is needed only when nobody else is left.
TEST_F(BaseballGameTest, TheCloserWaitsForTheNinth) {
    const QString closer = home->ListRelievers()[0]->Id;
    home->SetCloser(*home->getPitcherById(closer));
    int closed = 0;
    for (int match = 0; match < 100; ++match) {
        Rest();
        BaseballGame game(home, visitor, {});
        // True only while the closer is the current pitcher, so the loop below stops as soon as he
        // comes in.
        const auto hasCome = [&] { return game.Home.CurrentPitcher().Id == closer; };
        while (!game.IsFinished && game.currentInning < 9 && !hasCome()) game.PlayNextPitch();
        // The loop can end before the ninth because he came in, and that is accepted only if no
        // other reliever was left.
        EXPECT_TRUE(game.currentInning >= 9 || game.Home.Bullpen.GetPossibleRelievers().empty());
        game.PlayToEnd();
        closed += hasCome();
    }
    EXPECT_GT(closed, 25);
}

// The order has nine places, so entries 0, 9 and 18 share one: "a", then "first", then "second".
// The second substitute must also be traced back to "a", who began there, and not to the man he
// relieved.
TEST_F(BaseballGameTest, PinchHittersAreToldByWhoBeganInTheirPlace) {
    GameHits hits(1);
    for (const char* batter : {"a", "b", "c", "d", "e", "f", "g", "h", "i", "first", "b", "c", "d", "e", "f", "g", "h", "i", "second"})
        hits[0].push_back({.hitterId = batter, .result = GameHit::SINGLE});
    const BaseballBoxscore boxscore(hits);
    for (const char* pinchHitter : {"first", "second"}) EXPECT_EQ(boxscore.GetBatter(pinchHitter).ReplacedId, "a");
}

// Kept between two batters, it goes on there as if nobody had closed the program.
TEST_F(BaseballGameTest, AMatchGoesOnWhereItWasLeft) {
    const auto season = FoundBaseballLeague();
    const auto first = season->ListTeams[0], second = season->ListTeams[1];
    const auto game = std::make_shared<BaseballGame>(first, second, BaseballGameConfig());
    for (int batters = 0; batters < 50; ++batters) game->PlayNextPitch();
    BaseballDataContainer::Instance().SaveCurrentGame(game);
    VoEngine::SaveSeasonAndPlayer(*season, true);
    // Seeding at the start of each run gives both matches the same random draws, whichever is
    // played first. If saving lost something that influences play, the results would be likely to
    // differ.
    const auto finish = [](BaseballGame& match) {
        RandomExtension::Seed(5);
        match.PlayToEnd();
        return std::tuple(match.Home.Score, match.Visitor.Score, match.currentInning);
    };
    const int inning = game->currentInning, outs = game->numberOfOuts;
    const auto bases = game->Bases;
    // The local pointer keeps the original match alive across the restart, so it can be played on
    // beside the restored one.
    RestartProgram();
    const auto restored = BaseballDataContainer::Instance().GetCurrentGame();
    ASSERT_TRUE(restored);
    EXPECT_EQ(restored->currentInning, inning);
    EXPECT_EQ(restored->numberOfOuts, outs);
    EXPECT_EQ(restored->Bases, bases);
    EXPECT_EQ(finish(*restored), finish(*game));
}

// Each line in turn, at a home run and at a strikeout, with names that look like words to be filled.
TEST_F(BaseballGameTest, TheCommentatorCallsEverybodyByName) {
    // Finds words in capitals of two or more characters, except those beginning like the batter's
    // names. PITC is searched for separately, since a half-filled "PITCher" has no word boundary
    // after its capitals.
    const QRegularExpression leftover("\\b(?!ANNA|HERMAN)[A-Z][A-Z0-9]+\\b|PITC");
    BaseballGame game(home, visitor, {});
    game.currentInning = 5;
    auto& batter = *home->listBatters[0];
    auto& pitcher = *visitor->listPitchers[0];
    batter.Name = "ANNA HERMAN", batter.Gender = SportsPlayer::GENDER_FEMALE;
    const auto commentator = JsonConverter::FromResFile<BaseballInGameMessages>("Data/baseball/BaseballInGameMessages");
    ASSERT_EQ(commentator.ListMessages.size(), 90u);
    int told = 0;
    // Every line is given to a message object of its own, so a text can come from no other line,
    // and an empty text means that this line doesn't suit the result or the level.
    for (auto& line : commentator.ListMessages)
        for (const int level : {int(SportsPlayer::PLAYER_LEVEL_ROOKIE), int(SportsPlayer::PLAYER_LEVEL_ALL_STAR)})
            for (const auto result : {GameHit::HOMERUN, GameHit::STRIKEOUT}) {
                batter.PlayerLevel = pitcher.PlayerLevel = level;
                const QString text = BaseballInGameMessages{101, 101, {line}}.ShouldShowMessage(game, result, batter, pitcher);
                EXPECT_FALSE(text.contains(leftover)) << qPrintable(text);
                told += !text.isEmpty();
            }
    // 162 texts out of 90 × 2 × 2 = 360 calls, the leading 2s standing for the two levels.
    // Changing the lines in the resource file changes this sum and the 90 above.
    EXPECT_EQ(told, 2 * (32 + 40) + 2 * 4 + 2 * 5) << "a newcomer and everybody else have some lines of their own";
}
