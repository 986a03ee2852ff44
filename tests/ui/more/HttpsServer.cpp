/*
 * Runs a small HTTPS server on localhost and makes this program trust its certificate. The
 * constructor sets up key, trust and listening; Answer then looks up the requested path in the
 * prepared answers and closes the connection, except for the endless path.
 */
#include "HttpsServer.h"

#include <QFile>
#include <QFileInfo>
#include <QSslKey>

namespace {

// Made for these tests alone.
QByteArray KeyAndCertificate() {
    QFile file(QFileInfo(__FILE__).path() + "/localhost.pem");
    if (!file.open(QFile::ReadOnly)) qFatal("No %s", qPrintable(file.fileName()));
    return file.readAll();
}

}

HttpsServer::HttpsServer() {
    const QByteArray pem = KeyAndCertificate();
    const QSslCertificate certificate(pem);
    auto own = QSslConfiguration::defaultConfiguration();
    own.setPrivateKey(QSslKey(pem, QSsl::Ec));
    own.setLocalCertificate(certificate);
    setSslConfiguration(own);

    // Joins the default configuration, so connections that start from the default accept the
    // certificate.
    auto clients = QSslConfiguration::defaultConfiguration();
    clients.addCaCertificate(certificate);
    QSslConfiguration::setDefaultConfiguration(clients);

    connect(this, &QTcpServer::pendingConnectionAvailable, this, [this] {
        while (QTcpSocket* client = nextPendingConnection())
            connect(client, &QTcpSocket::readyRead, this, [this, client] { Answer(*client); });
    });
    listen(QHostAddress::LocalHost);
}

void HttpsServer::Answer(QTcpSocket& client) {
    // From "GET /names.json HTTP/1.1" this takes "/names.json" and drops the slash, which gives
    // the key used in answers.
    const QString path = QString(client.readAll()).section(' ', 1, 1).mid(1);
    OnRequest();
    const auto answer = answers.find(path);
    client.write(answer == answers.end() ? "HTTP/1.1 404 Not Found\r\n\r\n" : answer->second);
    if (path != endless) return client.disconnectFromHost();
    connect(&client, &QTcpSocket::bytesWritten, this, [&client] {
        // Sends the next 64 KiB when the last have gone, so the buffer doesn't grow. The queued
        // connection keeps write from calling itself through bytesWritten.
        if (client.bytesToWrite() == 0) client.write(QByteArray(64 << 10, ' '));
    }, Qt::QueuedConnection);
}
