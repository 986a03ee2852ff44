#include "AchievementsEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "Season.h"

namespace {

constexpr const char *PREFS_UNLOCKED_ACHIEVEMENTS = "PREFS_UNLOCKED_ACHIEVEMENTS", *PREFS_XP = "PREFS_XP";

}

bool AchievementsEngine::CanUnlockAchievementsInSave(const Season& season) {
    const ::SeasonConfig& config = *season.SeasonConfig;
    return config.ScenarioId.isNull() && !config.IsMyFranchisePlayerMode && !config.IsModdedConfig && config.CanPlayMpMode && !config.IsGodMode;
}

std::vector<QString>& AchievementsEngine::GetListUnlockedAchievements() {
    if (!listUnlockedAchievements)
        listUnlockedAchievements = DataContainer::Instance().DataSaver->Load<std::vector<QString>>(PREFS_UNLOCKED_ACHIEVEMENTS, true);
    return *listUnlockedAchievements;
}

bool AchievementsEngine::HasUnlockedAchievement(const QString& id) { return std::ranges::count(GetListUnlockedAchievements(), id) > 0; }

// A category pays when the last of it is reached.
bool AchievementsEngine::UnlockAchievement(const Season& season, int index, bool save) {
    const auto found = Achievements.MapAchievements.find(index);
    if (found == Achievements.MapAchievements.end() || !CanUnlockAchievementsInSave(season)) return false;
    const Achievement& achievement = found->second;
    if (HasUnlockedAchievement(achievement.Id)) return false;
    Logger::Log("Achievement unlocked: " + achievement.Name);
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    GetListUnlockedAchievements().push_back(achievement.Id);
    const auto category = Achievements.GetCategory(achievement.Category);
    if (std::ranges::all_of(category, [&](auto& member) { return HasUnlockedAchievement(member.Id); })) {
        float xp = 0;
        for (auto& member : category) xp += member.Xp;
        AddPlayerXp(int(xp));
    }
    if (save) SaveAchievements();
    if (OnUnlocked) OnUnlocked(achievement);
    return true;
}

void AchievementsEngine::SaveAchievements() {
    DataContainer::Instance().DataSaver->Save(PREFS_UNLOCKED_ACHIEVEMENTS, GetListUnlockedAchievements(), true);
}

int AchievementsEngine::GetPlayerXp() const {
    return std::max(1, DataContainer::Instance().DataSaver->Load<std::optional<int>>(PREFS_XP, true).value_or(1));
}

void AchievementsEngine::AddPlayerXp(int xp) {
    DataContainer::Instance().DataSaver->Save(PREFS_XP, std::optional(xp + GetPlayerXp()), true);
}
