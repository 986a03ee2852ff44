/*
 * Hands the fields of the career's catalogues to SAVED and answers the small questions asked of
 * them: an entry by its id, a price, a bonus, a text with its number filled in. The lookups go
 * through ById and return pointers into the metadata's own vectors, so a result holds only as long
 * as those vectors stay unchanged.
 */
#include "MyPlayerMetadata.h"
#include "MyFranchisePlayer.h"
#include "Saved.h"

// A field added to a struct in the header does not get into these lists by itself; it has to be
// named here too.
SAVED(MyPlayerFriend, Id, PlayerId, Name, Subtitle, Avatar, Position, Stat1, Stat2, Stat3, Stat4, Stat5, Wins, Loses, BecomeFriendMessage)
SAVED(MyPlayerItem, Id, Name, Maker, Type, Rarity, Description, Stat1Bonus, Stat2Bonus, Stat3Bonus, Stat4Bonus, Stat5Bonus, FansBonus, BaseColor,
      PrimaryColor, AccentColor, BaseBottomColor)
SAVED(MyPlayerBadge, Id, Name, Description, Icon, Difficulty, Condition, UnlockConditionValue)
SAVED(MyPlayerBadgesCategory, Id, Name, IsForAllPlayers, IsOnlyForPitchers, ListBadges, RewardFranchisePoints)
SAVED(MyPlayerSponsor::Reward, UnlockCondition, UnlockConditionValue, FranchisePointsReward)
SAVED(MyPlayerSponsor, Id, Name, Description, Icon, Color, IsSecret, SigningNewFriendId, UnlockCondition, UnlockConditionValue,
      UnlockConditionLabel, RewardsHint, AlternateRewardsHint, ListRewards, ListAlternateRewards)
SAVED(MyPlayerFamousFan, Id, FirstName, Name)
SAVED(MyPlayerMetadata, BaseBonusTpPerGamePerLevel, GameScoreMultiplierForBonus, BaseUpgradePrice, UpgradePriceCoefficient, LegendaryPlayerPrice,
      ContractRenewalPointsPerRating, BadgesCategories, MyPlayerItems, ItemsPicture, ListSponsors, ListAskForTradeLowApproval, ListAskForTradeAverageApproval,
      ListAskForTradeHighApproval, ProbabilityToGetFriendAtSeasonEnd, ProbabilityToGetFriendWinMessage, ListFriends, ListNewFriendGenericMessages,
      ListPostGameFriendMessages, DayForConvincingMessage, MaxWinsNumberForConvincing, ProbabilityToSendConvincingMessages,
      ListConvincingTeammatesMessages, ListConvincingOpponentMessages, ListNewTeamWelcomeMessages, RivalName, RivalIntroductionDay,
      RivalIntroductionSeason, RivalIntroductionMessage, RivalCoachChampionMessages, RivalChampionMessages, RivalSeasonEndMessages,
      ProbabilityToGetAFanPostGame, ListFamousFans, ListFamousFanUnlockMessages, ProbabilityOfRandomEvent, GenericRandomEvents, SponsorRandomEvents)

namespace {

// Goes through the items in order and takes the first with this id. An unknown id gives null,
// which callers have to expect.
template <class Item> const Item* ById(const std::vector<Item>& items, const QString& id) {
    const auto found = std::ranges::find(items, id, &Item::Id);
    return found == items.end() ? nullptr : &*found;
}

// The text comes by value, so the stored one keeps its placeholder. Every capital X is replaced:
// "Score X points" with 20 becomes "Score 20 points", and a text can therefore use that letter for
// nothing else.
QString WithValue(QString text, int value) { return text.replace("X", QString::number(value)); }

}

int MyPlayerItem::GetPrice(bool hasDeal) const {
    // In the order of ItemRarity, from Common to Wondrisk; a new rarity needs a price here and a
    // new upper bound in the clamp.
    constexpr int PRICES[] = {8'000, 20'000, 80'000, 200'000, 400'000};
    const int price = PRICES[std::clamp<int>(Rarity, Common, Wondrisk)];
    // A deal takes off a tenth: 20'000 / 10 * 9 = 18'000. Dividing first loses nothing while all
    // prices are multiples of ten.
    return hasDeal ? price / 10 * 9 : price;
}

// Counts from zero: index 0 is Stat1Bonus and 4 is Stat5Bonus. The index is not checked, so the
// caller must stay within these.
int MyPlayerItem::GetBonus(int index) const {
    const int bonuses[] = {Stat1Bonus, Stat2Bonus, Stat3Bonus, Stat4Bonus, Stat5Bonus};
    return bonuses[index];
}

QString MyPlayerBadge::GetCompleteDescription() const { return WithValue(Description, UnlockConditionValue); }
QString MyPlayerSponsor::GetUnlockConditionCompleteLabel() const { return WithValue(UnlockConditionLabel, UnlockConditionValue); }

bool MyPlayerBadgesCategory::HasAllBadgesUnlocked(const MyFranchisePlayer& player) const {
    // True for a category without badges, since there is none that could be locked.
    return std::ranges::all_of(ListBadges, [&](auto& badge) { return player.IsBadgeUnlocked(badge.Id); });
}

const MyPlayerItem* MyPlayerMetadata::GetItemById(const QString& id) const { return ById(MyPlayerItems, id); }
const MyPlayerSponsor* MyPlayerMetadata::GetSponsorById(const QString& id) const { return ById(ListSponsors, id); }
const MyPlayerFriend* MyPlayerMetadata::GetFriendById(const QString& id) const { return ById(ListFriends, id); }

// Badges lie one level deeper, within their categories. The first category that has the id wins,
// and null means that none has it.
const MyPlayerBadge* MyPlayerMetadata::GetBadgeById(const QString& id) const {
    for (auto& category : BadgesCategories)
        if (const auto* badge = ById(category.ListBadges, id)) return badge;
    return nullptr;
}
