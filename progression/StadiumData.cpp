#include "StadiumData.h"
#include "Saved.h"

SAVED(StadiumFood, Id, Name, Category, FansValue, FamilyValue)
SAVED(StadiumShop, Id, Name, Description, Type, Level, SizeRequired, ListUnlockedFoods)
SAVED(StadiumEvent, Id, Name, Description, Help, fieldHint, EventAttractionName, Price, type, Bonus, FansPoints, FamilyPoints)
SAVED(StadiumData, ListGenerators, MonumentGenerator, ListShops, ListEvents, ListStadiumFood, ListAwardsTitles, ListAwardsMessages)

int StadiumFood::GetStars() const {
    const int value = FansValue + FamilyValue;
    return value > 5 ? 3 : value > 3 ? 2 : 1;
}

const StadiumFood* StadiumData::GetFoodById(int id) const {
    const auto food = std::ranges::find(ListStadiumFood, id, &StadiumFood::Id);
    return food == ListStadiumFood.end() ? nullptr : &*food;
}
