/*
 * Plays hockey through its screens, from the first match to the second season, and compares what
 * they show with the match and season objects behind them. Each test starts with a club founded by
 * tapping. The static helpers fetch season, club and match from the containers at every call;
 * across a restart the tests carry over ids and numbers and compare those with the objects they
 * fetch afterwards.
 */
#include "DataContainer.h"
#include "HockeyDataContainer.h"
#include "HockeyGame.h"
#include "HockeyGameScreen.h"
#include "HockeySeason.h"
#include "LineupRow.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "VoEngine.h"

// Hockey as it is played: founded, watched and managed by tapping.
class HockeyRoadTest : public ScreenTest {
protected:
    void SetUp() override { FoundByTapping("hockey"); }
    static HockeySeason& Season() { return *HockeyDataContainer::Instance().GetSeason(); }
    static HockeyTeam& Club() { return *Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // Dereferences the current match, so it may be used only while there is one: once the result
    // is in the books, the container holds none.
    static HockeyGame& Game() { return *HockeyDataContainer::Instance().GetCurrentGame(); }
    // Adds up one season figure over the whole squad. The pointer to member picks which:
    // &HockeyFigures::Goals gives the goals of all players together.
    static int Count(const HockeyTeam& team, int HockeyFigures::*figure) {
        int sum = 0;
        for (auto& player : team.ListPlayers) sum += player->SeasonFigures.*figure;
        return sum;
    }
};

// A match with a new tactic, left in its second period after an exchange and again at the final horn: it goes on there, and all books
// agree about it.
TEST_F(HockeyRoadTest, AMatchSurvivesTheProgram) {
    Tap("LineupButton");
    ASSERT_EQ(CurrentName(), "HockeyLineupScreen");
    // The first unit's button, whose choice is checked below as listOffenseStrategies[0].
    Tap("TacticButton", Find("Unit0"));
    SavePicture("HockeyTactics");
    Tap("They hold on to the puck until somebody can shoot.");
    EXPECT_EQ(Club().listOffenseStrategies[0], HockeyOffense(2));
    GoBack();

    Tap("PlayButton");
    ASSERT_TRUE(Shows("End of the period"));
    SavePicture("HockeyBreak");
    Press(Qt::Key_Escape);                              // the match still stands
    const bool isHome = Game().Home.TeamId == Club().Id;
    const auto& own = Game().GetSide(isHome);
    // Both men are copied out before the exchange, because Lineup[0] names somebody else after it.
    // The one who comes in is the first forward on the bench; the search result is dereferenced at
    // once, so the bench must have one.
    const auto leaving = own.Players[own.Lineup[0]], coming = *std::ranges::find_if(own.Players, [&](auto& player) {
        return !player->IsGoalie() && player->IsOffensivePlayer() && player->LineupPlace == HockeyPlayer::BENCH;
    });
    Tap("LinesButton");
    Tap(leaving->Id), Tap(coming->Id);
    SavePicture("HockeyExchange");
    EXPECT_EQ(own.Players[own.Lineup[0]], coming);
    GoBack();
    // Taken after the exchange and before the restart: these are the values the reloaded match has
    // to show again. At the first break the match already counts period 2.
    const int actions = Game().ActionsPlayed, period = Game().CurrentPeriod, goals = Game().Home.Score + Game().Visitor.Score;
    EXPECT_EQ(period, 2);
    const QString comingId = coming->Id, leavingId = leaving->Id;

    RestartProgram();
    screens->DisplayScene("GameScene");
    Settle();
    EXPECT_TRUE(Shows("Game in progress"));
    EXPECT_EQ(Game().ActionsPlayed, actions);
    EXPECT_EQ(Game().Home.Score + Game().Visitor.Score, goals);
    const auto& side = Game().GetSide(isHome);
    EXPECT_EQ(side.Players[side.Lineup[0]]->Id, comingId);
    EXPECT_EQ(side.OffenseStrategies[0], HockeyOffense(2));
    screens->LoadScreen("Game/Game", {}, true);
    // Breaks stop the match until "Next period" is touched. The limit of 3000 steps turns a match
    // that never ends into a failure instead of a test that hangs.
    for (int i = 0; i < 3000 && !Game().IsFinished; ++i) {
        Advance(50);
        if (Shows("Next period")) Touch("Next period");
    }
    // The match is finished here but its result isn't booked yet. After the restart, PlayButton
    // has to lead straight to the score instead of a new match.
    Touch("PauseButton");
    RestartProgram();
    screens->DisplayScene("GameScene");
    Settle();
    Tap("PlayButton");
    ASSERT_EQ(CurrentName(), "GameScoreScreen");

    const auto result = Season().GetTodayTeamGameScore(Club().Id);
    // This screen sets thin spaces around the dash, while the hub's series score in a later test
    // has none. The text looked for has to follow each of them exactly.
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(result->FinalHomeTeamScore).arg(result->FinalVisitorTeamScore)));
    EXPECT_FALSE(HockeyDataContainer::Instance().GetCurrentGame());
    // Season figures can be compared with a single result only because this is the first match of
    // both teams. If it ended 3–2 for the home side, its players must have 3 goals and 2 goals
    // against together, and the visitors 2 and 3.
    for (const bool ofHome : {true, false}) {
        const auto& team = *Season().GetTeamById(ofHome ? result->homeTeamId : result->visitorTeamId);
        EXPECT_EQ(Count(team, &HockeyFigures::Goals), result->GetTeamScore(ofHome));
        EXPECT_EQ(Count(team, &HockeyFigures::GoalsAgainst), result->GetTeamScore(!ofHome));
        EXPECT_EQ(Count(team, &HockeyFigures::Shots), result->GetSum(ofHome, &HockeyFigures::Shots));
        // The comparison gives a bool, which counts as 1 for the winner and 0 for the loser.
        EXPECT_EQ(Season().GetTeamStatsById(team.Id)->Wins, result->GetWinnerTeamId() == team.Id);
    }
    Tap("BoxscoreButton");
}

