/*
 * Gives the single player's career its people: friends who write to him, a rival who grows beside
 * him and fans who post about him. A player of the league becomes a friend by one path: an event
 * passes its day or its roll, somebody is sampled, AddCustomFriend stores him, and
 * SendFriendMessage writes under his new id with a text from MyPlayerMetadata. What has to last,
 * such as the friends, the rival's id and the fans already seen, sits in the object behind
 * GetPlayer(), while names and clubs are read from the season.
 */
#include "DataContainer.h"
#include "IDataSaver.h"
#include "IPersonaEngine.h"
#include "ListExtensions.h"
#include "MyPlayerEngine.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"

// Who is called "2" writes; the others are those he writes to. A token comes before those it contains.

namespace {

// The first rating serves both the introduction and the yearly growth, so a season end at factor 1
// leaves the rival at the level he came with.
constexpr int RIVALS_FIRST_RATING = 10, RIVALS_AGE = 18, RIVALS_POTENTIAL = 5, RIVALS_CONTRACT = 4;

// A vector of pairs and not a map, because the order matters: were PLAYER replaced first, PLAYER2
// would turn into the name followed by a stray 2.
std::vector<std::pair<QString, QString>> TokensOf(const SportsPlayer& player, const SportsTeam& team, const SportsPlayer& sender,
                                                  const SportsTeam& senderTeam) {
    return {{"PLAYER2", sender.Name}, {"PLAYER", player.Name}, {"CITY2", senderTeam.City}, {"CITY", team.City},
            {"COACH2", senderTeam.CoachName}, {"COACH", team.CoachName}};
}

// Any player of the club but him.
std::shared_ptr<SportsPlayer> SampleOther(const SportsTeam& team, const SportsPlayer& player) {
    // This is a copy of the list, so striking him out does not take him out of the club.
    auto others = team.GetListAllPlayers();
    std::erase_if(others, [&](auto& other) { return other->Id == player.Id; });
    return ListExtensions::Sample(others);
}

// Compares ids and not addresses, so his club is left out whichever object stands for it. Callers
// test the result for null before they use it.
std::shared_ptr<SportsTeam> SampleOtherTeam(const Season& season, const SportsTeam& team) {
    auto others = season.GetListTeams();
    std::erase_if(others, [&](auto& other) { return other->Id == team.Id; });
    return ListExtensions::Sample(others);
}

}

std::vector<PostmanMessage> MyPlayerEngine::GetInboxMessagesFromFriend(const QString& friendId) {
    auto messages = GetInboxMessages();
    std::erase_if(messages, [&](auto& message) { return message.tagId != friendId; });
    return messages;
}

// The exchange clears the flag and tells what it was, so only the first reading after new mail
// leads to a save.
void MyPlayerEngine::OnMessagesRead() {
    if (!GetPlayer() || !std::exchange(GetPlayer()->HasNewMessages, false)) return;
    SaveFranchisePlayer();
}

// The greeting goes out only when the player's own AddFriend returns true and the catalogue knows
// the id. An id missing from the catalogue can thus be stored without any message.
void MyPlayerEngine::AddFriend(const QString& friendId) {
    if (!GetPlayer() || !GetPlayer()->AddFriend(friendId)) return;
    if (const auto* newFriend = MyPlayerMetadata.GetFriendById(friendId)) SendFriendMessage(friendId, {newFriend->BecomeFriendMessage}, {});
}

// Needs a current player, as do the callers that come here without asking. A second call for the
// same league player changes nothing, so callers may add first and look the friend up afterwards.
// The friend gets an id of his own, apart from PlayerId, and that one is used to write in his
// name.
void MyPlayerEngine::AddCustomFriend(const SportsPlayer& player) {
    if (GetPlayer()->GetFriendByPlayerId(player.Id)) return;
    GetPlayer()->AddCustomFriend({.Id = RandomExtension::GenerateShortId(),
                                  .PlayerId = player.Id,
                                  .Name = player.Name,
                                  .Subtitle = player.Nickname,
                                  .Avatar = DataContainer::Instance().GetPlayerAvatar(player.Id)});
}

