#pragma once
#include "Sound.h"

#include <QString>

// The pieces that play behind the screens. Each can be repeated for ever.
namespace Music {

struct Piece {
    const char* name;
    int beatsPerMinute;
    const char* chords;                     // one for each bar: "D", "Bm7", "Gmaj7"
    const char* figure;                     // steps of the chord for each half beat; "." rests
    const char* drums;                      // for each half beat: k kick, s shaker, c clap
    int seed;                               // of its tune
    bool hasMallets;
};

Sound Play(const QString& name);

}
