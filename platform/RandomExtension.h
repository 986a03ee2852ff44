#pragma once
#include "Dice.h"

#include <QString>

#include <utility>

// All chance in the game's rules. Both ends of a range are included, and a roll of 1 to 100 "below n" happens with n - 1 percent.
// What only decorates (pictures, clips) draws from Dice of its own, and what is made because somebody looks for it draws Aside, so that
// a seeded season stays repeatable.
class RandomExtension {
public:
    static void Seed(quint64 seed) { dice = Dice(seed), otherDice = Dice(~seed); }

    static int NextInt(int min, int max) { return dice.NextInt(min, max); }
    static int NextInt(int max) { return NextInt(0, max); }
    static double NextDouble() { return dice.NextDouble(); }
    static double NextDouble(double min, double max) { return min + (max - min) * NextDouble(); }
    static bool GetRandomBool() { return NextInt(0, 1) == 0; }

    static int RollD100() { return NextInt(1, 100); }
    static int RollD60() { return NextInt(1, 60); }
    static int RollD20() { return NextInt(1, 20); }
    static int RollDie(int sides) { return NextInt(1, sides); }
    static int RollDice(int number, int sides);
    static int RollGaussianD100();              // 0 to 100, two thirds of them from 34 to 66

    static QString GenerateId();                // 36 characters
    static QString GenerateShortId();           // 7 characters
    static QString GenerateGamertag() { return GenerateShortId(); }

    // What is drawn while it lives leaves no trace: objects read from a file draw their first values like new ones.
    class Undisturbed {
    public:
        Undisturbed() : before(dice) {}
        ~Undisturbed() { dice = before; }
        Undisturbed(const Undisturbed&) = delete;

    private:
        const Dice before;
    };

    // What is drawn while it lives comes from other dice: people on offer, the day's tasks. Unlike above, nothing comes twice.
    class Aside {
    public:
        Aside() : isOutermost(!std::exchange(isAside, true)) { Turn(); }
        ~Aside() {
            Turn();
            if (isOutermost) isAside = false;
        }
        Aside(const Aside&) = delete;

    private:
        void Turn() const {
            if (isOutermost) std::swap(dice, otherDice);
        }

        const bool isOutermost;
    };

private:
    static Dice dice, otherDice;
    static inline bool isAside = false;
};
