#pragma once
#include <QtGlobal>

#include <array>

// A source of chance (xoshiro256**), the same for the same seed on every machine.
class Dice {
public:
    explicit Dice(quint64 seed) {
        for (auto& word : state) {              // splitmix64: close seeds give unlike dice
            quint64 z = (seed += 0x9e3779b97f4a7c15);
            z = (z ^ (z >> 30)) * 0xbf58476d1ce4e5b9;
            z = (z ^ (z >> 27)) * 0x94d049bb133111eb;
            word = z ^ (z >> 31);
        }
    }

    quint64 Next() {
        const auto rotated = [](quint64 x, int by) { return (x << by) | (x >> (64 - by)); };
        const quint64 result = rotated(state[1] * 5, 7) * 9, shifted = state[1] << 17;
        state[2] ^= state[0];
        state[3] ^= state[1];
        state[1] ^= state[2];
        state[0] ^= state[3];
        state[2] ^= shifted;
        state[3] = rotated(state[3], 45);
        return result;
    }

    int NextInt(int min, int max) {             // both included
        const quint64 choices = max >= min ? quint64(qint64(max) - min + 1) : 1;
        return int(min + qint64(((Next() >> 32) * choices) >> 32));
    }

    double NextDouble() { return double(Next() >> 11) * 0x1p-53; }      // below 1

private:
    std::array<quint64, 4> state;
};
