/*
 * Visits the hub of a running game and the screens around it: the welcome, the line-up, the daily
 * bonus, the cup, the end of a season and the change of club. Each test founds a league, bends the
 * season or the player's profile directly to the situation it needs, and only then opens the
 * screen. Where the data is changed after the hub was shown, the scene is displayed again so that
 * it is read anew. Tests that restart the program afterwards check that the result was saved.
 */
#include "DataContainer.h"
#include "IAnalyticsSender.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SportsSeasonHistory.h"
#include "VoEngine.h"

#include <QTest>

class HubTest : public ScreenTest {
protected:
    // Displays the hub afresh each time it is called, so it also serves to show changes made to
    // the season in the meantime.
    void Enter() {
        screens->DisplayScene("GameScene");
        Settle();
    }
};

TEST_F(HubTest, ALookAtANewGameLosesNothing) {
    FoundLeague();
    Enter();
    Tap("Skip"), Tap("More"), Tap("MainMenuButton");
    Tap("NewGameButton"), Tap("Soccer"), Tap("England"), Tap("Bristol");
    // Four steps back for the four taps above, from the chosen town to the main menu.
    GoBack(), GoBack(), GoBack(), GoBack();
    ASSERT_EQ(CurrentName(), "MainMenuScreen");
    Tap("ContinueButton");
    EXPECT_TRUE(Shows("London Lamplighters"));
}

TEST_F(HubTest, APressBesideTheWelcomeIsNoAnswer) {
    FoundLeague();
    // Going back from the welcome does not answer it: it must be there on the second visit, or
    // Skip could not be tapped. After Skip, the third visit goes without it.
    Enter(), GoBack(), Enter();
    Tap("Skip"), Enter();
    EXPECT_FALSE(Shows("Skip"));
}

// One match after the other, until the user's club is out or has won.
TEST_F(HubTest, TheCupSpeaksToTheUser) {
    const auto season = FoundLeague();
    Enter();
    Tap("Skip");
    while (!season->IsInPlayoffs()) VoEngine::FinishGameDay(*season, false);
    // The user takes over a club that has qualified, because his own may have missed the cup.
    const auto club = season->GetTeamById(season->ListPlayoffsTeamIds[0]);
    DataContainer::Instance().GetPlayer()->TeamId = club->Id;
    // The hub was opened for the former club and has to be built again for the new one.
    Enter();
    EXPECT_TRUE(Shows("You are in the cup"));
    SavePicture("CupHub");
    // Both lists are indexed by the round: a win in round 0, with sixteen clubs left, leads to the
    // quarter-finals, and one in round 3 wins the cup.
    const QStringList won{"Through to the quarter-finals", "Through to the semi-finals", "Through to the final", "The cup is yours"};
    const QStringList lost{"Out of the cup in the round of sixteen", "Out of the cup in the quarter-finals", "Out of the cup in the semi-finals", "Beaten in the final"};
    bool isOut = false;
    for (int round = 0; round < 4 && !isOut; ++round) {
        Tap("PlayButton"), Tap("Second half");
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        // Read while the score is on the screen, as "today" may be another day once he continues.
        isOut = season->GetTodayTeamGameScore(club->Id)->GetWinnerTeamId() != club->Id;
        EXPECT_TRUE(Shows((isOut ? lost : won)[round]));
        SavePicture(isOut ? "CupOut" : "CupThrough");
        Tap("ContinueButton");
    }
    ASSERT_EQ(CurrentName(), "EndSeasonScreen");
    SavePicture("CupEnd");
    EXPECT_EQ(Shows("CupText"), isOut) << "the champion is named, unless it is the user";
}

TEST_F(HubTest, AnInjuredManInTheLineupIsNamed) {
    const auto season = FoundLeague();
    auto* keeper = season->GetTeamById(DataContainer::Instance().getPlayerTeamId())->GetPlayingGoalie();
    // Set before the hub opens. The goalkeeper is taken from the line-up, so the warning is bound
    // to concern him.
    keeper->InjuryDays = 3;
    Enter();
    Tap("Skip");
    EXPECT_TRUE(Shows("Injured, but in the line-up: " + keeper->Name));
    // Sorting picks the line-up anew without the injured man, which ends the warning.
    Tap("LineupButton"), Tap("SortButton"), GoBack();
    EXPECT_FALSE(Shows("Injured"));
}