TEST_F(HockeyRoadTest, AMatchShowsItsMoments) {
    screens->LoadScreen("Game/Game", {}, true);
    for (int i = 0; i < 40; ++i) Advance(50);
    SavePicture("HockeyMatch");
    // The ids of the skaters in the order of the model's rows. Role 0 is Qt::DisplayRole, under
    // which each row hands out its RinkCellRow.
    const auto onIce = [&] {
        QStringList men;
        auto& rows = *Current<HockeyGameScreen>().GetSkaters();
        for (int i = 0; i < rows.rowCount(); ++i) men << rows.data(rows.index(i), 0).value<RinkCellRow>().id;
        return men;
    };
    const QStringList first = onIce();
    // Plays on until the other side attacks, since the order of the list is only put to the test
    // when the puck has changed hands.
    for (bool wasHome = Game().LastAction.IsHomeAttacking; Game().LastAction.IsHomeAttacking == wasHome;) Advance(50);
    EXPECT_EQ(onIce(), first) << "who has the puck changes, and nobody's place in the list";
    const auto playUntil = [&](const auto& isThere) {
        // The puck has arrived, the next action hasn't begun. The period lasts until all has happened.
        for (int i = 0, shown = 0; i < 20000 && shown < 8; ++i) {
            // Setting the clock back before every step keeps the period from running out, however
            // long the wanted action takes to come.
            Game().secondsPlayed = 0;
            Advance(50);
            // The condition has to hold for eight steps in a row. If it holds for five and then
            // fails, the count starts again at 0, so an action that is nearly over isn't taken.
            shown = isThere() ? shown + 1 : 0;
        }
        // A failed ASSERT returns from the lambda, which is why the lambda must not return a
        // value.
        ASSERT_TRUE(isThere());
    };
    playUntil([] { return Game().LastAction.PenaltyMinutes > 0; });
    EXPECT_FALSE(Shows("Nobody in the box"));
    SavePicture("HockeyPenalty");
    playUntil([] { return Game().LastAction.Type == HockeyGameAction::Goal; });
    EXPECT_TRUE(Shows("Goal"));
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(Game().Home.Score).arg(Game().Visitor.Score)));
    SavePicture("HockeyGoal");

    Touch("BoxscoreButton");
    for (int i = 0; i < 8; ++i) Advance(50);
    ASSERT_EQ(CurrentName(), "BoxscoreScreen");
    GoBack();
    // Nothing sets the clock back any more, so the period can end behind the boxscore. The way
    // back then leads to the break or, after the last period, to the score.
    EXPECT_TRUE(CurrentName() == "GameScoreScreen" || Shows("Next period")) << "it went on";
}

