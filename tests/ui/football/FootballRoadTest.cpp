/*
 * Plays American football through the user interface: a game is founded by tapping, moved on by
 * taps and simulated time, and then the season, club and match behind the screens are compared
 * with what is shown. The accessors of the fixture look their object up at each call, so nothing
 * has to be carried over a restart of the program. PlayUntil walks through the days of a season,
 * while WatchUntil stays within one match and moves its clock. Conditions are passed to both as
 * functions and are asked again before every step.
 */
#include "DataContainer.h"
#include "EpicEngine.h"
#include "FootballDataContainer.h"
#include "FootballGame.h"
#include "FootballSeason.h"
#include "LineupRow.h"
#include "MyPlayerEngine.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"

// American football as it is played: founded, watched and managed by tapping.
class FootballRoadTest : public ScreenTest {
protected:
    using Action = FootballGameAction;

    // Dereferences what the container holds at this moment, so a game has to be founded first.
    // Game further down also needs a match under way, which is why WatchUntil waits for one.
    static FootballSeason& Season() { return *FootballDataContainer::Instance().GetSeason(); }
    static FootballTeam& Club() { return *Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    static FootballGame& Game() { return *FootballDataContainer::Instance().GetCurrentGame(); }
    // The pointer to member chooses which figure is added up. These are figures of a season, so
    // they stand for a single match only while the team has played no other.
    static int Sum(const FootballTeam& team, int FootballFigures::*figure) {
        int sum = 0;
        for (auto& player : team.ListPlayers) sum += player->SeasonFigures.*figure;
        return sum;
    }

    // Asks before the first step, so nothing is played if the condition already holds. The
    // assertions leave this helper only; the calling test goes on after them.
    void PlayUntil(const std::function<bool()>& isThere) {
        for (int steps = 0; !isThere(); ++steps) {
            ASSERT_LT(steps, 400) << "stuck on " << qPrintable(CurrentName()) << " on day " << Season().CurrentDay;
            // HasFailure also counts an EXPECT that failed earlier in the test, so a walk through
            // a whole season is not begun or continued after it.
            ASSERT_FALSE(HasFailure()) << "on day " << Season().CurrentDay;
            GoOn();
        }
    }
    void WatchUntil(const std::function<bool()>& isThere) {
        while (!FootballDataContainer::Instance().GetCurrentGame() && !HasFailure()) Advance(50);
        // The end of the match ends the watch as well, and so does the limit of 4000 steps.
        // Whoever needs the condition itself has to check it afterwards.
        for (int i = 0; i < 4000 && !isThere() && !Game().IsFinished; ++i) {
            Advance(50);
            // The break between the halves is passed by a tap, so one watch can span both.
            if (Shows("Second half")) Touch("Second half");
        }
        for (int i = 0; i < 11; ++i) Advance(50);            // the ball has arrived, what is rare is still held
    }
};

// A match with another preference, left in the middle of a drive and again at its end: it goes on there, and all books agree about it.
TEST_F(FootballRoadTest, AMatchSurvivesTheProgram) {
    FoundByTapping("football");
    // Differs from the present strategy and stays within 0 to 2: 0 becomes 1, and 2 becomes 0.
    const int wish = (Club().CoachingOffenseStrategy + 1) % 3;
    Touch("PlayButton");
    WatchUntil([] { return Game().Drive.size() > 3; });
    Tap("PauseButton");
    Tap("StrategiesButton");
    Tap(QuindrelComponent::GetStringArray("football_offense")[wish], Find("Strategy0"));
    SavePicture("FootballTactics");
    Tap("ConfirmStrategiesButton");
    const bool isHome = Game().Home.TeamId == Club().Id;
    EXPECT_EQ(Game().GetSide(isHome).CoachingOffenseStrategy, wish);
    // Both values are copies, so they outlast the restart and can be compared with what was
    // loaded.
    const int plays = Game().PlaysPlayed;
    const auto drive = Game().Drive;

    RestartProgram();
    screens->DisplayScene("MainMenuScene");
    Settle();
    EXPECT_TRUE(Shows("Season 1, week 1"));
    screens->DisplayScene("GameScene");
    Settle();
    EXPECT_TRUE(Shows("Game in progress"));
    EXPECT_EQ(Game().PlaysPlayed, plays);
    EXPECT_EQ(Game().Drive, drive);
    EXPECT_EQ(Game().GetSide(isHome).CoachingOffenseStrategy, wish);
    screens->LoadScreen("Game/Game", {}, true);
    // A condition that never holds watches the match to its end. The step limit could stop it too,
    // hence the assertion below.
    WatchUntil([] { return false; });
    ASSERT_TRUE(Game().IsFinished);
    // The match is finished here but still the current one. The program restarts in this gap, and
    // PlayButton must then lead to the score and leave no current match behind.
    RestartProgram();
    screens->DisplayScene("GameScene");
    Settle();
    Tap("PlayButton");
    ASSERT_EQ(CurrentName(), "GameScoreScreen");

    const auto result = Season().GetTodayTeamGameScore(Club().Id);
    EXPECT_FALSE(FootballDataContainer::Instance().GetCurrentGame());
    for (const bool ofHome : {true, false}) {
        const auto& team = *Season().GetTeamById(ofHome ? result->homeTeamId : result->visitorTeamId);
        // Touchdowns are counted by those who caught or ran them; adding the passer's would count
        // a pass twice. Two caught, one run and one field goal make 7 * 3 + 3 = 24.
        const int touchdowns = Sum(team, &FootballFigures::ReceivedTouchdowns) + Sum(team, &FootballFigures::RushedTouchdowns);
        EXPECT_EQ(7 * touchdowns + 3 * Sum(team, &FootballFigures::FgMade), result->GetTeamScore(ofHome));
        // The comparison gives 0 or 1, which fits the number of wins because this is the first
        // match of the season.
        EXPECT_EQ(Season().GetTeamStatsById(team.Id)->Wins, result->GetWinnerTeamId() == team.Id);
    }
    Tap("BoxscoreButton");
    SavePicture("FootballBoxscore");
}

TEST_F(FootballRoadTest, AMatchShowsItsMoments) {
    FoundByTapping("football");
    screens->LoadScreen("Game/Game", {}, true);
    // Down counts from 0: 2 is the third down, and the 3 awaited next is shown as "4th and".
    WatchUntil([] { return Game().PlaysPlayed > 8 && Game().Situation.Down == 2; });
    SavePicture("FootballMatch");
    WatchUntil([] { return Game().Situation.Down == 3; });
    EXPECT_TRUE(Find("Down")->property("text").toString().startsWith("4th and "));
    SavePicture("FootballFourthDown");
    WatchUntil([] {
        // The condition also acts: until a touchdown comes, each call puts the ball one yard from
        // the goal. Fields not named here fall back to their defaults. After the touchdown the
        // situation is left alone, so the screen can be checked.
        if (!Game().LastAction.IsTouchdown) Game().Situation = {.YardsToGo = 1, .DistanceToGoal = 1};
        return Game().LastAction.IsTouchdown;
    });
    EXPECT_TRUE(Shows("Touchdown"));
    // Home comes first, and the dash stands between two thin spaces; ordinary spaces would not
    // match.
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(Game().Home.Score).arg(Game().Visitor.Score)));
    SavePicture("FootballTouchdown");
}

