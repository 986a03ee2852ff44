#pragma once

namespace BasketGameConsts {
inline constexpr int DAYS_IN_SEASON = 82;

// A squad: five start, in the order of their positions. There are never fewer men than two for each place.
inline constexpr int STARTERS_COUNT = 5, MIN_PLAYERS_COUNT = 10;

// The match, in seconds.
inline constexpr int QUARTER_DURATION = 540, QUARTERS = 4, ACTION_DURATION = 3, NEXT_TURN_DURATION = 8;
inline constexpr int TIMEOUTS_START_NUMBER = 7, TIMEOUT_DURATION = 24;
inline constexpr double ASSISTED_SHOT_PERCENTAGE = 0.45;

// In the street.
inline constexpr int BLACKTOP_PTS = 21;
}
