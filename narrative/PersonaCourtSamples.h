#pragma once
#include <QString>

#include <vector>

// What somebody at the side of the court says about a play.
struct PersonaCourtSample {
    enum Trigger : int { DUNK, THREE, STEALS, BLOCKS, AND_ONE, HOT_STREAK };

    int Id = 0;
    QString Text;                   // OPLAYER had the ball, DPLAYER was in his way
    Trigger SampleTrigger = DUNK;
};

struct PersonaCourtSamples {
    std::vector<PersonaCourtSample> ListSamples;
};
