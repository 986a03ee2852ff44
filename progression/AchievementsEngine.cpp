/*
 * Unlocks achievements for the user and pays experience for whole categories. An unlock goes by
 * number: the save must allow it and the id must be new, then the id joins the unlocked list, and
 * the category pays once everything reachable in it is on that list. What is reachable depends on
 * the sport, the league's rules and the stadium, so the payment and the highest possible
 * experience both go through GetReachable.
 */
#include "AchievementsEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "INeverendingEngine.h"
#include "Logger.h"
#include "LeagueRules.h"
#include "PlayerGoalsEngine.h"
#include "Season.h"
#include "Sport.h"
#include "StadiumEngine.h"

namespace {

constexpr const char *PREFS_UNLOCKED_ACHIEVEMENTS = "PREFS_UNLOCKED_ACHIEVEMENTS", *PREFS_XP = "PREFS_XP";

// The shares are added up before the fraction is cut: 33.5 and 33.5 give 67, where cutting each
// first would give 66.
int GetXp(const std::vector<Achievement>& category) {
    float xp = 0;
    for (auto& achievement : category) xp += achievement.Xp;
    return int(xp);
}

}

bool AchievementsEngine::CanUnlockAchievementsInSave(const Season& season) {
    const ::SeasonConfig& config = *season.SeasonConfig;
    // Every condition must hold: one of them failing closes achievements for the whole save.
    return config.ScenarioId.isNull() && !config.IsMyFranchisePlayerMode && !config.IsModdedConfig && config.CanPlayMpMode && !config.IsGodMode;
}

std::vector<QString>& AchievementsEngine::GetListUnlockedAchievements() {
    // Loaded at the first use and then kept in memory. RestartGame drops the copy, so that the
    // next use loads the list again.
    if (!listUnlockedAchievements)
        listUnlockedAchievements = DataContainer::Instance().DataSaver->Load<std::vector<QString>>(PREFS_UNLOCKED_ACHIEVEMENTS, true);
    return *listUnlockedAchievements;
}

bool AchievementsEngine::HasUnlockedAchievement(const QString& id) { return std::ranges::count(GetListUnlockedAchievements(), id) > 0; }

std::vector<Achievement> AchievementsEngine::GetReachable(const Season& season, Achievement::AchievementCategory category) const {
    constexpr const char *ABROAD = "world-scout", *CHALLENGER = "lamps", *SENT_DOWN = "sent-down", *SUPERSTAR = "superstar", *MONUMENTS = "monuments";
    const LeagueRules& rules = season.Rules();
    if (category == Achievement::DRAFT && rules.DraftDay == LeagueRules::NEVER) return {};
    if (category == Achievement::MP && !(Sport::Current().HasOnlinePlay() && season.SeasonConfig->CanMeetOtherCoaches())) return {};
    auto reachable = Achievements.GetCategory(category);
    // Takes an achievement out by its id, so the ids above must match those of the data. An id
    // that isn't in this category changes nothing.
    const auto leaveOut = [&](const char* id) { std::erase_if(reachable, [&](auto& achievement) { return achievement.Id == id; }); };
    if (!rules.HasScoutsAbroad()) leaveOut(ABROAD);
    if (!rules.DoReservesHaveContracts) leaveOut(SENT_DOWN);
    if (!PlayerGoalsEngine::GetInstance().HasGoals()) leaveOut(SUPERSTAR);
    if (StadiumEngine::GetInstance().StadiumData.ListSouvenirMetadatas.empty()) leaveOut(MONUMENTS);
    if (!season.HasRivalries() || !DataContainer::Instance().GetNeverendingEngine().HasChallenger()) leaveOut(CHALLENGER);
    return reachable;
}

int AchievementsEngine::GetHighestXp(const Season& season) const {
    // Starts at 1 because GetPlayerXp does too: two categories worth 30 and 40 make 71 for both.
    int xp = 1;
    // Runs over the enum's values, so EDITION_21 has to stay the last of them and the values have
    // to follow each other without gaps.
    for (int category = 0; category <= Achievement::EDITION_21; ++category) xp += GetXp(GetReachable(season, Achievement::AchievementCategory(category)));
    return xp;
}

// A category pays when the last of it is reached.
bool AchievementsEngine::UnlockAchievement(const Season& season, int index, bool save) {
    const auto found = Achievements.MapAchievements.find(index);
    // An unknown number is no error: it unlocks nothing, like a save that doesn't count.
    if (found == Achievements.MapAchievements.end() || !CanUnlockAchievementsInSave(season)) return false;
    const Achievement& achievement = found->second;
    if (HasUnlockedAchievement(achievement.Id)) return false;
    Logger::Log("Achievement unlocked: " + achievement.Name);
    const IDataSaver::Together together(*DataContainer::Instance().DataSaver);
    // Added before the category is checked, or the achievement that completes it would be found
    // missing and nothing paid.
    GetListUnlockedAchievements().push_back(achievement.Id);
    const auto category = GetReachable(season, achievement.Category);
    if (std::ranges::all_of(category, [&](auto& member) { return HasUnlockedAchievement(member.Id); })) AddPlayerXp(GetXp(category));
    if (save) SaveAchievements();
    if (OnUnlocked) OnUnlocked(achievement);
    return true;
}

void AchievementsEngine::SaveAchievements() {
    DataContainer::Instance().DataSaver->Save(PREFS_UNLOCKED_ACHIEVEMENTS, GetListUnlockedAchievements(), true);
}

int AchievementsEngine::GetPlayerXp() const {
    // Without a stored value, or with one below 1, the level is 1.
    return std::max(1, DataContainer::Instance().DataSaver->Load<std::optional<int>>(PREFS_XP, true).value_or(1));
}

void AchievementsEngine::AddPlayerXp(int xp) {
    // Adds to the level including its floor of 1, so a first payment of 30 stores 31.
    DataContainer::Instance().DataSaver->Save(PREFS_XP, std::optional(xp + GetPlayerXp()), true);
}
