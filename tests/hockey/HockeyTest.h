#pragma once
#include "DataContainer.h"
#include "GameSaves.h"
#include "GameTest.h"
#include "HockeyDataContainer.h"
#include "HockeyGame.h"
#include "HockeySeason.h"
#include "RandomExtension.h"
#include "VoEngine.h"

// The engine as it starts for hockey.
class HockeyTest : public GameTest {
protected:
    HockeyTest() : GameTest(GameType::Hockey) {}

    static std::shared_ptr<HockeyTeam> MakeClub(const QString& city) {
        const auto club = std::make_shared<HockeyTeam>(city, "Skaters", "#1f5fb0");
        club->GenerateTeam({}, SeasonConfig());
        return club;
    }

    static std::shared_ptr<HockeySeason> FoundHockeyLeague() {
        GameSaves::AddNewSave();
        const auto club = std::make_shared<HockeyTeam>("Boston", "Lamplighters", "#c8102e");
        club->Conference = SportsTeam::CONFERENCE_EAST;
        VoEngine::FoundLeague(club, std::make_shared<SeasonConfig>(), true);
        return HockeyDataContainer::Instance().GetSeason();
    }

    static void FinishDay(HockeySeason& season, bool isSaved = false) {
        const int day = season.CurrentDay;
        const bool wasPreseason = season.IsPreseason;
        VoEngine::FinishGameDay(season, isSaved);
        ASSERT_TRUE(season.CurrentDay == day + 1 || (wasPreseason && !season.IsPreseason)) << "day " << day << " wasn't finished";
    }
};
