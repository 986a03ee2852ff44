#include "DataContainer.h"
#include "IPostmanEngine.h"
#include "NavigationArgs.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"

class InboxScreenTest : public ScreenTest {
protected:
    void Offer(const SoccerPlayer& player, const QString& step, int times) {
        Open("Lineup/ContractOffer", ContractOfferArgs{season->GetFreeAgentsTeam()->Id, player.Id, true});
        for (int i = 0; i < times; ++i) Tap(step);
        Tap("+1m"), Tap("Send the offer");
    }
    void PlayDay() {
        const int day = season->CurrentDay;
        while ((season->CurrentDay == day || CurrentName() != "NextGameScreen") && !HasFailure()) GoOn();
    }
    IPostmanEngine& Postman() { return DataContainer::Instance().GetPostmanEngine(); }
    bool HasLetter(const QString& sender, const QString& tag) {
        return std::ranges::any_of(Postman().GetListAllMessages(), [&](auto& message) { return message.sender == sender && message.tag == tag; });
    }

    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    const std::shared_ptr<SoccerTeam> coachTeam = season->ListTeams[0];
};

TEST_F(InboxScreenTest, TellsWhatHappensInASeason) {
    coachTeam->SetTeamMoney(500);
    std::dynamic_pointer_cast<SoccerSeasonConfig>(season->SeasonConfig)->AreInjuriesEnabled = true;
    screens->DisplayScene("GameScene");
    Settle();
    const auto player = season->GetFreeAgentsTeam()->ListPlayers[0];
    Offer(*player, "−1m", 30);
    PlayDay();
    EXPECT_FALSE(coachTeam->HasPlayer(*player));
    Tap("InboxButton"), Tap(player->Name);
    SavePicture("InboxLetter");
    Tap("Free agents");
    EXPECT_EQ(CurrentName(), "LineupScreen");
    GoBack(), GoBack();

    Offer(*player, "+1m", 20);
    PlayDay();
    EXPECT_TRUE(coachTeam->HasPlayer(*player));

    while (season->CurrentDay < 6 && !HasFailure()) PlayDay();
    for (int i = 0; i < 1000 && !HasLetter("Medical staff", ""); ++i) season->ManageInjuries(Postman(), coachTeam->Id);
    EXPECT_TRUE(std::ranges::any_of(coachTeam->ListPlayers, &SoccerPlayer::IsInjured));
    EXPECT_TRUE(HasLetter("Medical staff", ""));

    while (!season->IsOffseason && !HasFailure()) GoOn();
    EXPECT_TRUE(std::ranges::any_of(coachTeam->ListPlayers, [&](auto& own) { return HasLetter(own->Name, ""); })) << "nobody asks about his contract";
    Open("InboxNews");
    GoBack();
    Tap("InboxButton");
    SavePicture("InboxFull");
    Tap("DeleteAllButton"), Tap("Delete all");
    EXPECT_TRUE(Shows("No letters"));
    EXPECT_TRUE(Postman().GetListMessagesForInbox(false).empty());
    EXPECT_FALSE(Postman().GetListMessagesForInbox(true).empty()) << "news stay";
}
