/*
 * Plays hockey matches action by action and checks the score, the lines, penalties, exchanges,
 * saving and the balance of tactics. Finish repeats PlayNextAction until the match is over; tests
 * that look inside a match call it themselves and compare the state before and after. The squad
 * lines of the match, its lineup and the players of the club are separate records, and several
 * tests compare one with another. Results are random, so totals over many matches are held to wide
 * bounds.
 */
#include "HockeyGameHelper.h"
#include "HockeyGameScore.h"
#include "HockeyTest.h"

class HockeyGameTest : public HockeyTest {
protected:
    // Built anew for each test, so the players come without figures from another test's matches.
    const std::shared_ptr<HockeyTeam> home = MakeClub("Boston"), visitor = MakeClub("Denver");

    static void Finish(HockeyGame& game) {
        while (!game.IsFinished) game.PlayNextAction();
    }
};

TEST_F(HockeyGameTest, TheBoxscoreIsTrue) {
    int overtimes = 0, penalties = 0;
    for (int match = 0; match < 300; ++match) {
        HockeyGame game(home, visitor);
        Finish(game);
        HockeyGameScore score;
        score.InitFromGame(game);
        ASSERT_NE(score.FinalHomeTeamScore, score.FinalVisitorTeamScore);
        if (score.WentToOvertime) {
            ++overtimes;
            // The first goal in overtime ends the match, so the winner can't be more than one
            // ahead.
            EXPECT_EQ(score.GetWinnerScore() - score.GetLoserScore(), 1);
        }
        for (const bool isHome : {true, false}) {
            // The second argument turns the side round: for the home club, ofOther makes true !=
            // true, which is the visitor.
            const auto sum = [&](int HockeyFigures::*figure, bool ofOther = false) { return score.GetSum(isHome != ofOther, figure); };
            EXPECT_EQ(sum(&HockeyFigures::Goals), score.GetTeamScore(isHome));
            EXPECT_EQ(sum(&HockeyFigures::GoalsAgainst), score.GetTeamScore(!isHome));
            // A shot is either stopped or goes in, and both are booked for the other side's
            // keeper: 30 shots may be 27 saves and 3 goals against.
            EXPECT_EQ(sum(&HockeyFigures::Shots), sum(&HockeyFigures::Saves, true) + sum(&HockeyFigures::GoalsAgainst, true));
            // At most one assist is given for a goal.
            EXPECT_LE(sum(&HockeyFigures::Assists), sum(&HockeyFigures::Goals));
            EXPECT_EQ(sum(&HockeyFigures::FaceoffWins), sum(&HockeyFigures::FaceoffLosses, true));
            EXPECT_EQ(score.GetTeamStats(isHome).size(), std::size_t(HockeyTeam::PLACES)) << "all who are dressed come on";
            penalties += sum(&HockeyFigures::PenaltiesTime);
        }
    }
    // Overtime has to come in 16 to 99 of the 300 matches, roughly one in twenty to one in three.
    EXPECT_GT(overtimes, 15);
    EXPECT_LT(overtimes, 100);
    EXPECT_GT(penalties, 300);
}

// Every action counts once: what the lines of a match say is what players and clubs have at its end.
TEST_F(HockeyGameTest, PlayersKeepWhatTheyDid) {
    HockeyGame game(home, visitor);
    Finish(game);
    for (auto& line : game.Home.Squad) {
        const auto player = home->GetPlayerById(line.PlayerId);
        // HasPlayed counts as 0 or 1, which fits because this is the first match of these players.
        EXPECT_EQ(player->SeasonGames, line.HasPlayed);
        EXPECT_EQ(player->SeasonFigures.Points(), line.Points());
        EXPECT_EQ(player->SeasonFigures.PenaltiesTime, line.PenaltiesTime);
        // A keeper who played has exactly one win or one loss. For everybody else, and for a
        // keeper who stayed on the bench, both are 0.
        EXPECT_EQ(player->SeasonFigures.Wins + player->SeasonFigures.Loses, player->IsGoalie() && line.HasPlayed);
    }
}

