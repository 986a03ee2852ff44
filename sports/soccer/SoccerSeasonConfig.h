#pragma once
#include "SeasonConfig.h"

struct SoccerSeasonConfig : SeasonConfig {
    int CountryId = 0;
    bool AreInjuriesEnabled = false;        // the daily injury asks this one
};
