/*
 * Shows the coach's level and a card for each category that has something to reach. OnNavigateTo
 * does all the work at every visit: it takes xp and achievements from the engine, turns them into
 * texts and rows, and replaces the list as a whole. A fixed table ties each category to its title
 * and to the screen it depends on.
 */
#include "AchievementsScreen.h"
#include "AchievementsEngine.h"
#include "OsTaskHelper.h"
#include "Screens.h"
#include "Season.h"

namespace {

// What the game has no screen for yet can't be achieved, and has no card.
struct Category {
    Achievement::AchievementCategory category;
    const char *title, *screen;
};

// The order here is the order of the cards.
constexpr Category CATEGORIES[] = {
    {Achievement::BASICS, "achievements_basics", "Challenges"},
    {Achievement::DRAFT, "achievements_draft", "Clubhouse/Draft"},
    {Achievement::CHAMPIONSHIP, "achievements_championship", "Season"},
    {Achievement::GOAT, "achievements_goat", "Clubhouse/Hof"},
    {Achievement::BALLPARK, "achievements_stadium", "Stadium/StadiumMain"},
    {Achievement::BALLPARK_ADVANCED, "achievements_stadium_advanced", "Stadium/StadiumMain"},
    {Achievement::MP, "achievements_online", "MP/MpDashboard"},
    {Achievement::RANDOM_EVENTS, "achievements_events", "NextGame"},
    {Achievement::IMPOSSIBLE, "achievements_impossible", "EndSeason"},
};

}

void AchievementsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    auto& engine = AchievementsEngine::GetInstance();
    const QStringList names = GetStringArray("achievements_levels");
    const int xp = engine.GetPlayerXp();
    level = GetString("achievement_level_formatter", xp);
    // The last name is kept for the highest xp. Below that, with ten names, 3 xp give min(3, 9) -
    // 1 = 2, the third name, and 40 xp give 8, the last but one. With 0 xp the index is -1, for
    // which value() returns an empty text.
    levelName = xp >= engine.GetHighestXp(*season) ? names.last() : names.value(std::min(xp, int(names.size()) - 1) - 1);
    hint = engine.CanUnlockAchievementsInSave(*season) ? "" : GetString("achievements_disabled");

    std::vector<AchievementsCard> next;
    for (auto& [category, title, screen] : CATEGORIES) {
        const auto achievements = engine.GetReachable(*season, category);
        if (!Screens::Exists(screen) || achievements.empty()) continue;
        AchievementsCard card{GetString(title)};
        float sum = 0;
        int unlocked = 0;
        for (auto& achievement : achievements) {
            const bool isUnlocked = engine.HasUnlockedAchievement(achievement.Id);
            unlocked += isUnlocked;
            // Adds up what the whole category is worth, locked ones included. The sum stays a
            // float until the subtitle cuts it, so 7.5 would show as 7.
            sum += achievement.Xp;
            // Only the icon is hidden while locked; name and description can be read from the
            // start.
            card.achievements << QVariant::fromValue(AchievementRow{isUnlocked ? achievement.Icon : "lock_outline", achievement.Name, achievement.Description, isUnlocked});
        }
        card.subtitle = GetString("achievement_category_info_formatter", unlocked, int(card.achievements.size()), int(sum));
        next.push_back(card);
    }
    cards.Set(std::move(next));
    emit Changed();
}

void AchievementsScreen::OnShareClick(const QString& name) {
    SendEvent("EVENT_ACHIEVEMENT_SHARE");
    OsTaskHelper::ShareText(name, GetString("achievement_share", name));
}
