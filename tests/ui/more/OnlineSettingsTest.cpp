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
    season->MapHallOfFame["club"].push_back(season->ListTeams[0]->ListPlayers[0]);
    DataContainer::Instance().SaveSeason(true);
    const QString youth = DataContainer::Instance().GetMinorTeam()->Name;
    Open("NextGame");
    Open("More/Settings");
    Tap("RestoreCloudButton");
    ExpectWarning("cloudSave is refused");
    Tap("Fetch it");
    EXPECT_EQ(CurrentName(), "SettingsScreen");

    Tap("BugReportButton");
    SavePicture("SettingsReport");
    Tap("Report");
    const QString report = QGuiApplication::clipboard()->text().section("file: ", 1);
    QFile sent(report), mended(QString(report).replace("debug", "cloud_restore"));
    ASSERT_TRUE(sent.open(QFile::ReadOnly)) << qPrintable(report);
    const auto game = GameSave::FromText(sent.readAll());
    ASSERT_TRUE(game);
    game->Season->CurrentDay = 5;
    ASSERT_TRUE(mended.open(QFile::WriteOnly));
    mended.write(game->ToText().toLatin1());
    mended.close();

    Tap("RestoreCloudButton"), Tap("Fetch it");
    EXPECT_EQ(CurrentName(), "NextGameScreen");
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
    EXPECT_EQ(OnlineWorld::Instance().GetAddress(), "");
    Type("ServerAddressInput", "https://coaches.example");
    Press(Qt::Key_Return);
    EXPECT_EQ(OnlineWorld::Instance().GetAddress(), "https://coaches.example");
}
