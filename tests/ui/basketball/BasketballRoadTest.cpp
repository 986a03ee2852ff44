/*
 * Plays basketball matches on their own screen while Advance moves the time on in small steps. The
 * first test breaks a match off twice with RestartProgram() and then compares score, tactics,
 * season figures and a player's goal; the second waits for certain actions and takes a picture of
 * each. The accessors fetch from the containers at each call, which lets them serve before and
 * after a restart.
 */
#include "BasketballDataContainer.h"
#include "BasketballGame.h"
#include "BasketballGameScreen.h"
#include "BasketballSeason.h"
#include "DataContainer.h"
#include "PlayerGoalsEngine.h"
#include "PlayerUiHelper.h"
#include "ScreenTest.h"

// Basketball as it is played: founded and watched by tapping.
class BasketballRoadTest : public ScreenTest {
protected:
    void SetUp() override { FoundByTapping("basketball"); }
    static BasketballSeason& Season() { return *BasketballDataContainer::Instance().GetSeason(); }
    static BasketballTeam& Club() { return *Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // Needs a match in progress: once the result is entered, GetCurrentGame() is empty and there
    // is nothing to refer to.
    static BasketballGame& Game() { return *BasketballDataContainer::Instance().GetCurrentGame(); }
    // GetSide is told whether the home side is wanted. If the club is the visitor, the comparison
    // gives false and the visitor's side comes back.
    static const BasketballGameSide& Own() { return Game().GetSide(Game().Home.TeamId == Club().Id); }
};

// A match with a timeout, a substitute and new tactics, left in its third quarter and again at the final buzzer: it goes on there, and
// all books agree about it.
TEST_F(BasketballRoadTest, AMatchSurvivesTheProgram) {
    Tap("PlayButton");
    ASSERT_TRUE(Shows("Half time"));
    SavePicture("BasketballHalfTime");
    // The tap on PlayButton ran on as far as half time. Touch leaves the time to the loop below,
    // whose 200 steps of 50 make 10,000 and end within the third quarter, where the timeout is
    // wanted.
    Touch("Second half");
    for (int i = 0; i < 200; ++i) Advance(50);
    EXPECT_FALSE(Shows("Half time"));
    Tap("TimeoutButton");
    EXPECT_EQ(Game().CurrentQuarter, 3);
    Tap(Own().Players[Own().OnFloor[0]]->Id);
    SavePicture("BasketballSubstitute");
    Tap("ReplaceDropdown");
    // Numbers in OnFloor are places in Players and in Squad alike. With 0 to 4 on the floor, the
    // search stops at 5.
    int coming = 0;
    while (Own().IsOnFloor(coming)) ++coming;           // the bench stands in the squad's order
    const auto& fresh = *Own().Players[coming];
    // The entry is found by its whole text, so name, position and energy are put together here as
    // the sheet shows them.
    Tap(QuindrelComponent::GetString("game_timeout_other_player", fresh.Name, PlayerUiHelper::GetPlayerPositionAcronym(fresh),
                                     TimeoutSheet::GetEnergyShown(Own().Squad[coming].GameEnergy)));
    EXPECT_EQ(Own().OnFloor[0], coming);
    Tap("TimeoutTacticsButton");
    Current<BasketballGameScreen>().GetStrategyPicker()->OnChoiceClick(0, 2);          // one more pass
    Tap("You alone", Find("Strategy8"));
    Tap("ConfirmStrategiesButton");
    EXPECT_TRUE(Game().GameConfig.HasManualSubsEnabled);

    // Plain numbers, taken before the restart, because Game() refers to a newly loaded match
    // afterwards.
    const int actions = Game().ActionsPlayed, points = Game().Home.Score + Game().Visitor.Score;
    RestartProgram();
    screens->DisplayScene("GameScene");
    Settle();
    EXPECT_TRUE(Shows("Game in progress"));
    EXPECT_EQ(Game().ActionsPlayed, actions);
    EXPECT_EQ(Game().Home.Score + Game().Visitor.Score, points);
    EXPECT_EQ(Game().remainingTimeouts, 6);
    EXPECT_EQ(Own().OnFloor[0], coming);
    // The choice numbered 2 in the picker is expected back as strategy 3.
    EXPECT_EQ(Club().MainOffenseStrategy, 3);
    EXPECT_TRUE(Club().HasManualSubsEnabled);
    screens->LoadScreen("Game/Game", {}, true);
    // The limit of 3000 steps keeps a match that doesn't finish from holding up the test forever.
    for (int i = 0; i < 3000 && !Game().IsFinished; ++i) Advance(50);
    // Paused at the buzzer, the match is finished but still the current one. After the restart,
    // PlayButton has to enter the result and lead to the score.
    Touch("PauseButton");
    RestartProgram();
    screens->DisplayScene("GameScene");
    Settle();
    auto& goals = PlayerGoalsEngine::GetInstance();
    // With both ends of the range at 100 the goal is fixed. It is set before the result is
    // entered, so that entering it has to move the progress.
    goals.InitMetadata({}, {{{.Id = "points", .MinRange = 100, .MaxRange = 100}}});
    // The id is copied while there is a match, as Own() can't be asked once it is over.
    const QString favorite = Own().Players[0]->Id;
    goals.DesignateAsFavoritePlayer(*Own().Players[0]);
    Tap("PlayButton");
    ASSERT_EQ(CurrentName(), "GameScoreScreen");

    const auto result = Season().GetTodayTeamGameScore(Club().Id);
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(result->FinalHomeTeamScore).arg(result->FinalVisitorTeamScore)));
    EXPECT_FALSE(BasketballDataContainer::Instance().GetCurrentGame());
    for (const bool ofHome : {true, false}) {
        const auto& team = *Season().GetTeamById(ofHome ? result->homeTeamId : result->visitorTeamId);
        // For both clubs this is the season's first match, so the sums over the squad must equal
        // those of this one match.
        BasketballFigures season;
        for (auto& player : team.ListPlayers) season += player->SeasonFigures;
        const BasketballFigures match = result->GetSum(ofHome);
        EXPECT_EQ(match.Points(), result->GetTeamScore(ofHome));
        EXPECT_EQ(season.Points(), match.Points());
        EXPECT_EQ(season.Rebounds(), match.Rebounds());
        // The comparison counts as 1 or 0: one win for the winner, none for the loser.
        EXPECT_EQ(Season().GetTeamStatsById(team.Id)->Wins, result->GetWinnerTeamId() == team.Id);
    }
    const auto& lines = result->GetTeamStats(result->homeTeamId == Club().Id);
    EXPECT_EQ(goals.GetPlayerGoal(*Club().GetPlayerById(favorite))->CurrentProgress, std::ranges::find(lines, favorite, &BasketGameStats::PlayerId)->Points());
    Tap("BoxscoreButton");
}

