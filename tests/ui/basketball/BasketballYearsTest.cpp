/*
 * Manages a basketball club through its pages: its five, the affiliate, trades, the draft and free
 * agents. SetUp founds a new club for each test; the tests then put money, offers or wins where
 * they need them and check in Season() and Club() what the taps have done. The long test goes from
 * date to date with PlayUntil, which mixes days played by the engine with tapped ones.
 */
#include "BasketballDataContainer.h"
#include "BasketballSeason.h"
#include "DataContainer.h"
#include "LineupRow.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "TradeOffer.h"
#include "VoEngine.h"

// A basketball club as it is managed: by tapping, from its founding to its second summer.
class BasketballYearsTest : public ScreenTest {
protected:
    void SetUp() override { FoundByTapping("basketball"); }
    static BasketballSeason& Season() { return *BasketballDataContainer::Instance().GetSeason(); }
    static BasketballTeam& Club() { return *Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // Takes the list by value, so the squad keeps its own order, which says who plays where. The
    // best come first, the weakest last, and equals stay in the order they had.
    static std::vector<std::shared_ptr<BasketballPlayer>> ByRating(std::vector<std::shared_ptr<BasketballPlayer>> players) {
        std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
        return players;
    }

    // Goes down the rows until the tap on the right one opens another page: the changed name ends
    // the loop, as does a failed check.
    void TapInSquad(const QString& playerId) {
        const QString list = CurrentName();
        for (int row = 0; CurrentName() == list && !HasFailure(); ++row)
            if (Row("Players", row)->property("row").value<LineupRow>().id == playerId) Tap(Row("Players", row));
    }
    // Every twentieth day is played by tapping, the others pass.
    template <class Until> void PlayUntil(const Until& isThere) {
        ::Season::HasAssistant = true;
        // One step is either a run of quick days or a single GoOn. The wish is asked after each
        // quick day too, so the run stops on the very day it comes true.
        for (int steps = 0; !isThere(); ++steps) {
            ASSERT_LT(steps, 400) << "stuck on " << qPrintable(CurrentName()) << " on day " << Season().CurrentDay;
            ASSERT_FALSE(HasFailure()) << "on day " << Season().CurrentDay;
            // Lets the engine play from day 21 up to day 40, where 40 % 20 is 0 and tapping takes
            // over. Offseason, draft and the season's end aren't passed over either, as they have
            // pages of their own.
            const auto canPass = [] {
                auto& season = Season();
                return !season.IsOffseason && !season.IsDraftOpen() && !season.IsSeasonComplete() && season.CurrentDay % 20 != 0;
            };
            if (CurrentName() == "NextGameScreen" && canPass()) {
                while (canPass() && !isThere()) VoEngine::FinishGameDay(Season(), false);
                // The page still shows the day on which the run began, so it is loaded again
                // before GoOn taps on it.
                screens->DisplayScene("GameScene");
                Settle();
            } else GoOn();
        }
    }
};

TEST_F(BasketballYearsTest, TheCoachSetsHisFive) {
    Tap("LineupButton");
    ASSERT_EQ(CurrentName(), "BasketballLineupScreen");
    // A copy, which keeps the order from before the two taps swap places 0 and 4.
    const auto before = Club().ListPlayers;
    Tap(before[0]->Id), Tap(before[4]->Id);
    EXPECT_EQ(Club().ListPlayers[0], before[4]);
    EXPECT_TRUE(Shows("C as PG"));
    SavePicture("BasketballOutOfPlace");
    Tap("SortButton");
    EXPECT_EQ(Club().ListPlayers[0], before[0]);

    const auto advisesTheBench = [this] { return Find("Advice")->property("text").toString().startsWith("You have a better"); };
    EXPECT_FALSE(advisesTheBench());
    // Everybody from place 5 on is outside the five. The weakest of them comes in for the first
    // man, so somebody better is now sure to sit.
    Tap(before[0]->Id), Tap(ByRating({before.begin() + 5, before.end()}).back()->Id);
    EXPECT_TRUE(advisesTheBench());

    // Both start at 1, so the 5 expected below can only come from the taps.
    Club().MainOffenseStrategy = Club().SecondaryOffenseStrategy = 1;
    Tap("StrategyButton");
    Tap("Choose0"), Tap("Second chances");
    SavePicture("BasketballTacticsSheet");
    Tap("You alone");
    Tap("ConfirmStrategiesButton");
    EXPECT_EQ(Club().MainOffenseStrategy, 5);
    EXPECT_TRUE(Club().HasManualSubsEnabled);
}

TEST_F(BasketballYearsTest, WhoIsTiredPlaysForTheAffiliate) {
    // Held by the test itself, so he can still be asked for while he is out of the squad.
    const auto player = Club().ListPlayers.back();
    Open("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = Club().Id, .PlayerId = player->Id});
    Tap("MenuButton"), Tap("Send to the affiliate");
    EXPECT_FALSE(Club().HasPlayer(*player));
    Tap("Call up to the first team");
    EXPECT_TRUE(Club().HasPlayer(*player));
}

TEST_F(BasketballYearsTest, AnotherClubProposesATrade) {
    // The comparison serves as the index: if the club is ListTeams[0] it gives 1, the next team,
    // otherwise 0. Either way it is somebody else.
    auto& other = *Season().ListTeams[Season().ListTeams[0]->Id == Club().Id];
    // Room above both payrolls, so that money doesn't stop the trade.
    for (auto* club : {&Club(), &other}) club->SetTeamMoney(club->currentPayroll() + 40);
    const auto theirs = other.ListPlayers[0], ours = Club().ListPlayers[0];
    // The other club comes first, as the one that proposes, and its player stands before the one
    // it wants. The offer is saved before the list is opened, which has to show it.
    DataContainer::Instance().saveTradeOffers({TradeOffer(other.Id, Club().Id, {theirs->Id}, {ours->Id}, false, false)});
    Open("Clubhouse/TradesList");
    EXPECT_TRUE(Shows(QString("%1 would like to have %2 and offer %3.").arg(other.City, ours->Name, theirs->Name)));
    Tap("SeeOfferButton"), Tap("ValidateTradeButton");
    EXPECT_TRUE(Club().HasPlayer(*theirs));
}

// Where clubs have no money to spare, nobody takes two players for one.
TEST_F(BasketballYearsTest, OnePlayerMayBeEnoughForATrade) {
    const auto& other = *Season().ListTeams[Season().ListTeams[0]->Id == Club().Id];
    const auto wanted = ByRating(other.ListPlayers).back();
    // Only the wanted man is on the table. What the club gives for him is left to
    // MakeItWorkButton, and the trade must then be good enough to validate.
    Open("Clubhouse/Trades", LineupResultArgs{other.Id, wanted->Id});
    Tap("MakeItWorkButton");
    Tap("ValidateTradeButton");
    EXPECT_TRUE(Club().HasPlayer(*wanted));
}

TEST_F(BasketballYearsTest, TwoYearsWithAPickABoyAndAStar) {
    for (auto& team : Season().ListTeams) team->SetTeamMoney(team->currentPayroll() + 40);
    // Two good men for whom another club may choose in February
    Open("Clubhouse/Trades");
    // Both ids are taken before the first tap, so they are the two best of the untouched squad.
    for (const QString& leaving : {ByRating(Club().ListPlayers)[0]->Id, ByRating(Club().ListPlayers)[1]->Id}) {
        Tap("CoachTeamAddPlayerButton");
        TapInSquad(leaving);
    }
    Tap("OtherPick1");
    SavePicture("BasketballPick");
    Tap("ValidateTradeButton");
    ASSERT_EQ(CurrentName(), "NextGameScreen");

    PlayUntil([] { return Season().HasDraftedPlayers; });
    EXPECT_EQ(std::ranges::count_if(Club().ListPlayers, [](auto& player) { return player->DraftTeamId == Club().Id; }), 3)
        << "of two rounds, and for the pick that came for two players";
    Season().GetTeamStatsById(Club().Id)->Wins += 40;                   // it shall be among the first eight
    PlayUntil([] { return Season().IsInPlayoffs() && Season().PlayoffsDay > 2; });
    Tap("Season");
    SavePicture("BasketballBracket");
    Tap("Table");
    SavePicture("BasketballTables");
    Tap("Home");

    PlayUntil([] { return Season().IsOffseason && Season().OffseasonDay == 3; });
    const auto isInClub = [](auto& player) { return Club().HasPlayer(*player); };
    // The list is copied, so a star who leaves the free agents for the club can still be found in
    // it.
    const auto stars = ByRating(Season().GetFreeAgentsTeam()->ListPlayers);
    // Tries the stars from the best down, eight at most, and stops once one of them has joined.
    for (std::size_t star = 0; std::ranges::none_of(stars, isInClub) && star < 8; ++star) {
        Tap("FreeAgentsButton");
        TapInSquad(stars[star]->Id);
        Tap("Offer a contract");
        if (Shows("That is more than you have left")) GoBack();
        else Tap("ValidateButton");
        while (CurrentName() != "NextGameScreen") GoBack();
        // The day moves on only if an offer was really made; a star who was too dear costs no
        // time.
        if (!stars[star]->ListOfferedContract.empty()) Tap("AdvanceTimeButton");
    }
    EXPECT_TRUE(std::ranges::any_of(stars, isInClub));
    // The summer has to end first, or the next line would find itself still in this one and stop
    // at once.
    PlayUntil([] { return !Season().IsOffseason; });
    PlayUntil([] { return Season().IsOffseason; });
}
