/*
 * Tests the save store on real files: games kept apart, damaged records, the backup, a full disk,
 * and a program that is killed. A saved record can be loaded at once, but is on the disk only
 * after it has been written, so tests flush before they look at the files themselves. Restart
 * flushes and initialises again, which is when the leftovers of an interrupted write are put in
 * order. For a real end in the middle of writing, this same program is started a second time as a
 * child and killed.
 */
#include "DataSaver.h"
#include "FullDisk.h"
#include "SaveManager.h"

#include <gtest/gtest.h>
#include <QCoreApplication>
#include <QDir>
#include <QProcess>
#include <QTemporaryDir>
#include <QThread>

#include <atomic>
#include <cerrno>
#include <unistd.h>

// Atomic, so that the test may change it while another thread is writing.
static std::atomic<bool> isRefusedLate = false;

// In place of the system's: a disk over the network may refuse what it has taken when somebody waits for it.
extern "C" int fdatasync(int file) {
    // Goes to fsync, because a call of fdatasync would end up in this function again.
    if (!isRefusedLate) return fsync(file);
    // The usual way to report a failure: -1, with the reason in errno.
    errno = EDQUOT;
    return -1;
}

// The save store over real files.
class DataSaverTest : public testing::Test {
protected:
    DataSaverTest() {
        // The child has inherited the folder of its parent and must keep it, or the two would not
        // meet. It has to be set before Restart initialises the store.
        if (!qEnvironmentVariableIsSet(CHILD)) qputenv("XDG_DATA_HOME", folder.path().toUtf8());
        Restart();
    }
    // Behaves like a new start of the program on the same folder. What still waits is flushed
    // first, and the first game is chosen again whatever a test had chosen.
    void Restart() {
        saver.Flush();
        saver.Init();
        saver.SetCurrentGameId("first");
    }
    // Another program that saves for ever.
    void StartChild(QProcess& child) {
        // Includes the data folder which the constructor has set for this process.
        auto environment = QProcessEnvironment::systemEnvironment();
        environment.insert(CHILD, "1");
        environment.insert("TMPDIR", folder.path());            // it is killed, and leaves its own folder behind
        child.setProcessEnvironment(environment);
        // The test is disabled by its name, so the child needs the extra flag to run it.
        child.start(QCoreApplication::applicationFilePath(), {"--gtest_also_run_disabled_tests", "--gtest_filter=*SavesForEver"});
        // Waits until the file of a record exists, looking about once a millisecond. A child that
        // ends before that fails the test with its own output. In later rounds the file is there
        // already, so the wait ends at once.
        ASSERT_TRUE(child.waitForStarted());
        while (!QFile::exists(PathOf("CLUB"))) ASSERT_FALSE(child.waitForFinished(1)) << child.readAll().toStdString();
    }
    template <class T> bool IsOnDisk(const QString& key, const T& value) const {
        // Reads the file past the store, which would also answer with a record that still waits.
        // Only the beginning is compared, as a sum may follow the value.
        QFile file(PathOf(key));
        return file.open(QFile::ReadOnly) && file.readAll().startsWith(SavedBinary::Write(value));
    }
    QString PathOf(const QString& key) const { return folder.path() + "/Quindrel/Save_first/" + key + ".binary"; }

    static constexpr const char* CHILD = "QUINDREL_TEST_CHILD";
    // Declared before the store and so destroyed after it: the folder outlives whatever the store
    // does at its end.
    const QTemporaryDir folder;
    DataSaver saver;
};

TEST_F(DataSaverTest, KeepsTheRecordsOfEachGameApart) {
    saver.Save("NAME", QString("Ann"), true);
    // The same key as before; the last argument decides between the current game and what the
    // games share.
    saver.Save("NAME", QString("the user's"), false);
    saver.SetCurrentGameId("second");
    EXPECT_TRUE(saver.Load<QString>("NAME", true).isNull());
    saver.Save("NAME", QString("Ivo"), true);
    // Also leads back to the first game, so this isn't the record saved last.
    Restart();
    EXPECT_EQ(saver.Load<QString>("NAME", true), "Ann");
    EXPECT_EQ(saver.Load<QString>("NAME", false), "the user's");
    saver.Delete("NAME", true);
    EXPECT_TRUE(saver.Load<QString>("NAME", true).isNull());
}

