/*
 * Puts requests straight to an Api object on a temporary folder and checks its answers, and at
 * times the files it leaves there. The fixture logs a coach in and gives him a tag; its Ask sends
 * his ticket along, while tests that need a stranger or a second coach call api.Ask themselves.
 * The clock, the disk and the limit on open files are changed to bring about what seldom happens.
 */
#include "Api.h"
#include "Clock.h"
#include "FullDisk.h"
#include "GameTest.h"
#include "JsonConverter.h"

#include <QTimeZone>

// What comes in over the network, without one.
class ApiTest : public GameTest {
protected:
    ApiTest() {
        // Goes past the fixture's own Ask, since there is no ticket yet. The next line needs the
        // one stored here.
        ticket = Read<LoginResult>(api.Ask("backend/login", {{"CustomId", QString(36, 'k')}}, {})).SessionTicket;
        Ask("backend/displayName", {{"DisplayName", "ABC1234"}});
    }
    Api::Answer Ask(const QString& path, const Api::Fields& fields = {}) { return api.Ask(path, fields, ticket); }
    template <class T> static T Read(const Api::Answer& answer) { return JsonConverter::FromJson<T>(answer.json); }
    PondleUser Me() { return Read<PondleUser>(Ask("users/me")); }

    // Must stand before api, which is given its path. Members go in reverse order, so api is gone
    // before the folder is removed.
    const QTemporaryDir folder;
    Api api{folder.path(), true};
    QString ticket;
};

TEST_F(ApiTest, WhatFindsNoRoomOnTheDiskHasNotHappened) {
    {
        // The disk is full as long as this object lives, hence the block. The failed game must
        // leave the energy at 10, and the next one brings it to 9.
        const FullDisk disk;
        EXPECT_EQ(Ask("game/play/ranked/play").status, 500);
    }
    EXPECT_EQ(Me().energy, 10);
    EXPECT_EQ(Ask("game/play/ranked/play").status, 200);
    EXPECT_EQ(Me().energy, 9);
}

TEST_F(ApiTest, AWorldThatCannotBeReadIsNotFoundedAnew) {
    rlimit files;
    getrlimit(RLIMIT_NOFILE, &files);
    // Only the soft limit goes to 0. The hard one is kept, as without it the old limit could not
    // be set again.
    const rlimit none{0, files.rlim_max};
    setrlimit(RLIMIT_NOFILE, &none);
    // Both answers are only kept here and compared once files can be opened again, so a failure is
    // reported under normal conditions.
    const int unwritten = Ask("game/play/ranked/play").status, unread = Ask("users/me").status;
    setrlimit(RLIMIT_NOFILE, &files);
    EXPECT_EQ(unwritten, 500);
    EXPECT_EQ(unread, 500);
    EXPECT_EQ(Me().gamerTag, "ABC1234");
}

TEST_F(ApiTest, FromOneAddressComeOnlySoManyNewCoachesADay) {
    // Each call brings a new key: the number goes on counting and is padded with blanks to 36
    // characters.
    auto comes = [&, key = 0](const char* address) mutable {
        return api.Ask("backend/login", {{"CustomId", QString("%1").arg(++key, 36)}}, {}, QHostAddress(address)).status == 200;
    };
    for (auto* address : {"192.0.2.1", "2001:db8:1:1::1"}) {
        for (int i = 0; i < 20; ++i) EXPECT_TRUE(comes(address));
        EXPECT_FALSE(comes(address));
    }
    // Asked while both addresses above are used up. The IPv4 address written as IPv6 counts as the
    // same, and so does an IPv6 address that shares the first three groups.
    const struct { const char* address; bool comes; } OTHERS[] = {{"192.0.2.2", true}, {"::ffff:192.0.2.1", false}, {"2001:db8:1:2::9", false}, {"2001:db8:2::1", true}, {"127.0.0.1", true}, {"::1", true}};
    for (auto& other : OTHERS) EXPECT_EQ(comes(other.address), other.comes) << other.address;
    EXPECT_EQ(api.Ask("backend/login", {{"CustomId", QString(36, 'k')}}, {}, QHostAddress("192.0.2.1")).status, 200) << "who is known comes always";
    // A second Api on the same folder knows the count, so it is kept on the disk.
    Api restarted(folder.path(), true);
    const auto answer = [&](const QString& key) { return restarted.Ask("backend/login", {{"CustomId", key}}, {}, QHostAddress("192.0.2.1")).status; };
    EXPECT_EQ(answer(QString(36, 'r')), 429) << "a restart opens no door";
    Clock::Advance(24 * 3'600'000);
    // Thirty bad keys are more than the twenty places of a day, yet a new coach still gets in
    // afterwards.
    for (int i = 0; i < 30; ++i) EXPECT_EQ(answer("no key"), 409) << "and nobody's place is lost by it";
    EXPECT_EQ(answer(QString(36, 'r')), 200);
}

