#pragma once
#include "MyPlayerFriend.h"
#include "RandomEvent.h"

#include <vector>

class MyFranchisePlayer;

// What a badge or a sponsor asks for. The number is kept; each sport knows some of them.
enum class UnlockCondition : int {
    PointsScoredInGame, ReboundsInGame, AssistsInGame, StealsInGame, BlocksInGame, SeasonGames, Train, SeasonTotalPoints, SeasonTotalRebounds,
    SeasonTotalAssists, CareerGames, CareerTotalPoints, CareerTotalRebounds, CareerTotalAssists, AverageRating, LegendsContest, Rings, Mvp,
    PlayerOfWeek, PlayerOfMonth, PlayerOfYear, BestDefender, ScoringTitle, OwnedItemsCount, BuyEpicItem, BuyWondriskItem, TotalFriendsCount,
    SponsorFriendsCount, CustomFriendsCount, RushYardsGame, Hits, Homeruns, Steals, SeasonHits, SeasonHomeRuns, SeasonSteals, CareerHits,
    CareerHomeRuns, CareerSteals, SeasonInnings, SeasonStrikeouts, InningsInGame, StrikeoutsInGame, SeasonWins, CareerWins, CareerStrikeouts,
    CareerInnings
};

// What he wears, and what it adds to his skills and his fame.
struct MyPlayerItem {
    enum ItemType : int { Shoes, Bat, Cap, Glove };
    enum ItemRarity : int { Common, Uncommon, Rare, Epic, Wondrisk };

    QString Id, Name, Maker, Description;
    ItemType Type = Shoes;
    ItemRarity Rarity = Common;
    int Stat1Bonus = 0, Stat2Bonus = 0, Stat3Bonus = 0, Stat4Bonus = 0, Stat5Bonus = 0, FansBonus = 0;
    QString BaseColor, PrimaryColor, AccentColor, BaseBottomColor;

    int GetPrice(bool hasDeal) const;
    int GetBonus(int index) const;
};

struct MyPlayerBadge {
    QString Id, Name, Description, Icon;                // "X" in the description stands for the value
    int Difficulty = 0;                                 // 0 to 3
    UnlockCondition Condition{};
    int UnlockConditionValue = 0;

    QString GetCompleteDescription() const;
};

struct MyPlayerBadgesCategory {
    QString Id, Name;
    bool IsForAllPlayers = true, IsOnlyForPitchers = false;
    std::vector<MyPlayerBadge> ListBadges;
    int RewardFranchisePoints = 0;                      // for all of them

    bool IsFor(bool isPitcher) const { return IsForAllPlayers || IsOnlyForPitchers == isPitcher; }
    bool HasAllBadgesUnlocked(const MyFranchisePlayer& player) const;
};

// A sponsor pays for every match in which a condition is met; one more of them each year.
struct MyPlayerSponsor {
    struct Reward {
        ::UnlockCondition UnlockCondition{};
        int UnlockConditionValue = 0, FranchisePointsReward = 0;
    };

    QString Id, Name, Description, Icon, Color;
    bool IsSecret = false;                              // not shown before it wants him
    QString SigningNewFriendId;
    ::UnlockCondition UnlockCondition{};
    int UnlockConditionValue = 0;
    QString UnlockConditionLabel, RewardsHint, AlternateRewardsHint;
    std::vector<Reward> ListRewards, ListAlternateRewards;                  // the others are a pitcher's

    const QString& GetRewardsHint(bool isPitcher) const { return isPitcher ? AlternateRewardsHint : RewardsHint; }
    const std::vector<Reward>& GetListRewards(bool isPitcher) const { return isPitcher ? ListAlternateRewards : ListRewards; }
    QString GetUnlockConditionCompleteLabel() const;
};

// Who posts about him one day.
struct MyPlayerFamousFan {
    QString Id, FirstName, Name;

    QString GetCompleteName() const { return FirstName + " " + Name; }
};

// Prices, rewards, catalogues and texts of the single player's career.
struct MyPlayerMetadata {
    int BaseBonusTpPerGamePerLevel = 0, GameScoreMultiplierForBonus = 0;
    int BaseUpgradePrice = 0;
    double UpgradePriceCoefficient = 1;
    int LegendaryPlayerPrice = 0, ContractRenewalPointsPerRating = 0;
    std::vector<MyPlayerBadgesCategory> BadgesCategories;
    std::vector<MyPlayerItem> MyPlayerItems;
    QString ItemsPicture;                               // of what he has on his feet: "boots"
    std::vector<MyPlayerSponsor> ListSponsors;
    std::vector<QString> ListAskForTradeLowApproval, ListAskForTradeAverageApproval, ListAskForTradeHighApproval;

    // People. The chances are percentages, the days those of the league.
    int ProbabilityToGetFriendAtSeasonEnd = 0, ProbabilityToGetFriendWinMessage = 0;
    std::vector<MyPlayerFriend> ListFriends;
    std::vector<QString> ListNewFriendGenericMessages, ListPostGameFriendMessages;
    int DayForConvincingMessage = 0, MaxWinsNumberForConvincing = 0, ProbabilityToSendConvincingMessages = 0;
    std::vector<QString> ListConvincingTeammatesMessages, ListConvincingOpponentMessages, ListNewTeamWelcomeMessages;
    QString RivalName;
    int RivalIntroductionDay = 0, RivalIntroductionSeason = 2;
    QString RivalIntroductionMessage;
    std::vector<QString> RivalCoachChampionMessages, RivalChampionMessages, RivalSeasonEndMessages;
    int ProbabilityToGetAFanPostGame = 0;
    std::vector<MyPlayerFamousFan> ListFamousFans;
    std::vector<QString> ListFamousFanUnlockMessages;

    // What happens to him beside the matches: to anybody, and by the sponsor's id to who has signed.
    int ProbabilityOfRandomEvent = 0;
    std::vector<RandomEvent> GenericRandomEvents;
    OrderedMap<QString, std::vector<RandomEvent>> SponsorRandomEvents;

    const MyPlayerItem* GetItemById(const QString& id) const;
    const MyPlayerBadge* GetBadgeById(const QString& id) const;
    const MyPlayerSponsor* GetSponsorById(const QString& id) const;
    const MyPlayerFriend* GetFriendById(const QString& id) const;
};