TEST_F(BasketballRoadTest, AMatchShowsItsMoments) {
    screens->LoadScreen("Game/Game", {}, true);
    for (int i = 0; i < 40; ++i) Advance(50);
    int second = 0;                                     // the clock stands there until all of them have happened
    // Waits for a scene and takes its picture. The ASSERT leaves only this lambda, so the scenes
    // after a missing one are still tried.
    const auto playUntil = [&](const char* picture, const auto& isThere) {
        // The ball has arrived, the next action hasn't begun.
        for (int i = 0, action = 0, shown = 0; i < 9000 && shown < 9; ++i) {
            // Written before each step, so that the quarter can't run out while a rare action is
            // awaited.
            Game().secondsPlayed = second;
            Advance(50);
            // Counts steps in a row in which the scene is there and no new action has been played;
            // a new one puts it back to 0. Nine such steps of 50, 450 in all, end the wait.
            shown = isThere() && Game().ActionsPlayed == action ? shown + 1 : 0;
            action = Game().ActionsPlayed;
        }
        SavePicture(picture);
        ASSERT_TRUE(isThere()) << picture;
    };
    using Action = BasketballGameAction;
    const auto isBasket = [] { return Game().LastAction.Type == Action::Basket; };
    playUntil("BasketballThree", [&] { return isBasket() && Game().LastAction.IsThree; });
    EXPECT_TRUE(Shows("+3"));
    playUntil("BasketballDunk", [&] { return isBasket() && Game().LastAction.IsPaint; });
    playUntil("BasketballRebound", [&] { return Game().LastAction.Type == Action::Miss; });
    playUntil("BasketballSteal", [&] { return Game().LastAction.Type == Action::Steal; });
    playUntil("BasketballBlock", [&] { return Game().LastAction.Type == Action::Block; });
    playUntil("BasketballFreeThrows", [&] { return Game().LastAction.Type == Action::Foul; });
    // playUntil holds second by reference, so from here on it keeps the clock at 450 in the fourth
    // quarter.
    Game().CurrentQuarter = 4, second = 450;
    playUntil("BasketballLate", [&] {
        const bool isMoment = !Current<BasketballGameScreen>().GetCourt()->GetMoment().title.isEmpty();
        // Only while no moment is shown, so the score doesn't change beneath one that is about to
        // be pictured.
        if (!isMoment) Game().Home.Score = Game().Visitor.Score = 99;           // a close match
        return isMoment;
    });
    Current<BasketballGameScreen>().OnTimeoutClick();
    for (int i = 0; i < 80; ++i) Advance(50);
    SavePicture("BasketballTimeout");
    Current<BasketballGameScreen>().OnChangeStrategiesClick();
    for (int i = 0; i < 20; ++i) Advance(50);
    SavePicture("BasketballTactics");
}
