/*
 * Negotiates a new contract with a player's agent, first over the years and then over the money.
 * The constructor puts the player in the last year of his contract with a morale of 80, and
 * refused proposals are measured by how far that falls. StartTalks opens the talks above the front
 * office, where they return when they end, and Propose sends an offer. One test leaves out
 * StartTalks to catch the agent while he is still speaking.
 */
#include "ContractNegotiationScreen.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

#include <QTest>

class ContractNegotiationScreenTest : public ScreenTest {
protected:
    // Runs after the members below are initialised, so player and coachTeam are already there.
    ContractNegotiationScreenTest() {
        player->CurrentContract->remainingDuration = 1;
        player->Morale = 80;
        coachTeam->SetTeamMoney(500);
    }
    void StartTalks() {
        Open("Clubhouse/FrontOffice");
        Open("Lineup/ContractNegotiation", PlayerDetailsArgs{.TeamId = coachTeam->Id, .PlayerId = player->Id});
    }
    void Propose(const char* step) {
        // An empty step submits the offer as it stands.
        if (*step) Tap(step);
        Tap("SubmitButton");
    }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0];
    const std::shared_ptr<SoccerPlayer> player = coachTeam->GetListPlayersAtPositionSortedByRating(SoccerPlayer::Attack)[0];
};

TEST_F(ContractNegotiationScreenTest, SignsForWhatHeWants) {
    StartTalks();
    Tap("NextStepButton");
    SavePicture("ContractNegotiationYears");
    Propose("");
    Tap("NextStepButton");
    while (player->GetPlayerPrice() < player->GetPlayerPriceForTrade()) Tap("Step1");
    SavePicture("ContractNegotiationMoney");
    // The loop stops once the offer reaches his price; this goes one step above it.
    Propose("Step1");
    SavePicture("ContractNegotiationDone");
    // Stops the test here if nothing was signed, as the next line reads the contract.
    ASSERT_TRUE(player->NextContract);
    EXPECT_EQ(player->NextContract->duration, player->GetYearsWantedForContract());
    Tap("NextStepButton");
    EXPECT_EQ(CurrentName(), "FrontOfficeScreen");
}

TEST_F(ContractNegotiationScreenTest, TheAgentAgreesToTheYearsThatWereOffered) {
    player->Age = 27; // he wants two, and three may do
    int agreements = 0;
    // The agent's answer can differ from one talk to the next, so twelve are held and at least
    // five must end in agreement. Morale is reset each time, since a refusal would burden the next
    // talk.
    for (int times = 0; times < 12; ++times) {
        player->Morale = 80;
        StartTalks();
        Tap("NextStepButton");
        Propose("MoreButton");
        const auto& talk = *Current<ContractNegotiationScreen>().GetTalk();
        // The last row of the talk is the newest, here the answer to the proposal.
        const QString answer = talk.data(talk.index(talk.rowCount() - 1), 0).value<TalkRow>().text;
        if (Shows("Talk about the money")) {
            ++agreements;
            // Three years were proposed, so an agent who agrees must not speak of the two he had
            // wanted.
            EXPECT_FALSE(answer.contains("2 years")) << qPrintable(answer);
        }
        GoBack();
    }
    EXPECT_GT(agreements, 4);
}

// Whoever goes on tapping to hurry the agent proposes nothing by it, wherever he taps.
TEST_F(ContractNegotiationScreenTest, TapsThatHurryTheAgentProposeNothing) {
    const auto tapOnAndOn = [&](const char* name) {
        const QQuickItem* item = Find(name);
        // Worked out once, so later taps fall on the same place even when something else has
        // appeared there.
        const QPoint place = item->mapToScene(item->boundingRect().center()).toPoint();
        for (int i = 0; i < 20; ++i) {
            QTest::mouseClick(window, Qt::LeftButton, {}, place);
            // Lets 16 steps of 50 pass after each tap, so the talk can move on between them.
            for (int waited = 0; waited < 800; waited += 50) Advance(50);
            Render();
        }
    };
    season->CurrentDay = 30;        // he refuses all years but his own
    // Loads the screen directly instead of through Open and then advances 600 in small steps, so
    // that the taps begin while the agent is still talking.
    screens->LoadScreen("Lineup/ContractNegotiation", PlayerDetailsArgs{.TeamId = coachTeam->Id, .PlayerId = player->Id}, true);
    for (int i = 0; i < 12; ++i) Advance(50);
    Render();
    tapOnAndOn("Loading");
    EXPECT_TRUE(Find("NextStepButton")->isEnabled()) << "one tap hurries him for the whole talk";
    Tap("NextStepButton");
    for (int i = 0; i < 4; ++i) Tap("MoreButton");
    tapOnAndOn("SubmitButton");
    // Twenty taps cost 16 once, as a single refused proposal does.
    EXPECT_EQ(player->Morale, 80 - 16);
    EXPECT_FALSE(Find("SubmitButton")->isEnabled());
    Settle();
    Tap("LessButton");
    EXPECT_TRUE(Find("SubmitButton")->isEnabled());
}

// Late in the season only the years he wants will do; asking twice for others costs more than asking once.
TEST_F(ContractNegotiationScreenTest, LosesPatienceWithWhoRepeatsHimself) {
    season->CurrentDay = 30;
    StartTalks();
    Tap("NextStepButton");
    for (int i = 0; i < 4; ++i) Tap("MoreButton");
    Tap("SubmitButton");
    EXPECT_EQ(player->Morale, 80 - 16);
    Tap("SubmitButton");
    // The repeated offer costs 32, twice the first, and leaves 80 - 16 - 32 = 32.
    EXPECT_EQ(player->Morale, 80 - 16 - 32);
    Tap("SubmitButton");
    // The third refusal uses up the remaining 32, and the talks are over.
    EXPECT_EQ(player->Morale, 0);
    SavePicture("ContractNegotiationOver");
    EXPECT_FALSE(Shows("SubmitButton"));
    EXPECT_FALSE(Shows("NextStepButton"));
    GoBack();

    // With no morale left the talks do not open, and the front office stays the current screen.
    StartTalks();
    EXPECT_EQ(CurrentName(), "FrontOfficeScreen") << "he doesn't even come";
}
