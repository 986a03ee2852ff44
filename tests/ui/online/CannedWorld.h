#pragma once
#include <QHash>
#include <QTcpServer>

// Other coaches whose every answer is known, and one of whose answers may go wrong.
class CannedWorld : public QTcpServer {
public:
    enum Fault : int { Sound, Silence, Error, Null, Torn, Crowded };

    CannedWorld();
    QString GetAddress() const { return QString("http://127.0.0.1:%1").arg(serverPort()); }

    QHash<QString, QByteArray> Answers;         // by path, without what is asked there
    QString FaultyPath;
    Fault WhatIsWrong = Sound;

private:
    void Answer(QTcpSocket& client);
};
