/*
 * Takes a coach through the online screens, first with everything in order and then with one
 * request after the other going wrong. The first test leaves the address of the world alone, plays
 * until the energy is gone, closes the world and checks that a restarted program finds the same
 * standing. The others run on the canned world of FaultyWorldTest: they replace single answers, or
 * let Break send an action through the kinds of fault, and then repeat it with a sound world to
 * see that the screen still works.
 */
#include "OnlineScreensTest.h"

TEST_F(OnlineScreensTest, ACoachJoinsPlaysUntilHisEnergyIsGoneAndFindsEverythingAgain) {
    const auto club = FoundLeague()->ListTeams[0];
    GoOnline();
    SavePicture("OnlineFirstDay");
    EXPECT_EQ(TextOf("Elo"), "700");
    // Ten matches use up the energy of the first day, so the eleventh press has to leave him on
    // the dashboard with a message.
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
    // The number is shown with a separator: "1,020" would turn into 0 without removing the comma.
    EXPECT_GT(QString(elo).remove(',').toInt(), 700);
    EXPECT_EQ(club->ListPlayers[0]->SeasonGames, 0) << "nothing of these matches reaches his season";

    Tap("FriendlyGameButton");
    // One tag of five characters and his own in small letters: both must leave him on the practice
    // screen.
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
    GoBack(), GoBack(), Tap("next_game");         // where nothing is asked of the world that closes

    // World, session and program are ended, so rating and tag can only come back from what was
    // stored.
    OnlineWorld::Instance().Close();
    PlayfabService::Instance().EndSession();
    RestartProgram();
    GoOnline();
    EXPECT_EQ(TextOf("Elo"), elo);
    EXPECT_EQ(TextOf("Tag"), tag);
}

TEST_F(FaultyWorldTest, EveryFaultCostsOneMessageAndTheScreenWorks) {
    // The dashboard loads its data when it is entered, so leaving and returning repeats those
    // requests.
    const auto returnLater = [this] { Tap("next_game"), Tap("multiplayer"); };
    const auto practise = [this] { Tap("FriendlyGameButton"), Tap("Practice0"); };
    screens->DisplayScene("GameScene");
    Settle();
    Tap("Skip");
    // Set before the dashboard is opened, since opening it already tries to log in.
    world.FaultyPath = "backend/login", world.WhatIsWrong = CannedWorld::Error;
    ExpectWarning("no answer");
    Tap("multiplayer"), Toasts();
    // Break does not cover this fault, because it has a message of its own. The faulty path is
    // still the login.
    world.WhatIsWrong = CannedWorld::Crowded;
    ExpectWarning("no answer");
    Tap("JoinButton");
    EXPECT_EQ(Toasts(), QStringList(QuindrelComponent::GetString("mp_login_too_many")));
    // Joining takes two requests, and a fault in either must look the same to him. Each is tried
    // with four faults, so the button has to survive eight failures.
    for (auto* login : {"backend/login", "users/login"}) Break(login, "mp_account_creation_error", Tapping("JoinButton"));
    SavePicture("OnlineNoWayIn");
    Tap("SettingsButton");
    EXPECT_EQ(window->activeFocusItem(), Find("ServerAddressInput"));
    // Break has left the world sound, so this return to the dashboard gets him in.
    GoBack();
    ASSERT_EQ(CurrentName(), "MpDashboardScreen");
    SavePicture("OnlineAtTheTop");
    Tap("ProfileButton");
    SavePicture("OnlineOwnProfile");
    Tap("Close");

    // An empty message means that no toast may appear; a warning in the log is still expected.
    Break("users/me", "", returnLater);
    Break("game/lineup", "mp_save_lineup_error", Tapping("SaveTeamButton"));
    // The request to spoil, the message it costs, the action that sends it, and the screen this
    // action reaches when the answer is sound.
    const struct { const char *path, *message; std::function<void()> act; const char* screen; } REQUESTS[] = {
        {"game/play/ranked/play", "mp_play_game_error", Tapping("PlayRankedButton"), "GameScoreScreen"},
        {"game/play/ranked/played", "mp_play_game_error", Tapping("PlayRankedButton"), "GameScoreScreen"},
        {"game/play/unranked/RIVAL01", "mp_friendly_game_error", practise, "GameScoreScreen"},
        {"users/leaderboards", "mp_gamescore_loading_error", Tapping("LeaderboardsButton"), "MpPlayfabLeaderboardScreen"},
        {"users/leaderboards/world", "mp_gamescore_loading_error", Tapping("WorldBestButton"), "MpPlayfabLeaderboardScreen"}};
    for (auto& [path, message, act, screen] : REQUESTS) {
        Break(path, message, act);
        // The same action once more, now with a sound answer: the failures must not have blocked
        // the button. Going back puts the next round on the dashboard again.
        act();
        EXPECT_EQ(CurrentName(), screen);
        GoBack();
    }
}