TEST_F(HockeyGameTest, FourLinesTakeTurns) {
    HockeyGame game(home, visitor);
    std::vector<int> lines(4), pairs(3);
    while (game.CurrentPeriod == 1) {
        // Line and pair are noted before the action, since the action itself may send on the next
        // ones.
        const int before = game.secondsPlayed, line = game.Home.Line, pair = game.Home.Pair;
        game.PlayNextAction();
        // Actions that take no time are left out, so what is counted is time on the ice.
        if (game.secondsPlayed != before) ++lines[line], ++pairs[pair];
    }
    // Both add up to the same 110 timed actions: 44 + 40 + 24 + 2 and 60 + 40 + 10. The first line
    // gets the largest share and the fourth hardly any.
    EXPECT_EQ(lines, (std::vector{44, 40, 24, 2}));
    EXPECT_EQ(pairs, (std::vector{60, 40, 10}));
    EXPECT_EQ(game.Home.Line, 0);
}

TEST_F(HockeyGameTest, WhoSitsInTheBoxDoesNothingUntilHeComesBack) {
    HockeyGame game(home, visitor);
    const int first = game.Home.Attackers[1];
    game.Home.Penalize(first, 120);
    const int shots = game.Home.Squad[first].Shots;
    while (game.Home.IsPenalized(first)) {
        game.PlayNextAction();
        ASSERT_FALSE(game.LastAction.IsHomeAttacking && game.LastAction.Attacker == first);
    }
    // The clock moves by whole actions, so the penalty of 120 seconds is found to be over at 121.
    EXPECT_EQ(game.secondsPlayed, 121);
    EXPECT_EQ(game.Home.Squad[first].Shots, shots);
    // Penalize takes seconds, while the figures hold minutes: 120 / 60 = 2.
    EXPECT_EQ(game.Home.Squad[first].PenaltiesTime, 2);
}

TEST_F(HockeyGameTest, AnExchangeWaitsForTheNextLineAndEndsWithTheMatch) {
    HockeyGame game(home, visitor);
    const int leaving = game.Home.Lineup[3];        // left wing of the second line
    const auto isSpare = [&](const HockeyGameStats& line) { return line.Position == HockeyPlayer::LeftWing && !line.HasPlayed; };
    std::vector<int> spare;
    // HasPlayed is still false for men further down the lineup too, so those who are due to come
    // on are left out here.
    for (int i = 0; i < int(game.Home.Squad.size()); ++i)
        if (isSpare(game.Home.Squad[i]) && !std::ranges::count(game.Home.Lineup, i)) spare.push_back(i);
    ASSERT_FALSE(spare.empty());
    game.Home.Exchange(leaving, spare[0]);
    game.Home.Exchange(game.Home.Goalie(), spare[0]);               // nobody but a goalkeeper goes into goal
    // The man who leaves belongs to the second line, so nothing changes on the ice until that
    // line's turn.
    EXPECT_FALSE(game.Home.IsOnIce(spare[0]));
    Finish(game);
    EXPECT_TRUE(game.Home.Squad[spare[0]].HasPlayed);
    EXPECT_FALSE(game.Home.Squad[leaving].HasPlayed);
    // The exchange touched the lineup of the match alone; in the club he still has his place 3.
    EXPECT_EQ(home->GetPlayerAt(3)->Id, game.Home.Squad[leaving].PlayerId);
}

