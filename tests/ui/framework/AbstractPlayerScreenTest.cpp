/*
 * Tests what a screen gets from AbstractPlayerScreen, using a small screen that shows the city of
 * the user's club. SetUp registers that screen with QML and founds a league, so a test can open it
 * at once or first spoil what it relies on. The tests then compare the season and club which the
 * screen has found with DataContainer and with the text on display.
 */
#include "AbstractPlayerScreen.h"
#include "BottomView.h"
#include "DataContainer.h"
#include "GameSaves.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"
#include "TeamPickerPopup.h"

class TeamScreen : public AbstractPlayerScreen {
    Q_OBJECT
    Q_PROPERTY(QString clubName MEMBER clubName NOTIFY Changed)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
    Q_PROPERTY(TeamPickerPopup* picker READ GetPicker CONSTANT)
public:
    BottomView* GetBottomView() { return &bottomView; }
    TeamPickerPopup* GetPicker() { return &picker; }

    // A coroutine despite its void return type: it rests at co_await until the picker closes.
    // Leaving the picker without a choice gives no team, which becomes "None".
    Q_INVOKABLE void OnPickClick() {
        const auto team = co_await picker.Show(season->GetListTeams(), true);
        clubName = team ? team->City : "None";
        emit Changed();
    }

    // The base class goes first, because it finds the coachTeam whose city is read below.
    void OnNavigateTo(INavigationArgs args, bool fromBack) override {
        AbstractPlayerScreen::OnNavigateTo(args, fromBack);
        bottomView.InitScreenManager(*this);
        clubName = coachTeam->City;
        emit Changed();
    }

private:
    QString clubName;
    BottomView bottomView{this};
    TeamPickerPopup picker{this};
};

class AbstractPlayerScreenTest : public ScreenTest {
protected:
    void SetUp() override {
        qmlRegisterType<TeamScreen>("Quindrel.Test", 1, 0, "TeamScreen");
        FoundLeague();
    }
};

TEST_F(AbstractPlayerScreenTest, KnowsTheLeagueAndTheUsersClub) {
    Open("Test/Team");
    const auto& screen = Current<TeamScreen>();
    EXPECT_EQ(screen.season->GetListTeams().size(), 20u);
    EXPECT_EQ(screen.coachTeam->Id, DataContainer::Instance().getPlayerTeamId());
    EXPECT_TRUE(Shows(screen.coachTeam->City));
}

TEST_F(AbstractPlayerScreenTest, OpensEmptyWhereThereIsNoLeague) {
    // Leaves a save that has no league in it. The warning is announced before the screen opens, as
    // it comes during the opening.
    DataContainer::Instance().RestartGame();
    GameSaves::AddNewSave();
    ExpectWarning("No league");
    Open("Test/Team");
    EXPECT_TRUE(Shows("Pick a club"));
}

TEST_F(AbstractPlayerScreenTest, FindsAnotherClubForAUserWhoseOwnIsGone) {
    // An id that fits no club. The screen falls back to the first club of the list and writes it
    // into DataContainer, where the check reads it.
    DataContainer::Instance().GetPlayer()->TeamId = "nowhere";
    Open("Test/Team");
    EXPECT_EQ(DataContainer::Instance().getPlayerTeamId(), Current<TeamScreen>().season->GetListTeams().front()->Id);
}

TEST_F(AbstractPlayerScreenTest, MainPlacesStayWhenTheBackKeyIsPressed) {
    Open("Test/Team");
    Open("Test/Team");
    // Opened twice, the place must not lie upon itself: the same object has to stay on top after
    // the back key.
    const AbstractScreen* top = screens->GetCurrentScreen();
    GoBack();
    EXPECT_EQ(screens->GetCurrentScreen(), top);
}

TEST_F(AbstractPlayerScreenTest, PicksAClubByItsCity) {
    Open("Test/Team");
    auto& screen = Current<TeamScreen>();
    // Sets the flag by the first letter, so that the picture can show clubs with and without it.
    for (const auto& team : screen.season->GetListTeams()) team->EconomyIsRebuilding = team->City.startsWith('B');
    Tap("Pick a club");
    SavePicture("TeamPicker");
    const QString city = screen.season->GetListTeams()[7]->City;
    Tap(city);
    EXPECT_TRUE(Shows(city));
    Tap("Pick a club");
    GoBack();
    EXPECT_TRUE(Shows("None"));
}

#include "AbstractPlayerScreenTest.moc"
