/*
 * Draws rolls and ids alike from the shared dice, so making an id moves the rolls that follow, and
 * a seed repeats both.
 */
#include "RandomExtension.h"

#include <QRandomGenerator>
#include <QUuid>

#include <numbers>

Dice RandomExtension::dice(QRandomGenerator::global()->generate64()), RandomExtension::otherDice(QRandomGenerator::global()->generate64());

int RandomExtension::RollDice(int number, int sides) {
    int sum = 0;
    for (int i = 0; i < number; ++i) sum += RollDie(sides);
    return sum;
}

int RandomExtension::RollGaussianD100() {
    const double u1 = NextDouble(), u2 = NextDouble();
    // The Box-Muller transform. NextDouble can return 0 but not 1, so 1 - u1 keeps the logarithm
    // finite.
    const double z = std::sqrt(-2 * std::log(1 - u1)) * std::sin(2 * std::numbers::pi * (1 - u2));
    return int(std::clamp(50 + 16.66 * z, 0.0, 100.0));
}

QString RandomExtension::GenerateId() {
    const quint64 words[] = {dice.Next(), dice.Next()};
    QUuid id = QUuid::fromRfc4122(QByteArrayView(reinterpret_cast<const char*>(words), sizeof words));
    id.data3 = (id.data3 & 0x0fff) | 0x4000;            // marked as random
    id.data4[0] = (id.data4[0] & 0x3f) | 0x80;
    return id.toString(QUuid::WithoutBraces);
}

// An id's first hyphen comes after eight digits, so seven never reach it.
QString RandomExtension::GenerateShortId() { return GenerateId().left(7).toUpper(); }
