/*
 * Reckons what a stadium's shops, decorations and menu are worth, and lets a club spend on them by
 * chance. Shops held are looked up by id in the shared StadiumData, and their number per level
 * sets price and revenue. BuildSomethingIfNeeded runs one round: perhaps a shop and a fresh menu,
 * perhaps a decoration, then an extension if it can be paid. Menu points pass through
 * GetFoodFactor, which weighs fashion, last year's menu, chef and guest.
 */
#include "ListExtensions.h"
#include "StadiumEngine.h"

std::vector<const StadiumShop*> StadiumEngine::GetListStadiumShops(const Stadium& stadium) const {
    std::vector<const StadiumShop*> shops;
    // The pointers lead into StadiumData and follow its order; an id that StadiumData lacks is
    // passed over.
    for (auto& shop : StadiumData.ListShops)
        if (stadium.HasShop(shop)) shops.push_back(&shop);
    return shops;
}

int StadiumEngine::CountDecorations(const Stadium& stadium) const {
    return int(std::ranges::count_if(GetListStadiumShops(stadium), &StadiumShop::IsDecoration));
}

int StadiumEngine::CountShops(const Stadium& stadium) const { return int(GetListStadiumShops(stadium).size()) - CountDecorations(stadium); }

int StadiumEngine::CountShopsOfLevel(const Stadium& stadium, int level) const {
    return int(std::ranges::count_if(GetListStadiumShops(stadium), [&](auto* shop) { return !shop->IsDecoration() && shop->Level == level; }));
}

int StadiumEngine::GetShopsAttendanceBonus(const Stadium& stadium) const {
    int people = 0;
    // Level 0 draws 100 people, level 1 draws 300 and level 2 draws 500, so two shops of level 0
    // and one of level 2 bring 700.
    for (auto* shop : GetListStadiumShops(stadium))
        if (!shop->IsDecoration()) people += 100 * (2 * shop->Level + 1);
    return people;
}

double StadiumEngine::GetMoneyMadeByShops(const Stadium& stadium) const {
    double money = 0;
    for (int level = 0; level <= StadiumData.GetHighestLevel(); ++level)
        money += IdleGenerator::GetRevenuePerClick(StadiumData.ListGenerators[level], CountShopsOfLevel(stadium, level));
    return money;
}

double StadiumEngine::GetMoneyMadeByDecorations(const Stadium& stadium) const {
    return IdleGenerator::GetRevenuePerClick(StadiumData.MonumentGenerator, CountDecorations(stadium));
}

// Each one makes the next of its level dearer.
double StadiumEngine::GetShopPriceOfLevel(const Stadium& stadium, int level) const {
    return IdleGenerator::GetNextLevelPrice(StadiumData.ListGenerators.at(level), CountShopsOfLevel(stadium, level));
}

double StadiumEngine::GetShopPrice(const Stadium& stadium, const StadiumShop& shop) const {
    return shop.IsDecoration() ? IdleGenerator::GetNextLevelPrice(StadiumData.MonumentGenerator, CountDecorations(stadium))
                               : GetShopPriceOfLevel(stadium, shop.Level);
}

double StadiumEngine::GetShopRevenue(const StadiumShop& shop) const {
    return IdleGenerator::GetRevenuePerClick(shop.IsDecoration() ? StadiumData.MonumentGenerator : StadiumData.ListGenerators.at(shop.Level), 1);
}

int StadiumEngine::GetShopExtraSpotPrice(const Stadium& stadium) const {
    // Half the price of a shop whose level equals the stadium's size, or of the highest level
    // where Size goes beyond it; 75 gives 37.
    return int(0.5 * GetShopPriceOfLevel(stadium, std::min(stadium.Size, StadiumData.GetHighestLevel())));
}

bool StadiumEngine::BuyExtraSpot(Stadium& stadium) const {
    const int price = GetShopExtraSpotPrice(stadium);
    // Money equal to the price is not enough here, while BuildShop accepts it.
    if (stadium.Money <= price || stadium.UnlockedShopsSpots >= Stadium::MAX_EXTRA_SPOTS) return false;
    ++stadium.UnlockedShopsSpots;
    stadium.AddMoney(-price, false);
    return true;
}

std::vector<const StadiumShop*> StadiumEngine::GetShopsToBuild(const Stadium& stadium, bool isDecoration) const {
    std::vector<const StadiumShop*> shops;
    for (auto& shop : StadiumData.ListShops)
        if (shop.IsDecoration() == isDecoration && !stadium.HasShop(shop) && shop.SizeRequired <= stadium.Size) shops.push_back(&shop);
    return shops;
}

void StadiumEngine::BuildSomethingIfNeeded(Stadium& stadium) const {
    using enum Stadium::StadiumStrategy;
    if (RandomExtension::RollD100() < (stadium.Strategy == BUILD_SHOPS ? 90 : 75)) {
        AddNewShop(stadium);
        ReorganizeStadiumMenu(stadium);
    }
    if (RandomExtension::RollD100() < (stadium.Strategy == BUILD_DECORATIONS ? 30 : 10)) AddNewDecoration(stadium);
    // An extension clears shops and menu, even those just added; the menu then stays empty until
    // it is next reorganized.
    if (stadium.CanPayExtension()) stadium.BuildExtension(StadiumData);
}

