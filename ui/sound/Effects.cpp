#include "Effects.h"
#include "Synth.h"

#include <cmath>
#include <numbers>

namespace {

// Quiet ticks of wood, a little higher for each number.
Sound Click(int number, double frequency, double loudness) {
    Synth synth(0.12);
    const double tuned = frequency * std::pow(1.06, number);
    synth.Glide({0, 0.05, tuned, 0.5}, tuned * 0.7);
    synth.Noise(0, 0.012, 1500, 6000, [](double share) { return 0.25 * (1 - share); });
    return synth.Finish(loudness);
}

Sound Melody(std::initializer_list<int> notes, double step, double loudness) {
    Synth synth(double(notes.size()) * step + 1);
    double at = 0;
    for (const int note : notes) {
        synth.Mallet({at, step, Synth::FrequencyOf(note), 0.4});
        synth.Keys({at, step, Synth::FrequencyOf(note), 0.2});
        at += step;
    }
    synth.AddRoom(0.3);
    return synth.Finish(loudness);
}

// Many throats: noise in two bands that swells as the crowd does.
Sound Crowd(double seconds, double loudness, const std::function<double(double)>& excitement) {
    Synth synth(seconds);
    synth.Noise(0, seconds, 250, 900, excitement);
    synth.Noise(0, seconds, 700, 2400, [&](double share) { return 0.6 * std::pow(excitement(share), 1.5); });
    return synth.Finish(loudness);
}

Sound Ball(int number, double loudness) {
    Synth synth(0.25);
    synth.Glide({0, 0.13, 170.0 + 14 * number, 0.8}, 60);
    synth.Noise(0, 0.03, 300, 2200, [](double share) { return 0.7 * (1 - share); });
    return synth.Finish(loudness);
}

Sound Whistle() {
    Synth synth(0.75);
    for (const double pitch : {2350.0, 2420.0}) synth.Glide({0, 0.6, pitch, 0.4}, pitch * 1.01);
    synth.Noise(0, 0.6, 1800, 5000, [](double share) { return 0.25 + 0.2 * std::sin(share * 110); });
    return synth.Finish(0.35);
}

}

Sound Effects::Play(const QString& name) {
    const QString kind = name.section('_', 0, 0);
    const int number = name.section('_', 1).toInt();
    if (kind == "click") return Click(number, 900, 0.16);
    if (kind == "menu") return Click(number, 640, 0.16);
    if (kind == "primary") return Melody({72 + number, 79 + number}, 0.07, 0.26);
    if (kind == "choice") return Melody({67 + number, 70 + number, 74 + number}, 0.08, 0.26);
    if (kind == "training") return Melody({72, 76 + number, 79, 84}, 0.09, 0.32);
    if (kind == "purchase") return Melody({88 + number, 93 + number}, 0.08, 0.3);
    if (kind == "odd") return Melody({66, 60 + number}, 0.1, 0.28);
    if (kind == "whistle") return Whistle();
    if (kind == "kick") return Ball(number, 0.6);
    if (kind == "pass") return Ball(number + 4, 0.28);
    if (kind == "crowd")                                    // the murmur of a full ground, without a seam
        return Crowd(12, 0.16, [=](double share) { return 0.7 + 0.2 * std::sin((share + number * 0.3) * 4 * std::numbers::pi); });
    if (kind == "cheer") return Crowd(3.2, 0.5, [=](double share) { return std::min(1.0, share * 9) * std::exp(-share * (2.2 + 0.3 * number)); });
    if (kind == "chant")                                    // clapping, somewhere in a stand
        return [] {
            Synth synth(4);
            for (const double at : {0.0, 0.5, 1.0, 1.25, 1.5, 2.0, 2.5, 3.0, 3.25, 3.5}) synth.Clap(at, 0.3);
            synth.AddRoom(1.4);
            return synth.Finish(0.14);
        }();
    return {};
}
