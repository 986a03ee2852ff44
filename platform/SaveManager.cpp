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
#include <filesystem>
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

// Qt takes a folder that can't be read for an empty one; here it is an error.
QStringList ListNames(const QString& folder, const QString& pattern, QDir::Filters kind) {
    if (std::filesystem::exists(folder.toStdString())) std::filesystem::directory_iterator(folder.toStdString());
    return QDir(folder).entryList({pattern}, kind);
}

// Whole or not at all.
void WriteFile(const QString& path, const QByteArray& bytes) {
    QDir().mkpath(QFileInfo(path).path());
    QSaveFile file(path);
    // Without flush() a short record that finds no room would be committed empty.
    const bool isWritten = file.open(QFile::WriteOnly) && file.write(bytes) == bytes.size() && file.flush() && file.commit();
    if (!isWritten) throw std::runtime_error(("Can't write " + path + ": " + file.errorString()).toStdString());
}

// What the backup still has of it is marked first: a record that only the backup has was lost.
bool Remove(const QString& path) {
    const QFileInfo record(path);
    const QString copy = SaveManager::BackupOf(record.path()) + '/' + record.fileName();
    const bool isMarked = !QFile::exists(copy) || QFile::rename(copy, copy + GONE);
    return isMarked && (QFile::remove(path) || !QFile::exists(path));
}

// Records' new bytes, by their paths; none: it goes.
using Changes = std::map<QString, QByteArray>;

struct Job {
    Changes changes;
    std::function<void()> work = nullptr;
    std::optional<QPromise<void>> whoWaits = std::nullopt;
    bool isUndone = false;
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
        const auto replace = [&] { return !QFile::exists(path + FRESH) || std::rename(QFile::encodeName(path + FRESH), QFile::encodeName(path)) == 0; };
        if (!(line[0] == GOES ? Remove(path) : replace())) failed += path;
    }
    QFile::remove(root + JOURNAL);
    if (!failed.isEmpty()) throw std::runtime_error("Can't replace " + failed.join(", ").toStdString());
}

// Records that belong together are written beside the old ones. Once the journal stands they count: what a crash interrupts
// then is carried out at the next start.
void WriteTogether(const Changes& changes) {
    QStringList journal;
    try {
        for (auto& [path, bytes] : changes) {
            if (!bytes.isNull()) WriteFile(path + FRESH, bytes);
            journal += (bytes.isNull() ? GOES : COMES) + path.mid(root.size());
        }
        WriteFile(root + JOURNAL, journal.join('\n').toUtf8());
    } catch (const std::exception&) {
        for (auto& [path, bytes] : changes) QFile::remove(path + FRESH);      // on a full disk others need the room
        throw;
    }
    CarryOut(journal);
}

void Write(const Changes& changes) {
    const auto& [path, bytes] = *changes.begin();
    if (changes.size() > 1) WriteTogether(changes);
    else if (!bytes.isNull()) WriteFile(path, bytes);
    else if (!Remove(path)) throw std::runtime_error("Can't delete " + path.toStdString());
}

// A folder that came from somebody else has his journal, too: only records below the root are changed by it.
bool NamesRecord(const QString& line) {
    const QString folder = line.mid(1).section('/', 0, 0), file = line.section('/', 1);
    return IsName(folder) && file.endsWith(ENDING) && IsName(file.chopped(qstrlen(ENDING))) &&
           QFileInfo(root + folder).canonicalFilePath() == QFileInfo(root).canonicalFilePath() + '/' + folder;
}

