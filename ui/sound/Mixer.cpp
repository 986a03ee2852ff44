#include "Mixer.h"

#include <QAudioSink>
#include <QMediaDevices>

#include <algorithm>
#include <cmath>

Mixer::Mixer() { open(ReadOnly); }
Mixer::~Mixer() {
    if (device) device->stop();
}

// Only once something is to be heard: asking the system takes its time.
bool Mixer::HasDevice() {
    if (std::exchange(hasLookedForDevice, true)) return device != nullptr;
    const QAudioDevice output = QMediaDevices::defaultAudioOutput();
    QAudioFormat format;
    format.setSampleRate(SAMPLE_RATE);
    format.setChannelCount(2);
    format.setSampleFormat(QAudioFormat::Int16);
    if (output.isNull() || !output.isFormatSupported(format)) return false;
    device = std::make_unique<QAudioSink>(output, format);
    device->setBufferSize(SAMPLE_RATE * 4 / 8);             // an eighth of a second: late enough never to stutter, early enough for a click
    device->start(this);
    return true;
}

Mixer::Voice Mixer::Play(std::shared_ptr<const Sound> sound, double pitch, bool isRepeated, double fadeInSeconds) {
    if (!sound || sound->empty() || !HasDevice()) return 0;
    const std::lock_guard lock(mutex);
    const bool isFading = fadeInSeconds > 0;
    voices.push_back({++last, std::move(sound), 0, pitch, isRepeated, isFading ? 0.0f : 1.0f, isFading ? float(1 / (fadeInSeconds * SAMPLE_RATE)) : 0});
    return last;
}

void Mixer::FadeOut(Voice voice, double seconds) {
    const std::lock_guard lock(mutex);
    for (auto& playing : voices)
        if (playing.voice == voice) playing.change = float(-1 / (std::max(seconds, 0.005) * SAMPLE_RATE));
}

bool Mixer::IsPlaying(Voice voice) const {
    const std::lock_guard lock(mutex);
    return std::ranges::count(voices, voice, &Playing::voice) > 0;
}

void Mixer::Pause(bool shouldPause) {
    const std::lock_guard lock(mutex);
    isPaused = shouldPause;
}

void Mixer::Mix(float* frames, qint64 count) {
    std::fill_n(frames, 2 * count, 0.0f);
    const std::lock_guard lock(mutex);
    if (isPaused) return;
    for (auto& playing : voices) {
        const Sound& sound = *playing.sound;
        const double length = double(sound.size() / 2);
        for (qint64 i = 0; i < count; ++i) {
            if (playing.at >= length) {
                if (!playing.isRepeated) break;
                playing.at -= length;
            }
            const auto frame = std::size_t(playing.at);
            frames[2 * i] += playing.volume * sound[2 * frame];
            frames[2 * i + 1] += playing.volume * sound[2 * frame + 1];
            playing.at += playing.pitch;
            playing.volume = std::clamp(playing.volume + playing.change, 0.0f, 1.0f);
        }
    }
    std::erase_if(voices, [](auto& playing) {
        const bool isOver = !playing.isRepeated && playing.at >= double(playing.sound->size() / 2);
        return isOver || (playing.change < 0 && playing.volume <= 0);
    });
}

qint64 Mixer::readData(char* data, qint64 size) {
    const qint64 frames = size / 4;
    std::vector<float> mixed(std::size_t(frames) * 2);
    Mix(mixed.data(), frames);
    auto* samples = reinterpret_cast<qint16*>(data);
    for (std::size_t i = 0; i < mixed.size(); ++i) samples[i] = qint16(std::lround(std::clamp(mixed[i], -1.0f, 1.0f) * 32'767));
    return frames * 4;
}