TEST_F(DataSaverTest, ADamagedRecordIsNoneAndStaysOnTheDisk) {
    saver.Save("SQUAD", std::vector<int>{1, 2, 3}, true);
    saver.Flush();
    QFile file(PathOf("SQUAD"));
    ASSERT_TRUE(file.open(QFile::ReadWrite));
    // Keeps the torn bytes for the comparison below, then cuts the file to the same length.
    const QByteArray torn = file.readAll().chopped(20);
    file.resize(torn.size());
    file.close();

    // Damage counts as no record and gives an empty value, not half a list.
    EXPECT_TRUE(saver.Load<std::vector<int>>("SQUAD", true).empty());
    // Saving under the same name must not overwrite the damaged file, which is set aside under
    // another name.
    saver.Save("SQUAD", std::vector<int>{4}, true);
    saver.Flush();
    const auto damaged = QDir(folder.path() + "/Quindrel/Save_first").entryInfoList({"SQUAD*damaged*"});
    ASSERT_EQ(damaged.size(), 1);
    QFile kept(damaged[0].filePath());
    ASSERT_TRUE(kept.open(QFile::ReadOnly));
    EXPECT_EQ(kept.readAll(), torn);
    EXPECT_EQ(saver.Load<std::vector<int>>("SQUAD", true), std::vector<int>{4});
}

TEST_F(DataSaverTest, NamesNeverLeaveTheFolder) {
    // A step up, a subfolder, no name, and a line break, which would split an entry of the
    // journal, as that holds one name a line.
    for (const char* name : {"../PREFS", "a/b", "", "NAME\n"}) EXPECT_THROW(saver.Save(name, 1, true), std::exception) << name;
    // The id of a game becomes part of a folder's name and is held to the same rule, at the latest
    // when something is saved.
    saver.SetCurrentGameId("../../elsewhere");
    EXPECT_THROW(saver.Save("NAME", 1, true), std::exception);
}

TEST_F(DataSaverTest, GoesBackToTheBackup) {
    saver.Save("DAY", 1, true);
    saver.Save("MATCH", 1, true);
    saver.CopySaveFolder();
    saver.Delete("MATCH", true);
    // The second copy replaces the first, so the backup has DAY but no MATCH.
    saver.CopySaveFolder();
    saver.Flush();
    {
        // The disk is full until this scope ends. DAY 2 remains waiting and must not be written
        // over the restored folder later.
        const FullDisk disk;
        saver.Save("DAY", 2, true);
        saver.Flush();
    }
    EXPECT_TRUE(saver.RestoreSaveFolder());
    EXPECT_EQ(saver.Load<int>("DAY", true), 1) << "what waited for room has gone, too";
    EXPECT_EQ(saver.Load<int>("MATCH", true), 0) << "deleted before the backup";
    EXPECT_FALSE(saver.RestoreSaveFolder()) << "the backup is used up";
}

// Whatever befalls a record, its folder is no backup any more.
TEST_F(DataSaverTest, OnlyAWholeFolderBecomesTheBackup) {
    const std::pair<const char*, void (*)(QByteArray&)> DAMAGES[] = {
        {"cut", [](auto& bytes) { bytes.chop(20); }},
        {"empty", [](auto& bytes) { bytes.truncate(0); }},
        {"zeros at its end", [](auto& bytes) { std::fill(bytes.end() - 20, bytes.end(), 0); }},
        {"nothing but zeros", [](auto& bytes) { bytes.fill(0); }},
        {"another number", [](auto& bytes) { bytes.replace(char(77), char(78)); }},
        {"lost", nullptr}};
    // Contains a 77, which one of the damages turns into 78. The length stays the same there, so
    // only the sum can tell.
    const std::vector<int> seats = {1, 77, 3};
    for (auto& [name, damage] : DAMAGES) {
        SCOPED_TRACE(name);
        saver.Save("GROUND", seats, true);
        saver.Save("MATCH", 1, true);
        // Each round starts from a whole folder, and its backup is what the damaged one is
        // restored from.
        EXPECT_TRUE(saver.CopySaveFolder());
        saver.Delete("MATCH", true);
        EXPECT_TRUE(saver.IsWhole()) << "the match is over, not lost";
        // SaveManager works on the bytes as they are, so the damage gets into the file without a
        // new sum.
        QByteArray bytes = SaveManager::Load("GROUND", "Save_first");
        if (damage) damage(bytes), SaveManager::Save(bytes, "GROUND", "Save_first");
        else QFile::remove(PathOf("GROUND"));
        // The refusal is what saves the good backup: a copy made now would have replaced it with
        // the damaged folder.
        EXPECT_FALSE(saver.CopySaveFolder());
        EXPECT_TRUE(saver.RestoreSaveFolder());
        EXPECT_EQ(saver.Load<std::vector<int>>("GROUND", true), seats);
        EXPECT_EQ(saver.Load<int>("MATCH", true), 1);
    }
    // Written without the store, and therefore without a sum.
    SaveManager::Save(SavedBinary::Write(seats), "GROUND", "Save_first");
    EXPECT_TRUE(saver.IsWhole()) << "records from before have no sum";
    saver.Flush();
    QFile::copy(PathOf("GROUND"), PathOf("GROUND (copy)"));
    EXPECT_TRUE(saver.IsWhole()) << "what somebody has copied there by hand is no record";
}

