/*
 * Tests how games are saved, backed up, mended and carried over, and how a league changes through
 * VoEngine. All but the test of plain JSON found a league through the GameTest fixture. Many then
 * tear or remove a record on disk and call RestartProgram, so that what is read next comes from
 * the files and not from memory. BackUpGameSave serves both to make the backup and to tell, by its
 * result, in what state the open game was found. The order of backing up, damaging and restarting
 * therefore decides what a test shows.
 */
#include "DataContainer.h"
#include "FullDisk.h"
#include "GameSave.h"
#include "GameSaves.h"
#include "GameTest.h"
#include "IDataSaver.h"
#include "ImportData.h"
#include "JsonConverter.h"
#include "MinorTeam.h"
#include "PlayerProfile.h"
#include "SaveManager.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerSeason.h"
#include "Sport.h"
#include "SportsSeasonHistory.h"
#include "TransactionHistory.h"
#include "VoEngine.h"

#include <QDir>

class VoEngineTest : public GameTest {};

TEST_F(VoEngineTest, EachGameOpensWithItsOwnLeague) {
    auto& container = DataContainer::Instance();
    // The declarators are evaluated in turn, so firstGame is read after the first league is
    // founded and before the second one takes its place as the last game.
    const QString first = FoundLeague()->ListTeams[0]->Id, firstGame = GameSaves::GetLastGameSaveId();
    const QString second = FoundLeague()->ListTeams[0]->Id;
    EXPECT_NE(first, second);
    EXPECT_EQ(GameSaves::GetListGameSaves().size(), 2u);

    // Changing the id is enough to change the open game: both containers must give the first
    // league without a restart.
    GameSaves::SetGameSaveId(firstGame);
    EXPECT_EQ(container.getPlayerTeamId(), first);
    EXPECT_EQ(SoccerDataContainer::Instance().GetSeason()->ListTeams[0]->Id, first);

    // The second game still exists, yet the id of the last game becomes empty and doesn't fall to
    // that one.
    GameSaves::DeleteGameSave(firstGame);
    EXPECT_TRUE(GameSaves::GetLastGameSaveId().isEmpty()) << "a deleted game isn't gone on with";
}

TEST_F(VoEngineTest, FindsTheGamesAgainWhenTheirListIsDamaged) {
    FoundLeague();
    FoundLeague();
    const QString lastGame = GameSaves::GetLastGameSaveId();
    // The backup is made before the last game's own season is torn. Finding both games again can't
    // depend on that season being readable.
    GameSaves::BackUpGameSave();
    SaveManager::Save("torn", "PREFS_SEASON", "Save_" + lastGame);
    SaveManager::Save("torn", "PREFS_GAME_SAVES", "Save");
    RestartProgram();
    EXPECT_EQ(GameSaves::GetLastGameSaveId(), lastGame);
    const auto games = GameSaves::GetListGameSaves();
    ASSERT_EQ(games.size(), 2u);
    EXPECT_EQ(games[0].TeamName, "The London Lamplighters");

    // Now the list is missing rather than torn, and so is the note of which game was last.
    QFile::remove(SaveManager::DetermineSavePath("Save") + "PREFS_GAME_SAVES.binary");
    QFile::remove(SaveManager::DetermineSavePath("Save") + "PREFS_LAST_GAME_SAVE.binary");
    RestartProgram();
    EXPECT_EQ(GameSaves::GetListGameSaves().size(), 2u);

    // The list in games is a copy, so deleting doesn't disturb the loop. The restart matters,
    // because a list made again from what is on disk could bring the deleted games back.
    for (auto& game : games) GameSaves::DeleteGameSave(game.GameId);
    RestartProgram();
    EXPECT_TRUE(GameSaves::GetListGameSaves().empty()) << "what was deleted stays so";
}

