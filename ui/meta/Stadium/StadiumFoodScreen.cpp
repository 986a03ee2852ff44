/*
 * Shows the menu with the mood it causes, and lets the user add or remove dishes. The menu is a
 * list of ids in the stadium, and names and categories are looked up in the stadium data. Each
 * change goes into that list, is saved, and is followed by UpdateUi, which works out rows, trends
 * and moods afresh.
 */
#include "StadiumFoodScreen.h"
#include "ChallengesEngine.h"
#include "FxManager.h"

namespace {

// Up to 1 point gives 0, 2 to 6 give 1, 7 to 15 give 2, and 16 or more give 3.
int GetMoodIndexFromPoints(int points) { return points > 15 ? 3 : points > 6 ? 2 : points > 1 ? 1 : 0; }

QString GetIcon(FoodCategory category) {
    // One icon for each category, in their order. There are 13, so a category past 12 would read
    // beyond the end.
    static constexpr const char* ICONS[] = {"lunch_dining", "fastfood", "cake", "icecream", "restaurant", "set_meal", "cookie", "breakfast_dining",
                                            "local_pizza", "eco", "wine_bar", "ramen_dining", "restaurant"};
    return ICONS[int(category)];
}

}

void StadiumFoodScreen::UpdateUi() {
    const QStringList categories = GetStringArray("stadium_food_categories");
    std::vector<StadiumFoodRow> rows;
    for (const int id : stadium->ListFoodItems)
        if (const auto* food = Engine().StadiumData.GetFoodById(id)) {
            const bool isOld = std::ranges::count(stadium->ListLassitudeFoodItems, id) > 0;
            rows.push_back({id, GetIcon(food->Category), food->Name, isOld ? GetString("stadium_food_lassitude") : ""});
        }
    // Read before the rows are moved away.
    isEmpty = rows.empty();
    menu.Set(std::move(rows));
    // value gives an empty text for a category without a name, where [] would need a valid
    // position.
    trends = GetString("stadium_food_trends", categories.value(int(stadium->TrendyFood)), categories.value(int(stadium->UntrendyFood)));
    fansMood = GetMoodIndexFromPoints(Engine().GetFanPoints(*stadium));
    familyMood = GetMoodIndexFromPoints(Engine().GetFamilyPoints(*stadium));
    emit Changed();
}

std::vector<const StadiumFood*> StadiumFoodScreen::GetFoodsToAdd() const {
    std::vector<const StadiumFood*> foods;
    const auto available = Engine().GetListAvailableFoodItems(*stadium);
    for (auto& food : Engine().StadiumData.ListStadiumFood)
        if (std::ranges::count(available, food.Id) && !stadium->HasOnMenu(food)) foods.push_back(&food);
    // Highest category first. Being stable, the sort keeps dishes of one category in the order of
    // the stadium data.
    std::ranges::stable_sort(foods, std::greater(), &StadiumFood::Category);
    return foods;
}

void StadiumFoodScreen::OnAddFoodClick() {
    if (stadium->ListFoodItems.size() >= StadiumFood::MAX_FOOD_ON_MENU) co_return ToastWithTranslation("stadium_food_add_error");
    const auto foods = GetFoodsToAdd();
    if (foods.empty()) co_return ToastWithTranslation("stadium_food_buy_more");
    QStringList names;
    // In the same order as foods, since the picker answers with a position.
    for (auto* food : foods) names << GetString("stadium_food_stars", food->Name, QString("★").repeated(food->GetStars()));
    const int picked = co_await picker.Show(GetString("stadium_food_add"), names, -1);
    // A negative answer means that nothing was picked, so the menu stays as it is.
    if (picked < 0) co_return;

    stadium->ListFoodItems.push_back(foods[picked]->Id);
    SaveListStadiums();
    ChallengesEngine::GetInstance().AddProgressToChallengesOfType(ChallengeModel::STADIUM_MENU, 1, true);
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    Toast(GetString("stadium_food_add_success", foods[picked]->Name, stadium->Name));
    UpdateUi();
}

void StadiumFoodScreen::OnRemoveFoodClick(int id) {
    // Removes the id wherever it occurs. If it isn't on the menu, nothing changes.
    std::erase(stadium->ListFoodItems, id);
    SaveListStadiums();
    UpdateUi();
}