// Whichever can be paid; room for it first.
void StadiumEngine::AddNewShop(Stadium& stadium) const {
    // Indexed by level, so the filter and the purchase below use the same price; a shop's level
    // must lie between 0 and the highest.
    std::vector<double> prices;
    for (int level = 0; level <= StadiumData.GetHighestLevel(); ++level) prices.push_back(GetShopPriceOfLevel(stadium, level));
    auto shops = GetShopsToBuild(stadium, false);
    std::erase_if(shops, [&](auto* shop) { return prices[shop->Level] > stadium.Money; });
    const auto* shop = ListExtensions::Sample(shops);
    if (!shop) return;
    // With no room left, the round goes into an extra spot at most, and the drawn shop is dropped.
    if (CountShops(stadium) < stadium.GetMaxShopsCount()) stadium.BuildShop(*shop, prices[shop->Level]);
    else BuyExtraSpot(stadium);
}

void StadiumEngine::AddNewDecoration(Stadium& stadium) const {
    // Not filtered by price beforehand: BuildShop does nothing when the drawn one is too dear.
    // Decorations take up no shop room.
    if (const auto* decoration = ListExtensions::Sample(GetShopsToBuild(stadium, true)))
        stadium.BuildShop(*decoration, GetShopPrice(stadium, *decoration));
}

std::vector<int> StadiumEngine::GetListAvailableFoodItems(const Stadium& stadium) const {
    std::vector<int> foods;
    for (auto* shop : GetListStadiumShops(stadium))
        for (const int food : shop->ListUnlockedFoods)
            if (!std::ranges::count(foods, food)) foods.push_back(food);
    return foods;
}

// Five of the ten best, which have the highest ids.
void StadiumEngine::ReorganizeStadiumMenu(Stadium& stadium) const {
    constexpr std::size_t CONSIDERED = 10;
    auto foods = GetListAvailableFoodItems(stadium);
    // Highest ids come first, so that cutting to ten keeps them. The min matters in both cuts:
    // resizing three dishes to ten would pad the menu with id 0.
    std::ranges::sort(foods, std::greater());
    foods.resize(std::min(foods.size(), CONSIDERED));
    ListExtensions::Shuffle(foods);
    foods.resize(std::min<std::size_t>(foods.size(), StadiumFood::MAX_FOOD_ON_MENU));
    stadium.ListFoodItems = std::move(foods);
}

float StadiumEngine::GetFoodFactor(const Stadium& stadium, const StadiumFood& food, const StadiumPopulationMetadata* population) const {
    if (population && population->RequireAChef && AreChefsAvailable() && !stadium.Chef) return 0;
    float trendyFactor = 1.25f, untrendyFactor = 0.75f, factor = population ? population->DefaultFoodFactor : 1;
    FoodCategory trendy = stadium.TrendyFood, untrendy = stadium.UntrendyFood;
    if (population && population->CanHaveTheirOwnFoodTrend) {
        // Searched directly, because GetPopulationDataById may add an entry and the stadium is
        // const here; an unknown kind of visitor gets the default tastes.
        const auto known = std::ranges::find(stadium.listPopulations, population->Id, &StadiumPopulationData::PopulationMetaId);
        const StadiumPopulationData taste = known == stadium.listPopulations.end() ? StadiumPopulationData() : *known;
        trendy = taste.TrendyFood, untrendy = taste.UntrendyFood;
        trendyFactor = population->FoodTrendTrendyFactor, untrendyFactor = population->FoodTrendUntrendyFactor;
    }
    // Replaces the starting factor rather than multiplying it, and the trend wins where both
    // categories are equal.
    if (food.Category == trendy) factor = trendyFactor;
    else if (food.Category == untrendy) factor = untrendyFactor;

    // Being on last year's menu shuts out the specialty's bonus: with no population given, a
    // trendy specialty then stands at 1.25 - 0.1 = 1.15, otherwise at 1.35.
    if (std::ranges::count(stadium.ListLassitudeFoodItems, food.Id)) factor -= population ? population->FoodLassitudeFactor : 0.1f;
    else if (food.Id == stadium.SpecialtyFoodItem) factor += 0.1f;
    // A food bonus of 50 adds 0.05, as much as a matching specialty.
    if (stadium.Chef) factor += (stadium.Chef->HasSpecialty(food.Category) ? 0.05f : 0) + float(stadium.Chef->GetFoodBonus(food)) / 1000;
    if (const auto* guest = GetGuest(stadium); guest && (guest->BonusType == StadiumGuest::FOOD_OVERALL_BONUS || (population && guest->BonusType == StadiumGuest::FOOD_TOURISTS_BONUS)))
        factor += guest->BonusValue;
    // Penalties could otherwise push the factor below 0 and make a dish cost points.
    return std::max(0.0f, factor);
}

int StadiumEngine::SumMenu(const Stadium& stadium, int StadiumFood::*value) const {
    int points = 0;
    // Fractions are cut off dish by dish: two dishes worth 7 at a factor of 1.25 give 8 + 8 = 16,
    // not 17.
    for (auto& food : StadiumData.ListStadiumFood)
        if (stadium.HasOnMenu(food)) points += int(GetFoodFactor(stadium, food) * float(food.*value));
    return points;
}

int StadiumEngine::GetFanPoints(const Stadium& stadium) const { return SumMenu(stadium, &StadiumFood::FansValue); }
int StadiumEngine::GetFamilyPoints(const Stadium& stadium) const { return SumMenu(stadium, &StadiumFood::FamilyValue); }
