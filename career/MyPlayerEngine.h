#pragma once
#include "IMyPlayerSportsEngine.h"
#include "MyFranchisePlayer.h"
#include "PostmanMessage.h"

#include <optional>

class IPostmanEngine;
class PlayerProfile;

// The my-player career: one player's life in place of a club's. What is the same in every sport; the rest is the sport's.
// What he does is saved at once, and with him whatever else it has changed.
class MyPlayerEngine {
public:
    ::MyPlayerMetadata MyPlayerMetadata;

    static MyPlayerEngine& GetInstance();
    static const IMyPlayerSportsEngine& Rules();

    std::shared_ptr<MyFranchisePlayer> GetPlayer();                         // none before he is created
    void SaveFranchisePlayer();
    void RestartGame();
    std::shared_ptr<SportsPlayer> GetPlayerFromSeason(Season& season);
    std::shared_ptr<SportsPlayer> GetPlayerFromTeam(const SportsTeam& team);

    // The beginning, at eighteen. He comes on top of his club's squad.
    struct Beginning {
        QString Name, Nickname;
        int Position = 0;
        bool IsChallengeMode = false;
        bool HasRandomTeam = false;                                         // then he has studied, too:
        int UniversityId = 0, Role = -1, Hobby = -1;                        // what he was there, and what he did beside it
        bool DoesNotWantToManageStadium = false;
    };
    void StartCareer(Season& season, SportsTeam& team, const Beginning& beginning);
    bool HasCollegeCupToPlay();                                             // before his first day at the club
    void FinishCollegeCup(Season& season);                                  // and its champion has been seen

    // Points, skills, boots, sponsors. What he can't pay he doesn't get.
    void AddTrainingPoints(Season& season, int bonus);
    bool TrainPlayer(Season& season, int index, int quantity);
    bool BuyItem(Season& season, const MyPlayerItem& item, bool hasDeal);
    void EquipItem(Season& season, const MyPlayerItem& item);
    std::vector<MyPlayerItem> GetListOwnedItems();                          // the rarest first
    std::vector<MyPlayerItem> GetItemsFor(int position) const;              // a pitcher doesn't need a bat
    std::vector<MyPlayerItem> GetItemsOfToday(int position) const;          // the first is the day's deal
    void SignWithSponsor(const MyPlayerSponsor& sponsor);
    bool IsSponsorUnlocked(const SportsPlayer& player, const MyPlayerSponsor& sponsor);
    std::shared_ptr<SportsPlayer> BuyLegend(Season& season, SportsTeam& team);              // plays beside him
    void GiveRatings(Season& season);                       // his skills, and what he wears, to the club's player

    // What others think of him.
    int GetApprovalCoachScore(const SportsPlayer& player) const { return Rules().GetApprovalCoachScore(player); }
    int GetApprovalFansScore(const SportsPlayer& player);
    int GetApprovalTeammatesScore(const SportsPlayer& player) const { return Rules().GetApprovalTeammatesScore(player); }
    static int CountCups(const Season& season, const SportsPlayer& player);         // this season's, too
    int GetCareerScore(Season& season);

    // Days and seasons, called by the season.
    void OnDayPlayed(Season& season, SportsTeam& team);
    void OnGameEnd(Season& season, SportsTeam& team, SportsPlayer& player, const MyPlayerGame* game);     // none: he didn't play
    void OnWin(const SportsTeam& team, const SportsTeam& opponent, const SportsPlayer& player);
    void OnSeasonEnd(Season& season, SportsTeam& team, const QString& championId);

    // Where he plays. The season's end and what he makes of it are kept together.
    std::shared_ptr<SportsTeam> AskForTrade(Season& season, SportsTeam& team);              // his new club, if there is one
    void ProlongateContract(SportsTeam& team, bool isExtension, IPostmanEngine& postmanEngine);
    void StayForNextSeason(Season& season, SportsTeam& team);
    void MoveForNextSeason(Season& season, SportsTeam& team, SportsTeam& newTeam);

    // The end, and what comes after it.
    bool CanForceRetirement(const SportsPlayer& player) const;
    void ForceRetirement();
    bool IsCareerFinished(Season& season);
    void PlayWithChild(Season& season, SportsTeam& team);
    void StartCareerManager(Season& season, SportsTeam& team);

    // Some mornings, once he has a sponsor.
    std::optional<PreparedRandomEvent> GetRandomEvent(const PlayerProfile& profile, Season& season, const SportsTeam& team);
    bool LeavesStadiumToClub(const Season& season);                         // who looks after it as other clubs do

    // Friends and what they write.
    const std::vector<PostmanMessage>& GetInboxMessages();
    std::vector<PostmanMessage> GetInboxMessagesFromFriend(const QString& friendId);        // the oldest first
    void OnMessagesRead();                                                                  // he knows that there are some
    void ReadMessagesFromFriend(const QString& friendId);
    void AddFriend(const QString& friendId);
    std::vector<MyPlayerFriend> GetListFriends(Season& season);                             // by name, as they are called today

private:
    using Tokens = std::vector<std::pair<QString, QString>>;

    std::shared_ptr<SportsPlayer> AddBeginner(Season& season, SportsTeam& team, const QString& name, int position, bool isChallengeMode);
    void SaveCareer(Season& season);

    bool IsConditionMet(const SportsPlayer& player, UnlockCondition condition, int value, const MyPlayerGame* game);
    void CheckForBadges(const SportsPlayer& player, const MyPlayerGame* game);
    void CheckForSponsorRewards(const SportsPlayer& player, const MyPlayerGame& game);

    void SendFriendMessage(const QString& friendId, const std::vector<QString>& texts, const Tokens& tokens);       // one of them
    void AddCustomFriend(const SportsPlayer& player);
    void PotentiallyGetFriendAtEndOfSeason(const SportsTeam& team);
    void CheckToSendConvincingMessage(Season& season, SportsTeam& team, const SportsPlayer& player);
    void IntroduceRival(Season& season, SportsTeam& team, const SportsPlayer& player);
    void OnSeasonEndForRival(Season& season, const SportsTeam& team, const SportsPlayer& player, const QString& championId);
    void UnlockFamousFan(const SportsPlayer& player);

    std::optional<std::shared_ptr<MyFranchisePlayer>> franchisePlayer;                      // of the game that is open, once asked for
    std::optional<std::vector<PostmanMessage>> listInboxMessages;
};
