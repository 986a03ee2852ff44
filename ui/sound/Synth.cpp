#include "Synth.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

namespace {

constexpr double TURN = 2 * std::numbers::pi;

// From a table: a piece of music asks for some hundred million of them.
float Sine(double turns) {
    static const auto table = [] {
        std::array<float, 4097> sines;
        for (std::size_t i = 0; i < sines.size(); ++i) sines[i] = float(std::sin(TURN * double(i) / 4096));
        return sines;
    }();
    const double place = (turns - std::floor(turns)) * 4096;
    const auto at = std::size_t(place);
    return table[at] + float(place - double(at)) * (table[at + 1] - table[at]);
}

double Swell(double t, double seconds, double attack, double release) {
    return std::clamp(std::min(t / attack, (seconds - t) / release), 0.0, 1.0);
}

}

Synth::Synth(double seconds) : sound(std::size_t(seconds * SAMPLE_RATE) * 2) {}

double Synth::FrequencyOf(int midiNote) { return 440 * std::pow(2, (midiNote - 69) / 12.0); }

float Synth::NextNoise() {
    noiseSeed = noiseSeed * 1'664'525 + 1'013'904'223;
    return float(noiseSeed >> 8) / float(1 << 23) - 1;
}

template <class Wave> void Synth::Add(double at, double seconds, double pan, Wave wave) {
    const std::size_t frames = sound.size() / 2, start = std::size_t(at * SAMPLE_RATE), count = std::size_t(seconds * SAMPLE_RATE);
    const float left = float(std::sqrt((1 - pan) / 2)), right = float(std::sqrt((1 + pan) / 2));
    for (std::size_t i = 0; i < count; ++i) {
        const std::size_t frame = (start + i) % frames;
        const float value = float(wave(double(i) / SAMPLE_RATE));
        sound[2 * frame] += value * left;
        sound[2 * frame + 1] += value * right;
    }
}

void Synth::Keys(const Note& note) {
    const double seconds = note.seconds + 1.2;
    Add(note.at, seconds, note.pan, [&](double t) {
        const double turns = note.frequency * t, fading = std::exp(-t * 2.2) * Swell(t, seconds, 0.004, 0.5);
        const double shine = 0.143 * std::exp(-t * 5) * Sine(turns) + 0.019 * std::exp(-t * 18) * Sine(14 * turns);
        return note.volume * fading * Sine(turns + shine);
    });
}

void Synth::Pad(const Note& note) {
    const double seconds = note.seconds + 0.9;
    constexpr double HARMONICS[] = {1, 0.27, 0.12, 0.07};
    Add(note.at, seconds, note.pan, [&](double t) {
        double wave = 0;
        for (const double detuned : {0.997, 1.003})
            for (int i = 0; i < 4; ++i) wave += HARMONICS[i] * Sine(note.frequency * detuned * (i + 1) * t);
        return note.volume * 0.35 * Swell(t, seconds, 0.6, 0.9) * wave;
    });
}

void Synth::Bass(const Note& note) {
    const double seconds = note.seconds + 0.08;
    Add(note.at, seconds, note.pan, [&](double t) {
        const double turns = note.frequency * t;
        return note.volume * std::exp(-t * 1.4) * Swell(t, seconds, 0.008, 0.08) * (Sine(turns) + 0.3 * Sine(2 * turns) + 0.08 * Sine(3 * turns));
    });
}

void Synth::Mallet(const Note& note) {
    Add(note.at, 0.9, note.pan, [&](double t) {
        const double turns = note.frequency * t;
        return note.volume * Swell(t, 0.9, 0.002, 0.2) * (std::exp(-t * 7) * Sine(turns) + 0.25 * std::exp(-t * 22) * Sine(3.93 * turns));
    });
}

void Synth::Glide(const Note& note, double toFrequency) {
    Add(note.at, note.seconds, note.pan, [&, turns = 0.0](double t) mutable {
        turns += (note.frequency + (toFrequency - note.frequency) * t / note.seconds) / SAMPLE_RATE;
        return note.volume * Swell(t, note.seconds, 0.003, note.seconds * 0.7) * Sine(turns);
    });
}

void Synth::Kick(double at, double volume) {
    Add(at, 0.3, 0, [&](double t) { return volume * std::exp(-t * 14) * Sine(46 * t + 1.9 * (1 - std::exp(-t * 32))); });
}

void Synth::Shaker(double at, double volume) {
    Add(at, 0.09, 0.25, [&, before = 0.0f](double t) mutable {
        const float noise = NextNoise(), high = noise - before;
        before = noise;
        return volume * 0.5 * std::exp(-t * 55) * high;
    });
}

void Synth::Clap(double at, double volume) {
    for (const double later : {0.0, 0.011, 0.023}) Noise(at + later, 0.12, 900, 3200, [=](double share) { return volume * std::exp(-share * 7); });
}

void Synth::Noise(double at, double seconds, double low, double high, const std::function<double(double)>& volume) {
    const double lowShare = 1 - std::exp(-TURN * low / SAMPLE_RATE), highShare = 1 - std::exp(-TURN * high / SAMPLE_RATE);
    for (const double pan : {-0.6, 0.6})
        Add(at, seconds, pan, [&, dull = 0.0, rumble = 0.0](double t) mutable {
            dull += highShare * (NextNoise() - dull);
            rumble += lowShare * (dull - rumble);
            return volume(t / seconds) * Swell(t, seconds, 0.002, 0.01) * (dull - rumble);
        });
}

// Echoes of unlike lengths that feed themselves. Two rounds, so that the end is heard at the start.
void Synth::AddRoom(double share) {
    constexpr int LENGTHS[] = {1557, 1617, 1491, 1422};
    Sound echoes(sound.size());
    for (int channel : {0, 1})
        for (const int length : LENGTHS) {
            std::vector<float> line(std::size_t(length + 23 * channel));
            std::size_t at = 0;
            float damped = 0;
            for (int round : {0, 1})
                for (std::size_t i = channel; i < sound.size(); i += 2) {
                    const float echo = line[at];
                    damped += 0.55f * (echo - damped);
                    line[at] = sound[i] + 0.8f * damped;
                    at = (at + 1) % line.size();
                    if (round == 1) echoes[i] += echo;
                }
        }
    for (std::size_t i = 0; i < sound.size(); ++i) sound[i] += float(share) * 0.25f * echoes[i];
}

Sound Synth::Finish(double loudest) {
    float peak = 1e-6f;
    for (const float sample : sound) peak = std::max(peak, std::abs(sample));
    for (float& sample : sound) sample *= float(loudest) / peak;
    return std::move(sound);
}