TEST_F(DataSaverTest, TellsWhatCouldNotBeWritten) {
    QCoreApplication::processEvents();          // those of earlier tests
    int failures = 0;
    // The callback refers to a local counter, so it has to be taken back at the end of the test.
    SaveManager::OnFailure = [&] { ++failures; };
    const auto save = [&](int day) {
        // Both records belong to one group until this goes out of scope, and reach the disk
        // together or not at all.
        const IDataSaver::Together together(saver);
        saver.Save("CLUB", day, true);
        saver.Save("YOUTH", day, true);
    };
    save(1);
    saver.Flush();
    EXPECT_TRUE(saver.IsWritten());
    // A record is first written under this name. A folder in its place makes the writing of YOUTH
    // fail, and CLUB has to wait with it.
    const QString inTheWay = PathOf("YOUTH") + ".fresh";
    QDir().mkpath(inTheWay);
    save(2);
    saver.Flush();
    // Failures are reported through the event loop, so the counter stays at 0 until it has run.
    QCoreApplication::processEvents();
    EXPECT_EQ(failures, 1);
    EXPECT_FALSE(saver.IsWritten());
    EXPECT_TRUE(IsOnDisk("CLUB", 1)) << "without the other";
    QDir().rmdir(inTheWay);
    // Nothing was saved again: a flush also retries what has waited.
    saver.Flush();
    EXPECT_TRUE(saver.IsWritten());
    EXPECT_TRUE(IsOnDisk("YOUTH", 2));
    SaveManager::OnFailure = nullptr;
}

// In a folder that waits nothing is newer than the rest, also where a small record would still find room.
TEST_F(DataSaverTest, WhatFindsNoRoomIsWrittenWithTheNextRecords) {
    const std::vector<int> before(1000, 1), after(1000, 2);
    saver.Save("DAY", before, true);
    saver.Save("CLUB", 1, true);
    saver.Flush();
    {
        // Leaves too little room for the thousand numbers of DAY, though enough for a single one.
        const FullDisk disk(1000);
        saver.Save("DAY", after, true);
        saver.Flush();
        // Would fit, but DAY of the same folder is waiting, and a newer CLUB beside an older DAY
        // would be a state that never existed.
        saver.Save("CLUB", 2, true);
        saver.Save("NAME", 3, false);
        saver.Flush();
        EXPECT_EQ(saver.Load<std::vector<int>>("DAY", true), after);
        EXPECT_FALSE(saver.IsWritten());
        // What the games share lies in a folder of its own, which doesn't wait for this one.
        EXPECT_TRUE(SaveManager::IsWritten("Save"));
        EXPECT_TRUE(IsOnDisk("CLUB", 1));
    }
    // There is room again, and the next record takes the waiting ones along.
    saver.Save("MATCH", 1, true);
    saver.Flush();
    EXPECT_TRUE(saver.IsWritten());
    EXPECT_TRUE(IsOnDisk("DAY", after));
    EXPECT_TRUE(IsOnDisk("CLUB", 2));
}