TEST_F(HockeyGameTest, AnInterruptedMatchGoesOnWithTheLeaguesPlayers) {
    auto season = FoundHockeyLeague();
    const auto today = season->GetTodayTeamGameScore(season->ListTeams[0]->Id);
    // Uses clubs of the league and not those of the fixture, because after the restart the match
    // has to find its players in the saved season.
    const auto game = std::make_shared<HockeyGame>(season->GetTeamById(today->homeTeamId), season->GetTeamById(today->visitorTeamId));
    while (game->CurrentPeriod < 2) game->PlayNextAction();
    HockeyDataContainer::Instance().SaveCurrentGame(game);
    const int score = game->Home.Score, shots = game->Home.Squad[game->Home.Attackers[0]].Shots;
    RestartProgram();

    // The season must be fetched again: the old pointer leads to players from before the restart,
    // and the restored match writes to the loaded ones.
    season = HockeyDataContainer::Instance().GetSeason();
    const auto restored = HockeyDataContainer::Instance().GetCurrentGame();
    ASSERT_TRUE(restored);
    EXPECT_EQ(restored->Home.Score, score);
    EXPECT_EQ(restored->Home.Squad[restored->Home.Attackers[0]].Shots, shots);
    Finish(*restored);
    const auto& line = restored->Home.Squad[restored->Home.Goalie()];
    // The saves from before the restart have to be in the sum as well, and must be there once.
    EXPECT_EQ(season->GetPlayerById(line.PlayerId)->SeasonFigures.Saves, line.Saves);

    // Whoever was traded meanwhile leaves no match to go on with.
    HockeyDataContainer::Instance().SaveCurrentGame(std::make_shared<HockeyGame>(season->ListTeams[0], season->ListTeams[1]));
    // The saved match still has this man in its squad, but the saved season no longer has him in
    // the club. After the restart the two don't fit, and no match may be offered.
    season->ListTeams[0]->RemovePlayerById(season->ListTeams[0]->ListPlayers[0]->Id);
    DataContainer::Instance().SaveSeason(false);
    RestartProgram();
    EXPECT_FALSE(HockeyDataContainer::Instance().GetCurrentGame());
}

// Nobody chooses between one good plan and ten bad ones.
TEST_F(HockeyGameTest, EveryTacticIsWorthTrying) {
    // With 2500 matches chance moves the share of wins by about one point, so the 7 allowed below
    // are for real differences between the plans.
    constexpr int MATCHES = 2500;
    const auto winsWith = [&](HockeyOffense offense, HockeyDefense defense) {
        int wins = 0;
        for (int match = 0; match < MATCHES; ++match) {
            // The same club plays itself, so players can't explain the result. The visitor gets
            // another id, or the two sides couldn't be told apart.
            HockeyGame game(home, home);
            game.Visitor.TeamId = "the same club";
            std::ranges::fill(game.Home.OffenseStrategies, offense);
            std::ranges::fill(game.Home.DefenseStrategies, defense);
            std::ranges::fill(game.Visitor.OffenseStrategies, HockeyOffense::LeftWing);
            std::ranges::fill(game.Visitor.DefenseStrategies, HockeyDefense::PhysicalDefense);
            Finish(game);
            wins += game.HasHomeTeamWon();
        }
        return 100.0 * wins / MATCHES;
    };
    // The visitor keeps one plan throughout, and the home side changes either its attack or its
    // defence, so a result belongs to a single tactic. From 45 to 59 wins in a hundred are
    // accepted.
    for (int offense = 0; offense < 6; ++offense) EXPECT_NEAR(winsWith(HockeyOffense(offense), HockeyDefense::PhysicalDefense), 52, 7) << offense;
    for (int defense = 1; defense < 5; ++defense) EXPECT_NEAR(winsWith(HockeyOffense::LeftWing, HockeyDefense(defense)), 52, 7) << defense;
}

TEST_F(HockeyGameTest, HarderLevelsTakeFromTheUsersShots) {
    const QString user = "user";
    struct Case { bool isHard, isExtreme; double own, others; };
    // The first value applies when the user shoots, the second when others shoot against him. The
    // extreme level doubles what is taken from him, 0.025 to 0.05, but gives his rivals no more
    // than the hard one.
    for (const Case& level : {Case{false, false, 0, 0}, Case{true, false, 0.025, -0.025}, Case{false, true, 0.05, -0.025}}) {
        HockeyGameConfig config;
        config.UserTeamId = user;
        config.IsHardMode = level.isHard, config.IsExtremeMode = level.isExtreme;
        EXPECT_EQ(HockeyGameHelper::GetHandicap(config, user, "another"), level.own);
        EXPECT_EQ(HockeyGameHelper::GetHandicap(config, "another", user), level.others);
        EXPECT_EQ(HockeyGameHelper::GetHandicap(config, "another", "a third"), 0) << "nobody else plays on a level";
    }
}
