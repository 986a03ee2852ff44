// Writes the game's music and sounds to a folder, as WAV files to listen to.
#include "ClipStore.h"
#include "Folder.h"

#include <QDataStream>
#include <QDir>
#include <QElapsedTimer>
#include <QFile>
#include <QTextStream>

namespace {

// Writes the 44 bytes of a WAV header and then the samples, left and right in turn. False means
// that the file could not be opened or written.
bool WriteWav(const QString& path, const Sound& sound) {
    QFile file(path);
    if (!file.open(QFile::WriteOnly)) return false;
    const auto bytes = quint32(sound.size() * sizeof(qint16));
    QDataStream stream(&file);
    // WAV wants the low byte first, while QDataStream by default writes the high one first.
    stream.setByteOrder(QDataStream::LittleEndian);
    stream.writeRawData("RIFF", 4);
    // What follows this number: 4 bytes for WAVE, 24 for the format and 8 for the head of the
    // data, then the samples.
    stream << quint32(36 + bytes);
    stream.writeRawData("WAVEfmt ", 8);
    // Length of the format part, PCM, two channels, samples a second, bytes a second, bytes for
    // both channels together, bits a sample.
    stream << quint32(16) << quint16(1) << quint16(2) << quint32(SAMPLE_RATE) << quint32(SAMPLE_RATE * 4) << quint16(4) << quint16(16);
    stream.writeRawData("data", 4);
    stream << bytes;
    for (const qint16 sample : sound) stream << sample;
    // Flushing brings out errors that would otherwise show only on closing, after the result is
    // given.
    return stream.status() == QDataStream::Ok && file.flush();
}

}

int main(int argc, char** argv) {
    const QCoreApplication app(argc, argv);
    const QString folder = AskForFolder(app, "The game's music and sounds, as WAV files to listen to.", "Where the files go.");
    QTextStream out(stdout);
    QDir().mkpath(folder);
    for (const QString& name : ClipStore::Names()) {
        QElapsedTimer timer;
        timer.start();
        const Sound sound = ClipStore::Make(name);
        // Halved because every moment has two samples, one for each channel.
        const double seconds = double(sound.size()) / 2 / SAMPLE_RATE;
        out << QString("%1 %2 s, made in %3 ms\n").arg(name, -16).arg(seconds, 5, 'f', 2).arg(timer.elapsed());
        if (!WriteWav(QString("%1/%2.wav").arg(folder, name), sound)) {
            out << "Cannot write to " << folder << "\n";
            return 1;
        }
    }
}
