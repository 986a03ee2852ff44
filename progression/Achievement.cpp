/*
 * Names the achievement fields that are saved, and gathers copies of a category's achievements in
 * the order of the map.
 */
#include "Achievement.h"
#include "Saved.h"

SAVED(Achievement, Icon, Id, Name, Description, Category, Xp)
SAVED(Achievements, MapAchievements)

std::vector<Achievement> Achievements::GetCategory(Achievement::AchievementCategory category) const {
    std::vector<Achievement> members;
    for (auto& [number, achievement] : MapAchievements)
        if (achievement.Category == category) members.push_back(achievement);
    return members;
}
