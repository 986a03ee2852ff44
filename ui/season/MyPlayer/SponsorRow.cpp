/*
 * Turns a sponsor into the flat row that QML shows, with the reward as the hint if he is unlocked
 * and the condition if not.
 */
#include "SponsorRow.h"
#include "MyPlayerEngine.h"
#include "QuindrelComponent.h"

SponsorRow::SponsorRow(const MyPlayerSponsor& sponsor, bool isUnlocked, bool isPitcher)
    : id(sponsor.Id), name(sponsor.Name), description(sponsor.Description),
      hint(isUnlocked ? QuindrelComponent::GetString("my_player_sponsors_reward_hint", sponsor.GetRewardsHint(isPitcher))
                      : QuindrelComponent::GetString("my_player_sponsors_condition", sponsor.GetUnlockConditionCompleteLabel())),
      icon(sponsor.Icon), color(sponsor.Color), isUnlocked(isUnlocked) {
    // Without a player isMine is false; he is tested first because SponsorId is read through him.
    const auto player = MyPlayerEngine::GetInstance().GetPlayer();
    isMine = player && player->SponsorId == id;
}
