/*
 * Builds a row for each of the season's goals, with the reward grouped for reading and the goal
 * checked at that moment.
 */
#include "EpicGoalRow.h"
#include "EpicEngine.h"
#include "NumberExtensions.h"

QVariantList EpicGoalRow::Of(Season& season, const SportsTeam& coachTeam) {
    QVariantList rows;
    for (auto& goal : EpicEngine::GetInstance().GetSeasonGoals())
        rows << QVariant::fromValue(EpicGoalRow{goal.Name, goal.Description, NumberExtensions::ToGrouped(goal.RewardSkillPoints), EpicEngine::IsGoalMet(goal, season, coachTeam)});
    return rows;
}
