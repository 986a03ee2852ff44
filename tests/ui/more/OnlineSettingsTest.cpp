/*
 * Tests the settings that deal with the server: reporting a game, fetching it back mended, and
 * entering the server's address. The first test plays both sides: it writes a report, alters the
 * saved game in it and lays the result where the program looks for mended games. The failures come
 * first, so that the game is still the old one when the good file arrives.
 */
#include "DataContainer.h"
#include "GameSave.h"
#include "MinorTeam.h"
#include "OnlineWorld.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"

#include <QClipboard>
#include <QFile>
#include <QGuiApplication>

class OnlineSettingsTest : public ScreenTest {};

TEST_F(OnlineSettingsTest, AReportedGameComesBackMended) {
    const auto season = FoundLeague();
    // An entry outside the clubs' own lists, to see at the end that it survives being written and
    // read.
    season->MapHallOfFame["club"].push_back(season->ListTeams[0]->ListPlayers[0]);
    DataContainer::Instance().SaveSeason(true);
    const QString youth = DataContainer::Instance().GetMinorTeam()->Name;
    Open("NextGame");
    Open("More/Settings");
    const auto fetch = [&] {
        // The first Toasts call drops older messages, so the last one returns what this fetch has
        // said.
        Toasts(), Tap("RestoreCloudButton"), Tap("Fetch it");
        return Toasts().join("");
    };
    ExpectWarning("cloudSave is refused");
    EXPECT_EQ(fetch(), "There is no mended game for you yet.");
    // Nothing is expected to listen on port 1, so the connection fails at once.
    OnlineWorld::Instance().SetAddress("http://127.0.0.1:1");
    ExpectWarning("no answer");
    EXPECT_EQ(fetch(), "The server doesn't answer. Try again later.");
    OnlineWorld::Instance().SetAddress("");

    Tap("BugReportButton");
    SavePicture("SettingsReport");
    Tap("Report");
    EXPECT_TRUE(Toasts().join("").contains("Your report lies on this computer."));
    const QString report = QGuiApplication::clipboard()->text().section("file: ", 1);
    // The mended game is looked for under the report's own path, with "debug" replaced in it.
    QFile sent(report), mended(QString(report).replace("debug", "cloud_restore"));
    ASSERT_TRUE(sent.open(QFile::ReadOnly)) << qPrintable(report);
    const auto game = GameSave::FromText(sent.readAll());
    ASSERT_TRUE(game);
    // Day 5 is the mark that tells the mended game from the one being played.
    game->Season->CurrentDay = 5;
    const auto mend = [&](const QString& text) {
        ASSERT_TRUE(mended.open(QFile::WriteOnly));
        mended.write(text.toLatin1());
        mended.close();
    };
    // Cut after 5000 characters, so the file is there but can't be read as a game.
    mend(game->ToText().left(5000));
    ExpectWarning("unreadable");
    EXPECT_EQ(fetch(), "The game that came back can't be read. Tell whoever has mended it.");
    mend(game->ToText());
    fetch();
    EXPECT_EQ(CurrentName(), "NextGameScreen");
    // Asks anew, because season still holds the game from before the fetch.
    const auto now = SoccerDataContainer::Instance().GetSeason();
    EXPECT_EQ(now->CurrentDay, 5);
    EXPECT_EQ(now->MapHallOfFame["club"].size(), 1);
    EXPECT_EQ(DataContainer::Instance().GetMinorTeam()->Name, youth);
}

TEST_F(OnlineSettingsTest, TakesOnlyAServerThatNobodyCanOverhear) {
    FoundLeague();
    Open("More/Settings");
    Type("ServerAddressInput", "http://coaches.example");
    Press(Qt::Key_Return);
    EXPECT_TRUE(Shows("A server's address begins with https://"));
    // The refused address must not have been stored, even though it was typed and confirmed.
    EXPECT_EQ(OnlineWorld::Instance().GetAddress(), "");
    Type("ServerAddressInput", "https://coaches.example");
    Press(Qt::Key_Return);
    EXPECT_EQ(OnlineWorld::Instance().GetAddress(), "https://coaches.example");
}