TEST_F(DataSaverTest, WhatTheDiskRefusesLateIsWrittenOnceThereIsRoom) {
    isRefusedLate = true;
    saver.Save("CLUB", 1, true);
    EXPECT_FALSE(saver.IsWritten());
    isRefusedLate = false;
    // Only the flag has changed since the last question, so asking leads to another try.
    EXPECT_TRUE(saver.IsWritten());
    EXPECT_TRUE(IsOnDisk("CLUB", 1));
}

TEST_F(DataSaverTest, AnAttemptCountsOnceItIsOnTheDisk) {
    const auto attempt = [&](int value, bool isCommitted) {
        // Takes back what was saved since, unless it is committed before the end of this scope.
        // Until then the new values can be loaded like others.
        IDataSaver::Attempt attempt(saver);
        saver.Save("CLUB", value, true);
        saver.Save("DAY", value, true);
        EXPECT_EQ(saver.Load<int>("CLUB", true), value);
        if (isCommitted) attempt.Commit();
    };
    attempt(1, true);
    // Without a flush: Commit returns when the records are on the disk.
    EXPECT_TRUE(IsOnDisk("DAY", 1));
    attempt(2, false);
    EXPECT_EQ(saver.Load<int>("DAY", true), 1);
    {
        const FullDisk disk;
        // A commit that finds no room throws, and the attempt is undone as if it had not been
        // committed.
        EXPECT_THROW(attempt(3, true), std::runtime_error);
    }
    EXPECT_EQ(saver.Load<int>("DAY", true), 1);
    // The failed values aren't left waiting either, or they would be written once there is room.
    EXPECT_TRUE(saver.IsWritten());
}

// Records that wait are written as one; what can't be written keeps no other back.
TEST_F(DataSaverTest, ARecordThatCannotBeWrittenIsTheOnlyOne) {
    // A folder stands where the file of the record belongs, so YOUTH can't be written, while the
    // other two can.
    QDir().mkpath(PathOf("YOUTH"));
    for (int day = 1; day <= 30; ++day)
        for (const char* key : {"CLUB", "YOUTH", "MATCH"}) saver.Save(key, day, true);
    saver.Flush();
    EXPECT_EQ(saver.Load<int>("CLUB", true), 30);
    EXPECT_EQ(saver.Load<int>("MATCH", true), 30);
}

TEST_F(DataSaverTest, AFullDiskLeavesTheOldRecord) {
    saver.Save("DAY", 1, true);
    saver.Flush();
    {
        const FullDisk disk;
        saver.Save("DAY", 2, true);
        saver.Flush();
    }
    EXPECT_TRUE(IsOnDisk("DAY", 1));
    // Loading gives the value that waits, although the disk still has the one before.
    EXPECT_EQ(saver.Load<int>("DAY", true), 2);
}

TEST_F(DataSaverTest, FinishesWhatACrashHasInterrupted) {
    for (const char* key : {"CLUB", "YOUTH", "MATCH"}) saver.Save(key, 1, true);
    saver.Flush();
    // Builds what a crash in the middle of a group leaves: YOUTH is already in its place, CLUB
    // exists only under its .fresh name, and MATCH has yet to be deleted.
    QFile::remove(PathOf("CLUB"));
    QFile::copy(PathOf("YOUTH"), PathOf("CLUB") + ".fresh");
    // Not in the journal, so its group wasn't complete and it has to go.
    QFile::copy(PathOf("YOUTH"), PathOf("LATER") + ".fresh");
    // A record moved out of the way whose successor is missing, so it has to come back.
    QFile::copy(PathOf("YOUTH"), PathOf("DAY") + ".gone");
    QFile journal(folder.path() + "/Quindrel/together.journal");
    ASSERT_TRUE(journal.open(QFile::WriteOnly));
    // A plus lets the .fresh file take its place, a minus deletes the record.
    journal.write("+Save_first/YOUTH.binary\n+Save_first/CLUB.binary\n-Save_first/MATCH.binary\n");
    journal.close();
    Restart();
    // The files are copies of YOUTH and so hold 1; a record that doesn't exist loads as 0.
    const std::pair<const char*, int> RECORDS[] = {{"YOUTH", 1}, {"CLUB", 1}, {"MATCH", 0}, {"LATER", 0}, {"DAY", 1}};
    for (auto [key, value] : RECORDS) EXPECT_EQ(saver.Load<int>(key, true), value) << key;
    // YOUTH, CLUB and DAY; the .fresh and .gone files have gone.
    EXPECT_EQ(QDir(folder.path() + "/Quindrel/Save_first").entryList(QDir::Files).size(), 3) << "nothing else is left";
}

