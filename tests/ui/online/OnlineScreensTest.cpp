#include "CannedWorld.h"
#include "GameSettings.h"
#include "JsonConverter.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"
#include "PondleService.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"
#include "ToastService.h"

class OnlineScreensTest : public ScreenTest {
protected:
    OnlineScreensTest() {
        QObject::connect(&ToastService::Instance(), &ToastService::shown, &listening,
                         [this] { toasts << ToastService::Instance().property("text").toString(); });
    }
    void GoOnline() {
        screens->DisplayScene("GameScene");
        Settle();
        if (Shows("Skip")) Tap("Skip");
        Tap("multiplayer");
        ASSERT_EQ(CurrentName(), "MpDashboardScreen");
    }
    std::function<void()> Tapping(const char* button) {
        return [this, button] { Tap(button); };
    }
    QString TextOf(const QString& name) { return Find(name)->property("text").toString(); }

    // What has been said since the last time.
    QStringList Toasts() {
        for (int i = 0; i < 12; ++i) Advance(500);
        return std::exchange(toasts, {});
    }

private:
    QObject listening;
    QStringList toasts;
};

TEST_F(OnlineScreensTest, ACoachJoinsPlaysUntilHisEnergyIsGoneAndFindsEverythingAgain) {
    const auto club = FoundLeague()->ListTeams[0];
    GoOnline();
    SavePicture("OnlineFirstDay");
    EXPECT_EQ(TextOf("Elo"), "700");
    for (int match = 0; match < 10; ++match) {
        Tap("PlayRankedButton");
        ASSERT_EQ(CurrentName(), "GameScoreScreen");
        Tap("ContinueButton");
    }
    Toasts();
    Tap("PlayRankedButton");
    EXPECT_EQ(CurrentName(), "MpDashboardScreen");
    EXPECT_EQ(Toasts(), QStringList(QuindrelComponent::GetString("mp_energy_error")));
    const QString elo = TextOf("Elo"), tag = TextOf("Tag");
    EXPECT_GT(elo.toInt(), 700);
    EXPECT_EQ(club->ListPlayers[0]->SeasonGames, 0) << "nothing of these matches reaches his season";

    Tap("FriendlyGameButton");
    for (const QString& wrong : {QString("ABC12"), tag.toLower()}) {
        Type("GamerTagInput", wrong), Tap("ValidateButton");
        EXPECT_EQ(CurrentName(), "MpPracticeScreen");
    }
    Tap("Practice3");
    ASSERT_EQ(CurrentName(), "GameScoreScreen");
    Tap("ContinueButton"), Tap("FriendlyGameButton");
    SavePicture("OnlineFriends");
    Tap("Friend0"), Tap("ContinueButton");

    Tap("LeaderboardsButton");
    SavePicture("OnlineRanking");
    Tap(Row("Ranking", 0));
    SavePicture("OnlineProfile");
    GoBack(), GoBack();

    OnlineWorld::Instance().Close();
    PlayfabService::Instance().EndSession();
    RestartProgram();
    GoOnline();
    EXPECT_EQ(TextOf("Elo"), elo);
    EXPECT_EQ(TextOf("Tag"), tag);
}

