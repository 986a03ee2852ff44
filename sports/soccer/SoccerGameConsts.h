/*
 * Compile-time limits for seasons and contracts; the season length scales the goal-based points
 * projection.
 */
#pragma once

namespace SoccerGameConsts {
inline constexpr int MAX_CONTRACT_DURATION = 3;
inline constexpr int DAYS_IN_SEASON = 40;
inline constexpr int PRESEASON_DAYS = 5;
}