// Who has left the league keeps the name he had.
std::vector<MyPlayerFriend> MyPlayerEngine::GetListFriends(Season& season) {
    // Without a career there are no friends, and the list below would have nothing to read.
    if (!GetPlayer()) return {};
    std::vector<MyPlayerFriend> friends;
    // Only ids are kept for these friends; their data comes from the catalogue, and an id it does
    // not know is left out.
    for (auto& id : GetPlayer()->ListFriendsId)
        if (const auto* known = MyPlayerMetadata.GetFriendById(id)) friends.push_back(*known);

    bool hasChanged = false;
    // By reference, because the refreshed name, subtitle and picture have to reach the stored
    // friend and not only the list returned.
    for (auto& one : GetPlayer()->ListCustomFriends) {
        if (const auto player = season.GetPlayerById(one.PlayerId)) {
            const QString position = PlayerUiHelper::GetPlayerPositionLabel(*player), avatar = DataContainer::Instance().GetPlayerAvatar(player->Id);
            const QString subtitle = player->Nickname.isEmpty() ? position : player->Nickname + " - " + position;
            // Each exchange stores the new value and compares the old one with it. Using |= runs
            // all three, where a short-circuiting || would stop updating after the first
            // difference.
            hasChanged |= std::exchange(one.Name, player->Name) != player->Name;
            hasChanged |= std::exchange(one.Subtitle, subtitle) != subtitle;
            hasChanged |= std::exchange(one.Avatar, avatar) != avatar;
        }
        friends.push_back(one);
    }
    // One save after the loop, however many friends have changed, and none when the list is merely
    // looked at.
    if (hasChanged) SaveFranchisePlayer();
    // Sorts by the rules of the user's language. Friends of the same name keep their order, those
    // from the catalogue before the players of the league.
    std::ranges::stable_sort(friends, [](auto& left, auto& right) { return left.Name.localeAwareCompare(right.Name) < 0; });
    return friends;
}

// Somebody who stays as well.
void MyPlayerEngine::PotentiallyGetFriendAtEndOfSeason(const SportsTeam& team) {
    if (RandomExtension::RollD100() >= MyPlayerMetadata.ProbabilityToGetFriendAtSeasonEnd) return;
    auto players = team.GetListAllPlayers();
    // Leaves out himself, anybody without a contract and anybody in his last year: with a
    // remaining duration of 1 a player is struck out, with 2 he may be chosen.
    std::erase_if(players, [&](auto& player) {
        return player->Id == GetPlayer()->PlayerId || !player->CurrentContract || player->CurrentContract->remainingDuration <= 1;
    });
    const auto player = ListExtensions::Sample(players);
    // A sampled player who is a friend already ends the matter; nobody else is tried in his place.
    if (!player || GetPlayer()->GetFriendByPlayerId(player->Id)) return;
    AddCustomFriend(*player);
    // Looked up again because AddCustomFriend makes the id and does not return it.
    if (const auto* newFriend = GetPlayer()->GetFriendByPlayerId(player->Id))
        SendFriendMessage(newFriend->Id, MyPlayerMetadata.ListNewFriendGenericMessages, {});
}

// Who plays elsewhere has nothing to celebrate.
void MyPlayerEngine::OnWin(const SportsTeam& team, const SportsTeam& opponent, const SportsPlayer& player) {
    if (!GetPlayer() || RandomExtension::RollD100() > MyPlayerMetadata.ProbabilityToGetFriendWinMessage) return;
    // A copy, since the friends who play elsewhere are removed from it and must stay in the stored
    // list.
    auto friends = GetPlayer()->ListCustomFriends;
    std::erase_if(friends, [&](auto& one) { return !team.GetPlayerById(one.PlayerId); });
    const auto sender = ListExtensions::Sample(friends);
    // Friends are sampled by value, so an empty id, and not a null pointer, is the sign that
    // nobody was there to write.
    if (sender.Id.isEmpty()) return;
    SendFriendMessage(sender.Id, MyPlayerMetadata.ListPostGameFriendMessages,
                      {{"PLAYER", player.Name}, {"CITY", opponent.City}, {"TEAM", opponent.getTeamCompleteName(true)}});
}

// A bad start, and somebody has something to say about it: a team-mate, or an opponent who would like him to come.
void MyPlayerEngine::CheckToSendConvincingMessage(Season& season, SportsTeam& team, const SportsPlayer& player) {
    const auto& metadata = MyPlayerMetadata;
    if (season.CurrentDay != metadata.DayForConvincingMessage || RandomExtension::RollD100() >= metadata.ProbabilityToSendConvincingMessages) return;
    const auto* stats = season.GetTeamStatsById(team.Id);
    // The limit itself still counts as a bad start: with a limit of 3, a team with 3 wins goes on
    // and one with 4 does not.
    if (!stats || stats->Wins > metadata.MaxWinsNumberForConvincing) return;

    const bool isTeammate = RandomExtension::GetRandomBool();
    // A team-mate's club is fetched by id because both branches must give a shared pointer and the
    // parameter is only a reference.
    const auto otherTeam = isTeammate ? season.GetTeamById(team.Id) : SampleOtherTeam(season, team);
    const auto sender = otherTeam ? SampleOther(*otherTeam, player) : nullptr;
    if (!sender) return;
    // Does nothing if the sender is a friend already; he is then found below and writes all the
    // same.
    AddCustomFriend(*sender);
    const auto* newFriend = GetPlayer()->GetFriendByPlayerId(sender->Id);
    if (!newFriend) return;
    // For a team-mate both clubs are the same, so CITY2 and COACH2 give the same words as CITY and
    // COACH.
    SendFriendMessage(newFriend->Id, isTeammate ? metadata.ListConvincingTeammatesMessages : metadata.ListConvincingOpponentMessages,
                      TokensOf(player, team, *sender, *otherTeam));
}

