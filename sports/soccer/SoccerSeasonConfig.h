#pragma once
#include "SeasonConfig.h"

struct SoccerSeasonConfig : SeasonConfig {
    int CountryId = 0;
    bool AreInjuriesEnabled = false;        // as it was founded; the season has the switch
};
