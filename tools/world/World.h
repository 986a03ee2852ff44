#pragma once
#include "Dice.h"
#include "TeamData.h"

#include <QStringList>

#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

// The last names of one language, and the towns their bearers come from.
struct Culture {
    QString name;
    QStringList towns, lastNames;
};

template <class List> void Shuffle(Dice& dice, List& list) {
    for (int i = int(list.size()) - 1; i > 0; --i) std::swap(list[i], list[dice.NextInt(0, i)]);
}

// Names of several languages, most of them of the first one. Each is given once.
class NamePool {
public:
    NamePool(Dice& dice, const std::vector<Culture>& all, const QString& names, int homeShare) : homeShare(homeShare) {
        for (auto& name : names.split(' ')) {
            cultures.push_back(*std::ranges::find(all, name, &Culture::name));
            Shuffle(dice, cultures.back().lastNames);
        }
    }
    std::pair<QString, QString> Draw(Dice& dice) {              // and a town he may come from
        Culture* culture = nullptr;
        while (!culture || culture->lastNames.isEmpty())
            culture = &cultures[dice.NextInt(1, 100) <= homeShare ? 0 : dice.NextInt(1, int(cultures.size()) - 1)];
        const QString name = culture->lastNames.takeLast();
        return {name, culture->towns[dice.NextInt(0, int(culture->towns.size()) - 1)]};
    }

private:
    const int homeShare;
    std::vector<Culture> cultures;
};

// Clubs of a league from the strongest on: who is strong isn't told by the size of the city.
std::vector<int> DrawRanks(Dice& dice, std::size_t clubs);

QString BaseballRosters(const std::vector<City>& cities, const std::vector<Culture>& cultures);
QString BasketballRosters(const std::vector<City>& cities, const std::vector<Culture>& cultures);
QString FootballRosters(const std::vector<City>& cities, const std::vector<Culture>& cultures);
QString HockeyRosters(const std::vector<City>& cities, const std::vector<Culture>& cultures);
