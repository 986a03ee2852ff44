/*
 * Makes the short sounds from a table, with no recordings. Each row of GROUPS names a group, the
 * function that plays it and up to three strings, which that function reads as notes, beats,
 * strokes or a seed. A clip's name is its group's name and a number from 1; Play looks for the
 * group that has the clip and passes the matching string to the row's function. The functions
 * place their tones in a Synth and take the sound from it at the group's volume.
 */
#include "Effects.h"
#include "Dice.h"
#include "Synth.h"

#include <algorithm>
#include <string_view>

namespace {

using namespace Instruments;

struct Group {
    const char* name;
    Sound (*play)(const Group& group, std::string_view clip);
    double volume;                              // at its peak, or of a murmur on the whole
    std::array<std::string_view, 3> clips;      // what `play` reads, one for each clip
    Instrument instrument{};
    double step = 0;                            // seconds from note to note
    int octave = 0;
};

// D E F A B from middle C on, small letters an octave above. They are all of one scale, so that any two sounds fit together.
Sound PlayNotes(const Group& group, std::string_view notes) {
    // Indexed by letter, so notes must be A to F or a to f; a G would read past the end.
    constexpr int SCALE[] = {9, 11, 0, 2, 4, 6};            // A to F, which is sharp
    // Seven falls leave less than a thousandth of the first partial. WOOD falls at 75 and rings
    // for 0.09 seconds; KEYS at 1.5 would take 4.7 and is cut to 1.6.
    const double ring = std::min(1.6, 7.0 / double(group.instrument.partials[0].fall));
    Synth synth(double(notes.size()) * group.step + ring + 0.1);
    for (std::size_t i = 0; i < notes.size(); ++i) {
        // Setting bit 32 makes a letter small, so both cases share the table. 'A' gives 60 + 9 =
        // 69 and 'd' 72 + 2 = 74, or 50 two octaves down.
        const int note = (notes[i] >= 'a' ? 72 : 60) + SCALE[(notes[i] | 32) - 'a'] + 12 * group.octave;
        // The release is taken off, so that length and release together make up `ring`.
        synth.Play(group.instrument, {double(i) * group.step, ring - double(group.instrument.release), Synth::FrequencyOf(note)});
    }
    return synth.WithPeak(group.volume);
}

// Each of many people has a voice and a moment of his own.
void Shout(Synth& synth, Dice& dice, double at, double seconds, double frequency) {
    const double pitch = frequency * (0.7 + 0.7 * dice.NextDouble()), volume = 0.05 + 0.15 * dice.NextDouble();
    synth.Play(THROAT, {at, seconds, pitch, volume, 1.8 * dice.NextDouble() - 0.9});
}

// Voices start anywhere in the 18 seconds and last up to 2, so some outlast the end; hence the
// loop.
Sound Murmur(const Group& group, std::string_view seed) {
    constexpr double SECONDS = 18;
    Synth synth(SECONDS, Synth::Loop);
    // The seed is the character's code: "1" seeds with 49.
    Dice dice{quint64(seed[0])};
    for (int i = 0; i < 260; ++i) Shout(synth, dice, SECONDS * dice.NextDouble(), 0.4 + 1.6 * dice.NextDouble(), 430);
    return synth.AsLoudAs(group.volume);
}

Sound Cheer(const Group& group, std::string_view seed) {
    Synth synth(4);
    Dice dice{quint64(seed[0])};
    // The product of two rolls crowds the starts towards zero, so the cheer bursts out and then
    // thins. The last voice starts before 0.5, lasts at most 2.2 and has a release of 0.7, which
    // fits into the 4 seconds.
    for (int i = 0; i < 180; ++i) Shout(synth, dice, 0.5 * dice.NextDouble() * dice.NextDouble(), 0.3 + 1.9 * dice.NextDouble(), 600);
    return synth.WithPeak(group.volume);
}

// A stand that claps (x) and drums (o).
Sound Stand(const Group& group, std::string_view beat) {
    // The length does not grow with the beat. The longest one here has 25 steps, the last at 4.32
    // seconds.
    Synth synth(6);
    Dice dice(1);
    for (std::size_t i = 0; i < beat.size(); ++i) {
        const double at = 0.18 * double(i);
        if (beat[i] == 'o') synth.Play(KICK, {at, 0.4, 82, 0.9, 0.4});
        // One x is 24 claps, scattered over 0.05 seconds. Anything but x and o is a rest that
        // still takes its time.
        for (int hands = 0; beat[i] == 'x' && hands < 24; ++hands)
            synth.Play(CLAP, {at + 0.05 * dice.NextDouble(), 0.2, 900 + 500 * dice.NextDouble(), 0.1, dice.NextDouble() - 0.2});
    }
    return synth.WithPeak(group.volume);
}

// Blades on ice, a ball through a net: stroke by stroke.
Sound Brush(const Group& group, std::string_view strokes) {
    // A digit sets the pitch: '4' gives 2600 + 880 = 3480. Each stroke is 0.05 weaker than the one
    // before, so a seventh would have no volume left.
    Synth synth(0.2 * double(strokes.size()) + 0.6);
    for (std::size_t i = 0; i < strokes.size(); ++i)
        synth.Play(group.instrument, {0.2 * double(i), 0.22, 2600 + 220.0 * (strokes[i] - '0'), 0.3 - 0.05 * double(i), i % 2 ? 0.3 : -0.3});
    return synth.WithPeak(group.volume);
}

// Soles that stop on wood. Each squeak slides up.
Sound Squeak(const Group& group, std::string_view steps) {
    // Five short tones that overlap, each 4.5 % of the first higher than the last, sound like one
    // slide: '1' goes from 1570 to about 1853. A dot is a rest.
    constexpr int SLIDES = 5;
    Synth synth(0.13 * double(steps.size()) + 0.24);
    for (std::size_t i = 0; i < steps.size(); ++i)
        for (int slide = 0; steps[i] != '.' && slide < SLIDES; ++slide)
            synth.Play(group.instrument, {0.13 * double(i) + 0.013 * slide, 0.02, (1400 + 170.0 * (steps[i] - '0')) * (1 + 0.045 * slide), 0.3, i % 2 ? 0.3 : -0.3});
    return synth.WithPeak(group.volume);
}

// Rows with fewer than three clips leave the rest empty, and only at the end. Where PlayNotes has
// no step, a clip is a single note, since more would sound at once.
constexpr Group GROUPS[] = {
    {"click", PlayNotes, 0.19, {"d", "e", "d"}, WOOD},
    {"menu", PlayNotes, 0.19, {"A", "B", "A"}, WOOD},
    {"primary", PlayNotes, 0.26, {"Ad", "Bd", "Ae"}, MARIMBA, 0.06},
    {"main_menu", PlayNotes, 0.28, {"DFAd"}, KEYS, 0.035},
    {"training", PlayNotes, 0.32, {"DFAd", "DABd", "FABf"}, MARIMBA, 0.085},
    {"choice", PlayNotes, 0.3, {"DAdf", "EBde", "BFAd"}, GUITAR, 0.05},
    {"odd", PlayNotes, 0.24, {"eB", "Be", "fB"}, BELLS, 0.1},
    {"purchase", PlayNotes, 0.26, {"da", "ea", "db"}, BELLS, 0.07},
    {"victory", PlayNotes, 0.36, {"DFAdfa"}, KEYS, 0.12},
    {"defeat", PlayNotes, 0.26, {"dBFD"}, KEYS, 0.2},
    {"kick", PlayNotes, 0.5, {"A", "B", "d"}, BALL, 0, -2},
    {"pass", PlayNotes, 0.22, {"d", "e", "f"}, BALL, 0, -2},
    {"half_time", PlayNotes, 0.2, {"dd"}, WHISTLE, 0.62, 2},
    {"full_time", PlayNotes, 0.2, {"ddd"}, WHISTLE, 0.62, 2},
    {"horn", PlayNotes, 0.3, {"A"}, HORN, 0, -1},
    {"blades", Brush, 0.12, {"1425", "315", "2513"}, BLADES},
    {"boards", PlayNotes, 0.42, {"A", "B", "d"}, BOARDS, 0, -2},
    {"post", PlayNotes, 0.22, {"a", "b", "d"}, POST, 0, 1},
    {"organ", PlayNotes, 0.16, {"DFAdAd", "AdfAdf", "DEFAFAd"}, ORGAN, 0.17},
    {"bat", PlayNotes, 0.5, {"A", "B", "d"}, BAT, 0, 0},
    {"mitt", PlayNotes, 0.34, {"D", "E", "F"}, MITT, 0, -1},
    {"shoes", Squeak, 0.12, {"13", "4", "25"}, SHOE},
    {"bounce", PlayNotes, 0.3, {"D", "E", "F"}, PLANKS, 0, -1},
    {"rim", PlayNotes, 0.26, {"A", "B", "FA"}, RIM, 0.08},
    {"net", Brush, 0.2, {"1", "3", "2"}, NET},
    {"buzzer", PlayNotes, 0.26, {"A"}, BUZZER, 0, -1},
    {"pads", PlayNotes, 0.38, {"AD", "BE", "dF"}, BOARDS, 0.035, -2},
    {"crowd", Murmur, 0.026, {"1", "2"}},
    {"cheer", Cheer, 0.45, {"1", "2", "3"}},
    {"stand", Stand, 0.12, {"x...x...x.x.x...x.x.x.x.x", "o..o..o.x.x.o..o..o.x.x.", "o.o.oo.xo.o.oo.x"}},
    {"drums", Stand, 0.12, {"o.oo.oo.o.oo.oo.o.o.oooo", "oo.ooo.oo.ooo.ooxxo", "o.o.ooo.o.o.ooo.x.x.x"}},
};

}

QStringList Effects::Names() {
    QStringList names;
    for (auto& group : GROUPS) names << ClipsOf(group.name);
    return names;
}

QStringList Effects::ClipsOf(const QString& name) {
    QStringList names;
    // Numbers count only the clips that are there, and Play uses them as places in `clips`, so an
    // empty string between two others would shift the later ones. "horn" gives just "horn1"; an
    // unknown group gives nothing.
    if (const auto group = std::ranges::find(GROUPS, name, &Group::name); group != std::end(GROUPS))
        for (auto& clip : group->clips)
            if (!clip.empty()) names << name + QString::number(names.size() + 1);
    return names;
}

// "blades3" is at place 2 and plays "2513". An unknown name gives an empty sound.
Sound Effects::Play(const QString& clip) {
    for (auto& group : GROUPS)
        if (const auto number = ClipsOf(group.name).indexOf(clip); number >= 0) return group.play(group, group.clips[std::size_t(number)]);
    return {};
}
