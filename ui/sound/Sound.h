#pragma once
#include <QtGlobal>

#include <vector>

inline constexpr int SAMPLE_RATE = 44'100;

// Stereo, left and right by turns.
using Sound = std::vector<qint16>;
