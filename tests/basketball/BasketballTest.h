/*
 * Gives the basketball tests their common ground: the sport is switched before each test, and
 * helpers make clubs, found a league and play days or matches to their end. MakeEvenClub takes
 * most chance out of a squad, for tests that compare men.
 */
#pragma once
#include "BasketballDataContainer.h"
#include "BasketballGame.h"
#include "BasketballSeason.h"
#include "DataContainer.h"
#include "GameTest.h"
#include "RandomExtension.h"
#include "VoEngine.h"

// The engine as it starts for basketball.
class BasketballTest : public GameTest {
protected:
    BasketballTest() { VoEngine::ChangeSport(GameType::Basketball); }

    static std::shared_ptr<BasketballTeam> MakeClub(const QString& city) {
        const auto club = std::make_shared<BasketballTeam>(city, "Herons", "#1f5fb0");
        club->GenerateTeam({}, SeasonConfig());
        return club;
    }

    // Two for each position and one more, all alike.
    static std::shared_ptr<BasketballTeam> MakeEvenClub(const QString& city, double coeff = 1) {
        const auto club = std::make_shared<BasketballTeam>(city, "Herons", "#1f5fb0");
        // The numbers 0 to 10 give position 0 to the men 0, 5 and 10, and two men to each other
        // position.
        for (int i = 0; i < 11; ++i) {
            const auto player = BasketballPlayer::GeneratePlayer("Frost", BasketballPlayer::PositionType(i % 5), SportsPlayer::PLAYER_LEVEL_NORMAL, coeff);
            player->DefenseRating = 50, player->Energy = 100, player->Potential = 0;
            club->AddNewPlayer(player, false);
        }
        club->OrganizePositions();
        return club;
    }

    std::shared_ptr<BasketballSeason> FoundBasketballLeague() { return std::dynamic_pointer_cast<BasketballSeason>(FoundLeague(GameType::Basketball)); }

    static void FinishDay(BasketballSeason& season) {
        const int day = season.CurrentDay;
        VoEngine::FinishGameDay(season, false);
        // A fatal failure leaves only this helper, so a caller that loops has to check for it and
        // stop.
        ASSERT_EQ(season.CurrentDay, day + 1) << "day " << day << " wasn't finished";
    }

    static void Finish(BasketballGame& game) {
        while (!game.IsFinished) game.PlayNextAction();
    }
};
