/*
 * Adds an eight-byte sum to each record on its way to SaveManager, which queues the writing, and
 * hands records back with the sum still attached. FindDamaged uses that sum to tell sound records
 * from old and damaged ones, and both the backup and the mending rest on its answer. Folder names
 * follow the current game id, so SetCurrentGameId has to come before calls for a game's records.
 */
#include "DataSaver.h"
#include "SaveManager.h"

#include <QCoro/QCoroFuture>

#include <bit>

namespace {

constexpr int GAME_DAYS_PER_CLEANING = 80;

// Behind each record stands the sum of its bytes, before which its reader stops. Whatever changes one word changes the sum; records
// from before have none.
quint64 SumOf(QByteArrayView bytes) {
    // Multiplying by an odd number can be undone modulo 2^64, as can the xor and the rotation, so
    // from the same start two different words never give the same sum.
    constexpr quint64 ODD = 0x9e3779b97f4a7c15;
    quint64 sum = ODD;                                  // or nothing but zeros would have the sum zero
    for (; !bytes.empty(); bytes = bytes.sliced(std::min<qsizetype>(bytes.size(), sizeof sum))) {
        quint64 word = 0;
        // The last piece may be short: 20 bytes make words of 8, 8 and 4, and the missing bytes
        // count as zeros.
        std::memcpy(&word, bytes.data(), std::min<std::size_t>(bytes.size(), sizeof word));
        sum = std::rotl((sum ^ word) * ODD, 29);
    }
    return sum;
}

QByteArray AsBytes(quint64 sum) { return QByteArray(reinterpret_cast<const char*>(&sum), sizeof sum); }

bool HasSum(const QByteArray& bytes) {
    // A record of fewer than eight bytes comes back whole here and can't equal a sum, so it fails.
    const QByteArray last = bytes.right(sizeof(quint64));
    return last == AsBytes(SumOf(QByteArrayView(bytes).chopped(last.size())));
}

bool IsWholeRecord(const QByteArray& bytes) { return HasSum(bytes) || SavedBinary::IsWhole(bytes); }

}

void DataSaver::Init() { SaveManager::Init(); }

void DataSaver::Write(const QString& key, const QByteArray& bytes, bool useGameId) {
    SaveManager::Save(bytes + AsBytes(SumOf(bytes)), key, getFolderName(useGameId));
}
QByteArray DataSaver::Read(const QString& key, bool useGameId) { return SaveManager::Load(key, getFolderName(useGameId)); }
void DataSaver::Delete(const QString& key, bool useGameId) { SaveManager::Delete(key, getFolderName(useGameId)); }
void DataSaver::KeepDamaged(const QString& key, bool useGameId) { SaveManager::KeepDamaged(key, getFolderName(useGameId)); }
void DataSaver::Begin() { SaveManager::Begin(); }
void DataSaver::End() { SaveManager::End(); }
// Blocks until the writing thread has answered, and rethrows its failure here; Attempt::Commit
// relies on that.
void DataSaver::Commit() { SaveManager::Commit().waitForFinished(); }
void DataSaver::Undo() { SaveManager::Undo(); }
void DataSaver::Flush() { SaveManager::Flush(); }

QCoro::Task<> DataSaver::Written() {
    const QFuture<void> written = SaveManager::Written();
    co_await written;
}

bool DataSaver::IsWritten() { return SaveManager::IsWritten(getFolderName(true)) && SaveManager::IsWritten(getFolderName(false)); }

void DataSaver::DeleteAll() {
    for (auto& key : SaveManager::ListFiles("Save")) Delete(key, false);
}

void DataSaver::DeleteAllGameDays() {
    const auto days = SaveManager::ListFiles(getFolderName(true)).filter("PREFS_GAMEDAY");
    // The rest waits for later calls: 200 game days take three, of 80, 80 and 40.
    for (auto& key : days.mid(0, GAME_DAYS_PER_CLEANING)) Delete(key, true);
}

QStringList DataSaver::ListGameIds() {
    QStringList gameIds;
    // "Save_ab12" has two parts, "Save_ab12_bck" three and the user's own "Save" one. An id with
    // an underscore would not be listed.
    for (auto& folder : SaveManager::ListFolders())
        if (const QStringList parts = folder.split('_'); parts.size() == 2) gameIds << parts[1];        // the others are copies
    return gameIds;
}

// The suffix fits an id as well as a folder: "Save_" and "ab12_bck" together name the backup of
// "Save_ab12".
QString IDataSaver::BackupOf(const QString& gameId) { return SaveManager::BackupOf(gameId); }

// Those that can't be read to their end, and those that only the backup has. One without a sum may have been deleted without a mark.
QStringList DataSaver::FindDamaged(QStringList* withoutSum) {
    const QString folder = getFolderName(true), backup = SaveManager::BackupOf(folder);
    const QStringList keys = SaveManager::ListFiles(folder);
    QStringList damaged;
    for (auto& key : keys) {
        const QByteArray bytes = Read(key, true);
        if (HasSum(bytes)) continue;
        if (!SavedBinary::IsWhole(bytes)) damaged << key;
        else if (withoutSum) *withoutSum << key;
    }
    // Deleting a record renames its copy in the backup, which takes it out of this list.
    for (auto& key : SaveManager::ListFiles(backup))
        if (!keys.contains(key) && HasSum(SaveManager::Load(key, backup))) damaged << key;
    return damaged;
}

bool DataSaver::IsWhole(const QString& key) { return IsWholeRecord(Read(key, true)); }

bool DataSaver::CopySaveFolder() {
    QStringList fromBefore;
    if (!FindDamaged(&fromBefore).isEmpty()) return false;
    // Writing them again gives them sums, so that the backup can later prove a loss. These writes
    // are queued ahead of the copying.
    for (auto& key : fromBefore) Write(key, Read(key, true), true);
    SaveManager::BackUpFolder(getFolderName(true));
    return true;
}

bool DataSaver::RestoreSaveFolder() { return SaveManager::RestoreFolder(getFolderName(true)); }

// One that is damaged in both stays if it can be read, whatever has changed in it; else it starts anew.
void DataSaver::MendRecords(const QString& otherId) {
    const Together together(*this);
    for (auto& key : FindDamaged()) {
        KeepDamaged(key, true);
        // Without its last eight bytes a record may still be readable, when only the sum or a
        // value has changed.
        const QByteArray others = SaveManager::Load(key, "Save_" + otherId), damagedOne = Read(key, true), own = damagedOne.left(damagedOne.size() - qsizetype(sizeof(quint64)));
        // Goes past Write, which would add a second sum to a copy that brings its own.
        if (IsWholeRecord(others)) SaveManager::Save(others, key, getFolderName(true));
        else if (SavedBinary::IsWhole(own)) Write(key, own, true);
        else Delete(key, true);
    }
}

void DataSaver::SetBackupAside() { SaveManager::SetAside(SaveManager::BackupOf(getFolderName(true))); }
