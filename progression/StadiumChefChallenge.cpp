/*
 * Decides how many chefs stay after a round, and in which order their grades put them.
 */
#include "StadiumChefChallenge.h"
#include "Saved.h"

SAVED(StadiumChefChallenge, ListJudgesId, ListParticipantIds, ListRemainingParticipants, CurrentRound, CurrentRoundIngredientTheme,
      ListOfferedMeals, mapChefIdAndMeal, mapChefIdAndGrade)

bool StadiumChefChallenge::IsRemaining(const QString& teamId) const { return std::ranges::count(ListRemainingParticipants, teamId) > 0; }

int StadiumChefChallenge::GetParticipantsToKeepInThisRound() const {
    static constexpr int KEPT[ROUNDS] = {8, 6, 4, 2, 1};
    // Rounds count from 0. A finished show stands at 5, which is clamped to the last entry and
    // gives 1.
    return KEPT[std::clamp(CurrentRound, 0, ROUNDS - 1)];
}

std::vector<QString> StadiumChefChallenge::GetRanking() const {
    std::vector<QString> clubs = ListRemainingParticipants;
    // Equal grades keep their order, and no grade counts as 0: of 12, none and 12, the ungraded
    // club comes last.
    std::ranges::stable_sort(clubs, std::greater(), [&](const QString& club) {
        const auto grade = mapChefIdAndGrade.find(club);
        return grade == mapChefIdAndGrade.end() ? 0 : grade->second;
    });
    return clubs;
}