// Whoever plays for himself, without rankings and other coaches.
TEST_F(FaultyWorldTest, AFriendsServerHasNewsANewsletterAndAnEarForFaults) {
    // Replaces the whole title data, so the ranks and the practice opponent of the fixture are
    // gone here.
    world.Answers["backend/titleData"] = R"({"newsletter":"true"})";
    world.Answers["backend/news"] = R"([{"Title":"Cake on Sunday","Body":"Bring a fork."}])";
    Open("More/WhatsNew");
    EXPECT_TRUE(Shows("Cake on Sunday"));
    PlayfabService::Instance().EndSession();
    Open("More/More");
    EXPECT_TRUE(Shows("NewsletterButton"));
    Open("More/Settings"), Tap("BugReportButton"), Tap("Report");
    EXPECT_TRUE(Toasts().join("").contains("Your report has arrived."));
}

TEST_F(FaultyWorldTest, WhoWasAmongTheBestOfAMonthGetsHisPrize) {
    screens->DisplayScene("GameScene");
    Settle();
    Tap("Skip"), Tap("LeaderboardsButton");
    SavePicture("RankingsAgreement");
    // The first failure is made by hand, because "Take part" is there for one press, whereas "Try
    // again" stays and can be repeated by Break.
    world.FaultyPath = "backend/leaderboard", world.WhatIsWrong = CannedWorld::Error;
    ExpectWarning("no answer");
    Tap("Take part");
    Break("backend/leaderboard", "", Tapping("Try again"));
    Tap("Try again");
    // The name is put together from the first two parts of the entry's AvatarUrl,
    // "Jamford:/:Preserves:/:" and so on.
    EXPECT_TRUE(Shows("Jamford Preserves"));
    SavePicture("RankingsPrize");

    const int before = season->ListTeams[0]->TrainingPoints;
    Break("backend/consumeItem", "leaderboards_get_reward_error", Tapping("ConsumeItemButton"));
    // Four failed attempts must not have paid out anything.
    EXPECT_EQ(season->ListTeams[0]->TrainingPoints, before);
    // Changed before the prize is taken, so that the next look at the inventory finds the legend
    // in its place. The 500 points below are those of the catalog.
    world.Answers["backend/inventory"] = R"([{"ItemInstanceId":"2","ItemId":"legend","ItemClass":"player"}])";
    Tap("ConsumeItemButton");
    EXPECT_EQ(season->ListTeams[0]->TrainingPoints, before + 500);

    world.Answers["backend/inventory"] = "[]";
    Tap("ConsumeItemButton");
    EXPECT_EQ(CurrentName(), "PlayerArrivalScreen");
    EXPECT_TRUE(std::ranges::any_of(season->ListTeams[0]->ListPlayers, [](auto& player) { return player->IsLegendary(); }));
    GoBack();
    EXPECT_FALSE(Shows("ConsumeItemButton"));
}

TEST_F(FaultyWorldTest, NoPrizeIsSoLargeThatHisPointsAreGone) {
    // The largest 32-bit number: added to his 40 points it would wrap around to -2147483609, so
    // the sum has to be limited.
    world.Answers["backend/catalog"] = R"([{"ItemId":"prize","ItemClass":"training","CustomData":"{\"points\":2147483647}"}])";
    season->ListTeams[0]->TrainingPoints = 40;
    GoOnline();
    Tap("ConsumeItemButton");
    EXPECT_GT(season->ListTeams[0]->TrainingPoints, 40);
}
