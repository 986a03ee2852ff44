#pragma once
#include "OrderedMap.h"

#include <QCoro/QCoroTask>
#include <QObject>

#include <optional>
#include <stdexcept>
#include <vector>

class SportsTeam;

// Who the user is to the other coaches: a key that only his computer and their world know, and the tag he gives to friends.
struct PlayfabProfile {
    QString CustomId, Gamertag;
    bool ShouldPostToLeaderboards = false;

    PlayfabProfile();
    static QString DrawGamertag();
};

struct LoginResult {
    QString SessionTicket;
    bool NewlyCreated = false;          // he has no tag yet
};

// A row of the rankings of the single-player game.
struct PlayerLeaderboardEntry {
    QString DisplayName, AvatarUrl;     // the gamer tag; city, name, colour and logo with AVATAR_SEPARATOR between them
    int Position = 0, StatValue = 0;    // from 0
};

struct CatalogItem {
    QString ItemId, ItemClass, CustomData;      // a PlayfabItem as JSON
};
struct ItemInstance {
    QString ItemInstanceId, ItemId, ItemClass;
    QString Reason;                     // "The Mud Cup: 3rd"; none for older ones
};
struct FriendInfo {
    QString FriendId, Username, TitleDisplayName;
};
struct TitleNewsItem {
    QString Title, Body;
    qint64 Timestamp = 0;               // ms
};

// The user's account in the other coaches' world: who he is there, the rankings of the single-player game, prizes, news, friends.
// What returns a task throws when there is no answer. What returns nothing is sent if he is logged in, and only logged when it fails.
class PlayfabService : public QObject {
    Q_OBJECT
public:
    static constexpr const char* AVATAR_SEPARATOR = ":/:";
    static constexpr const char *ITEM_CLASS_TRAINING = "training", *ITEM_CLASS_PLAYER = "player", *ITEM_CLASS_BLACKTOP = "blacktop";
    static constexpr const char* LEADERBOARD_IDS[] = {"season_score", "season_score_hard", "season_score_extreme", "most_points_game"};

    struct Refusal : std::runtime_error {       // the world has answered, and says no
        using std::runtime_error::runtime_error;
    };

    static PlayfabService& Instance();

    void Login();                               // at the start, for who takes part in the rankings; nothing waits for it
    QCoro::Task<> LogIn();                      // unless he is
    bool IsLoggedIn() const;
    QString GetSessionId() const;               // none before
    QString GetGamerTag() const;                // empty until he first was
    void EndSession() { sessionTicket.clear(); }
    void ResetProfile();                        // the next login makes a new account

    QCoro::Task<> LoadTitleData();              // done by LogIn
    QString GetTitleDataValue(const QString& key) const;
    int GetTitleDataValueAsInt(const QString& key, int defaultValue) const;

    void PostGameStatsOnLeaderboard(const SportsTeam& team, int score, int maxScoreByPlayer, int mostSaves);
    void PostSeasonScoreOnLeaderboard(int seasonScore, const QString& difficultyPrefix);       // "", "_hard", "_extreme"
    QCoro::Task<std::vector<PlayerLeaderboardEntry>> LoadLeaderboard(int leaderboardIndex);    // twenty around him

    // What happens in the game, for nobody here.
    void SendEvent(const QString& eventName, const OrderedMap<QString, QString>& parameters = {}) const;
    void OnSeasonEnded() const { SendEvent("EVENT_END_SEASON_KEEP"); }

    QCoro::Task<std::vector<CatalogItem>> LoadItemDefinitions();        // asked for once
    const CatalogItem* GetItemById(const QString& itemId) const;
    QCoro::Task<std::vector<ItemInstance>> LoadPlayerItems();
    QCoro::Task<QString> ConsumeItem(const QString& itemInstanceId);    // throws when it is refused

    QCoro::Task<QString> UploadFile(const QString& text);                      // a report; the file's path when it stays on this computer
    QCoro::Task<QString> DownloadRemoteCloudSave();                     // the text; throws when none lies there
    QCoro::Task<std::vector<TitleNewsItem>> LoadNews();                 // ten at most

    QCoro::Task<QString> AddFriend(const QString& gamerTag);            // throws when there is no such coach
    QCoro::Task<QString> RemoveFriend(const QString& friendId);
    QCoro::Task<std::vector<FriendInfo>> GetFriends();

signals:
    void LoginEnded();

private:
    using Fields = OrderedMap<QString, QString>;
    template <class Answer> QCoro::Task<Answer> Ask(const QString& operation, const Fields& fields = {}) const;
    QCoro::Task<> LogInAnew();
    QCoro::Task<QString> Accepted(QString operation, Fields fields = {}) const;
    QCoro::Task<> PostGameStats(std::vector<int> stats, QString avatarUrl);

    QString sessionTicket, sessionWorld;
    bool isLoggingIn = false;
    Fields titleData;
    std::vector<CatalogItem> listCatalogItems;
    std::vector<int> lastGameStats;             // as the world has confirmed them
    QString lastAvatarUrl;
};
