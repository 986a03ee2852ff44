/*
 * Gives the baseball tests their sport, a generated club, a founded league and a checked way to
 * finish a day.
 */
#pragma once
#include "BaseballDataContainer.h"
#include "BaseballGame.h"
#include "BaseballSeason.h"
#include "DataContainer.h"
#include "GameTest.h"
#include "RandomExtension.h"
#include "VoEngine.h"

// The engine as it starts for baseball.
class BaseballTest : public GameTest {
protected:
    BaseballTest() { VoEngine::ChangeSport(GameType::Baseball); }

    static std::shared_ptr<BaseballTeam> MakeClub(const QString& city) {
        const auto club = std::make_shared<BaseballTeam>(city, "Sluggers", "#1f5fb0");
        club->GenerateTeam({}, SeasonConfig());
        return club;
    }

    std::shared_ptr<BaseballSeason> FoundBaseballLeague() { return std::dynamic_pointer_cast<BaseballSeason>(FoundLeague(GameType::Baseball)); }

    // The day has to move on by one, except when the preseason ends with it. A failed assertion
    // leaves just this method, so callers who must stop wrap it in ASSERT_NO_FATAL_FAILURE.
    static void FinishDay(BaseballSeason& season, bool isSaved = false) {
        const int day = season.CurrentDay;
        const bool wasPreseason = season.IsPreseason;
        VoEngine::FinishGameDay(season, isSaved);
        ASSERT_TRUE(season.CurrentDay == day + 1 || (wasPreseason && !season.IsPreseason)) << "day " << day << " wasn't finished";
    }
};
