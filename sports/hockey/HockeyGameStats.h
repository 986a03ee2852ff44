#pragma once
#include "HockeyFigures.h"
#include "HockeyPlayer.h"

// What one player did in one match.
struct HockeyGameStats : HockeyFigures {
    QString PlayerId;
    HockeyPlayer::PositionType Position = HockeyPlayer::LeftWing;
    bool HasPlayed = false;
    int CoachingBonus = 0;          // a good word at each break

    int GetGameSuccess() const;     // what it does for his morale
    int GetGameScore() const;
    float GetWeightedPoints() const;
    int GetDefensePoints() const { return Hits + 3 * Blocks; }
};

using HockeyBoxscore = std::vector<HockeyGameStats>;
