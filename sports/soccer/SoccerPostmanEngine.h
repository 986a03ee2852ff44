#pragma once
#include "BasePostmanEngine.h"

// The letters that only soccer sends.
class SoccerPostmanEngine : public BasePostmanEngine {
public:
    void SendGoalOfYearMessage(const SportsPlayer& player, const SportsTeam& team) override;
};
