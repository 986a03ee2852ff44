/*
 * Tries out transfers between the user's club and another one: bids received, purchases, swaps and
 * the reasons why a deal can't be made. A confirmed deal doesn't happen at once but stays open for
 * a while, in which it can be undone; leaving the page or closing the program settles it. The
 * tests therefore move the clock by hand between confirming, undoing and looking where the player
 * is. The money of both clubs is set before a page is opened, so the outcome doesn't depend on the
 * league that was founded.
 */
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

class SoccerTradesScreenTest : public ScreenTest {
protected:
    // A substitute whom his club can do without.
    static std::shared_ptr<SoccerPlayer> Substitute(const SoccerTeam& team) {
        // The club needs a midfielder who isn't on the pitch. Without one the result is null, and
        // the tests use it without asking.
        for (auto& player : team.ListPlayers)
            if (!player->IsOnPitch() && player->Position == SoccerPlayer::Middle) return player;
        return nullptr;
    }
    // The bid comes from the other club for a player of the user's, and is stored as the list of
    // open offers that the pages read.
    void Bid(const SoccerPlayer& player, double money) { DataContainer::Instance().saveTradeOffers({TradeOffer(other->Id, coachTeam->Id, money, {player.Id})}); }
    void OpenWith(const SoccerTeam& team, const SoccerPlayer& player) { Open("Clubhouse/Trades", LineupResultArgs{team.Id, player.Id}); }

    // Must stay above the two clubs, since members are initialised in the order they are declared
    // and both clubs are taken from the season.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0], other = season->ListTeams[3];
};

TEST_F(SoccerTradesScreenTest, SellsToWhoBidsUnlessItIsUndone) {
    const auto player = Substitute(*coachTeam);
    const double budget = coachTeam->TransferMoney;
    Bid(*player, 2);
    Open("Clubhouse/FrontOffice");
    Open("Clubhouse/TradesList");
    Tap("SeeOfferButton");
    EXPECT_TRUE(Shows("That suits us. Shake hands?"));
    SavePicture("TradesScreenBid");

    auto& screen = Current<AbstractScreen>();
    // Calls the screen's methods by name and at once, so the time between confirming and undoing
    // is just what the Advance calls say.
    const auto confirm = [&] { QMetaObject::invokeMethod(&screen, "OnValidateClick"); };
    const auto undo = [&] { QMetaObject::invokeMethod(&screen, "OnUndoClick"); };
    confirm(), Advance(3000), undo(), Advance(200);
    confirm(), Advance(3000);
    EXPECT_TRUE(coachTeam->HasPlayer(*player)) << "the first confirmation was undone";
    SavePicture("TradesScreenUndo");
    // Waits longer than a deal stays open, so nothing can still be on its way.
    undo(), Advance(4000);
    EXPECT_TRUE(coachTeam->HasPlayer(*player));

    confirm(), Advance(1000);
    GoBack();                                           // who leaves means it
    EXPECT_TRUE(other->HasPlayer(*player));
    // The bid was 2, and it was paid once, although the deal was confirmed three times.
    EXPECT_DOUBLE_EQ(coachTeam->TransferMoney, budget + 2);
    EXPECT_TRUE(DataContainer::Instance().getListTradeOffers().empty());
    EXPECT_EQ(CurrentName(), "FrontOfficeScreen") << "the list without bids has closed too";
}

TEST_F(SoccerTradesScreenTest, WhatIsAgreedHoldsWhenTheWindowIsClosed) {
    const auto player = Substitute(*coachTeam);
    Bid(*player, 2);
    Open("Clubhouse/Trades", TradeOfferArgs{DataContainer::Instance().getListTradeOffers()[0]});
    QMetaObject::invokeMethod(&Current<AbstractScreen>(), "OnValidateClick");
    EXPECT_TRUE(coachTeam->HasPlayer(*player)) << "it could still be undone";
    // Sends the application's signal without ending the application, so the test can still see
    // what became of the deal.
    QMetaObject::invokeMethod(qApp, "aboutToQuit");
    EXPECT_TRUE(other->HasPlayer(*player));
}

