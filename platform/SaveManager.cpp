#include "SaveManager.h"
#include "Logger.h"

#include <QCoreApplication>
#include <QDir>
#include <QElapsedTimer>
#include <QPromise>
#include <QSaveFile>
#include <QSet>
#include <QStandardPaths>

#include <condition_variable>
#include <deque>
#include <mutex>
#include <optional>
#include <stdexcept>
#include <thread>

#include <fcntl.h>
#include <sys/file.h>

namespace {

constexpr const char *ENDING = ".binary", *FRESH = ".fresh", *GONE = ".gone", *ASIDE = "_aside", *JOURNAL = "together.journal";
constexpr char GOES = '-', COMES = '+';
constexpr int REMIND_AFTER_MS = 60'000;

QString root;

QString FindRoot() { return QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) + "/Quindrel/"; }

bool IsName(const QString& name) {
    return !name.isEmpty() && std::ranges::all_of(name, [](QChar sign) {
        return (sign.unicode() < 128 && sign.isLetterOrNumber()) || sign == '-' || sign == '_';
    });
}

void CheckName(const QString& name) {
    if (!IsName(name)) throw std::invalid_argument("No name for a record: " + name.toStdString());
}

QString PathOf(const QString& fileName, const QString& folderName) {
    CheckName(fileName);
    return SaveManager::DetermineSavePath(folderName) + fileName + ENDING;
}

// Whole or not at all.
void WriteFile(const QString& path, const QByteArray& bytes) {
    QDir().mkpath(QFileInfo(path).path());
    QSaveFile file(path);
    // Without flush() a short record that finds no room would be committed empty.
    const bool isWritten = file.open(QFile::WriteOnly) && file.write(bytes) == bytes.size() && file.flush() && file.commit();
    if (!isWritten) throw std::runtime_error(("Can't write " + path + ": " + file.errorString()).toStdString());
}

// What the backup still has of it is marked: a record that only the backup has was lost.
void Remove(const QString& path) {
    const QFileInfo record(path);
    const QString copy = SaveManager::BackupOf(record.path()) + '/' + record.fileName();
    QFile::rename(copy, copy + GONE);
    QFile::remove(path);
}

// A record's new bytes; none: it goes.
struct Change {
    QString path;
    QByteArray bytes;
};

struct Job {
    std::vector<Change> changes;
    std::function<void()> work = nullptr;
    std::optional<QPromise<void>> whoWaits = std::nullopt;
};

// Of a link only itself, not what it leads to.
void RemoveFolder(const QString& path) {
    if (QFileInfo(path).isSymLink()) QFile::remove(path);
    else QDir(path).removeRecursively();
}

// The journal says which records go and which have a fresh file that takes their place.
void CarryOut(const QStringList& journal) {
    QStringList failed;
    for (auto& line : journal) {
        const QString path = root + line.mid(1);
        if (line[0] == GOES) Remove(path);
        else if (QFile::exists(path + FRESH) && std::rename(QFile::encodeName(path + FRESH), QFile::encodeName(path)) != 0) failed += path;
    }
    QFile::remove(root + JOURNAL);
    if (!failed.isEmpty()) throw std::runtime_error("Can't replace " + failed.join(", ").toStdString());
}

// Records that belong together are written beside the old ones. Once the journal stands they count: what a crash interrupts
// then is carried out at the next start.
void WriteTogether(const std::vector<Change>& changes) {
    QStringList journal;
    try {
        for (auto& [path, bytes] : changes) {
            if (!bytes.isNull()) WriteFile(path + FRESH, bytes);
            journal += (bytes.isNull() ? GOES : COMES) + path.mid(root.size());
        }
        WriteFile(root + JOURNAL, journal.join('\n').toUtf8());
    } catch (const std::exception&) {
        for (auto& change : changes) QFile::remove(change.path + FRESH);       // on a full disk others need the room
        throw;
    }
    CarryOut(journal);
}

void Write(const std::vector<Change>& changes) {
    if (changes.size() > 1) WriteTogether(changes);
    else if (changes[0].bytes.isNull()) Remove(changes[0].path);
    else WriteFile(changes[0].path, changes[0].bytes);
}

// A folder that came from somebody else has his journal, too: only records below the root are changed by it.
bool NamesRecord(const QString& line) {
    const QString folder = line.mid(1).section('/', 0, 0), file = line.section('/', 1);
    return IsName(folder) && file.endsWith(ENDING) && IsName(file.chopped(qstrlen(ENDING))) &&
           QFileInfo(root + folder).canonicalFilePath() == QFileInfo(root).canonicalFilePath() + '/' + folder;
}

