#pragma once
#include "Sound.h"

#include <QIODevice>

#include <memory>
#include <mutex>

class QAudioSink;

// Plays sounds at the same time over the computer's loudspeakers. Without any it is silent.
class Mixer : public QIODevice {
public:
    using Voice = quint64;

    Mixer();
    ~Mixer() override;

    bool HasDevice();

    // `pitch` makes it faster and higher. A repeated sound goes on until it is faded out.
    Voice Play(std::shared_ptr<const Sound> sound, double pitch = 1, bool isRepeated = false, double fadeInSeconds = 0);
    void FadeOut(Voice voice, double seconds);
    bool IsPlaying(Voice voice) const;
    void Pause(bool isPaused);

    void Mix(float* frames, qint64 count);                  // what the loudspeakers get next

protected:
    qint64 readData(char* data, qint64 size) override;
    qint64 writeData(const char*, qint64) override { return -1; }
    bool isSequential() const override { return true; }
    qint64 bytesAvailable() const override { return 1 << 20; }

private:
    struct Playing {
        Voice voice;
        std::shared_ptr<const Sound> sound;
        double at = 0, pitch;
        bool isRepeated;
        float volume, change;                               // by frame
    };

    mutable std::mutex mutex;                               // some systems ask for sound from a thread of theirs
    std::vector<Playing> voices;
    Voice last = 0;
    bool isPaused = false, hasLookedForDevice = false;
    std::unique_ptr<QAudioSink> device;
};
