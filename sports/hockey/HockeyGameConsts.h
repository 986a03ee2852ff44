#pragma once

namespace HockeyGameConsts {
inline constexpr int DAYS_IN_SEASON = 82;

// What an average man does in a season; newcomers are drawn around it.
inline constexpr double OFFENSE_AVERAGE_GOALS = 15.182, OFFENSE_AVERAGE_ASSISTS = 22.091, OFFENSE_AVERAGE_SHOTS = 135.182,
                        OFFENSE_AVERAGE_BLOCKS = 38.818, OFFENSE_AVERAGE_HITS = 92.818, OFFENSE_FACEOFF_NUMBER = 300;
inline constexpr double DEFENSE_AVERAGE_GOALS = 8, DEFENSE_AVERAGE_ASSISTS = 21.8, DEFENSE_AVERAGE_SHOTS = 114.2, DEFENSE_AVERAGE_BLOCKS = 92.2,
                        DEFENSE_AVERAGE_HITS = 89.4;
inline constexpr double GOALIE_AVERAGE_SHOTS_AGAINST = 369.5, GOALIE_AVERAGE_WINS_PERCENTAGE = 0.66;
inline constexpr double AVERAGE_SHOOTING_PERCENTAGE = 0.09;
inline constexpr int SHOTS_PER_GOAL = 5;            // at least

inline constexpr double OFFENSE_FACEOFF_CENTER_PERCENTAGE = 0.52, OFFENSE_FACEOFF_WING_PERCENTAGE = 0.46, DEFENSE_FACEOFF_PERCENTAGE = 0.5;

// Who is dressed: four lines of three, three pairs and a goalkeeper. A squad is never smaller than that and a second keeper.
inline constexpr int LINES_COUNT = 4, PAIRS_COUNT = 3;
inline constexpr int MIN_OFFENSE_PLAYERS_COUNT = 3 * LINES_COUNT, MIN_DEFENSE_PLAYERS_COUNT = 2 * PAIRS_COUNT, MIN_GOALIES_PLAYERS_COUNT = 2;

// The match, in seconds.
inline constexpr int PERIOD_DURATION = 1200, ACTION_DURATION = 11, PERIODS = 3;
inline constexpr int ACTIONS_PER_GAME = 436;        // what is counted by the match becomes a chance by the action
}
