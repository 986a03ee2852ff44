/*
 * Plays the tournament, the tower, a live event, energy and friendships through the screens,
 * against a quindrel-server process whose date follows the program's own clock. The fixture starts
 * that process on a temporary folder; to let days pass, MoveOn ends it, moves the clock and starts
 * it again on the same folder and port, so that the program's address stays good and the stored
 * matches are still there. Screens may stay open across such a jump and then meet a world that has
 * moved on. The last test needs no such process: it uses the canned answers of FaultyWorldTest, to
 * get names and standings that play would hardly produce.
 */
#include "Clock.h"
#include "OnlineScreensTest.h"
#include "SoccerDataContainer.h"
#include "SoccerPlayer.h"

#include <QProcess>
#include <QTimeZone>

// A world started by hand, in which the day is the test's.
class CompetitionScreensTest : public OnlineScreensTest {
protected:
    // In milliseconds, as the clock counts: DAY is 86'400'000.
    static constexpr qint64 HOUR = 3'600'000, DAY = 24 * HOUR;

    // The order matters: the clock is set before the world starts, because the server gets its
    // date from it, and the address is given last, because the port is known only once the server
    // has named it.
    CompetitionScreensTest() {
        // A club that wins
        for (auto& player : season->ListTeams[0]->ListPlayers)
            for (int* rating : {&player->ShootingRating, &player->PassingRating, &player->TechnicityRating, &player->DefenseRating, &player->GoalkeeperRating}) *rating = 95;
        Clock::Set(QDateTime({2031, 8, 11}, {1, 0}, QTimeZone::utc()).toMSecsSinceEpoch());      // a Monday
        StartWorld();
        OnlineWorld::Instance().SetAddress("http://127.0.0.1:" + port);
    }
    ~CompetitionScreensTest() override { StopWorld(); }

    // The server is told the date only when it starts, so it has to be stopped and started around
    // the jump. A time of 0 just starts it afresh at the program's present time.
    void MoveOn(qint64 time) {
        StopWorld();
        Clock::Advance(time);
        StartWorld();
    }

    // The assertion leaves only this helper when no match came about: the button is then not
    // looked for on the wrong screen, but the calling test goes on with its failure noted.
    void Play(const char* button = "PlayButton") {
        Tap(button);
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        Tap("ContinueButton");
    }

    // Founded before the constructor's body runs, which raises the ratings of its first club.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();

private:
    // The first start asks for port 0, which leaves the choice to the system, and the server's
    // first line of output names the port it got. Later starts ask for that same number again. The
    // date is UTC and cut to the minute, so the world may lag behind the program by up to 59
    // seconds.
    void StartWorld() {
        const QString date = QDateTime::fromMSecsSinceEpoch(Clock::NowMs(), QTimeZone::utc()).toString("yyyy-MM-ddTHH:mm");
        server.start(QCoreApplication::applicationDirPath() + "/quindrel-server", {"--data", folder.path(), "--port", port, "--seed", "7", "--date", date});
        ASSERT_TRUE(server.waitForReadyRead());
        port = server.readLine().trimmed();
    }
    // Waiting for the end matters, since the next start needs the same port and folder, which a
    // dying process could still hold.
    void StopWorld() {
        server.kill();
        server.waitForFinished();
    }

    // Declared before the process, and therefore removed after it.
    const QTemporaryDir folder;
    QProcess server;
    QString port = "0";
};

