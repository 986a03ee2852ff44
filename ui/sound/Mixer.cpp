/*
 * Adds up all playing voices into stereo frames whenever Mix is called. Play only queues a voice
 * by name; Mix fetches its clip once that is made, moves it on and drops it when it is over. One
 * mutex guards voices and flags, as callers and the mixing may be on different threads.
 */
#include "Mixer.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr float PAUSING = 1.0f / (0.02f * SAMPLE_RATE);     // too soon for a crack

}

Mixer::Voice Mixer::Play(const QString& clip, const Manner& manner) {
    const std::lock_guard lock(mutex);
    // With nothing to hear it on, a single sound would wait and come out late. Repeated ones are
    // kept for when a device appears.
    if (!isHeard && !manner.isRepeated) return 0;
    const bool isFading = manner.fadeIn > 0;
    voices.push_back({++last, clip, manner, qint64(manner.delay * SAMPLE_RATE), isFading ? 0.0f : 1.0f,
                      isFading ? float(1 / (manner.fadeIn * SAMPLE_RATE)) : 0});
    return last;
}

void Mixer::FadeOut(Voice voice, double seconds) {
    const std::lock_guard lock(mutex);
    // Fading happens only while mixing, so an unheard voice has to go at once.
    if (!isHeard) std::erase_if(voices, [&](auto& playing) { return playing.voice == voice; });
    for (auto& playing : voices)
        if (playing.voice == voice) playing.change = float(-1 / (seconds * SAMPLE_RATE));
}

bool Mixer::IsPlaying(Voice voice) const {
    const std::lock_guard lock(mutex);
    // Also true of a voice that still waits for its delay or its clip.
    return std::ranges::count(voices, voice, &Playing::voice) > 0;
}

void Mixer::SetPaused(bool shouldPause) {
    const std::lock_guard lock(mutex);
    isPaused = shouldPause;
}

bool Mixer::IsPaused() const {
    const std::lock_guard lock(mutex);
    return isPaused;
}

void Mixer::SetHeard(bool shouldPlay) {
    const std::lock_guard lock(mutex);
    isHeard = shouldPlay;
    // Voices already fading out would otherwise come back for a moment with the next device.
    if (!isHeard) std::erase_if(voices, [](auto& playing) { return !playing.manner.isRepeated || playing.change < 0; });
}

void Mixer::Mix(qint16* frames, qint64 count) {
    std::vector<float> mixed(std::size_t(count) * 2);
    const std::lock_guard lock(mutex);
    // Once the pause has faded to silence, voices stand still and later go on from there.
    if (!isPaused || volume > 0)
        for (auto& playing : voices) {
            // The voice then holds the clip itself, so the store may drop it meanwhile.
            if (!playing.clip) playing.clip = clips.Get(playing.name);
            if (playing.clip) playing.MixInto(mixed.data(), count);
        }
    std::erase_if(voices, [](auto& playing) { return playing.IsOver(); });

    for (qint64 i = 0; i < count; ++i) {
        volume = std::clamp(volume + (isPaused ? -PAUSING : PAUSING), 0.0f, 1.0f);
        // Loud voices can add up beyond 16 bits; clamping keeps them from wrapping round.
        for (const qint64 ear : {2 * i, 2 * i + 1}) frames[ear] = qint16(std::lround(std::clamp(volume * mixed[std::size_t(ear)], -32'767.0f, 32'767.0f)));
    }
}

void Mixer::Playing::MixInto(float* frames, qint64 count) {
    const std::size_t length = clip->size() / 2;
    // The delay may span several calls: 1000 frames in blocks of 400 leave the third to start at
    // its frame 200.
    const qint64 first = std::min(wait, count);
    wait -= first;
    for (qint64 i = first; i < count && length > 0; ++i) {
        if (at >= double(length)) {
            if (!manner.isRepeated) break;
            // Keeps the fraction, so the loop has no jump in time.
            at -= double(length);
        }
        const std::size_t frame = std::size_t(at), next = frame + 1 < length ? frame + 1 : 0;
        // At 10.25 the result is three quarters of frame 10 and one quarter of frame 11. After the
        // last frame comes the first, which closes the loop.
        const float between = float(at - double(frame));
        for (const std::size_t ear : {0, 1})
            frames[2 * i + qint64(ear)] += volume * ((1 - between) * float((*clip)[2 * frame + ear]) + between * float((*clip)[2 * next + ear]));
        at += manner.pitch;
        volume = std::clamp(volume + change, 0.0f, 1.0f);
    }
}

bool Mixer::Playing::IsOver() const {
    // A clip not yet made has not ended, though `at` is still 0.
    const bool hasEnded = clip && !manner.isRepeated && at >= double(clip->size() / 2);
    return hasEnded || (change < 0 && volume <= 0);
}