TEST_F(ApiTest, ReportsLieInAFolderForEachTagAndFindRoomInPlaceOfOlderOnes) {
    const auto report = [&](const QString& ticket, const QString& text) {
        const auto answer = api.Ask("backend/uploadFile", {{"Text", text}}, ticket);
        return answer.status == 200 && Read<MpApiResponse>(answer).success;
    };
    // "none" tells a missing file from an empty one.
    const auto read = [&](const QString& path) {
        QFile file(folder.path() + "/coaches/" + path);
        return file.open(QFile::ReadOnly) ? file.readAll() : "none";
    };
    const auto logIn = [&] { return Read<LoginResult>(api.Ask("backend/login", {{"CustomId", QString(36, 'o')}}, {})); };
    EXPECT_TRUE(report(ticket, "My report"));
    EXPECT_FALSE(report(logIn().SessionTicket, "Whose?"));
    const auto other = logIn();
    EXPECT_TRUE(other.NewlyCreated) << "until he has a tag";
    api.Ask("backend/displayName", {{"DisplayName", "OTHER12"}}, other.SessionTicket);

    QFile mended(folder.path() + "/coaches/ABC1234/cloud_restore.qnd");         // as large as all reports may be
    // "My report" has 9 bytes, so the reports now fill 1 << 30 bytes exactly. One byte more is
    // refused, and so are the 15 bytes in place of 9, but "My second" has 9 again and fits.
    ASSERT_TRUE(mended.open(QFile::WriteOnly) && mended.resize((1 << 30) - 9));
    EXPECT_FALSE(report(other.SessionTicket, "x"));
    EXPECT_FALSE(report(ticket, "My report grows"));
    EXPECT_TRUE(report(ticket, "My second"));
    mended.remove();
    EXPECT_TRUE(report(other.SessionTicket, "His"));
    EXPECT_EQ(read("ABC1234/debug.qnd"), "My second");
    EXPECT_EQ(read("OTHER12/debug.qnd"), "His");
}

TEST_F(ApiTest, ACoachHasOneLineInTheNewslettersList) {
    EXPECT_EQ(api.Ask("newsletter", {{"email", "stranger@example.org"}}, {}).status, 401);
    for (const char* address : {"ann@example.org", "no address", "ann@example.com"}) Ask("newsletter", {{"email", address}});
    const QString other = Read<LoginResult>(api.Ask("backend/login", {{"CustomId", QString(36, 'o')}}, {})).SessionTicket;
    api.Ask("newsletter", {{"email", "ivo@example.org"}}, other);
    QFile list(folder.path() + "/newsletter.txt");
    ASSERT_TRUE(list.open(QFile::ReadOnly));
    const auto lines = list.readAll().split('\n');
    // Two coaches make three parts, as the last line break leaves an empty one. The bad address
    // changed nothing, and the later good one took the place of the first.
    ASSERT_EQ(lines.size(), 3);
    EXPECT_TRUE(lines[0].startsWith("ann@example.com ") && lines[1].startsWith("ivo@example.org ") && lines[2].isEmpty());
}

TEST_F(ApiTest, MoreThanSixteenGoalsCountAsSixteen) {
    Clock::Set(QDateTime({2031, 8, 18}, {12, 0}, QTimeZone::utc()).toMSecsSinceEpoch());
    // In this event each goal is a point.
    const QString club = Read<PondleUser>(Ask("game/play/ranked/play")).TeamAsJson;
    Ask("game/lineup", {{"team", club}});
    // 1 / 0.0625 is 16 and 1 / 0.01 is 100, while 1 / 1e-300 is far beyond an int, so it has to be
    // limited before it is converted.
    for (auto [sent, points] : {std::pair("0.0625", 16), std::pair("0.01", 16), std::pair("1e-300", 16)}) {
        const QString opponent = Read<PondleUser>(Ask("game/play/liveEvent/play")).gamerTag;
        EXPECT_EQ(Read<MpApiResponse>(Ask("game/play/liveEvent/played", {{"opponentTag", opponent}, {"d", sent}, {"v", "1"}})).Points, points) << sent;
    }
}
