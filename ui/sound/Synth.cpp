/*
 * Adds notes into a stereo buffer of floats and turns the sum into 16-bit samples. Play() writes
 * each note twice: into the sound itself and, weighted by the instrument, into what is sent to the
 * room. AsLoudAs() and WithPeak() then add the echoes, measure the result and scale it. AddRoom()
 * changes the sound in place, so the notes must be in before one of these two is called, and it
 * should be called once.
 */
#include "Synth.h"

#include <algorithm>
#include <cmath>
#include <complex>
#include <numbers>

namespace {

constexpr float FAINTEST = 1e-15f;              // keeps numbers from becoming so small that the processor takes its time
constexpr double INAUDIBLE = 8;                 // falls: a three-thousandth is left

// The partials for both ears, side by side so that the processor takes four at once. Each is a pointer that turns and shrinks.
struct Partials {
    // Eight partials for the left ear, then the same eight for the right.
    static constexpr int COUNT = 16;
    // All zero at first, so a partial that Play() leaves out keeps y at 0 and stays silent.
    float x[COUNT]{}, y[COUNT]{}, turnX[COUNT]{}, turnY[COUNT]{}, push[COUNT]{};

    void Step(float excitation) {
        for (int i = 0; i < COUNT; ++i) {
            // The new y needs the old x as well. A push goes into x while y is what is heard, so a
            // struck partial starts from 0 without a click.
            const float before = x[i];
            x[i] = before * turnX[i] - y[i] * turnY[i] + push[i] * excitation + FAINTEST;
            y[i] = before * turnY[i] + y[i] * turnX[i];
        }
    }
    float Sum(int from) const {
        float sum = 0;
        for (int i = from; i < from + COUNT / 2; ++i) sum += y[i];
        return sum;
    }
};

}

// Whole frames times two ears. The second buffer takes its size from the first, which therefore
// has to be declared before it.
Synth::Synth(double seconds, Shape shape)
    : sound(std::size_t(seconds * SAMPLE_RATE) * 2), sentToRoom(sound.size()), shape(shape) {}

double Synth::FrequencyOf(int midiNote) { return 440 * std::pow(2, (midiNote - 69) / 12.0); }

float Synth::NextNoise() {
    noiseSeed = noiseSeed * 1'664'525 + 1'013'904'223;
    // The overflow of the unsigned seed is wanted. The upper 24 bits fit a float exactly and give
    // values from -1 to just below 1.
    return float(noiseSeed >> 8) / float(1 << 23) - 1;
}

void Synth::Play(const Instrument& instrument, const Note& note) {
    Partials partials;
    double slowest = 1000;
    for (int i = 0; i < Partials::COUNT; ++i) {
        const auto& partial = instrument.partials[i % 8];
        // The ears are detuned in opposite directions, which makes the tone wide.
        const double frequency = partial.ratio * note.frequency * (1 + (i < 8 ? instrument.spread : -instrument.spread));
        // Beyond 17,640 Hz a partial is dropped, before it comes near half the sample rate, where
        // it would fold back as a wrong tone.
        if (partial.volume == 0 || frequency > 0.4 * SAMPLE_RATE) continue;
        slowest = std::min<double>(slowest, partial.fall);
        // One frame's turn and shrinking as a complex number: after a second the partial is down
        // to exp(-fall).
        const auto turn = std::polar(std::exp(-partial.fall / double(SAMPLE_RATE)), 2 * std::numbers::pi * frequency / SAMPLE_RATE);
        partials.turnX[i] = float(turn.real());
        partials.turnY[i] = float(turn.imag());
        // A blurred partial gathers the less of the noise.
        partials.push[i] = partial.volume * (instrument.isBlown ? float(std::sqrt(4 * partial.fall / SAMPLE_RATE)) : 1);
    }

    double seconds = note.seconds + instrument.release;
    // Noise keeps a blown partial going, so the breath decides how long it lasts. Without a fall
    // the note isn't shortened.
    if (instrument.isBlown) slowest = instrument.breathFall;
    if (slowest > 0) seconds = std::min(seconds, INAUDIBLE / slowest);

    // The start is unsigned, so a note mustn't begin before 0.
    const std::size_t frames = sound.size() / 2, start = std::size_t(note.at * SAMPLE_RATE), count = std::size_t(seconds * SAMPLE_RATE);
    // Keeps the power the same wherever the note stands: pan 0 gives both ears 0.707, pan -0.6
    // gives 0.894 and 0.447.
    const float left = float(note.volume * std::sqrt((1 - note.pan) / 2)), right = float(note.volume * std::sqrt((1 + note.pan) / 2));
    const float breathFall = std::exp(-instrument.breathFall / SAMPLE_RATE);
    float breath = 1;
    for (std::size_t i = 0; i < count; ++i) {
        if (instrument.isBlown) {
            partials.Step(breath * NextNoise());
            breath *= breathFall;
        } else {
            partials.Step(i == 0);
        }
        if (shape == Once && start + i >= frames) break;

        const float t = float(i) / SAMPLE_RATE;
        // Rises over the attack and sinks over the release, counted from the end. A note of 1
        // second with a release of 0.2 starts to sink at 1.0 and is silent at 1.2.
        const float swell = std::clamp(std::min(t / instrument.attack, (float(seconds) - t) / instrument.release), 0.0f, 1.0f);
        const std::size_t at = (start + i) % frames * 2;
        const float samples[] = {left * swell * partials.Sum(0), right * swell * partials.Sum(8)};
        for (int ear : {0, 1}) {
            sound[at + ear] += samples[ear];
            sentToRoom[at + ear] += instrument.room * samples[ear];
        }
    }
}

