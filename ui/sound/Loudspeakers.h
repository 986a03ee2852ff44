#pragma once
#include <QThread>

class Mixer;
class QAudioSink;

// Plays what a mixer mixes while it lives. On a computer without sound it does nothing.
class Loudspeakers : public QThread {
public:
    explicit Loudspeakers(Mixer& mixer);
    ~Loudspeakers() override;

private:
    Mixer& mixer;
    void run() override;
    void Feed(QAudioSink& sink);
};
