/*
 * Carries requests over HTTP to the server of the other coaches: the one at the saved address, or
 * else a program started here as a child process. Get, PostForm and PostJson pack a Request for
 * Send, which awaits Open for the base address and then the reply. The member port is 0 until the
 * child has told its port, and the signal Opened wakes those waiting for it, on success and on
 * failure alike. What goes wrong on the way reaches the caller as NoAnswer.
 */
#include "OnlineWorld.h"
#include "DataContainer.h"
#include "HttpFileHelper.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "PlayfabService.h"

#include <QCoro/QCoroNetworkReply>
#include <QCoro/QCoroSignal>

#include <QCoreApplication>
#include <QCryptographicHash>
#include <QHostAddress>
#include <QNetworkAccessManager>
#include <QStandardPaths>
#include <QTimer>

struct OnlineWorld::Request {
    QString path;
    QByteArray sessionId = {}, body = {}, type = {};        // without a type it is a GET
};

namespace {

constexpr const char* PREFS_WORLD = "PREFS_WORLD";
constexpr int START_TIME = 10'000, END_TIME = 2'000;
// 32 MiB, counted while the answer arrives.
constexpr qint64 LARGEST_ANSWER = 32 << 20;
constexpr int LONGEST_TEXT = 2000;              // a competition with its rules; a name has sixty signs
// CutTexts skips fields with these names in whichever record they occur.
const QByteArrayList LONG_TEXTS{"TeamAsJson", "message", "Body"};       // a club, a game, news

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

}

OnlineWorld& OnlineWorld::Instance() {
    static OnlineWorld world;
    return world;
}

QString OnlineWorld::GetAddress() const { return Saver().Load<QString>(PREFS_WORLD, false); }

// One that is only written differently stays as it was kept: the user's records there are filed under it.
void OnlineWorld::SetAddress(const QString& address) {
    if (Tidy(address) != Tidy(GetAddress())) Saver().Save(PREFS_WORLD, Tidy(address), false);
}

QString OnlineWorld::Tidy(const QString& address) {
    QUrl url(address, QUrl::StrictMode);
    // A port that the scheme implies is dropped, 443 for https and 80 otherwise, so that both
    // spellings compare equal.
    if (url.port() == (url.scheme() == "https" ? 443 : 80)) url.setPort(-1);
    QString tidy = url.toString(QUrl::FullyEncoded | QUrl::NormalizePathSegments);
    while (tidy.endsWith('/')) tidy.chop(1);
    return tidy;
}

bool OnlineWorld::IsSafe(const QString& address) {
    const QUrl url(address, QUrl::StrictMode);
    const bool isHere = url.host() == "localhost" || QHostAddress(url.host()).isLoopback();
    // Plain http is accepted only for this computer; https may go to other hosts. An address with
    // a user name or password in it is refused.
    return url.isValid() && !url.host().isEmpty() && url.userInfo().isEmpty() && (url.scheme() == "https" || (url.scheme() == "http" && isHere));
}

QString OnlineWorld::KeyOf(const QString& record) const {
    const QString address = GetAddress();
    if (address.isEmpty()) return record;
    // Sixteen hex digits of the hash keep the records of different servers apart. Another spelling
    // of the address would give another key.
    return record + "_" + QCryptographicHash::hash(address.toUtf8(), QCryptographicHash::Sha256).toHex().left(16);
}

QCoro::Task<QByteArray> OnlineWorld::Get(QString path, QString sessionId) {
    return Send(std::make_shared<Request>(Request{path, sessionId.toUtf8()}));
}

QCoro::Task<QByteArray> OnlineWorld::PostForm(QString path, std::vector<std::pair<QString, QString>> fields) {
    QByteArrayList form;
    // Names and values are encoded before joining, so that a "&" inside a value becomes "%26" and
    // doesn't start a new field.
    for (auto& [name, value] : fields) form += QUrl::toPercentEncoding(name) + '=' + QUrl::toPercentEncoding(value);
    return Send(std::make_shared<Request>(Request{path, {}, form.join('&'), "application/x-www-form-urlencoded"}));
}

QCoro::Task<QByteArray> OnlineWorld::PostJson(QString path, QString sessionId, QByteArray json) {
    return Send(std::make_shared<Request>(Request{path, sessionId.toUtf8(), json, "application/json"}));
}

// Walks a value along its type description and shortens the texts in place. Fields are reached by
// their offset from the start of the record, so type must describe exactly what value points to.
void OnlineWorld::CutTexts(const SavedType& type, void* value) {
    char* const at = static_cast<char*>(value);
    if (type.kind == SavedType::Text) static_cast<QString*>(value)->truncate(LONGEST_TEXT);
    if (type.kind == SavedType::Pair) CutTexts(*type.second, at + type.secondAt);
    if (type.kind == SavedType::Record)
        for (auto& field : type.record->Fields())
            if (!LONG_TEXTS.contains(field.name)) CutTexts(*field.type, at + field.offset);
    if (!type.items) return;
    const auto items = type.items(value);
    // The items lie one after another, so each is found by the size of its type.
    for (std::size_t i = 0; i < items.count; ++i) CutTexts(*type.item, static_cast<char*>(const_cast<void*>(items.first)) + i * type.item->size);
}

