#pragma once
#include "OrderedMap.h"

// How far the user has come in the saga.
struct SagaProgression {
    int CurrentSagaMapId = -1, CurrentSagaMapLevelId = -1;
    int CurrentSeriesWins = 0, CurrentSeriesLoses = 0;
    int CurrentSagaMapProgression = 0;
    OrderedMap<int, std::vector<int>> MapSagaIdAndStars;
};

// And in the season pass.
struct BattlePassProgression {
    int CurrentWeek = -1, LastClaimedFreeRewardLevel = -1, LastClaimedPremiumRewardLevel = -1;
    std::vector<int> ListSeasonTitles;
};