void EndInterruptedWork() {
    QFile journal(root + JOURNAL);
    try {
        if (journal.open(QFile::ReadOnly)) {
            QStringList lines = QString::fromUtf8(journal.readAll()).split('\n');
            lines.removeIf(std::not_fn(NamesRecord));
            CarryOut(lines);
        }
    } catch (const std::exception& error) {
        qCritical("%s", error.what());
    }
    for (auto& folder : QDir(root).entryInfoList({"Save*"}, QDir::Dirs)) {
        const QString path = folder.filePath();
        for (auto& torn : QDir(path).entryList({QString("*%1.??????").arg(ENDING), QString("*%1%2*").arg(ENDING, FRESH)}, QDir::Files))
            QFile::remove(path + "/" + torn);
        if (!path.endsWith(ASIDE)) continue;
        const QString replaced = path.chopped(qstrlen(ASIDE));
        if (QFile::exists(replaced)) RemoveFolder(path);
        else QDir().rename(path, replaced);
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
        thread.join();
    }

    void Add(Change change) {
        if (openScopes == 0) return Add(Job{{std::move(change)}});
        std::erase_if(together.changes, [&](auto& earlier) { return earlier.path == change.path; });
        together.changes.push_back(std::move(change));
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
            const auto change = std::ranges::find(job.changes, path, &Change::path);
            return change == job.changes.end() ? std::nullopt : std::optional(change->bytes);
        };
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

    void WaitUntilIdle() {
        std::unique_lock lock(mutex);
        hasChanged.wait(lock, [&] { return jobs.empty(); });
    }

private:
    void Run() {
        for (std::unique_lock lock(mutex);;) {
            hasChanged.wait(lock, [&] { return isEnding || !jobs.empty(); });
            if (jobs.empty()) return;
            std::vector<Job*> due;          // stay in the list, where Find sees them, until they are done
            for (auto& job : jobs) {
                if (!due.empty() && job.changes.empty()) break;
                due.push_back(&job);
                if (job.changes.empty()) break;
            }
            lock.unlock();
            if (due[0]->work) Do(due[0]->work);
            else if (due[0]->whoWaits) Answer(*due[0]->whoWaits);
            else SaveAll(due);
            lock.lock();
            jobs.erase(jobs.begin(), jobs.begin() + std::ptrdiff_t(due.size()));
            hasChanged.notify_all();
        }
    }

    // What has come together while the last records were written is written as one, each record once and as it was saved last:
    // the files never show a later change without an earlier one. Where that fails, each job is tried by itself.
    void SaveAll(const std::vector<Job*>& due) {
        if (due.size() > 1) try {
            std::vector<Change> newest;
            QSet<QString> known;
            for (auto job : std::views::reverse(due))
                for (auto& change : std::views::reverse(job->changes))
                    if (!known.contains(change.path)) known.insert(change.path), newest.push_back(change);
            Write(newest);
            for (auto& path : known) unwritten.remove(path);
            return;
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
        }
        for (auto job : due) Save(job->changes);
    }

    static void Do(const std::function<void()>& work) {
        try {
            work();
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
        }
    }

    void Save(const std::vector<Change>& changes) {
        for (int attempt = 1; attempt <= 2; ++attempt) try {
            Write(changes);
            for (auto& change : changes) unwritten.remove(change.path);
            return;
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
        }
        const bool isKnown = !unwritten.isEmpty() && !sinceTold.hasExpired(REMIND_AFTER_MS);
        for (auto& change : changes) unwritten.insert(change.path);
        if (isKnown) return;
        sinceTold.start();
        const auto tell = [message = NotSaved()] {
            Logger::LogWarning(message);
            if (SaveManager::OnFailure) SaveManager::OnFailure();
        };
        if (auto* app = QCoreApplication::instance()) QMetaObject::invokeMethod(app, tell);
    }

    void Answer(QPromise<void>& whoWaits) {
        if (!unwritten.isEmpty()) whoWaits.setException(std::make_exception_ptr(std::runtime_error(NotSaved().toStdString())));
        unwritten.clear();
        whoWaits.finish();
    }

    QString NotSaved() const {
        const QString others = unwritten.size() > 1 ? QString(" and %1 more").arg(unwritten.size() - 1) : "";
        return "Not saved: " + *unwritten.begin() + others;
    }

    std::mutex mutex;
    std::condition_variable hasChanged;
    std::deque<Job> jobs;
    bool isEnding = false;
    QSet<QString> unwritten;                // the writing thread's, until somebody who waits is told
    QElapsedTimer sinceTold;
    Job together;                           // the main thread's, as is the count
    int openScopes = 0;
    std::thread thread{&Writer::Run, this};
};

