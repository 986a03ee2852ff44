#pragma once
#include "Instruments.h"

// Written music. A bar has eight half beats: "." rests, "-" holds.
namespace Scores {

struct Drums {
    const char *kick, *brush, *clap, *shaker;   // for each quarter of a beat how hard, 1 to 9
};
inline constexpr Drums NONE{"", "", "", ""};
inline constexpr Drums SOFT{"7.........5.....", "....5.......5...", "", "2.1.3.1.2.1.3.12"};
inline constexpr Drums LAZY{"7......4..6.....", "....5.......6..1", "", "3...2...3...2..."};
inline constexpr Drums BRIGHT{"7...5...7...5...", "....4.......4..2", "", "3.2.4.2.3.2.4.22"};
inline constexpr Drums TIPTOE{"5...............", "", "", "....3.....2.3..."};
inline constexpr Drums MARCH{"8.....5.7.......", "....4..2....5.22", "", "3.3.3.3.3.3.3.3."};
inline constexpr Drums PARTY{"7...7...7...7...", "", "....5.......5...", "3.2.4.2.3.2.4.23"};

struct Theme {
    const char* chords;                         // one for each bar, "G/B" with B in the bass
    const char* tune;                           // C to B from middle C on, c to b above, sharp where the key is
};

struct Piece {
    const char* name;
    int beatsPerMinute;
    int sharps;                                 // of the key
    double swing;                               // how late every other half beat comes, in half beats
    Instrument lead, accompaniment;
    const char* figure;                         // of the accompaniment: which note of the chord, "x" for all
    const char* bass;                           // 1 the chord's bass, 5 its fifth, 8 its octave
    double strings;                             // how loud
    Drums drums;
    Theme first, second;
};

// In the order of FxManager::AvailableMusics. All in keys close to D, like the sounds of buttons: whatever comes together fits.
inline constexpr Piece PIECES[] = {
    {"main", 84, 2, 0.12, Instruments::KEYS, Instruments::KEYS, "x..2x.1.", "1---.15-", 0.8, SOFT,
        {"Dmaj9 Bm7 Gmaj9 A7sus F#m7 Bm7 Em7 A7sus",
         "f--e--d- A-----B- d--B--A- e------- f--e--c- d---B--- G-B-d-e- d-----.."},
        {"Gmaj9 A/G F#m7 Bm7 Em7 F#m7 Gmaj9 A7sus",
         "B-d-f--- e---c--- A-c-e--- d-----B- G-B-d--- c---A--- B-d-a--- g-e-----"}},
    {"random_event", 92, 2, 0, Instruments::MARIMBA, Instruments::GUITAR, "0.2.1.3.", "1.....5.", 0.5, TIPTOE,
        {"Bm7 G Em7 F#m7 Bm7 G Em7 F#7sus",
         "B.d.f... e.d.B... G.B.e... e.c.A... B.d.f.a. g...d... e.g.f.e. f......."},
        {"Gmaj9 D/F# Em7 Bm7 G A Bm7 F#7sus",
         "d---f--- a---f--- g---e--- f---d--- B-d-g--- e---c--- d---B--- c-------"}},
    {"offseason", 72, 1, 0.2, Instruments::KEYS, Instruments::GUITAR, "0.213.2.", "1----.5-", 0.6, LAZY,
        {"Gmaj9 Em7 Cmaj9 D7sus Bm7 Em7 Am7 D7sus",
         "..d-B-A- G-----.. ..e-d-B- A-----.. ..f-d-B- d---e--- c-B-A-G- A-------"},
        {"Cmaj9 Bm7 Am7 Gmaj9 Cmaj9 Bm7 Am7 D7sus",
         "g---e--- f---d--- e---c--- d---B--- ..G-B-e- d-----A- c---B-A- G---A---"}},
    {"spring_training", 100, 3, 0, Instruments::MARIMBA, Instruments::GUITAR, "02130213", "1--1--5-", 0.5, BRIGHT,
        {"Aadd9 E/G# F#m7 Dadd9 A/C# D Bm7 E7sus",
         "c-e-a--- g-e-B--- A-c-f-e- f-d-A--- c-e-a-e- f---d--- d-c-B-d- e-----.."},
        {"Dmaj9 E C#m7 F#m7 Bm7 C#m7 Dmaj9 E7sus",
         "f-f-e-d- e---B--- e-e-c-B- c---A--- B-d-f-a- g---e--- f-a-f-d- e-----.."}},
    {"end_season", 76, 1, 0, Instruments::KEYS, Instruments::KEYS, "02132132", "1---5---", 1.1, SOFT,
        {"Gadd9 D/F# Em7 Cmaj9 G/B Cadd9 Am7 D7sus",
         "B---d--- A-----.. G---B--- e-----d- d---B--- c---e--- g-e-c-A- A-------"},
        {"Cmaj9 D Bm7 Em7 Am7 Bm7 Cmaj9 D7sus",
         "e-g-b--- a---f--- f---d--- g---e--- e-c-A--- d---f--- g---e--- d-------"}},
    {"rivalry", 112, 1, 0, Instruments::KEYS, Instruments::GUITAR, "0.01.020", "1.111.15", 1.2, MARCH,
        {"Em7 Em7 Cmaj9 D Em7 G Am7 Bm7",
         "E-----G- B------- c---B-G- A------- E-----G- B---d--- c---e--- d---f---"},
        {"Cmaj9 D Bm7 Em7 Cmaj9 D Am7 Bm7",
         "g---e--- f---d--- d---B--- e------- g---b--- a---f--- e---c--- d-------"}},
    {"souvenirs", 68, 2, 0, Instruments::BELLS, Instruments::GUITAR, "0.1.2.3.", "1-------", 1.2, NONE,
        {"Dmaj9 A/C# Bm7 F#m7 Gmaj9 D/F# Em7 A7sus",
         "f---e--- e---c--- d---A--- c---A--- B---d--- A---F--- G---B--- A-------"},
        {"Gmaj9 A F#m7 Bm7 Gmaj9 D/F# Em7 A7sus",
         "d-f-a--- a---e--- e-c-A--- f---d--- B-d-f--- f---d--- e-d-B--- e-------"}},
    {"zoderurivu", 104, 2, 0.15, Instruments::BELLS, Instruments::MARIMBA, "0..1..2.", "1..1..5.", 0.8, TIPTOE,
        {"Em7 A Em7 A Gmaj9 D A Em7",
         "E..G..B. c..B..A. E..G..B. e..c.... d..B..G. A..F..D. E..A..c. B......."},
        {"Gmaj9 F#m7 Em7 D Gmaj9 A Bm7 A",
         "b..f..d. a..e..c. g..d..B. f..d..A. B..d..f. c..e..a. f...d... e......."}},
    {"world_cup", 104, 2, 0, Instruments::MARIMBA, Instruments::GUITAR, "x.x2x.x1", "1-.15-.8", 0.9, PARTY,
        {"D Gadd9 A D Bm7 Gadd9 Em7 A7sus",
         "d-d-f-a- b---g--- a-a-e-c- d------- f-f-d-B- d---g--- g-f-e-g- a-------"},
        {"Gadd9 A F#m7 Bm7 Gadd9 A D A7sus",
         "b-a-g--- a-g-e--- f---c--- d---f--- b-a-g-b- a---e--- f-a-f-d- e-------"}},
};

}
