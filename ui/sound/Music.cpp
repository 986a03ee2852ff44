/*
 * Turns a written piece into a finished loop of sound. Music::Play() looks the piece up by name
 * and hands it to a Band, which reads chords, figures, drums and tune character by character.
 * Places are counted in half beats from the start of the loop and become seconds just before a
 * note reaches the synth. The notes are added up in one shared Synth, which is brought to the
 * wanted loudness at the end, so a Band is good for a single Play().
 */
#include "Music.h"
#include "Dice.h"
#include "Scores.h"
#include "Synth.h"

#include <algorithm>

namespace {

constexpr int HALF_BEATS = 8;                               // in a bar
constexpr double LOUDNESS = 0.04;

struct Chord {
    int bass;                                               // 0 for C to 11
    std::vector<int> notes;                                 // likewise
};

// The letter picks the tone and a sharp adds one: "F#m7" gives 5 + 1 = 6. What follows is ignored,
// but the text must begin with a capital from A to G.
int ToneOf(const QString& text) {
    constexpr int TONES[] = {9, 11, 0, 2, 4, 5, 7};         // A to G
    return (TONES[text[0].unicode() - 'A'] + (text.mid(1, 1) == "#")) % 12;
}

// Where the bass has the root, the chord can do without it and sounds the airier.
Chord ChordOf(const QString& text) {
    static const struct { const char* kind; std::vector<int> steps; } KINDS[] = {
        {"", {0, 4, 7}}, {"add9", {0, 2, 4, 7}}, {"maj9", {2, 4, 7, 11}}, {"m7", {0, 3, 7, 10}}, {"7sus", {0, 5, 7, 10}}};
    // The root takes one or two characters and the rest is the kind: "D/F#" has the name "D", the
    // kind "" and the bass 6.
    const QString name = text.section('/', 0, 0), kind = name.mid(name.mid(1, 1) == "#" ? 2 : 1);
    const int root = ToneOf(name);
    Chord chord{text.contains('/') ? ToneOf(text.section('/', 1)) : root, {}};
    // The kind must stand in KINDS, for the result of the search is used unchecked. "F#7sus" has
    // the root 6 and gives 6, 11, 1 and 4.
    for (const int step : std::ranges::find(KINDS, kind, &std::decay_t<decltype(KINDS[0])>::kind)->steps) chord.notes.push_back((root + step) % 12);
    return chord;
}

// The one note of this name in the octave from `lowest` on. So each voice of a chord moves to the nearest of the next.
int Within(int lowest, int tone) { return lowest + ((tone - lowest) % 12 + 12) % 12; }

int NoteOf(char letter, int sharps) {
    constexpr int SCALE[] = {9, 11, 0, 2, 4, 5, 7}, SHARPENED[] = {4, 6, 1, 3, 5, 0, 2};    // A to G; F becomes sharp first
    const int index = (letter | 32) - 'a';
    // Setting bit 32 made the letter small for the lookup, while its case still chooses the
    // octave. With two sharps "f" is 72 + 5 + 1 = 78, and "B" stays 60 + 11 = 71.
    return (letter >= 'a' ? 72 : 60) + SCALE[index] + (SHARPENED[index] < sharps);
}

class Band {
public:
    explicit Band(const Scores::Piece& piece)
        : piece(piece), halfBeat(30.0 / piece.beatsPerMinute), synth(24 * HALF_BEATS * halfBeat, Synth::Loop) {}

    Sound Play() {
        PlayTheme(0, piece.first, true);
        PlayTheme(8, piece.second, true);
        PlayTheme(16, piece.first, false);                  // it breathes
        return synth.AsLoudAs(LOUDNESS);
    }

private:
    const Scores::Piece& piece;
    // Has to be declared before the synth, whose length is reckoned from it: at 84 beats a minute
    // a half beat lasts 0.357 seconds and the 24 bars about 68.6.
    double halfBeat;
    Synth synth;
    Dice dice{1};

    // Nobody plays like a clock.
    void Play(const Instrument& instrument, double place, double halfBeats, int note, double volume, double pan = 0) {
        // Places with an odd number lie between the beats and come later by the swing, a share of
        // a half beat.
        const bool isOffBeat = int(place) % 2 == 1;
        const double at = (place + (isOffBeat ? piece.swing : 0)) * halfBeat + 0.008 * dice.NextDouble();
        synth.Play(instrument, {at, halfBeats * halfBeat, Synth::FrequencyOf(note), volume * (0.88 + 0.24 * dice.NextDouble()), pan});
    }

