/*
 * Checks the feed on the hub: the summary after each match, the headlines with the articles they
 * open, and the posts the user writes. A soccer league is founded for each test and entered
 * through Enter, which also has to be called again after every restart. Season and engines are
 * asked for at each use, because a game that is opened brings its own.
 */
#include "DataContainer.h"
#include "IPersonaEngine.h"
#include "ITavrelEngine.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"
#include "StyledText.h"

class FeedTest : public ScreenTest {
protected:
    // Opens the saved game and gets past a page that can be skipped, so that the tests go on from
    // the hub.
    void Enter() {
        screens->DisplayScene("GameScene");
        Settle();
        if (Shows("Skip")) Tap("Skip");
    }
    SoccerSeason& Season() { return *SoccerDataContainer::Instance().GetSeason(); }
    IPersonaEngine& Feed() { return DataContainer::Instance().GetPersonaEngine(); }

    // Members are initialised in this order, so the league must stand before its first team is
    // taken. After a restart only the team's id is still used from here.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0];
};

// Win, defeat and draw, with the program closed after each: the hub still says how it was.
TEST_F(FeedTest, TheHubTellsEachMatch) {
    Enter();
    QSet<int> outcomes;
    for (int day = 0; day < 12 && !HasFailure(); day = Season().CurrentDay) {
        while ((Season().CurrentDay == day || CurrentName() != "NextGameScreen") && !HasFailure()) GoOn();
        // Going on has moved CurrentDay, while day still names the day just played and so finds
        // its result.
        const auto game = Season().GetGameDayById(Season().ListGamedaysIds[day])->GetGameScoreByTeamId(coachTeam->Id);
        // The winner's score comes first, whoever that is: a club that lost by one goal to three
        // looks for 3–1.
        const QString result = QString("%1–%2").arg(game->GetWinnerScore()).arg(game->GetLoserScore());
        // 0 is a draw, 1 a win and -1 a defeat. Equal scores are asked for first, before there is
        // any question of a winner.
        const int outcome = game->GetWinnerScore() == game->GetLoserScore() ? 0 : game->GetWinnerTeamId() == coachTeam->Id ? 1 : -1;
        RestartProgram();
        Enter();
        const auto posts = Feed().GetListMessages();
        // The summary is told from the other posts by its priority, 9.
        const auto summary = std::ranges::find(posts, 9, &PersonaMessage::Priority);
        ASSERT_NE(summary, posts.end());
        EXPECT_TRUE(summary->Content.contains(result)) << qPrintable(summary->Content);
        EXPECT_TRUE(Shows(ToStyledText(summary->Content), Find("FeedCard")));
        if (outcomes.contains(outcome)) continue;
        outcomes << outcome;
        // Only the first match of each outcome gets a picture, in a taller window. The usual
        // height is set again afterwards for the rest of the days.
        window->resize(412, 1500);
        Settle();
        SavePicture(outcome == 0 ? "FeedDraw" : outcome > 0 ? "FeedWin" : "FeedDefeat");
        window->resize(412, 892);
    }
}

TEST_F(FeedTest, AHeadlineLeadsToItsArticleAndTheArticleToItsPlayers) {
    const ITavrelEngine::TeamsAndPlayers best = {{coachTeam, coachTeam->ListPlayers[0]}, {season->ListTeams[1], season->ListTeams[1]->ListPlayers[0]}};
    const auto press = []() -> ITavrelEngine& { return DataContainer::Instance().GetTavrelEngine(); };       // a game that opens has its own
    press().CreateArticleAboutPositionPlayersOfYear({"j", "Ann"}, best);
    Enter();
    Tap("ReadArticleButton");
    ASSERT_EQ(CurrentName(), "TavrelScreen");
    EXPECT_TRUE(Shows("By Ann"));
    SavePicture("ArticlePlayersOfYear");
    Open("Inbox/Tavrel", TavrelArgs{press().CreateArticleAboutPowerRankings({"j", "Ann"}, season->GetListTeams(), coachTeam->Id)});
    SavePicture("ArticleRanking");
    Open("Inbox/Tavrel", TavrelArgs{press().CreateArticleAboutAllStarGame({"j", "Ann"}, best, best, "3 – 2", "the youngsters", "Leeds", "Ann", "Bo")});
    SavePicture("ArticleAllStars");
    // Three articles were opened one on top of the other, so it takes three steps back to reach
    // the hub.
    GoBack(), GoBack(), GoBack();
    EXPECT_EQ(CurrentName(), "NextGameScreen");
    Open("Inbox/Tavrel", TavrelArgs{"gone"});
    EXPECT_EQ(CurrentName(), "NextGameScreen") << "an article that is gone isn't shown empty";

    // The post stays and still names its article by GamescoreId. With the article deleted, the hub
    // must no longer offer to read it.
    press().DeleteArticle(Feed().GetListMessages()[0].GamescoreId);
    Open("NextGame");
    EXPECT_FALSE(Shows("ReadArticleButton"));
}

TEST_F(FeedTest, TheUserHasAWordToo) {
    // Enough for one unlock and no more: polls take 150 of these points, and the 50 left over
    // don't pay for the coach's account at the end.
    coachTeam->TrainingPoints = 200;
    Enter();
    const auto write = [&](const char* account, const QString& text) {
        Tap("WritePostButton"), Tap(account);
        Type("MessageField", text);
    };
    // Two characters are too few and 141 are too many, and either keeps the button disabled.
    write("Club", "ab");
    EXPECT_FALSE(Find("PostButton")->isEnabled());
    Type("MessageField", QString(141, 'x'));
    EXPECT_FALSE(Find("PostButton")->isEnabled());
    Type("MessageField", "I <b>love</b> MY JOB & {you|me}");
    Tap("PostButton");
    SavePicture("PersonaPosted");
    EXPECT_TRUE(Shows("Lamplighters", Find("Posted")));
    // The first tap has led to the finished post; the same button now leads on to the feed.
    Tap("PostButton");
    // Signs that mean something in markup arrive escaped, while the braces and the bar stay
    // untouched.
    EXPECT_TRUE(Shows("I &lt;b&gt;love&lt;/b&gt; MY JOB &amp; {you|me}", Find("FeedCard"))) << "as it was typed";

    write("Poll", "Tea or coffee?");
    Type("Choice1Input", "Tea"), Type("Choice2Input", "Coffee");
    SavePicture("PersonaPoll");
    // The first tap brings up the offer to unlock polls, and only the tap after unlocking posts.
    Tap("PostButton"), Tap("Unlock"), Tap("PostButton");
    EXPECT_EQ(coachTeam->TrainingPoints, 50);
    window->resize(412, 1200);
    Settle();
    SavePicture("FeedPoll");
    EXPECT_TRUE(Shows("Coffee", Find("FeedCard")));

    RestartProgram();
    Enter();
    write("Poll", "Again?");
    Tap("PostButton");
    EXPECT_TRUE(Shows("Posted")) << "polls are unlocked for good";
    Tap("PostButton");
    write("Coach", "Heads up");
    Tap("PostButton"), Tap("Unlock");
    EXPECT_FALSE(Shows("Posted")) << "50 points are too few";
}
