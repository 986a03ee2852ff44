#include "Loudspeakers.h"
#include "Mixer.h"

#include <QAudioSink>
#include <QCoreApplication>
#include <QMediaDevices>

#include <atomic>

namespace {

constexpr double AHEAD = 0.05;                  // seconds: long enough never to stutter, short enough for a press
constexpr int PAUSE = 8, LOOK_AGAIN = 50, LONG_SILENCE = 1000;       // ms

std::atomic<QtMessageHandler> others;

// Qt warns of a computer without a sound server, but that is no fault, and tells what it could play films with.
void TellOthers(QtMsgType type, const QMessageLogContext& context, const QString& message) {
    if (!message.startsWith("PulseAudio") && qstrcmp(context.category, "qt.multimedia.ffmpeg") != 0) others.load()(type, context, message);
}

}

// On a thread of their own: looking for them takes time, and a busy screen must not silence them.
Loudspeakers::Loudspeakers(Mixer& mixer) : mixer(mixer) {
    others = qInstallMessageHandler(nullptr);       // known before the first message comes to it
    qInstallMessageHandler(TellOthers);
    start(TimeCriticalPriority);
}

Loudspeakers::~Loudspeakers() {
    requestInterruption();
    wait();
    qInstallMessageHandler(others);
}

void Loudspeakers::run() {
    QAudioFormat format;
    format.setSampleRate(SAMPLE_RATE);
    format.setChannelCount(2);
    format.setSampleFormat(QAudioFormat::Int16);
    while (!isInterruptionRequested()) {
        const QAudioDevice output = mixer.IsPaused() ? QAudioDevice() : QMediaDevices::defaultAudioOutput();
        if (!output.isNull() && output.isFormatSupported(format)) {
            QAudioSink sink(output, format);
            sink.setBufferSize(format.bytesForDuration(qint64(AHEAD * 1e6)));
            mixer.SetHeard(true);
            Feed(sink);
            mixer.SetHeard(false);
        }
        Pause(LOOK_AGAIN);
    }
}

// Writes what there is room for: less than nothing when the device is gone.
// Left to ask for sound itself, the sink may wait for ever for a buffer that it never fills.
// Where sound is switched off it ends soon: fed with silence, the computer's sound would never go to sleep.
void Loudspeakers::Feed(QAudioSink& sink) {
    QIODevice* stream = sink.start();
    std::vector<qint16> frames;
    int silence = 0;
    while (stream && sink.state() != QAudio::StoppedState && sink.bytesFree() >= 0 && silence < LONG_SILENCE && !isInterruptionRequested()) {
        const qint64 count = sink.bytesFree() / sink.format().bytesPerFrame();
        frames.resize(std::size_t(count) * 2);
        mixer.Mix(frames.data(), count);
        stream->write(reinterpret_cast<const char*>(frames.data()), qint64(frames.size() * sizeof(qint16)));
        Pause(PAUSE);
        silence = mixer.IsPaused() ? silence + PAUSE : 0;
    }
}

// Qt learns of loudspeakers that come and go by events of this thread.
void Loudspeakers::Pause(int milliseconds) {
    QCoreApplication::processEvents();
    msleep(ulong(milliseconds));
}