TEST_F(VoEngineTest, ADamagedGameGoesOnFromItsBackup) {
    FoundLeague();
    // One torn record of the three is enough for the game to be taken from its backup. Each round
    // makes a sound backup first, so the damage of one round doesn't reach the next.
    for (const char* record : {"PREFS_PLAYER", "PREFS_SEASON", "PREFS_TOLD_TEXTS"}) {
        GameSaves::BackUpGameSave();
        // This writes to the folder directly, past the DataContainer, which still holds the sound
        // record. Only after the restart is the torn one read.
        SaveManager::Save("torn", record, "Save_" + GameSaves::GetLastGameSaveId());
        RestartProgram();
        EXPECT_EQ(GameSaves::BackUpGameSave(), GameSaves::Opening::FromBackup) << record;
        EXPECT_TRUE(DataContainer::Instance().GetPlayer()) << record;
        EXPECT_TRUE(SoccerDataContainer::Instance().GetSeason()) << record;
    }
    // This season can be read without an error, but it has one entry of figures fewer than before.
    // Only a look at its contents can tell that it is damaged.
    SoccerDataContainer::Instance().GetSeason()->ListTeamsStats.pop_back();
    DataContainer::Instance().SaveSeason(false);
    EXPECT_EQ(GameSaves::BackUpGameSave(), GameSaves::Opening::FromBackup) << "a club without its figures";
    // Flushed first, so that no write still waiting puts the file back after it is removed.
    DataContainer::Instance().DataSaver->Flush();
    const QString folder = SaveManager::DetermineSavePath("Save_" + GameSaves::GetLastGameSaveId());
    QFile::remove(folder + "PREFS_SEASON.binary");
    // A directory under the record's name exists but can't be opened as a file. That must throw
    // and not count as damage, or a record that may be whole would be replaced by its backup.
    QDir().mkpath(folder + "PREFS_SEASON.binary");
    EXPECT_THROW(GameSaves::BackUpGameSave(), std::runtime_error) << "a record that can't be opened, and may be whole";
    // This also takes away the directory that stood in the record's place, so the next opening
    // finds no records of the game at all.
    QDir(folder).removeRecursively();
    RestartProgram();
    EXPECT_EQ(GameSaves::BackUpGameSave(), GameSaves::Opening::FromBackup) << "the whole folder";
}

TEST_F(VoEngineTest, AGameStaysAsItIsWhenItsBackupIsDamagedToo) {
    FoundLeague();
    const QString folder = "Save_" + GameSaves::GetLastGameSaveId();
    // The text goes in before BackUpGameSave is called, unlike in the test above, where a sound
    // backup is made first.
    SaveManager::Save("from a later version", "PREFS_SEASON", folder);
    GameSaves::BackUpGameSave();
    RestartProgram();
    EXPECT_EQ(GameSaves::BackUpGameSave(), GameSaves::Opening::Unreadable);
    // The season that can't be read must stay on disk letter for letter, while the player's record
    // still opens.
    EXPECT_EQ(SaveManager::Load("PREFS_SEASON", folder), "from a later version");
    EXPECT_TRUE(DataContainer::Instance().GetPlayer());
}

