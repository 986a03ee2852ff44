/*
 * Leads a prodigy from his creation in the clubhouse through games, lessons, shop and events until
 * he joins the club. The test holds the engine's character by reference and sets his points and
 * shop by hand between taps, so that the pages after it have known contents. Then it plays on,
 * answering whatever is asked, until the button to join appears.
 */
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "RandomExtension.h"
#include "ScreenTest.h"
#include "Season.h"
#include "SportsTeam.h"

class ProdigyScreenTest : public ScreenTest {
protected:
    std::shared_ptr<Season> season = FoundLeague(GameType::Baseball);
};

// Four years by tapping, from the clubhouse to the locker.
TEST_F(ProdigyScreenTest, FromTheSchoolyardToTheClub) {
    DataContainer::Instance().GetPlayer()->SeasonsCount = 2;
    screens->DisplayScene("GameScene");
    Settle();
    if (Shows("Skip")) Tap("Skip");
    Tap("Clubhouse"), Tap("The prodigy");
    // Tapped with the names still empty, to see that the form refuses and says why.
    Tap("CreateButton");
    EXPECT_TRUE(Shows("A first and a last name, please"));
    SavePicture("ProdigyCreation");
    Type("FirstName", "Milo"), Type("LastName", "Tarn"), Tap("Shortstop"), Tap("CreateButton");
    auto& engine = ProdigyEngine::GetInstance();
    auto& character = *engine.GetCharacter();
    character.GamesSinceLastPotentialEvent = -1;            // nobody asks him anything after his first game
    Tap("PlayGameButton");
    SavePicture("ProdigyGame");
    Tap("LessonsButton");
    Tap("+5"), Tap("LearnButton1");
    EXPECT_EQ(character.GetSkill(1), 6);
    SavePicture("ProdigySkills");
    Tap("Equipment");
    EXPECT_TRUE(Shows("Nothing yet. The shop may have something."));
    // The shop is set by hand so that the places are known: Shop1 is gear08, Shop2 is gear09 and
    // Shop3 is gear10, the one with the discount.
    character.ListShopItemsId = {"gear06", "gear08", "gear09", "gear10", "gear12"};
    character.WeekendDiscountItemId = "gear10";
    character.ProdigyPoints = 1250;                         // 1190 are enough for the bargain
    character.GamesSinceLastPotentialEvent = -1;
    Tap("Games"), Tap("PlayGameButton"), Tap("Equipment");
    SavePicture("ProdigyEquipment");
    EXPECT_FALSE(Shows("Halo", Find("Shop1"))) << "only epic and legendary pieces have one";
    EXPECT_TRUE(Shows("Halo", Find("Shop2")));
    EXPECT_FALSE(Shows("DiscountBadge", Find("Shop2")));
    EXPECT_TRUE(Shows("DiscountBadge", Find("Shop3")));
    Tap("EquipmentButton", Find("Shop3"));
    // The order counts in this comparison: gear10, just bought, stands behind gear11.
    EXPECT_EQ(character.ListEquipedItems, (std::vector<QString>{"gear11", "gear10"}));
    SavePicture("ProdigyDressed");
    // Size and text scale are put back at the end, as the taps that follow expect the usual phone.
    Resize(1400, 900), SavePicture("ProdigyWide"), Resize(360, 740), SetTextScale(1.3), SavePicture("ProdigySmall"), SetTextScale(1), Resize(412, 892);
    Tap("Games");

    bool hasSeenEvent = false, hasSeenSummer = false;
    for (int taps = 0; !Shows("JoinButton") && taps < 600 && !HasFailure(); ++taps) {
        if (Shows("PlayOnButton")) Tap("PlayOnButton");
        else if (Shows("ProdigyChoice0")) {
            const bool isSummer = Shows("And in summer?");
            // The condition picks one of the two flags, and std::exchange sets it and returns its
            // old value. So the first event and the first summer each get a picture, and later
            // ones get none.
            if (!std::exchange(isSummer ? hasSeenSummer : hasSeenEvent, true)) SavePicture(isSummer ? "ProdigySummer" : "ProdigyEvent");
            // On even taps a waiting event is left and opened again, and must still ask the same
            // question. On odd ones it's answered straight away.
            if (engine.GetWaitingEvent() && taps % 2 == 0) {
                const QString question = Find("Story")->property("text").toString();
                GoBack(), Tap("The prodigy");
                EXPECT_TRUE(Shows(question)) << "it waits for an answer";
            }
            Tap("ProdigyChoice0");
        }
    }
    EXPECT_TRUE(hasSeenEvent && hasSeenSummer);
    EXPECT_EQ(engine.GetCharacter()->Level, ProdigyCharacter::LAST_YEAR);
    const auto club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
    const auto players = club->GetListAllPlayers().size();
    // Id and squad size are taken before joining, so the checks don't depend on the engine still
    // having the character afterwards.
    const QString id = engine.GetCharacter()->Id;
    Tap("JoinButton");
    EXPECT_TRUE(club->GetPlayerById(id)) << "the face of the schoolyard";
    EXPECT_EQ(club->GetListAllPlayers().size(), players + 1);
    EXPECT_EQ(CurrentName(), "ClubhouseScreen");
    EXPECT_FALSE(Shows("The prodigy")) << "one in a game";
}
