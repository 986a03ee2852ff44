#pragma once
#include "Instruments.h"
#include "Sound.h"

// Makes sound out of nothing: notes of instruments, in a room.
class Synth {
public:
    // What reaches over the end of a loop goes on at its start, so that it repeats without a seam.
    enum Shape { Once, Loop };
    explicit Synth(double seconds, Shape shape = Once);

    struct Note {
        double at, seconds, frequency;
        double volume = 0.2, pan = 0;           // -1 left to 1 right
    };
    void Play(const Instrument& instrument, const Note& note);

    Sound AsLoudAs(double loudness);            // to the ear, not at its peak
    Sound WithPeak(double peak);

    static double FrequencyOf(int midiNote);

private:
    std::vector<float> sound, sentToRoom;       // as in Sound
    Shape shape;
    unsigned noiseSeed = 22'222;

    float NextNoise();
    void AddRoom();
    Sound Scaled(double factor) const;
};