// Game and backup are both damaged. The game is on day 9, its backup on day 0.
TEST_F(VoEngineTest, WhatIsStillWholeOfGameAndBackupGoesOn) {
    // The day tells whose season was taken: 9 is the game's, 0 the backup's. In the second case
    // the game's season and the backup's player are torn, so the season comes from the backup (day
    // 0) and the player from the game. In the last case player and watch list are torn in both
    // places: the club must be known all the same, but the watch list is empty.
    const struct { std::vector<const char*> ofGame, ofBackup; int day; bool isWatched; } CASES[] = {
        {{"PREFS_WATCH_LIST"}, {"PREFS_SEASON"}, 9, true},
        {{"PREFS_SEASON"}, {"PREFS_PLAYER"}, 0, true},
        {{"PREFS_PLAYER"}, {"PREFS_SEASON"}, 9, true},
        {{"PREFS_SEASON"}, {"PREFS_WATCH_LIST"}, 0, true},
        {{"PREFS_PLAYER", "PREFS_WATCH_LIST"}, {"PREFS_PLAYER", "PREFS_WATCH_LIST"}, 9, false}};
    for (auto& [ofGame, ofBackup, day, isWatched] : CASES) {
        SCOPED_TRACE(QString("%1, %2").arg(ofGame[0], ofBackup[0]).toStdString());
        FoundLeague();
        auto& container = DataContainer::Instance();
        const QString folder = "Save_" + GameSaves::GetLastGameSaveId(), club = container.getPlayerTeamId();
        container.GetWatchList() = {"Marrick"};
        container.SaveWatchList();
        // The backup is made while CurrentDay is still 0 and the watch list already holds one
        // name. Moving this below the next lines would make both seasons alike, and day would tell
        // nothing.
        GameSaves::BackUpGameSave();
        SoccerDataContainer::Instance().GetSeason()->CurrentDay = 9;
        container.SaveSeason(false);
        for (auto* record : ofGame) SaveManager::Save("torn", record, folder);
        // The backup's records are torn last, since a later BackUpGameSave could write over them.
        for (auto* record : ofBackup) SaveManager::Save("torn", record, SaveManager::BackupOf(folder));
        // There is no restart in this test, so mending must also put the mended records into the
        // container that is already open.
        EXPECT_EQ(GameSaves::BackUpGameSave(), GameSaves::Opening::Mended);
        ASSERT_TRUE(container.GetSeason());
        EXPECT_EQ(container.GetSeason()->CurrentDay, day);
        EXPECT_EQ(container.getPlayerTeamId(), club);
        EXPECT_EQ(container.GetWatchList().size(), isWatched ? 1u : 0u);
        // A second look finds the game sound, which shows that the mended records were written and
        // not only held in memory.
        EXPECT_EQ(GameSaves::BackUpGameSave(), GameSaves::Opening::Sound);
    }
}

// Its coach is damaged, and so is a record of its backup. The disk is full but for a few bytes.
TEST_F(VoEngineTest, WhatFindsNoRoomToBeMendedStaysAsItIs) {
    FoundLeague();
    auto& container = DataContainer::Instance();
    const QString folder = "Save_" + GameSaves::GetLastGameSaveId();
    // The 42 marks the player who goes into the backup. Finding it again at the end tells him from
    // one made anew.
    container.GetPlayer()->FriendshipPoints = 42;
    container.SavePlayer();
    container.SaveWatchList();
    GameSaves::BackUpGameSave();
    SaveManager::Save("torn", "PREFS_PLAYER", folder);
    SaveManager::Save("torn", "PREFS_WATCH_LIST", SaveManager::BackupOf(folder));
    // Both torn records have to reach the disk before it fills up, or their own writes would fail
    // under the limit below.
    SaveManager::Flush();
    {
        // The limit of 100 bytes a file ends with this block. The same call then succeeds, so the
        // failed attempt must have left intact whatever it needs for mending.
        const FullDisk disk(100);
        EXPECT_THROW(GameSaves::BackUpGameSave(), std::runtime_error);
    }
    EXPECT_EQ(GameSaves::BackUpGameSave(), GameSaves::Opening::Mended);
    EXPECT_EQ(container.GetPlayer()->FriendshipPoints, 42);
}

TEST_F(VoEngineTest, DaysOnAFullDiskAreWrittenOnceThereIsRoom) {
    // Plays eight days, with the disk full from day firstFull to day lastFull, and returns the
    // game's files by name and content.
    const auto play = [&](int firstFull, int lastFull) {
        // The same seed gives both runs the same league and the same results, so the disk is the
        // only difference between them.
        RandomExtension::Seed(3);
        FoundLeague();
        for (int day = 0; day < 8; ++day) {
            // A new limit is set for each day and lifted at the end of the loop's body. On the
            // other days it is RLIM_INFINITY.
            const FullDisk disk(day >= firstFull && day <= lastFull ? 1000 : RLIM_INFINITY);
            // In the run that is full from day 2 to 5 this restart happens on a full disk, so the
            // days not yet written have to outlive it.
            if (day == 4) RestartProgram();             // as the way through the main menu does
            VoEngine::FinishGameDay(*DataContainer::Instance().GetSeason(), true);
            SaveManager::Flush();
        }
        EXPECT_TRUE(DataContainer::Instance().DataSaver->IsWritten());
        const QDir folder(SaveManager::DetermineSavePath("Save_" + GameSaves::GetLastGameSaveId()));
        std::map<QString, QByteArray> records;
        for (auto& name : folder.entryList(QDir::Files)) records[name] = SaveManager::ReadFile(folder.filePath(name));
        // The files are in memory by now, so the folder can go before the next run founds its own
        // game.
        QDir(folder).removeRecursively();
        RestartProgram();
        return records;
    };
    // The days run from 0 to 7, so with 8 as the first full day the disk never fills up.
    const auto usual = play(8, 8);
    EXPECT_GT(usual.size(), 8u);
    // Compares the names of the files and each of their bytes.
    EXPECT_EQ(play(2, 5), usual);
}

