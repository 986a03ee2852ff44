/*
 * Does what the tasks ask for, collects the rewards and checks what is left after a restart, a day
 * or a whole season. Tasks are fulfilled by using the game as usual: opening pages, training a
 * player, playing matches. Collect then goes through the three tabs and takes what is ready. Days
 * pass by moving the program's clock, so nobody has to wait for new tasks.
 */
#include "ChallengesScreen.h"
#include "AchievementsEngine.h"
#include "ChallengesEngine.h"
#include "Clock.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "TimeUtils.h"

// A new coach who does what his tasks ask for.
class ChallengesScreenTest : public ScreenTest {
protected:
    ChallengesScreenTest() { comparesPictures = false; }        // the countdown goes on

    void Enter() {
        screens->DisplayScene("GameScene");
        Settle();
        // The introduction isn't there each time the home screen is entered, so it is skipped only
        // if it shows.
        if (Shows("Skip")) Tap("Skip");
    }

    int Collect(const QString& picture = {}) {
        int collected = 0;
        Tap("EventsButton");
        for (const auto tab : {ChallengesScreen::Starter, ChallengesScreen::Weekly, ChallengesScreen::Daily}) {
            Current<ChallengesScreen>().OnTabClick(tab);
            Settle();
            if (!picture.isEmpty()) SavePicture(picture + QString::number(tab));
            // The index moves on only past a row with nothing to collect. After collecting, the
            // same place is looked at again, since another task may have moved up, and the count
            // is read anew for the same reason.
            for (int i = 0; Shows("Challenges") && i < Find("Challenges")->property("count").toInt() && !HasFailure();) {
                QQuickItem* row = Row("Challenges", i);
                if (!Shows("CollectButton", row)) ++i;
                else Tap("CollectButton", row), ++collected;
            }
        }
        GoBack();
        return collected;
    }

    int Points() { return SoccerDataContainer::Instance().GetSeason()->ListTeams[0]->TrainingPoints; }
};

TEST_F(ChallengesScreenTest, TheFirstSeasonIsFullOfThem) {
    const auto season = FoundLeague();
    season->ListTeams[0]->TrainingPoints = 3000;
    Enter();
    EXPECT_FALSE(Shows("EventsUnreadChip"));
    // Looking at the lineup is enough to fulfil a first task, and the chip on the home screen
    // tells of it.
    Tap("LineupButton"), GoBack();
    EXPECT_TRUE(Shows("EventsUnreadChip"));
    while ((season->CurrentDay < 6 || CurrentName() != "NextGameScreen" || Shows("Choice0")) && !HasFailure()) GoOn();
    const SoccerTeam& team = *season->ListTeams[0];
    Open("Lineup/PlayerTraining", PlayerDetailsArgs{.TeamId = team.Id, .PlayerId = team.ListPlayers[0]->Id});
    Tap("TrainButton1"), Tap("Train"), GoBack();
    EXPECT_GE(Collect("Challenges"), 3);

    // Whoever pulls the plug keeps what he has collected, and finds new tasks the next day.
    const int points = Points();
    const auto today = ChallengesEngine::GetInstance().GetDailyChallenges();
    RestartProgram();
    Enter();
    // The points were saved with the collecting, and the second Collect finds nothing, so a
    // restart can't pay the same task twice.
    EXPECT_EQ(Points(), points);
    EXPECT_EQ(Collect(), 0);
    // One day on, and the home screen is entered again to bring the day's six new tasks.
    Clock::Advance(qint64(TimeUtils::DAY_MS));
    Enter();
    EXPECT_EQ(ChallengesEngine::GetInstance().GetDailyChallenges().size(), 6);

    Tap("DailyBonusButton"), Tap("Close");
    // A walk through the pages that tasks ask a new coach to visit.
    Tap("Clubhouse"), Tap("Front office"), GoBack(), Tap("Youth team"), GoBack(), Tap("Trophies"), GoBack();
    Tap("More"), Tap("HelpButton"), GoBack(), Tap("Home");
    while ((DataContainer::Instance().GetPlayer()->SeasonsCount == 1 || Shows("Choice0")) && !HasFailure()) GoOn();
    // Collecting the last rewards is what ends the road and unlocks its achievement, so both are
    // checked after it.
    EXPECT_GT(Collect(), 0);
    EXPECT_FALSE(ChallengesEngine::GetInstance().IsOnStarterRoad());
    EXPECT_TRUE(AchievementsEngine::GetInstance().HasUnlockedAchievement("road"));
}

TEST_F(ChallengesScreenTest, TheRoadWaitsForWhoeverStaysAway) {
    FoundLeague();
    Enter();
    // More than a week without playing. The road must still be open, and staying away mustn't
    // count as having finished it.
    Clock::Advance(8 * qint64(TimeUtils::DAY_MS));
    Open("Challenges");
    EXPECT_TRUE(ChallengesEngine::GetInstance().IsOnStarterRoad());
    EXPECT_FALSE(AchievementsEngine::GetInstance().HasUnlockedAchievement("road"));
}
