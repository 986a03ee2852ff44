/*
 * Plays baseball through its screens and then compares what they show with the season's own data.
 * Each test starts from a league founded by tapping, and the static helpers look up season, club
 * and match anew at each call, so they still hold after the program has been restarted. Matches
 * are opened paused and moved on batter by batter, while longer stretches of a season are
 * simulated without a screen. Some tests change players, points or wins beforehand, so that what
 * they wait for doesn't hang on the dice.
 */
#include "BaseballDataContainer.h"
#include "BaseballGameScreen.h"
#include "BaseballSeason.h"
#include "BaseballStatsEngine.h"
#include "BaseballTables.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "VoEngine.h"

// Baseball as it is played: founded, set up and watched by tapping.
class BaseballRoadTest : public ScreenTest {
protected:
    void SetUp() override { FoundByTapping("baseball"); }
    static BaseballSeason& Season() { return *BaseballDataContainer::Instance().GetSeason(); }
    static BaseballTeam& Club() { return *Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // Only for use while a match is on, as are the three helpers below: once the final score is
    // shown there is no current game to dereference.
    static BaseballGame& Game() { return *BaseballDataContainer::Instance().GetCurrentGame(); }
    static bool IsHome() { return Game().Home.TeamId == Club().Id; }
    static const BaseballGameSide& Own() { return Game().GetSide(IsHome()); }
    // For a visiting club IsHome is false, so it bats when IsHomeAtBat is false too.
    static bool IsOwnAtBat() { return Game().IsHomeAtBat == IsHome(); }

    void OpenMatch() {
        // The match gets 800 ms in small steps to appear. If it is already running it is paused
        // with Touch, because Tap would wait until nothing moves any more, and a running match
        // keeps moving.
        screens->LoadScreen("Game/Game", {}, true);
        for (int i = 0; i < 40; ++i) Advance(20);
        if (Shows("Pause")) Touch("PauseButton");
    }
    // The condition is asked before each tap, so there may be none at all. It also stops when the
    // match ends, without the condition being met. The ASSERT leaves only this helper, not the
    // test that called it.
    template <class Until> void PlayBatters(const Until& isThere) {
        for (int batters = 0; !isThere() && !Game().IsFinished; ++batters) {
            ASSERT_LT(batters, 300);
            Tap("NextBatterButton");
        }
    }
};

// Batter by batter, with a mound visit and a pinch hitter, and the program killed in the seventh: whatever tells of the match
// afterwards tells the same.
TEST_F(BaseballRoadTest, AMatchSurvivesTheProgram) {
    OpenMatch();
    // The mound visit is for the own pitcher, so the other side has to be at bat; for the pinch
    // hitter further down it is the reverse.
    PlayBatters([] { return Game().currentInning == 5 && !IsOwnAtBat(); });
    const auto starter = Own().CurrentPitcher().Id;
    Tap("MoundButton");
    EXPECT_TRUE(Shows("Said")) << "he has something to say about it";
    SavePicture("BaseballMoundVisit");
    // The bullpen gives indexes into Pitchers, not players. The pointer is kept because the index
    // may mean little after the change.
    const auto reliever = Own().Pitchers[Own().Bullpen.GetPossibleRelievers()[0]];
    Tap(reliever->Name);
    EXPECT_EQ(Own().CurrentPitcher().Id, reliever->Id);
    PlayBatters([] { return Game().currentInning == 6 && IsOwnAtBat(); });
    Tap("PinchHitterButton");
    SavePicture("BaseballPinchHitter");
    const auto hitter = Own().Batters[Own().GetPotentialPinchHitters()[0]];
    Tap(hitter->Name);
    EXPECT_EQ(Own().CurrentBatter().Id, hitter->Id);
    PlayBatters([] { return Game().currentInning == 7; });
    // The tuple holds copies, so the values from before the restart can be compared with those of
    // the game loaded after it.
    const auto state = [] { return std::tuple(Game().Home.Score, Game().Visitor.Score, Game().numberOfOuts, Game().Bases); };
    const auto before = state();

    RestartProgram();
    screens->DisplayScene("GameScene");
    Settle();
    EXPECT_TRUE(Shows("Game in progress"));
    EXPECT_EQ(state(), before);
    EXPECT_FALSE(Own().Bullpen.GetPossibleRelievers().empty());
    Tap("PlayButton");                                  // and watched to its end
    ASSERT_EQ(CurrentName(), "GameScoreScreen");
    EXPECT_FALSE(BaseballDataContainer::Instance().GetCurrentGame());

    const auto result = Season().GetTodayTeamGameScore(Club().Id);
    EXPECT_TRUE(Shows(QString("%1\u2009–\u2009%2").arg(result->homeTeamScore).arg(result->visitorTeamScore)));
    const auto board = BaseballTables().PeriodByPeriod(*result);
    for (const bool ofHome : {false, true}) {
        const auto& team = *Season().GetTeamById(ofHome ? result->homeTeamId : result->visitorTeamId);
        BatterFigures batting;
        PitcherFigures pitching;
        // Sums over the season can stand for this one match because neither club has played
        // another that counts.
        for (auto& batter : team.listBatters) batting += batter->SeasonFigures;
        for (auto& pitcher : team.listPitchers) pitching += pitcher->SeasonFigures;
        const QStringList& line = board.Lines[ofHome].Values;
        EXPECT_EQ(batting.Runs, result->GetTeamScore(ofHome));
        // Counted from the end, so that extra innings in front don't shift the totals.
        EXPECT_EQ(line[line.size() - 3].toInt(), batting.Runs);
        EXPECT_EQ(line[line.size() - 2].toInt(), batting.Hits);
        // What one side's pitchers allow is what the other side scores. If the visitors win 5 to
        // 3, the home batters have 3 runs and the home pitchers 5, earned and not earned together.
        EXPECT_EQ(pitching.Runs + pitching.NotEarnedRuns, result->GetTeamScore(!ofHome));
        EXPECT_EQ(Season().GetTeamStatsById(team.Id)->Wins, result->GetWinnerTeamId() == team.Id);
    }
    // Wins and losses added up, so exactly one pitcher of the club may come to 1, whichever way
    // the match went.
    const auto decisions = [](auto& pitcher) { return pitcher->SeasonFigures.Wins + pitcher->SeasonFigures.Loses; };
    EXPECT_EQ(std::ranges::count(Club().listPitchers, 1, decisions), 1) << "one of them has won or lost it";
    // This pointer is from before the restart, so the player is looked up again by his id.
    EXPECT_EQ(hitter->Name, Club().getBatterById(hitter->Id)->Name);
    EXPECT_EQ(Club().getBatterById(hitter->Id)->SeasonGames, 1);
    Tap("BoxscoreButton");
    Tap("Innings");
    EXPECT_TRUE(Shows("Top 1"));
    SavePicture("BaseballInnings");
}

TEST_F(BaseballRoadTest, AMatchShowsItsMoments) {
    OpenMatch();
    for (const bool isHome : {true, false})
        for (auto& pitcher : Game().GetSide(isHome).Pitchers) pitcher->BaseCareerWalksPerPa = 0.99;         // the bases fill
    // A negative runner is an empty base; none of them means all are taken.
    PlayBatters([] { return std::ranges::none_of(Game().Bases, [](int runner) { return runner < 0; }); });
    SavePicture("BaseballBasesLoaded");
    screens->GetCurrentScreen()->Finish();
    Settle();
    // Whoever hits it now hits it far.
    OpenMatch();
    // As many home runs as at-bats in his record. Both sides are changed, as either may be at bat.
    for (const bool isHome : {true, false})
        for (auto& batter : Game().GetSide(isHome).Batters) batter->BaseHomeruns = batter->AllFigures().AtBat;
    // The screen is called directly, as Tap would move the clock until nothing waits and the
    // moment could be over before the loop sees it.
    auto& screen = Current<BaseballGameScreen>();
    while (screen.property("moment").value<MatchMoment>().title.isEmpty() && !Game().IsFinished) screen.OnNextBatterClick();
    for (int i = 0; i < 60; ++i) Advance(50);
    SavePicture("BaseballHomerun");
    // The loop above also ends with the match, so this makes sure it was a moment that stopped it.
    EXPECT_FALSE(Game().IsFinished);
}

// In here plain Season is the fixture's method, so the type needs its leading colons.
TEST_F(BaseballRoadTest, ASeasonIsReadInItsFigures) {
    ::Season::HasAssistant = true;
    while (Season().IsPreseason || Season().CurrentDay < 24) VoEngine::FinishGameDay(Season(), false);
    const auto starter = Club().ListStarters()[1];
    Open("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = Club().Id, .PlayerId = starter->Id});
    EXPECT_TRUE(Shows("PlaysLike"));
    Tap("Statistics");
    Resize(412, 1340);                                  // all of it
    for (int i = 0; i < 40; ++i) Advance(50);
    SavePicture("BaseballPitcher");
    Resize(412, 892);
    Tap("Slice1");
    ASSERT_EQ(CurrentName(), "RankingsScreen");
    // GetBest takes the highest value, but a low WHIP is the good one: with the minus, 0.9 becomes
    // -0.9 and beats 1.2 as -1.2.
    const auto best = BaseballStatsEngine::GetBest(BaseballStatsEngine::GetListEligiblePitchers(Season()), [](auto& pitcher) { return -pitcher.SeasonWhip(); });
    EXPECT_TRUE(Shows(best->Name, Row("Ranking", 0)));
    GoBack();
    Open("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = Club().Id, .PlayerId = Club().listBatters[0]->Id});
    Tap("Statistics");
    Resize(412, 1440);
    for (int i = 0; i < 40; ++i) Advance(50);
    SavePicture("BaseballBatter");
    Resize(412, 892);
    Open("League/Season");
    Tap("Table");
    SavePicture("BaseballTables");
}

// Every twentieth day is played by tapping, the others pass: the draft, the playoffs, the summer and the first day after it.
TEST_F(BaseballRoadTest, AYearHasItsSummer) {
    ::Season::HasAssistant = true;
    // Day 40 is tapped, 41 to 59 pass. Summer, an open draft and a completed season never pass,
    // since there the screens have to lead on.
    const auto canPass = [] {
        auto& season = Season();
        return !season.IsOffseason && !season.IsDraftOpen() && !season.IsSeasonComplete() && season.CurrentDay % 20 != 0;
    };
    // Each step either skips to the next day that can't pass or does one GoOn, and 400 of them are
    // the limit. An ASSERT leaves only this lambda, but HasFailure makes the later calls stop at
    // their first step too.
    const auto playUntil = [&](const auto& isThere) {
        for (int steps = 0; !isThere(); ++steps) {
            ASSERT_LT(steps, 400) << "stuck on " << qPrintable(CurrentName()) << " on day " << Season().CurrentDay;
            ASSERT_FALSE(HasFailure()) << "on day " << Season().CurrentDay;
            if (CurrentName() == "NextGameScreen" && canPass()) {
                while (canPass() && !isThere()) VoEngine::FinishGameDay(Season(), false);
                // The days went by without the open page, so it is shown anew before anything is
                // tapped on it.
                screens->DisplayScene("GameScene");
                Settle();
            } else GoOn();
        }
    };
    playUntil([] { return Season().HasDraftedPlayers; });
    EXPECT_EQ(std::ranges::count_if(Club().GetListAllPlayers(), [](auto& player) { return player->DraftTeamId == Club().Id; }), 3);
    // Lifts the club in the table, so that reaching the playoffs doesn't depend on how it has
    // played.
    Season().GetTeamStatsById(Club().Id)->Wins += 40;
    playUntil([] { return Season().IsInPlayoffs() && Season().PlayoffsDay > 2; });
    Tap("Season");
    SavePicture("BaseballBracket");
    Tap("Home");
    playUntil([] { return Season().IsOffseason; });
    // The order matters: before the summer this condition would be true at once, and nothing would
    // be played.
    playUntil([] { return !Season().IsOffseason; });
    playUntil([] { return !Season().IsPreseason && Season().CurrentDay == 1; });
    EXPECT_EQ(DataContainer::Instance().GetPlayer()->SeasonsCount, 2);
}

// He learns one of nine positions, once.
TEST_F(BaseballRoadTest, ABatterLearnsAnotherPosition) {
    const auto batter = Club().getBatterByPosition(BaseballBatter::ShortStop);
    // Exactly the price, so the 0 at the end shows that it was paid in full and once.
    Club().TrainingPoints = batter->GetChangePositionPrice();
    Open("Lineup/PlayerTraining", PlayerDetailsArgs{.TeamId = Club().Id, .PlayerId = batter->Id});
    Tap("TrainButton4"), Tap("Shortstop");
    EXPECT_FALSE(Shows("Train")) << "he is one";
    Tap("TrainButton4"), Tap("Third baseman");
    EXPECT_TRUE(Shows("Make " + batter->Name + " a third baseman?"));
    SavePicture("BaseballPosition");
    Tap("Train");
    EXPECT_EQ(batter->preferedPosition, BaseballBatter::ThirdBase);
    EXPECT_EQ(Club().TrainingPoints, 0);
    EXPECT_FALSE(Shows("TrainButton4"));
}

TEST_F(BaseballRoadTest, TheCoachSetsHisNine) {
    Tap("LineupButton");
    ASSERT_EQ(CurrentName(), "BaseballLineupScreen");
    // The players are held by pointer, as their places in the list change with each swap. The
    // tenth is the first one outside the nine.
    const auto first = Club().listBatters[0], fourth = Club().listBatters[3], substitute = Club().listBatters[9];
    Tap(first->Id, Find("Order")), Tap(fourth->Id, Find("Order"));
    EXPECT_EQ(Club().listBatters[0], fourth);
    // The fourth batter leads off since the first swap, so it is he who makes room for the
    // substitute.
    Tap(fourth->Id, Find("Order")), Tap(substitute->Id, Find("Bench"));
    EXPECT_EQ(Club().listBatters[0], substitute);
    SavePicture("BaseballNine");
    Tap("OrderButton"), Tap("Slugging: who hits far");
    // Sorting the order may move the nine about, but there must still be nine of them on the
    // field.
    EXPECT_EQ(std::ranges::count_if(Club().listBatters, [](auto& batter) { return batter->currentPosition != BaseballBatter::Bench; }), 9);

    Tap("StrategyButton");
    SavePicture("BaseballCoaching");
    Tap("ConfirmStrategiesButton");
    Tap("Pitchers");
    const auto next = Club().listPitchers[0], second = Club().listPitchers[1], reliever = Club().ListRelievers().back();
    Tap(next->Id, Find("Rotation")), Tap(second->Id, Find("Rotation"));
    EXPECT_EQ(Club().listPitchers[0], second);
    // The first tap only selects the reliever; the button then acts on whoever is selected.
    Tap(reliever->Id, Find("Bullpen")), Tap("CloserButton");
    EXPECT_TRUE(reliever->IsSetAsCloser);
    SavePicture("BaseballPitchers");
    Tap("Roster");
    Tap("PitchersColumn2"), Tap("FIP");
    // The chosen column is kept with the player's data and not just in the screen.
    EXPECT_EQ(DataContainer::Instance().GetPlayer()->PitcherThirdStatsDisplay, 5);
    SavePicture("BaseballRoster");
}
