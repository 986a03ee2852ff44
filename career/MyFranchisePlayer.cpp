/*
 * Keeps the career of the user's own player: ratings bought with franchise points, badges,
 * sponsor, friends and items. Points change through AddTrainingPoints, which holds them in range,
 * so purchases check the price before they deduct it. OnSeasonEnd opens the contract talks and
 * OnContractNegotiated closes them and pays out. Lists of ids are searched by value, and an
 * unknown id is a normal answer, not an error.
 */
#include "MyFranchisePlayer.h"
#include "MyPlayerEngine.h"
#include "Saved.h"

SAVED(MyFranchisePlayer, PlayerId, Stat1, Stat2, Stat3, Stat4, Stat5, FranchisePoints, ListUnlockedBadges, LastUnlockedBadge, SponsorId,
      SponsorLevel, SponsorReward0Count, SponsorReward1Count, SponsorReward2Count, HasAskedForTrade, HasDoneActivityToday, IsAskingForATrade,
      DaysUntilNextTalk, ListFriendsId, ListCustomFriends, FriendGameWins, FriendGameLoses, HasNewMessages, CurrentItemId, ListOwnedItems,
      DesiredItemId, IsChallengeMode, DoesNotWantToManageStadium, HasSelectedCollegeIntro, HasPlayedCollegeIntro, HasWonCollegeCup,
      ShouldPlayChildIntro, HasToNegotiateContract, LastNegotiatedContractPrice, LastGameStats1, LastGameStats2, LastGameStats3, LastGameStats4,
      LastGameStats5, HasToPitchTrain, mapPowerIdAndLevel, mapPowerIdAndTraining, HasForcedRetirement, ListOwnedCars, CurrentCarId, listFamousFans,
      FollowersCount, RivalPlayerId)

namespace {

// Training stops here; the bonus of an item can still lift the total above it.
constexpr int BEST = 99;

bool Has(const std::vector<QString>& ids, const QString& id) { return std::ranges::count(ids, id) > 0; }

}

int MyFranchisePlayer::GetTotalRating(int index) const {
    const auto* item = MyPlayerEngine::GetInstance().MyPlayerMetadata.GetItemById(CurrentItemId);
    // An id without an item, such as when nothing is equipped, adds nothing.
    return GetRatingByIndex(index) + (item ? item->GetBonus(index) : 0);
}

// Each point costs more than the one before.
int MyFranchisePlayer::GetUpgradePrice(int index, int quantity, const MyPlayerMetadata& metadata) const {
    const int rating = GetRatingByIndex(index);
    int price = 0;
    // Each point is cut to a whole number before it is added. With base 10, coefficient 2 and
    // rating 3, two points cost 160 + 320 = 480, or 960 in challenge mode.
    for (int i = 1; i <= quantity; ++i) price += int(metadata.BaseUpgradePrice * std::pow(metadata.UpgradePriceCoefficient, rating + i));
    return IsChallengeMode ? 2 * price : price;
}

bool MyFranchisePlayer::TrainPlayer(int index, int quantity, const MyPlayerMetadata& metadata, bool isFree) {
    // Index must be 0 to 4, as nothing checks it. The array holds pointers so that the change
    // reaches the field itself.
    int& rating = *std::array{&Stat1, &Stat2, &Stat3, &Stat4, &Stat5}[index];
    // Trimmed before the price is worked out, so nobody pays for points he can't get: at 97, five
    // become two. At 99 nothing is left to buy, and the call succeeds at no cost.
    quantity = std::min(quantity, BEST - rating);
    const int price = isFree ? 0 : GetUpgradePrice(index, quantity, metadata);
    if (FranchisePoints < price) return false;
    AddTrainingPoints(-price);
    rating += quantity;
    return true;
}

// What goes over MAX_POINTS is lost, and a deduction that is too large stops at 0 without a word.
void MyFranchisePlayer::AddTrainingPoints(int bonus) { FranchisePoints = std::clamp(FranchisePoints + bonus, 0, MAX_POINTS); }

void MyFranchisePlayer::OnGameEnd(const std::array<double, SKILLS>& figures) {
    LastGameStats1 = figures[0], LastGameStats2 = figures[1], LastGameStats3 = figures[2], LastGameStats4 = figures[3], LastGameStats5 = figures[4];
}

