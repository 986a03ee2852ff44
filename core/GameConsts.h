/*
 * Gives compile-time numbers for calendar, morale, ages and ratings; being inline constexpr, they
 * can be included in many sources without clashing at link time.
 */
#pragma once

// What the seasons of all sports share; days count from the season's start.
namespace GameConsts {
inline constexpr int ENERGY_REST_BONUS = 20;
// The maluses carry their minus sign, so adding -7 lowers a value; subtracting it would raise it.
inline constexpr int MORAL_WIN_BONUS = 10, MORAL_LOSS_MALUS = -7, MORALE_NOT_PLAYING_MALUS = -1;
inline constexpr int ALL_STAR_PREVIEW_DAY = 30, ALL_STAR_DAY = 40;
inline constexpr int DEFENSIVE_PLAYERS_YEAR_ELECTION_DAY = 76, POSITION_PLAYERS_YEAR_ELECTION_DAY = 78, MVP_ELECTION_DAY = 79,
                     ROTY_ELECTION_DAY = 80, CROWNS_ELECTION_DAY = 81;
inline constexpr int REBUILDING_START_DAY = 35, TRADE_PERIOD_END_DAY = 45, LEGENDS_CONTEST_CITY_DAY = 22, MORVANE_DAY = 13;
inline constexpr int OFFSEASON_MIN_DAYS = 32, OFFSEASON_FREE_AGENCY_DAY = 3, OFFSEASON_DAY_BEFORE_MAX_BUDGET = 20;
inline constexpr int GAME_START_PAYROLL_BONUS = 5;
inline constexpr int PLAYER_RETIREMENT_MIN_AGE = 33;
// All three lie above PLAYER_RETIREMENT_MIN_AGE, 33; the AI's 38 is the lowest, the legendary 45
// the highest.
inline constexpr int AGE_TO_RETIRE_FOR_GOOD = 42, AGE_TO_RETIRE_FOR_GOOD_AI = 38, AGE_TO_RETIRE_FOR_GOOD_LEGENDARY = 45;
inline constexpr int HOF_RATING_THRESHOLD = 93, HOF_VORP_THRESHOLD = 500;
inline constexpr int MAX_PRICE_FREE_AGENT = 32, TRADE_MAX_RATING_FOR_AUTO_TRADE = 85;
inline constexpr int TRAINING_MAX_LEVEL = 5;
inline constexpr int MAX_FANS_POPULARITY = 10000;
}