void EndInterruptedWork() {
    const QByteArray journal = SaveManager::ReadFile(root + JOURNAL);
    try {
        if (!journal.isNull()) {
            QStringList lines = QString::fromUtf8(journal).split('\n');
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

    void Add(const QString& path, const QByteArray& bytes) {
        if (openScopes == 0) return Add(Job{{{path, bytes}}});
        together.changes[path] = bytes;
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
        const auto last = [&](const Changes& changes) -> std::optional<QByteArray> {
            const auto change = changes.find(path);
            return change == changes.end() ? std::nullopt : std::optional(change->second);
        };
        if (const auto found = last(together.changes)) return found;
        const std::lock_guard lock(mutex);
        for (auto& job : std::views::reverse(jobs))
            if (const auto found = last(job.changes)) return found;
        return last(late);
    }

    QFuture<void> Written(bool isUndone) {
        QPromise<void> promise;
        promise.start();
        const auto future = promise.future();
        Add(Job{{}, nullptr, std::move(promise), isUndone});
        return future;
    }

    std::unique_lock<std::mutex> WaitUntilIdle() {
        std::unique_lock lock(mutex);
        hasChanged.wait(lock, [&] { return jobs.empty(); });
        return lock;
    }

    bool IsLate(const QString& folder) {
        const auto lock = WaitUntilIdle();
        return std::ranges::any_of(late, [&](auto& change) { return change.first.startsWith(folder); });
    }
    void GiveUpLate(const QString& folder) {
        const auto lock = WaitUntilIdle();
        std::erase_if(late, [&](auto& change) { return change.first.startsWith(folder); });
    }

private:
    void Run() {
        for (std::unique_lock lock(mutex);;) {
            hasChanged.wait(lock, [&] { return isEnding || !jobs.empty(); });
            if (jobs.empty()) return lock.unlock(), SaveAll({});
            std::vector<Job*> due;          // stay in the list, where Find sees them, until they are done
            for (auto& job : jobs) {
                if (!due.empty() && job.changes.empty()) break;
                due.push_back(&job);
                if (job.changes.empty()) break;
            }
            lock.unlock();
            SaveAll(due);
            if (due[0]->work) Do(due[0]->work);
            if (due[0]->whoWaits) Answer(*due[0]);
            lock.lock();
            jobs.erase(jobs.begin(), jobs.begin() + std::ptrdiff_t(due.size()));
            hasChanged.notify_all();
        }
    }

    // What has come together while the last records were written is written as one, with all that found no room before, each record once and
    // as it was saved last: the files never show a later change without an earlier one. Where that fails, each job is tried by itself.
    void SaveAll(const std::vector<Job*>& due) {
        Changes newest = late;
        for (auto job : due)
            for (auto& [path, bytes] : job->changes) newest[path] = bytes;
        if (newest.empty()) return;
        try {
            Write(newest);
            return Keep(newest, true);
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
        }
        for (auto job : due)
            if (!job->changes.empty()) Save(job->changes);
    }

    void Keep(const Changes& changes, bool isWritten) {
        const std::lock_guard lock(mutex);
        for (auto& [path, bytes] : changes)
            if (isWritten) late.erase(path), unwritten.remove(path);
            else late[path] = bytes, unwritten.insert(path);
    }

    static void Do(const std::function<void()>& work) {
        try {
            work();
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
        }
    }

    void Save(const Changes& changes) {
        try {
            Write(changes);
            return Keep(changes, true);
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
        }
        const bool isKnown = !unwritten.isEmpty() && !sinceTold.hasExpired(REMIND_AFTER_MS);
        Keep(changes, false);
        if (isKnown) return;
        sinceTold.start();
        const auto tell = [message = NotSaved()] {
            Logger::LogWarning(message);
            if (SaveManager::OnFailure) SaveManager::OnFailure();
        };
        if (auto* app = QCoreApplication::instance()) QMetaObject::invokeMethod(app, tell);
    }

    void Answer(Job& question) {
        if (!unwritten.isEmpty()) question.whoWaits->setException(std::make_exception_ptr(std::runtime_error(NotSaved().toStdString())));
        if (question.isUndone) {
            const std::lock_guard lock(mutex);
            for (auto& path : unwritten) late.erase(path);
        }
        unwritten.clear();
        question.whoWaits->finish();
    }

    QString NotSaved() const {
        const QString others = unwritten.size() > 1 ? QString(" and %1 more").arg(unwritten.size() - 1) : "";
        return "Not saved: " + *unwritten.begin() + others;
    }

    std::mutex mutex;
    std::condition_variable hasChanged;
    std::deque<Job> jobs;
    bool isEnding = false;
    Changes late;                           // what has found no room yet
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
    for (auto& name : ListNames(source, "*", QDir::Files))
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
    TheWriter().WaitUntilIdle();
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
    TheWriter().Add(PathOf(fileName, folderName), bytes);
}

void SaveManager::Delete(const QString& fileName, const QString& folderName) {
    const QString path = PathOf(fileName, folderName);
    if (TheWriter().Find(path) || QFile::exists(path)) TheWriter().Add(path, {});
}

QByteArray SaveManager::ReadFile(const QString& path) {
    if (!std::filesystem::exists(path.toStdString())) return {};
    QFile file(path);
    const QByteArray bytes = file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
    if (file.error() != QFile::NoError) throw std::runtime_error(("Can't read " + path + ": " + file.errorString()).toStdString());
    return bytes.isNull() ? QByteArray("") : bytes;
}

QByteArray SaveManager::Load(const QString& fileName, const QString& folderName) {
    const QString path = PathOf(fileName, folderName);
    if (const auto waiting = TheWriter().Find(path)) return *waiting;
    return ReadFile(path);
}

void SaveManager::KeepDamaged(const QString& fileName, const QString& folderName) {
    const QString path = PathOf(fileName, folderName);
    QFile::copy(path, path + QFileInfo(path).lastModified().toString("'.damaged-'yyMMdd-HHmmss"));
}

void SaveManager::Begin() { TheWriter().Begin(); }
void SaveManager::End() { TheWriter().End(); }
QFuture<void> SaveManager::Written(bool isUndone) { return TheWriter().Written(isUndone); }

void SaveManager::Flush() { TheWriter().GiveUpLate(""); }
bool SaveManager::IsWritten(const QString& folderName) { return !TheWriter().IsLate(DetermineSavePath(folderName)); }

QStringList SaveManager::ListFiles(const QString& folderName) {
    TheWriter().WaitUntilIdle();
    QStringList names = ListNames(FolderPath(folderName), QString("*") + ENDING, QDir::Files);
    for (auto& name : names) name.chop(qstrlen(ENDING));
    names.removeIf(std::not_fn(IsName));                // "PREFS_SEASON (copy)" is nobody's record
    return names;
}

QStringList SaveManager::ListFolders() {
    TheWriter().WaitUntilIdle();
    return ListNames(root, "Save*", QDir::Dirs);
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
    TheWriter().WaitUntilIdle();
    const QString path = FolderPath(folderName);
    return !QDir(path).exists() || ReplaceFolder(ReplacedBy(path), path);
}

bool SaveManager::RestoreFolder(const QString& folderName) {
    TheWriter().WaitUntilIdle();
    const QString live = FolderPath(folderName), backup = BackupOf(live);
    if (!QDir(backup).exists()) {
        qCritical().noquote() << "Backup source " + backup + " does not exist";
        return false;
    }
    qWarning().noquote() << "Restoring backup " + backup + " to " + live;
    for (auto& gone : QDir(backup).entryList({QString("*") + GONE})) QFile::rename(backup + '/' + gone, backup + '/' + gone.chopped(qstrlen(GONE)));
    const bool isRestored = SetAside(folderName) && ReplaceFolder(live, backup);
    if (isRestored) TheWriter().GiveUpLate(live + '/');      // it belongs to what was there
    return isRestored;
}
