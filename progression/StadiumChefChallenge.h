#pragma once
#include "OrderedMap.h"
#include "StadiumFood.h"

// The cooking show: ten chefs, an ingredient each round, and after five rounds one of them is left. Its rules are StadiumEngine's.
struct StadiumChefChallenge {
    static constexpr int ROUNDS = 5;

    std::vector<QString> ListJudgesId;
    std::vector<QString> ListParticipantIds, ListRemainingParticipants;     // the clubs they cook for
    int CurrentRound = 0;
    FoodIngredient CurrentRoundIngredientTheme = FoodIngredient::Meat;
    std::vector<QString> ListOfferedMeals;                                  // to the user's chef, this round
    OrderedMap<QString, StadiumMeal> mapChefIdAndMeal;                      // this round's, by club
    OrderedMap<QString, int> mapChefIdAndGrade;

    bool IsFinished() const { return CurrentRound >= ROUNDS; }
    bool IsRemaining(const QString& teamId) const;
    bool IsGraded() const { return !mapChefIdAndGrade.empty(); }            // the dishes of this round have been tasted
    int GetParticipantsToKeepInThisRound() const;
    std::vector<QString> GetRanking() const;                                // of this round, the best first
};