// Errors name the path alone: the rest of an address, and Qt's own texts, may hold the key to an account.
QCoro::Task<QByteArray> OnlineWorld::Send(std::shared_ptr<Request> request) {
    auto& network = HttpFileHelper::Network();
    // This may suspend while the program starts. The request is held by a shared pointer passed by
    // value, so it lives as long as this coroutine.
    const QString api = co_await Open();
    QNetworkRequest message(QUrl::fromEncoded((api + request->path).toUtf8()));
    message.setTransferTimeout(AnswerTime);
    // A redirect isn't followed, so the session id goes to no other address; its status, such as
    // 301, fails the check for 2xx below.
    message.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::ManualRedirectPolicy);
    if (!request->sessionId.isEmpty()) message.setRawHeader("sessionId", request->sessionId);
    if (!request->type.isEmpty()) message.setRawHeader("Content-Type", request->type);
    // Later: when it is aborted, this function ends in the middle of the reply's own work.
    const std::unique_ptr<QNetworkReply, QScopedPointerDeleteLater> reply(request->type.isEmpty() ? network.get(message)
                                                                                                  : network.post(message, request->body));
    // With the reply as context, the connection ends together with it. An abort makes the awaited
    // reply finish with an error, which is thrown below.
    connect(reply.get(), &QNetworkReply::downloadProgress, reply.get(), [reply = reply.get()](qint64 received) {
        if (received > LARGEST_ANSWER) reply->abort();
    });
    co_await reply.get();

    // 0 when no HTTP answer came at all, which is no 2xx either.
    const int status = reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt();
    // The session is over for the server, so it ends here too; the caller still gets NoAnswer with
    // the 401.
    if (status == 401) PlayfabService::Instance().EndSession();
    if (reply->error() != QNetworkReply::NoError || status / 100 != 2)
        throw NoAnswer(QString("%1: no answer (%2, %3)").arg(request->path.section('?', 0, 0)).arg(status).arg(reply->error()), status);
    co_return reply->readAll();
}

QCoro::Task<QString> OnlineWorld::Open() {
    if (const QString address = GetAddress(); !address.isEmpty()) {
        if (!IsSafe(address)) throw NoAnswer("The address of the other coaches is unsafe");
        co_return address + (address.endsWith('/') ? "api/" : "/api/");
    }
    // Also starts a program anew that has ended since the last request.
    if (!program || program->state() == QProcess::NotRunning) StartHere();
    // Requests that come during the start find the program running and wait for the same signal.
    // One that has already stopped isn't waited for, since its signal has gone by.
    if (port == 0 && program->state() != QProcess::NotRunning) co_await qCoro(this, &OnlineWorld::Opened);
    // Opened also comes after a failure; the port tells which it was.
    if (port == 0) throw NoAnswer("The other coaches' program did not start");
    co_return QString("http://127.0.0.1:%1/api/").arg(port);
}

// It says on which port it listens, and ends when its input does: with the game, however that ends.
void OnlineWorld::StartHere() {
    port = 0;
    program = std::make_unique<QProcess>();
    program->setProcessChannelMode(QProcess::ForwardedErrorChannel);
    connect(program.get(), &QProcess::readyReadStandardOutput, this, [this] {
        // Waits for a whole line, and ignores output once the port is known.
        if (port != 0 || !program->canReadLine()) return;
        port = program->readLine().trimmed().toInt();
        emit Opened();
    });
    connect(program.get(), &QProcess::stateChanged, this, [this](QProcess::ProcessState state) {
        // An end before the port was told wakes those waiting. After that, the port is just reset,
        // and the next Open starts the program again.
        if (state == QProcess::NotRunning && std::exchange(port, 0) == 0) emit Opened();
    });
    // After ten seconds without a port the program is killed, and its change of state then wakes
    // those waiting. The timer is bound to the process and does nothing once that is destroyed.
    QTimer::singleShot(START_TIME, program.get(), [this] {
        if (port == 0) program->kill();
    });
    connect(qApp, &QCoreApplication::aboutToQuit, program.get(), [this] { Close(); });
    const QString folder = QStandardPaths::writableLocation(QStandardPaths::GenericDataLocation) + "/Quindrel/World";
    program->start(QCoreApplication::applicationDirPath() + "/quindrel-server", {"--with-game", "--data", folder});
}

void OnlineWorld::Close() {
    if (!program) return;
    // Moved out first, so that a second Close finds nothing to do.
    const auto ending = std::move(program);
    // The handlers use program, which is null by now, so they must not run while the process ends.
    ending->disconnect(this);
    ending->closeWriteChannel();
    // Closing its input asks the program to end. It gets two seconds for that, then it is killed
    // and given two more; the caller is blocked meanwhile.
    if (ending->state() != QProcess::NotRunning && !ending->waitForFinished(END_TIME)) {
        ending->kill();
        ending->waitForFinished(END_TIME);
    }
    port = 0;
    // Whoever still waits in Open wakes, finds port 0 and throws NoAnswer.
    emit Opened();
}
