/*
 * Plays three street games of basketball and makes sure that the league doesn't notice. The season
 * is written to bytes before the first and compared after the last; a second test looks for the
 * door to the street in a league of the default sport, where it must be missing.
 */
#include "Season.h"
#include "NavigationArgs.h"
#include "Saved.h"
#include "ScreenTest.h"

// An evening on the court in the street.
class BlacktopScreenTest : public ScreenTest {
protected:
    void SavePictures(const QString& name) {
        // The narrowest size comes last and stays, so the taps that follow are made at 360 by 740.
        for (const QSize size : {QSize(800, 1100), QSize(1200, 800), QSize(360, 740)}) {
            Resize(size.width(), size.height());
            CheckTexts();
            SavePicture(QString("%1-%2").arg(name).arg(size.width()));
        }
    }
};

TEST_F(BlacktopScreenTest, AGameIsPlayedByTappingAndChangesNothing) {
    const auto season = FoundLeague(GameType::Basketball);
    // Changed before the bytes are taken, or the comparison at the end would find this difference.
    season->SeasonConfig->AreAutoPortraitsEnabled = true;
    const QByteArray before = SavedBinary::Write(season);
    Open("Clubhouse");
    Tap("The street");
    SavePictures("Blacktop");

    // Opened directly, so that 160 steps of 50 leave it in the middle of the game for the
    // pictures.
    screens->LoadScreen("Game/BlacktopGame", BlacktopArgs{.TeamId = 2}, true);
    for (int i = 0; i < 160; ++i) Advance(50);
    SavePicture("BlacktopGame-360");
    Tap("PauseButton");
    SavePictures("BlacktopGamePaused");
    Tap("PauseButton");                                 // it runs to its end
    EXPECT_TRUE(Shows("Verdict"));
    SavePictures("BlacktopEnd");
    Tap("OnceMoreButton");
    EXPECT_TRUE(Shows("Verdict")) << "and another one, to its end";
    Tap("OthersButton");
    EXPECT_EQ(CurrentName(), "BasketballBlacktopScreen");
    Tap("The bench");
    EXPECT_TRUE(Shows("Verdict"));
    // Compared inside EXPECT_TRUE, so that a failure doesn't print two whole seasons.
    EXPECT_TRUE(SavedBinary::Write(season) == before);
}

TEST_F(BlacktopScreenTest, OnlyBasketballHasADoorToIt) {
    FoundLeague();
    Open("Clubhouse");
    EXPECT_FALSE(Shows("The street"));
    EXPECT_FALSE(Shows("clubhouse_street"));
}
