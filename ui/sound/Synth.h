#pragma once
#include "Sound.h"

#include <functional>

// Makes sound out of nothing: notes of a few instruments, noise and an echo, mixed into a stretch of time.
// What reaches over the end goes on at the start, so that music can be repeated without a seam.
class Synth {
public:
    explicit Synth(double seconds);

    struct Note {
        double at, seconds, frequency;
        double volume = 0.2, pan = 0;                       // -1 left to 1 right
    };
    void Keys(const Note& note);                            // an electric piano
    void Pad(const Note& note);                             // strings that swell
    void Bass(const Note& note);
    void Mallet(const Note& note);
    void Glide(const Note& note, double toFrequency);       // a tone that moves

    void Kick(double at, double volume);
    void Shaker(double at, double volume);
    void Clap(double at, double volume);
    // Noise between two frequencies, as loud as `volume` says for each share of its time.
    void Noise(double at, double seconds, double low, double high, const std::function<double(double)>& volume);

    void AddRoom(double share);
    Sound Finish(double loudest);

    static double FrequencyOf(int midiNote);

private:
    // Adds wave(seconds since the start) for some time.
    template <class Wave> void Add(double at, double seconds, double pan, Wave wave);

    Sound sound;
    unsigned noiseSeed = 22'222;
    float NextNoise();
};