TEST_F(CompetitionScreensTest, AWeekOfTheTournamentEndsWithAPlaceAndAPrize) {
    GoOnline();
    Tap("TournamentButton");
    ASSERT_EQ(CurrentName(), "MpTournamentScreen");
    Tap("FranchiseButton"), Tap("StartButton");
    const QString first = TextOf("FranchiseName");
    // One step back and one forward must end at the franchise he started from.
    Tap("PreviousButton"), Tap("NextButton");
    EXPECT_EQ(TextOf("FranchiseName"), first);
    Tap("StartButton");
    ASSERT_EQ(CurrentName(), "MpTournamentScreen");
    EXPECT_TRUE(Shows(first));

    // Eight times two matches, six hours apart: 16 matches in 42 hours, after which one more has
    // to fail for want of energy. The first pair needs no wait.
    for (int half = 0; half < 8; ++half) {
        if (half > 0) MoveOn(6 * HOUR);
        Play(), Play();
    }
    SavePicture("TournamentPlayed");
    // The first call takes away older messages, so that the comparison below sees just the one
    // this press causes.
    Toasts(), Tap("PlayButton");
    EXPECT_EQ(Toasts(), QStringList(QuindrelComponent::GetString("mp_energy_error")));
    Tap("LeaderboardButton");
    EXPECT_TRUE(Shows("Tournament"));
    SavePicture("TournamentRanking");
    GoBack();
    // With points won for his franchise he may no longer leave it; the long-names test below shows
    // the case where he may.
    Tap("FranchiseButton"), Toasts(), Tap("LeaveButton");
    EXPECT_EQ(Toasts(), QStringList(QuindrelComponent::GetString("mp_franchise_leave_too_much_points")));

    // The week passes while the franchise screen is open, so the way back is where the program
    // learns that the tournament is over.
    MoveOn(7 * DAY), GoBack();
    ASSERT_EQ(CurrentName(), "MpDashboardScreen") << "he has not entered the next one";
    SavePicture("TournamentEnd");
    Tap("Close");

    // Ending the session as well as restarting makes him log in anew: the prize must come from the
    // world and not from memory.
    PlayfabService::Instance().EndSession();
    RestartProgram();
    GoOnline();
    EXPECT_FALSE(Shows("Close")) << "he is told once";
    // Taken from the container, because the fixture's season was fetched before the restart.
    const auto& club = *SoccerDataContainer::Instance().GetSeason()->ListTeams[0];
    const int before = club.TrainingPoints;
    EXPECT_TRUE(TextOf("RewardReason").startsWith("The Hopeless Cup: "));
    Tap("ConsumeItemButton");
    EXPECT_GE(club.TrainingPoints, before + 100);
    EXPECT_FALSE(Shows("ConsumeItemButton"));
}

TEST_F(CompetitionScreensTest, ClimbsTenLevelsOfTheTowerAndDecides) {
    GoOnline();
    Tap("TowerButton"), Tap("LeaderboardButton");
    SavePicture("TowerRanking");
    GoBack();
    for (int match = 0; !Shows("Decision2"); ++match) {
        // A day passes before the 5th, 10th and 15th match and so on, so that energy never stops
        // the climb. How many matches it takes is open, since the loop ends when the choice
        // appears.
        if (match % 5 == 4) MoveOn(DAY);
        Tap("PlayButton");
        if (Shows("Close")) Tap("Close");
    }
    SavePicture("TowerChoice");
    Tap("Decision2");
    SavePicture("TowerBonus");
    Tap("Close");
    EXPECT_TRUE(Shows("11th level"));
}

TEST_F(CompetitionScreensTest, EnergySaysWhenItComesBack) {
    // Starting the world again without a jump brings its date up to the program's clock, which has
    // run on while he went online.
    GoOnline(), MoveOn(0);
    const qint64 now = Clock::NowMs();
    Play("PlayRankedButton");
    Clock::Set(now);                    // whoever waits for an answer makes time pass, here and not in the world
    Settle();
    // One match was played, so 9 of the 10 units are left.
    EXPECT_TRUE(TextOf("Energy").startsWith("Energy for 9 more, the next in ")) << qPrintable(TextOf("Energy"));
    MoveOn(DAY);                        // half an hour would do, if no time had passed while he waited
    Advance(2000), Settle();
    EXPECT_EQ(TextOf("Energy"), "Energy for 10 more");
}

TEST_F(CompetitionScreensTest, AnEventIsClosedWhenItIsOver) {
    GoOnline();
    const QString name = TextOf("LiveEventButton");
    Tap("LiveEventButton");
    ASSERT_EQ(CurrentName(), "MpLiveEventScreen");
    Play();
    Tap("HelpButton"), GoBack();
    // The event's screen stays open while the event ends. Pressing play there is refused and takes
    // him to the dashboard, which already offers the next event under another name.
    MoveOn(3 * DAY), Toasts();
    Tap("PlayButton");
    EXPECT_EQ(Toasts(), QStringList(QuindrelComponent::GetString("mp_live_closed")));
    ASSERT_EQ(CurrentName(), "MpDashboardScreen");
    EXPECT_NE(TextOf("LiveEventButton"), name);
}

