/*
 * Stores records as files in folders and writes them on a thread of its own. Save and Delete put
 * changes into a queue; between Begin and End they are gathered into one job, which a journal
 * carries through a crash. Load asks the waiting changes before the disk, so a caller reads back
 * what he has just saved. Init comes first: it sets the root folder and ends what an earlier run
 * left half done. Flush waits for the queue, and Written gives a future for it.
 */
#include "SaveManager.h"

#include <QDataStream>
#include <QDir>
#include <QPromise>
#include <QSaveFile>
#include <QStandardPaths>

#include <condition_variable>
#include <deque>
#include <mutex>
#include <optional>
#include <stdexcept>
#include <thread>

namespace {

constexpr const char* ENDING = ".binary";
constexpr const char* JOURNAL = "together.journal";

QString root;

void CheckName(const QString& name) {
    // Without dots and slashes a name can't lead out of its folder. An empty one passes all_of and
    // is tested on its own below.
    const bool isSound = std::ranges::all_of(name, [](QChar sign) {
        return (sign.unicode() < 128 && sign.isLetterOrNumber()) || sign == '-' || sign == '_';
    });
    if (!isSound || name.isEmpty()) throw std::invalid_argument("No name for a record: " + name.toStdString());
}

QString PathOf(const QString& fileName, const QString& folderName) {
    CheckName(fileName);
    return SaveManager::DetermineSavePath(folderName) + fileName + ENDING;
}

// A record's new bytes; none: it goes.
struct Change {
    QString path;
    // Null means deletion, while an empty array that isn't null writes an empty file.
    QByteArray bytes;

    void Write() const {
        if (bytes.isNull()) {
            QFile::remove(path);
            return;
        }
        QDir().mkpath(QFileInfo(path).path());
        // QSaveFile writes beside the old file and puts the new one in its place on commit, so a
        // failure leaves the old record whole.
        QSaveFile file(path);
        const bool isWritten = file.open(QFile::WriteOnly) && file.write(bytes) == bytes.size() && file.commit();
        if (!isWritten) throw std::runtime_error(("Can't write " + path + ": " + file.errorString()).toStdString());
    }
};

struct Job {
    std::vector<Change> changes;
    std::function<void()> work = nullptr;
    std::optional<QPromise<void>> whoWaits = std::nullopt;
};

// Several records that belong together are written to a journal first. Found again after a crash, it is carried out once more.
void WriteTogether(const std::vector<Change>& changes) {
    // The root is the path without its last two parts, folder and file. The journal lies there,
    // beside the folders.
    const QString root = changes[0].path.section('/', 0, -3) + '/', journal = root + JOURNAL;
    if (changes.size() > 1) {
        QByteArray bytes;
        QDataStream stream(&bytes, QDataStream::WriteOnly);
        // Paths go in relative to the root, which EndInterruptedWork puts in front again. A null
        // array comes back as null, so deletions survive.
        for (auto& [path, content] : changes) stream << path.mid(root.size()) << content;
        // No record is touched before the journal is complete. After a crash either nothing has
        // changed or the journal can write it all again.
        Change{journal, bytes}.Write();
    }
    for (auto& change : changes) change.Write();
    if (changes.size() > 1) QFile::remove(journal);
}

void EndInterruptedWork() {
    QFile journal(root + JOURNAL);
    if (journal.open(QFile::ReadOnly)) {
        QDataStream stream(&journal);
        while (!stream.atEnd()) {
            Change change;
            stream >> change.path >> change.bytes;
            if (stream.status() != QDataStream::Ok || change.path.contains("..")) break;
            change.path.prepend(root);
            change.Write();
        }
        // Reached only when no write has thrown; otherwise the journal stays for the next start.
        journal.remove();
    }
    for (auto& folder : QDir(root).entryInfoList({"Save*"}, QDir::Dirs)) {
        // Leftovers of QSaveFile have six signs after the ending. The copies of KeepDamaged have
        // seven and stay.
        for (auto& torn : QDir(folder.filePath()).entryList({QString("*%1.??????").arg(ENDING)}, QDir::Files))
            QFile::remove(folder.filePath() + "/" + torn);
        const QString path = folder.filePath();
        if (!path.endsWith("_aside")) continue;
        const QString live = path.chopped(6);       // a restore that was cut short
        // With both there, the restored folder had already taken its place; with the aside one
        // alone, the old folder goes back.
        if (QFile::exists(live)) QDir(path).removeRecursively();
        else QDir().rename(path, live);
    }
}

class Writer {
public:
    ~Writer() {
        {
            const std::lock_guard lock(mutex);
            isEnding = true;
        }
        hasChanged.notify_all();
        // The thread first does the jobs that wait, as Run leaves only with an empty queue.
        thread.join();
    }

