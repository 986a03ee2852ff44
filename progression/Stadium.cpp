/*
 * Carries out what happens to a stadium: money comes and goes, shops, extensions and events are
 * paid for, and the season's tallies are wiped. The methods that spend check the money themselves
 * and return silently when it falls short, so a caller learns the outcome from the state. The wish
 * for events is kept per kind of visitor and has a season's end of its own.
 */
#include "Stadium.h"
#include "RandomExtension.h"
#include "Saved.h"

#include <numeric>

SAVED(StadiumPopulationData, PopulationMetaId, TrendyFood, UntrendyFood, EventNeed, DaysBeforeEventNeedDecay)
SAVED(Stadium, TeamId, Name, Size, Money, DirectorName, SeasonTicketHolders, WondriskPoints, UnlockedShopsSpots, IsBuilding, Strategy,
      LastGameGameDayId, LastGameGamescoreId, ListShops, ListSeasonAttendances, ListSeasonEarnings, ListAwards, ListFoodItems, SpecialtyFoodItem,
      FoodFansPoints, FoodFamilyPoints, TouristsValuePoints, ListLassitudeFoodItems, TrendyFood, UntrendyFood, UpcomingEvent, LastEvent, Chef,
      StadiumGuestId, IsCuisineShowAvailable, IsCuisineShowFinished, listPopulations, FoodPrice, ShoppingPrice, TicketsPrice, JerseySalesGeneric,
      mapPlayerIdAndJerseySales)

void StadiumPopulationData::OnGamePlayed(const StadiumPopulationMetadata& metadata) {
    // The last day of grace and the first loss fall on different matches: from 7, seven matches
    // count down and the eighth lowers the need.
    if (DaysBeforeEventNeedDecay > 0) --DaysBeforeEventNeedDecay;
    else EventNeed = std::max(0, EventNeed - metadata.EventNeedDecreasePerDay);
}

void StadiumPopulationData::OnEventEnded(const StadiumPopulationMetadata& metadata) {
    EventNeed = 100;
    DaysBeforeEventNeedDecay = metadata.DaysBeforeEventNeedLapses;
}

void StadiumPopulationData::OnSeasonEnded() {
    EventNeed = 50;
    DaysBeforeEventNeedDecay = 7;
    TrendyFood = FoodCategory(RandomExtension::NextInt(int(FoodCategory::Fancy)));
    // Drawn apart from the trendy one, so both may be the same; GetFoodFactor then lets the trend
    // win.
    UntrendyFood = FoodCategory(RandomExtension::NextInt(int(FoodCategory::Fancy)));
}

int Stadium::GetExtensionPrice() const {
    static constexpr int PRICES[] = {700, 10'000, 300'000, 1'000'000, 3'000'000};
    return PRICES[std::clamp(Size, 0, MAX_SIZE)];
}

// Dear prices only make up for cheap ones.
Stadium::StadiumPrice Stadium::GetAveragePrice() const {
    // LOW is 0, MEDIUM 1 and HIGH 2: one LOW and two MEDIUM make 2 and count as LOW, while LOW,
    // MEDIUM and HIGH make 3. HIGH is never returned.
    return int(TicketsPrice) + int(FoodPrice) + int(ShoppingPrice) < 3 ? StadiumPrice::LOW : StadiumPrice::MEDIUM;
}

int Stadium::GetAverageAttendance() const {
    const auto& crowds = ListSeasonAttendances;
    return crowds.empty() ? 0 : int(std::accumulate(crowds.begin(), crowds.end(), 0.0) / double(crowds.size()));
}

int Stadium::GetAwardsCount(Award award) const { return int(std::ranges::count(ListAwards, award)); }
int Stadium::GetTotalJerseySales() const {
    int total = JerseySalesGeneric;
    for (auto& [playerId, shirts] : mapPlayerIdAndJerseySales) total += shirts;
    return total;
}

bool Stadium::HasShop(const StadiumShop& shop) const { return std::ranges::count(ListShops, shop.Id) > 0; }
bool Stadium::HasOnMenu(const StadiumFood& food) const { return std::ranges::count(ListFoodItems, food.Id) > 0; }

StadiumPopulationData& Stadium::GetPopulationDataById(int id) {
    const auto known = std::ranges::find(listPopulations, id, &StadiumPopulationData::PopulationMetaId);
    // Adding an entry may move the others, so references from earlier calls must not be kept.
    return known == listPopulations.end() ? listPopulations.emplace_back(StadiumPopulationData{.PopulationMetaId = id}) : *known;
}

void Stadium::DrawStrategy() { Strategy = StadiumStrategy(RandomExtension::NextInt(int(StadiumStrategy::BUILD_BIGGER))); }

void Stadium::AddMoney(double amount, bool isGameEarning) {
    Money = std::max(0.0, Money + amount);
    // The full amount is listed even where Money stopped at 0: a loss of 8 with 5 in hand is noted
    // as -8.
    if (isGameEarning) ListSeasonEarnings.push_back(amount);
}

void Stadium::BuildShop(const StadiumShop& shop, double price) {
    if (price > Money || HasShop(shop)) return;
    ListShops.push_back(shop.Id);
    Money -= price;
    IsBuilding = true;
}

void Stadium::BuildExtension(const StadiumData& stadiumData) {
    if (!CanBuildExtension() || Money < GetExtensionPrice()) return;
    // Paid before Size grows, because the price hangs on Size: from 0 it is 700, a step later it
    // would be 10,000.
    Money -= GetExtensionPrice();
    ++Size;
    for (auto& shop : stadiumData.ListShops)
        if (!shop.IsDecoration()) std::erase(ListShops, shop.Id);
    ListFoodItems.clear();
    SpecialtyFoodItem = NO_FOOD;
    UnlockedShopsSpots = 0;
    IsBuilding = false;
}

void Stadium::OrganizeEvent(const StadiumEvent& event) {
    if (Money < event.Price) return;
    Money -= event.Price;
    UpcomingEvent = event;
}

void Stadium::OnEventEnded() {
    FoodFansPoints += UpcomingEvent->FansPoints;
    FoodFamilyPoints += UpcomingEvent->FamilyPoints;
    // Also empties UpcomingEvent, which must hold an event on entry and whose points have to be
    // read before this.
    LastEvent = std::exchange(UpcomingEvent, {});
}

void Stadium::OnSeasonEnded() {
    IsBuilding = false;
    StadiumGuestId.clear();
    TouristsValuePoints = JerseySalesGeneric = 0;
    mapPlayerIdAndJerseySales.clear();
    LastEvent.reset();
    ListSeasonAttendances.clear();
    ListSeasonEarnings.clear();
    FoodFansPoints = FoodFamilyPoints = 0;
    // The menu itself stays on for the new season, with its dishes now marked as last year's.
    ListLassitudeFoodItems = ListFoodItems;
}