// The coach's order stays, and what the club has learnt can be read.
TEST_F(FootballRoadTest, TheDepthChartIsTheCoachs) {
    FoundByTapping("football");
    Tap("LineupButton");
    ASSERT_EQ(CurrentName(), "FootballLineupScreen");
    SavePicture("FootballDepthChart");
    // A copy of the order before the taps. Tapping the first and the third swaps them, so
    // receivers[2] is expected in front afterwards.
    const auto receivers = Club().GetListPlayersAtPosition(FootballPlayer::WideReceiver);
    Tap(receivers[0]->Id), Tap(receivers[2]->Id);
    // The coach is told of the better man on the bench, but his choice is not undone.
    EXPECT_TRUE(Shows("You have a better wide receiver among your substitutes."));
    EXPECT_EQ(Club().GetListPlayersAtPosition(FootballPlayer::WideReceiver)[0], receivers[2]);
    Tap("Defence", Find("Units"));
    SavePicture("FootballDefence");
    Tap("Kickers", Find("Units"));
    GoBack();

    // Days go by before the order is compared again, so anything that sorts the players on the way
    // would be noticed.
    PlayUntil([] { return Season().CurrentDay == 2 && !Season().IsPreseason; });
    EXPECT_EQ(Club().GetListPlayersAtPosition(FootballPlayer::WideReceiver)[0], receivers[2]);
    Open("Clubhouse/FrontOffice");
    Tap("PlaysButton");
    EXPECT_TRUE(Shows(FootballGameStrategies::Get().Find(Club().StrategyLearner.mapOffenseStrategyIdAndNode.begin()->first, true)->name));
    SavePicture("FootballPlays");
}

