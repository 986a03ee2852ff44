#pragma once
#include "LeagueRules.h"
#include "SeasonConfig.h"
#include "SoccerSport.h"

// While it lives football is played under a calendar with an early draft day, which needs no other sport to be there.
class DraftingSoccer : public SoccerSport {
public:
    static constexpr int PROSPECTS_DAY = 3, DRAFT_DAY = 6;

    DraftingSoccer() {
        rules.ProspectsDay = PROSPECTS_DAY;
        rules.DraftDay = DRAFT_DAY;
        rules.UniversitiesDay = 12, rules.UniversitiesReminderDay = 14;
        Sport::Add(GameType::Soccer, *this);
    }
    ~DraftingSoccer() override { Sport::Add(GameType::Soccer, usual); }
    const LeagueRules& GetRules(const SeasonConfig&) const override { return rules; }

    LeagueRules rules = SoccerSport::GetRules({});

private:
    Sport& usual = Sport::Of(GameType::Soccer);
};
