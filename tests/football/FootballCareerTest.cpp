/*
 * Plays three seasons with one quarterback and checks that his career's assists are the passes
 * completed in all of them.
 */
#include "CareerTest.h"
#include "FootballTest.h"

using FootballCareerTest = CareerTest<FootballTest, FootballSeason, MyFranchisePlayer::SKILLS>;

TEST_F(FootballCareerTest, WhatAQuarterbackHasThrownCountsInAllHisYears) {
    StartCareer({.Name = "Tolvanen", .Position = FootballPlayer::Quarterback});
    int passes = 0;
    for (int year = 1; year <= 3; ++year) {
        if (year > 1) engine.StayForNextSeason(*season, *Team());
        PlaySeason();
        // Added up year by year, as the season's figures alone don't hold the earlier years.
        passes += Player()->SeasonFigures.PassingMade;
    }
    EXPECT_GT(passes, Player()->SeasonFigures.PassingMade);
    EXPECT_EQ(MyPlayerEngine::Rules().GetCareer(*Player()).Assists, passes);
}
