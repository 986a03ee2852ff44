#include "SaveManager.h"
#include "Logger.h"

#include <QCoreApplication>
#include <QDir>
#include <QElapsedTimer>
#include <QPromise>
#include <QRegularExpression>
#include <QSaveFile>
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
#include <unistd.h>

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
QStringList ListNames(const QString& folder, bool areFolders) {
    QStringList names;
    if (!std::filesystem::exists(folder.toStdString())) return names;
    for (auto& entry : std::filesystem::directory_iterator(folder.toStdString()))
        if (areFolders ? entry.is_directory() : entry.is_regular_file()) names << QString::fromStdString(entry.path().filename());
    names.sort(Qt::CaseInsensitive);
    return names;
}

// Whole or not at all.
void WriteFile(const QString& path, const QByteArray& bytes) {
    QDir().mkpath(QFileInfo(path).path());
    QSaveFile file(path);
    // Without flush() a short record that finds no room would be committed empty. A disk over the network may refuse it only when somebody
    // waits for it, which commit() does without asking how it went.
    const bool isWritten = file.open(QFile::WriteOnly) && file.write(bytes) == bytes.size() && file.flush() && fdatasync(file.handle()) == 0 && file.commit();
    if (!isWritten) throw std::runtime_error(("Can't write " + path + ": " + file.errorString()).toStdString());
}

// For all that was written there, once: an old disk takes seconds to be waited for with each record.
void WaitForDisk(const QString& folder) {
    const int file = open(QFile::encodeName(folder), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    const bool isWritten = syncfs(file) == 0;
    close(file);
    if (!isWritten) throw std::runtime_error("Can't write to " + folder.toStdString());
}

// What the backup still has of it is marked first: a record that only the backup has was lost.
bool Remove(const QString& path) {
    const QFileInfo record(path);
    const QString copy = SaveManager::BackupOf(record.path()) + '/' + record.fileName();
    const bool isMarked = !QFile::exists(copy) || QFile::rename(copy, copy + GONE);
    return isMarked && (QFile::remove(path) || !QFile::exists(path));
}

// In a game's own folder, which was its backup, nothing is marked any more.
void BringBack(const QString& folder) {
    for (auto& gone : QDir(folder).entryList({QString("*%1%2").arg(ENDING, GONE)}))
        QFile::rename(folder + '/' + gone, folder + '/' + gone.chopped(qstrlen(GONE)));
}

// Records' new bytes, by their paths; none: it goes.
using Changes = std::map<QString, QByteArray>;

// With somebody who waits, changes are made now or never.
struct Job {
    Changes changes;
    std::function<void()> work = nullptr;
    std::optional<QPromise<void>> whoWaits = std::nullopt;

    bool CanWait() const { return !work && !whoWaits; }
};

// Of a link only itself, not what it leads to.
void RemoveFolder(const QString& path) {
    if (QFileInfo(path).isSymLink()) QFile::remove(path);
    else QDir(path).removeRecursively();
}

// The journal says which records go and which have a fresh file that takes their place. When one can't take it, as on a disk that fails,
// the others have changed all the same: an attempt that ends so has happened by half.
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
        if (!folder.fileName().contains(SaveManager::BackupOf({}))) BringBack(path);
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
        together[path] = bytes;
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
        if (--openScopes == 0 && !together.empty()) Add(Job{std::exchange(together, {})});
    }
    QFuture<void> Commit() {
        --openScopes;
        return AddWithAnswer(std::exchange(together, {}));
    }
    void Undo() {
        --openScopes;
        together.clear();
    }

    // What a record will be once everything is written; none when no change waits.
    std::optional<QByteArray> Find(const QString& path) {
        const auto last = [&](const Changes& changes) -> std::optional<QByteArray> {
            const auto change = changes.find(path);
            return change == changes.end() ? std::nullopt : std::optional(change->second);
        };
        if (const auto found = last(together)) return found;
        const std::lock_guard lock(mutex);
        for (auto& job : std::views::reverse(jobs))
            if (const auto found = last(job.changes)) return found;
        return last(late);
    }

    QFuture<void> AddWithAnswer(Changes changes) {
        QPromise<void> promise;
        promise.start();
        const auto answer = promise.future();
        Add(Job{std::move(changes), nullptr, std::move(promise)});
        return answer;
    }

    bool IsLate(const QString& folder) {
        const auto lock = WaitUntilIdle();
        return std::ranges::any_of(late, [&](auto& change) { return change.first.startsWith(folder); });
    }
    void ForgetLate(const QString& folder) {
        const auto lock = WaitUntilIdle();
        std::erase_if(late, [&](auto& change) { return change.first.startsWith(folder); });
    }

