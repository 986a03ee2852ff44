/*
 * Takes one star from full training to the top level of the favourite player screen. The test
 * first trains him until the menu offers to make him a superstar, then sets a goal and lets real
 * matches count towards it. After that it levels him up twice, restarts the program, checks what
 * was kept, and levels him up twice more. Pointers to the season and its players are fetched again
 * whenever the scene or the program has been started anew.
 */
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"

class FavoritePlayerScreenTest : public ScreenTest {};

TEST_F(FavoritePlayerScreenTest, ASuperstarGrowsWithHisGoals) {
    auto season = FoundLeague();
    auto team = season->ListTeams[0];
    auto star = team->GetListPlayingPlayersAtPosition(SoccerPlayer::Middle)[0];
    const PlayerDetailsArgs page{.TeamId = team->Id, .PlayerId = star->Id};
    DataContainer::Instance().GetPlayer()->SeasonsCount = 2;
    star->PlayerLevel = SportsPlayer::PLAYER_LEVEL_ALL_STAR;
    star->DefenseRating = 60;
    team->TrainingPoints = 100'000;
    // The menu is checked before each skill is trained, so even the last round still has one left
    // to learn.
    for (int skill = SoccerPlayer::TrainShooting; skill <= SoccerPlayer::TrainDefense; ++skill) {
        Open("Lineup/PlayerDetails", page), Tap("MenuButton");
        EXPECT_FALSE(Shows("Make a superstar")) << "there is still something to learn";
        GoBack();
        while (star->CanBeTrained(SoccerPlayer::TrainingType(skill))) season->TrainPlayer(*star, *team, SoccerPlayer::TrainingType(skill));
    }
    // Measured after the training, so that what is added later comes from the levels alone.
    const int defence = star->GetDefenseRating(false);

    screens->DisplayScene("GameScene");
    Settle();
    Open("Lineup/PlayerDetails", page);
    Tap("MenuButton"), Tap("Make a superstar");
    SavePicture("FavoritePlayerQuestion");
    Tap("Yes, " + star->GetGenderQualifier());
    ASSERT_EQ(CurrentName(), "FavoritePlayerScreen");
    Tap("ResetGoalButton"), Tap("Draw");

    auto& goals = PlayerGoalsEngine::GetInstance();
    // The loop below stops at day 38 or at the first failure, so a star without progress fails the
    // check instead of hanging the test.
    GoBack(), GoBack();
    while (goals.GetPlayerGoal(*star)->CurrentProgress == 0 && season->CurrentDay < 38 && !HasFailure()) GoOn();
    EXPECT_GT(goals.GetPlayerGoal(*star)->CurrentProgress, 0) << "his matches count";
    // The level is read again for each picture, so the names before and after the tap follow it.
    const auto levelUp = [&] {
        goals.IncrementGoalCounter(*star, 1000);
        Open("Lineup/FavoritePlayer");
        SavePicture("FavoritePlayerGoalMet" + QString::number(goals.GetPlayerCurrentLevel(*star)));
        Tap("LevelUpButton");
        SavePicture("FavoritePlayerLevelUp" + QString::number(goals.GetPlayerCurrentLevel(*star)));
        Tap("Close");
    };
    levelUp(), levelUp();
    RestartProgram();
    season = SoccerDataContainer::Instance().GetSeason();
    // The id is read from the old star before the pointer moves to the one in the reloaded season.
    team = season->ListTeams[0], star = team->GetPlayerById(star->Id);
    EXPECT_EQ(star->GetDefenseRating(false), defence + 10);
    EXPECT_EQ(goals.GetPlayerCurrentLevel(*star), 2);
    screens->DisplayScene("GameScene");
    Settle();
    season = SoccerDataContainer::Instance().GetSeason();
    star = season->ListTeams[0]->GetPlayerById(star->Id);
    levelUp(), levelUp();
    EXPECT_TRUE(goals.HasReachedMaxLevel(*star));
    EXPECT_FALSE(Shows("LevelUpButton") || Shows("ResetGoalButton"));
    SavePicture("FavoritePlayerTop");
}
