#include "DataContainer.h"
#include "GameTest.h"
#include "IDataSaver.h"
#include "JsonConverter.h"
#include "MpMatch.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"
#include "PondleApi.h"
#include "PondleService.h"
#include "SoccerGame.h"
#include "SoccerGameScore.h"
#include "SoccerSeason.h"

#include <QCoreApplication>
#include <QProcess>
#include <QTcpServer>
#include <QTcpSocket>

#include <csignal>

namespace {

// The program that the game has started, as the system knows it.
int PidOfWorld() {
    QFile children(QString("/proc/self/task/%1/children").arg(getpid()));
    return children.open(QFile::ReadOnly) ? children.readAll().split(' ').first().toInt() : 0;
}

}

// The game's own calls to the real program that keeps the other coaches.
class OnlineTest : public GameTest {
protected:
    // Passes errors on, for which QCoro::waitFor would wait for ever.
    template <class T> static T Await(QCoro::Task<T> task) {
        std::exception_ptr error;
        const auto answer = QCoro::waitFor(Answered(std::move(task), error));
        if (error) std::rethrow_exception(error);
        return *answer;
    }

    template <class T> static QCoro::Task<std::optional<T>> Answered(QCoro::Task<T> task, std::exception_ptr& error) {
        try {
            co_return co_await task;
        } catch (...) {
            error = std::current_exception();
        }
        co_return std::nullopt;
    }

    static PlayfabService& Backend() { return PlayfabService::Instance(); }
    static void LogIn() {
        QCoro::waitFor(Backend().LogIn());
        ASSERT_TRUE(Backend().IsLoggedIn());
    }
    static PondleUser Me() { return *Await(PondleApi::GetUserAccount(Backend().GetSessionId())); }

    // As the login screen does.
    std::shared_ptr<SoccerTeam> Join() {
        const auto season = FoundLeague();
        const auto club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
        LogIn();
        PondleService::Instance().SaveUserAccount(Await(PondleApi::Login(Backend().GetSessionId(), Backend().GetGamerTag())));
        const QString strategies = JsonConverter::ToJson(club->GetStrategies());
        EXPECT_TRUE(Await(PondleApi::SaveTeam(Backend().GetSessionId(), JsonConverter::ToJson(club), strategies)).success);
        return club;
    }

    static bool PlayRanked(const std::shared_ptr<SoccerTeam>& club) {
        const auto opponent = Await(PondleApi::PlayRankedGame(Backend().GetSessionId()));
        const auto game = MpMatch::Prepare(club, MpMatch::ReadClub(opponent.TeamAsJson));
        const auto score = MpMatch::Play(*game);
        const auto answer = Await(PondleApi::OnRankedGamePlayed(Backend().GetSessionId(), opponent.gamerTag, score->FinalHomeTeamScore, score->FinalVisitorTeamScore));
        EXPECT_EQ(answer.Points > 0, game->HomeScore > game->VisitorScore);
        return game->HomeScore > game->VisitorScore;
    }
};

TEST_F(OnlineTest, ACoachJoinsPlaysUntilHisEnergyIsGoneAndFindsEverythingAgain) {
    const auto club = Join();
    int wins = 0;
    for (int match = 0; match < 10; ++match) wins += PlayRanked(club);
    const auto played = Me();
    EXPECT_EQ(played.energy, 0);
    EXPECT_EQ(played.Wins, wins);
    EXPECT_GE(wins, 5);
    EXPECT_GT(played.Elo, 700);
    EXPECT_THROW(Await(PondleApi::PlayRankedGame(Backend().GetSessionId())), std::exception);

    const QString tag = Backend().GetGamerTag();
    OnlineWorld::Instance().Close();
    Backend().EndSession();
    RestartProgram();
    LogIn();
    EXPECT_EQ(Backend().GetGamerTag(), tag);
    EXPECT_EQ(Me().Elo, played.Elo);
    EXPECT_EQ(Me().TeamName, club->Name);
}

TEST_F(OnlineTest, GoesOnWhenTheProgramIsKilledInTheMiddleOfAMatch) {
    const auto club = Join();
    const auto opponent = Await(PondleApi::PlayRankedGame(Backend().GetSessionId()));
    const int pid = PidOfWorld();
    ASSERT_GT(pid, 0);
    kill(pid, SIGKILL);
    while (PidOfWorld() == pid) QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents, 100);
    const auto answer = Await(PondleApi::OnRankedGamePlayed(Backend().GetSessionId(), opponent.gamerTag, 3, 1));
    EXPECT_GT(answer.Points, 0);
    EXPECT_EQ(Me().energy, 9);
}

