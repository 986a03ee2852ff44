/*
 * Keeps the last known state of the other coaches' world in the game's saved records, so that it
 * can be shown without a request. Load and Save put each record under a key of the present world,
 * so a change of address changes what all the getters find. Only the live event comes from
 * elsewhere, the title data that PlayfabService loads at login.
 */
#include "PondleService.h"
#include "Clock.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"

namespace {

constexpr const char *PREFS_LOGGED_USER = "LOGGED_USER", *PREFS_FRIENDS = "PREFS_FRIENDS", *PREFS_TOURNAMENT = "PREFS_TOURNAMENT",
                     *PREFS_TOWER = "PREFS_TOWER", *PREFS_TIME_OF_CLUB = "PREFS_TIME_OF_CLUB";

template <class T> T Load(const char* record) {
    return DataContainer::Instance().DataSaver->Load<T>(OnlineWorld::Instance().KeyOf(record), false);
}
template <class T> void Save(const char* record, const T& value) {
    DataContainer::Instance().DataSaver->Save(OnlineWorld::Instance().KeyOf(record), value, false);
}

}

PondleService& PondleService::Instance() {
    static PondleService service;
    return service;
}

void PondleService::SaveUserAccount(const PondleUser& user) { Save(PREFS_LOGGED_USER, user); }
std::optional<PondleUser> PondleService::GetUserAccount() const { return Load<std::optional<PondleUser>>(PREFS_LOGGED_USER); }

std::vector<MpPondleUserHistory> PondleService::GetFriendsHistory() const {
    auto friends = Load<std::vector<MpPondleUserHistory>>(PREFS_FRIENDS);
    // Stable, so that games with the same time keep their stored order.
    std::ranges::stable_sort(friends, std::greater(), &MpPondleUserHistory::LastGame);
    return friends;
}

void PondleService::SaveFriendInHistory(const PondleUser& user, const QString& gamerTag) {
    auto friends = GetFriendsHistory();
    // Only the stored tag is raised, so gamerTag has to come in upper case: "ab12" on record is
    // found by "AB12". A known coach is overwritten in place and a new one appended; either way he
    // gets the present time and comes first at the next reading.
    const auto known = std::ranges::find(friends, gamerTag, [](auto& played) { return played.GamerTag.toUpper(); });
    (known == friends.end() ? friends.emplace_back() : *known).CopyFromPondleUser(user, gamerTag);
    Save(PREFS_FRIENDS, friends);
}

const MpPondleUserHistory* PondleService::GetUserInHistory(const std::vector<MpPondleUserHistory>& listFriends, const FriendInfo& friendInfo) {
    const auto isHe = [&](auto& played) { return played.GamerTag == friendInfo.TitleDisplayName || played.GamerTag == friendInfo.Username; };
    // The pointer leads into the caller's list, which has to outlive it unchanged.
    const auto found = std::ranges::find_if(listFriends, isHe);
    return found == listFriends.end() ? nullptr : &*found;
}

void PondleService::SaveTimeOfClub(qint64 time) { Save(PREFS_TIME_OF_CLUB, time); }
qint64 PondleService::GetTimeOfClub() const { return Load<qint64>(PREFS_TIME_OF_CLUB); }

std::optional<MpTournament> PondleService::GetTournamentInfo() const { return Load<std::optional<MpTournament>>(PREFS_TOURNAMENT); }
void PondleService::SaveTournamentInfo(const MpTournament& tournament) { Save(PREFS_TOURNAMENT, tournament); }
std::optional<MpTower> PondleService::GetTowerInfo() const { return Load<std::optional<MpTower>>(PREFS_TOWER); }
void PondleService::SaveTower(const MpTower& tower) { Save(PREFS_TOWER, tower); }

std::optional<LiveEvent> PondleService::GetCurrentLiveEvent() {
    const QString event = PlayfabService::Instance().GetTitleDataValue("mp_live_event");
    std::optional<LiveEvent> current;
    // Text that can't be read gives none, even if part of it had already reached current.
    return !event.isEmpty() && SavedJson::Read(event.toUtf8(), current) ? current : std::nullopt;
}
