#pragma once
#include "CoachAccount.h"
#include "MpRecords.h"

#include <QCache>
#include <QHash>

#include <map>
#include <memory>

class SoccerTeam;

// A coach whom the world plays itself, and his club.
struct Rival {
    QString Coach, City, Name, Logo, Color;
};

// What somebody has won, on the wall for ever.
struct WonTitle {
    QString Tag;
    int Type = MpHistoryEntry::TYPE_CONTEST;
    QString Label;
    qint64 Date = 0;                            // ms
    int FranchiseId = -1;                       // that he played for
};

// The other coaches and all rules among them: who meets whom, ratings, leagues, energy, the rankings of each month and their prizes.
// It knows no network. Whoever calls it does so one at a time.
class World {
public:
    using Account = std::shared_ptr<CoachAccount>;
    struct Refusal : std::runtime_error {
        using std::runtime_error::runtime_error;
    };

    World();                                    // founds one where there is none

    // Who is who.
    bool IsKnown(const QString& customId) const { return FindByKey(customId) != nullptr; }
    static bool IsKey(const QString& customId) { return customId.size() >= 32 && customId.size() <= 100; }
    QString LogIn(const QString& customId, bool& needsTag);     // a ticket
    Account FindByTicket(const QString& ticket) const;          // none: nobody is logged in with it
    Account FindByTag(const QString& gamerTag) const;           // in any case of letters
    bool TakeTag(CoachAccount& account, const QString& gamerTag);       // no: somebody else has it, or he has one
    PondleUser Describe(CoachAccount& account) const;           // without his club
    PondleUser DescribeWithClub(CoachAccount& account) const;

    // Ranked matches.
    bool SendClub(CoachAccount& account, const QString& teamAsJson, const QString& strategiesAsJson);       // no: it isn't sound
    PondleUser DrawOpponent(CoachAccount& account);
    int OnRankedGamePlayed(CoachAccount& account, const QString& opponentTag, int ownScore, int otherScore);    // points won or lost
    std::vector<PondleUser> GetRanking(bool isOfAllTime) const; // by today's rating, or by the best ever reached

    // The rankings of the single-player game.
    void UpdateStatistics(CoachAccount& account, const OrderedMap<QString, QString>& statistics);
    std::vector<PlayerLeaderboardEntry> GetLeaderboardAround(const CoachAccount& account, const QString& statistic);
    const std::vector<ItemInstance>& GetItems(const CoachAccount& account);
    void ConsumeItem(CoachAccount& account, const QString& itemInstanceId);

    // What competitions need.
    std::vector<Account> GetClubs() const;
    std::vector<Account> GetFavourites(std::size_t count);                 // the best rivals
    std::shared_ptr<SoccerTeam> GetClub(const QString& gamerTag);          // none: he isn't here, or has none that could be played
    static std::shared_ptr<SoccerTeam> MakeClub(const Rival& rival, double strength);
    std::pair<int, int> Play(const QString& homeTag, const QString& visitorTag, const SoccerGameConfig& config);
    static std::pair<int, int> Play(const std::shared_ptr<SoccerTeam>& home, const std::shared_ptr<SoccerTeam>& visitor, SoccerGameConfig config);
    static void GiveItem(CoachAccount& account, const QString& itemId, const QString& competition, int place);
    void AddTitle(const QString& gamerTag, MpHistoryEntry::EntryType type, const QString& label, qint64 date);
    std::vector<MpHistoryEntry> GetHistory() const;             // the newest first
    int CountWins(int franchiseId) const;                       // of tournaments

    bool AddFriend(CoachAccount& account, const QString& gamerTag);         // no: there is no such coach
    void RemoveFriend(CoachAccount& account, const QString& gamerTag);

    OrderedMap<QString, QString> GetTitleData();
    static std::vector<CatalogItem> GetCatalog();
    void Save(const CoachAccount& account) const;      // a player

private:
    using Clubs = std::vector<std::shared_ptr<SoccerTeam>>;

    Account FindByKey(const QString& customId) const;
    void Found();
    void Index(const Account& account);
    void CountRatings();
    void PutClubAside(CoachAccount& player);
    QString ReadClub(const CoachAccount& account) const;
    Account DrawNear(const CoachAccount& account);
    void LoadTitles();
    void DescribeTitles(PondleUser& user) const;
    void PlayAmongThemselves(const Clubs& clubs);
    void PlayRivals(const Clubs& clubs, std::size_t home, std::size_t visitor);
    static void Rate(CoachAccount& account, int otherElo, bool hasWon);
    static void Take(CoachAccount& account, const SoccerTeam& club);
    static void PlaySeason(CoachAccount& rival);
    void BeginMonth();
    std::vector<Account> GetLeaderboard(const QString& statistic) const;

    std::vector<Account> accounts;
    QHash<QString, Account> byTag;
    std::vector<int> ratings, bestRatings;      // of all who have a club, the lowest first
    std::map<int, int> franchiseKings;          // the best rating in each franchise
    QCache<QString, std::shared_ptr<SoccerTeam>> clubs{250};    // those that were met last, by their coaches' tags
    std::vector<WonTitle> titles;               // the newest last
    int month = 0;                              // that the statistics are of
};
