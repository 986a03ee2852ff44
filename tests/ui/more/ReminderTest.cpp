/*
 * Checks that the daily bonus is announced on the desktop, and just once. The fixture starts a
 * private D-Bus daemon, points the program at it and registers Desktop there as the notification
 * service, which records the titles it gets. Desktop declares Q_OBJECT in a source file, hence the
 * moc include at the end.
 */
#include "Clock.h"
#include "GameSettings.h"
#include "NotificationHelper.h"
#include "ScreenTest.h"
#include "TimeUtils.h"

#include <QProcess>
#include <QTest>
#include <QtDBus/QDBusConnection>

// Shows notifications, as a desktop does.
class Desktop : public QObject {
    Q_OBJECT
    Q_CLASSINFO("D-Bus Interface", "org.freedesktop.Notifications")
public:
    QStringList Shown;
public slots:
    // Qt matches the call by its argument types, so they must stay as they are, unused ones too.
    // The returned id starts at 1, since 0 isn't a valid one.
    uint Notify(const QString& program, uint, const QString&, const QString& title, const QString&, const QStringList&, const QVariantMap&, int) {
        Shown << program + ": " + title;
        return uint(Shown.size());
    }
};

class ReminderTest : public ScreenTest {
protected:
    // The bus is this test's own. It ends with the test.
    void SetUp() override {
        // Without forking, the daemon stays this process's child and TearDown can kill it.
        bus.start("dbus-daemon", {"--session", "--nofork", "--print-address"});
        if (!bus.waitForReadyRead()) GTEST_SKIP() << "no D-Bus here";
        const QString address = QString(bus.readLine()).trimmed();
        // Must be set before the program first opens the session bus.
        qputenv("DBUS_SESSION_BUS_ADDRESS", address.toUtf8());
        auto connection = QDBusConnection::connectToBus(address, "desktop");
        ASSERT_TRUE(connection.registerObject("/org/freedesktop/Notifications", &desktop, QDBusConnection::ExportAllSlots));
        ASSERT_TRUE(connection.registerService("org.freedesktop.Notifications"));
    }
    void TearDown() override {
        QDBusConnection::disconnectFromBus("desktop");
        bus.kill();
        bus.waitForFinished();
    }

    QProcess bus;
    Desktop desktop;
};

TEST_F(ReminderTest, TheNextBonusIsAnnouncedOnce) {
    FoundLeague(); // the first day brings none
    screens->DisplayScene("GameScene");
    Settle();
    NotificationHelper::Remind();
    Clock::Advance(qint64(TimeUtils::DAY_MS));
    NotificationHelper::Remind();
    NotificationHelper::Remind();
    EXPECT_TRUE(QTest::qWaitFor([&] { return !desktop.Shown.isEmpty(); }));
    // Gives a wrongly repeated notification time to arrive.
    QTest::qWait(100);
    EXPECT_EQ(desktop.Shown, QStringList("ui_more_test: Your daily bonus is here"));
}

#include "ReminderTest.moc"
