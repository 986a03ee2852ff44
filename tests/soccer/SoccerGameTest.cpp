/*
 * Plays whole matches, one action after the other, and checks their results, statistics,
 * commentary and saved state. The fixture founds a league and sets up two of its clubs; a test
 * takes a new game between them, a finished one, or an average over many pairings. Several tests
 * are statistical: they compare totals of hundreds of random matches with a margin, so a change in
 * the engine's odds can move them. Games work on the clubs themselves, so tactics, ratings and
 * names set on a club hold for the later games of the same test.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "RandomExtension.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

#include <QRegularExpression>

class SoccerGameTest : public GameTest {
protected:
    SoccerGameTest() : season(FoundLeague()), home(season->ListTeams[1]), visitor(season->ListTeams[2]) {
        home->OrganizePositions();
        visitor->OrganizePositions();
    }

    SoccerGame NewGame() {
        // The constructor gets just the clubs, so the metadata has to be set before the first
        // action.
        SoccerGame game(home, visitor);
        game.GameMetadata = SoccerDataContainer::Instance().SoccerGameMetadata;
        return game;
    }
    SoccerGame PlayGame() {
        SoccerGame game = NewGame();
        while (!game.IsFinished()) game.PlayNextAction();
        return game;
    }
    // Of one thing, over many matches of all clubs.
    template <class Count> double Average(const Count& count) {
        constexpr int GAMES = 600;
        double sum = 0;
        const auto& clubs = season->ListTeams;
        for (std::size_t i = 0; i < GAMES; ++i) {
            // The visitor's distance from the home club is 1 + (i / n) % (n - 1), which runs from
            // 1 to n - 1, so no club meets itself. With 20 clubs, match 45 has club 5 at home and,
            // at a distance of 3, club 8 as visitor. It takes at least two clubs, or the inner
            // modulo would divide by zero. Home and visitor keep the last pairing afterwards.
            home = clubs[i % clubs.size()], visitor = clubs[(i + 1 + i / clubs.size() % (clubs.size() - 1)) % clubs.size()];
            sum += count(PlayGame());
        }
        return sum / GAMES;
    }

    // Has to stay above the clubs, because the constructor reads it to set them.
    const std::shared_ptr<SoccerSeason> season;
    std::shared_ptr<SoccerTeam> home, visitor;
};

TEST_F(SoccerGameTest, GoalsInTheBoxScoreAreTheResult) {
    for (int i = 0; i < 50; ++i) {
        const SoccerGame game = PlayGame();
        for (bool isHome : {true, false}) {
            int scored = 0, conceded = 0;
            // For a goalkeeper Goals means goals conceded, for everybody else goals scored. After
            // a 2-1 the home side's field players add up to 2 and its goalkeeper has 1; for the
            // visitors it is 1 and 2.
            for (auto& [id, stats] : game.GetTeamStats(isHome)) (stats.Position == SoccerPlayer::Goalkeeper ? conceded : scored) += stats.Goals;
            EXPECT_EQ(scored, isHome ? game.HomeScore : game.VisitorScore);
            EXPECT_EQ(conceded, isHome ? game.VisitorScore : game.HomeScore);
        }
    }
}

TEST_F(SoccerGameTest, FeelsLikeFootball) {
    const double goals = Average([](const SoccerGame& game) { return game.HomeScore + game.VisitorScore; });
    EXPECT_TRUE(goals > 1.8 && goals < 3.6) << goals;
    // The comparison gives 0 or 1, so the average is the share of draws: between 48 and 210 of 600
    // matches.
    const double draws = Average([](const SoccerGame& game) { return game.HomeScore == game.VisitorScore; });
    EXPECT_TRUE(draws > 0.08 && draws < 0.35) << draws;
    // Goalkeepers are left out, or every 3-0 would give the loser's goalkeeper a hat-trick. The
    // limit allows fewer than 30 in 600 matches.
    const double hatTricks = Average([](const SoccerGame& game) {
        int count = 0;
        for (const bool isHome : {true, false})
            for (auto& [id, line] : game.GetTeamStats(isHome)) count += line.Position != SoccerPlayer::Goalkeeper && line.Goals >= 3;
        return count;
    });
    EXPECT_LT(hatTricks, 0.05);
}

TEST_F(SoccerGameTest, TacticsDoWhatTheySay) {
    using Player = SoccerPlayer;
    using Strategies = SoccerGameStrategies;
    // What the home club has done so far, and where the ball is.
    struct Moment {
        // The game changes in place, so what it looked like before an action has to be copied out.
        // Passes are spread over the players' statistics and are added up here.
        explicit Moment(const SoccerGame& game)
            : line(game.CurrentBallPositionY), hasBall(game.IsBallAtHomeTeam), isDribbling(hasBall && !game.movingPlayerId.isEmpty()),
              isOnWing(game.CurrentBallPositionX == Player::Left || game.CurrentBallPositionX == Player::Right),
              isSaved(!game.LastLoopStopPlayerId.isEmpty()), fouls(game.GetFouls(true)), shots(game.GetShotsCount(true)) {
            for (auto& [playerId, stats] : game.HomeTeamStats) passes += stats.PassesAttempted;
        }
        Player::PositionType line;
        // hasBall has to stay in front of isDribbling, which is computed from it.
        bool hasBall, isDribbling, isOnWing, isSaved;
        int fouls, shots, passes = 0;
    };
    // Two settings of one tactic, and the event that should become more frequent from the first to
    // the second. The lambdas must not capture anything: that is what lets them turn into plain
    // function pointers and the table be constexpr.
    struct Case {
        const char* name;
        void (*little)(SoccerTeam&);
        void (*much)(SoccerTeam&);
        bool (*happens)(const Moment& before, const Moment& after);
    };
    // Each condition compares the moments around a single action, so a long pass is a ball that
    // gets from defence to attack in one step. A ball won by pressing must not come from a save,
    // which would be the goalkeeper's work. The midfielders' own dribbles need no setting for
    // little, since count() has already set everybody to NONE.
    constexpr Case CASES[] = {
        {"fouls of hard tacklers", [](auto& team) { team.GetStrategies().TackleStrategy = Strategies::SoftTackle; },
         [](auto& team) { team.GetStrategies().TackleStrategy = Strategies::AggressiveTackle; },
         [](auto& before, auto& after) { return after.fouls > before.fouls; }},
        {"balls won by pressing", [](auto& team) { team.GetStrategies().PressingStrategy = Strategies::RegularPressing; },
         [](auto& team) { team.GetStrategies().PressingStrategy = Strategies::HardPressing; },
         [](auto& before, auto& after) { return !before.hasBall && before.line == Player::Attack && after.hasBall && !after.isSaved; }},
        {"attacks over the wings", [](auto& team) { team.GetStrategies().OffenseStrategy = Strategies::Center; },
         [](auto& team) { team.GetStrategies().OffenseStrategy = Strategies::Wings; },
         [](auto& before, auto& after) { return before.hasBall && before.line == Player::Middle && after.line == Player::Attack && after.isOnWing; }},
        {"long passes", [](auto& team) { team.GetStrategies().PassingStrategy = Strategies::ShortPassing; },
         [](auto& team) { team.GetStrategies().PassingStrategy = Strategies::LongPassing; },
         [](auto& before, auto& after) { return before.hasBall && before.line == Player::Defense && after.hasBall && after.line == Player::Attack; }},
        {"passes in front of the goal", [](auto& team) { team.GetStrategies().OffensePacingStrategy = Strategies::NotPatient; },
         [](auto& team) { team.GetStrategies().OffensePacingStrategy = Strategies::Patient; },
         [](auto& before, auto& after) { return before.line == Player::Attack && after.passes > before.passes; }},
        {"the forwards' own passes", [](auto& team) { for (auto& player : team.ListPlayers) player->Strategy = Player::OFFENSE_SHOT; },
         [](auto& team) { for (auto& player : team.ListPlayers) player->Strategy = Player::OFFENSE_PASS; },
         [](auto& before, auto& after) { return before.line == Player::Attack && after.passes > before.passes; }},
        {"long shots", [](auto& team) { team.GetStrategies().LongRangShootingStrategy = Strategies::RareLongShots; },
         [](auto& team) { team.GetStrategies().LongRangShootingStrategy = Strategies::OftenLongShots; },
         [](auto& before, auto& after) { return before.line == Player::Attack && after.shots > before.shots; }},
        {"long goal kicks", [](auto& team) { team.GetStrategies().GoaliePassingStrategy = Strategies::ShortGoalKick; },
         [](auto& team) { team.GetStrategies().GoaliePassingStrategy = Strategies::LongGoalKick; },
         [](auto&, auto& after) { return after.isSaved && after.hasBall && after.line == Player::Middle; }},
        {"dribbles", [](auto& team) { team.GetStrategies().MidFieldMovingFrequency = Strategies::RarelyMoving; },
         [](auto& team) { team.GetStrategies().MidFieldMovingFrequency = Strategies::OftenMoving; },
         [](auto& before, auto& after) { return !before.isDribbling && after.isDribbling; }},
        {"the midfielders' own dribbles", [](auto&) {},
         [](auto& team) { for (auto& player : team.ListPlayers) player->Strategy = Player::MIDDLE_MOVE_OFFENSE; },
         [](auto& before, auto& after) { return !before.isDribbling && after.isDribbling; }},
    };
    for (auto& [name, little, much, happens] : CASES) {
        SCOPED_TRACE(name);
        // Everything is put back before the choice is made, so that no case inherits the tactics
        // of the one before. The players' own strategies are reset for the home club alone, as the
        // choices touch no other.
        const auto count = [&](void (*choose)(SoccerTeam&)) {
            home->SetStrategies({});
            visitor->SetStrategies({});
            for (auto& player : home->ListPlayers) player->Strategy = Player::NONE;
            choose(*home);
            int times = 0;
            for (int i = 0; i < 900; ++i)
                for (SoccerGame game = NewGame(); !game.IsFinished();) {
                    // Has to be taken before the action; the second moment is made right after it.
                    const Moment before(game);
                    game.PlayNextAction();
                    times += happens(before, Moment(game));
                }
            return times;
        };
        const int few = count(little);
        // With 0 on this side a single event on the other would be enough to pass, as 4 percent
        // more than nothing is nothing.
        EXPECT_GT(few, 0);
        // Asks for more than 4 percent on top: after 1000 events with little, at least 1041 with
        // much.
        EXPECT_GT(count(much), few * 1.04);
    }
}

TEST_F(SoccerGameTest, KnockoutsHaveAWinner) {
    int overtimes = 0;
    for (int i = 0; i < 200; ++i) {
        SoccerGame game = NewGame();
        // Set before the first action, so that the whole match is played as a knockout.
        game.GameConfig.IsEliminationGame = true;
        while (!game.IsFinished()) game.PlayNextAction();
        SoccerGameScore score;
        score.InitFromGame(game);
        EXPECT_FALSE(score.IsDraw());
        // The rest is about matches that went to overtime, and these must end with a lead of
        // exactly one goal.
        if (!score.HasGoneToOvertime()) continue;
        ++overtimes;
        EXPECT_EQ(score.GetWinnerScore() - score.GetLoserScore(), 1);
    }
    // Makes sure that the check above has had enough matches to look at.
    EXPECT_GT(overtimes, 10);
    // A visitor without players must neither stop the match from ending nor win it. This comes
    // last, because the squad is gone afterwards.
    visitor->ListPlayers.clear();
    SoccerGame walkover = NewGame();
    walkover.GameConfig.IsEliminationGame = true;
    while (!walkover.IsFinished()) walkover.PlayNextAction();
    EXPECT_EQ(walkover.WinnerTeam(), home);
}

TEST_F(SoccerGameTest, DifficultyIsForTheUser) {
    // Takes a pointer to the flag to be switched on; null leaves both off and gives the regular
    // game. The season in here is a bare configuration, not the fixture's league. The result is
    // the home club's average lead in goals.
    const auto lead = [&](bool SeasonConfig::*difficulty) {
        SeasonConfig season;
        if (difficulty) season.*difficulty = true;
        int goals = 0;
        for (int i = 0; i < 400; ++i) {
            SoccerGame game = NewGame();
            // The home club's id is passed as the user's, so the difficulty works against the home
            // side, and its lead shrinks.
            game.GameConfig = SoccerGameConfig(season, home->Id, false);
            while (!game.IsFinished()) game.PlayNextAction();
            goals += game.HomeScore - game.VisitorScore;
        }
        // Divided by a double, or the average would lose its fraction and the margins below their
        // meaning.
        return goals / 400.0;
    };
    const double regular = lead(nullptr), hard = lead(&SeasonConfig::IsHardMode), extreme = lead(&SeasonConfig::IsExtremeMode);
    EXPECT_GT(regular, hard + 0.5);
    EXPECT_GT(hard, extreme + 0.3);
}

// He stays on the pitch, loses every ball, and whoever meets him passes.
TEST_F(SoccerGameTest, WhoIsSentOffIsNoUse) {
    SoccerGameStats tackler;
    // Two yellow cards must add up to a red one without anybody showing it.
    for (int yellows = 0; yellows < 2; ++yellows) tackler.OnFoul(true, false);
    EXPECT_EQ(tackler.RedCards, 1);

    const auto sentOff = visitor->GetListPlayingPlayersAtPosition(SoccerPlayer::Defense);
    // Strong defenders make the contrast clear: what they prevent in a regular match is missing
    // when they are sent off.
    for (auto& player : sentOff) player->DefenseRating = 90;
    int goals = 0, goalsAgainstNobody = 0, ballsWon = 0;
    for (int i = 0; i < 200; ++i) {
        // Both matches of a round have the same clubs and ratings, and differ in the red cards
        // given before the first action.
        goals += PlayGame().HomeScore;
        SoccerGame game = NewGame();
        for (auto& player : sentOff) game.GetGameStats(*player, true)->OnFoul(false, true);
        while (!game.IsFinished()) game.PlayNextAction();
        goalsAgainstNobody += game.HomeScore;
        for (auto& player : sentOff) ballsWon += game.GetGameStats(*player, false)->Interceptions;
    }
    // At least 30 percent more goals: 200 in the regular matches call for more than 260 in the
    // others.
    EXPECT_GT(goalsAgainstNobody, 1.3 * goals);
    EXPECT_LT(ballsWon, 20) << "only from somebody else who was sent off";
}

// Whoever watches hears of each goal and card, and sees the match that would have been played without him.
TEST_F(SoccerGameTest, TheCommentatorMissesNothingAndChangesNothing) {
    for (int seed = 1; seed <= 20; ++seed) {
        RandomExtension::Seed(seed);
        const SoccerGame unwatched = PlayGame();
        // The same seed again, so both games draw the same numbers. If the commentary took one
        // from this sequence, everything after it would differ.
        RandomExtension::Seed(seed);
        SoccerGame game = NewGame();
        game.CoachTeamId = home->Id;
        while (!game.IsFinished()) {
            // Goals and yellow cards are added into one number. If it changes during an action,
            // there has to be a message.
            const auto events = [&] { return game.HomeScore + game.VisitorScore + game.GetYellowCards(true) + game.GetYellowCards(false); };
            const int before = events();
            game.PlayNextAction();
            EXPECT_TRUE(events() == before || !game.MessageToDisplay.isEmpty());
        }
        EXPECT_EQ(game.HomeScore, unwatched.HomeScore);
        EXPECT_EQ(game.VisitorScore, unwatched.VisitorScore);
        // Shots are more frequent than goals, so they show a difference that happens to leave the
        // score alone.
        EXPECT_EQ(game.GetShotsCount(true), unwatched.GetShotsCount(true));
    }
}

TEST_F(SoccerGameTest, TheCommentatorGetsNamesRight) {
    for (auto& team : {home, visitor}) {
        team->City = team->Name = "DEFENDERS";                                  // "DEFENDER" and "HEA" are words of the commentary's own
        for (auto& player : team->ListPlayers) player->Name = "SHEARER";
    }
    // Once the names are removed, three capitals in a row are a token left over or a piece of a
    // torn name. A capital S right behind a closing bold tag counts as one, too.
    const QRegularExpression leftover("[A-Z]{3}|</b>S");
    for (int i = 0; i < 20; ++i) {
        SoccerGame game = NewGame();
        game.CoachTeamId = home->Id;
        // The names are cut out of a copy, as remove() changes the string it is called on.
        for (; !game.IsFinished(); game.PlayNextAction())
            EXPECT_FALSE(QString(game.MessageToDisplay).remove("SHEARER").remove("DEFENDERS").contains(leftover)) << qPrintable(game.MessageToDisplay);
    }
}

TEST_F(SoccerGameTest, ANilNilCountsAsPlayed) {
    SoccerGameScore score;
    EXPECT_FALSE(score.HasBeenPlayed());
    // No action has been played and the score is 0-0. Goals alone therefore can't tell a match
    // that was played from one that wasn't.
    score.InitFromGame(NewGame());
    EXPECT_TRUE(score.HasBeenPlayed());
}

// Two changes in one place, other tactics, and the program left at half time: the result counts for the clubs of the league,
// and the next match starts as this one did.
TEST_F(SoccerGameTest, AMatchGoesOnAfterARestart) {
    const auto game = std::make_shared<SoccerGame>(NewGame());
    game->PrepareStrategiesForCoachGames();
    game->CoachTeamId = home->Id;
    // A copy, not a reference: the club's own tactics are changed below and compared with these
    // after the match.
    const auto usual = home->GetStrategies();
    const auto substitutes = game->GetPotentialSubs(home->Id);
    ASSERT_GE(substitutes.size(), 2u);
    const auto starter = home->GetListPlayingPlayersAtPosition(SoccerPlayer::Attack)[0];
    // Noted before the changes, because the place passes from the starter to the first substitute
    // and from him to the second.
    const auto place = starter->CurrentLineupWing;
    game->SubPlayer(home->Id, starter->Id, substitutes[0]->Id);
    game->SubPlayer(home->Id, substitutes[0]->Id, substitutes[1]->Id);
    game->SubPlayer(home->Id, substitutes[1]->Id, starter->Id);         // he has been on already
    // Three changes were asked for and two were made: the third would bring back somebody who has
    // already been on, so it must cost nothing.
    EXPECT_EQ(game->RemainingSubs, SoccerGame::MAX_SUBS - 2);
    // Takes whichever value the club doesn't use now, so the change can be seen whatever its usual
    // tactics are.
    const auto pressing = usual.PressingStrategy == SoccerGameStrategies::HardPressing ? SoccerGameStrategies::RegularPressing
                                                                                       : SoccerGameStrategies::HardPressing;
    home->GetStrategies().PressingStrategy = pressing;
    for (int i = 0; i < 50; ++i) game->PlayNextAction();
    SoccerDataContainer::Instance().SaveCurrentGame(game);
    RestartProgram();

    const auto resumed = SoccerDataContainer::Instance().GetCurrentGame();
    ASSERT_TRUE(resumed);
    EXPECT_EQ(resumed->ActionsPlayed, game->ActionsPlayed);
    EXPECT_EQ(resumed->HomeScore, game->HomeScore);
    EXPECT_EQ(resumed->GetShotsCount(true), game->GetShotsCount(true));
    // Looked up by id in the loaded season. The objects from before the restart are still there,
    // but the resumed match doesn't change them, so they serve as the expected values.
    const auto club = SoccerDataContainer::Instance().GetSeason()->GetTeamById(home->Id);
    const auto first = club->GetPlayerById(starter->Id), last = club->GetPlayerById(substitutes[1]->Id);
    EXPECT_EQ(last->CurrentLineupWing, place);
    EXPECT_FALSE(first->IsOnPitch());
    EXPECT_EQ(club->GetStrategies().PressingStrategy, pressing);

    while (!resumed->IsFinished()) resumed->PlayNextAction();
    // Each of the three has played one match, even the first substitute, who was replaced before
    // the first action.
    for (auto& id : {starter->Id, substitutes[0]->Id, substitutes[1]->Id}) EXPECT_EQ(club->GetPlayerById(id)->SeasonGames, 1);
    // At the end the starter is back in his place, eleven are on the pitch and the usual tactics
    // are restored, so nothing of this match reaches the next one.
    EXPECT_EQ(first->CurrentLineupWing, place);
    EXPECT_EQ(club->CountPlayingPlayers(), 11);
    EXPECT_EQ(club->GetStrategies(), usual);
}