// Echoes that run between eight walls and grow duller with each.
void Synth::AddRoom() {
    // In frames, 25 to 64 milliseconds. They are primes, so the echoes of different walls seldom
    // meet.
    constexpr std::size_t WALLS[] = {1103, 1307, 1553, 1777, 1999, 2239, 2503, 2801};
    constexpr double SECONDS = 1.7;             // until a thousandth is left
    std::vector<float> lines[8];
    float dull[8]{}, kept[8];
    for (int i = 0; i < 8; ++i) {
        lines[i].resize(WALLS[i]);
        // A longer way loses more at once, so that the walls fade together: 1103 frames keep about
        // 0.90, 2801 about 0.77.
        kept[i] = float(std::pow(0.001, double(WALLS[i]) / SAMPLE_RATE / SECONDS));
    }
    const std::size_t frames = sound.size() / 2;
    // At the start of a loop its end still sounds.
    const std::size_t before = shape == Loop ? std::min(frames, std::size_t(SECONDS * SAMPLE_RATE)) : 0;
    // A loop first runs through its last 1.7 seconds unheard to fill the lines, then from frame 0.
    for (std::size_t i = 0; i < before + frames; ++i) {
        const std::size_t frame = (i + frames - before) % frames;
        float echoes[8], all = 0;
        // The echoes must be read before the next loop overwrites their slots, since each new
        // value needs the sum.
        for (int wall = 0; wall < 8; ++wall) all += echoes[wall] = lines[wall][i % WALLS[wall]];
        for (int wall = 0; wall < 8; ++wall) {
            // Taking away a quarter of the sum spreads an echo over the walls without adding
            // power: a single 1 becomes 0.75 and seven times -0.25, whose squares add up to 1. The
            // step of one half then dulls it.
            dull[wall] += 0.5f * (kept[wall] * (echoes[wall] - all / 4) - dull[wall]);
            lines[wall][i % WALLS[wall]] = sentToRoom[2 * frame + wall % 2] + dull[wall];
        }
        if (i < before) continue;
        sound[2 * frame] += 0.5f * (echoes[0] - echoes[2] + echoes[4] - echoes[6]);
        sound[2 * frame + 1] += 0.5f * (echoes[1] - echoes[3] + echoes[5] - echoes[7]);
    }
}

// Low tones count less.
Sound Synth::AsLoudAs(double loudness) {
    AddRoom();
    double power = 0;
    float low[2]{};
    for (std::size_t i = 0; i < sound.size(); ++i) {
        // Follows the slow movements of each ear, and only what departs from them is counted. The
        // tiny addend below keeps silence from dividing by zero.
        low[i % 2] += 0.02f * (sound[i] - low[i % 2]);
        power += (sound[i] - low[i % 2]) * (sound[i] - low[i % 2]);
    }
    return Scaled(loudness / std::sqrt(power / double(sound.size()) + 1e-12));
}

Sound Synth::WithPeak(double peak) {
    AddRoom();
    float highest = 1e-6f;
    for (const float sample : sound) highest = std::max(highest, std::abs(sample));
    return Scaled(peak / highest);
}

Sound Synth::Scaled(double factor) const {
    constexpr double LAST = 2000;               // what doesn't repeat ends softly
    Sound result(sound.size());
    for (std::size_t i = 0; i < sound.size(); ++i) {
        // Counts samples of both ears, so the fading takes the last 1000 frames, about 23
        // milliseconds.
        const double fading = shape == Once ? std::min(1.0, double(sound.size() - i) / LAST) : 1;
        // Clamped before the conversion, because a sound scaled by its loudness may have peaks
        // beyond 1.
        result[i] = qint16(std::lround(std::clamp(factor * fading * sound[i], -1.0, 1.0) * 32'767));
    }
    return result;
}
