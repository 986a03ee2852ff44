#pragma once
#include "MpRecords.h"

#include <memory>
#include <optional>

struct FriendInfo;

// What is known of the other coaches' world without asking it: the user's own account there, whom he has played, the last
// tournament and tower. Each world has records of its own, which all games of the user share.
class PondleService {
public:
    static PondleService& Instance();

    void SaveUserAccount(const PondleUser& user);
    std::optional<PondleUser> GetUserAccount() const;
    bool HasAccount() const { return GetUserAccount().has_value(); }

    std::vector<MpPondleUserHistory> GetFriendsHistory() const;         // the newest first
    void SaveFriendInHistory(const PondleUser& user, const QString& gamerTag);
    static const MpPondleUserHistory* GetUserInHistory(const std::vector<MpPondleUserHistory>& listFriends, const FriendInfo& friendInfo);

    void SaveTimeOfClub(qint64 time);                                   // ms: when the user last sent it
    qint64 GetTimeOfClub() const;                                       // 0: not known

    std::optional<MpTournament> GetTournamentInfo() const;
    void SaveTournamentInfo(const MpTournament& tournament);
    std::optional<MpTower> GetTowerInfo() const;
    void SaveTower(const MpTower& tower);
    static std::optional<LiveEvent> GetCurrentLiveEvent();              // none when it is unreadable, too
};
