#pragma once
#include "OrderedMap.h"
#include "StadiumData.h"

#include <optional>

// How visitors of one kind feel about a stadium.
struct StadiumPopulationData {
    int PopulationMetaId = 0;
    FoodCategory TrendyFood = FoodCategory::Fancy, UntrendyFood = FoodCategory::Burger;
    int EventNeed = 50, DaysBeforeEventNeedDecay = 0;

    void OnGamePlayed(const StadiumPopulationMetadata& metadata);
    void OnEventEnded(const StadiumPopulationMetadata& metadata);
    void OnSeasonEnded();
};

// A club's ground, with money of its own: in thousands, and never below nothing.
class Stadium {
public:
    static constexpr int MAX_SIZE = 4, MAX_EXTRA_SPOTS = 5, NO_FOOD = -1;

    enum Award : int {
        AWARD_BEST_FOOD, AWARD_BEST_SHOPPING, AWARD_BEST_FAMILY_VALUE,
        AWARD_BEST_BALLPARK,                                        // the fullest stands
        AWARD_BEST_TOURIST_ATTRACTION, AWARD_BEST_MUSEUM
    };
    enum class StadiumStrategy : int { BUILD_SHOPS, BUILD_DECORATIONS, MAKE_EVENTS, BUILD_BIGGER };
    enum class StadiumPrice : int { LOW, MEDIUM, HIGH };

    QString TeamId, Name;
    int Size = 0;
    double Money = 7;
    QString DirectorName = "";
    int SeasonTicketHolders = 1000;
    int UnlockedShopsSpots = 0;                                     // beyond what its size allows
    bool IsBuilding = false;                                        // until the next home match
    StadiumStrategy Strategy = StadiumStrategy::BUILD_SHOPS;        // of a computer's club
    QString LastGameGameDayId, LastGameGamescoreId;
    std::vector<int> ListShops;                                     // decorations too
    std::vector<int> ListSeasonAttendances;
    std::vector<double> ListSeasonEarnings;
    std::vector<int> ListAwards;                                    // of all years
    std::vector<int> ListFoodItems;                                 // the menu
    int SpecialtyFoodItem = NO_FOOD;
    int FoodFansPoints = 0, FoodFamilyPoints = 0;                   // this season's
    std::vector<int> ListLassitudeFoodItems;                        // last year's menu: people have had enough of it
    FoodCategory TrendyFood = FoodCategory::Burger, UntrendyFood = FoodCategory::Sandwiches;
    std::optional<StadiumEvent> UpcomingEvent, LastEvent;
    StadiumPrice FoodPrice = StadiumPrice::MEDIUM, ShoppingPrice = StadiumPrice::MEDIUM, TicketsPrice = StadiumPrice::MEDIUM;

    // Of the sports that have them.
    std::optional<StadiumChef> Chef;
    int WondriskPoints = 0, TouristsValuePoints = 0;                // this season's
    QString StadiumGuestId;                                         // this season's, too
    bool IsCuisineShowAvailable = false, IsCuisineShowFinished = false;
    std::vector<StadiumPopulationData> listPopulations;
    int JerseySalesGeneric = 0;                                     // this season's without a name on the back …
    OrderedMap<QString, int> mapPlayerIdAndJerseySales;             // … and those with one

    StadiumPopulationData& GetPopulationDataById(int id);           // made when there is none yet

    int GetMaxAttendance() const { return 20'000 + 10'000 * Size; }
    int GetMaxShopsCount() const { return 10 + 10 * Size + UnlockedShopsSpots; }
    int GetExtensionPrice() const;
    bool CanBuildExtension() const { return Size < MAX_SIZE; }
    bool CanPayExtension() const { return CanBuildExtension() && Money > GetExtensionPrice(); }
    StadiumPrice GetAveragePrice() const;
    int GetAverageAttendance() const;
    int GetAwardsCount(Award award) const;
    int GetTotalJerseySales() const;
    bool HasShop(const StadiumShop& shop) const;
    bool HasOnMenu(const StadiumFood& food) const;

    void DrawStrategy();
    void AddMoney(double amount, bool isGameEarning);
    void BuildShop(const StadiumShop& shop, double price);
    void BuildExtension(const StadiumData& stadiumData);            // shops, menu and extra room go, decorations stay
    void OrganizeEvent(const StadiumEvent& event);
    void OnEventEnded();
    void OnSeasonEnded();
};
