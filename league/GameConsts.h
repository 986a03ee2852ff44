#pragma once

// What the seasons of all sports share; days count from the season's start.
namespace GameConsts {
inline constexpr int OFFSEASON_MIN_DAYS = 32, OFFSEASON_FREE_AGENCY_DAY = 3, OFFSEASON_DAY_BEFORE_MAX_BUDGET = 20;
inline constexpr int AGE_TO_RETIRE_FOR_GOOD = 42, AGE_TO_RETIRE_FOR_GOOD_AI = 38, AGE_TO_RETIRE_FOR_GOOD_LEGENDARY = 45;
inline constexpr int TRAINING_MAX_LEVEL = 5;
inline constexpr int MAX_FANS_POPULARITY = 10000;
}
