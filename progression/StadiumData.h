#pragma once
#include "IdleGenerator.h"

#include <QString>

enum class FoodCategory : int { Burger, HotDogs, Candies, IceCreams, Tacos, Sushis, Cookies, Sandwiches, Pizzas, Healthy, Fancy, Pastas, Misc };

struct StadiumFood {
    static constexpr int MAX_FOOD_ON_MENU = 5;

    int Id = 0;
    QString Name;
    FoodCategory Category = FoodCategory::Misc;
    int FansValue = 0, FamilyValue = 0;

    int GetStars() const;               // 1 to 3
};

// A shop, or a decoration to look at. Each can stand once in a stadium.
struct StadiumShop {
    enum ShopType : int { TYPE_FOOD, TYPE_MEMORABILIA, TYPE_DECORATIONS };

    int Id = 0;
    QString Name, Description;
    ShopType Type = TYPE_FOOD;
    int Level = 0;                      // sets its price and what it earns
    int SizeRequired = 0;               // of the stadium
    std::vector<int> ListUnlockedFoods;

    bool IsDecoration() const { return Type == TYPE_DECORATIONS; }
};

// Something besides football that brings people to one home match.
struct StadiumEvent {
    enum EventType : int { TYPE_CONCERT, TYPE_MOVIE, TYPE_PLAYER_PROMO, TYPE_PROMO, TYPE_RETRO };

    int Id = 0;
    QString Name, Description;
    QString Help, fieldHint;            // asks for the band, film or player
    QString EventAttractionName;        // the answer
    int Price = 0;
    EventType type = TYPE_PROMO;
    int Bonus = 0;                      // thousands of people, and percent of the takings
    int FansPoints = 0, FamilyPoints = 0;

    bool IsCustomizable() const { return type != TYPE_PROMO && type != TYPE_RETRO; }
};

// All that can be built, eaten and held in stadiums. Their money is in thousands.
struct StadiumData {
    std::vector<IdleGenerator> ListGenerators;                          // by a shop's level
    IdleGenerator MonumentGenerator;                                    // of decorations
    std::vector<StadiumShop> ListShops;
    std::vector<StadiumEvent> ListEvents;
    std::vector<StadiumFood> ListStadiumFood;
    std::vector<QString> ListAwardsTitles, ListAwardsMessages;          // of the article about the year's best stadiums

    const StadiumFood* GetFoodById(int id) const;
    int GetHighestLevel() const { return int(ListGenerators.size()) - 1; }
};