TEST_F(HubTest, WhoCannotWaitMissesNoMatch) {
    const auto season = FoundLeague();
    Enter();
    Tap("Skip"), Tap("PlayButton"), Tap("Second half");
    ASSERT_EQ(CurrentName(), "GameScoreScreen");
    // The key goes to whatever has the focus, so the button must have it before the first press.
    Find("ContinueButton")->forceActiveFocus();
    for (int i = 0; i < 5; ++i) {                       // the first leads to the hub, the others come while the day is finished
        QTest::keyClick(window, Qt::Key_Return);
        Advance(50);
    }
    Settle();
    EXPECT_EQ(CurrentName(), "NextGameScreen");
    // Five presses, but one day: a second match started or a day finished twice would show here.
    EXPECT_EQ(season->CurrentDay, 1);
}

TEST_F(HubTest, TheLastDaySettlesThePlace) {
    const auto season = FoundLeague();
    // Days count from 0, so this is the last one.
    season->CurrentDay = season->DaysInSeason() - 1;
    // Thirty wins ahead of clubs that have none: he is first whatever today's match brings.
    season->GetTeamStatsById(season->ListTeams[0]->Id)->Wins = 30;
    Enter();
    Tap("Skip"), Tap("PlayButton"), Tap("Second half");
    EXPECT_TRUE(Shows("You finish 1st in the table, unless the day's other results change it"));
    EXPECT_FALSE(Shows("After extra time"));
    const auto score = season->GetTodayTeamGameScore(season->ListTeams[0]->Id);
    // Whether a match goes to extra time is left to chance, so the finished score is marked by
    // hand and its screen opened again by the ids of day and score.
    score->WentToOvertime = true;
    Open("Game/GameScore", GameScoreArgs{.GameDayId = season->GetGameDay(season->CurrentDay)->id, .GameScoreId = score->id});
    EXPECT_TRUE(Shows("After extra time"));
}

TEST_F(HubTest, NoKeyLeadsAwayWhileTheCupIsPlayed) {
    const auto season = FoundLeague();
    Enter();
    Tap("Skip");
    while (!season->IsInPlayoffs()) VoEngine::FinishGameDay(*season, false);
    // The last in the table has no place in the cup, so the program plays the rounds by itself.
    DataContainer::Instance().GetPlayer()->TeamId = season->GetStandings().back()->Id;       // the cup is played without the user
    // The hub is replaced without waiting for it to settle, since settling would run through the
    // whole cup, as it does further down.
    screens->GoBack(false, {});
    screens->LoadScreen("NextGame", {}, false);
    // 300 milliseconds: enough for the cup to have begun, and not for it to be over.
    for (int i = 0; i < 6; ++i) Advance(50);
    Find("Season")->forceActiveFocus();
    QTest::keyClick(window, Qt::Key_Return);
    EXPECT_EQ(CurrentName(), "NextGameScreen");
    Settle();
    EXPECT_EQ(CurrentName(), "EndSeasonScreen");
}

TEST_F(HubTest, TheTenthBonusIsALegendWhoStays) {
    const auto season = FoundLeague();
    const auto squad = season->ListTeams[0]->ListPlayers.size();
    season->CurrentDay = 2;
    const auto player = DataContainer::Instance().GetPlayer();
    // Nine bonuses are behind him and the last one is long ago, so today's is the tenth.
    player->CurrentDailyBonusDay = 9, player->LastDailyBonus = 0;
    Enter();
    Tap("Skip"), Tap("DailyBonusButton");
    SavePicture("DailyBonusLegend");
    // Nothing is saved by hand here, so the new man is found again only if taking the bonus saved
    // him.
    RestartProgram();
    Enter();
    EXPECT_EQ(SoccerDataContainer::Instance().GetSeason()->ListTeams[0]->ListPlayers.size(), squad + 1);
    EXPECT_FALSE(DataContainer::Instance().GetPlayer()->ListLegendaryPlayersCollected.empty());
    EXPECT_FALSE(Shows("DailyBonusButton"));
    Tap("Clubhouse"), Tap("Daily bonus");
    // The count has begun anew, with the next legend ten bonuses away.
    EXPECT_TRUE(Shows("A legend joins you in 10 days"));
}

