/*
 * Follows challenges from being dealt out to being paid: the clock or a load brings them, progress
 * completes them, and FinishChallenge turns a completed one into its reward. Open founds a league
 * and then reports the save as loaded, and tests that restart the program report it again before
 * they look at the engine. The engine is one shared object, so the tests move the clock, the
 * season's settings or the stored data and ask it again.
 */
#include "AchievementsEngine.h"
#include "ChallengesEngine.h"
#include "Clock.h"
#include "DataContainer.h"
#include "FrontOfficeEngine.h"
#include "GameTest.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "PlayerProfile.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "TimeUtils.h"
#include "VoEngine.h"

class ChallengesEngineTest : public GameTest {
protected:
    void Open() {
        season = FoundLeague();
        VoEngine::OnGameSaveLoaded();
    }

    ChallengesEngine& engine = ChallengesEngine::GetInstance();
    std::shared_ptr<SoccerSeason> season;
};

TEST_F(ChallengesEngineTest, EachDayAndEachWeekBringNewOnes) {
    Open();
    const auto counts = [&] { return std::tuple(engine.GetDailyChallenges().size(), engine.GetWeeklyChallenges().size(), engine.GetStarterChallenges().size()); };
    EXPECT_EQ(counts(), std::tuple(6, 4, 1));
    EXPECT_FALSE(engine.UpdateChallenges(false));

    const auto today = engine.GetDailyChallenges(), thisWeek = engine.GetWeeklyChallenges();
    // A day and one millisecond makes the daily tasks due but not the weekly ones.
    Clock::Advance(qint64(TimeUtils::DAY_MS) + 1);
    EXPECT_TRUE(engine.UpdateChallenges(false));
    EXPECT_EQ(counts(), std::tuple(6, 4, 1));
    EXPECT_NE(engine.GetDailyChallenges()[0].Id, today[0].Id);
    EXPECT_EQ(engine.GetWeeklyChallenges()[0].Id, thisWeek[0].Id);
}

// Years ahead, the user took his bonus and got tasks. Since then the clock is right.
TEST_F(ChallengesEngineTest, TasksAndBonusGoOnAfterAWrongClock) {
    Open();
    const qint64 now = Clock::NowMs(), day = qint64(TimeUtils::DAY_MS);
    // The times noted from here on lie 2000 days ahead, so after the clock is set back they are in
    // the future.
    Clock::Set(now + 2000 * day);
    engine.UpdateChallenges(false);
    DataContainer::Instance().GetPlayer()->UpdateDailyChallengeTime();
    DataContainer::Instance().SavePlayer();
    const QString old = engine.GetWeeklyChallenges()[0].Id;
    Clock::Set(now);
    RestartProgram();
    VoEngine::OnGameSaveLoaded();
    EXPECT_EQ(engine.GetWeeklyChallenges()[0].Id, old);
    // Eight days are more than a week, though the noted time is still 1992 days away. Simply
    // waiting for it would leave the user without new tasks or a bonus for years.
    Clock::Set(now + 8 * day);
    EXPECT_TRUE(engine.UpdateChallenges(false));
    EXPECT_EQ(engine.GetWeeklyChallenges().size(), 4u);
    EXPECT_NE(engine.GetWeeklyChallenges()[0].Id, old);
    EXPECT_TRUE(DataContainer::Instance().GetPlayer()->HasNewDailyBonus());
}

TEST_F(ChallengesEngineTest, ARewardIsGivenOnceAndFiveOfThemOneMore) {
    Open();
    SoccerTeam& team = *season->ListTeams[0];
    const int points = team.TrainingPoints;
    int promised = 0;
    for (auto& challenge : engine.GetDailyChallenges()) {
        promised += challenge.RewardValue;
        engine.FinishChallenge(challenge.Id, team);
        EXPECT_EQ(team.TrainingPoints, points) << "nothing has been done for it";
    }
    // Progress of 50 in these types has to complete the day's tasks, or the list could not be
    // empty at the end.
    for (const auto type : {ChallengeModel::SCORE_POINTS, ChallengeModel::ASSISTS, ChallengeModel::SAVES, ChallengeModel::PLAY_X_GAMES, ChallengeModel::TRAIN_PLAYER,
                            ChallengeModel::STADIUM_MENU, ChallengeModel::PLAY_MP_GAMES})
        engine.AddProgressToChallengesOfType(type, 50, false);
    const auto today = engine.GetDailyChallenges();
    // The second round must add nothing: the sum at the end allows for each reward once.
    for (int i = 0; i < 2; ++i)
        for (auto& challenge : today) engine.FinishChallenge(challenge.Id, team);

    RestartProgram();
    VoEngine::OnGameSaveLoaded();
    // Read from the reloaded season, because the member still points to the league from before the
    // restart.
    EXPECT_EQ(SoccerDataContainer::Instance().GetSeason()->ListTeams[0]->TrainingPoints, points + promised);
    EXPECT_TRUE(engine.GetDailyChallenges().empty());
}