// Two players, each with a folder of his own, on a server that somebody has started by hand.
TEST_F(OnlineTest, FriendsMeetByTheirTags) {
    const QTemporaryDir world, secondPlayer;
    QProcess server;
    server.start(QCoreApplication::applicationDirPath() + "/quindrel-server", {"--data", world.path()});
    ASSERT_TRUE(server.waitForReadyRead());
    const QString port = server.readLine().trimmed(), address = "http://127.0.0.1:" + port;
    EXPECT_EQ(QProcess::execute(server.program(), {"--data", secondPlayer.path(), "--port", port}), 1) << "one world a port";

    OnlineWorld::Instance().SetAddress(address);
    const auto first = Join();
    const QString tag = Backend().GetGamerTag();

    qputenv("XDG_DATA_HOME", secondPlayer.path().toUtf8());
    RestartProgram();
    OnlineWorld::Instance().SetAddress(address);
    Backend().EndSession();
    const auto second = Join();
    EXPECT_NE(Backend().GetGamerTag(), tag);

    const auto opponent = Await(PondleApi::PlayFriendlyGame(Backend().GetSessionId(), tag.toLower()));
    const auto club = MpMatch::ReadClub(opponent.TeamAsJson);
    ASSERT_TRUE(club);
    EXPECT_EQ(club->ListPlayers.size(), first->ListPlayers.size());
    const auto game = MpMatch::Prepare(second, club);
    MpMatch::Play(*game);
    EXPECT_NE(game->HomeScore, game->VisitorScore);
    EXPECT_EQ(second->ListPlayers[0]->SeasonGames, 0);
    PondleService::Instance().SaveFriendInHistory(opponent, tag);
    PondleService::Instance().SaveFriendInHistory(opponent, tag);
    EXPECT_EQ(PondleService::Instance().GetFriendsHistory().size(), 1);

    Await(Backend().AddFriend(tag));
    EXPECT_THROW(Await(Backend().AddFriend("NOBODY1")), std::exception);
    const auto friends = Await(Backend().GetFriends());
    ASSERT_EQ(friends.size(), 1);
    EXPECT_EQ(friends[0].TitleDisplayName, tag);
    Await(Backend().RemoveFriend(friends[0].FriendId));
    EXPECT_TRUE(Await(Backend().GetFriends()).empty());

    const auto ranking = Await(PondleApi::GetLeaderboardData(Backend().GetSessionId(), "elo"));
    EXPECT_EQ(std::ranges::count(ranking, tag, &PondleUser::gamerTag), 1);
    EXPECT_EQ(std::ranges::count(ranking, Backend().GetGamerTag(), &PondleUser::gamerTag), 1);

    // Here he is somebody else.
    OnlineWorld::Instance().SetAddress("");
    EXPECT_FALSE(Backend().IsLoggedIn());
    EXPECT_FALSE(PondleService::Instance().HasAccount());
    EXPECT_EQ(Backend().GetGamerTag(), "");
    server.kill();
    server.waitForFinished();
}

TEST_F(OnlineTest, AQuestionHasTwentyFieldsAndAFileAloneIsLong) {
    LogIn();
    auto& world = OnlineWorld::Instance();
    const QString ticket = Backend().GetSessionId();
    std::vector<std::pair<QString, QString>> form{{"sessionId", ticket}};
    QByteArray json = R"({"a":"\"\"\"\"")";
    while (form.size() < 20) form.emplace_back("a", "\"&="), json += R"(,"a":"\"")";
    EXPECT_NO_THROW(Await(world.PostForm("game/play/unranked/played", form)));
    EXPECT_NO_THROW(Await(world.PostJson("backend/news", ticket, json + '}')));
    form.emplace_back("a", "");
    EXPECT_THROW(Await(world.PostForm("game/play/unranked/played", form)), std::exception);
    EXPECT_THROW(Await(world.PostJson("backend/news", ticket, json + R"(,"a":""})")), std::exception);

    const QString report(2 << 20, 'x');
    EXPECT_NO_THROW(Await(Backend().UploadFile(report)));
    EXPECT_THROW(Await(world.PostForm("game/play/unranked/played", {{"sessionId", ticket}, {"a", report}})), std::exception);
    EXPECT_THROW(Await(world.PostJson("backend/uploadFile", "nobody", JsonConverter::ToJson(OrderedMap<QString, QString>{{"Text", report}}).toUtf8())), std::exception);
}

