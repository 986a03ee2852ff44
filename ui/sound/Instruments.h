#pragma once
#include <array>

// What a struck, plucked or blown thing sounds like: tones that each die away at their own pace.
struct Instrument {
    struct Partial {
        float ratio = 0, volume = 0;            // of the note's frequency and volume
        float fall = 0;                         // after 1/fall seconds a third is left
    };
    float attack, release;                      // seconds
    float room;                                 // how much of it comes back from the walls
    float spread;                               // how far apart the two ears hear its pitch
    std::array<Partial, 8> partials;
    // Blown: the partials are excited by noise all the time, and `fall` says how blurred they are.
    bool isBlown = false;
    float breathFall = 0;                       // of the noise
};

namespace Instruments {

// Melody and harmony
inline constexpr Instrument KEYS{0.003f, 0.25f, 0.35f, 0.00015f,
    {{{1, 0.8f, 1.5f}, {2, 0.26f, 2.6f}, {3, 0.1f, 4}, {4, 0.05f, 6}, {5, 0.02f, 8}, {7, 0.02f, 26}, {14, 0.012f, 40}}}};
inline constexpr Instrument STRINGS{0.7f, 1.1f, 0.5f, 0.0014f,
    {{{0.997f, 0.4f}, {1.003f, 0.4f}, {1.996f, 0.2f}, {2.005f, 0.2f}, {3, 0.13f}, {4.01f, 0.07f}, {5, 0.04f}, {6, 0.02f}}}};
inline constexpr Instrument GUITAR{0.002f, 0.12f, 0.3f, 0.0002f,
    {{{1, 0.7f, 2.4f}, {2, 0.5f, 3.2f}, {3, 0.26f, 4.5f}, {4, 0.12f, 6}, {5, 0.09f, 9}, {6, 0.06f, 13}, {8, 0.03f, 22}, {10, 0.02f, 34}}}};
inline constexpr Instrument MARIMBA{0.001f, 0.2f, 0.4f, 0.0002f, {{{1, 0.9f, 6}, {3.93f, 0.16f, 18}, {9.6f, 0.05f, 50}, {0.5f, 0.1f, 9}}}};
inline constexpr Instrument BELLS{0.002f, 0.4f, 0.6f, 0.0001f, {{{1, 0.7f, 2.2f}, {2.01f, 0.18f, 3.5f}, {3.02f, 0.12f, 6}, {5.4f, 0.06f, 14}}}};
inline constexpr Instrument BASS{0.006f, 0.07f, 0.02f, 0, {{{1, 0.75f, 1.2f}, {2, 0.42f, 2}, {3, 0.2f, 3.5f}, {4, 0.09f, 6}, {5, 0.04f, 9}}}};

// Drums, played with brushes and soft mallets
inline constexpr Instrument KICK{0.002f, 0.05f, 0.03f, 0, {{{1, 1, 11}, {1.5f, 0.5f, 24}, {2.6f, 0.3f, 45}, {5, 0.12f, 90}}}};
inline constexpr Instrument BRUSH{0.004f, 0.05f, 0.25f, 0, {{{1, 0.9f, 900}, {2.3f, 0.6f, 2500}, {4.2f, 0.4f, 5000}}}, true, 17};
inline constexpr Instrument SHAKER{0.012f, 0.02f, 0.1f, 0, {{{1, 0.8f, 5000}, {1.6f, 0.5f, 6000}}}, true, 45};
inline constexpr Instrument CLAP{0.001f, 0.03f, 0.5f, 0, {{{1, 1, 900}, {2.1f, 0.4f, 2000}}}, true, 40};

// What is touched, and what grounds and halls sound like
inline constexpr Instrument WOOD{0.0015f, 0.02f, 0.05f, 0, {{{1, 0.8f, 75}, {2.7f, 0.2f, 150}, {0.5f, 0.3f, 65}}}};
inline constexpr Instrument BALL{0.001f, 0.02f, 0.15f, 0, {{{1, 1, 30}, {2.1f, 0.6f, 50}, {4.6f, 0.4f, 90}, {11, 0.25f, 220}, {24, 0.12f, 400}}}};
inline constexpr Instrument BAT{0.0006f, 0.03f, 0.5f, 0, {{{1, 1, 46}, {1.62f, 0.8f, 60}, {2.9f, 0.6f, 90}, {5.3f, 0.4f, 160}, {9.7f, 0.25f, 320}}}};        // ash meets cork
inline constexpr Instrument MITT{0.0015f, 0.04f, 0.35f, 0, {{{1, 1, 34}, {1.9f, 0.6f, 55}, {4.4f, 0.5f, 170}, {10, 0.35f, 420}}}};
inline constexpr Instrument WHISTLE{0.01f, 0.06f, 0.5f, 0, {{{0.5f, 0.02f, 12}, {1, 0.5f}, {1.012f, 0.45f}, {2.02f, 0.06f}}}}; // the first says how long
inline constexpr Instrument HORN{0.02f, 0.35f, 0.7f, 0.0006f,
    {{{0.5f, 0.25f, 4.6f}, {1, 0.5f}, {1.26f, 0.4f}, {1.498f, 0.35f}, {2, 0.28f}, {2.52f, 0.2f}, {3, 0.16f}, {4.01f, 0.1f}}}};   // a chord
inline constexpr Instrument ORGAN{0.012f, 0.06f, 0.6f, 0.0008f, {{{0.5f, 0.2f, 14}, {1, 0.6f}, {2, 0.35f}, {3, 0.2f}, {4.01f, 0.15f}, {6, 0.06f}}}};
inline constexpr Instrument BOARDS{0.001f, 0.04f, 0.5f, 0, {{{1, 1, 16}, {1.7f, 0.6f, 30}, {3.1f, 0.4f, 60}, {7.3f, 0.2f, 160}}}};
inline constexpr Instrument POST{0.001f, 0.1f, 0.6f, 0.0001f, {{{1, 0.6f, 9}, {2.76f, 0.4f, 12}, {5.4f, 0.25f, 20}, {8.9f, 0.12f, 40}}}};
inline constexpr Instrument BLADES{0.05f, 0.09f, 0.2f, 0, {{{1, 0.7f, 1800}, {1.9f, 0.5f, 3000}}}, true, 11};
inline constexpr Instrument SHOE{0.006f, 0.03f, 0.3f, 0, {{{1, 1, 70}, {2, 0.4f, 120}, {3.01f, 0.12f, 200}}}, true};
inline constexpr Instrument PLANKS{0.001f, 0.03f, 0.35f, 0, {{{1, 1, 22}, {2.3f, 0.5f, 30}, {4.1f, 0.35f, 42}, {9.5f, 0.16f, 120}, {22, 0.07f, 300}}}};   // under a ball
inline constexpr Instrument RIM{0.001f, 0.08f, 0.5f, 0.0002f, {{{1, 0.6f, 18}, {1.52f, 0.45f, 20}, {2.41f, 0.3f, 24}, {3.86f, 0.14f, 40}, {0.25f, 0.5f, 28}}}};
inline constexpr Instrument NET{0.03f, 0.12f, 0.25f, 0, {{{1, 0.8f, 2600}, {0.55f, 0.5f, 1500}}}, true, 13};
inline constexpr Instrument BUZZER{0.008f, 0.05f, 0.6f, 0.0012f,
    {{{0.5f, 0.05f, 5.4f}, {1, 0.5f}, {1.03f, 0.3f}, {2, 0.3f}, {3, 0.3f}, {4.01f, 0.16f}, {5, 0.16f}, {7, 0.07f}}}};              // the first says how long
inline constexpr Instrument THROAT{0.25f, 0.7f, 0.5f, 0, {{{0.5f, 0.5f, 90}, {1, 1, 130}, {2.1f, 0.6f, 250}, {4.7f, 0.2f, 600}}}, true};

}
