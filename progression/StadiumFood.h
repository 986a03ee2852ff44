#pragma once
#include <QString>

#include <vector>

enum class FoodCategory : int { Burger, HotDogs, Candies, IceCreams, Tacos, Sushis, Cookies, Sandwiches, Pizzas, Healthy, Fancy, Pastas, Misc };
enum class FoodSuperCategory : int { Starter, MainDish, Dessert };
enum class FoodIngredient : int {
    Meat, Tofu, Salmon, Fish, Lemon, Fruit, Salad, Vegetables, Tomato, Bread, Chocolate, Rice, Pastas, Pastry, Corn, Turkey, Ham, Sausage, Beef, Egg,
    Pretzel, Pork, Beans, Pancakes, Crab, Caramel, Quiche, Bacon, Potatoes, Broccoli, Cheese, Chicken, Dough, Marshmallow
};

// Something to eat at a match.
struct StadiumFood {
    static constexpr int MAX_FOOD_ON_MENU = 5;

    int Id = 0;
    QString Name;
    FoodSuperCategory SuperCategory = FoodSuperCategory::MainDish;
    FoodCategory Category = FoodCategory::Misc;
    int FansValue = 0, FamilyValue = 0, TouristValue = 0;

    int GetStars() const;                               // 1 to 3, by supporters and families; tourists have a report of their own
};

// A dish that chefs cook against each other.
struct StadiumMeal {
    enum class MealDifficulty : int { Easy, Regular, Hard };

    QString Id, Name;
    FoodCategory Category = FoodCategory::Misc;
    MealDifficulty Difficulty = MealDifficulty::Regular;
    std::vector<FoodIngredient> ListIngredients;

    bool Has(FoodIngredient ingredient) const;
};
