#include "AbstractPlayerScreen.h"
#include "BottomView.h"
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

class TeamScreen : public AbstractPlayerScreen {
    Q_OBJECT
    Q_PROPERTY(QString clubName MEMBER clubName NOTIFY Changed)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
public:
    BottomView* GetBottomView() { return &bottomView; }

    void OnNavigateTo(INavigationArgs args, bool fromBack) override {
        AbstractPlayerScreen::OnNavigateTo(args, fromBack);
        bottomView.InitScreenManager(*this);
        clubName = coachTeam->City;
        emit Changed();
    }

private:
    QString clubName;
    BottomView bottomView{this};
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
    EXPECT_EQ(screen.season->ListTeams.size(), 20u);
    EXPECT_EQ(screen.coachTeam->Id, DataContainer::Instance().getPlayerTeamId());
    EXPECT_TRUE(Shows(screen.coachTeam->City));
}

TEST_F(AbstractPlayerScreenTest, FindsAnotherClubForAUserWhoseOwnIsGone) {
    DataContainer::Instance().GetPlayer()->TeamId = "nowhere";
    Open("Test/Team");
    EXPECT_EQ(DataContainer::Instance().getPlayerTeamId(), Current<TeamScreen>().season->ListTeams.front()->Id);
}

TEST_F(AbstractPlayerScreenTest, MainPlacesStayWhenTheBackKeyIsPressed) {
    Open("Test/Team");
    Open("Test/Team");
    const AbstractScreen* top = screens->GetCurrentScreen();
    GoBack();
    EXPECT_EQ(screens->GetCurrentScreen(), top);
}

#include "AbstractPlayerScreenTest.moc"