void MyFranchisePlayer::OnSeasonEnd() {
    constexpr int FOLLOWERS_PER_RATING = 1500;
    if (!SponsorId.isEmpty()) SponsorLevel = std::min(SponsorLevel + 1, MAX_SPONSOR_LEVEL);
    HasToNegotiateContract = true;
    HasAskedForTrade = false;
    // An average rating of 60 brings 90000 followers, on top of those he has.
    FollowersCount += FOLLOWERS_PER_RATING * GetAverageRating();
}

void MyFranchisePlayer::OnContractNegotiated(int amount) {
    AddTrainingPoints(amount);
    // Keeps the full amount, even if the points were cut at their maximum.
    LastNegotiatedContractPrice = amount;
    HasToNegotiateContract = false;
}

bool MyFranchisePlayer::IsBadgeUnlocked(const QString& badgeId) const { return Has(ListUnlockedBadges, badgeId); }

void MyFranchisePlayer::UnlockBadge(const QString& badgeId) {
    // A badge he already has doesn't become the last unlocked one again.
    if (IsBadgeUnlocked(badgeId)) return;
    ListUnlockedBadges.push_back(badgeId);
    LastUnlockedBadge = badgeId;
}

// Level and reward counts belong to the current sponsor, so a new one starts them afresh.
void MyFranchisePlayer::SignWithSponsor(const MyPlayerSponsor& sponsor) {
    SponsorId = sponsor.Id;
    SponsorLevel = 1;
    SponsorReward0Count = SponsorReward1Count = SponsorReward2Count = 0;
}

void MyFranchisePlayer::OnSponsorRewardUnlocked(int tier) {
    // Tiers count from 1 and the fields from 0, so tier 1 goes to SponsorReward0Count. Other tiers
    // are ignored here and read as 0 in GetSponsorRewardCount.
    if (tier >= 1 && tier <= 3) ++*std::array{&SponsorReward0Count, &SponsorReward1Count, &SponsorReward2Count}[tier - 1];
}

int MyFranchisePlayer::GetSponsorRewardCount(int tier) const {
    return tier >= 1 && tier <= 3 ? std::array{SponsorReward0Count, SponsorReward1Count, SponsorReward2Count}[tier - 1] : 0;
}

bool MyFranchisePlayer::AddFriend(const QString& friendId) {
    if (Has(ListFriendsId, friendId)) return false;
    ListFriendsId.push_back(friendId);
    return true;
}

void MyFranchisePlayer::AddCustomFriend(const MyPlayerFriend& newFriend) {
    // When the list is full the new friend is dropped, and the caller isn't told.
    if (ListCustomFriends.size() < MAX_CUSTOM_FRIENDS) ListCustomFriends.push_back(newFriend);
}

// The pointer leads into ListCustomFriends, so it mustn't be kept across AddCustomFriend, which
// may move the entries.
const MyPlayerFriend* MyFranchisePlayer::GetFriendByPlayerId(const QString& playerId) const {
    const auto found = std::ranges::find(ListCustomFriends, playerId, &MyPlayerFriend::PlayerId);
    return found == ListCustomFriends.end() ? nullptr : &*found;
}

bool MyFranchisePlayer::IsOwningItem(const QString& itemId) const { return Has(ListOwnedItems, itemId); }

bool MyFranchisePlayer::BuyItem(const MyPlayerItem& item, bool hasDeal) {
    // Checked first because AddTrainingPoints would stop at 0 and let him have the item for less.
    if (FranchisePoints < item.GetPrice(hasDeal)) return false;
    AddItemToCollection(item.Id);
    AddTrainingPoints(-item.GetPrice(hasDeal));
    return true;
}

void MyFranchisePlayer::AddItemToCollection(const QString& itemId) {
    ListOwnedItems.push_back(itemId);
    // The first item is equipped at once; later ones wait for EquipItem.
    if (CurrentItemId.isEmpty()) CurrentItemId = itemId;
}

void MyFranchisePlayer::EquipItem(const QString& itemId) {
    // An item he doesn't own leaves the current one in place.
    if (IsOwningItem(itemId)) CurrentItemId = itemId;
}
