/*
 * Plays the event cards on the home screen as a user would, with taps and screen texts. The first
 * test narrows the events to a few stories, answers a card, restarts and plays on until the sequel
 * has turned up. The second leaves nothing to chance and puts a prepared event straight on the
 * screen. Both need a founded league before the game scene is opened, and both work on the one
 * shared event list of the engine.
 */
#include "DataContainer.h"
#include "NextGameScreen.h"
#include "PlayerProfile.h"
#include "RandomEvents.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

class RandomEventTest : public ScreenTest {
protected:
    void Enter() {
        screens->DisplayScene("GameScene");
        Settle();
    }
    PlayerProfile& Profile() { return *DataContainer::Instance().GetPlayer(); }
    // Erases from the engine's own list, so a second call can only narrow it further. The wider
    // choice after the restart works because the list has been filled again by then.
    void KeepOnly(const QStringList& ids) {
        std::erase_if(RandomEvents::GetInstance().ListEvents, [&](auto& event) { return !ids.contains(event.Id); });
    }
};

// Three years by tapping. Whatever lies on the desk is answered, and a story that began in the first goes on after a restart.
TEST_F(RandomEventTest, AStoryGoesOnMonthsLater) {
    FoundLeague();
    Enter();
    KeepOnly({"column"});
    Tap("Skip");
    while (!Shows("Choice0") && !HasFailure()) GoOn();
    EXPECT_TRUE(Shows("A bus queue in matching shirts")) << "the first is promised";
    GoBack();
    EXPECT_TRUE(Shows("Choice0")) << "a question waits for its answer";
    SavePicture("EventCard");
    Tap("Not a word");
    SavePicture("EventCardAnswered");
    Tap("Close");
    // The name is picked at random for the first card, so it is kept here to compare with the
    // sequel.
    const QString author = Profile().ListSavedEventsData.at(0).Tokens.at("NAME");

    RestartProgram();
    Enter();
    KeepOnly({"column", "column-bus", "cake", "cake-shop", "sofa", "bus", "caa42bf1-4bb6-4c8e-b64f-5c86d4ecf17b"});
    int cards = 0, sequels = 0;
    // GoOn stands in the loop's header, so both continues below still move the game forward.
    for (; Profile().SeasonsCount <= 3 && !HasFailure(); GoOn()) {
        if (!Shows("Choice0")) continue;
        ++cards;
        if (!Shows("The 7.40")) continue;
        ++sequels;
        EXPECT_TRUE(Shows(author + ", who called us a bus queue, waited for the bus this morning. Eight of our players stood in the queue, in matching "
                                   "shirts, and let " + author + " go first."));
    }
    EXPECT_EQ(sequels, 1);
    EXPECT_GE(cards, 3);
}

// The longest there is, on a small phone with large text.
TEST_F(RandomEventTest, ACardHasRoomForThreeWaysOut) {
    const auto season = FoundLeague();
    const auto club = season->ListTeams[0];
    // Named before the event is prepared with this player, so that the long name gets into the
    // card's text.
    club->ListPlayers[0]->Name = "Vandenbroeckehoven";
    Enter();
    Tap("Skip");
    Resize(360, 740);
    SetTextScale(1.3);
    auto& events = RandomEvents::GetInstance();
    const auto* wedding = events.GetEventById("1c915ff7-5825-431d-9c38-1033aab0b6d6");
    Current<NextGameScreen>().GetRandomEvent()->Show(season, club, *events.PrepareRandomEvent(*wedding, Profile(), *season, *club, club->ListPlayers[0]));
    Settle();
    CheckTexts();
    SavePicture("EventCardLarge");
    Tap("We'll all come");
    CheckTexts();
    SavePicture("EventCardLargeAnswered");
    EXPECT_EQ(Current<NextGameScreen>().property("trainingPoints"), "400") << "home shows at once what it cost";
    Tap("Close");
    EXPECT_FALSE(Shows("Vandenbroeckehoven"));
}
