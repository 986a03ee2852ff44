#include "HttpServer.h"
#include "HttpRequest.h"
#include "Newcomers.h"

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
constexpr int BUFFER = 64 << 10;
constexpr int BACKLOG = 4096;                                   // who waits outside
constexpr int MOST_TOGETHER = 10;                               // from one address, when others want in
constexpr qint64 LARGEST_IN_A_CROWD = 256 << 10;                // a club on its way is smaller

}

class HttpServer::Visitor : public QObject {
public:
    Visitor(HttpServer& server, QSslSocket* connection) : QObject(&server), server(server), connection(connection) {
        ComeFrom(connection->peerAddress());
        connection->setParent(this);
        silence.setInterval(server.Silence);
        silence.start();
        since.start();
        connect(&silence, &QTimer::timeout, this, &Visitor::Leave);
        connect(connection, &QTcpSocket::disconnected, this, &Visitor::Leave);
        connect(connection, &QTcpSocket::readyRead, this, &Visitor::Hear);
        QMetaObject::invokeMethod(this, &Visitor::Hear, Qt::QueuedConnection);      // what he has said at the door
    }

    const QString& GetCustomer() const { return customer; }
    bool IsSlow() const { return !isWaiting && since.hasExpired(PATIENCE); }
    bool IsWaiting() const { return isWaiting; }
    bool IsKnown() const { return request || !sender.isLoopback(); }        // a proxy on this computer has yet to say for whom it asks
    qint64 GetWaited() const { return since.nsecsElapsed(); }
    void Leave() {
        if (std::erase(server.visitors, this) == 0) return;
        connection->abort();                // at once: more may come than files can be open
        deleteLater();
        server.door.start(0);
    }

    void BeAnswered() {
        server.isAnswering = true;
        server.answering.start([&server = server, visitor = QPointer(this), sender = sender, request = std::move(*request)] {
            Api::Answer answer = AnswerTo(server.api, request, sender);
            QMetaObject::invokeMethod(&server, [&server, visitor, answer = std::move(answer)] {
                server.isAnswering = false;
                if (visitor && visitor->connection->isOpen()) visitor->Answer(answer);
                server.AnswerNext();
            });
        });
    }

private:
    void ComeFrom(const QHostAddress& address) {
        sender = address;
        customer = Newcomers::CustomerOf(address);
    }

    void Hear() {
        if (connection->state() == QSslSocket::UnconnectedState) return Leave();        // he was gone before he was let in
        QByteArray more = connection->readAll();
        if (isHeard) return;            // and read all the same: behind what nobody reads his leaving would go unnoticed
        silence.start();
        if (!request) {
            head += more;
            const auto end = head.indexOf("\r\n\r\n");
            if (end < 0) return head.size() < LONGEST_HEAD ? void() : Answer({400});
            request = HttpRequest::ReadHead(head.left(end));
            if (!request || request->Length > LARGEST_FILE) return Answer({400});
            ComeFrom(request->GetSender(sender));
            more = head.mid(end + 4);
            const bool isInACrowd = server.CountTogether()[customer] > MOST_TOGETHER;
            longest = IsFile() ? LARGEST_FILE : isInACrowd ? LARGEST_IN_A_CROWD : LARGEST_QUESTION;
            if (request->Length <= longest) request->Body.reserve(request->Length);
        }
        // One that is too long is heard to its end all the same, or the client would not hear the answer.
        length += more.size();
        if (request->Length <= longest) request->Body += more;
        if (length < request->Length) return;
        if (request->Length > longest) return Answer({413});
        request->Body.truncate(request->Length);
        isHeard = isWaiting = true;
        silence.stop();
        since.start();
        server.AnswerNext();
    }

    bool IsFile() const {
        return request->Length > LARGEST_IN_A_CROWD && request->Path == "/api/backend/uploadFile" && server.api.IsLoggedIn(request->GetHeader("sessionid")) &&
               std::ranges::count(server.visitors, LARGEST_FILE, &Visitor::longest) < MOST_FILES;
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
        // He still listens. Of an encrypted answer the first signal comes at once, however much is on its way.
        connect(connection, &QSslSocket::bytesWritten, &silence, qOverload<>(&QTimer::start));
        connect(connection, &QSslSocket::encryptedBytesWritten, &silence, qOverload<>(&QTimer::start));
        connection->write("HTTP/1.1 " + QByteArray::number(answer.status) + (answer.status < 300 ? " OK" : " No") +
                          "\r\nContent-Type: application/json\r\nContent-Length: " + QByteArray::number(answer.json.size()) +
                          "\r\nConnection: close\r\n\r\n" + answer.json);
        connection->disconnectFromHost();
    }

    HttpServer& server;
    QSslSocket* const connection;
    QHostAddress sender;                // behind a proxy whom it asks for
    QString customer;
    QTimer silence;
    QElapsedTimer since;                // he has come, has asked, or has been answered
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
    setMaxPendingConnections(1);        // each is an open file, too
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
    connection->setReadBufferSize(BUFFER);
    connection->setSocketDescriptor(file);
    connection->setSocketOption(QSslSocket::SendBufferSizeSocketOption, BUFFER);    // a large one hides for long that a slow client listens
    if (certificate) {
        connection->setSslConfiguration(*certificate);
        connection->startServerEncryption();
    }
    addPendingConnection(connection);
}

void HttpServer::LetIn() {
    resumeAccepting();
    while (hasPendingConnections()) {
        // One at a time: those who come without end would keep all others from being heard.
        if (visitors.size() >= MostVisitors) return MakeRoom() ? void() : door.start(PAUSE);
        visitors.push_back(new Visitor(*this, static_cast<QSslSocket*>(nextPendingConnection())));
    }
}

QHash<QString, int> HttpServer::CountTogether() const {
    QHash<QString, int> together;
    for (auto* visitor : visitors) ++together[visitor->GetCustomer()];
    return together;
}

// Whose waiting weighs most, shared among all who came with him: a crowd wins nothing by being one, and nobody waits for ever.
// Questions wait with their visitors and go with them: whoever asks and hangs up leaves no queue behind.
void HttpServer::AnswerNext() {
    if (isAnswering) return;
    const auto together = CountTogether();
    Visitor* next = nullptr;
    for (qint64 most = -1; auto* visitor : visitors) {
        if (!visitor->IsWaiting()) continue;
        const qint64 weight = visitor->GetWaited() / together[visitor->GetCustomer()];
        if (weight > most) most = weight, next = visitor;
    }
    if (next) next->BeAnswered();
}

// Who is slow or one of a crowd has to go, of those who came with most others: who has kept his place longest without a question, or else who
// asked last.
bool HttpServer::MakeRoom() {
    const auto together = CountTogether();
    Visitor* leaving = nullptr;
    for (std::pair<int, qint64> most; auto* visitor : visitors) {
        const int his = together[visitor->GetCustomer()];
        if (!visitor->IsSlow() && !(visitor->IsKnown() && his > MOST_TOGETHER)) continue;
        const std::pair weight(his, visitor->IsWaiting() ? -visitor->GetWaited() : visitor->GetWaited());
        if (weight > most || !leaving) most = weight, leaving = visitor;
    }
    if (leaving) leaving->Leave();
    return leaving;
}
