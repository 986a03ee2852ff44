#pragma once
#include "Achievement.h"

#include <functional>
#include <optional>

class Season;

// What the user has achieved in the game that is open, and how far that has brought him.
class AchievementsEngine {
public:
    static AchievementsEngine& GetInstance() { static AchievementsEngine engine; return engine; }

    ::Achievements Achievements;
    static inline std::function<void(const Achievement&)> OnUnlocked;

    void Init(const ::Achievements& achievements) { Achievements = achievements; }
    void RestartGame() { listUnlockedAchievements.reset(); }
    static bool CanUnlockAchievementsInSave(const Season& season);      // not where it would be too easy
    std::vector<Achievement> GetReachable(const Season& season, Achievement::AchievementCategory category) const;    // in this sport
    int GetHighestXp(const Season& season) const;                       // who has them all
    bool UnlockAchievement(const Season& season, int index, bool save); // whether it is new
    bool HasUnlockedAchievement(const QString& id);
    void SaveAchievements();
    int GetPlayerXp() const;                                            // his level, from 1

private:
    std::vector<QString>& GetListUnlockedAchievements();
    void AddPlayerXp(int xp);

    std::optional<std::vector<QString>> listUnlockedAchievements;
};
