#pragma once
#include "IdleGenerator.h"
#include "Souvenir.h"
#include "StadiumChef.h"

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

// Something besides the match that brings people to one home match.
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

// Somebody known who stays for a season.
class StadiumGuest : public Npc {
public:
    enum StadiumGuestBonusType : int {
        ATTENDANCE, ATTENDANCE_PERCENTAGE, FOOD_OVERALL_BONUS, FOOD_FANS_BONUS, FOOD_FAMILY_BONUS, FOOD_TOURISTS_BONUS, SHOPPING_OVERALL_BONUS, EVENT_BONUS
    };
    StadiumGuestBonusType BonusType = ATTENDANCE;
    float BonusValue = 0;
};

// Visitors of one kind, and what they come for: so much for each size of the stadium.
struct StadiumPopulationMetadata {
    static constexpr int POPULATION_TOURIST_ID = 0;

    int Id = 0;
    QString Name, Description;
    int ShopNeedsPerLevel = 1, MonumentsNeedsPerLevel = 1;
    int DaysBeforeEventNeedLapses = 0, EventNeedDecreasePerDay = 0;
    int FoodNeedPerLevel = 5;
    bool CanHaveTheirOwnFoodTrend = false;
    float DefaultFoodFactor = 1, FoodTrendTrendyFactor = 1.5f, FoodTrendUntrendyFactor = 0.5f, FoodLassitudeFactor = 0.2f;
    bool RequireAChef = false;
    std::vector<QString> ListMessagesMissingChef, ListMessagesFoodMissing, ListMessagesMemorabiliaMissing, ListMessagesMonumentsMissing,
        ListMessagesEventsMissing, ListMessagesAllNeedsFilled;
};

// All that can be built, eaten and held in stadiums. Their money is in thousands.
struct StadiumData {
    std::vector<IdleGenerator> ListGenerators;                          // by a shop's level
    IdleGenerator MonumentGenerator;                                    // of decorations
    std::vector<StadiumShop> ListShops;
    std::vector<StadiumEvent> ListEvents;
    std::vector<StadiumFood> ListStadiumFood;
    std::vector<QString> ListAwardsTitles, ListAwardsMessages;          // of the article about the year's best stadiums

    // Of the sports that have them.
    bool AreChefsAvailable = false;
    ::StadiumChefData StadiumChefData;
    int seasonDayForSpecialGuest = 0, seasonDay2ForSpecialGuest = 0;
    std::vector<StadiumPopulationMetadata> ListStadiumPopulationMetadatas;
    std::vector<StadiumGuest> ListPotentialGuests;
    std::vector<SouvenirMetadata> ListSouvenirMetadatas;
    std::vector<SouvenirTextMetadata> ListSouvenirTextMetadatas;

    const StadiumFood* GetFoodById(int id) const;
    const StadiumGuest* GetGuestById(const QString& id) const;
    const StadiumPopulationMetadata* GetPopulationMetaById(int id) const;
    const SouvenirMetadata* GetSouvenirMetadataByType(Souvenir::SouvenirType type) const;
    int GetHighestLevel() const { return int(ListGenerators.size()) - 1; }
};
