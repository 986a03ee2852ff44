#pragma once
#include "Stadium.h"
#include "StadiumChefChallenge.h"

#include <memory>

// The stadiums of the game that is open, in the league's order; read on first use. There are none in the arcade.
class StadiumContainer {
public:
    std::vector<Stadium>& GetListStadiums();
    Stadium* GetStadiumByTeamId(const QString& teamId);         // none for a club without a ground
    void SaveListStadiums();

    std::vector<StadiumSouvenir>& GetListSouvenirs();           // the monuments of the user's club
    void SaveListSouvenirs();

    StadiumChefChallenge* GetChefChallenge();                   // none while no show runs
    void SaveChefChallenge(const StadiumChefChallenge& challenge);
    void SaveChefChallenge();                                   // the one that runs
    void ResetChefChallenge();

    void RestartGame() { *this = {}; }

private:
    std::shared_ptr<std::vector<Stadium>> listStadiums;
    std::optional<std::vector<StadiumSouvenir>> listSouvenirs;
    std::optional<std::shared_ptr<StadiumChefChallenge>> chefChallenge;
};
