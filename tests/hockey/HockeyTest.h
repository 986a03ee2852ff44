/*
 * Sets the engine to hockey and gives the hockey tests a club, a league and a checked way to
 * finish a day.
 */
#pragma once
#include "DataContainer.h"
#include "GameTest.h"
#include "HockeyDataContainer.h"
#include "HockeyGame.h"
#include "HockeySeason.h"
#include "RandomExtension.h"
#include "VoEngine.h"

// The engine as it starts for hockey.
class HockeyTest : public GameTest {
protected:
    HockeyTest() { VoEngine::ChangeSport(GameType::Hockey); }

    static std::shared_ptr<HockeyTeam> MakeClub(const QString& city) {
        const auto club = std::make_shared<HockeyTeam>(city, "Skaters", "#1f5fb0");
        club->GenerateTeam({}, SeasonConfig());
        return club;
    }

    std::shared_ptr<HockeySeason> FoundHockeyLeague() { return std::dynamic_pointer_cast<HockeySeason>(FoundLeague(GameType::Hockey)); }

    // An ASSERT returns from this function alone, so callers wrap it in ASSERT_NO_FATAL_FAILURE to
    // stop their loops.
    static void FinishDay(HockeySeason& season, bool isSaved = false) {
        const int day = season.CurrentDay;
        const bool wasPreseason = season.IsPreseason;
        VoEngine::FinishGameDay(season, isSaved);
        // The step that ends the preseason may leave CurrentDay as it was.
        ASSERT_TRUE(season.CurrentDay == day + 1 || (wasPreseason && !season.IsPreseason)) << "day " << day << " wasn't finished";
    }
};