TEST_F(VoEngineTest, ADamagedBackupTakesNobodysPlace) {
    FoundLeague();
    GameSaves::BackUpGameSave();
    // Kept to compare with later: after the refused restore the container must still hold this
    // very season, not an equal one read again.
    const auto season = DataContainer::Instance().GetSeason();
    SaveManager::Save("torn", "PREFS_SEASON", "Save_" + IDataSaver::BackupOf(GameSaves::GetLastGameSaveId()));
    EXPECT_FALSE(GameSaves::RestoreBackup());
    EXPECT_EQ(DataContainer::Instance().GetSeason(), season) << "the open game goes on";
    RestartProgram();
    EXPECT_TRUE(DataContainer::Instance().GetSeason());
}

TEST_F(VoEngineTest, SavingWhatWasNeverOpenedLeavesItAsItIs) {
    FoundLeague();
    DataContainer::Instance().GetMinorTeam()->Name = "Sparks";
    DataContainer::Instance().SaveMinorTeam();
    // After the restart nothing has asked for these records yet. Saving them now must not write
    // empty ones over those on disk.
    RestartProgram();
    auto& container = DataContainer::Instance();
    container.SavePlayer();
    container.SaveMinorTeam();
    DataContainer::Instance().SaveSeason(true);
    EXPECT_TRUE(container.GetPlayer());
    EXPECT_EQ(container.GetMinorTeam()->Name, "Sparks");
    EXPECT_TRUE(SoccerDataContainer::Instance().GetSeason());
}

TEST_F(VoEngineTest, ALostMinorTeamIsReplacedByOneWithPlayers) {
    FoundLeague();
    // The restart drops the team that is still in memory, so the container has to make a new one
    // when it is asked.
    DataContainer::Instance().DataSaver->Delete("PREFS_MINOR_TEAM", true);
    RestartProgram();
    EXPECT_EQ(DataContainer::Instance().GetMinorTeam()->GetListPlayers().size(), 10u);
}

TEST_F(VoEngineTest, LegendsJoinAClubAndStayInThePool) {
    const auto season = FoundLeague();
    // Set after the league is founded, so the legends must be chosen by this flag at the time they
    // join.
    season->SeasonConfig->IsWomenLeague = true;
    SoccerTeam &own = *season->ListTeams[0], &other = *season->ListTeams[1];
    const auto players = own.ListPlayers.size();
    // The last argument tells a bought legend from a reward, and with it the length of the
    // contract: 7 for the bought one, 2 for the reward.
    const auto reward = VoEngine::AddLegendaryPlayerToTeam(own, false), bought = VoEngine::AddLegendaryPlayerToTeam(other, true);
    ASSERT_TRUE(reward && bought);
    EXPECT_TRUE(reward->IsLegendary());
    EXPECT_TRUE(reward->IsFemale() && bought->IsFemale()) << "among women";
    EXPECT_EQ(own.ListPlayers.size(), players + 1);
    EXPECT_EQ(reward->CurrentContract->duration, 2);
    EXPECT_EQ(bought->CurrentContract->duration, 7);
    EXPECT_EQ(DataContainer::Instance().GetPlayer()->ListLegendaryPlayersCollected, std::vector{reward->UniqueId}) << "the user's alone";

    const auto& pool = SoccerDataContainer::Instance().GetExistingPlayers().at(SportsTeam::FREE_AGENTS_NAME);
    // The player in the club is a copy. He shares his UniqueId with the original in the pool but
    // has an Id of his own, so the search goes by UniqueId.
    const auto original = std::ranges::find(pool, reward->UniqueId, [](auto& player) { return player->UniqueId; });
    ASSERT_TRUE(original != pool.end());
    EXPECT_NE((*original)->Id, reward->Id);
}

