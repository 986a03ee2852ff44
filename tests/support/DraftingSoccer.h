#pragma once
#include "SoccerSport.h"
#include "WithRules.h"

// Soccer under a calendar with an early draft day, which needs no other sport to be there.
class DraftingSoccer : public WithRules<SoccerSport, GameType::Soccer> {
public:
    static constexpr int PROSPECTS_DAY = 3, DRAFT_DAY = 6;

    DraftingSoccer() {
        rules.ProspectsDay = PROSPECTS_DAY;
        rules.DraftDay = DRAFT_DAY;
        rules.UniversitiesDay = 12, rules.UniversitiesReminderDay = 14;
    }
};