TEST_F(ChallengesEngineTest, TheRoadLeadsFromItsFirstStepToItsLast) {
    Open();
    const QString achievement = AchievementsEngine::GetInstance().Achievements.MapAchievements.at(1).Id;
    for (int steps = 0; engine.IsOnStarterRoad(); ++steps) {
        // Ends the test if the road doesn't, as the loop itself has no other limit.
        ASSERT_LT(steps, 20);
        EXPECT_FALSE(AchievementsEngine::GetInstance().HasUnlockedAchievement(achievement));
        for (auto& step : engine.GetStarterChallenges()) {
            engine.AccomplishStarterChallenge(ChallengesEngine::StarterChallenge(step.StarterId));
            engine.FinishChallenge(step.Id, *season->ListTeams[0]);
        }
    }
    EXPECT_TRUE(AchievementsEngine::GetInstance().HasUnlockedAchievement(achievement));
    EXPECT_FALSE(engine.GetStarterChallenges().empty()) << "there are honours beside the road";
}

TEST_F(ChallengesEngineTest, AGameFromBeforeThereWereTasksGetsItsOwn) {
    Open();
    // Leaves a save that has a league but no stored challenges; after loading it the starter list
    // has to be as long as in a new game.
    DataContainer::Instance().DataSaver->Delete("PREFS_CHALLENGES", true);
    RestartProgram();
    VoEngine::OnGameSaveLoaded();
    EXPECT_EQ(engine.GetStarterChallenges().size(), 1);
}

TEST_F(ChallengesEngineTest, ATaskAboutOnePlayerIsHisAlone) {
    Open();
    // The same minimum and maximum fix X at 2, so the finished text is known but for the player's
    // name.
    engine.ChallengeModels.ListChallengeModels.push_back({.Id = "his", .Title = "His day", .Description = "PLAYER scores X goals.", .XMinValue = 2, .XMaxValue = 2,
                                                          .IsEligibleForPlayerProcedural = true, .PlayerProceduralMessage = "COACH, watch PLAYER. FASSISTANT"});
    const SoccerTeam& team = *season->ListTeams[0];
    MinorCoach leader;
    leader.FirstName = "Ann", leader.Name = "Ferrow";
    FrontOfficeEngine::GetInstance().GetCoaches().LeaderCoach = leader;
    IPostmanEngine& postman = DataContainer::Instance().GetPostmanEngine();
    // A call need not produce a task, so it is repeated until one is there, at most 2000 times.
    for (int i = 0; i < 2000 && !engine.GetProceduralChallengeForPlayerId(); ++i) engine.GenerateProceduralChallengeIfNeeded(team, postman);
    const Challenge* challenge = engine.GetProceduralChallengeForPlayerId();
    ASSERT_TRUE(challenge);
    const auto player = team.GetPlayerById(challenge->PlayerId);
    EXPECT_EQ(challenge->Description, player->Name + " scores 2 goals.");
    const PostmanMessage& letter = postman.GetListAllMessages().back();
    EXPECT_EQ(letter.sender, "Ann Ferrow");
    EXPECT_TRUE(letter.body.contains(player->Name) && letter.body.endsWith("Ann"));
    // Goals without a player's id don't count for him; with his id the same call brings progress
    // to 1.
    engine.AddProgressToChallengesOfType(ChallengeModel::SCORE_POINTS, 1, false);
    EXPECT_EQ(challenge->Progress, 0);
    engine.AddProgressToChallengesOfType(ChallengeModel::SCORE_POINTS, 1, false, player->Id);
    EXPECT_EQ(challenge->Progress, 1);
}

TEST_F(ChallengesEngineTest, WhoMeetsNoOtherCoachesIsntSentToThem) {
    Open();
    const SeasonConfig usual = *season->SeasonConfig;
    const auto isAskedFor = [&] {
        bool isSent = false;
        // What is dealt varies, so one such task in twenty rounds is enough to count as being
        // asked.
        for (int week = 0; week < 20; ++week) engine.ResetChallenges(), isSent |= std::ranges::any_of(engine.ListChallenges, &Challenge::IsTiedToMp);
        return std::pair(isSent, !AchievementsEngine::GetInstance().GetReachable(*season, Achievement::MP).empty());
    };
    EXPECT_EQ(isAskedFor(), std::pair(true, true));
    // One option at a time on top of the usual settings; either must remove both the tasks and the
    // achievements.
    for (auto option : {&SeasonConfig::IsCoachCareerMode, &SeasonConfig::IsGodMode}) {
        *season->SeasonConfig = usual;
        (*season->SeasonConfig).*option = true;
        EXPECT_EQ(isAskedFor(), std::pair(false, false));
    }
}

TEST_F(ChallengesEngineTest, WhatCannotBeDoneIsReplaced) {
    Open();
    // Forces the case: no weekly task can be kept, yet there must be four again afterwards.
    for (auto& challenge : engine.ListChallenges)
        if (challenge.IsWeekly) challenge.Type = ChallengeModel::PLAY_MP_GAMES;
    engine.ReplaceMpChallengesIfNeeded(*season);
    EXPECT_EQ(engine.GetWeeklyChallenges().size(), 4);
    EXPECT_TRUE(std::ranges::none_of(engine.ListChallenges, &Challenge::IsTiedToMp));
}