TEST_F(CompetitionScreensTest, AFriendIsAtHandUntilHeIsRemoved) {
    GoOnline();
    Tap("HistoryButton");
    EXPECT_TRUE(Shows("King of the coaches"));
    GoBack(), Tap("FriendsButton");
    SavePicture("FriendsNone");
    // The tag of a practice opponent serves as a friend, because the world is sure to know it.
    const QString tag = PlayfabService::Instance().GetTitleDataValue("mp_practice_gold");
    Toasts(), Type("FriendTagInput", "NOBODY1");
    ExpectWarning("addFriend is refused");
    Tap("AddButton");
    EXPECT_EQ(Toasts(), QStringList(QuindrelComponent::GetString("mp_friends_add_error")));
    Type("FriendTagInput", tag), Tap("AddButton");
    // Finds the row anew at each call, since its text changes from the tag to the club's name once
    // the profile has been seen.
    const auto name = [&] { return Row("Friends", 0)->property("text").toString(); };
    EXPECT_EQ(name(), tag);
    Tap("MenuButton", Row("Friends", 0)), Tap("See the profile"), Tap("Close");
    EXPECT_NE(name(), tag) << "his club is known now";
    Tap(Row("Friends", 0));
    ASSERT_EQ(CurrentName(), "GameScoreScreen") << "the dashboard plays whom he picks";
    Tap("ContinueButton"), Tap("FriendsButton");
    Tap("MenuButton", Row("Friends", 0)), Tap("Remove from my friends");
    EXPECT_TRUE(Shows("No friends here yet"));
}

// With the longest names, and at the top of everything.
TEST_F(FaultyWorldTest, LongNamesHaveRoom) {
    const QString city = "Llanfairpwllgwyngyll upon Sea", name = "Wandering Haymakers";
    PondleUser user;
    user.gamerTag = "TAG0001", user.HasTeam = user.isRegisteredForTournament = user.hasTowerChoiceToMake = true;
    user.TeamCity = city, user.TeamName = name, user.franchiseId = 3, user.tournamentPoints = 25, user.Elo = 1402, user.leagueIndex = 4;
    user.Rank = 1, user.Score = 188;
    const QByteArray me = JsonConverter::ToJson(user).toUtf8();
    // About 55 and a half hours ahead, so that the countdowns have days, hours and minutes to
    // show.
    const qint64 end = Clock::NowMs() + 200'000'000;
    MpTournament tournament;
    tournament.title = "The Tournament of the Thirty Lanterns", tournament.modifiers = "6", tournament.isEnabled = true, tournament.endDate = end;
    tournament.franchisePoints.resize(5);
    const MpTower tower{.IsEnabled = true, .EndTowerModeTs = end, .CurrentLevel = {.TeamCity = city, .TeamName = name, .TeamColor = "#c22f1d", .TeamLogo = "bull"}};
    world.Answers["users/me"] = world.Answers["users/login"] = me;
    world.Answers["users/leaderboards"] = "[" + me + "]";
    world.Answers["tournament/active"] = JsonConverter::ToJson(tournament).toUtf8();
    world.Answers["game/tower"] = JsonConverter::ToJson(tower).toUtf8();
    world.Answers["history"] = JsonConverter::ToJson(std::vector<MpHistoryEntry>{{user, 1, tournament.title, end}}).toUtf8();
    world.Answers["backend/friends"] = R"([{"FriendId":"TAG0002","TitleDisplayName":"TAG0002"}])";

    GoOnline();
    // The tournament comes last and is not left, because the franchise button is tapped there
    // next.
    for (auto* door : {"TowerButton", "HistoryButton", "FriendsButton", "TournamentButton"}) {
        Tap(door);
        SavePicture(QString("Long") + door);
        if (door != QString("TournamentButton")) GoBack();
    }
    Tap("FranchiseButton"), Tap("LeaveButton");
    SavePicture("FranchiseLeave");
    Tap("Leave");
    EXPECT_EQ(CurrentName(), "MpTournamentScreen");

    // Break compares the screen before and after, so it has to begin on the dashboard, where its
    // actions also end.
    GoBack();
    // The dashboard asks for the tournament when it is entered, so the action is to leave it and
    // come back.
    Break("tournament/active", "tournament_load_error", [this] { Tap("next_game"), Tap("multiplayer"); });
    Break("history", "mp_rankings_error", Tapping("HistoryButton"));
    Break("backend/friends", "mp_friends_loading_error", Tapping("FriendsButton"));
}
