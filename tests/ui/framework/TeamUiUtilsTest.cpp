/*
 * Checks how pictures from the network become local avatar files, which requests yield none, and
 * that each sport has a ground and a stadium picture of its own. The pictures come from a small
 * HTTP server on the loopback address that lives in the test's own thread, so it can answer only
 * while QCoro::waitFor runs the event loop. Avatars are stored per player, which is why the
 * fixture clears the cache for the one id it uses before each test.
 */
#include "Art.h"
#include "DataContainer.h"
#include "GameTest.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"

#include <QBuffer>
#include <QFile>
#include <QImage>
#include <QTcpServer>
#include <QTcpSocket>
#include <QUrl>

// A server that has one picture, and answers anything else with an error.
class PictureServer {
public:
    explicit PictureServer(const QSize& size) {
        QImage picture(size, QImage::Format_RGB32);
        picture.fill(Qt::red);
        // One blue pixel in the corner of a red picture tells later which part was kept: a square
        // cut from the middle would begin with red.
        picture.setPixelColor(0, 0, Qt::blue);
        QBuffer buffer(&bytes);
        picture.save(&buffer, "PNG");
        // No port is given, so the system picks a free one and Address reads it back.
        server.listen(QHostAddress::LocalHost);
        QObject::connect(&server, &QTcpServer::newConnection, [this] {
            QTcpSocket* client = server.nextPendingConnection();
            QObject::connect(client, &QTcpSocket::readyRead, client, [this, client] {
                const bool isKnown = client->readAll().startsWith("GET /logo.png");
                // There is no Content-Length, so the end of the connection marks the end of the
                // picture. disconnectFromHost first sends what is still waiting to be written.
                client->write(isKnown ? "HTTP/1.0 200 OK\r\n\r\n" + bytes : "HTTP/1.0 404 Not Found\r\n\r\n");
                client->disconnectFromHost();
            });
        });
    }
    QString Address(const QString& file) const { return QString("http://127.0.0.1:%1/%2").arg(server.serverPort()).arg(file); }

private:
    QByteArray bytes;
    QTcpServer server;
};

class TeamUiUtilsTest : public GameTest {
protected:
    TeamUiUtilsTest() { TeamUiUtils::ClearAvatarCache("player-1"); }
};

TEST_F(TeamUiUtilsTest, KeepsTheTopLeftSquareOfAPicture) {
    for (const QSize& size : {QSize(300, 200), QSize(200, 300)}) {
        const PictureServer server(size);
        const QString address = QCoro::waitFor(TeamUiUtils::GetCustomAvatar(server.Address("logo.png"), "player-1"));
        const QImage kept(QUrl(address).toLocalFile());
        EXPECT_EQ(kept.size(), QSize(200, 200));
        EXPECT_EQ(kept.pixelColor(0, 0), QColor(Qt::blue));
        // Both sizes are stored for the same player, so the first file must be gone before the
        // second is asked for.
        TeamUiUtils::ClearAvatarCache("player-1");
    }
}

TEST_F(TeamUiUtilsTest, HasNoPictureWhereNoneCanBe) {
    const PictureServer server({10, 10});
    EXPECT_EQ(QCoro::waitFor(TeamUiUtils::TryToDownloadCustomLogo(server.Address("nothing.png"))), QString());
    EXPECT_EQ(QCoro::waitFor(TeamUiUtils::TryToDownloadCustomLogo("file:///etc/passwd")), QString());
    // This picture exists on the server. It is the player id, which as a path would climb out of
    // its folder, that has to be refused.
    EXPECT_EQ(QCoro::waitFor(TeamUiUtils::GetCustomAvatar(server.Address("logo.png"), "../../escaped")), QString());
}

TEST_F(TeamUiUtilsTest, EverySportHasAGroundOfItsOwn) {
    QStringList grounds, stadiums;
    for (const GameType type : Sport::All()) {
        DataContainer::Instance().Type = type;
        grounds << Sport::Current().Tables().Ground();
        stadiums << QUrl(TeamUiUtils::GetStadium(3, "#1f5fb0")).path().mid(1);
        EXPECT_TRUE(QFile::exists(":/kit/" + grounds.back() + ".qml")) << qPrintable(grounds.back());
        EXPECT_TRUE(Art::Knows(stadiums.back())) << qPrintable(stadiums.back());
    }
    // removeDuplicates returns how many entries it took out, so 0 means that no two sports share
    // one.
    EXPECT_EQ(grounds.removeDuplicates(), 0);
    EXPECT_EQ(stadiums.removeDuplicates(), 0);
}
