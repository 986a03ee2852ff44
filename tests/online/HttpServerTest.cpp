#include "Api.h"
#include "GameTest.h"
#include "HttpServer.h"
#include "JsonConverter.h"
#include "PlayfabService.h"
#include "SaveManager.h"

#include <QCoreApplication>
#include <QSslSocket>
#include <QTimer>

namespace {

// Known to everybody, and good for nothing but this.
constexpr const char *CERTIFICATE = R"(-----BEGIN CERTIFICATE-----
MIIBdjCCARugAwIBAgIUUrF4REc4s71MWs3olztfNfdFmNYwCgYIKoZIzj0EAwIw
DzENMAsGA1UEAwwEdGVzdDAgFw0yNjEyMjUxMDQ4MzFaGA8yMTI2MTIwMTEwNDgz
MVowDzENMAsGA1UEAwwEdGVzdDBZMBMGByqGSM49AgEGCCqGSM49AwEHA0IABLTR
t02oyCGEBDZsrYwCC4NmTK/MfHUjwCQ6IMQl1y2JoZBWfwMISP1rBcRmKvWfcFzA
GlDxLkteHzpcgH89bZajUzBRMB0GA1UdDgQWBBRS888um58wQuXROaXwAXCSkKHe
vDAfBgNVHSMEGDAWgBRS888um58wQuXROaXwAXCSkKHevDAPBgNVHRMBAf8EBTAD
AQH/MAoGCCqGSM49BAMCA0kAMEYCIQCW7HLZBJb0s4K8R8HReMrncCXqfUmcftgx
8piUn6kEtAIhAMGq3mfhUANGFf6PIl5iiTt2TdxOhXmyiU0fFsabdGnD
-----END CERTIFICATE-----
)", *KEY = R"(-----BEGIN PRIVATE KEY-----
MIGHAgEAMBMGByqGSM49AgEGCCqGSM49AwEHBG0wawIBAQQgYs6lLMqTOqalnxMG
jjI9IPUmRRTPaIUJnB6hSIJRthqhRANCAAS00bdNqMghhAQ2bK2MAguDZkyvzHx1
I8AkOiDEJdctiaGQVn8DCEj9awXEZir1n3BcwBpQ8S5LXh86XIB/PW2W
-----END PRIVATE KEY-----
)";

}

class HttpServerTest : public GameTest {
protected:
    void Open(HttpServer& server) { ASSERT_TRUE(server.listen(QHostAddress::LocalHost)); }

