/*
 * Makes contract offers to players and checks both what the screen allows and what reaches the
 * player. OpenOffer opens the screen for the first free agent; the tests then change years and
 * wages by steps and read his list of offers, which stays empty when an offer is refused. The
 * team's money is set relative to its payroll, so that the room left for wages is known. The last
 * test founds a hockey league of its own, where longer contracts are possible.
 */
#include "LineupRow.h"
#include "MarketPlayerRow.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

class ContractOfferScreenTest : public ScreenTest {
protected:
    void OpenOffer() { Open("Lineup/ContractOffer", ContractOfferArgs{.PlayerId = player->Id, .IsFreeAgent = true}); }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0];
    const std::shared_ptr<SoccerPlayer> player = season->GetFreeAgentsTeam()->ListPlayers[0];
};

TEST_F(ContractOfferScreenTest, SendsAnOfferThatThePlayerKeeps) {
    // Leaves 50 above the payroll, so money does not stand in the way of the offer.
    coachTeam->SetTeamMoney(coachTeam->currentPayroll() + 50);
    Open("Clubhouse/FrontOffice");
    OpenOffer();
    const int wanted = player->GetYearsWantedForContract();
    // Three taps must end at 3 years wherever the offer opened, so 3 is the most that can be
    // offered here.
    for (int i = 0; i < 3; ++i) Tap("MoreButton", Find("Years"));
    // Raises the wages a little above the opening sum, which is why the offer must exceed his
    // price.
    Tap("Step0.1");
    Tap("ValidateButton");
    EXPECT_EQ(CurrentName(), "FrontOfficeScreen");
    // Ends the test if there is no offer, as the lines below read the first one.
    ASSERT_EQ(player->ListOfferedContract.size(), 1u);
    EXPECT_EQ(player->ListOfferedContract[0]->duration, 3);
    EXPECT_GT(player->ListOfferedContract[0]->money, player->GetPlayerPriceForTrade());
    EXPECT_EQ(player->ListOfferedContract[0]->teamId, coachTeam->Id);
    // What he wants must lie within the three years that can be offered.
    EXPECT_LE(wanted, 3);
}

TEST_F(ContractOfferScreenTest, OffersNoMoreThanIsLeft) {
    coachTeam->SetTeamMoney(coachTeam->currentPayroll() + 1);
    // He asks for exactly the 1 that is left, so the opening offer still fits and one step of 0.1
    // goes beyond it.
    player->MinAskedPriceForContract = 1;
    OpenOffer();
    EXPECT_FALSE(Shows("That is more than you have left"));
    Tap("Step0.1");
    EXPECT_TRUE(Shows("That is more than you have left"));
    SavePicture("ContractOfferTooDear");
    Tap("ValidateButton");
    EXPECT_TRUE(player->ListOfferedContract.empty());

    // 1.1 less 1 would be 0.1, yet the screen shows 500k, so the wages stop there on the way down.
    // That is under the 1 he asks, and so nothing is sent either.
    Tap("Step-1");
    EXPECT_TRUE(Shows("€500k"));
    Tap("ValidateButton");
    EXPECT_TRUE(player->ListOfferedContract.empty());
}

// Whoever has refused several offers asks for more than he is worth.
TEST_F(ContractOfferScreenTest, ListsNameTheWagesThatTheOfferOpensWith) {
    player->MinAskedPriceForContract = 7;
    OpenOffer();
    // The offer, the lineup's row and the market's row must all show this same sum.
    const QString asked = NumberExtensions::ToMoney(7);
    EXPECT_TRUE(Shows(asked));
    EXPECT_TRUE(LineupRow(*player, "#c8102e", false, true).detail.endsWith(asked));
    EXPECT_TRUE(MarketPlayerRow(*player, *coachTeam).detail.endsWith(asked));
}

TEST_F(ContractOfferScreenTest, ClosesWhenThePlayerIsGone) {
    Open("Clubhouse/FrontOffice");
    // No player has this id, so the screen must close and leave the front office in view.
    Open("Lineup/ContractOffer", ContractOfferArgs{.TeamId = coachTeam->Id, .PlayerId = "nobody"});
    EXPECT_EQ(CurrentName(), "FrontOfficeScreen");
}

// Elsewhere than in soccer a man of 34 wants five years.
using ContractOfferToAVeteranTest = ScreenTest;
TEST_F(ContractOfferToAVeteranTest, CanBeForAsManyYearsAsHeWants) {
    // Keeps a share in the player, so he outlives the pointers to league and team used on the way.
    const auto player = FoundLeague(GameType::Hockey)->GetFreeAgentsTeam()->GetListAllPlayers()[0];
    player->Age = 34;
    Open("Lineup/ContractOffer", ContractOfferArgs{.PlayerId = player->Id, .IsFreeAgent = true});
    // One step down gives 4, so the offer opened at the 5 he wants. The step up must reach 5 again
    // and not stop at soccer's three.
    Tap("LessButton", Find("Years"));
    EXPECT_TRUE(Shows("4 years", Find("Years")));
    Tap("MoreButton", Find("Years"));
    EXPECT_TRUE(Shows("5 years", Find("Years")));
}
