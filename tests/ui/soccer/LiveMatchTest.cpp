/*
 * Plays live matches through the real screens and compares what they show with the game and the
 * season behind them. SetUp founds a league and goes to the home screen; from there a test either
 * taps through the match or loads its screen and moves the clock itself in small steps. Several
 * tests leave a match standing, open other pages or restart, and then check that the number of
 * actions, the score and the substitutions are still the same. The match in progress lives in the
 * data container and not in its screen, so it can be looked up after the screen has gone.
 */
#include "SoccerGameScreen.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

class LiveMatchTest : public ScreenTest {
protected:
    // The league comes first, since the game scene shows its season. Skip clears the introduction
    // away, which would otherwise lie over the buttons.
    void SetUp() override {
        FoundLeague();
        Enter();
        Tap("Skip");
    }
    void Enter() {
        screens->DisplayScene("GameScene");
        Settle();
    }
    // Both look the object up at each call, so they give the new one after a restart. They are
    // static so that lambdas without a capture can use them. Game needs a match in progress, which
    // is why some tests ask the container for it first.
    static SoccerSeason& Season() { return *SoccerDataContainer::Instance().GetSeason(); }
    static SoccerGame& Game() { return *SoccerDataContainer::Instance().GetCurrentGame(); }
};

// The result is the same for the screen, the table and every player's record.
TEST_F(LiveMatchTest, CountsForTheLeague) {
    Tap("PlayButton");
    ASSERT_TRUE(Shows("Half time"));
    EXPECT_EQ(Game().GameProgress(), 51);
    Tap("Second half");                                 // the clock runs to the final whistle, unless somebody stops it
    ASSERT_EQ(CurrentName(), "GameScoreScreen");

    const auto today = Season().CurrentGameDay();
    const auto& team = *Season().ListTeams[0];
    const auto result = today->GetGameScoreByTeamId(team.Id);
    const bool isHome = result->homeTeamId == team.Id;
    // Thin spaces stand around the dash, as on the screen. A home score of 2 and a visitor score
    // of 1 give 2 – 1, whichever side the user's club is on.
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(result->FinalHomeTeamScore).arg(result->FinalVisitorTeamScore)));
    // Once the result is written the match itself is gone, but the day still has to be finished.
    EXPECT_FALSE(SoccerDataContainer::Instance().GetCurrentGame());
    EXPECT_TRUE(Season().HasToFinishDay);
    const auto& stats = *Season().GetTeamStatsById(team.Id);
    EXPECT_EQ(stats.Wins + stats.Ties + stats.Loses, 1);
    EXPECT_EQ(stats.GoalsScored, result->GetTeamScore(isHome));
    // It is the first match of the season, so the season's goals are those of this match. If the
    // user's club is at home and wins 3–1, both the table and the sum over the players must say 3.
    int goals = 0;
    for (auto& player : team.ListPlayers)
        if (!player->IsGoalie()) goals += player->SeasonGoals;
    EXPECT_EQ(goals, result->GetTeamScore(isHome));
}

TEST_F(LiveMatchTest, GoesOnWhereItWasLeft) {
    Tap("PlayButton");
    Press(Qt::Key_Escape);                              // half time is over, the match still stands
    // Taken before the substitution and the new tactics, to show later that neither of them nor
    // the restart moved the match on.
    const int actions = Game().ActionsPlayed, goals = Game().HomeScore + Game().VisitorScore;

    Tap("SubButton");
    const auto& team = Game().GetPlayerTeam(Season().ListTeams[0]->Id);
    const auto leaving = team.GetListPlayingPlayersAtPosition(SoccerPlayer::Attack)[0];
    SavePicture("MatchComesOff");
    Tap(leaving->Name);
    SavePicture("MatchComesOn");
    // Kept in a variable because find returns an iterator into this list; searching a temporary
    // list would leave nothing to point to. An attacker comes for an attacker.
    const auto candidates = Game().GetPotentialSubs(team.Id);
    const auto coming = *std::ranges::find(candidates, SoccerPlayer::Attack, &SoccerPlayer::Position);
    Tap(coming->Name);
    EXPECT_FALSE(leaving->IsOnPitch());
    EXPECT_TRUE(coming->IsOnPitch());

    Tap("StrategiesButton");
    // Looks for the word inside this one row, as other rows may offer the same choice.
    Tap("Hard", Find("Strategy6"));
    Tap("ConfirmStrategiesButton");
    EXPECT_EQ(Season().ListTeams[0]->GetStrategies().PressingStrategy, SoccerGameStrategies::HardPressing);
    EXPECT_EQ(Game().ActionsPlayed, actions) << "nothing moves while the match stands";
    // Ids outlast the restart. The players are then looked up in the loaded season, for the old
    // pointers would still show the old objects.
    const QString leavingId = leaving->Id, comingId = coming->Id;

    RestartProgram();
    Enter();
    EXPECT_TRUE(Shows("Match in progress") && Shows("Back to the match"));
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(Game().HomeScore).arg(Game().VisitorScore)));
    EXPECT_EQ(Game().ActionsPlayed, actions);
    EXPECT_EQ(Game().HomeScore + Game().VisitorScore, goals);
    EXPECT_FALSE(Season().GetPlayerById(leavingId)->IsOnPitch());
    EXPECT_TRUE(Season().GetPlayerById(comingId)->IsOnPitch());
    EXPECT_EQ(Season().ListTeams[0]->GetStrategies().PressingStrategy, SoccerGameStrategies::HardPressing);

    screens->LoadScreen("Game/Game", {}, true);
    // Small steps, so that the loop stops right after the last action, before the screen has gone
    // on to the result. The limit of 4000 keeps a match that hangs from holding up the tests.
    for (int i = 0; i < 4000 && !Game().IsFinished(); ++i) Advance(50);
    // Stops the finished match on its own screen, so the restart falls between the last action and
    // the result page. The home screen's button must then lead on to the result.
    Current<SoccerGameScreen>().OnPauseOrResumeClick();
    RestartProgram();
    Enter();
    Tap("PlayButton");
    EXPECT_EQ(CurrentName(), "GameScoreScreen");
    for (auto& id : {leavingId, comingId}) EXPECT_EQ(Season().GetPlayerById(id)->SeasonGames, 1) << "the match is in their season, and once";
}