    void Add(Change change) {
        if (openScopes > 0) together.changes.push_back(std::move(change));
        else Add(Job{{std::move(change)}});
    }

    void Add(Job job) {
        {
            const std::lock_guard lock(mutex);
            jobs.push_back(std::move(job));
        }
        hasChanged.notify_all();
    }

    void Begin() { ++openScopes; }
    void End() {
        if (--openScopes == 0 && !together.changes.empty()) Add(std::exchange(together, {}));
    }

    // What a record will be once everything is written; none when no change waits.
    std::optional<QByteArray> Find(const QString& path) {
        const auto last = [&](const Job& job) -> std::optional<QByteArray> {
            for (auto& change : std::views::reverse(job.changes))
                if (change.path == path) return change.bytes;
            return {};
        };
        // Newest first: the open scope, then the queue from its end. A deletion is found too, as a
        // null array.
        if (const auto found = last(together)) return found;
        const std::lock_guard lock(mutex);
        for (auto& job : std::views::reverse(jobs))
            if (const auto found = last(job)) return found;
        return {};
    }

    QFuture<void> Written() {
        QPromise<void> promise;
        promise.start();
        const auto future = promise.future();
        Add(Job{{}, nullptr, std::move(promise)});
        return future;
    }

private:
    void Run() {
        for (std::unique_lock lock(mutex);;) {
            hasChanged.wait(lock, [&] { return isEnding || !jobs.empty(); });
            if (jobs.empty()) return;
            Job& job = jobs.front();        // stays in the list, where Find sees it, until it is done
            // Without the lock others can add and search during the writing. The reference holds,
            // since adding at the end doesn't move a deque's elements and only this thread removes
            // them.
            lock.unlock();
            Do(job);
            lock.lock();
            jobs.pop_front();
        }
    }

    void Do(Job& job) {
        // A job that fails is tried once more. A second failure is kept for the next one who
        // waits, and the queue goes on.
        for (int attempt = 1; attempt <= 2; ++attempt) try {
            if (!job.changes.empty()) WriteTogether(job.changes);
            if (job.work) job.work();
            break;
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
            if (attempt == 2) failure = std::make_exception_ptr(std::runtime_error(error.what()));
        }
        if (!job.whoWaits) return;
        if (failure) job.whoWaits->setException(std::exchange(failure, nullptr));
        job.whoWaits->finish();
    }

    std::mutex mutex;
    std::condition_variable hasChanged;
    std::deque<Job> jobs;
    bool isEnding = false;
    std::exception_ptr failure;             // the writing thread's
    Job together;                           // the main thread's, as is the count
    int openScopes = 0;
    // Declared last, so that the fields Run uses exist before it starts.
    std::thread thread{&Writer::Run, this};
};

Writer& TheWriter() {
    static Writer writer;
    return writer;
}

void CopyAndSwap(const QString& source, const QString& destination) {
    // The copy grows beside the destination, which stays as it is if a file can't be copied. The
    // rest of an earlier try is cleared first.
    const QString fresh = destination + "_new";
    QDir(fresh).removeRecursively();
    QDir().mkpath(fresh);
    for (auto& name : QDir(source).entryList(QDir::Files))
        if (!QFile::copy(source + "/" + name, fresh + "/" + name)) throw std::runtime_error("Can't copy " + name.toStdString());
    QDir(destination).removeRecursively();
    QDir().rename(fresh, destination);
}

QString FolderPath(const QString& folderName) { return SaveManager::DetermineSavePath(folderName).chopped(1); }

}