TEST_F(HubTest, TheFirstThreeAreCelebrated) {
    const auto season = FoundLeague();
    // The first number says how many clubs are ahead of the user's. With 0 he is first, with 2
    // third and still celebrated, with 3 fourth and no longer.
    for (const auto& [better, isCelebrated] : {std::pair{0, true}, {2, true}, {3, false}}) {
        // Starts at 1 because club 0 is the user's, which has no win. Setting the same clubs again
        // in a later round changes nothing.
        for (int i = 1; i <= better; ++i) season->GetTeamStatsById(season->ListTeams[i]->Id)->Wins = 1;
        Open("EndSeason");
        EXPECT_EQ(Shows("Star"), isCelebrated);
        EXPECT_EQ(Shows("NoResultPicture"), !isCelebrated);
    }
}

TEST_F(HubTest, ASackedCoachFindsAnotherClub) {
    const auto season = FoundLeague();
    const QString formerId = season->ListTeams[0]->Id;
    // What gets him sacked is career mode together with an owner's reputation of 0. The place in
    // the cup, won by another club, does not save him.
    season->SeasonConfig->IsCoachCareerMode = true;
    season->ListPlayoffsTeamIds = {formerId};
    season->PlayoffsChampionTeamId = season->ListTeams[1]->Id;
    DataContainer::Instance().GetPlayer()->OwnerReputation = 0;
    Open("EndSeason");
    EXPECT_TRUE(Shows("0 points, and a place in the cup."));
    EXPECT_FALSE(Shows("ChangeTeamButton"));
    Tap("NextSeasonButton");
    // Going back from the choice of clubs must return him to the end of the season and not let him
    // slip into the next one.
    GoBack();
    EXPECT_EQ(CurrentName(), "EndSeasonScreen") << "without a club there is no next season";
    Tap("NextSeasonButton");
    const QString next = season->ListTeams.back()->ToString();
    // Clubs are offered under their full names, so the name serves both to pick one and to
    // recognise it after the restart.
    Tap(next);
    RestartProgram();
    Enter();
    EXPECT_TRUE(Shows(next));
    EXPECT_TRUE(SoccerDataContainer::Instance().GetSeason()->IsOffseason);
    const QString former = SoccerDataContainer::Instance().GetSeason()->GetTeamById(formerId)->ToString();
    Open("Clubhouse/History");
    EXPECT_TRUE(Shows(former + ": won 0, drawn 0, lost 0")) << "the year was that club's";
    screens->DisplayScene("MainMenuScene");
    Settle();
    EXPECT_TRUE(Shows("Season 2, off-season"));
    // Ends the off-season behind the menu's back; the scene is displayed again so that its line is
    // written anew.
    VoEngine::EndOffseason(*SoccerDataContainer::Instance().GetSeason());
    screens->DisplayScene("MainMenuScene");
    Settle();
    EXPECT_TRUE(Shows("Season 2, pre-season"));
}

TEST_F(HubTest, AnArcadeGameIsOneMatchAfterTheOther) {
    const auto config = std::make_shared<SoccerSeasonConfig>();
    // The mode has to be in the configuration before the league is founded with it.
    config->SpecialSelectedGameMode = SeasonConfig::Arcade;
    FoundLeague(config);
    Enter();
    for (const char* button : {"InboxButton", "NewsButton", "Season"}) EXPECT_FALSE(Shows(button)) << button;
    // After each match he must be back at a hub that offers the next one, with no day to finish in
    // between.
    for (int i = 0; i < 3; ++i) {
        Tap("PlayButton");
        Tap("Second half");
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        EXPECT_FALSE(Shows("BoxscoreButton"));
        Tap("ContinueButton");
        EXPECT_TRUE(Shows("TrainingPoints"));
    }
    Tap("More"), Tap("SettingsButton");
    EXPECT_TRUE(Shows("SlowGameToggle"));
    EXPECT_FALSE(Shows("InjuriesToggle")) << "nobody gets hurt there";
}
