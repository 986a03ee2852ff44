#pragma once
#include "MyPlayerFriend.h"
#include "OrderedMap.h"

#include <array>
#include <vector>

struct MyPlayerItem;
struct MyPlayerMetadata;
struct MyPlayerSponsor;

// The one player the user is, in the my-player career: his own skills, his points and what he has made of them. The club's
// player with his id plays the matches, with these skills and what his boots add.
class MyFranchisePlayer {
public:
    static constexpr int SKILLS = 5, MAX_POINTS = 1'000'000, MAX_SPONSOR_LEVEL = 10;
    static constexpr std::size_t MAX_CUSTOM_FRIENDS = 20;

    QString PlayerId;
    int Stat1 = 1, Stat2 = 1, Stat3 = 1, Stat4 = 1, Stat5 = 1;
    int FranchisePoints = 0;
    std::vector<QString> ListUnlockedBadges;
    QString LastUnlockedBadge;
    QString SponsorId;
    int SponsorLevel = -1;                                  // 1 in the first season with him
    int SponsorReward0Count = 0, SponsorReward1Count = 0, SponsorReward2Count = 0;
    bool HasAskedForTrade = false;                          // this season
    bool HasDoneActivityToday = false, IsAskingForATrade = false;
    int DaysUntilNextTalk = 0;
    std::vector<QString> ListFriendsId;                     // those that sponsors bring
    std::vector<MyPlayerFriend> ListCustomFriends;          // players
    int FriendGameWins = 0, FriendGameLoses = 0;
    bool HasNewMessages = false;
    QString CurrentItemId;
    std::vector<QString> ListOwnedItems;
    QString DesiredItemId;
    bool IsChallengeMode = false;                           // skills cost twice as much
    bool DoesNotWantToManageStadium = false;
    bool HasSelectedCollegeIntro = false, HasPlayedCollegeIntro = false, HasWonCollegeCup = false, ShouldPlayChildIntro = false;
    bool HasToNegotiateContract = false;
    int LastNegotiatedContractPrice = 0;
    double LastGameStats1 = 0, LastGameStats2 = 0, LastGameStats3 = 0, LastGameStats4 = 0, LastGameStats5 = 0;
    bool HasToPitchTrain = false;
    OrderedMap<QString, int> mapPowerIdAndLevel, mapPowerIdAndTraining;
    bool HasForcedRetirement = false;
    std::vector<QString> ListOwnedCars;
    QString CurrentCarId;
    std::vector<QString> listFamousFans;
    double FollowersCount = 0;
    QString RivalPlayerId;

    MyFranchisePlayer() = default;
    explicit MyFranchisePlayer(const QString& playerId) : PlayerId(playerId) {}

    // Skills, from 0 to 4.
    int GetRatingByIndex(int index) const { return std::array{Stat1, Stat2, Stat3, Stat4, Stat5}[index]; }
    int GetTotalRating(int index) const;                    // with what he wears
    int GetAverageRating() const { return (Stat1 + Stat2 + Stat3 + Stat4 + Stat5) / SKILLS; }
    int GetUpgradePrice(int index, int quantity, const MyPlayerMetadata& metadata) const;
    bool TrainPlayer(int index, int quantity, const MyPlayerMetadata& metadata, bool isFree);       // false: too dear
    void AddTrainingPoints(int bonus);

    void OnGameEnd(const std::array<double, SKILLS>& figures);
    void OnSeasonEnd();
    void OnContractNegotiated(int amount);

    bool IsBadgeUnlocked(const QString& badgeId) const;
    void UnlockBadge(const QString& badgeId);
    bool CanSignWithNewSponsor() const { return SponsorId.isEmpty() || SponsorLevel > 1; }
    void SignWithSponsor(const MyPlayerSponsor& sponsor);
    void OnSponsorRewardUnlocked(int tier);                 // from 1
    int GetSponsorRewardCount(int tier) const;

    bool AddFriend(const QString& friendId);                // whether he is new
    void AddCustomFriend(const MyPlayerFriend& newFriend);  // up to twenty
    const MyPlayerFriend* GetFriendByPlayerId(const QString& playerId) const;
    int GetFriendsCount() const { return int(ListFriendsId.size() + ListCustomFriends.size()); }

    bool IsOwningItem(const QString& itemId) const;
    bool BuyItem(const MyPlayerItem& item, bool hasDeal);
    void AddItemToCollection(const QString& itemId);
    void EquipItem(const QString& itemId);
};
