#pragma once
#include "BaseProceduralTextEngine.h"
#include "GameType.h"
#include "OrderedMap.h"
#include "TeamData.h"

#include <QCoro/QCoroTask>

class DraftClass;
class GameDay;
class GlobalPlayerProfile;
class IAnalyticsSender;
class IDataSaver;
class INeverendingEngine;
class IPersonaEngine;
class IPostmanEngine;
class IStringProvider;
class ITavrelEngine;
class MinorTeam;
class PlayerProfile;
class RetiredPlayer;
class Season;
class SportsTeam;
struct EpicTiersProgression;
struct IdleGeneratorsData;
struct ScenarioMetadatas;
struct SeasonConfig;
struct SeasonStatsHistory;
struct SessionMapMetadatas;
struct SportsSeasonHistory;
struct TradeOffer;
struct TransactionHistory;

// The root of the model: the sport, the services, the user's profiles and the records of the game that is open.
// What is read is kept in memory where it says so; everything else is read anew, and saved by who has changed it.
class DataContainer {
public:
    static DataContainer& Instance();
    static void Reset();                    // as at the program's start

    GameType Type = GameType::Soccer;       // of the game that is open
    const IStringProvider* StringProvider = nullptr;
    std::shared_ptr<IDataSaver> DataSaver;
    std::shared_ptr<IAnalyticsSender> AnalyticsSender;
    BaseProceduralTextEngine ProceduralTextEngine;
    std::shared_ptr<::ScenarioMetadatas> ScenarioMetadatas;
    std::shared_ptr<const ::SessionMapMetadatas> SessionMapMetadatas;
    std::shared_ptr<SportsTeam> TemporaryTeam;          // the club that is being founded

    void Init(const ::ScenarioMetadatas& scenarios, const ::SessionMapMetadatas& sessionMaps);
    void PrepareFor(const SeasonConfig& config);        // a league of students has words of its own, and counts in thousands
    QString GetLeagueFolder() const;                    // where they are; none: its sport's are enough

    // Resources and engines, made on first use.
    const TeamData& GetTeamData();
    const std::vector<QString>& GetListLastNames();
    const IdleGeneratorsData& GetIdleGeneratorsData();
    IPostmanEngine& GetPostmanEngine();
    IPersonaEngine& GetPersonaEngine();
    ITavrelEngine& GetTavrelEngine();
    INeverendingEngine& GetNeverendingEngine();

    // The user. Kept.
    std::shared_ptr<PlayerProfile> GetPlayer();                         // none before a club is founded
    void SavePlayer();
    void SavePlayer(const std::shared_ptr<PlayerProfile>& player);
    QCoro::Task<> SavePlayerAsync();
    QString getPlayerTeamId();
    GlobalPlayerProfile& GetGlobalPlayerProfile();
    void SaveGlobalPlayerProfile();
    bool IsPlayerPlayingFirstSeasonEver();

    // The game that is open. Kept: the season, minor team, watch list, told texts, avatars, the log of trades.
    std::shared_ptr<Season> GetSeason();                                // none before a league is founded
    void SaveSeason(const std::shared_ptr<Season>& newSeason, bool saveGameDays);
    void SaveSeason(bool saveGameDays);
    std::shared_ptr<MinorTeam> GetMinorTeam();                          // students have none
    void SetMinorTeam(const std::shared_ptr<MinorTeam>& team) { minorTeam = team; }
    void SaveMinorTeam();
    QCoro::Task<> SaveMinorTeamAsync();
    std::vector<QString>& GetWatchList();
    void SaveWatchList();
    std::vector<QString>& GetToldTexts();                               // marks of texts, so that nobody repeats them soon
    void SaveToldTexts();
    const OrderedMap<QString, QString>& GetPlayerAvatars();
    QString GetPlayerAvatar(const QString& playerId);
    void AddNewAvatar(const QString& playerId, const QString& avatar, bool save);
    void SavePlayerAvatars();
    void RemoveAvatar(const QString& playerId);
    const std::vector<TransactionHistory>& GetTradeHistory();
    void AddTradeToHistory(const TransactionHistory& entry);            // the newest hundred stay
    void ResetTradeHistory();
    ::EpicTiersProgression& GetEpicTiersProgression();
    void SaveEpicTiersProgression();

    std::shared_ptr<GameDay> GetGameDay(const QString& gameDayId);
    void saveGameDay(const GameDay& gameDay);
    void DeleteGameDay(const QString& gameDayId);
    std::vector<TradeOffer> getListTradeOffers();
    void saveTradeOffers(const std::vector<TradeOffer>& offers);
    std::vector<std::shared_ptr<SportsSeasonHistory>> GetSeasonHistory();
    void SaveSeasonHistory(const std::vector<std::shared_ptr<SportsSeasonHistory>>& history);
    std::shared_ptr<SeasonStatsHistory> GetSeasonStatsHistory(int year);
    void SaveSeasonStatsHistory(int year, const std::shared_ptr<SeasonStatsHistory>& history);
    std::shared_ptr<DraftClass> GetDraftClass();                        // kept; none before somebody has asked for this year's
    void SaveDraftClass(const std::shared_ptr<DraftClass>& newClass);
    std::vector<RetiredPlayer> GetListRetiredPlayers();
    void SaveListRetiredPlayers(const std::vector<RetiredPlayer>& players);
    void ClearListRetiredPlayers();

    // The user's own records.
    std::vector<CustomColor> GetListCustomColors();
    void SaveCustomColors(const std::vector<CustomColor>& colors);
    std::vector<QString> GetUsedPromoCodes();
    bool HasUsedPromoCode(const QString& code);
    QCoro::Task<> UsePromoCode(QString code);

    void LoadGameSave(const std::shared_ptr<PlayerProfile>& player, const std::shared_ptr<MinorTeam>& minorTeam,
                      const std::shared_ptr<Season>& importedSeason);
    void RestartGame();                     // forgets the game that was open

private:
    void SetCollegeMode(bool isOn);

    bool isCollegeMode = false;

    // What goes with the game that is open.
    std::shared_ptr<PlayerProfile> Player;
    std::shared_ptr<Season> season;
    std::shared_ptr<MinorTeam> minorTeam;
    std::shared_ptr<DraftClass> draftClass;
    std::shared_ptr<IPostmanEngine> postmanEngine;
    std::shared_ptr<IPersonaEngine> personaEngine;
    std::shared_ptr<INeverendingEngine> neverendingEngine;
    std::shared_ptr<IdleGeneratorsData> idleGeneratorsData;
    std::shared_ptr<OrderedMap<QString, QString>> mapPlayerIdAndAvatars;
    std::shared_ptr<std::vector<TransactionHistory>> listTradeHistory;
    std::shared_ptr<std::vector<QString>> listWatchList, listToldTexts;
    std::shared_ptr<::EpicTiersProgression> epicTiersProgression;

    std::shared_ptr<GlobalPlayerProfile> globalPlayer;
    std::shared_ptr<ITavrelEngine> tavrelEngine;
    std::shared_ptr<TeamData> teamData;
    std::vector<QString> ListLastNames;
};
