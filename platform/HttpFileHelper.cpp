#include "HttpFileHelper.h"
#include "Logger.h"

#include <QCoro/QCoroNetworkReply>

#include <QCoreApplication>
#include <QDir>
#include <QNetworkAccessManager>
#include <QSaveFile>

// Closed with the program, not after it: encrypted connections that outlive it may end in a crash.
QNetworkAccessManager& HttpFileHelper::Network() {
    static QNetworkAccessManager* network = nullptr;
    if (!network) {
        network = new QNetworkAccessManager;
        qAddPostRoutine([] { delete std::exchange(network, nullptr); });
    }
    return *network;
}

QCoro::Task<QByteArray> HttpFileHelper::Download(QString url, qint64 largest) {
    if (!url.startsWith("http")) co_return QByteArray(); // Qt would read local files, too
    QNetworkRequest request{QUrl(url)};
    request.setTransferTimeout(30'000);
    // Later: when it is aborted, this function ends in the middle of the reply's own work.
    const std::unique_ptr<QNetworkReply, QScopedPointerDeleteLater> reply(Network().get(request));
    QObject::connect(reply.get(), &QNetworkReply::downloadProgress, reply.get(), [reply = reply.get(), largest](qint64 received) {
        if (received > largest) reply->abort();
    });
    co_await reply.get();

    if (reply->error() != QNetworkReply::NoError) {
        Logger::LogWarning(reply->errorString());
        co_return QByteArray();
    }
    co_return reply->readAll();
}

QCoro::Task<bool> HttpFileHelper::DownloadFileAtUrl(QString url, QString folder, QString fileName) {
    Logger::Log("Downloading file at " + url + " to " + folder + "/" + fileName);
    const QByteArray content = co_await Download(url);
    if (content.isNull()) co_return false;

    QDir().mkpath(folder);
    QSaveFile file(folder + "/" + fileName);
    const bool isWritten = file.open(QSaveFile::WriteOnly) && file.write(content) == content.size() && file.flush() && file.commit();
    if (!isWritten) Logger::LogWarning(file.errorString());
    co_return isWritten;
}