// Whatever a world answers, an error is the worst that comes of it.
TEST_F(OnlineTest, SurvivesNonsense) {
    QTcpServer fake;
    ASSERT_TRUE(fake.listen(QHostAddress::LocalHost));
    QByteArray answer;
    QObject::connect(&fake, &QTcpServer::newConnection, [&] {
        QTcpSocket* client = fake.nextPendingConnection();
        QObject::connect(client, &QTcpSocket::readyRead, client, [&, client] {
            // Who hangs up before the question is over cuts off his own answer.
            const QByteArray question = client->peek(client->bytesAvailable()).toLower();
            const auto end = question.indexOf("\r\n\r\n"), length = question.indexOf("content-length: ");
            const auto body = length < 0 ? 0 : question.mid(length + 16, 12).split('\r')[0].toInt();
            if (end < 0 || question.size() < end + 4 + body) return;
            client->write(answer);
            client->disconnectFromHost();
        });
    });
    OnlineWorld::Instance().SetAddress(QString("http://127.0.0.1:%1").arg(fake.serverPort()));
    const QByteArray ok = "HTTP/1.1 200 OK\r\nConnection: close\r\n\r\n";
    for (const QByteArray& nonsense : {QByteArray(), QByteArray("HTTP/1.1 500 No\r\nConnection: close\r\n\r\n{}"), ok, ok + "null", ok + "<html>", ok + R"({"Id":"x)",
                                       ok + R"({"Elo":"many"})", QByteArray("HTTP/1.1 302 Away\r\nLocation: http://127.0.0.1:1/\r\nConnection: close\r\n\r\n")}) {
        SCOPED_TRACE(nonsense.constData());
        answer = nonsense;
        EXPECT_THROW(Await(PondleApi::Login("ticket", "ABC1234")), std::exception);
        EXPECT_THROW(Await(PondleApi::GetWorldRankingLeaderboard("ticket")), std::exception);
        EXPECT_THROW(Await(Backend().LoadLeaderboard(0)), std::exception);
    }
    // With its length, as every world sends it: where an answer ends with its connection, either may pass for a fault.
    answer = "HTTP/1.1 200 OK\r\nContent-Length: 4\r\nConnection: close\r\n\r\nnull";
    EXPECT_FALSE(Await(PondleApi::GetUserAccount("ticket")));
}

TEST_F(OnlineTest, OnlyAddressesThatNobodyCanReadAlongAreSafe) {
    for (auto* safe : {"https://coaches.example", "https://coaches.example:8443/league", "http://127.0.0.1:8080", "http://localhost:1", "http://[::1]:1"})
        EXPECT_TRUE(OnlineWorld::IsSafe(safe)) << safe;
    for (auto* unsafe : {"http://coaches.example", "http://127.0.0.1.example", "ftp://127.0.0.1", "https://", "coaches.example", "https://me:secret@coaches.example"})
        EXPECT_FALSE(OnlineWorld::IsSafe(unsafe)) << unsafe;
}

TEST_F(OnlineTest, AnAddressIsTheSameHoweverItIsWritten) {
    auto& world = OnlineWorld::Instance();
    const struct { const char *written, *kept; } ADDRESSES[] = {{"HTTPS://Coaches.Example/", "https://coaches.example"},
                                                                {"https://coaches.example:443", "https://coaches.example"},
                                                                {"https://coaches.example:8443/League/", "https://coaches.example:8443/League"},
                                                                {"", ""}};
    for (auto& [written, kept] : ADDRESSES) {
        world.SetAddress(written);
        EXPECT_EQ(world.GetAddress(), kept);
    }
    // Kept before addresses were tidied: his account is filed under it.
    const QString old = "https://Coaches.Example/";
    DataContainer::Instance().DataSaver->Save("PREFS_WORLD", old, false);
    world.SetAddress("https://coaches.example");
    EXPECT_EQ(world.GetAddress(), old);
}

TEST_F(OnlineTest, AClubFromOutsideIsPlayedOnlyWhenItIsSound) {
    const auto season = FoundLeague();
    const auto reads = [&](const std::function<void(SoccerTeam&)>& change) {
        const auto club = DeepCopy(season->ListTeams[0]);
        change(*club);
        return MpMatch::ReadClub(JsonConverter::ToJson(club)) != nullptr;
    };
    EXPECT_TRUE(reads([](auto&) {}));
    EXPECT_FALSE(reads([](auto& club) { club.ListPlayers.resize(10); }));
    EXPECT_FALSE(reads([](auto& club) { club.ListPlayers[3] = nullptr; }));
    EXPECT_FALSE(reads([](auto& club) { club.ListPlayers[3] = club.ListPlayers[4]; }));
    EXPECT_FALSE(reads([](auto& club) { club.ListPlayers[3]->ShootingRating = 100; }));
    EXPECT_FALSE(reads([](auto& club) { club.ListPlayers[3]->PotentialBonus = 100; }));
    EXPECT_FALSE(reads([](auto& club) { club.ListPlayers[3]->CurrentLineupWing = SoccerPlayer::WingPosition(77); }));
    EXPECT_FALSE(reads([](auto& club) { club.Logo = "../../secret"; }));
    EXPECT_FALSE(reads([](auto& club) { club.Name = QString(300'000, 'x'); }));
    for (auto* nonsense : {"", "null", "{}", "[]", "{\"ListPlayers\":"}) EXPECT_FALSE(MpMatch::ReadClub(nonsense)) << nonsense;
}

TEST_F(OnlineTest, NamesWithoutEndAreCutAndClubsAreWhole) {
    PondleUser rival;
    rival.TeamCity = rival.TeamAsJson = QString(100'000, 'W');
    const auto read = OnlineWorld::Read<std::optional<std::vector<PondleUser>>>(SavedJson::Write(std::vector{rival}));
    EXPECT_LT(read->front().TeamCity.size(), 10'000);
    EXPECT_EQ(read->front().TeamAsJson, rival.TeamAsJson);
}
