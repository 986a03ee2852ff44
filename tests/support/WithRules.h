#pragma once
#include "LeagueRules.h"
#include "SeasonConfig.h"
#include "Sport.h"

// While it lives a sport is played under other rules: a league of its own kind is nothing but these.
template <class SportType, GameType TYPE> class WithRules : public SportType {
public:
    LeagueRules rules = SportType::GetRules({});

    WithRules() { Sport::Add(TYPE, *this); }
    ~WithRules() override { Sport::Add(TYPE, usual); }
    const LeagueRules& GetRules(const SeasonConfig&) const override { return rules; }

private:
    Sport& usual = Sport::Of(TYPE);
};
