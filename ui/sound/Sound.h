#pragma once
#include <vector>

inline constexpr int SAMPLE_RATE = 44'100;

// Stereo, -1 to 1, left and right by turns.
using Sound = std::vector<float>;
