#pragma once
#include "Npc.h"
#include "StadiumFood.h"

#include <optional>

// Who cooks in a stadium, or judges those who do.
class StadiumChef : public Npc {
public:
    int RetirementAge = 0;
    QString RestaurantName;
    std::vector<FoodCategory> ListSpecialties;
    std::vector<FoodIngredient> ListSpecialtyIngredients, ListUnskilledIngredients;
    QString ShowPositivePunchLine, ShowNegativePunchLine;    // of a judge who is pleased, or isn't
    int WondriskChefTitles = 0;                             // shows won
    int ChefStars = 0;                                      // for the best food of a season
    int LastChallengeGrade = 0;
    std::vector<QString> ListLearnedMeals;
    int StarterSkill, MainDishSkill, DessertSkill;

    StadiumChef();
    bool HasSpecialty(FoodCategory category) const;
    bool HasBonusWithIngredient(FoodIngredient ingredient) const;
    bool HasMalusWithIngredient(FoodIngredient ingredient) const;
    bool ShouldRetire() const { return Age >= RetirementAge; }
    bool KnowsMeal(const StadiumMeal& meal) const;
    void OnMealSelected(const StadiumMeal& meal);
    int GetFoodBonus(const StadiumFood& food) const;        // his skill for its course
    int GetPrice(int basePrice) const { return basePrice + 2 * (StarterSkill + MainDishSkill + DessertSkill); }
};

// The kitchen and its show, and what is said there.
struct StadiumChefData {
    QString ShowName;
    int ChefsInChallenge = 10, JudgesCount = 3;
    int PriceToRecruit = 750;
    int ShowRewardTp = 0, ShowRewardFinalLossTp = 0;
    std::vector<StadiumChef> ListJudges;
    std::vector<QString> ListChefBios;
    std::vector<StadiumMeal> ListMeals;
    std::optional<StadiumChef> ShowHost;
    int PunchLineProbability = 0;
    std::vector<QString> ListShowInitTexts, ListShowMealIntros, ListShowMealSelectionTexts, ListShowResultIntros, ListShowResultBad,
        ListShowResultMedium, ListShowResultHigh, ListShowFinalWin, ListShowFinalLoss;

    const StadiumChef* GetChefById(const QString& id) const;        // a judge
    const StadiumMeal* GetMealById(const QString& id) const;
};