// A good man goes for a pick, which is used, and the strongest club of its half plays for the title.
TEST_F(FootballRoadTest, AYearWithAPickAndThePlayoffs) {
    FoundByTapping("football");
    // Each club gets 40 more than its own payroll, so all have the same room whatever they pay.
    for (auto& team : Season().ListTeams) team->SetTeamMoney(team->currentPayroll() + 40);
    Open("Clubhouse/Trades");
    // Only the id is kept, since the player himself is to leave the club.
    const QString leaving = (*std::ranges::max_element(Club().ListPlayers, {}, [](auto& player) { return player->GetPlayerRatingForTrade(); }))->Id;
    Tap("CoachTeamAddPlayerButton");
    // Goes down the rows until the wanted one is tapped. That tap closes the screen, and the
    // changed name ends the loop.
    for (int row = 0; CurrentName() == "LineupScreen"; ++row)
        if (Row("Players", row)->property("row").value<LineupRow>().id == leaving) Tap(Row("Players", row));
    Tap("OtherPick3");
    SavePicture("FootballTrade");
    Tap("ValidateTradeButton");
    EXPECT_FALSE(Club().GetPlayerById(leaving));

    PlayUntil([] { return Season().HasDraftedPlayers; });
    // One player from each of four rounds makes four, and the pick gained in the trade makes five.
    // DraftTeamId tells them from players who came to the club in another way.
    EXPECT_EQ(std::ranges::count_if(Club().ListPlayers, [](auto& player) { return player->DraftTeamId == Club().Id; }), 5) << "four rounds, and one more";
    // Forty extra wins lift the club up the table, so that it is there when the playoffs begin.
    Season().GetTeamStatsById(Club().Id)->Wins += 40;
    PlayUntil([] { return Season().IsInPlayoffs(); });
    Tap("Season");
    SavePicture("FootballBracket");
    Tap("Table");
    SavePicture("FootballTable");
    Tap("Players");
    SavePicture("FootballLeaders");
    Tap("Home");
    const auto player = DataContainer::Instance().GetPlayer();
    // The second season has to be properly under way, which takes the walk through the playoffs,
    // the offseason and the next preseason.
    PlayUntil([&] { return player->SeasonsCount == 2 && !Season().IsOffseason && !Season().IsPreseason; });
}

TEST_F(FootballRoadTest, APassersFirstSeason) {
    FoundByTapping("football", true);
    ASSERT_EQ(CurrentName(), "MyFranchisePlayerCreateScreen");
    Type("PlayerNameInput", "Tolvanen"), Tap("NextButton"), Tap("NextButton");
    const QString id = MyPlayerEngine::GetInstance().GetPlayer()->PlayerId;
    // Looks him up anew each time instead of holding on to an object while a season goes by.
    const auto self = [&] { return Club().GetPlayerById(id); };
    EXPECT_EQ(Club().GetListPlayersOnOffense()[0], self()) << "he starts from the first day";
    Tap("MyPlayerButton"), Tap("UpgradeButton0"), Tap("Train");
    EXPECT_EQ(MyPlayerEngine::GetInstance().GetPlayer()->Stat1, 2);
    SavePicture("FootballPasser");
    Club().SkillPoints = 100;                           // as a win would pay
    Tap("DetailsButton"), Tap("SkillsButton"), Tap("names"), Tap("Teach");
    EXPECT_EQ(EpicEngine::GetListPlayerSkills(*self()).size(), 1u);
    SavePicture("FootballSkills");
    GoBack(), GoBack(), GoBack();
    PlayUntil([&] { return CurrentName() == "EndSeasonScreen"; });
    // Lower bounds leave room for the course of the season: more than 17 * 5 = 85 attempts show
    // that he played regularly.
    EXPECT_GT(self()->SeasonFigures.PassingAttempts, 17 * 5);
    EXPECT_GT(MyPlayerEngine::GetInstance().GetPlayer()->FranchisePoints, 10'000);
}