    static void Connect(QSslSocket& client, const HttpServer& server, const QByteArray& question) {
        client.connectToHost(QHostAddress::LocalHost, server.serverPort());
        client.write(question);
    }
    static QByteArray Answer(QSslSocket& client) {
        QTimer aMinute;
        aMinute.setSingleShot(true);
        aMinute.start(60'000);
        while (client.state() != QSslSocket::UnconnectedState && aMinute.isActive()) QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        return client.readAll();
    }
    static QByteArray Ask(const HttpServer& server, const QByteArray& question) {
        QSslSocket client;
        Connect(client, server, question);
        return Answer(client);
    }
    QString Write(const char* name, const QByteArray& text) {
        QFile file(folder.filePath(name));
        EXPECT_TRUE(file.open(QFile::WriteOnly) && file.write(text) > 0);
        return file.fileName();
    }
    static int StatusOf(const QByteArray& answer) { return answer.mid(9, 3).toInt(); }

    const QTemporaryDir folder;
    Api api{folder.path(), true, 1};
    HttpServer server{api, std::nullopt};
};

// Behind a proxy that uses its connections again, what is left of one question would come before somebody else's.
TEST_F(HttpServerTest, AnswersOneQuestionForEachConnection) {
    Open(server);
    const QByteArray me = "GET /api/users/me HTTP/1.1\r\n\r\n", length = QByteArray::number((1 << 20) + 1);
    const struct { QByteArray question; int status; } QUESTIONS[] = {
        {me, 401},
        {me + me, 401},
        {"GET /api/users/me HTTP/1.1\r\nContent-Length: " + QByteArray::number(me.size()) + "\r\n\r\n" + me + me, 401},
        {"GET /api/users/me HTTP/1.1\r\nRange: bytes=0-,0-\r\n\r\n", 401},
        {"GET /secret HTTP/1.1\r\n\r\n", 404},
        {"PUT /api/users/me HTTP/1.1\r\n\r\n", 404},
        {"POST /api/backend/login HTTP/1.1\r\nContent-Length: " + length + "\r\n\r\n" + QByteArray((1 << 20) + 1, 'x'), 413},
        {"POST /api/backend/login HTTP/1.1\r\nTransfer-Encoding: chunked\r\n\r\n0\r\n\r\n", 400},
        {"POST /api/backend/login HTTP/1.1\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\nx", 400},
        {"POST /api/backend/login HTTP/1.1\r\nContent-Length: -1\r\n\r\n", 400},
        {"GET / HTTP/1.1\r\nEndless: " + QByteArray(10'000, 'x'), 400},
        {"\x16\x03\x01\r\n\r\n", 400}};
    for (auto& [question, status] : QUESTIONS) {
        SCOPED_TRACE(question.left(200).toStdString());
        const QByteArray answer = Ask(server, question);
        EXPECT_EQ(StatusOf(answer), status);
        EXPECT_EQ(answer.count("HTTP/1.1"), 1);
    }
}

// Behind a proxy on the same computer a stranger isn't one of its own, whatever he says of himself.
TEST_F(HttpServerTest, AProxyTellsWhoAsks) {
    Open(server);
    const struct { const char* lines; int status; } NEWCOMERS[] = {{"", 200},
                                                                   {"", 200},
                                                                   {"X-Forwarded-For: 127.0.0.1, 203.0.113.7\r\n", 200},
                                                                   {"X-Forwarded-For: 127.0.0.1, 203.0.113.7\r\n", 429},
                                                                   {"X-Forwarded-For: 127.0.0.1\r\nX-Forwarded-For: 203.0.113.8\r\n", 200},
                                                                   {"X-Forwarded-For: 203.0.113.9\r\nX-Forwarded-For: 127.0.0.1\r\n", 429},
                                                                   {"X-Forwarded-For: unknown\r\n", 429}};
    char key = 'a';
    for (auto& [lines, status] : NEWCOMERS) {
        const QByteArray form = "CustomId=" + QByteArray(36, key++);
        EXPECT_EQ(StatusOf(Ask(server, QByteArray("POST /api/backend/login HTTP/1.1\r\n") + lines + "Content-Length: 45\r\n\r\n" + form)), status) << lines;
    }
}

TEST_F(HttpServerTest, TheSlowMakeRoom) {
    server.MostVisitors = 3;
    server.Silence = 600'000;
    Open(server);
    std::array<QSslSocket, 5> slow;
    for (auto& client : slow) Connect(client, server, "G");
    EXPECT_EQ(StatusOf(Ask(server, "GET /api/users/me HTTP/1.1\r\n\r\n")), 401);
    EXPECT_EQ(std::ranges::count(slow, QSslSocket::ConnectedState, &QSslSocket::state), 2) << "no more than have to";
}

// What they asked for would be done all the same, one after the other, before anybody else is heard.
TEST_F(HttpServerTest, WhoAsksAndHangsUpLeavesNoQueue) {
    constexpr int GONE = 40;
    Open(server);
    for (int i = 0; i < GONE; ++i) {
        QSslSocket client;
        Connect(client, server, "POST /api/backend/login HTTP/1.1\r\nContent-Length: 45\r\n\r\nCustomId=" + QByteArray(36, char('A' + i)));
        ASSERT_TRUE(client.waitForBytesWritten());
    }
    EXPECT_EQ(StatusOf(Ask(server, "GET /api/users/me HTTP/1.1\r\n\r\n")), 401);
    EXPECT_LT(SaveManager::ListFiles("Save").filter("COACH_").size(), GONE / 2);
}

TEST_F(HttpServerTest, ACrowdFromOneAddressLeavesRoomForOthers) {
    server.MostVisitors = 60;
    Open(server);
    const auto ask = [](const char* sender) { return QByteArray("GET /api/users/me HTTP/1.1\r\nX-Forwarded-For: ") + sender + "\r\n"; };
    std::array<QSslSocket, 60> crowd;
    for (auto& client : crowd) {
        Connect(client, server, ask("203.0.113.7") + "Content-Length: 1\r\n\r\n");
        ASSERT_TRUE(client.waitForBytesWritten());
    }
    for (auto* sender : {"203.0.113.8", "203.0.113.7"}) EXPECT_EQ(StatusOf(Ask(server, ask(sender) + "\r\n")), 401) << sender;
}

// Encrypted, an answer is written at once, and on its way for long.
TEST_F(HttpServerTest, WhoListensSlowlyHearsAll) {
    constexpr int LENGTH = 10 << 20, AT_ONCE = 400 << 10;
    const QString ticket = JsonConverter::FromJson<LoginResult>(api.Ask("backend/login", {{"CustomId", QString(36, 'k')}}, {}).json).SessionTicket;
    Write("news.json", QByteArray(LENGTH, ' '));
    HttpServer secure(api, HttpServer::ReadCertificate(Write("chain.pem", CERTIFICATE), Write("key.pem", KEY)));
    secure.Silence = 700;
    Open(secure);
    QSslSocket client;
    client.setPeerVerifyMode(QSslSocket::VerifyNone);
    client.setReadBufferSize(AT_ONCE);
    client.connectToHostEncrypted("127.0.0.1", secure.serverPort());
    client.write("GET /api/backend/news HTTP/1.1\r\nsessionId: " + ticket.toLatin1() + "\r\n\r\n");
    qint64 heard = 0;
    QTimer pace;
    pace.callOnTimeout([&] { heard += client.read(AT_ONCE).size(); });
    pace.start(70);
    heard += Answer(client).size();
    EXPECT_GT(heard, LENGTH);
}

TEST_F(HttpServerTest, NobodyReadsAlong) {
    const QString chain = Write("chain.pem", CERTIFICATE), key = Write("key.pem", KEY);
    EXPECT_FALSE(HttpServer::ReadCertificate(chain, chain) || HttpServer::ReadCertificate(key, key));
    const auto certificate = HttpServer::ReadCertificate(chain, key);
    ASSERT_TRUE(certificate);
    HttpServer secure(api, certificate);
    Open(secure);
    QSslSocket client;
    client.setPeerVerifyMode(QSslSocket::VerifyNone);
    client.connectToHostEncrypted("127.0.0.1", secure.serverPort());
    client.write("GET /api/users/me HTTP/1.1\r\n\r\n");
    EXPECT_EQ(StatusOf(Answer(client)), 401);
    EXPECT_EQ(Ask(secure, "GET /api/users/me HTTP/1.1\r\n\r\n").count("HTTP"), 0);
}
