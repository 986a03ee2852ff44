/*
 * Checks that help pages open from the places that link to them, that their texts fit the chosen
 * sport and the engine's constants, and that the About screen shows news and hands out the last
 * warning. Some tests tap through screens and compare the article's title; others read
 * HelpMessages directly. The sport is global state, so those call ChangeSport before they read.
 */
#include "HelpMessages.h"
#include "Logger.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "Sport.h"
#include "SportsPlayer.h"
#include "VoEngine.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QTest>

class HelpTest : public ScreenTest {
protected:
    // Reads the title as a Qt property, so it works for whichever screen is open; a screen without
    // one gives an empty string.
    QString Title() { return Current<AbstractScreen>().property("title").toString(); }
};

TEST_F(HelpTest, EveryQuestionFindsItsPage) {
    FoundLeague();
    Open("NextGame"), Tap("Skip");
    // A case is the screen to open, the buttons to tap in order, and the title of the article
    // where they must end.
    const struct { const char* screen; QStringList way; const char* article; } cases[] = {
        {"Clubhouse/FrontOffice", {"How wages work"}, "How wages work"},
        {"More/Settings", {"NamesButton", "NamesHelpButton"}, "Names of your own"},
        {"More/More", {"HelpButton", "The cup"}, "The cup"},
        {"More/More", {"BeginnerGuideButton", "8. The cup and your first summer"}, "8. The cup and your first summer"},
        {"NextGame", {"BeginnerGuideButton", "1. Found your club"}, "1. Found your club"},
        {"More/More", {"AboutButton", "LicencesButton"}, "Licences"},
    };
    for (auto& [screen, way, article] : cases) {
        SCOPED_TRACE(article);
        Open(screen);
        for (const QString& button : way) Tap(button);
        EXPECT_EQ(CurrentName(), "ArticleScreen");
        EXPECT_EQ(Title(), article);
        // Built from the screen's first letter and the last button's first two characters:
        // "More/More" and "The cup" give "ArticleMTh". A new case needs a pair of its own, or two
        // pictures share a name.
        SavePicture(QString("Article") + screen[0] + way.last().left(2).simplified());
    }
}

TEST_F(HelpTest, WhoAsksForOnePageGoesBackToWhereHeAsked) {
    FoundLeague();
    Open("Clubhouse/FrontOffice");
    Tap("How wages work"), GoBack();
    EXPECT_EQ(CurrentName(), "FrontOfficeScreen");
    // An unknown id must fall back to the list of pages, not to an empty article.
    Open("More/Help", HelpArgs{.ReferenceId = "nothing of this name"});
    EXPECT_EQ(CurrentName(), "HelpScreen");
    Tap("The cup"), GoBack();
    EXPECT_EQ(CurrentName(), "HelpScreen");
}

// Pages keep their places, since screens lead to them by number; each sport speaks of itself.
TEST_F(HelpTest, EachSportHasHelpOfItsOwn) {
    VoEngine::ChangeSport(GameType::Soccer);
    const auto common = HelpMessages::Read("HelpMessages").ListMessages;
    for (const GameType sport : {GameType::Hockey, GameType::Basketball, GameType::Baseball}) {
        SCOPED_TRACE(qPrintable(Sport::GetName(sport)));
        VoEngine::ChangeSport(sport);
        const auto own = HelpMessages::Read("HelpMessages").ListMessages;
        // Stops here if the lengths differ, because the checks below compare pages by index, up to
        // 16.
        ASSERT_EQ(own.size(), common.size());
        EXPECT_EQ(own[1].Title, "Watching a game");
        EXPECT_EQ(own[16].Text, common[16].Text) << "fans are the same everywhere";
        EXPECT_TRUE(HelpMessages::Read("BeginnerGuide").ListMessages[0].Text.contains("Choose " + Sport::GetName(sport)));
    }
}

// What contract talks cost stands in the engine; a page that was opened shows it.
TEST_F(HelpTest, PagesTellTheGamesOwnFigures) {
    // Filled from the engine's constants, so a changed constant makes this test ask for the new
    // figure in the page.
    const QString wanted = QString("each refusal costs %1 points of morale, and repeating an offer costs %2. Below %3 points")
                               .arg(SportsPlayer::MORALE_LOST_BY_REFUSAL).arg(SportsPlayer::MORALE_LOST_BY_REPETITION).arg(SportsPlayer::LOW_MORALE_NEGOTIATION_STOP);
    for (const GameType sport : Sport::All()) {
        VoEngine::ChangeSport(sport);
        const auto pages = HelpMessages::Read("HelpMessages").ListMessages;
        EXPECT_EQ(std::ranges::count_if(pages, [&](auto& page) { return page.GetText().contains(wanted); }), 1) << qPrintable(Sport::GetName(sport));
        // MORALE in capitals would be the name of a constant that was left in the text instead of
        // its figure.
        for (auto& page : pages) EXPECT_FALSE(page.GetText().contains("MORALE")) << qPrintable(page.Title);
    }
}

TEST_F(HelpTest, TheLatestNewsComeFirst) {
    Open("More/About");
    Tap("WhatsNewButton");
    EXPECT_TRUE(Shows("Third and two"));
}

TEST_F(HelpTest, TheVersionHidesWhatWentWrongLast) {
    ExpectWarning("The ball was flat");
    Logger::LogWarning("The ball was flat");
    Open("More/About");
    // Turns a point inside the label into the scene's coordinates, which the mouse events need.
    const QPoint version = Find("VersionLabel")->mapToScene({20, 5}).toPoint();
    QTest::mousePress(window, Qt::LeftButton, {}, version);
    // The button is still down while this waits, so it is the long press that copies, not the
    // release.
    EXPECT_TRUE(QTest::qWaitFor([] { return QGuiApplication::clipboard()->text().contains("The ball was flat"); }));
    QTest::mouseRelease(window, Qt::LeftButton, {}, version);
}
