/*
 * Tells two stories of a baseball career, the rivalry with another coach and the ten games for a
 * ball, by calling the story engine and tapping through the pages it fills. The fixture holds the
 * league, the player's profile, his team, a rival and the postman, and the tests pass these to the
 * engine in place of a played season. Since the screens read the same profile and team, a test can
 * change a record between two taps and find it on the next page. The last test lets the season
 * itself bring the challenge instead.
 */
#include "BaseballNeverendingEngine.h"
#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "Season.h"
#include "SportsTeam.h"
#include "VoEngine.h"

class StoryScreensTest : public ScreenTest {
protected:
    void OpenGame() {
        screens->DisplayScene("GameScene");
        Settle();
        if (Shows("Skip")) Tap("Skip");
    }

    // The order of these members matters: the league has to be founded before the profile, the
    // team and the rival can be taken from it.
    std::shared_ptr<Season> season = FoundLeague(GameType::Baseball);
    std::shared_ptr<PlayerProfile> player = DataContainer::Instance().GetPlayer();
    std::shared_ptr<SportsTeam> team = season->GetTeamById(player->TeamId), rival = season->GetListTeams().back();
    BaseballNeverendingEngine& story = dynamic_cast<BaseballNeverendingEngine&>(DataContainer::Instance().GetNeverendingEngine());
    IPostmanEngine& postman = DataContainer::Instance().GetPostmanEngine();
};

TEST_F(StoryScreensTest, TheRivalryFromItsStartToItsEnd) {
    story.CreateNewRival(*player, *team, *rival, postman);
    OpenGame();
    Tap("Clubhouse"), Tap("Rivalry");
    EXPECT_EQ(CurrentName(), "ClubhouseScreen") << "nobody has noticed him yet";
    EXPECT_TRUE(Shows(rival->CoachName + " is your rival: won 0, lost 0. Win more than anybody else, and somebody worse will notice."));
    Tap("Close");

    // The chapter is started and a day is passed by hand, so Rivalry now opens a page of its own
    // instead of the short notice closed above.
    player->StartNewChapter(NeverendingEngine::ThreeCups);
    story.OnSeasonDayPassed(*player, *team, rival.get(), 13, season->DaysInSeason(), postman);
    Tap("Rivalry");
    EXPECT_TRUE(Shows("Regis Morvane") && Shows("Who put out the lights?") && Shows("Famous"));
    EXPECT_FALSE(Shows("Sum"));
    SavePicture("RivalryAtItsStart");
    Tap("BackButton"), Tap("Home");

    // Holds each number from 0 to 6 once, deliberately out of order. With these unlocked the open
    // question must vanish and the sum appear, the reverse of what the start showed.
    player->ListUnlockedSecrets = {3, 0, 6, 1, 2, 5, 4};
    player->MorvaneReputation = 35, player->MorvaneLevel = 9;
    team->RivalryWins = 31, team->RivalryLosses = 18;
    Tap("InboxButton"), Tap("Good evening"), Tap("Rivalry");
    EXPECT_TRUE(Shows("31 – 18") && Shows("Legend") && !Shows("Who put out the lights?") && Shows("Sum"));
    SavePicture("RivalryAtItsEnd");
}

TEST_F(StoryScreensTest, TenGamesForABall) {
    story.StartZoderurivuChapter(*player, *team, *rival, postman);
    OpenGame();
    const auto visit = [&] { Tap("InboxButton"), Tap("I still have the ball"), Tap("Knock"); };
    visit();
    SavePicture("ZoderurivuSpeaks");
    Tap("ContinueButton");
    SavePicture("ZoderurivuAsks");
    Tap("RefuseButton");
    EXPECT_EQ(CurrentName(), "LetterScreen");
    EXPECT_FALSE(player->HasAcceptedToPlayZoderurivu);
    // With the letter deleted, the clubhouse is the remaining way to him, and a refusal must not
    // have closed it.
    postman.DeleteAllMessages();
    GoBack(), GoBack(), Tap("Clubhouse"), Tap("Zoderurivu"), Tap("ContinueButton"), Tap("AcceptButton");
    EXPECT_TRUE(Shows("0 – 0"));

    // Two series of ten: with 5, games 0 to 4 are won and the rest lost, which is too few and
    // offers a retry. With 7 the challenge is won and no retry may be shown.
    for (const int wins : {5, 7}) {
        for (int game = 0; game < 10; ++game) {
            // Prepared again before each game, since the mark for the next game is used up by
            // playing it.
            player->PrepareZoderurivuChallenge();
            story.OnGamePlayed(*player, *team, rival.get(), game < wins, false, postman);
        }
        GoBack();
        Tap("Zoderurivu");
        EXPECT_EQ(Shows("RetryButton"), wins == 5);
        SavePicture(wins == 5 ? "ZoderurivuLost" : "ZoderurivuWon");
        if (wins == 5) Tap("RetryButton");
    }
}

// Some morning a card asks for the next game, which then counts.
TEST_F(StoryScreensTest, TheChallengerAsksInTheMorning) {
    story.StartZoderurivuChapter(*player, *team, *rival, postman);
    player->AcceptsToPlayZoderurivuChapter();
    while (season->CurrentDay < 12) VoEngine::FinishGameDay(*season, false);
    OpenGame();
    // Goes on day by day and answers cards with their first choice until one game has counted. The
    // 200 steps keep the test from running on if the challenger never asks.
    for (int steps = 0; steps < 200 && player->GetZoderurivuGamesPlayed() == 0 && !HasFailure(); ++steps) {
        if (!Shows("Choice0")) GoOn();
        else {
            Tap("Choice0");
            if (player->IsNextGameZoderurivuChallenge) SavePicture("ZoderurivuChallenge");
            Tap(Shows("And then?") ? "And then?" : "Close");
        }
    }
    EXPECT_EQ(player->GetZoderurivuGamesPlayed(), 1);
    // The mark must be gone after the game, or the following one would count as well.
    EXPECT_FALSE(player->IsNextGameZoderurivuChallenge);
}
