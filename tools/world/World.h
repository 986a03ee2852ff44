#pragma once
#include "Dice.h"
#include "TeamData.h"

#include <QStringList>

#include <cmath>
#include <vector>

// The last names of one language, and the towns their bearers come from.
struct Culture {
    QString name;
    QStringList towns, lastNames;
};

template <class List> void Shuffle(Dice& dice, List& list) {
    for (int i = int(list.size()) - 1; i > 0; --i) std::swap(list[i], list[dice.NextInt(0, i)]);
}

// Clubs of a league from the strongest on: who is strong isn't told by the size of the city.
std::vector<int> DrawRanks(Dice& dice, std::size_t clubs);

QString HockeyRosters(const std::vector<City>& cities, const std::vector<Culture>& cultures);
