/*
 * Weighs the figures of one match into points for morale, for comparison and for the best
 * attacker.
 */
#include "HockeyGameStats.h"
#include "Saved.h"

SAVED(HockeyGameStats, PlayerId, Position, HasPlayed, CoachingBonus)

int HockeyGameStats::GetGameSuccess() const {
    return 8 * Goals + 3 * Assists + 4 * Blocks + Hits - Shots + Saves - 5 * GoalsAgainst + CoachingBonus;
}

int HockeyGameStats::GetGameScore() const {
    // 30 saves and 2 goals against give (3 - 1.5) * 5 = 7.5, cut to 7.
    if (Saves > 0) return int((0.1 * Saves - 0.75 * GoalsAgainst) * 5);
    return int((double(GetWeightedPoints()) + 0.05 * Blocks) * 10);
}

float HockeyGameStats::GetWeightedPoints() const {
    return float(0.75 * Goals + 0.7 * Assists + 0.075 * Shots + 0.01 * (FaceoffWins - FaceoffLosses) + 0.15 * PlusMinus());
}
