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

    // The numbers that the game unlocks them with.
    enum Number : int {
        ROAD = 1, DEAL = 5, SENT_DOWN = 7, TEN_REPORTS, FIRST_DRAFT, BEST_FRIEND, CUP = 14, HALVARD = 17, CORWIN, COACH_OF_THE_YEAR, HALL_OF_FAME,
        STAR_SIGNING = 22, HIGH_STREET = 25, GARDEN, EXTENSION, OWN_NAME, SHOPPING_TOWN, PARK, OLD_SHIRTS, BEST_GROUND, KING, WORLD_LEAGUE, FRANCHISE, TOURNAMENT,
        WEDDING = 38, SWEET, KNIFE_AND_FORK, FENCE, MUSEUM, FILM, FARM = 45, WORLD_SCOUT, HUNDRED_SEASONS, FIFTY_CUPS = 49, SUPERSTAR = 52, MONUMENTS, LAMPS, MURAL
    };

    QString Icon, Id, Name, Description;
    AchievementCategory Category = EDITION_21;
    float Xp = 0;                           // its share of what the whole category brings
};

struct Achievements {
    OrderedMap<int, Achievement> MapAchievements;       // by the number that the game unlocks them with

    std::vector<Achievement> GetCategory(Achievement::AchievementCategory category) const;
};
