/*
 * Shared ground for the football tests: it switches the engine to football and offers helpers that
 * make a club, look up a play, found a league and finish a day. The helpers are static where they
 * need nothing from the fixture.
 */
#pragma once
#include "FootballDataContainer.h"
#include "FootballGameConsts.h"
#include "GameTest.h"
#include "RandomExtension.h"
#include "VoEngine.h"

// The engine as it starts for football.
class FootballTest : public GameTest {
protected:
    FootballTest() { VoEngine::ChangeSport(GameType::Football); }

    static std::shared_ptr<FootballTeam> MakeClub(const QString& city) {
        const auto club = std::make_shared<FootballTeam>(city, "Runners", "#1f5fb0");
        club->GenerateTeam({}, SeasonConfig());
        return club;
    }

    // Looks among the plays of one side first, then of the other, so the id has to exist in one of
    // them.
    static const FootballGameStrategy& Call(const QString& id) {
        const auto& plays = FootballGameStrategies::Get();
        const auto* play = plays.Find(id, true);
        return play ? *play : *plays.Find(id, false);
    }

    std::shared_ptr<FootballSeason> FoundFootballLeague() { return std::dynamic_pointer_cast<FootballSeason>(FoundLeague(GameType::Football)); }

    static void FinishDay(FootballSeason& season, bool isSaved = false) {
        const int day = season.CurrentDay;
        const bool wasPreseason = season.IsPreseason;
        VoEngine::FinishGameDay(season, isSaved);
        // The day goes up by one, except when spring ends, where CurrentDay may start again.
        ASSERT_TRUE(season.CurrentDay == day + 1 || (wasPreseason && !season.IsPreseason)) << "day " << day << " wasn't finished";
    }
};
