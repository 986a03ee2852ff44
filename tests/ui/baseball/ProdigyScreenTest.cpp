#include "DataContainer.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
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
    Tap("CreateButton");
    EXPECT_TRUE(Shows("He needs a first and a last name"));
    SavePicture("ProdigyCreation");
    Type("FirstName", "Milo"), Type("LastName", "Tarn"), Tap("Shortstop"), Tap("CreateButton");
    Tap("PlayGameButton");
    SavePicture("ProdigyGame");
    Tap("Skills");
    SavePicture("ProdigySkills");
    Tap("Equipment");
    SavePicture("ProdigyEquipment");
    Tap("Games");

    auto& engine = ProdigyEngine::GetInstance();
    bool hasSeenEvent = false, hasSeenSummer = false;
    for (int taps = 0; !Shows("JoinButton") && taps < 600 && !HasFailure(); ++taps) {
        if (Shows("PlayOnButton")) Tap("PlayOnButton");
        else if (Shows("ProdigyChoice0")) {
            const bool isSummer = Shows("And in summer?");
            if (!std::exchange(isSummer ? hasSeenSummer : hasSeenEvent, true)) SavePicture(isSummer ? "ProdigySummer" : "ProdigyEvent");
            Tap("ProdigyChoice0");
        }
    }
    EXPECT_TRUE(hasSeenEvent && hasSeenSummer);
    EXPECT_EQ(engine.GetCharacter()->Level, ProdigyCharacter::LAST_YEAR);
    const auto club = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
    const auto players = club->GetListAllPlayers().size();
    Tap("JoinButton");
    EXPECT_EQ(club->GetListAllPlayers().size(), players + 1);
    EXPECT_EQ(CurrentName(), "ClubhouseScreen");
    EXPECT_FALSE(Shows("The prodigy")) << "one in a game";
}