// On the hub before each match, and after it; who wins the last one has won the round.
TEST_F(HockeyRoadTest, ASeriesTellsHowItStands) {
    ::Season::HasAssistant = true;
    while (!Season().IsInPlayoffs()) VoEngine::FinishGameDay(Season(), false);
    // The coach takes over the first team on the playoff list, so he has a series to play however
    // his own club did. Club() follows the player's team and means the new one from here on.
    DataContainer::Instance().GetPlayer()->TeamId = Season().ListPlayoffsTeamIds[0];
    screens->DisplayScene("GameScene");
    Settle();
    // Three wins decide the series, so the loop runs three to five times. The two counts are kept
    // here, apart from the season's own, to check what the screens say.
    for (int own = 0, other = 0; own < 3 && other < 3;) {
        const auto game = Season().GetTodayTeamGameScore(Club().Id);
        const bool isHome = game->homeTeamId == Club().Id;
        // The home side comes first: if the club leads by one win to none, the hub says 1–0 before
        // a home match and 0–1 before an away match.
        EXPECT_TRUE(Shows(QString("%1–%2").arg(isHome ? own : other).arg(isHome ? other : own)));
        if (own + other == 2) SavePicture("HockeySeriesHub");
        Tap("PlayButton");
        while (Shows("Next period")) Tap("Next period");
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        // The conditional yields one of the two variables itself, so the increment counts the win
        // for the right side.
        ++(game->GetWinnerTeamId() == Club().Id ? own : other);
        const QString stand = QString("%1–%2").arg(own).arg(other);
        // A decided series is asked for first, because 3–1 would also pass as a lead.
        EXPECT_TRUE(Shows(own == 3      ? "You have won the first round"
                          : other == 3  ? "Beaten in the first round"
                          : own > other ? "You lead the series " + stand
                          : own < other ? "You trail " + stand + " in the series"
                                        : "The series is level at " + stand));
        Tap("ContinueButton");
    }
    Open("Season");
    SavePicture("HockeyBracket");
}

// Into the second year by way of the playoffs: after a swap, and with lines set by hand that are still there.
TEST_F(HockeyRoadTest, TheCoachsLinesLast) {
    // Kept by id, because somebody else stands in place 11 after the swap.
    const QString leaving = Club().GetPlayerAt(11)->Id;
    Open("Clubhouse/Trades");
    Tap("CoachTeamAddPlayerButton");
    // Looks through the rows for the man who is to go. Tapping him leaves the line-up screen, and
    // that ends the loop.
    for (int row = 0; CurrentName() == "LineupScreen"; ++row)
        if (Row("Players", row)->property("row").value<LineupRow>().id == leaving) Tap(Row("Players", row));
    Tap("AskAroundButton");
    Tap("Found");
    SavePicture("HockeySwap");
    Tap("ValidateTradeButton");
    EXPECT_FALSE(Club().GetPlayerById(leaving));
    EXPECT_TRUE(Club().GetPlayerAt(11)) << "somebody takes his place";

    const QString first = Club().GetPlayerAt(0)->Id, last = Club().GetPlayerAt(9)->Id;
    Tap("LineupButton");
    // Tapping two men one after the other makes them change places, so the man from place 9 must
    // stand in place 0 afterwards.
    Tap(first), Tap(last);
    GoBack();
    std::vector<QString> lines;
    // Every place must be filled here, since each man's id is read without asking whether there is
    // one.
    for (int place = 0; place < HockeyTeam::PLACES; ++place) lines.push_back(Club().GetPlayerAt(place)->Id);
    EXPECT_EQ(lines[0], last);

    const auto player = DataContainer::Instance().GetPlayer();
    bool hasSeenTables = false, hasSeenBracket = false;
    // Runs to day 1 of the second season, through playoffs and summer. The limit of 900 steps
    // makes a page that doesn't lead on fail with its name and day.
    for (int steps = 0; !(player->SeasonsCount == 2 && !Season().IsOffseason && Season().CurrentDay == 1); ++steps) {
        ASSERT_LT(steps, 900) << "stuck on " << qPrintable(CurrentName()) << " on day " << Season().CurrentDay;
        ASSERT_FALSE(HasFailure()) << "on day " << Season().CurrentDay;
        GoOn();
        const bool isHome = CurrentName() == "NextGameScreen";
        // std::exchange comes last in the condition, so the flag is set only when all the rest
        // holds, and the tables are visited once. The bracket below works the same way.
        if (isHome && Season().CurrentDay == 20 && !std::exchange(hasSeenTables, true)) Tap("Season"), Tap("Home");
        if (isHome && Season().IsInPlayoffs() && Season().PlayoffsDay > 2 && !std::exchange(hasSeenBracket, true)) {
            Tap("Season");
            SavePicture("HockeyBracket");
            Tap("Home");
        }
    }
    for (int place = 0; place < HockeyTeam::PLACES; ++place) {
        const auto stayed = Club().GetPlayerById(lines[place]);
        // A man who has left the club in the meantime can't hold his place, so his place is
        // compared with itself and passes.
        EXPECT_EQ(stayed ? stayed->LineupPlace : place, place);
    }
}
