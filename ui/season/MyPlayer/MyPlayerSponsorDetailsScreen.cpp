/*
 * Shows the current sponsor with his rewards and leads on to a change of sponsor. UpdateUi counts
 * the rewards as tiers from 1 and compares each with the sponsor level. A change is possible only
 * when the player is free to sign, and then the sponsor list takes the place of this screen.
 */
#include "MyPlayerSponsorDetailsScreen.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "ScreenManager.h"

namespace {

// Gives the text key for a condition. What has no case of its own gets the text for points, so a
// new condition needs a case here.
const char* TextOf(UnlockCondition condition) {
    switch (condition) {
    case UnlockCondition::Steals: return "my_player_sponsors_reward_condition_steals";
    case UnlockCondition::AssistsInGame: return "my_player_sponsors_reward_condition_assists";
    case UnlockCondition::ReboundsInGame: return "my_player_sponsors_reward_condition_rebounds";
    case UnlockCondition::BlocksInGame: return "my_player_sponsors_reward_condition_blocks";
    case UnlockCondition::RushYardsGame: return "my_player_sponsors_reward_condition_rushing";
    case UnlockCondition::Homeruns: return "my_player_sponsors_reward_condition_homeruns";
    case UnlockCondition::InningsInGame: return "my_player_sponsors_reward_condition_innings";
    case UnlockCondition::StrikeoutsInGame: return "my_player_sponsors_reward_condition_strikeouts";
    default: return "my_player_sponsors_reward_condition_points";
    }
}

}

void MyPlayerSponsorDetailsScreen::UpdateUi() {
    const auto* current = GetMetadata().GetSponsorById(franchisePlayer->SponsorId);
    // Without a sponsor, or with an id the metadata does not know, there is nothing to show and
    // the screen closes.
    if (!current) return Finish();
    sponsor = SponsorRow(*current, true, IsPitcher());
    years = GetString("my_player_sponsors_years", franchisePlayer->SponsorLevel);
    std::vector<RewardRow> rows;
    for (int tier = 1; auto& reward : current->GetListRewards(IsPitcher())) {
        RewardRow row;
        // The place in the list is the tier. At level 2 the first two rewards are unlocked and
        // show their points, while the third names level 3 as the one it needs.
        row.isUnlocked = franchisePlayer->SponsorLevel >= tier;
        row.text = GetString(TextOf(reward.UnlockCondition), reward.UnlockConditionValue);
        row.detail = row.isUnlocked ? GetString("my_player_sponsors_reward", NumberExtensions::ToGrouped(reward.FranchisePointsReward))
                                    : GetString("my_player_sponsors_level_locked", tier);
        if (row.isUnlocked) row.count = QString("%1×").arg(franchisePlayer->GetSponsorRewardCount(tier));
        rows.push_back(row);
        ++tier;
    }
    rewards.Set(std::move(rows));
}

void MyPlayerSponsorDetailsScreen::OnChangeSponsorClick() {
    if (!franchisePlayer->CanSignWithNewSponsor()) return ToastWithTranslation("my_player_sponsors_engaged");
    // Taken before Finish, so that it need not be read from a screen that has already closed.
    const auto manager = ScreenManager;
    Finish(false);
    manager->LoadScreen("MyPlayer/MyPlayerSponsors", {}, true);
}