// A world whose answers are known.
class FaultyWorldTest : public OnlineScreensTest {
protected:
    FaultyWorldTest() {
        PondleUser user, rival;
        user.gamerTag = "TAG0001", user.Elo = 1402, user.energy = 10, user.leagueIndex = 4, user.divisionIndex = 1, user.Ranking = user.WorldwideRank = 1;
        user.isKing = user.HasTeam = true, user.PlayerLevel = 9, user.MpTotalGamesPlayed = 812, user.Wins = 655, user.Loses = 157;
        user.TeamCity = "London", user.TeamName = "Lamplighters", user.TeamColor = "#c8102e", user.TeamLogo = season->ListTeams[0]->Logo;
        rival.gamerTag = "RIVAL01", rival.TeamCity = "Jamford", rival.TeamName = "Preserves";
        const QByteArray players = JsonConverter::ToJson(std::vector{user, rival}).toUtf8();
        rival.TeamAsJson = JsonConverter::ToJson(season->ListTeams[3]);
        const QByteArray me = JsonConverter::ToJson(user).toUtf8(), opponent = JsonConverter::ToJson(rival).toUtf8();
        world.Answers = {{"backend/login", R"({"SessionTicket":"ticket"})"},
                         {"backend/titleData", R"({"mp_ranks":"[10,25]","mp_practice_bronze":"RIVAL01"})"},
                         {"backend/leaderboard", R"([{"DisplayName":"RIVAL01","AvatarUrl":"Jamford:/:Preserves:/:#8a3a8c:/:grapes","StatValue":870}])"},
                         {"backend/catalog", R"([{"ItemId":"prize","ItemClass":"training","CustomData":"{\"points\":500}"}])"},
                         {"backend/inventory", R"([{"ItemInstanceId":"1","ItemId":"prize","ItemClass":"training"}])"},
                         {"users/login", me},
                         {"users/me", me},
                         {"users/leaderboards", players},
                         {"users/leaderboards/world", players},
                         {"game/play/ranked/play", opponent},
                         {"game/play/unranked/RIVAL01", opponent}};
        OnlineWorld::Instance().SetAddress(world.GetAddress());
        OnlineWorld::Instance().AnswerTime = 1000;
    }
    ~FaultyWorldTest() override { OnlineWorld::Instance().AnswerTime = 20'000; }

    // Whatever goes wrong with a request costs one message at the most, and leaves the screen as it was.
    void Break(const QString& path, const QString& message, const std::function<void()>& act) {
        const struct { CannedWorld::Fault fault; QStringList warnings; } FAULTS[] = {{CannedWorld::Silence, {"no answer"}},
                                                                                     {CannedWorld::Error, {"no answer"}},
                                                                                     {CannedWorld::Null, {"Null result"}},
                                                                                     {CannedWorld::Torn, {"unreadable JSON", "Unreadable JSON"}}};
        const QString before = CurrentName();
        world.FaultyPath = path;
        for (auto& [fault, warnings] : FAULTS) {
            SCOPED_TRACE(qPrintable(path + " " + QString::number(fault)));
            world.WhatIsWrong = fault;
            Toasts();
            for (auto& warning : warnings) ExpectWarning(warning);
            act();
            EXPECT_EQ(Toasts(), message.isEmpty() ? QStringList() : QStringList(QuindrelComponent::GetString(message)));
            EXPECT_EQ(CurrentName(), before);
        }
        world.WhatIsWrong = CannedWorld::Sound;
    }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    CannedWorld world;
};

TEST_F(FaultyWorldTest, EveryFaultCostsOneMessageAndTheScreenWorks) {
    const auto returnLater = [this] { Tap("next_game"), Tap("multiplayer"); };
    const auto practise = [this] { Tap("FriendlyGameButton"), Tap("Practice0"); };
    screens->DisplayScene("GameScene");
    Settle();
    Tap("Skip");
    world.FaultyPath = "backend/login", world.WhatIsWrong = CannedWorld::Error;
    ExpectWarning("no answer");
    Tap("multiplayer");
    for (auto* login : {"backend/login", "users/login"}) Break(login, "mp_account_creation_error", Tapping("JoinButton"));
    Tap("JoinButton");
    ASSERT_EQ(CurrentName(), "MpDashboardScreen");
    SavePicture("OnlineAtTheTop");
    Tap("ProfileButton");
    SavePicture("OnlineOwnProfile");
    Tap("Close");

    Break("users/me", "", returnLater);
    Break("game/lineup", "mp_save_lineup_error", Tapping("SaveTeamButton"));
    const struct { const char *path, *message; std::function<void()> act; const char* screen; } REQUESTS[] = {
        {"game/play/ranked/play", "mp_play_game_error", Tapping("PlayRankedButton"), "GameScoreScreen"},
        {"game/play/ranked/played", "mp_play_game_error", Tapping("PlayRankedButton"), "GameScoreScreen"},
        {"game/play/unranked/RIVAL01", "mp_friendly_game_error", practise, "GameScoreScreen"},
        {"users/leaderboards", "mp_gamescore_loading_error", Tapping("LeaderboardsButton"), "MpPlayfabLeaderboardScreen"},
        {"users/leaderboards/world", "mp_gamescore_loading_error", Tapping("WorldBestButton"), "MpPlayfabLeaderboardScreen"}};
    for (auto& [path, message, act, screen] : REQUESTS) {
        Break(path, message, act);
        act();
        EXPECT_EQ(CurrentName(), screen);
        GoBack();
    }
}

TEST_F(FaultyWorldTest, WhoWasAmongTheBestOfAMonthGetsHisPrize) {
    screens->DisplayScene("GameScene");
    Settle();
    Tap("Skip"), Tap("LeaderboardsButton");
    SavePicture("RankingsAgreement");
    world.FaultyPath = "backend/leaderboard", world.WhatIsWrong = CannedWorld::Error;
    ExpectWarning("no answer");
    Tap("Take part");
    Break("backend/leaderboard", "", Tapping("Try again"));
    Tap("Try again");
    EXPECT_TRUE(Shows("Jamford Preserves"));
    SavePicture("RankingsPrize");

    const int before = season->ListTeams[0]->TrainingPoints;
    Break("backend/consumeItem", "leaderboards_get_reward_error", Tapping("ConsumeItemButton"));
    EXPECT_EQ(season->ListTeams[0]->TrainingPoints, before);
    Tap("ConsumeItemButton");
    EXPECT_EQ(season->ListTeams[0]->TrainingPoints, before + 500);
    EXPECT_FALSE(Shows("ConsumeItemButton"));
}