TEST_F(LiveMatchTest, TellsWhoComesBackWhatHeMissed) {
    Tap("PlayButton");
    Press(Qt::Key_Escape);                              // half time is over, the match still stands
    // What has been told and the pressure so far are noted, since a newly loaded screen has to
    // build both again from the match.
    const int told = Current<SoccerGameScreen>().GetEvents()->rowCount();
    const auto pressure = Current<SoccerGameScreen>().GetPressure();
    GoBack();
    Open("Clubhouse/FrontOffice");
    Tap("StrategiesButton");
    EXPECT_TRUE(Shows("Finish your match first")) << "its own tactics would come back";

    screens->LoadScreen("Game/Game", {}, true);
    Advance(50);
    EXPECT_EQ(Current<SoccerGameScreen>().GetEvents()->rowCount(), told);
    EXPECT_EQ(Current<SoccerGameScreen>().GetPressure(), pressure);

    // The name is checked first, because the screen may already have changed and could then no
    // longer be asked for its property.
    for (int i = 0; i < 4000 && CurrentName() == "SoccerGameScreen" && !Current<SoccerGameScreen>().property("isOver").toBool(); ++i) Advance(50);
    for (int i = 0; i < 12; ++i) Advance(50);
    EXPECT_TRUE(Shows("Full time"));
    SavePicture("MatchFullTime");
    Tap("PauseButton");
    EXPECT_EQ(CurrentName(), "GameScoreScreen") << "who cannot wait needn't";
}

TEST_F(LiveMatchTest, PausingNeverMakesItFaster) {
    screens->LoadScreen("Game/Game", {}, true);
    auto& match = Current<SoccerGameScreen>();
    // The match isn't there as soon as the screen is, so the clock runs until it has been made,
    // for 20 steps at most.
    for (int i = 0; i < 20 && !SoccerDataContainer::Instance().GetCurrentGame(); ++i) Advance(100);
    ASSERT_TRUE(SoccerDataContainer::Instance().GetCurrentGame());
    const int actions = Game().ActionsPlayed;
    // Pauses and goes on twenty times, with 20 between one pair and the next. That makes 400 in
    // all, in which clicking must not have squeezed out a single action.
    for (int i = 0; i < 20; ++i) {
        match.OnPauseOrResumeClick();
        match.OnPauseOrResumeClick();
        Advance(20);
    }
    EXPECT_EQ(Game().ActionsPlayed, actions);
    // Now left alone for twenty turns of the game loop: one action a turn at most, and at least 5,
    // as some moments take longer than one turn.
    for (int i = 0; i < 20; ++i) Advance(SoccerGameScreen::GAMELOOP_DURATION);
    EXPECT_LE(Game().ActionsPlayed, actions + 20);
    EXPECT_GE(Game().ActionsPlayed, actions + 5) << "only chances and goals take longer";
    match.OnSkipGameClick();
    Settle();
    EXPECT_EQ(CurrentName(), "GameScoreScreen");
}