// Also when he has been sent down, or is the very one whom a prize has named.
TEST_F(VoEngineTest, NobodyMeetsHimselfAtTraining) {
    const auto season = FoundLeague();
    SoccerTeam& club = *season->ListTeams[0];
    const auto first = VoEngine::AddLegendaryPlayerToTeam(club, false);
    // The first legend now plays in the minor team and no longer in the club, so a look at the
    // club's players alone wouldn't find him.
    DataContainer::Instance().GetMinorTeam()->AddPlayerToMinorTeam(first);
    club.RemovePlayerById(first->Id);
    QSet<QString> legends{first->UniqueId};
    for (int more = 1; more <= 15; ++more) {
        // Odd rounds ask for the first legend by his UniqueId, even rounds for nobody in
        // particular. In both cases somebody new has to come.
        legends.insert(VoEngine::AddLegendaryPlayerToTeam(club, false, more % 2 ? first->UniqueId : QString())->UniqueId);
        // The set starts with one legend and must grow by one each round, up to 16 after round 15.
        // A legend who came twice would leave it too small.
        EXPECT_EQ(legends.size(), more + 1);
    }
}

TEST_F(VoEngineTest, ALogoIsPaidForOnce) {
    const auto season = FoundLeague();
    const auto team = season->ListTeams[0];
    // UnlockLogo is a coroutine, and waitFor blocks until it has its result.
    const auto buy = [&](int price) { return QCoro::waitFor(VoEngine::UnlockLogo(season, team, {.name = "Owls", .LogoPrice = price})); };
    team->TrainingPoints = 300;
    // One point short is refused and must cost nothing, or the exact price on the next line
    // couldn't be paid.
    EXPECT_FALSE(buy(301));
    EXPECT_TRUE(buy(300));
    EXPECT_EQ(team->TrainingPoints, 0);
    // A price of 0 could be paid even with no points left, so this refusal can only mean that the
    // logo is already unlocked.
    EXPECT_FALSE(buy(0));
}

TEST_F(VoEngineTest, TheLogOfTradesKeepsTheNewestHundred) {
    FoundLeague();
    // Days 0 to 100 make 101 trades, one more than is kept. Day 0 drops out and day 1 is the
    // oldest left.
    for (int i = 0; i <= 100; ++i) {
        TransactionHistory trade;
        trade.TradeDay = i;
        DataContainer::Instance().AddTradeToHistory(trade);
    }
    RestartProgram();
    const auto& trades = DataContainer::Instance().GetTradeHistory();
    ASSERT_EQ(trades.size(), 100u);
    EXPECT_EQ(trades.front().TradeDay, 1);
    EXPECT_EQ(trades.back().TradeDay, 100);
}

TEST_F(VoEngineTest, AReportHoldsTheWholeGame) {
    const auto season = FoundLeague();
    const auto game = std::make_shared<SoccerGame>(season->ListTeams[0], season->ListTeams[1]);
    // GameSave is given only the player and the season, so it has to find the current game in the
    // container. It must be stored there first.
    SoccerDataContainer::Instance().SaveCurrentGame(game);
    GameSave report;
    // Written and read back, the report consists of new objects. The comparison of HomeTeam below
    // is between pointers: the match must refer to the club in the report's league, not to a
    // second copy of it.
    ASSERT_TRUE(SavedBinary::Read(SavedBinary::Write(GameSave(DataContainer::Instance().GetPlayer(), season)), report));
    EXPECT_EQ(report.listGameDays.size(), season->ListGamedaysIds.size());
    EXPECT_EQ(report.PlayerProfile->TeamId, report.Season->GetListTeams()[0]->Id);
    EXPECT_EQ(report.currentGame->HomeTeam, report.Season->GetListTeams()[0]) << "the league's own club plays";
}

