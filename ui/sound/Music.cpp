#include "Music.h"
#include "Dice.h"
#include "Synth.h"

#include <QStringList>

#include <algorithm>
#include <array>

namespace {

constexpr int HALF_BEATS = 8;                               // in a bar

constexpr Music::Piece PIECES[] = {
    {"main", 84, "Dmaj7 Bm7 Gmaj7 A Dmaj7 F#m7 Gmaj7 A Bm7 F#m7 Gmaj7 D Em7 F#m7 Gmaj7 A", "0.2.1.3.", "k.s.c.ss", 11, false},
    {"offseason", 72, "Fmaj7 Em7 Dm7 Cmaj7 Fmaj7 Em7 Dm7 G Am7 Em7 Fmaj7 Cmaj7 Dm7 Em7 Fmaj7 G", "0.21.3.2", "k..s.ks.", 23, true},
    {"spring_training", 100, "G D Em7 C G D C D Em7 C G D Am7 C D D", "0121.213", "ksssksss", 31, true},
    {"random_event", 92, "Am F Dm7 E Am F Dm7 E C G Am F Dm7 Am E E", "0..2.1..", "s...s.s.", 41, true},
    {"end_season", 76, "C G Am7 F C G F G Am7 F C G F Em7 Dm7 G", "0.1.2.3.", "k...c...", 53, false},
    {"rivalry", 118, "Em Em C D Em Em C B Em G C D Am C D B", "00.00.02", "k.skc.ks", 61, false},
    {"souvenirs", 66, "Bbmaj7 F Gm7 Eb Bbmaj7 F Eb F Gm7 Dm7 Eb Bbmaj7 Cm7 Dm7 Eb F", "0...2.1.", "........", 73, false},
    {"zoderurivu", 110, "Cm Ab Fm G Cm Ab Fm G Eb Bb Ab G Cm Fm G G", "0.10.20.", "k..k.sc.", 83, true},
    {"world_cup", 104, "D G A D D G A A Bm7 G D A G A D A", "0.21.2.3", "kssckssc", 97, true},
};

struct Chord {
    int root = 0;                                           // 0 to 11
    std::array<int, 4> steps{};
};

Chord ChordOf(const QString& text) {
    constexpr int ROOTS[] = {9, 11, 0, 2, 4, 5, 7};         // A to G
    const bool isSharp = text.mid(1, 1) == "#", isFlat = text.mid(1, 1) == "b";
    const QString kind = text.mid(1 + (isSharp || isFlat));
    Chord chord;
    chord.root = (ROOTS[text[0].unicode() - 'A'] + isSharp - isFlat + 12) % 12;
    const int third = kind.startsWith('m') && !kind.startsWith("maj") ? 3 : 4;
    chord.steps = {0, third, 7, kind == "maj7" ? 11 : kind == "m7" ? 10 : 12};
    return chord;
}

// A sparse tune of chord notes, near one another, that comes back after four bars.
void PlayTune(Synth& synth, const std::vector<Chord>& chords, double halfBeat, const Music::Piece& piece) {
    constexpr const char* RHYTHMS[] = {"x...x...", "x..x....", "x...x.x.", "....x...", "x......."};
    Dice dice(piece.seed);
    std::array<int, 4> rhythms;
    for (int& rhythm : rhythms) rhythm = dice.NextInt(0, int(std::size(RHYTHMS)) - 1);
    int note = 74;
    for (std::size_t bar = 0; bar < chords.size(); ++bar) {
        if (bar / 4 == 0 || bar % 4 == 3) continue;         // it breathes
        for (int i = 0; i < HALF_BEATS; ++i) {
            if (RHYTHMS[rhythms[bar % 4]][i] != 'x') continue;
            int next = note;
            for (const int step : chords[bar].steps)
                for (int octave = 48; octave <= 84; octave += 12) {
                    const int candidate = octave + chords[bar].root + step;
                    const bool isInReach = candidate >= 69 && candidate <= 84 && candidate != note;
                    if (isInReach && (next == note || std::abs(candidate - note) + dice.NextInt(0, 2) < std::abs(next - note))) next = candidate;
                }
            note = next;
            const Synth::Note played{(double(bar) * HALF_BEATS + i) * halfBeat, 2 * halfBeat, Synth::FrequencyOf(note), 0.15, 0.2};
            if (piece.hasMallets) synth.Mallet(played);
            else synth.Keys(played);
        }
    }
}

}

Sound Music::Play(const QString& name) {
    const auto piece = std::ranges::find(PIECES, name, [](auto& piece) { return QString(piece.name); });
    if (piece == std::end(PIECES)) return {};
    std::vector<Chord> chords;
    for (auto& text : QString(piece->chords).split(' ')) chords.push_back(ChordOf(text));

    const double halfBeat = 30.0 / piece->beatsPerMinute, bar = HALF_BEATS * halfBeat;
    Synth synth(double(chords.size()) * bar);
    for (std::size_t i = 0; i < chords.size(); ++i) {
        const Chord& chord = chords[i];
        const double start = double(i) * bar;
        const int low = 48 + (chord.root > 7 ? chord.root - 12 : chord.root);       // near C3
        for (int voice = 0; voice < 4; ++voice)
            synth.Pad({start, bar, Synth::FrequencyOf(low + 12 + chord.steps[voice]), 0.07, voice % 2 ? 0.5 : -0.5});
        synth.Bass({start, 3 * halfBeat, Synth::FrequencyOf(low - 12), 0.3});
        synth.Bass({start + 4 * halfBeat, 3 * halfBeat, Synth::FrequencyOf(low - 12 + (i % 2 ? 7 : 0)), 0.24});
        for (int half = 0; half < HALF_BEATS; ++half) {
            const double at = start + half * halfBeat;
            if (const char step = piece->figure[half]; step != '.')
                synth.Keys({at, halfBeat, Synth::FrequencyOf(low + 12 + chord.steps[step - '0']), half % 4 ? 0.1 : 0.13, -0.25});
            switch (piece->drums[half]) {
            case 'k': synth.Kick(at, 0.3); break;
            case 's': synth.Shaker(at, 0.05); break;
            case 'c': synth.Clap(at, 0.1); break;
            }
        }
    }
    PlayTune(synth, chords, halfBeat, *piece);
    synth.AddRoom(0.35);
    return synth.Finish(0.5);
}
