#pragma once
#include "ClipStore.h"

#include <mutex>

// Plays clips at the same time. Who hears them asks for them with Mix(), from a thread of his own.
class Mixer {
public:
    using Voice = quint64;                      // 0 for none

    struct Manner {
        double pitch = 1;                       // faster and higher
        bool isRepeated = false;                // until it is faded out
        double delay = 0, fadeIn = 0;           // seconds
    };
    Voice Play(const QString& clip, const Manner& manner);
    void FadeOut(Voice voice, double seconds);
    bool IsPlaying(Voice voice) const;

    void SetPaused(bool isPaused);
    bool IsPaused() const;
    void SetHeard(bool isHeard);                // while nobody listens, music waits and presses are lost

    void Mix(qint16* frames, qint64 count);

private:
    struct Playing {
        Voice voice;
        QString name;
        Manner manner;
        qint64 wait;                            // frames
        float volume, change;                   // for each frame
        ClipStore::Clip clip;
        double at = 0;

        void MixInto(float* frames, qint64 count);
        bool IsOver() const;
    };

    mutable std::mutex mutex;
    ClipStore clips;
    std::vector<Playing> voices;
    Voice last = 0;
    bool isPaused = false, isHeard = false;
    float volume = 1;                           // sinks to 0 in a moment when paused
};
