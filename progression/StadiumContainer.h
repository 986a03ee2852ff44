#pragma once
#include "Stadium.h"

#include <memory>

// The stadiums of the game that is open, in the league's order; read on first use. There are none in the arcade.
class StadiumContainer {
public:
    std::vector<Stadium>& GetListStadiums();
    Stadium* GetStadiumByTeamId(const QString& teamId);         // none for a club without a ground
    void SaveListStadiums();
    void RestartGame() { listStadiums = nullptr; }

private:
    std::shared_ptr<std::vector<Stadium>> listStadiums;
};
