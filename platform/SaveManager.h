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
QByteArray ReadFile(const QString& path);               // null: there is none. One that can't be read is an error, and nothing takes its place
void KeepDamaged(const QString& fileName, const QString& folderName);    // aside, before the record is written anew

// What is saved between them is written as one.
void Begin();
void End();

// Of everything so far; an error when something could not be. That is written with the next records, unless whoever asks undoes it.
QFuture<void> Written(bool isUndone = false);
bool IsWritten(const QString& folderName);              // nothing of it waits for room
void Flush();                                           // and gives up what has found no room: from here on the files count
inline std::function<void()> OnFailure;                 // called in the main thread when a record could not be written

QStringList ListFiles(const QString& folderName);       // records, by their names
QStringList ListFolders();

QString BackupOf(const QString& folderName);            // a folder like any other
QString ReplacedBy(const QString& folderName);          // what was set aside for it
void BackUpFolder(const QString& folderName);
bool RestoreFolder(const QString& folderName);          // what was there is set aside
bool SetAside(const QString& folderName);               // as it is, until the next one is

}
