/*
 * Plays the online server over plain HTTP on localhost. Once a request has arrived in full, Answer
 * picks the prepared JSON for its path, or a plain success, and spoils it if a fault is set for
 * that path.
 */
#include "CannedWorld.h"

#include <QTcpSocket>

CannedWorld::CannedWorld() {
    listen(QHostAddress::LocalHost);
    connect(this, &QTcpServer::newConnection, this, [this] {
        QTcpSocket* client = nextPendingConnection();
        connect(client, &QTcpSocket::readyRead, this, [this, client] { Answer(*client); });
        connect(client, &QTcpSocket::disconnected, client, &QObject::deleteLater);
    });
}

void CannedWorld::Answer(QTcpSocket& client) {
    // Peeks, so that a request in pieces stays in the buffer until the rest has come.
    const QByteArray request = client.peek(client.bytesAvailable());
    const qsizetype head = request.indexOf("\r\n\r\n"), length = request.toLower().indexOf("content-length: ");
    // 16 is the length of "content-length: "; what follows up to the line's end is the number.
    const qsizetype body = length < 0 ? 0 : request.mid(length + 16, request.indexOf('\r', length) - length - 16).toLongLong();
    if (head < 0 || request.size() < head + 4 + body) return;
    client.readAll();

    const QString path = QString(request.split(' ')[1]).section('?', 0, 0).section("api/", 1);
    const Fault fault = path == FaultyPath ? WhatIsWrong : Sound;
    // The connection stays open without an answer, so the client has to give up by itself.
    if (fault == Silence) return;
    const QByteArray sound = Answers.value(path, R"({"success":true})");
    // Content-Length is taken from the halved text, so Torn is whole as HTTP and broken as JSON.
    const QByteArray answer = fault == Null ? "null" : fault == Torn ? sound.left(sound.size() / 2) : sound;
    const QByteArray status = fault == Error ? "500 Oops" : fault == Crowded ? "429 Too Many" : "200 OK";
    client.write("HTTP/1.1 " + status + QByteArray("\r\nConnection: close\r\nContent-Length: ") +
                 QByteArray::number(answer.size()) + "\r\n\r\n" + answer);
    client.disconnectFromHost();
}
