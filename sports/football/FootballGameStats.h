#pragma once
#include "FootballPlayer.h"

// What one player did in one match.
struct FootballGameStats : FootballFigures {
    QString PlayerId;
    FootballPlayer::PositionType Position = FootballPlayer::Quarterback;
    bool HasPlayed = false;
    int GameScore = 0;              // what it counts for, play by play

    int GetPassingScore() const;    // of a passer, up to 99
};

using FootballBoxscore = std::vector<FootballGameStats>;
