/*
 * Builds the list of badge categories for QML, each with its badges and the reward still to be
 * had, and counts over all of them how many he has.
 */
#include "MyPlayerBadgesScreen.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"

BadgeRow::BadgeRow(const MyPlayerBadge& badge, const MyFranchisePlayer& player)
    : name(badge.Name), description(badge.GetCompleteDescription()), icon(badge.Icon), difficulty(badge.Difficulty), isUnlocked(player.IsBadgeUnlocked(badge.Id)) {}

void MyPlayerBadgesScreen::UpdateUi() {
    categories.clear();
    int owned = 0, all = 0;
    for (auto& category : GetMetadata().BadgesCategories) {
        // Skipped before anything is counted, so neither total includes badges of a category that
        // isn't for him.
        if (!category.IsFor(IsPitcher())) continue;
        BadgeCategoryRow row;
        row.name = category.Name;
        int unlockedHere = 0;
        for (auto& badge : category.ListBadges) {
            const BadgeRow badgeRow(badge, *franchisePlayer);
            unlockedHere += badgeRow.isUnlocked;
            row.badges << QVariant::fromValue(badgeRow);
        }
        const int count = int(category.ListBadges.size());
        // Complete only with every badge: at 4 of 5 the reward is still shown. A category without
        // badges counts as complete.
        row.progress = unlockedHere == count ? GetString("my_player_badges_complete")
                                             : GetString("my_player_badges_reward", NumberExtensions::ToGrouped(category.RewardFranchisePoints));
        owned += unlockedHere;
        all += count;
        categories << QVariant::fromValue(row);
    }
    unlocked = GetString("my_player_badges_unlocked", owned, all);
}
