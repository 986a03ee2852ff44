#pragma once

namespace SoccerGameConsts {
inline constexpr int MAX_CONTRACT_DURATION = 3;
inline constexpr int DAYS_IN_SEASON = 40;
inline constexpr int PRESEASON_DAYS = 5;
inline constexpr int TEAMS_IN_LEAGUE = 20;
inline constexpr int TEAMS_IN_PLAYOFFS = 16;
}