    void PlayTheme(int firstBar, const Scores::Theme& theme, bool hasTune) {
        // A theme must have eight chords with single spaces between them, because the next theme
        // starts eight bars later whatever is written here.
        int bar = firstBar;
        for (auto& text : QString(theme.chords).split(' ')) PlayBar(bar++ * HALF_BEATS, ChordOf(text), hasTune);
        if (hasTune) PlayTune(firstBar * HALF_BEATS, QString(theme.tune).remove(' ').toLatin1());
    }

    void PlayBar(int start, const Chord& chord, bool isFull) {
        std::vector<int> voices;
        for (const int tone : chord.notes) voices.push_back(Within(55, tone));
        // From the lowest up, so that the digits of a figure climb through the chord. The voices
        // lie from 55 to 66.
        std::ranges::sort(voices);
        for (std::size_t i = 0; i < voices.size(); ++i)
            Play(Instruments::STRINGS, start, HALF_BEATS, voices[i], 0.03 * piece.strings, i % 2 ? 0.6 : -0.6);

        const int bass = Within(38, chord.bass);
        for (int i = 0; i < HALF_BEATS; ++i) {
            // A digit beyond the chord's last voice starts again from the lowest, an octave up:
            // with the voices 57, 62 and 66, "3" plays 57 + 12 = 69.
            if (const char step = piece.figure[i]; step == 'x')
                for (const int voice : voices) Play(piece.accompaniment, start + i, 1.5, voice, 0.045, -0.3);
            else if (step != '.')
                Play(piece.accompaniment, start + i, 2, voices[std::size_t(step - '0') % voices.size()] + (step - '0' >= int(voices.size()) ? 12 : 0), 0.08, -0.3);
            if (const char step = piece.bass[i]; step != '.' && step != '-')
                Play(Instruments::BASS, start + i, HeldFrom(piece.bass, i), bass + (step == '5' ? 7 : step == '8' ? 12 : 0), 0.17);
        }
        PlayDrums(start, isFull);
    }

    void PlayDrums(int start, bool isFull) {
        const struct { const char* hits; const Instrument& drum; double frequency, volume, pan; bool isQuiet; } drums[] = {
            {piece.drums.kick, Instruments::KICK, 58, 0.4, 0, true},
            {piece.drums.brush, Instruments::BRUSH, 1700, 0.24, 0.1, false},
            {piece.drums.clap, Instruments::CLAP, 1100, 0.3, -0.1, false},
            {piece.drums.shaker, Instruments::SHAKER, 5200, 0.32, 0.3, true}};
        for (auto& [hits, drum, frequency, volume, pan, isQuiet] : drums)
            for (int i = 0; hits[i]; ++i)
                if (hits[i] != '.' && (isFull || isQuiet)) {
                    // Two hits make a half beat. The one at i % 4 == 2 falls on the swung half
                    // beat and takes the whole swing, the ones between take half of it.
                    const double late = i % 4 == 2 ? piece.swing : i % 2 ? piece.swing / 2 : 0;
                    // Goes past Band::Play(), so drums keep strict time and their written volume:
                    // a "7" for the kick is 0.4 * 7 / 9, about 0.31.
                    synth.Play(drum, {(start + i / 2.0 + late) * halfBeat, 0.6, frequency, volume * (hits[i] - '0') / 9, pan});
                }
    }

    void PlayTune(int start, const QByteArray& tune) {
        for (int i = 0; i < tune.size(); ++i) {
            if (tune[i] == '.' || tune[i] == '-') continue;
            const int note = NoteOf(tune[i], piece.sharps);
            const double length = HeldFrom(tune, i);
            Play(piece.lead, start + i, length, note, 0.17, 0.15);
            // Three half beats is an odd distance, so the echo of a note on the beat lands between
            // beats and is swung.
            Play(piece.lead, start + i + 3, length, note, 0.035, -0.6);          // an echo from across the room
        }
    }

    static int HeldFrom(const char* notes, int at) {
        // Ends at the terminating zero too, so a note isn't held beyond its own string.
        int length = 1;
        while (notes[at + length] == '-') ++length;
        return length;
    }
};

}

QStringList Music::Names() {
    QStringList names;
    for (auto& piece : Scores::PIECES) names << piece.name;
    return names;
}

Sound Music::Play(const QString& name) {
    const auto piece = std::ranges::find(Scores::PIECES, name, [](auto& piece) { return QString(piece.name); });
    // An unknown name gives an empty Sound. A known one is rendered anew with each call.
    return piece == std::end(Scores::PIECES) ? Sound() : Band(*piece).Play();
}