Writer& TheWriter() {
    static Writer writer;
    return writer;
}

// One of the two is there at every moment; the next start ends what is cut short.
bool ReplaceFolder(const QString& folder, const QString& replacement) {
    const QString aside = folder + ASIDE;
    const bool isReplaced = (!QDir(folder).exists() || QDir().rename(folder, aside)) && QDir().rename(replacement, folder);
    if (isReplaced) RemoveFolder(aside);
    else QDir().rename(aside, folder);
    return isReplaced;
}

void CopyFolderTo(const QString& source, const QString& destination) {
    const QString fresh = destination + "_new";
    RemoveFolder(fresh);
    QDir().mkpath(fresh);
    for (auto& name : QDir(source).entryList(QDir::Files))
        if (!QFile::copy(source + "/" + name, fresh + "/" + name)) {
            RemoveFolder(fresh);
            throw std::runtime_error("Can't copy " + name.toStdString());
        }
    if (!ReplaceFolder(destination, fresh)) throw std::runtime_error("Can't replace " + destination.toStdString());
}

QString FolderPath(const QString& folderName) { return SaveManager::DetermineSavePath(folderName).chopped(1); }

}

// The system takes the lock back however the program ends, so none is ever left behind.
bool SaveManager::Claim() {
    QDir().mkpath(FindRoot());
    static const int file = open(QFile::encodeName(FindRoot() + "open.lock"), O_RDWR | O_CREAT | O_CLOEXEC, 0666);
    return flock(file, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;
}

void SaveManager::Init() {
    Flush();
    root = FindRoot();
    QDir().mkpath(root);
    QFile::setPermissions(root, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);     // there are keys to accounts among the records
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
    return bytes.isNull() ? QByteArray("") : bytes;
}

void SaveManager::KeepDamaged(const QString& fileName, const QString& folderName) {
    const QString path = PathOf(fileName, folderName);
    QFile::copy(path, path + QFileInfo(path).lastModified().toString("'.damaged-'yyMMdd-HHmmss"));
}

void SaveManager::Begin() { TheWriter().Begin(); }
void SaveManager::End() { TheWriter().End(); }
QFuture<void> SaveManager::Written() { return TheWriter().Written(); }

void SaveManager::Flush() { TheWriter().WaitUntilIdle(); }

QStringList SaveManager::ListFiles(const QString& folderName) {
    Flush();
    QStringList names = QDir(FolderPath(folderName)).entryList({QString("*") + ENDING}, QDir::Files);
    for (auto& name : names) name.chop(qstrlen(ENDING));
    return names;
}

QStringList SaveManager::ListFolders() {
    Flush();
    return QDir(root).entryList({"Save*"}, QDir::Dirs);
}

QString SaveManager::BackupOf(const QString& folderName) { return folderName + "_bck"; }
QString SaveManager::ReplacedBy(const QString& folderName) { return folderName + "_replaced"; }

void SaveManager::BackUpFolder(const QString& folderName) {
    const QString from = FolderPath(folderName), to = BackupOf(from);
    TheWriter().Add(Job{{}, [=] {
        if (QDir(from).exists()) CopyFolderTo(from, to);
        else qInfo().noquote() << "Dir for copy doesn't exist: " + from;
    }});
}

bool SaveManager::SetAside(const QString& folderName) {
    Flush();
    const QString path = FolderPath(folderName);
    return !QDir(path).exists() || ReplaceFolder(ReplacedBy(path), path);
}

bool SaveManager::RestoreFolder(const QString& folderName) {
    Flush();
    const QString live = FolderPath(folderName), backup = BackupOf(live);
    if (!QDir(backup).exists()) {
        qCritical().noquote() << "Backup source " + backup + " does not exist";
        return false;
    }
    qWarning().noquote() << "Restoring backup " + backup + " to " + live;
    for (auto& gone : QDir(backup).entryList({QString("*") + GONE})) QFile::rename(backup + '/' + gone, backup + '/' + gone.chopped(qstrlen(GONE)));
    return SetAside(folderName) && ReplaceFolder(live, backup);
}
