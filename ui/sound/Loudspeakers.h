#pragma once
#include <QThread>

class Mixer;
class QAudioSink;

// Plays what a mixer mixes while it lives, on whatever the computer has to be heard with, as soon as it has it.
class Loudspeakers : public QThread {
public:
    explicit Loudspeakers(Mixer& mixer);
    ~Loudspeakers() override;

private:
    Mixer& mixer;
    void run() override;
    void Feed(QAudioSink& sink);
    void Pause(int milliseconds);
};