private:
    std::unique_lock<std::mutex> WaitUntilIdle() {
        std::unique_lock lock(mutex);
        hasChanged.wait(lock, [&] { return jobs.empty(); });
        return lock;
    }

    void Run() {
        for (std::unique_lock lock(mutex);;) {
            hasChanged.wait(lock, [&] { return isEnding || !jobs.empty(); });
            if (jobs.empty()) return lock.unlock(), Save({});
            std::vector<Job*> due;          // stay in the list, where Find sees them, until they are done
            for (auto& job : jobs) {
                if (!due.empty() && !job.CanWait()) break;
                due.push_back(&job);
                if (!job.CanWait()) break;
            }
            lock.unlock();
            Save(due);
            if (due[0]->work) Do(due[0]->work);
            if (due[0]->whoWaits) Answer(*due[0]);
            lock.lock();
            jobs.erase(jobs.begin(), jobs.begin() + std::ptrdiff_t(due.size()));
            hasChanged.notify_all();
        }
    }

    // What has come together while the last records were written is written as one, with all that found no room before, each record once and
    // as it was saved last. Where that fails, each folder is tried by itself: whatever is in one shows no later change without an earlier one.
    void Save(const std::vector<Job*>& due) {
        Changes newest = late;
        for (auto job : due | std::views::filter(&Job::CanWait))
            for (auto& [path, bytes] : job->changes) newest[path] = bytes;
        if (newest.empty() || TryToSave(newest)) return;
        std::map<QString, Changes> folders;
        for (auto& change : newest) folders[QFileInfo(change.first).path()].insert(change);
        const bool wasLate = !late.empty();
        for (auto& [folder, changes] : folders)
            if (folders.size() == 1 || !TryToSave(changes)) Keep(changes);
        if (late.empty() || (wasLate && !sinceTold.hasExpired(REMIND_AFTER_MS))) return;
        sinceTold.start();
        Tell();
    }

    bool TryToSave(const Changes& changes) {
        if (!Do([&] { Write(changes); })) return false;
        const std::lock_guard lock(mutex);
        for (auto& [path, bytes] : changes) late.erase(path);
        return true;
    }
    void Keep(const Changes& changes) {
        const std::lock_guard lock(mutex);
        for (auto& [path, bytes] : changes) late[path] = bytes;
    }

    static bool Do(const std::function<void()>& work) {
        try {
            work();
            return true;
        } catch (const std::exception& error) {
            qCritical("%s", error.what());
            return false;
        }
    }

    void Answer(Job& job) {
        if (!job.changes.empty() && !TryToSave(job.changes)) {
            const std::lock_guard lock(mutex);
            job.changes.clear();            // before he looks
            job.whoWaits->setException(std::make_exception_ptr(std::runtime_error("Not saved")));
        }
        job.whoWaits->finish();
    }

    void Tell() const {
        const QString others = late.size() > 1 ? QString(" and %1 more").arg(late.size() - 1) : "";
        const auto tell = [message = "Not saved yet: " + late.begin()->first + others] {
            Logger::LogWarning(message);
            if (SaveManager::OnFailure) SaveManager::OnFailure();
        };
        if (auto* app = QCoreApplication::instance()) QMetaObject::invokeMethod(app, tell);
    }

    std::mutex mutex;
    std::condition_variable hasChanged;
    std::deque<Job> jobs;
    bool isEnding = false;
    Changes late;                           // what has found no room yet; the writing thread's while there are jobs
    QElapsedTimer sinceTold;
    Changes together;                       // the main thread's, as is the count
    int openScopes = 0;
    std::thread thread{&Writer::Run, this};
};

