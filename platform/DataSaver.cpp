#include "DataSaver.h"
#include "SaveManager.h"

#include <QCoro/QCoroFuture>

namespace {
constexpr int GAME_DAYS_PER_CLEANING = 80;
}

void DataSaver::Init() { SaveManager::Init(); }

void DataSaver::Write(const QString& key, const QByteArray& bytes, bool useGameId) { SaveManager::Save(bytes, key, getFolderName(useGameId)); }
QByteArray DataSaver::Read(const QString& key, bool useGameId) { return SaveManager::Load(key, getFolderName(useGameId)); }
void DataSaver::Delete(const QString& key, bool useGameId) { SaveManager::Delete(key, getFolderName(useGameId)); }
void DataSaver::KeepDamaged(const QString& key, bool useGameId) { SaveManager::KeepDamaged(key, getFolderName(useGameId)); }
void DataSaver::Begin() { SaveManager::Begin(); }
void DataSaver::End() { SaveManager::End(); }
void DataSaver::Flush() { SaveManager::Flush(); }

QCoro::Task<> DataSaver::Written() {
    const QFuture<void> written = SaveManager::Written();
    co_await written;
}

void DataSaver::DeleteAll() {
    for (auto& key : SaveManager::ListFiles("Save")) Delete(key, false);
}

void DataSaver::DeleteAllGameDays() {
    const auto days = SaveManager::ListFiles(getFolderName(true)).filter("PREFS_GAMEDAY");
    for (auto& key : days.mid(0, GAME_DAYS_PER_CLEANING)) Delete(key, true);
}

QStringList DataSaver::ListGameIds() {
    QStringList gameIds;
    for (auto& folder : SaveManager::ListFolders())
        if (const QStringList parts = folder.split('_'); parts.size() == 2) gameIds << parts[1];        // the others are copies
    return gameIds;
}

void DataSaver::CopySaveFolder() { SaveManager::CopyFolder(getFolderName(true), getBackupName()); }
bool DataSaver::RestoreSaveFolder() { return SaveManager::RestoreFolder(getBackupName(), getFolderName(true)); }
