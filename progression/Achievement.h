#pragma once
#include "OrderedMap.h"

#include <QString>

#include <vector>

// Something to have done once in a game.
struct Achievement {
    enum AchievementCategory : int {
        BASICS, ADVANCED, DRAFT, CHAMPIONSHIP, GOAT, SABERMETRICS, BALLPARK, BALLPARK_ADVANCED, MP, RANDOM_EVENTS, EXTENSIONS, IMPOSSIBLE,
        EDITION_21
    };

    QString Icon, Id, Name, Description;
    AchievementCategory Category = EDITION_21;
    float Xp = 0;                           // its share of what the whole category brings
};

struct Achievements {
    OrderedMap<int, Achievement> MapAchievements;       // by the number that the game unlocks them with

    std::vector<Achievement> GetCategory(Achievement::AchievementCategory category) const;
};