Writer& TheWriter() {
    static Writer writer;
    return writer;
}

// One of the two is there at every moment; the next start ends what is cut short.
void ReplaceFolder(const QString& folder, const QString& replacement) {
    const QString aside = folder + ASIDE;
    const bool isReplaced = (!QDir(folder).exists() || QDir().rename(folder, aside)) && QDir().rename(replacement, folder);
    if (isReplaced) return RemoveFolder(aside);
    QDir().rename(aside, folder);
    throw std::runtime_error("Can't replace " + folder.toStdString());
}

void CopyFolderTo(const QString& source, const QString& destination) {
    const QString fresh = destination + "_new";
    RemoveFolder(fresh);
    QDir().mkpath(fresh);
    try {
        for (auto& name : ListNames(source, false))
            std::filesystem::copy_file((source + "/" + name).toStdString(), (fresh + "/" + name).toStdString());
        WaitForDisk(fresh);
    } catch (const std::exception&) {
        RemoveFolder(fresh);
        throw;
    }
    ReplaceFolder(destination, fresh);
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
    const QString before = std::exchange(root, FindRoot());
    if (root != before) TheWriter().ForgetLate(before);      // there it is nobody's any more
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

// What the disk has lost of it is damage like any other.
QByteArray SaveManager::ReadFile(const QString& path) {
    if (!std::filesystem::exists(path.toStdString())) return {};
    QFile file(path);
    if (!file.open(QFile::ReadOnly)) throw std::runtime_error(("Can't read " + path + ": " + file.errorString()).toStdString());
    const QByteArray bytes = file.readAll();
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
QFuture<void> SaveManager::Commit() { return TheWriter().Commit(); }
void SaveManager::Undo() { TheWriter().Undo(); }

QFuture<void> SaveManager::Written() { return TheWriter().AddWithAnswer({}); }
void SaveManager::Flush() { Written().waitForFinished(); }
bool SaveManager::IsWritten(const QString& folderName) {
    Flush();                                            // there may be room by now
    return !TheWriter().IsLate(folderName.isEmpty() ? root : DetermineSavePath(folderName));
}

QStringList SaveManager::ListFiles(const QString& folderName) {
    Flush();
    QStringList names;
    for (auto& file : ListNames(FolderPath(folderName), false))
        if (file.endsWith(ENDING) && IsName(file.chopped(qstrlen(ENDING)))) names << file.chopped(qstrlen(ENDING));      // "CLUB (copy)" is no record
    return names;
}

QStringList SaveManager::ListFolders() {
    Flush();
    return ListNames(root, true).filter(QRegularExpression("^Save"));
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

void SaveManager::SetAside(const QString& folderName) {
    Flush();
    const QString path = FolderPath(folderName);
    if (QDir(path).exists()) ReplaceFolder(ReplacedBy(path), path);
}

bool SaveManager::RestoreFolder(const QString& folderName) {
    const QString live = FolderPath(folderName), backup = BackupOf(live);
    Flush();
    if (!QDir(backup).exists()) {
        qCritical().noquote() << "Backup source " + backup + " does not exist";
        return false;
    }
    qWarning().noquote() << "Restoring backup " + backup + " to " + live;
    SetAside(folderName);
    try {
        ReplaceFolder(live, backup);
    } catch (const std::exception&) {
        QDir().rename(ReplacedBy(live), live);
        throw;
    }
    TheWriter().ForgetLate(live + '/');                 // it belongs to what was there
    BringBack(live);
    return true;
}
