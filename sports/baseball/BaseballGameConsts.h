#pragma once

// Baseball's numbers that more than one class needs.
namespace BaseballGameConsts {
inline constexpr int SEASON_LENGTH = 82;
inline constexpr int BATTING_LINEUP_COUNT = 9, INNINGS_PER_MATCH = 9;

// A club never has fewer, and looks for as many.
inline constexpr int MIN_BATTERS_COUNT = 12, MIN_STARTERS_COUNT = 4, MIN_RELIEVERS_COUNT = 2;
inline constexpr int IDEAL_STARTERS_COUNT = 5, IDEAL_RELIEVERS_COUNT = 3;

inline constexpr float LEAGUE_STEALS_SUCCESS = 0.7f, LEAGUE_STEALS_ATTEMPTS = 0.3f;
inline constexpr double LEAGUE_RUNS_PER_OUT = 0.1788888888888889;
inline constexpr double COACHING_BATTER_BONUS = 5, COACHING_PITCHER_BONUS = 5;      // points of batting average
}
