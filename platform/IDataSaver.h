#pragma once
#include "RandomExtension.h"
#include "Saved.h"

#include <QCoro/QCoroTask>

// Keeps records by key, of the game that is open or of the user as a whole. A record is turned into bytes at once; the bytes are
// written in the background, in the order of the calls.
class IDataSaver {
public:
    virtual ~IDataSaver() = default;

    virtual void Init() {}
    template <class T> void Save(const QString& key, const T& value, bool useGameId) { Write(key, SavedBinary::Write(value), useGameId); }
    virtual void Delete(const QString& key, bool useGameId) = 0;

    // An empty value when there is no such record, or a damaged one. One that is there and can't be opened throws.
    template <class T> T Load(const QString& key, bool useGameId) {
        const RandomExtension::Undisturbed dice;
        const QByteArray bytes = Read(key, useGameId);
        T value{};
        if (!bytes.isNull() && !SavedBinary::Read(bytes, value)) KeepDamaged(key, useGameId);
        return value;
    }

    // A record as it is stored, for a copy of the whole game.
    QByteArray Export(const QString& key, bool useGameId) { return Read(key, useGameId); }
    void Import(const QString& key, const QByteArray& bytes, bool useGameId) { Write(key, bytes, useGameId); }

    // Saves made while it lives belong together: after a crash all of them are there, or none.
    class Together {
    public:
        explicit Together(IDataSaver& saver) : saver(saver) { saver.Begin(); }
        ~Together() { saver.End(); }
        Together(const Together&) = delete;

    private:
        IDataSaver& saver;
    };

    // Saves made while it lives count only once they are on the disk: without a Commit(), or when that finds no room and throws, there were none.
    class Attempt {
    public:
        explicit Attempt(IDataSaver& saver) : saver(saver) { saver.Begin(); }
        ~Attempt() { if (!isOver) saver.Undo(); }
        void Commit() { isOver = true, saver.Commit(); }
        Attempt(const Attempt&) = delete;

    private:
        IDataSaver& saver;
        bool isOver = false;
    };

    // Ends when all that was saved so far is on the disk or, on a full one, waits for room.
    virtual QCoro::Task<> Written() = 0;
    virtual void Flush() = 0;                           // the same, while nothing else happens
    virtual bool IsWritten() = 0;                       // nothing of the open game or the user's own records waits for room

    virtual void DeleteAll() = 0;                       // the user's own records
    virtual void DeleteAllGameDays() = 0;
    virtual void SetCurrentGameId(const QString& gameId) = 0;
    virtual QString GetCurrentGameId() const = 0;
    virtual QStringList ListGameIds() = 0;              // of all games that have records
    virtual bool IsWhole() = 0;                         // no record of the open game is damaged or lost
    virtual bool IsWhole(const QString& key) = 0;       // this one isn't
    virtual bool CopySaveFolder() = 0;                  // the backup of the open game, if that is whole
    virtual bool RestoreSaveFolder() = 0;               // no: there is no backup
    virtual void MendRecords(const QString& otherId) = 0;       // each damaged one becomes what another game, or a backup, has of it
    virtual void SetBackupAside() = 0;
    static QString BackupOf(const QString& gameId);     // can be read like a game

protected:
    virtual void Write(const QString& key, const QByteArray& bytes, bool useGameId) = 0;
    virtual QByteArray Read(const QString& key, bool useGameId) = 0;        // absent when there is none
    virtual void KeepDamaged(const QString& key, bool useGameId) = 0;
    virtual void Begin() = 0;
    virtual void End() = 0;
    virtual void Commit() = 0;
    virtual void Undo() = 0;
};