// In his second year a boy or girl of the same age starts elsewhere.
void MyPlayerEngine::IntroduceRival(Season& season, SportsTeam& team, const SportsPlayer& player) {
    const bool isDay = season.CurrentDay == MyPlayerMetadata.RivalIntroductionDay && player.SeasonsCount == MyPlayerMetadata.RivalIntroductionSeason;
    // The stored id makes this happen once in a career: when it is set, no club is drawn and the
    // method ends.
    const auto rivalTeam = isDay && GetPlayer()->RivalPlayerId.isEmpty() ? SampleOtherTeam(season, team) : nullptr;
    if (!rivalTeam) return;
    const auto rival = Rules().GeneratePlayer(Rules().GetRivalPosition(player));
    // Has to come before AddCustomFriend, which copies the name into the friend, and before the
    // tokens are made.
    rival->Name = MyPlayerMetadata.RivalName;
    rival->Gender = season.GetPlayersGender();
    rival->Age = RIVALS_AGE;
    rival->Potential = RIVALS_POTENTIAL;
    rival->CurrentContract = std::make_shared<SportsContract>(RIVALS_CONTRACT, 0, false, false);
    rival->UpdateFromFranchisePlayer(RIVALS_FIRST_RATING, RIVALS_FIRST_RATING, RIVALS_FIRST_RATING, RIVALS_FIRST_RATING, RIVALS_FIRST_RATING);
    rivalTeam->AddNewPlayer(rival, false);
    // From here on the rival is found by this id alone; OnSeasonEndForRival starts from it.
    GetPlayer()->RivalPlayerId = rival->Id;
    AddCustomFriend(*rival);
    if (const auto* sender = GetPlayer()->GetFriendByPlayerId(rival->Id))
        SendFriendMessage(sender->Id, {MyPlayerMetadata.RivalIntroductionMessage}, TokensOf(player, team, *rival, *rivalTeam));
}

// Better every year, and his club knows whom it has.
void MyPlayerEngine::OnSeasonEndForRival(Season& season, const SportsTeam& team, const SportsPlayer& player, const QString& championId) {
    constexpr int YEARS_OF_GROWTH = 11;
    // Without a club there is nobody to improve. When one is found, the same id finds the player
    // in it on the next step.
    const auto rivalTeam = season.GetPlayerTeamById(GetPlayer()->RivalPlayerId);
    if (!rivalTeam) return;
    const auto rival = rivalTeam->GetPlayerById(GetPlayer()->RivalPlayerId);
    // With an introduction in season 2, season 2 gives 10 * 1 = 10, season 5 gives 10 * 4 = 40,
    // and from season 12 on it stays at 10 * 11 = 110. The lower bound keeps the factor at 1 for
    // earlier seasons.
    const int rating = RIVALS_FIRST_RATING * std::clamp(player.SeasonsCount - MyPlayerMetadata.RivalIntroductionSeason + 1, 1, YEARS_OF_GROWTH);
    rival->UpdateFromFranchisePlayer(rating, rating, rating, rating, rating);
    // A new contract each year, with the next one and the offers removed, so that nothing agreed
    // earlier is left on him.
    rival->CurrentContract = std::make_shared<SportsContract>(RIVALS_CONTRACT, 0, false, false);
    rival->NextContract = nullptr;
    rival->ListOfferedContract.clear();

    const auto* sender = GetPlayer()->GetFriendByPlayerId(rival->Id);
    // Growth and contract are done by now, so they do not depend on the friendship. Only the
    // message is dropped, also when both play for the same club.
    if (!sender || rivalTeam->Id == team.Id) return;
    // The clubs differ here, so at most one of the two can be champion; any other champion leads
    // to the ordinary text.
    const auto& texts = championId == team.Id        ? MyPlayerMetadata.RivalCoachChampionMessages
                        : championId == rivalTeam->Id ? MyPlayerMetadata.RivalChampionMessages
                                                      : MyPlayerMetadata.RivalSeasonEndMessages;
    SendFriendMessage(sender->Id, texts, TokensOf(player, team, *rival, *rivalTeam));
}

void MyPlayerEngine::UnlockFamousFan(const SportsPlayer& player) {
    auto fans = MyPlayerMetadata.ListFamousFans;
    // Works on a copy of the catalogue, so that each fan comes once in a career; when all have
    // come, nothing more happens.
    std::erase_if(fans, [&](auto& fan) { return std::ranges::count(GetPlayer()->listFamousFans, fan.Id) > 0; });
    if (fans.empty()) return;
    const auto fan = ListExtensions::Sample(fans);
    // Noted before the text is written, so a fan counts as seen even if the text comes out empty
    // and nothing is posted.
    GetPlayer()->listFamousFans.push_back(fan.Id);
    auto& feed = DataContainer::Instance().GetPersonaEngine();
    const QString text = feed.Write(feed.Tell(MyPlayerMetadata.ListFamousFanUnlockMessages), {{"PLAYER", feed.MakePlayerLink(player, true)}}, player);
    if (!text.isEmpty()) feed.AddGenericMessage({fan.Id, fan.GetCompleteName()}, text);
}
