#pragma once
#include <QSslConfiguration>
#include <QTcpServer>
#include <QThreadPool>
#include <QTimer>

#include <optional>

class Api;

// The world's door: one question for each connection, and its answer. Who is slow to ask, or to listen, keeps a place and no thread; while all places are
// taken he makes room, and so does a crowd from one address. It gets no more turns than anybody else.
class HttpServer : public QTcpServer {
public:
    HttpServer(Api& api, const std::optional<QSslConfiguration>& certificate);      // without one everybody on the way can read along
    static std::optional<QSslConfiguration> ReadCertificate(const QString& chainFile, const QString& keyFile);     // none: they can't be used

    std::size_t MostVisitors;           // at a time: half as many as files may be open, or fewer
    int Silence = 5000;                 // ms, after which somebody is gone

private:
    class Visitor;
    void incomingConnection(qintptr file) override;
    void LetIn();
    bool MakeRoom();
    void AnswerNext();
    QHash<QString, int> CountTogether() const;      // how many came from each customer's addresses

    Api& api;
    const std::optional<QSslConfiguration> certificate;
    std::vector<Visitor*> visitors;     // who came first is first
    QTimer door;                        // opens again
    QThreadPool answering;
    bool isAnswering = false;           // one question at a time
};
