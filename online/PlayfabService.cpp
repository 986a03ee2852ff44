/*
 * Carries the user's requests to the other coaches' world as JSON and turns the answers into
 * records. Ask makes the round trip, and Accepted adds the test whether the world agreed. LogIn
 * comes first: it stores the ticket that later requests carry, and the ticket counts only at the
 * address where it was given. What LogIn loads or clears, such as title data and catalog, is then
 * read from memory. Match figures are sent without waiting, and the last confirmed ones are kept
 * so that no worse ones follow them.
 */
#include "PlayfabService.h"
#include "AppConsts.h"
#include "DataContainer.h"
#include "GameSettings.h"
#include "IAnalyticsSender.h"
#include "IDataSaver.h"
#include "JsonConverter.h"
#include "Logger.h"
#include "MpRecords.h"
#include "OnlineWorld.h"
#include "SportsTeam.h"

#include <QCoro/QCoroSignal>

#include <QScopeGuard>
#include <QTimer>
#include <QUuid>

SAVED(PlayfabProfile, CustomId, Gamertag, ShouldPostToLeaderboards)
SAVED(PlayerLeaderboardEntry, DisplayName, AvatarUrl, Position, StatValue)
SAVED(CatalogItem, ItemId, ItemClass, CustomData)
SAVED(ItemInstance, ItemInstanceId, ItemId, ItemClass, Reason)
SAVED(FriendInfo, FriendId, Username, TitleDisplayName)
SAVED(TitleNewsItem, Title, Body, Timestamp)
SAVED(LoginResult, SessionTicket, NewlyCreated)

namespace {

constexpr const char* PLAYFAB_PROFILE_PREFS = "PLAYFAB_PROFILE_PREFS";
constexpr int TAG_LENGTH = 7, MAX_NAME_ATTEMPTS = 5;
constexpr int MAX_GOALS = 16, MAX_GOALS_BY_PLAYER = 10, MAX_SAVES = 99, MAX_SEASON_SCORE = 1500;

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }
QString ProfileKey() { return OnlineWorld::Instance().KeyOf(PLAYFAB_PROFILE_PREFS); }
// Nothing stored means that no tag has been accepted in this world yet; LogInAnew then draws a new
// profile.
std::optional<PlayfabProfile> StoredProfile() { return Saver().Load<std::optional<PlayfabProfile>>(ProfileKey(), false); }

// For what nobody waits for.
template <class T> QCoro::Task<> Logged(QCoro::Task<T> work) {
    // The task handed in runs even when the caller drops the one returned here, so an exception
    // has to end in this function or nobody would hear of it.
    try {
        co_await work;
    } catch (const std::exception& error) {
        Logger::LogWarning(error.what());
    }
}

}

// Both come from the system's generator: the game's dice can be foreseen, and have to stay undisturbed.
PlayfabProfile::PlayfabProfile() : CustomId(QUuid::createUuid().toString(QUuid::WithoutBraces)), Gamertag(DrawGamertag()) {}
// A UUID begins with eight hex digits before its first hyphen, so seven characters never reach the
// hyphen: "3f2a9c1b-..." gives "3F2A9C1".
QString PlayfabProfile::DrawGamertag() { return QUuid::createUuid().toString(QUuid::WithoutBraces).left(TAG_LENGTH).toUpper(); }

PlayfabService& PlayfabService::Instance() {
    static PlayfabService service;
    return service;
}

template <class Answer> QCoro::Task<Answer> PlayfabService::Ask(const QString& operation, const Fields& fields) const {
    // The references are used up before the wait begins. That matters, because many callers return
    // the task at once and their temporaries are gone when the answer comes. Without a valid login
    // the session id is empty, as it is for the login itself.
    const QByteArray json = co_await OnlineWorld::Instance().PostJson("backend/" + operation, GetSessionId(), JsonConverter::ToJson(fields).toUtf8());
    // The optional tells an answer without a record from a record full of default values.
    std::optional<Answer> answer = OnlineWorld::Read<std::optional<Answer>>(json);
    if (!answer) throw std::runtime_error("Null result");
    co_return std::move(*answer);
}

// A refusal is an error, too.
QCoro::Task<QString> PlayfabService::Accepted(QString operation, Fields fields) const {
    // Operation and fields are taken by value, since the operation is needed again after the wait,
    // for the text of the refusal.
    const auto answer = co_await Ask<MpApiResponse>(operation, fields);
    if (!answer.success) throw Refusal((operation + " is refused: " + answer.error).toStdString());
    co_return answer.message;
}

