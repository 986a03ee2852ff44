#include "HttpServer.h"
#include "HttpRequest.h"

#include <QElapsedTimer>
#include <QFile>
#include <QPointer>
#include <QSslCertificate>
#include <QSslKey>
#include <QSslSocket>

#include <sys/resource.h>

namespace {

constexpr rlim_t MOST_VISITORS = 500;                           // each may bring a megabyte
constexpr int PATIENCE = 1000, PAUSE = 100;                     // ms
constexpr qsizetype LONGEST_HEAD = 8 << 10;
constexpr qint64 LARGEST_QUESTION = 1 << 20, LARGEST_FILE = 16 << 20;       // a report with a whole game
constexpr int MOST_FILES = 3;                                   // at a time
constexpr int BACKLOG = 4096;                                   // who waits outside

}

class HttpServer::Visitor : public QObject {
public:
    Visitor(HttpServer& server, QTcpSocket* connection) : QObject(&server), Address(connection->peerAddress()), server(server), connection(connection) {
        connection->setParent(this);
        silence.setInterval(server.Silence);
        silence.start();
        since.start();
        connect(&silence, &QTimer::timeout, this, &Visitor::Leave);
        connect(connection, &QTcpSocket::disconnected, this, &Visitor::Leave);
        connect(connection, &QTcpSocket::bytesWritten, &silence, qOverload<>(&QTimer::start));
        connect(connection, &QTcpSocket::readyRead, this, &Visitor::Hear);
        QMetaObject::invokeMethod(this, &Visitor::Hear, Qt::QueuedConnection);      // what he has said at the door
    }

    bool IsSlow() const { return !isWaiting && since.hasExpired(PATIENCE); }
    void Leave() {
        if (std::erase(server.visitors, this) == 0) return;
        connection->abort();                // at once: more may come than files can be open
        deleteLater();
        server.door.start(0);
    }

    const QHostAddress Address;

private:
    void Hear() {
        if (isHeard || !connection->isOpen()) return;
        silence.start();
        QByteArray more = connection->readAll();
        if (!request) {
            head += more;
            const auto end = head.indexOf("\r\n\r\n");
            if (end < 0) return head.size() < LONGEST_HEAD ? void() : Answer({400});
            request = HttpRequest::ReadHead(head.left(end));
            if (!request || request->Length > LARGEST_FILE) return Answer({400});
            more = head.mid(end + 4);
            longest = IsFile() ? LARGEST_FILE : LARGEST_QUESTION;
            if (request->Length <= longest) request->Body.reserve(request->Length);
        }
        // One that is too long is heard to its end all the same, or the client would not hear the answer.
        length += more.size();
        if (request->Length <= longest) request->Body += more;
        if (length < request->Length) return;
        if (request->Length > longest) return Answer({413});
        request->Body.truncate(request->Length);
        Ask();
    }

    bool IsFile() const {
        return request->Length > LARGEST_QUESTION && request->Path == "/api/backend/uploadFile" && server.api.IsLoggedIn(request->GetHeader("sessionid")) &&
               std::ranges::count(server.visitors, LARGEST_FILE, &Visitor::longest) < MOST_FILES;
    }

    void Ask() {
        isHeard = isWaiting = true;
        silence.stop();
        server.answering.start([&server = server, visitor = QPointer(this), sender = request->GetSender(Address), request = std::move(*request)] {
            Api::Answer answer = AnswerTo(server.api, request, sender);
            QMetaObject::invokeMethod(&server, [visitor, answer = std::move(answer)] {
                if (visitor && visitor->connection->isOpen()) visitor->Answer(answer);
            });
        });
    }

    static Api::Answer AnswerTo(Api& api, const HttpRequest& request, const QHostAddress& sender) {
        constexpr QLatin1String API("/api/");
        if (!request.Path.startsWith(API) || (request.Method != "GET" && request.Method != "POST")) return {404};
        const auto fields = request.ReadFields();
        if (!fields) return {400};
        const auto ticket = fields->find("sessionId");
        return api.Ask(request.Path.mid(API.size()), *fields, ticket == fields->end() ? request.GetHeader("sessionid") : ticket->second, sender);
    }

