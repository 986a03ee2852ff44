#pragma once
#include <QSslServer>

#include <functional>
#include <map>

// A web server on this computer, which this program trusts. What it answers with is given by path; the connection ends after it.
class HttpsServer : public QSslServer {
public:
    HttpsServer();

    QString AddressOf(const QString& path) const { return QString("https://localhost:%1/%2").arg(serverPort()).arg(path); }
    void Serve(const QString& path, const QByteArray& body) { answers[path] = Ok(body.size()) + body; }
    void ServeTorn(const QString& path, const QByteArray& body) { answers[path] = Ok(2 * body.size()) + body; }
    void ServeForEver(const QString& path, const QByteArray& start) { answers[endless = path] = "HTTP/1.1 200 OK\r\n\r\n" + start; }
    void Redirect(const QString& path, const QString& url) { answers[path] = "HTTP/1.1 302 Found\r\nLocation: " + url.toUtf8() + "\r\n\r\n"; }
    std::function<void()> OnRequest = [] {};            // before the answer

private:
    static QByteArray Ok(qint64 length) { return "HTTP/1.1 200 OK\r\nContent-Length: " + QByteArray::number(length) + "\r\n\r\n"; }
    void Answer(QTcpSocket& client);

    std::map<QString, QByteArray> answers;
    QString endless;
};
