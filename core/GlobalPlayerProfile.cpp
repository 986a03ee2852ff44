/*
 * Keeps the user's purchases, tags, seen messages and daily bonus. The purchases and tags are
 * searched through Has before anything is added, so adding twice leaves one entry. Changes stay in
 * memory here; saving is up to the caller.
 */
#include "GlobalPlayerProfile.h"
#include "Clock.h"
#include "Saved.h"
#include "Season.h"
#include "TimeUtils.h"

SAVED(GlobalPlayerProfile, SagaProgression, BattlePassProgression, ListEventPlayerPurchased, LastSeenLiveEventId, HasSeenReviewDialog,
      CurrentTutorialStep, HasFinishedTutorial, listLoggedTags, AccountCreationDate, SportsKnowledgeLevel, LastDailyBonus,
      CurrentDailyBonusDay, listLiveOpsDisplayedIams)

namespace {
bool Has(const std::vector<QString>& list, const QString& text) { return std::ranges::count(list, text) > 0; }
}

// The bonus clock starts now, so a new profile has to wait a day for its first bonus.
GlobalPlayerProfile::GlobalPlayerProfile() : AccountCreationDate(Clock::LocalNow()), LastDailyBonus(TimeUtils::GetCurrentTimestamp()) {}

void GlobalPlayerProfile::OnEventPlayerPurchased(const QString& playerId) {
    if (!HasUnlockedEventPlayer(playerId)) ListEventPlayerPurchased.push_back(playerId);
}
bool GlobalPlayerProfile::HasUnlockedEventPlayer(const QString& playerId) const { return Has(ListEventPlayerPurchased, playerId); }

bool GlobalPlayerProfile::AddGamerTagToLoggedInIfNeeded(const QString& tag) {
    if (HasAlreadyLoggedInWithAccount(tag)) return false;
    listLoggedTags.push_back(tag);
    return true;
}
bool GlobalPlayerProfile::HasAlreadyLoggedInWithAccount(const QString& tag) const { return Has(listLoggedTags, tag); }

bool GlobalPlayerProfile::HasNewDailyBonus() const { return LastDailyBonus + TimeUtils::DAY_MS < TimeUtils::GetCurrentTimestamp(); }

// Days run from 0 to 9: 3 becomes 4 and gives false, 9 wraps to 0 and gives true. Each call moves
// on a day, so HasNewDailyBonus is to be asked first.
bool GlobalPlayerProfile::UpdateDailyChallengeTime() {
    LastDailyBonus = TimeUtils::GetCurrentTimestamp();
    CurrentDailyBonusDay = (CurrentDailyBonusDay + 1) % 10;
    return CurrentDailyBonusDay == 0;
}

// Days 0 and 1 give nothing unless it is the offseason. SeasonConfig is read last and must not be
// null by then.
bool GlobalPlayerProfile::CanClaimDailyBonus(const Season& season, bool hasGameInProgress) const {
    return HasNewDailyBonus() && !hasGameInProgress && (season.CurrentDay > 1 || season.IsOffseason) && !season.SeasonConfig->IsMyFranchisePlayerMode;
}

bool GlobalPlayerProfile::HasSeenLiveOpsIam(const QString& id) const { return Has(listLiveOpsDisplayedIams, id); }