    // What he says after his question is no other one: behind a proxy it could be somebody else's.
    void Answer(const Api::Answer& answer) {
        isHeard = true, isWaiting = false;
        silence.start();
        since.start();
        connection->write("HTTP/1.1 " + QByteArray::number(answer.status) + (answer.status < 300 ? " OK" : " No") +
                          "\r\nContent-Type: application/json\r\nContent-Length: " + QByteArray::number(answer.json.size()) +
                          "\r\nConnection: close\r\n\r\n" + answer.json);
        connection->disconnectFromHost();
    }

    HttpServer& server;
    QTcpSocket* const connection;
    QTimer silence;
    QElapsedTimer since;                // he has come, or has been answered
    QByteArray head;
    std::optional<HttpRequest> request;
    qint64 length = 0, longest = 0;     // of its body, so far and at the most
    bool isHeard = false, isWaiting = false;
};

HttpServer::HttpServer(Api& api, const std::optional<QSslConfiguration>& certificate) : api(api), certificate(certificate) {
    rlimit files;
    getrlimit(RLIMIT_NOFILE, &files);
    MostVisitors = std::min<rlim_t>(files.rlim_cur / 2, MOST_VISITORS);
    answering.setMaxThreadCount(1);
    setListenBacklogSize(BACKLOG);
    door.setSingleShot(true);
    connect(&door, &QTimer::timeout, this, &HttpServer::LetIn);
    connect(this, &QTcpServer::newConnection, this, &HttpServer::LetIn);
    connect(this, &QTcpServer::acceptError, this, [this] { door.start(PAUSE); });
}

std::optional<QSslConfiguration> HttpServer::ReadCertificate(const QString& chainFile, const QString& keyFile) {
    QFile chain(chainFile), key(keyFile);
    if (!chain.open(QFile::ReadOnly) || !key.open(QFile::ReadOnly)) return std::nullopt;
    const QByteArray secret = key.readAll();
    QSslConfiguration certificate;
    certificate.setLocalCertificateChain(QSslCertificate::fromData(chain.readAll()));
    certificate.setPeerVerifyMode(QSslSocket::VerifyNone);
    for (auto kind : {QSsl::Rsa, QSsl::Ec})
        if (const QSslKey read(secret, kind); !read.isNull()) certificate.setPrivateKey(read);
    QSslSocket trial;
    trial.setSslConfiguration(certificate);
    trial.setSocketDescriptor(-1);              // with nobody there, all that can go wrong is the pair itself
    trial.startServerEncryption();
    const bool isSound = !certificate.localCertificate().isNull() && trial.error() == QSslSocket::UnknownSocketError;
    return isSound ? std::optional(certificate) : std::nullopt;
}

void HttpServer::incomingConnection(qintptr file) {
    auto* const connection = new QSslSocket(this);
    connection->setReadBufferSize(64 << 10);
    connection->setSocketDescriptor(file);
    if (certificate) {
        connection->setSslConfiguration(*certificate);
        connection->startServerEncryption();
    }
    addPendingConnection(connection);
}

void HttpServer::LetIn() {
    resumeAccepting();
    while (hasPendingConnections()) {
        if (visitors.size() >= MostVisitors && !MakeRoom()) return door.start(PAUSE);
        visitors.push_back(new Visitor(*this, nextPendingConnection()));
    }
}

// Of the slow one who came with most others from his address.
bool HttpServer::MakeRoom() {
    QHash<QHostAddress, int> together;
    for (auto* visitor : visitors) ++together[visitor->Address];
    Visitor* slow = nullptr;
    for (auto* visitor : visitors)
        if (visitor->IsSlow() && (!slow || together[visitor->Address] > together[slow->Address])) slow = visitor;
    if (slow) slow->Leave();
    return slow;
}