void SaveManager::Init() {
    TheWriter().Written().waitForFinished();
    root = QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) + "/Quindrel/";
    EndInterruptedWork();
}

QString SaveManager::DetermineSavePath(const QString& folderName) {
    CheckName(folderName);
    return root + folderName + "/";
}

void SaveManager::Save(const QByteArray& bytes, const QString& fileName, const QString& folderName) {
    TheWriter().Add(Change{PathOf(fileName, folderName), bytes});
}

void SaveManager::Delete(const QString& fileName, const QString& folderName) {
    const QString path = PathOf(fileName, folderName);
    if (TheWriter().Find(path) || QFile::exists(path)) TheWriter().Add(Change{path, {}});
}

QByteArray SaveManager::Load(const QString& fileName, const QString& folderName) {
    const QString path = PathOf(fileName, folderName);
    if (const auto waiting = TheWriter().Find(path)) return *waiting;
    QFile file(path);
    if (!file.exists()) return {};
    if (!file.open(QFile::ReadOnly)) {
        qCritical().noquote() << "Can't read" << path << file.errorString();
        return {};
    }
    const QByteArray bytes = file.readAll();
    // Null stands for no record, so an empty file gives an empty array that isn't null.
    return bytes.isNull() ? QByteArray("") : bytes;
}

void SaveManager::KeepDamaged(const QString& fileName, const QString& folderName) {
    const QString path = PathOf(fileName, folderName);
    if (!QFile::exists(path + ".damaged")) QFile::copy(path, path + ".damaged");
}

void SaveManager::Begin() { TheWriter().Begin(); }
void SaveManager::End() { TheWriter().End(); }
QFuture<void> SaveManager::Written() { return TheWriter().Written(); }

void SaveManager::Flush() {
    try {
        Written().waitForFinished();
    } catch (const std::exception&) {       // it is in the log
    }
}

QStringList SaveManager::ListFiles(const QString& folderName) {
    // The list comes from the disk, so waiting jobs go first; changes in an open scope aren't in
    // it.
    Flush();
    QStringList names = QDir(FolderPath(folderName)).entryList({QString("*") + ENDING}, QDir::Files);
    for (auto& name : names) name.chop(qstrlen(ENDING));
    return names;
}

void SaveManager::CopyFolder(const QString& source, const QString& destination) {
    const QString from = FolderPath(source), to = FolderPath(destination);
    // Runs in its turn, so it copies what was queued before it. Within an open scope it goes ahead
    // of the gathered changes.
    TheWriter().Add(Job{{}, [=] {
        if (QDir(from).exists()) CopyAndSwap(from, to);
        else qInfo().noquote() << "Dir for copy doesn't exist: " + from;
    }});
}

bool SaveManager::RestoreFolder(const QString& source, const QString& destination) {
    Flush();
    const QString backup = FolderPath(source), live = FolderPath(destination), aside = live + "_aside";
    if (!QDir(backup).exists() || !QDir(live).exists()) {
        qCritical().noquote() << "Either backup source " + backup + " or destination " + live + " folder does not exist";
        return false;
    }
    qWarning().noquote() << "Restoring backup " + backup + " to " + live;
    // Two renames instead of a copy: the backup becomes the live folder and is gone under its own
    // name. EndInterruptedWork settles a crash between them.
    if (!QDir().rename(live, aside)) return false;
    if (!QDir().rename(backup, live)) {
        QDir().rename(aside, live);
        return false;
    }
    QDir(aside).removeRecursively();
    return true;
}
