/*
 * Maps the save interface onto folders: useGameId picks the current game's or the user's own. The
 * protected methods are reached through the templates and scopes of IDataSaver.
 */
#pragma once
#include "IDataSaver.h"

// The save store over files: the user's own records in "Save", those of a game in "Save_" and its id.
class DataSaver : public IDataSaver {
public:
    void Init() override;
    void Delete(const QString& key, bool useGameId) override;
    QCoro::Task<> Written() override;
    bool IsWritten() override;
    void Flush() override;
    void DeleteAll() override;
    void DeleteAllGameDays() override;
    // What is already queued still goes to the previous game, because a record's path is settled
    // when it is saved.
    void SetCurrentGameId(const QString& gameId) override { currentGameId = gameId; }
    QString GetCurrentGameId() const override { return currentGameId; }
    QStringList ListGameIds() override;
    // Waits for the queue and then reads each record of the game, so it takes longer the more
    // there are.
    bool IsWhole() override { return FindDamaged().isEmpty(); }
    bool IsWhole(const QString& key) override;
    bool CopySaveFolder() override;
    bool RestoreSaveFolder() override;
    void MendRecords(const QString& otherId) override;
    void SetBackupAside() override;

protected:
    void Write(const QString& key, const QByteArray& bytes, bool useGameId) override;
    QByteArray Read(const QString& key, bool useGameId) override;
    void KeepDamaged(const QString& key, bool useGameId) override;
    void Begin() override;
    void End() override;
    void Commit() override;
    void Undo() override;

private:
    QString getFolderName(bool useGameId) const { return useGameId ? "Save_" + currentGameId : "Save"; }
    // Records that are readable but have no sum go to withoutSum, if given, and don't count as
    // damaged.
    QStringList FindDamaged(QStringList* withoutSum = nullptr);

    QString currentGameId;
};