TEST_F(VoEngineTest, AGameThatComesBackPlaysEachYearOnce) {
    const auto season = FoundLeague();
    const auto player = DataContainer::Instance().GetPlayer();
    player->SeasonsCount = 2;
    // Taken in the second year, before the history below is stored. The open game then has three
    // years behind it, more than the one that comes back.
    const GameSave game(player, season);
    std::vector<std::shared_ptr<SportsSeasonHistory>> years;
    for (const int year : {1, 2, 3}) years.push_back(Sport::Current().DescribeYear(*season, *season->ListTeams[0], year));
    DataContainer::Instance().SaveSeasonHistory(years);
    // With SeasonsCount at 2 only year 1 is over. Years 2 and 3 must go, or they would be listed
    // twice once they are played again.
    game.Install();
    const auto left = DataContainer::Instance().GetSeasonHistory();
    ASSERT_EQ(left.size(), 1u);
    EXPECT_EQ(left[0]->Year, 1);
}

// With the match that is on, in place of whatever game is open.
TEST_F(VoEngineTest, AReportedGameComesBackInEverySport) {
    for (const auto sport : Sport::All()) {
        SCOPED_TRACE(qPrintable(Sport::GetName(sport)));
        const auto season = FoundLeague(sport);
        VoEngine::FinishGameDay(*season, true);
        const QString text = GameSave(DataContainer::Instance().GetPlayer(), season).ToText();
        // A new soccer game is open when the reported one is installed, so Install has to bring
        // back the sport as well as the league.
        FoundLeague(GameType::Soccer);
        const auto game = GameSave::FromText(text);
        ASSERT_TRUE(game);
        game->Install();
        // Without a restart the checks below might see only what Install left in memory.
        RestartProgram();
        EXPECT_EQ(Sport::CurrentType(), sport);
        const auto back = DataContainer::Instance().GetSeason();
        ASSERT_TRUE(back);
        EXPECT_EQ(back->CurrentDay, season->CurrentDay);
        EXPECT_TRUE(back->GetGameDay(0));
        EXPECT_TRUE(back->GetTeamById(DataContainer::Instance().getPlayerTeamId()));
    }
}

TEST_F(VoEngineTest, PlayersInPlainJsonAreOfTheSportThatIsPlayed) {
    // The text names no class, so FromJson has to choose the kind of player by the current sport.
    // The cast to a reference throws if it chose another.
    const auto players = JsonConverter::FromJson<std::vector<std::shared_ptr<SportsPlayer>>>(R"([{"Name": "Marrick", "PassingRating": 70}])");
    EXPECT_EQ(dynamic_cast<SoccerPlayer&>(*players[0]).PassingRating, 70);
    EXPECT_THROW(JsonConverter::FromResFile<QString>("Data/nowhere"), std::exception);
}

// A document from anywhere gives names, nothing else.
TEST_F(VoEngineTest, ImportedNamesCannotBreakTheLeague) {
    const auto season = FoundLeague();
    SoccerTeam &team = *season->ListTeams[1], &other = *season->ListTeams[2];
    const auto player = team.ListPlayers[0];
    const int jersey = player->JerseyNumber;
    const QString name = other.Name;
    // Players are matched by their present name and clubs by their city. Angle brackets are
    // dropped, so the tagged name becomes bNova/b, and the 500 letters are cut to fewer than 50.
    // The jersey number 1000, the path of the picture and the link to a logo are not taken over,
    // and the name Free Agents is refused.
    VoEngine::ImportNames({.Version = 1,
                           .ListPlayers = {{player->Name, "<b>Nova</b>", "file:///etc/passwd", 1000}, {other.ListPlayers[0]->Name, QString(500, 'x'), "", {}}},
                           .ListTeams = {{team.City, "Night Owls", "", "", "http://example.org/a.png"}, {other.City, "Free Agents", "", "", ""}}});
    EXPECT_EQ(player->Name, "bNova/b");
    EXPECT_EQ(player->JerseyNumber, jersey);
    EXPECT_TRUE(DataContainer::Instance().GetPlayerAvatar(player->Id).isEmpty());
    EXPECT_EQ(team.Name, "Night Owls");
    EXPECT_TRUE(team.CustomLogoUrl.isEmpty());
    EXPECT_EQ(other.Name, name);
    EXPECT_LT(other.ListPlayers[0]->Name.size(), 50);
}
