/*
 * Plays the same soccer club for two years, once neglected and once cared for, and compares the
 * average rating of its eleven. PlayTwoYears taps through the days and, for the careful coach,
 * calls LookAfterTheClub on the home page. The helpers it calls go back to that page when they are
 * done, since the daily round goes on from there. Four counters tell whether the care has really
 * led to anything.
 */
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

#include <ranges>

// Whether it pays to care: the same club, once with a coach who looks after everything, once with one who only plays.
class CareerTest : public ScreenTest {
protected:
    double PlayTwoYears(bool cares) {
        // Seeded before the league is founded, so both runs begin alike and the coach makes the
        // difference.
        RandomExtension::Seed(11);
        season = FoundLeague();
        coachTeam = season->ListTeams[0];
        const auto player = DataContainer::Instance().GetPlayer();
        screens->DisplayScene("GameScene");
        Settle();
        // GoOn stands in the loop's head, so the continue below taps on as well. The first day
        // can't be -1 and therefore counts as new.
        for (int day = -1; player->SeasonsCount < 3 && !HasFailure(); GoOn()) {
            if (CurrentName() != "NextGameScreen") continue;
            // Days of the offseason get numbers from 100 on: its day 3 is 103 and can't be taken
            // for day 3 of the season.
            const int today = season->IsOffseason ? 100 + season->OffseasonDay : season->CurrentDay;
            // exchange stores today and returns the day before it. When the home page comes up
            // twice on day 7, the second time gives 7 again and nothing is done.
            if (cares && std::exchange(day, today) != today) LookAfterTheClub(today);
        }
        // Both clubs are measured with their players put in order, so a neglected lineup alone
        // doesn't lower the result.
        coachTeam->OrganizePositions();
        int rating = 0;
        for (auto& one : coachTeam->GetListPlayingPlayers()) rating += one->GetPlayerRating();
        return rating / 11.0;
    }

    // Day 20 builds and trains, day 103 only signs, since neither 4 nor 5 divides it. One sale is
    // enough, hence the look at sold.
    void LookAfterTheClub(int today) {
        if (today == 2) ExtendContracts();
        if (season->AreTradesOpen() && today < 100) BuySomebody();
        if (sold == 0 && season->AreTradesOpen() && today < 100) SellSomebody();
        if (today % 4 == 0) BuildGrounds();
        if (today % 5 == 0) Train();
        if (today == 103) SignFreeAgents();
    }

    void OpenPage(const SoccerTeam& team, const SoccerPlayer& player, bool isFreeAgent = false) {
        Open("Lineup/PlayerDetails", PlayerDetailsArgs{.TeamId = team.Id, .PlayerId = player.Id, .IsFreeAgents = isFreeAgent});
    }
    void GoHome() {
        while (CurrentName() != "NextGameScreen" && !HasFailure()) GoBack();
    }

    // Sorts a copy, which leaves the squad in its order and lets the callers walk through it while
    // players come and go.
    SoccerTeam::PlayerList Best(SoccerTeam::PlayerList players) {
        std::ranges::stable_sort(players, std::greater(), [](auto& player) { return player->GetPlayerRating(); });
        return players;
    }

    void ExtendContracts() {
        for (auto& player : Best(coachTeam->ListPlayers) | std::views::take(16)) {
            if (!player->IsContractSoonExpiring() || !player->isEligibleForExtension()) continue;
            OpenPage(*coachTeam, *player);
            Tap("Talk about a new contract");
            // The talk may be refused; then the page hasn't changed and there is nothing to
            // submit.
            if (CurrentName() != "ContractNegotiationScreen") { GoHome(); continue; }
            Tap("NextStepButton"), Tap("SubmitButton");
            if (Shows("Talk about the money")) {
                Tap("NextStepButton"), Tap("SubmitButton");
                // Up to three more tries, each from Step1 again, until there is a contract or the
                // button is gone.
                for (int i = 0; i < 3 && !player->NextContract && Shows("SubmitButton"); ++i) Tap("Step1"), Tap("SubmitButton");
                extended += player->NextContract != nullptr;
            }
            GoHome();
        }
    }

