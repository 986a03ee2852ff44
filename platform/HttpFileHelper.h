#pragma once
#include <QCoro/QCoroTask>

#include <QByteArray>
#include <QString>

class QNetworkAccessManager;

namespace HttpFileHelper {

QNetworkAccessManager& Network();

// What lies at an address; none when it cannot be had, or is larger than it may be (any picture or save is smaller than that).
QCoro::Task<QByteArray> Download(QString url, qint64 largest = 64 << 20);

// True when the whole file has arrived. Nothing is left behind of one that has not.
QCoro::Task<bool> DownloadFileAtUrl(QString url, QString folder, QString fileName);

}
