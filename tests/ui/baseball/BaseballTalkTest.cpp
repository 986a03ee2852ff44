/*
 * Plays baseball seasons through the engine and then taps through the pages that come of it: the
 * report of a match, the trading block, and the offers and trades between clubs. The fixture
 * founds a league and opens the game scene, PlayUntil moves the season to a wanted day, and the
 * tests compare what the screens show with the data behind them. Season() and Club() look their
 * objects up in the data containers on every call, so they can still be used after the restart in
 * the middle of the trading test.
 */
#include "BaseballDataContainer.h"
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "VoEngine.h"

// What is read, traded and remembered in a baseball season.
class BaseballTalkTest : public ScreenTest {
protected:
    // The leading colons are needed because the fixture's own Season() hides the class of that
    // name. The flag is static and would stay set for later tests if TearDown didn't clear it.
    void SetUp() override {
        ::Season::HasAssistant = true;
        FoundLeague(GameType::Baseball);
        screens->DisplayScene("GameScene");
        Settle();
    }
    void TearDown() override { ::Season::HasAssistant = false; }

    static BaseballSeason& Season() { return *BaseballDataContainer::Instance().GetSeason(); }
    static BaseballTeam& Club() { return *Season().GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    // Does nothing when the day has already been reached, so it can be called with rising days in
    // a row.
    static void PlayUntil(int day) {
        while (Season().CurrentDay < day) VoEngine::FinishGameDay(Season(), true);
    }
};

// The report is kept with the result, and the feed leads to it.
TEST_F(BaseballTalkTest, AMatchIsReadAboutAfterwards) {
    PlayUntil(12);
    screens->LoadScreen("Game/Game", {}, true);
    for (int i = 0; i < 20; ++i) Advance(20);
    Touch("SkipButton");
    Settle();
    ASSERT_EQ(CurrentName(), "GameScoreScreen");
    Tap("ReportButton");
    ASSERT_EQ(CurrentName(), "TavrelScreen");
    Resize(412, 1500);
    SavePicture("BaseballReport");
    Resize(412, 892);
    // The title is read while the report is still the current page, since Current() would give
    // another screen after GoBack().
    const QString title = Current<QuindrelComponent>().property("title").toString();
    GoBack();
    Tap("ContinueButton");
    EXPECT_TRUE(Shows(title));
}

// Somebody goes on the block, one offer is refused and one taken, and what is too little is made to work. The program is left
// in between.
TEST_F(BaseballTalkTest, ClubsTradeUntilTheDeadline) {
    // Every club gets 60 more than its own payroll, so the margin is the same for rich and poor.
    for (auto& team : Season().ListTeams) team->SetTeamMoney(team->currentPayroll() + 60);
    const auto player = Club().listBatters[2];
    Open("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = Club().Id, .PlayerId = player->Id});
    Tap("MenuButton"), Tap("Put on the trading block");
    SavePicture("BaseballTradeBlock");
    EXPECT_EQ(Season().GetTradeBlock(Club().Id), std::vector<QString>{player->Id});

    const auto offers = [] { return DataContainer::Instance().getListTradeOffers(); };
    // An offer that stands for several days is counted again on each of them, so the number only
    // tells whether anybody asked at all.
    int asked = 0;
    for (const int day : {6, 11, 16, 21, 26, 31, 36, 41, 42}) {
        PlayUntil(day);
        for (auto& offer : offers()) asked += std::ranges::count(offer.listWantedPlayersId, player->Id) > 0;
        if (asked > 0 && offers().size() > 1) break;
    }
    ASSERT_GT(asked, 0);
    RestartProgram();
    screens->DisplayScene("GameScene");
    Settle();
    const auto before = offers();
    // Two offers are needed, one to refuse and one to accept. Once the first is gone, before[1]
    // has moved up to Offer0, which is why its players are checked below.
    ASSERT_GT(before.size(), 1u);
    DataContainer::Instance().GetPostmanEngine().DeleteAllMessages();      // offers outlive their letters
    Open("Clubhouse/TradesList");
    SavePicture("BaseballOffers");
    Tap("RefuseButton", Find("Offer0"));
    EXPECT_EQ(offers().size(), before.size() - 1);
    Tap("SeeOfferButton", Find("Offer0"));
    SavePicture("BaseballOffer");
    Tap("ValidateTradeButton");
    EXPECT_TRUE(Club().GetPlayerById(before[1].listProposingTeamPlayersId[0]));
    EXPECT_FALSE(Club().GetPlayerById(before[1].listWantedPlayersId[0]));

    auto& other = *std::ranges::find_if(Season().ListTeams, [](auto& team) { return team->Id != Club().Id; });
    // The lowest rated batter of the first club that isn't the player's own.
    const auto wanted = *std::ranges::min_element(other->listBatters, {}, [](auto& batter) { return batter->GetPlayerRating(); });
    Open("Clubhouse/Trades", LineupResultArgs{other->Id, wanted->Id});
    Tap("MakeItWorkButton");
    SavePicture("BaseballMadeToWork");
    Tap("ValidateTradeButton");
    EXPECT_TRUE(Club().GetPlayerById(wanted->Id));
}
