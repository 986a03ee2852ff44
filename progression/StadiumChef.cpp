/*
 * Answers what a chef is good or bad at and which meals he has learned, and finds judges and meals
 * by id. Skills are rolled when a chef is made; meals are learned one at a time through
 * OnMealSelected, into the list that KnowsMeal reads. The lookups hand out pointers into the
 * vectors of StadiumChefData, or null when nothing matches.
 */
#include "StadiumChef.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(StadiumMeal, Id, Name, Category, Difficulty, ListIngredients)
SAVED(StadiumChef, RetirementAge, RestaurantName, ListSpecialties, ListSpecialtyIngredients, ListUnskilledIngredients, ShowPositivePunchLine, ShowNegativePunchLine, WondriskChefTitles, ChefStars, LastChallengeGrade, ListLearnedMeals,
      StarterSkill, MainDishSkill, DessertSkill)
SAVED(StadiumChefData, ShowName, ChefsInChallenge, JudgesCount, PriceToRecruit, ShowRewardTp, ShowRewardFinalLossTp, ListJudges, ListChefBios,
      ListMeals, ShowHost, PunchLineProbability, ListShowInitTexts, ListShowMealIntros, ListShowMealSelectionTexts,
      ListShowResultIntros, ListShowResultBad, ListShowResultMedium, ListShowResultHigh, ListShowFinalWin, ListShowFinalLoss)

bool StadiumMeal::Has(FoodIngredient ingredient) const { return std::ranges::count(ListIngredients, ingredient) > 0; }

// The class gives the three skills no default, so these separate rolls are what sets them; a
// copied chef keeps the skills of the first.
StadiumChef::StadiumChef()
    : StarterSkill(RandomExtension::RollGaussianD100()), MainDishSkill(RandomExtension::RollGaussianD100()),
      DessertSkill(RandomExtension::RollGaussianD100()) {}

bool StadiumChef::HasSpecialty(FoodCategory category) const { return std::ranges::count(ListSpecialties, category) > 0; }
bool StadiumChef::HasBonusWithIngredient(FoodIngredient ingredient) const { return std::ranges::count(ListSpecialtyIngredients, ingredient) > 0; }
bool StadiumChef::HasMalusWithIngredient(FoodIngredient ingredient) const { return std::ranges::count(ListUnskilledIngredients, ingredient) > 0; }
bool StadiumChef::KnowsMeal(const StadiumMeal& meal) const { return std::ranges::count(ListLearnedMeals, meal.Id) > 0; }

void StadiumChef::OnMealSelected(const StadiumMeal& meal) {
    // The id is added only when it is absent, so picking a known meal again changes nothing.
    if (!KnowsMeal(meal)) ListLearnedMeals.push_back(meal.Id);
}

int StadiumChef::GetFoodBonus(const StadiumFood& food) const {
    switch (food.SuperCategory) {
    case FoodSuperCategory::Starter: return StarterSkill;
    case FoodSuperCategory::Dessert: return DessertSkill;
    case FoodSuperCategory::MainDish: break;
    }
    // Main dishes end up here, as would a course outside the three cases.
    return MainDishSkill;
}

const StadiumChef* StadiumChefData::GetChefById(const QString& id) const {
    // Only judges are searched: neither the show's host nor a club's chef is found here.
    const auto judge = std::ranges::find(ListJudges, id, &StadiumChef::Id);
    return judge == ListJudges.end() ? nullptr : &*judge;
}

const StadiumMeal* StadiumChefData::GetMealById(const QString& id) const {
    const auto meal = std::ranges::find(ListMeals, id, &StadiumMeal::Id);
    return meal == ListMeals.end() ? nullptr : &*meal;
}
