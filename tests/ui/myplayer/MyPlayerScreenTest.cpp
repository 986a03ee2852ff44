/*
 * Plays the career of a single player through the screens, from his creation to his retirement and
 * his child. The first test goes through two seasons by tapping; others start the career through
 * the engine and simulate the matches, to reach the season's end quickly. The helpers look up
 * season, club and player anew at each call, because restarts and transfers change what they stand
 * for. PlayUntil drives the game step by step until a condition holds. The last test repeats the
 * main screens in basketball.
 */
#include "DataContainer.h"
#include "GameSaves.h"
#include "IAnalyticsSender.h"
#include "MyPlayerEngine.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "Sport.h"
#include "TeamData.h"
#include "VoEngine.h"

// One player's career, by tapping.
class MyPlayerScreenTest : public ScreenTest {
protected:
    SoccerSeason& Season() { return *SoccerDataContainer::Instance().GetSeason(); }
    // Needs a started career: the pointer is followed without a check.
    MyFranchisePlayer& Star() { return *MyPlayerEngine::GetInstance().GetPlayer(); }
    std::shared_ptr<SoccerTeam> Team() { return Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // Goes by the id in the career, so it finds him in whatever club the player now manages. It is
    // null if he isn't in that club.
    std::shared_ptr<SoccerPlayer> Player() { return Team()->GetPlayerById(Star().PlayerId); }

    void Restart() {
        RestartProgram();
        screens->DisplayScene("GameScene");
        Settle();
    }

    // Asks the condition before each step, so a state already reached costs none. After 400 steps,
    // or after a failure, it gives up. ASSERT leaves this helper alone, so the calling test goes
    // on from there.
    void PlayUntil(const std::function<bool()>& isThere) {
        for (int steps = 0; !isThere(); ++steps) {
            ASSERT_LT(steps, 400) << "stuck on " << qPrintable(CurrentName()) << " on day " << Season().CurrentDay;
            ASSERT_FALSE(HasFailure()) << "on day " << Season().CurrentDay;
            GoOn();
        }
    }
    bool IsAtHome() { return CurrentName() == "NextGameScreen" && !Shows("Choice0"); }      // without a card that waits for an answer
    // Stops on the end screen without leaving it, so the caller chooses how the next season
    // begins.
    void PlaySeason() { PlayUntil([&] { return CurrentName() == "EndSeasonScreen"; }); }
};

TEST_F(MyPlayerScreenTest, PlaysTwoSeasons) {
    GameSaves::AddNewSave();
    Open("CreateTeam");
    Tap("Soccer"), Tap("England"), Tap("Bristol");
    Type("TeamNameInput", "Lanterns"), Type("CoachNameInput", "Ann Ferrow");
    Tap("MyPlayerButton"), GoBack();
    Tap("ValidateButton");
    ASSERT_EQ(CurrentName(), "MyFranchisePlayerCreateScreen");
    Tap("Attacker");
    // No name has been typed yet, so the screen must stay and say why.
    Tap("NextButton");
    EXPECT_TRUE(Shows("Two letters at least"));
    Type("PlayerNameInput", "Tolvanen"), Type("PlayerNicknameInput", "The Kettle");
    SavePicture("MyPlayerName");
    Tap("NextButton");
    SavePicture("MyPlayerSummary");
    Tap("NextButton");
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    SavePicture("MyPlayerHub");
    EXPECT_TRUE(Player()->IsOnPitch());

    // One lesson on the first day, and nothing left for another. Nobody swaps for a beginner.
    Tap("MyPlayerButton"), Tap("HelpButton");
    EXPECT_TRUE(Shows("Your player's career"));
    GoBack();
    Tap("UpgradeButton0"), SavePicture("MyPlayerUpgrade"), Tap("Train");
    // The lesson must reach the player on the pitch, and not just the career, where Stat1 is
    // checked after the restart.
    EXPECT_EQ(Player()->ShootingRating, 2);
    Tap("UpgradeButton0");
    EXPECT_FALSE(Shows("Train"));
    Tap("Cancel");
    Tap("SponsorButton"), Tap("SponsorButton0");
    Tap("AskForTradeButton");
    EXPECT_FALSE(Star().HasAskedForTrade);
    Restart();
    EXPECT_EQ(Star().Stat1, 2);
    EXPECT_TRUE(Star().HasNewMessages) << "from the sponsor";

    PlayUntil([&] { return Season().CurrentDay == 12 && IsAtHome(); });
    // Set by hand, since waiting for a chance injury would make the test uncertain.
    Player()->InjuryDays = 2;
    Tap("MyPlayerButton");
    EXPECT_TRUE(Shows("Injury"));
    Tap("ItemsButton"), Tap("ItemButton", Find("Item0"));
    // The same button is tapped again once he has points: first it must buy nothing, then offer
    // "Buy".
    EXPECT_TRUE(Star().ListOwnedItems.empty()) << "too dear";
    Star().AddTrainingPoints(200'000);
    Tap("ItemButton", Find("Item0")), SavePicture("MyPlayerBuy"), Tap("Buy");
    ASSERT_EQ(Star().ListOwnedItems.size(), 1u);
    Tap("ItemsButton"), Tap("ShopButton"), GoBack(), GoBack();
    Tap("FriendsButton");
    // The mark must go when the conversation is opened, and the flag for new messages with it.
    EXPECT_TRUE(Shows("Unread", Row("Friends", 0))) << "who has written";
    Tap(Row("Friends", 0));
    SavePicture("MyPlayerFriend");
    GoBack();
    EXPECT_FALSE(Shows("Unread", Row("Friends", 0)));
    GoBack();
    EXPECT_FALSE(Star().HasNewMessages);
    Tap("LegendButton"), Tap("Bring one");
    EXPECT_EQ(CurrentName(), "PlayerArrivalScreen");
    GoBack(), Tap("BadgesButton"), GoBack(), Tap("SponsorButton"), GoBack(), GoBack();

    // He moves, and a restart finds him at his new club.
    PlaySeason();
    // Kept as an id, because Team() will mean the new club after the move.
    const QString first = Team()->Id;
    Tap("NextSeasonButton"), SavePicture("MyPlayerNextSeason");
    // Asked before the move, so that a club on offer can be tapped by its name and compared
    // afterwards.
    const auto clubs = Season().GetListAvailableTeamsForFranchisePlayer(*DataContainer::Instance().GetPlayer(), Star());
    Tap("Look for another club"), SavePicture("MyPlayerClubs");
    Tap(clubs[0]->ToString());
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    EXPECT_TRUE(Season().IsPreseason) << "the off-season is a coach's";
    EXPECT_EQ(Team()->Id, clubs[0]->Id);
    Restart();
    // Must hold before the next line follows the pointer.
    ASSERT_TRUE(Player());
    EXPECT_FALSE(Season().GetTeamById(first)->HasPlayer(*Player()));

    // The rival turns up at some point of the second season, so the day isn't fixed. IsAtHome
    // makes sure that no card covers the buttons.
    PlayUntil([&] { return !Star().RivalPlayerId.isEmpty() && IsAtHome(); });
    Tap("MyPlayerButton"), Tap("FriendsButton"), Tap("Vexholm");
    SavePicture("MyPlayerRival");
    GoBack(), GoBack(), GoBack();
    PlaySeason();
}

TEST_F(MyPlayerScreenTest, EndsAndGoesOnAsTheChild) {
    const auto config = std::make_shared<SoccerSeasonConfig>();
    // Both switches must be on before the league is founded with this config.
    config->IsMyFranchisePlayerMode = config->AreAutoPortraitsEnabled = true;
    FoundLeague(config);
    // Starts the career without the creation screens, which PlaysTwoSeasons covers.
    MyPlayerEngine::GetInstance().StartCareer(Season(), *Team(), {.Name = "Tolvanen", .Position = SoccerPlayer::Attack});
    Star().Stat1 = 94, Star().Stat2 = 81, Star().Stat3 = 90, Star().Stat4 = 55, Star().FranchisePoints = 61'240;
    // The stats were written to the career, so the ratings are given again before matches are
    // played.
    MyPlayerEngine::GetInstance().GiveRatings(Season());
    Player()->Age = 36;
    Player()->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    while (!Season().IsSeasonComplete()) VoEngine::FinishGameDay(Season(), false);

    Open("EndSeason");
    Open("MyPlayer/MyFranchisePlayer"), SavePicture("MyPlayerAtHisHeight"), GoBack();
    // The first "Stop playing" just asks. Going back from there must not end the career; the
    // second tap below confirms it.
    Tap("NextSeasonButton"), Tap("Stop playing"), GoBack();
    EXPECT_FALSE(Star().HasForcedRetirement);
    Tap("NextSeasonButton"), Tap("Stop playing"), SavePicture("MyPlayerRetire"), Tap("Stop playing");
    ASSERT_EQ(CurrentName(), "MyPlayerEndScreen");
    // Leaving the end screen must not lose the way to the child.
    GoBack();
    Tap("NextSeasonButton");
    Tap("ChildButton");
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    EXPECT_TRUE(Shows("Tolvanen Jr."));
    // A new player of 18 takes the place of the one who was 36.
    EXPECT_EQ(Player()->Age, 18);
}

TEST_F(MyPlayerScreenTest, StaysWithHisClub) {
    const auto config = std::make_shared<SoccerSeasonConfig>();
    config->IsMyFranchisePlayerMode = true;
    FoundLeague(config);
    MyPlayerEngine::GetInstance().StartCareer(Season(), *Team(), {.Name = "Tolvanen", .Position = SoccerPlayer::Attack});
    const QString club = Team()->Id;
    while (!Season().IsSeasonComplete()) VoEngine::FinishGameDay(Season(), false);
    Open("EndSeason");
    // Builds the button's text as the game does, with the club's full name in it, so the tap
    // follows the wording in the string table.
    Tap("NextSeasonButton"), Tap(QuindrelComponent::GetString("my_player_next_season_stay", Team()->getTeamCompleteName(true)));
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    EXPECT_TRUE(Season().IsPreseason);
    // Looks in the old club by its id; Team() alone would also find him after a move.
    EXPECT_TRUE(Season().GetTeamById(club)->HasPlayer(*Player()));
}

TEST_F(MyPlayerScreenTest, StartsAnywhereWithAStory) {
    const auto config = std::make_shared<SoccerSeasonConfig>();
    config->IsMyFranchisePlayerMode = true;
    FoundLeague(config);
    // The league has no career yet, so entering the game leads to the creation of the player.
    screens->DisplayScene("GameScene");
    Settle();
    Tap("Defender"), Type("PlayerNameInput", "Tolvanen"), Tap("RandomTeamToggle"), Tap("NextButton");
    SavePicture("MyPlayerCollege");
    // Takes one answer back and gives another, so a changed mind must not count twice.
    Tap("Choice2"), GoBack(), Tap("Choice1"), Tap("The one who stayed back"), Tap("I queued for boots");
    Tap("NextButton");
    ASSERT_EQ(CurrentName(), "NextGameScreen");
    // Nothing was trained or bought here, so the skill and the item come from the answers in the
    // story.
    EXPECT_EQ(Star().Stat4, 2);
    EXPECT_EQ(Star().ListOwnedItems.size(), 1u);
    EXPECT_TRUE(Player()->IsOnPitch());
    Tap("MyPlayerButton");
}

// The same screens in basketball: five positions, five skills, shoes.
TEST_F(MyPlayerScreenTest, PlaysBasketballToo) {
    GameSaves::AddNewSave();
    // Comes before Sport::Current, which would otherwise give the sport chosen before.
    GameSaves::ChooseSport(GameType::Basketball);
    const auto& sport = Sport::Current();
    const auto config = sport.MakeConfig();
    config->IsMyFranchisePlayerMode = true;
    const City city = sport.GetCities(*config)[0];
    const auto club = sport.MakeTeam(city.name, "Lanterns", city.color);
    // The club is made by hand here, so its conference has to be copied from the city too.
    club->Conference = city.conference;
    const auto season = VoEngine::FoundLeague(club, config, false);
    screens->DisplayScene("GameScene");
    Settle();
    Tap("Point guard"), Type("PlayerNameInput", "Tolvanen"), Tap("RandomTeamToggle"), Tap("NextButton");
    Tap("Choice0"), SavePicture("BasketballRole"), Tap("The one who saw the pass"), Tap("I queued for shoes");
    SavePicture("BasketballSummary");
    Tap("NextButton");
    EXPECT_EQ(Star().Stat4, 2);
    EXPECT_EQ(Star().ListOwnedItems.size(), 1u);

    const int before = Star().FranchisePoints;
    bool isToldAbout = false;
    // The result passes by among other screens, so |= remembers that his name was seen. The limit
    // of 20 steps turns a stuck game into a failed check instead of an endless loop.
    for (int steps = 0; season->CurrentDay == 0 && steps < 20; ++steps) {
        isToldAbout |= CurrentName() == "GameScoreScreen" && Shows("Tolvanen");
        GoOn();
    }
    EXPECT_TRUE(isToldAbout) << "the result says how he played";
    EXPECT_GT(Star().FranchisePoints, before) << "a match that is watched pays too";
    while (season->CurrentDay < 12) VoEngine::FinishGameDay(*season, false);
    // Enough to pay for ten lessons at once.
    Star().AddTrainingPoints(60'000);
    Open("MyPlayer/MyFranchisePlayer");
    Tap("UpgradeButton4"), Tap("+10"), SavePicture("BasketballUpgrade"), Tap("Train");
    // Buttons count from 0, so UpgradeButton4 trains Stat5. Ten lessons take it from 1 to 11.
    EXPECT_EQ(Star().Stat5, 11);
    SavePicture("BasketballPlayer");
    Tap("ItemsButton"), SavePicture("BasketballShoes"), Tap("ShopButton"), SavePicture("BasketballShop"), GoBack(), GoBack();
    Tap("SponsorButton"), Tap("SponsorButton0"), Tap("SponsorButton"), SavePicture("BasketballSponsor"), GoBack();
    Tap("BadgesButton"), SavePicture("BasketballBadges"), GoBack();
    Tap("LegendButton"), GoBack();
    // Opened directly: the career hasn't ended, and this is about the screen in basketball.
    Open("MyPlayer/MyPlayerEnd"), SavePicture("BasketballEnd");
}