void PlayfabService::Login() {
    // The setting stops only this automatic login; LogIn itself doesn't look at it.
    if (!Saver().Load<GameSettings>(AppConsts::PREFS_SETTINGS, false).HasEnabledLeaderboards) return;
    QTimer::singleShot(0, this, [this] { Logged(LogIn()); });       // the first screen comes first
}

QCoro::Task<> PlayfabService::LogIn() {
    // Whoever comes during a login waits for its end, then looks for himself: if it has failed, he
    // goes on to an attempt of his own.
    if (isLoggingIn) co_await qCoro(this, &PlayfabService::LoginEnded);
    if (IsLoggedIn()) co_return;
    isLoggingIn = true;
    // Runs after an exception, too, or those waiting would never wake. The flag falls before the
    // signal, so that a waiter who starts his own attempt on it doesn't have his flag cleared
    // afterwards.
    const auto end = qScopeGuard([this] {
        isLoggingIn = false;
        emit LoginEnded();
    });
    co_await LogInAnew();
}

QCoro::Task<> PlayfabService::LogInAnew() {
    // Read before the first wait: the user may change the address meanwhile, and ticket and
    // profile belong to the world where this login began.
    const QString world = OnlineWorld::Instance().GetAddress(), key = ProfileKey();
    const auto stored = StoredProfile();
    PlayfabProfile profile = stored ? *stored : PlayfabProfile();
    // What the last account or world has told doesn't hold for the next. Old match figures, for
    // instance, would keep back a new account's first ones.
    lastGameStats.clear();
    lastAvatarUrl.clear();
    listCatalogItems.clear();
    titleData.clear();
    EndSession();

    const Fields credentials{{"CustomId", profile.CustomId}};
    const auto login = co_await Ask<LoginResult>("login", credentials);
    // An empty ticket is how IsLoggedIn knows that nobody is logged in, so it can't stand for a
    // session.
    if (login.SessionTicket.isEmpty()) throw std::runtime_error("The other coaches' world let nobody in");
    // Ticket and world have to be set before the tag is asked for, because GetSessionId gives the
    // ticket only when both fit.
    sessionTicket = login.SessionTicket;
    sessionWorld = world;
    auto leave = qScopeGuard([this] { EndSession(); });         // a coach has a tag, or isn't there
    // Somebody else may have the tag.
    for (int attempt = 1; login.NewlyCreated; ++attempt) {
        const Fields name{{"DisplayName", profile.Gamertag}};
        const auto answer = co_await Ask<MpApiResponse>("displayName", name);
        if (answer.success) {
            // Saved only now, so that a first login that fails halfway leaves no profile behind.
            Saver().Save(key, profile, false);
            break;
        }
        if (attempt == MAX_NAME_ATTEMPTS) throw std::runtime_error("The other coaches' world takes no tag");
        profile.Gamertag = PlayfabProfile::DrawGamertag();
    }
    leave.dismiss();
    // A failure here is only logged and the login stands. LoginEnded still comes after this wait,
    // so title data that could be loaded is there by then.
    co_await Logged(LoadTitleData());
}

// A change of address makes the ticket void without deleting it; back at the old address it counts
// again, unless the session was ended meanwhile.
bool PlayfabService::IsLoggedIn() const { return !sessionTicket.isEmpty() && sessionWorld == OnlineWorld::Instance().GetAddress(); }
QString PlayfabService::GetSessionId() const { return IsLoggedIn() ? sessionTicket : QString(); }

QString PlayfabService::GetGamerTag() const {
    const auto profile = StoredProfile();
    return profile ? profile->Gamertag : QString("");
}

void PlayfabService::ResetProfile() {
    Saver().Delete(ProfileKey(), false);
    // Otherwise LogIn would find the old account still logged in and return at once.
    EndSession();
}

QCoro::Task<> PlayfabService::LoadTitleData() { titleData = co_await Ask<Fields>("titleData"); }

QString PlayfabService::GetTitleDataValue(const QString& key) const {
    const auto value = titleData.find(key);
    return value == titleData.end() ? QString() : value->second;
}

int PlayfabService::GetTitleDataValueAsInt(const QString& key, int defaultValue) const {
    bool isNumber = false;
    // A missing key gives an empty string, which is no number either: "12" gives 12, while "" and
    // "12x" give the default.
    const int value = GetTitleDataValue(key).toInt(&isNumber);
    return isNumber ? value : defaultValue;
}

