/*
 * Founds a league in which the user guides a single player, trains him and plays whole seasons.
 * SportTest is the fixture underneath and must offer FoundLeague for a sport and a config, whose
 * result is cast to SportSeason. StartCareer has to come first, since the other methods use the
 * season and the player it sets up.
 */
#pragma once
#include "DataContainer.h"
#include "MyPlayerEngine.h"
#include "SeasonConfig.h"
#include "Sport.h"
#include "VoEngine.h"

// One player's career, without a window, in a sport in which he can learn so many skills.
template <class SportTest, class SportSeason, int SKILLS> class CareerTest : public SportTest {
protected:
    void StartCareer(const MyPlayerEngine::Beginning& beginning) {
        const std::shared_ptr config = Sport::Current().MakeConfig();
        // Set before the league is founded, so that it is founded in this mode.
        config->IsMyFranchisePlayerMode = true;
        season = std::dynamic_pointer_cast<SportSeason>(this->FoundLeague(Sport::CurrentType(), config));
        engine.StartCareer(*season, *season->ListTeams[0], beginning);
    }

    auto Team() { return season->GetTeamById(DataContainer::Instance().getPlayerTeamId()); }
    auto Player() { return Team()->GetPlayerById(engine.GetPlayer()->PlayerId); }

    // The cheapest lesson, until the points are spent.
    void Train() {
        const auto& star = *engine.GetPlayer();
        const auto worst = [&] {
            int skill = 0;
            for (int other = 1; other < SKILLS; ++other)
                if (star.GetRatingByIndex(other) < star.GetRatingByIndex(skill)) skill = other;
            return skill;
        };
        // The weakest skill is looked up again for each lesson, and among equals the lowest index
        // wins: ratings of 60, 55 and 55 give skill 1. It ends when even the weakest has reached
        // 99 or TrainPlayer refuses.
        while (star.GetRatingByIndex(worst()) < 99 && engine.TrainPlayer(*season, worst(), 1)) {}
    }

    void PlaySeason() {
        if (season->IsOffseason) VoEngine::EndOffseason(*season);
        while (!season->IsSeasonComplete()) {
            VoEngine::FinishGameDay(*season, false);
            if (season->CurrentDay % 10 == 0) Train();
        }
    }

    MyPlayerEngine& engine = MyPlayerEngine::GetInstance();
    std::shared_ptr<SportSeason> season;
};
