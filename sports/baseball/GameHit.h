#pragma once
#include <QString>

#include <vector>

// One thing that happened in a half-inning: what a batter did, what became of a runner, or who pitches from here on.
struct GameHit {
    enum Result : int { OUT, WALK, SINGLE, DOUBLE, TRIPLE, HOMERUN, RUN, PITCHING, STRIKEOUT, STEAL, SACRIFICE, ERROR, RBI, CAUGHT_STEALING, RUNNER_OUT };

    QString hitterId;               // the batter, the runner or the new pitcher
    Result result = OUT;
    QString fielderId;              // who made the error, or caught while somebody stole
    bool IsUnearned = false;        // a run that an error has cost

    bool IsHit() const { return result >= SINGLE && result <= HOMERUN; }
    bool isOut() const { return result == OUT || result == STRIKEOUT || result == SACRIFICE || result == CAUGHT_STEALING || result == RUNNER_OUT; }
    bool EndsPlateAppearance() const { return result == OUT || result == WALK || IsHit() || result == STRIKEOUT || result == SACRIFICE || result == ERROR; }
};

// What a side did at bat, inning by inning.
using GameHits = std::vector<std::vector<GameHit>>;