TEST_F(LiveMatchTest, WaitsWhileThePlayersRatingsAreRead) {
    Tap("PlayButton");
    Press(Qt::Key_Escape);                              // half time is over, the match still stands
    const int actions = Game().ActionsPlayed;
    Tap("BoxscoreButton");
    ASSERT_EQ(CurrentName(), "BoxscoreScreen");
    EXPECT_TRUE(Shows("Player"));
    GoBack();
    EXPECT_EQ(Game().ActionsPlayed, actions) << "it stood before";

    // Sets the standing match going, so this time the ratings are opened while it runs. It has to
    // wait for the reader and go on by itself when he comes back.
    Current<SoccerGameScreen>().OnPauseOrResumeClick();
    Tap("BoxscoreButton");
    ASSERT_EQ(CurrentName(), "BoxscoreScreen");
    EXPECT_EQ(Game().ActionsPlayed, actions);
    GoBack();
    EXPECT_EQ(CurrentName(), "GameScoreScreen") << "it went on to the end";
}

TEST_F(LiveMatchTest, TellsClubsOfMuchTheSameColourApart) {
    const QString& own = Season().ListTeams[0]->Id;
    const auto game = Season().GetTodayTeamGameScore(own);
    // The guest is the side whose shirt may change. With the user's club there, the test doesn't
    // depend on who plays at home today.
    if (game->homeTeamId == own) std::swap(game->homeTeamId, game->visitorTeamId);              // the user's club is the guest
    // Two reds close together: 200, 16, 46 at home and 224, 58, 47 for the guests. The guests
    // should then play in white.
    Season().GetTeamById(game->homeTeamId)->Color = "#c8102e";
    Season().GetTeamById(game->visitorTeamId)->Color = "#e03a2f";
    screens->LoadScreen("Game/Game", {}, true);
    for (int i = 0; i < 20; ++i) Advance(50);
    SavePicture("MatchSameColours");
    EXPECT_EQ(Current<SoccerGameScreen>().property("away").value<ClubView>().color, QColor(Qt::white));
    Tap("SkipButton");
    EXPECT_EQ(Current<AbstractScreen>().property("color").value<QColor>(), QColor("#e03a2f")) << "a shirt is not the club's colour";
}

TEST_F(LiveMatchTest, ShowsItsMoments) {
    screens->LoadScreen("Game/Game", {}, true);
    for (int i = 0; i < 8; ++i) Advance(50);
    SavePicture("MatchKickOff");
    EXPECT_TRUE(Shows("Kick-off"));
    for (int i = 0; i < 20 && !SoccerDataContainer::Instance().GetCurrentGame(); ++i) Advance(50);
    // Waits until a moment has stood on the screen for eight steps in a row, which is 400 on the
    // clock. If it is gone after five, the count starts again at 0, so that no picture is taken of
    // a moment just passing.
    const auto playUntil = [&](const auto& isThere) {
        // The ball has arrived, the next action hasn't begun. Half time waits until all has happened.
        for (int i = 0, shown = 0; i < 20000 && shown < 8; ++i) {
            Game().ActionsPlayed = 10;
            Advance(50);
            shown = isThere() ? shown + 1 : 0;
        }
        // ASSERT_TRUE leaves only this lambda, so the test goes on with its next lines even if the
        // moment didn't come.
        ASSERT_TRUE(isThere());
    };
    const auto nameOf = [](const QString& playerId) { return Season().GetPlayerById(playerId)->Name; };

    playUntil([] { return !Game().LastLoopGoalPlayerId.isEmpty(); });
    SavePicture("MatchGoal");
    EXPECT_TRUE(Shows("Goal"));
    EXPECT_TRUE(Shows(nameOf(Game().LastLoopGoalPlayerId) + " scores"));
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(Game().HomeScore).arg(Game().VisitorScore)));

    playUntil([] { return !Game().LastLoopStopPlayerId.isEmpty(); });
    SavePicture("MatchSave");
    EXPECT_TRUE(Shows(nameOf(Game().LastLoopStopPlayerId) + " has the ball safely"));

    // Raised far up, so that somebody runs with the ball before the steps run out.
    Game().GameMetadata->ProbabilityToMoveInsteadOfPass = 1000;
    playUntil([] { return !Game().movingPlayerId.isEmpty(); });
    SavePicture("MatchDribble");
    EXPECT_TRUE(Shows(nameOf(Game().movingPlayerId) + " runs with the ball"));

    // Nobody waits for a foul to happen: it is entered directly for a defender on the pitch, and
    // ten steps give the screen time to show it.
    Game().GetGameStats(*Season().ListTeams[0]->GetListPlayingPlayersAtPosition(SoccerPlayer::Defense)[0], true)->OnFoul(false, true);
    for (int i = 0; i < 10; ++i) Advance(50);
    SavePicture("MatchRedCard");
}