// It may hold any links, and its journal may say anything.
TEST_F(DataSaverTest, AFolderFromSomebodyElseReachesNothingOutside) {
    saver.Save("CLUB", 1, true);
    saver.Flush();
    const QString letters = folder.path() + "/letters", letter = letters + "/ANN.binary", root = folder.path() + "/Quindrel/";
    QDir().mkpath(letters);
    ASSERT_TRUE(QFile(letter).open(QFile::WriteOnly));
    // The last three take names that the store itself uses for its backup, so making one must not
    // write or delete through them.
    for (const char* link : {"Save_link", "Save_first_aside", "Save_first_bck", "Save_first_bck_new"}) QFile::link(letters, root + link);
    QFile journal(root + "together.journal");
    ASSERT_TRUE(journal.open(QFile::WriteOnly));
    // Five ways to the letter or to nothing: a step up, a step up behind a proper folder, a link,
    // an empty name, and a full path without a line break at its end.
    journal.write("-../letters/ANN.binary\n-Save_first/../../letters/ANN.binary\n-Save_link/ANN.binary\n-\n-");
    journal.write(letter.toUtf8());
    journal.close();
    Restart();
    saver.CopySaveFolder();
    saver.Flush();
    EXPECT_TRUE(QFile::exists(letter));
    // The links were in the way of the backup, and it still has to work.
    EXPECT_TRUE(saver.RestoreSaveFolder());
    EXPECT_EQ(saver.Load<int>("CLUB", true), 1);
}

// Run by the next tests, and killed.
TEST_F(DataSaverTest, DISABLED_SavesForEver) {
    // Without a parent that kills it, the loop below would not end.
    if (!qEnvironmentVariableIsSet(CHILD)) GTEST_SKIP();
    ASSERT_TRUE(SaveManager::Claim());
    // The last one again: it may have been killed before its match was saved.
    for (int i = std::max(1, saver.Load<int>("CLUB", true));; ++i) {
        {
            // CLUB and YOUTH have the same number at any moment on the disk. MATCH comes after the
            // group and may be one behind.
            const IDataSaver::Together together(saver);
            saver.Save("CLUB", i, true);
            saver.Save("YOUTH", std::vector<int>(20'000, i), true);
        }
        saver.Save("MATCH", i, true);
        if (i % 50 == 0) saver.Flush();
    }
}

TEST_F(DataSaverTest, AFolderIsOneProgramsUntilItEndsInWhateverWay) {
    QProcess child;
    StartChild(child);
    EXPECT_FALSE(SaveManager::Claim());
    // The child has no chance to clean up, so the claim has to end with the process itself.
    child.kill();
    // The folder is free only when the process has really ended.
    child.waitForFinished();
    EXPECT_TRUE(SaveManager::Claim());
}

TEST_F(DataSaverTest, RecordsThatBelongTogetherSurviveAnyEnd) {
    QProcess child;
    int newest = 0;
    for (int round = 0; round < 12; ++round) {
        StartChild(child);
        // From 25 to 102 milliseconds, so that the rounds hit different moments of writing.
        QThread::msleep(25 + 7 * round);
        child.kill();
        child.waitForFinished();

        Restart();
        const int club = saver.Load<int>("CLUB", true);
        // The number may stand still if the child was killed early, but what an earlier round had
        // on the disk must not be lost.
        EXPECT_GE(club, newest);
        EXPECT_EQ(saver.Load<std::vector<int>>("YOUTH", true), std::vector<int>(20'000, club));
        const int match = saver.Load<int>("MATCH", true);
        // Killed after the group with 8 and before its match, the child leaves CLUB 8 and MATCH 7.
        // In the first round this may be 1 and 0, as a missing record loads as 0.
        EXPECT_TRUE(match == club || match == club - 1) << match << " after " << club << ": saved later, written earlier or left out";
        newest = club;
    }
    EXPECT_GT(newest, 0);
}
