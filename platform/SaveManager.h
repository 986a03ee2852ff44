#pragma once
#include <QByteArray>
#include <QFuture>
#include <QString>

#include <functional>

// The files behind the save store: one for each record, below one root folder. One thread writes them, in order.
// Names of files and folders are never taken from outside as they are: only letters, digits, "-" and "_" pass.
namespace SaveManager {

bool Claim();                                           // for this program alone, until it ends; no when another one has the folder open
void Init();                                            // finds the root, and ends what a crash has interrupted
QString DetermineSavePath(const QString& folderName);

void Save(const QByteArray& bytes, const QString& fileName, const QString& folderName);
void Delete(const QString& fileName, const QString& folderName);
QByteArray Load(const QString& fileName, const QString& folderName);     // also what isn't written yet
QByteArray ReadFile(const QString& path);               // null: there is none. One that can't be opened is an error, and nothing takes its place
void KeepDamaged(const QString& fileName, const QString& folderName);    // aside, before the record is written anew

// What is saved between them is written as one. What finds no room waits, in memory, and is written with the next records …
void Begin();
void End();
// … unless one of these ends it: then what finds no room, which is an error, or is undone, was never saved.
QFuture<void> Commit();
void Undo();

QFuture<void> Written();                                // ends when all that was saved so far is on the disk or waits for room
void Flush();                                           // the same, while nothing else happens
bool IsWritten(const QString& folderName = {});         // nothing of it, or of all, waits for room any more
inline std::function<void()> OnFailure;                 // called in the main thread when records find no room

QStringList ListFiles(const QString& folderName);       // records, by their names
QStringList ListFolders();

QString BackupOf(const QString& folderName);            // a folder like any other
QString ReplacedBy(const QString& folderName);          // what was set aside for it
void BackUpFolder(const QString& folderName);
bool RestoreFolder(const QString& folderName);          // what was there is set aside. No: there is no backup
void SetAside(const QString& folderName);               // as it is, until the next one is

}