void PlayfabService::PostGameStatsOnLeaderboard(const SportsTeam& team, int score, int maxScoreByPlayer, int mostSaves) {
    if (!IsLoggedIn()) return;
    const std::vector stats{std::min(score, MAX_GOALS), std::min(maxScoreByPlayer, MAX_GOALS_BY_PLAYER), std::min(mostSaves, MAX_SAVES)};
    // Kept back only when none of the three is better than last time. After {5, 2, 10}, {4, 2, 9}
    // is not sent, but {4, 3, 1} is, for its 3. The caps come first, so 18 goals after 20 are 16
    // against 16 and no gain.
    const bool isNoBetter = !lastGameStats.empty() && std::ranges::equal(lastGameStats, stats, std::greater_equal());
    if (!isNoBetter) Logged(PostGameStats(stats, QStringList{team.City, team.Name, team.Color, team.Logo}.join(AVATAR_SEPARATOR)));
}

// What the world has not confirmed is sent again after the next match.
QCoro::Task<> PlayfabService::PostGameStats(std::vector<int> stats, QString avatarUrl) {
    const Fields statistics{{"most_points_game", QString::number(stats[0])},
                            {"most_goals_players", QString::number(stats[1])},
                            {"most_saves", QString::number(stats[2])}};
    // Throws on a refusal, so the figures below are remembered only once confirmed. They stay so
    // when the avatar then fails; that is tried again with the next figures that are sent.
    co_await Accepted("statistics", statistics);
    lastGameStats = stats;
    if (avatarUrl == lastAvatarUrl) co_return;
    const Fields avatar{{"AvatarUrl", avatarUrl}};
    co_await Accepted("avatar", avatar);
    lastAvatarUrl = avatarUrl;
}

void PlayfabService::PostSeasonScoreOnLeaderboard(int seasonScore, const QString& difficultyPrefix) {
    const QString score = QString::number(std::min(seasonScore, MAX_SEASON_SCORE));
    if (IsLoggedIn()) Logged(Accepted("statistics", {{"season_score" + difficultyPrefix, score}}));
}

QCoro::Task<std::vector<PlayerLeaderboardEntry>> PlayfabService::LoadLeaderboard(int leaderboardIndex) {
    // The index has to be 0 to 3, a place in LEADERBOARD_IDS; it isn't checked.
    const Fields which{{"StatisticName", LEADERBOARD_IDS[leaderboardIndex]}};
    co_return co_await Ask<std::vector<PlayerLeaderboardEntry>>("leaderboard", which);
}

void PlayfabService::SendEvent(const QString& eventName, const Fields& parameters) const { AnalyticsSender().SendEvent(eventName, parameters); }

QCoro::Task<std::vector<CatalogItem>> PlayfabService::LoadItemDefinitions() {
    // An empty list means not asked yet, so a world with an empty catalog is asked each time.
    if (listCatalogItems.empty()) listCatalogItems = co_await Ask<std::vector<CatalogItem>>("catalog");
    co_return std::vector(listCatalogItems);    // g++ 12 would move the member itself out
}

const CatalogItem* PlayfabService::GetItemById(const QString& itemId) const {
    // Finds nothing until LoadItemDefinitions has filled the list. The pointer leads into that
    // list and is void once the next login clears it.
    const auto item = std::ranges::find(listCatalogItems, itemId, &CatalogItem::ItemId);
    return item == listCatalogItems.end() ? nullptr : &*item;
}

QCoro::Task<std::vector<ItemInstance>> PlayfabService::LoadPlayerItems() { return Ask<std::vector<ItemInstance>>("inventory"); }

QCoro::Task<QString> PlayfabService::ConsumeItem(const QString& itemInstanceId) { return Accepted("consumeItem", {{"ItemInstanceId", itemInstanceId}}); }

QCoro::Task<QString> PlayfabService::UploadFile(const QString& text) { return Accepted("uploadFile", {{"Text", text}}); }
QCoro::Task<QString> PlayfabService::DownloadRemoteCloudSave() { return Accepted("cloudSave"); }
QCoro::Task<std::vector<TitleNewsItem>> PlayfabService::LoadNews() { return Ask<std::vector<TitleNewsItem>>("news"); }

QCoro::Task<QString> PlayfabService::AddFriend(const QString& gamerTag) { return Accepted("addFriend", {{"DisplayName", gamerTag}}); }
QCoro::Task<QString> PlayfabService::RemoveFriend(const QString& friendId) { return Accepted("removeFriend", {{"FriendId", friendId}}); }
QCoro::Task<std::vector<FriendInfo>> PlayfabService::GetFriends() { return Ask<std::vector<FriendInfo>>("friends"); }
