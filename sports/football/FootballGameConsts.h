#pragma once

namespace FootballGameConsts {
inline constexpr int SEASON_LENGTH = 17;

// What an average man does in a season; newcomers are drawn around it.
inline constexpr double AVERAGE_PASSING_ATTEMPTS = 580, AVERAGE_PASSING_SHARE = 350 / 580.0, AVERAGE_PASSING_YARDS = 5208, AVERAGE_SACKS_TAKEN = 27;
inline constexpr double AVERAGE_RUSHING_ATTEMPTS = 347, AVERAGE_RUSHING_YARDS = 1801;
inline constexpr double AVERAGE_TARGETS = 163, AVERAGE_RECEPTIONS_SHARE = 115 / 163.0, AVERAGE_RECEIVING_YARDS = 1023;
inline constexpr double AVERAGE_FG_ATTEMPTS = 42, AVERAGE_FG_SHARE = 34 / 42.0, AVERAGE_FG_YARDS = 1030;
inline constexpr double AVERAGE_PUNTS = 46, AVERAGE_PUNTS_YARDS = 960;
inline constexpr double SACKS_A_GAME = 2, INTERCEPTIONS_A_GAME = 3;          // of a defender, as his ability is counted

// The match: yards, and seconds of a quarter.
inline constexpr int PLAYERS_PER_SQUAD = 11, FIELD_LENGTH = 100, KICKOFF_DISTANCE = 65;
inline constexpr int QUARTERS = 4, QUARTER_DURATION = 200, DRIVE_DURATION = 9, DRIVE_DURATION_SHORT = 6;
inline constexpr int TOUCHDOWN_POINTS = 7, FIELD_GOAL_POINTS = 3;
inline constexpr int PLAYS_PER_GAME = 160;          // what is counted by the match becomes a chance by the play
inline constexpr int GAME_ACTION_TRAINING_POINTS = 7;
}