    void Train() {
        for (auto& player : Best(coachTeam->GetListPlayingPlayers())) {
            // Goalies and attackers get 0, midfielders 1, the others 3. The number is both the
            // TrainingType and the end of the button's name, such as TrainButton3.
            const int skill = player->IsGoalie() || player->Position == SoccerPlayer::Attack ? 0 : player->Position == SoccerPlayer::Middle ? 1 : 3;
            const auto type = SoccerPlayer::TrainingType(skill);
            // Asked anew for each player, because those before him have already used up points.
            if (!player->CanBeTrained(type) || player->GetNextTrainingLevelPriceOf(type) > coachTeam->TrainingPoints) continue;
            OpenPage(*coachTeam, *player);
            Tap("TrainingButton"), Tap("TrainButton" + QString::number(skill)), Tap("Train");
            GoHome();
            ++trained;
        }
    }

    void BuildGrounds() {
        Open("Clubhouse/Training");
        for (const char* button : {"BuildButton0", "BuildButton1", "BuildButton2"}) Tap(button);
        GoHome();
    }

    void SignFreeAgents() {
        double promised = 0;
        for (auto& player : Best(season->GetFreeAgentsTeam()->ListPlayers) | std::views::take(60)) {
            // Offers of one visit must fit into the money together. With 20 to spend and 8 and 9
            // promised, a price of 4 is passed over, but a later one of 3 still fits.
            if (player->GetPlayerPriceForTrade() > coachTeam->moneyForFreeAgents() - promised) continue;
            promised += player->GetPlayerPriceForTrade();
            OpenPage(*season->GetFreeAgentsTeam(), *player, true);
            Tap("Offer a contract"), Tap("ValidateButton");
            GoHome();
        }
    }

    // The best one whom the club can pay for, if he is better than somebody who plays.
    void BuySomebody() {
        const int weakest = Best(coachTeam->GetListPlayingPlayers()).back()->GetPlayerRating();
        std::shared_ptr<SoccerPlayer> wanted;
        // The coach's own club is the first and is left out. Each find raises the bar: if the
        // weakest has 58 and a 61 turns up, only 62 or more replaces him.
        for (auto& team : season->ListTeams | std::views::drop(1))
            for (auto& player : team->ListPlayers)
                if (!player->IsOnPitch() && !player->IsGoalie() && player->GetPlayerRating() > (wanted ? wanted->GetPlayerRating() : weakest) &&
                    player->GetTransferPrice() <= coachTeam->TransferMoney && player->ContractFormatted() < coachTeam->moneyForFreeAgents())
                    wanted = player;
        if (!wanted) return;
        OpenPage(*season->GetPlayerTeamById(wanted->Id), *wanted);
        Tap("Make a bid");
        if (Shows("ValidateTradeButton")) Tap("ValidateTradeButton"), Advance(4000);
        GoHome();
        // Adds 1 only if he has really come, as a bid may fail.
        bought += coachTeam->HasPlayer(*wanted);
    }

    void SellSomebody() {
        for (auto& offer : DataContainer::Instance().getListTradeOffers()) {
            const auto player = coachTeam->GetPlayerById(offer.listWantedPlayersId[0]);
            // An offer may ask for somebody who has left, and whoever is rated above 64 is kept.
            if (!player || player->GetPlayerRating() > 64) continue;
            Open("Clubhouse/Trades", TradeOfferArgs{offer});
            Tap("ValidateTradeButton"), Advance(4000);
            GoHome();
            // Stops after the first real sale; if the player is still there, the next offer gets
            // its turn.
            if (!coachTeam->HasPlayer(*player)) return void(++sold);
        }
    }

    std::shared_ptr<SoccerSeason> season;
    std::shared_ptr<SoccerTeam> coachTeam;
    int extended = 0, trained = 0, bought = 0, sold = 0;
};

TEST_F(CareerTest, GoodWorkPaysOff) {
    const double careless = PlayTwoYears(false), careful = PlayTwoYears(true);
    // More than one point on average means over eleven points for the eleven together.
    EXPECT_GT(careful, careless + 1);
    EXPECT_GT(careful, 62) << "as good as the others";
    EXPECT_TRUE(extended > 0 && trained > 0 && bought + sold > 0);
}
