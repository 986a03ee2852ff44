// Writes the game's music and sounds to a folder, as WAV files to listen to.
#include "Effects.h"
#include "Music.h"

#include <QDataStream>
#include <QDir>
#include <QElapsedTimer>
#include <QFile>
#include <QTextStream>

#include <algorithm>
#include <cmath>

int main(int argc, char** argv) {
    QTextStream out(stdout);
    if (argc != 2) {
        out << "usage: sounds DIR\n";
        return 1;
    }
    QDir().mkpath(argv[1]);
    const auto write = [&](const char* name, const Sound& sound, double ms) {
        QFile file(QString("%1/%2.wav").arg(argv[1], name));
        if (!file.open(QFile::WriteOnly)) return;
        const auto bytes = quint32(sound.size() * 2);
        QDataStream stream(&file);
        stream.setByteOrder(QDataStream::LittleEndian);
        stream.writeRawData("RIFF", 4);
        stream << quint32(36 + bytes);
        stream.writeRawData("WAVEfmt ", 8);
        stream << quint32(16) << quint16(1) << quint16(2) << quint32(SAMPLE_RATE) << quint32(SAMPLE_RATE * 4) << quint16(4) << quint16(16);
        stream.writeRawData("data", 4);
        stream << bytes;
        double power = 0;
        for (const float sample : sound) {
            stream << qint16(std::lround(std::clamp(sample, -1.0f, 1.0f) * 32'767));
            power += sample * sample;
        }
        out << QString("%1 %2 s, loudness %3, made in %4 ms\n").arg(name, -16).arg(double(sound.size()) / 2 / SAMPLE_RATE, 0, 'f', 1)
                   .arg(std::sqrt(power / double(sound.size())), 0, 'f', 3).arg(ms, 0, 'f', 0);
    };
    QElapsedTimer timer;
    for (auto* name : {"main", "offseason", "spring_training", "random_event", "end_season", "rivalry", "souvenirs", "zoderurivu", "world_cup"}) {
        timer.start();
        const Sound sound = Music::Play(name);
        write(name, sound, double(timer.nsecsElapsed()) / 1e6);
    }
    for (auto* name : {"click_1", "menu_1", "primary_0", "choice_0", "training_0", "purchase_0", "odd_0", "whistle", "kick_1", "pass_1", "crowd_1", "cheer_1", "chant_1"}) {
        timer.start();
        const Sound sound = Effects::Play(name);
        write(name, sound, double(timer.nsecsElapsed()) / 1e6);
    }
}