TEST_F(SoccerTradesScreenTest, BuysASubstituteButNoStarter) {
    const auto starter = *std::ranges::find_if(other->ListPlayers, &SoccerPlayer::IsOnPitch);
    // Set here rather than left to the founded league, because the refusal is expected of a club
    // that isn't rebuilding.
    other->EconomyIsRebuilding = false;
    OpenWith(*other, *starter);
    EXPECT_TRUE(Shows(other->City + " don't sell players from their first eleven"));
    EXPECT_FALSE(Shows("DealCard"));
    GoBack();

    const auto player = Substitute(*other);
    // Just the price and no more, so that 0 is left afterwards. The 500 below leaves room for the
    // wages, which are a limit of their own.
    coachTeam->TransferMoney = player->GetTransferPrice();
    coachTeam->SetTeamMoney(500);
    OpenWith(*other, *player);
    SavePicture("TradesScreenBuy");
    Tap("ValidateTradeButton");
    // The purchase goes through by itself once the time for undoing has passed.
    Advance(4000);
    EXPECT_TRUE(coachTeam->HasPlayer(*player));
    EXPECT_DOUBLE_EQ(coachTeam->TransferMoney, 0);
}

TEST_F(SoccerTradesScreenTest, SaysWhatStandsInTheWay) {
    const auto player = Substitute(*other);
    coachTeam->SetTeamMoney(500);
    coachTeam->TransferMoney = 0;
    OpenWith(*other, *player);
    EXPECT_TRUE(Shows("You don't have that much for transfers. Wages can be moved in the front office"));
    // With 10 instead of 500 the wages are in the way, and the page names them, although the test
    // has given no money for the transfer either.
    coachTeam->SetTeamMoney(10);
    GoBack();
    OpenWith(*other, *player);
    EXPECT_TRUE(Find("Feedback")->property("text").toString().startsWith("Your wages would be"));
    // Tapping changes nothing while something stands in the way, however long one waits.
    Tap("ValidateTradeButton");
    Advance(4000);
    EXPECT_TRUE(other->HasPlayer(*player));
}

// They don't sell a star for money, but would swap him for a better one.
TEST_F(SoccerTradesScreenTest, SwapsOneStarForAnother) {
    const auto setRating = [](SoccerPlayer& player, int rating) { player.ShootingRating = player.PassingRating = player.TechnicityRating = player.DefenseRating = rating; };
    const auto star = Substitute(*other), better = Substitute(*coachTeam);
    // The star's 87 against 95, so the swap makes the other club better off.
    setRating(*star, 87), setRating(*better, 95);
    for (auto& team : {coachTeam, other}) team->SetTeamMoney(900), team->TransferMoney = 900;
    OpenWith(*other, *star);
    EXPECT_TRUE(Shows("0%"));
    Tap("MakeItWorkButton");
    SavePicture("TradesScreenSwap");
    Tap("ValidateTradeButton");
    EXPECT_TRUE(coachTeam->HasPlayer(*star));
    EXPECT_TRUE(other->HasPlayer(*better));
    // The 900 is untouched: the page found a swap of player for player, with no money on top.
    EXPECT_DOUBLE_EQ(coachTeam->TransferMoney, 900);
}

TEST_F(SoccerTradesScreenTest, NobodyRefusesAGodWhoPays) {
    const auto player = Substitute(*other);
    season->SeasonConfig->IsGodMode = true;
    // One less than the price, so even in this mode the button is missing. One more makes it the
    // exact price and the button appears, though there is still nothing for wages.
    coachTeam->TransferMoney = player->GetTransferPrice() - 1;
    coachTeam->SetTeamMoney(0);
    OpenWith(*other, *player);
    EXPECT_FALSE(Shows("ForceTradeButton"));
    GoBack();
    coachTeam->TransferMoney += 1;
    // Opened again, so that the page reckons with the new sum.
    OpenWith(*other, *player);
    Tap("ForceTradeButton");
    EXPECT_TRUE(coachTeam->HasPlayer(*player));
}

TEST_F(SoccerTradesScreenTest, ForgetsBidsForPlayersWhoLeft) {
    Bid(*coachTeam->ListPlayers[0], 3);
    // The bid is already stored when the player goes. The list has to drop it on opening and,
    // being empty then, closes itself.
    coachTeam->RemovePlayerById(coachTeam->ListPlayers[0]->Id);
    Open("Clubhouse/FrontOffice");
    Open("Clubhouse/TradesList");
    EXPECT_EQ(CurrentName(), "FrontOfficeScreen");
    EXPECT_TRUE(DataContainer::Instance().getListTradeOffers().empty());
}
