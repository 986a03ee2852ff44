/*
 * Holds the state of the running game in memory and moves it between the engines and the saved
 * records. Many getters read or make their object on first use and keep it, and a matching save
 * method writes it back; trade offers, game days, season histories and retired players are instead
 * asked from the saver each time. Reading or importing a season also sets the college mode, which
 * changes the money unit and the texts and sets up the engines again. RestartGame drops what
 * belongs to the game, here and in the engines outside, so that the next getters read afresh.
 */
#include "DataContainer.h"
#include "AchievementsEngine.h"
#include "ChroniclerEngine.h"
#include "DraftClass.h"
#include "EpicEngine.h"
#include "ExpeditionEngine.h"
#include "FrontOfficeEngine.h"
#include "GameDay.h"
#include "GameSaves.h"
#include "GlobalPlayerProfile.h"
#include "IDataSaver.h"
#include "INeverendingEngine.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "ITavrelEngine.h"
#include "JsonConverter.h"
#include "MinorTeam.h"
#include "MyPlayerEngine.h"
#include "NumberExtensions.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "RetiredPlayer.h"
#include "Scenario.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SouvenirEngine.h"
#include "Sport.h"
#include "SportsSeasonHistory.h"
#include "StadiumEngine.h"
#include "TransactionHistory.h"
#include "UniversityEngine.h"
#include "TavrelArticle.h"
#include "VoskEngine.h"
#include "WillEngine.h"
#include "WorldCupEngine.h"
#include "TimeUtils.h"
#include "TranslationService.h"

#include <QFile>

namespace {

// The keys under which existing saves are found: a changed one leaves the old record unread. Those
// of game days and season statistics are only beginnings, with an id or a year put behind them.
constexpr const char *PREFS_SEASON = "PREFS_SEASON", *PREFS_SEASON_STATS_HISTORY = "PREFS_SEASON_STATS_HISTORY_",
                     *PREFS_PLAYER = "PREFS_PLAYER", *PREFS_PLAYER_GLOBAL = "PREFS_PLAYER_GLOBAL", *PREFS_GAMEDAY = "PREFS_GAMEDAY",
                     *PREFS_MINOR_TEAM = "PREFS_MINOR_TEAM", *PREFS_DRAFT = "PREFS_DRAFT", *PREFS_TRADE_OFFERS = "PREFS_TRADE_OFFERS",
                     *PREFS_WATCH_LIST = "PREFS_WATCH_LIST", *PREFS_SEASON_HISTORY = "PREFS_SEASON_HISTORY",
                     *PREFS_RETIRED_PLAYERS = "PREFS_RETIRED_PLAYERS", *PREFS_PROMO_CODES = "PREFS_PROMO_CODES",
                     *PREFS_AVATARS = "PREFS_AVATARS", *PREFS_CUSTOM_COLORS = "PREFS_CUSTOM_COLORS", *PREFS_EPIC_TIERS = "PREFS_EPIC_TIERS",
                     *PREFS_TRADE_HISTORY = "PREFS_TRADE_HISTORY", *PREFS_TOLD_TEXTS = "PREFS_TOLD_TEXTS";
// The last argument of Load, Save and Delete: a record belongs to the current game, or to the user
// in all his games.
constexpr bool OF_GAME = true, OF_USER = false;
constexpr std::size_t MAX_TRADES_KEPT = 100;

std::unique_ptr<DataContainer>& Current() {
    static std::unique_ptr<DataContainer> container = std::make_unique<DataContainer>();
    return container;
}

// A record that is read once, with its first value when there is none.
template <class T> T& Kept(std::shared_ptr<T>& cache, IDataSaver& saver, const char* key, bool useGameId) {
    // A null cache means not read yet; a list that was read and is empty isn't read again. The
    // reference holds until the cache is dropped or replaced.
    if (!cache) cache = std::make_shared<T>(saver.Load<T>(key, useGameId));
    return *cache;
}

}

DataContainer& DataContainer::Instance() { return *Current(); }

// RestartGame comes first because the engines are singletons outside the container and would carry
// the old game on. References taken from Instance() before are void afterwards, and the new
// container has to go through Init.
void DataContainer::Reset() {
    Instance().RestartGame();
    Current() = std::make_unique<DataContainer>();
}

// The getters are called for what they create, so the files are read and the engines made now.
// Only teamData and tavrelEngine are dropped first; whatever else exists already is kept.
void DataContainer::Init(const ::ScenarioMetadatas& scenarios, const ::SessionMapMetadatas& sessionMaps) {
    ScenarioMetadatas = std::make_shared<::ScenarioMetadatas>(scenarios);
    SessionMapMetadatas = std::make_shared<::SessionMapMetadatas>(sessionMaps);
    teamData = nullptr;                     // each sport has its own
    tavrelEngine = nullptr;
    GetTeamData();
    GetPostmanEngine();
    GetPersonaEngine();
    GetTavrelEngine();
    GetListLastNames();
    GetNeverendingEngine();
    GetIdleGeneratorsData();
}

QString DataContainer::GetLeagueFolder() const { return isCollegeMode ? Sport::GetFolder(Type) + "college/" : QString(); }
void DataContainer::PrepareFor(const SeasonConfig& config) { SetCollegeMode(config.IsCollegeMode()); }

void DataContainer::SetCollegeMode(bool isOn) {
    // Sets the mode and leaves if it was the same, so GetSeason and LoadGameSave can pass here
    // without the texts being read again.
    if (std::exchange(isCollegeMode, isOn) == isOn) return;
    NumberExtensions::CountMoneyInMillions(!isOn);
    QFile table(":/" + GetLeagueFolder() + "strings.xml");
    // A table that can't be opened counts as an empty one, as does the return from college mode,
    // so no texts of the former league remain.
    TranslationService::Instance().SetLeagueTable(isOn && table.open(QFile::ReadOnly) ? table.readAll() : QByteArray());
    // Engines that exist take up the changed texts; those not made yet get their Init when they
    // are made.
    if (postmanEngine) postmanEngine->Init();
    if (personaEngine) personaEngine->Init();
    if (tavrelEngine) tavrelEngine->Init();
}

const TeamData& DataContainer::GetTeamData() {
    if (!teamData) teamData = Sport::Current().ReadTeamData();
    return *teamData;
}

const std::vector<QString>& DataContainer::GetListLastNames() {
    if (ListLastNames.empty()) ListLastNames = JsonConverter::FromResFile<std::vector<QString>>("Data/lastnames");
    return ListLastNames;
}

const IdleGeneratorsData& DataContainer::GetIdleGeneratorsData() {
    if (!idleGeneratorsData)
        idleGeneratorsData = std::make_shared<IdleGeneratorsData>(JsonConverter::FromResFile<IdleGeneratorsData>("Data/generators"));
    return *idleGeneratorsData;
}

IPostmanEngine& DataContainer::GetPostmanEngine() {
    if (!postmanEngine) {
        postmanEngine = Sport::Current().MakePostmanEngine();
        postmanEngine->Init();
    }
    return *postmanEngine;
}

IPersonaEngine& DataContainer::GetPersonaEngine() {
    if (!personaEngine) {
        personaEngine = Sport::Current().MakePersonaEngine();
        personaEngine->Init();
        personaEngine->InitMetadata(ProceduralTextEngine.ProceduralTextMetadata);
    }
    return *personaEngine;
}

ITavrelEngine& DataContainer::GetTavrelEngine() {
    if (!tavrelEngine) {
        tavrelEngine = Sport::Current().MakeTavrelEngine();
        tavrelEngine->Init();
    }
    return *tavrelEngine;
}

INeverendingEngine& DataContainer::GetNeverendingEngine() {
    if (!neverendingEngine) neverendingEngine = Sport::Current().MakeNeverendingEngine();
    return *neverendingEngine;
}

std::shared_ptr<PlayerProfile> DataContainer::GetPlayer() {
    if (!Player) {
        Player = DataSaver->Load<std::shared_ptr<PlayerProfile>>(PREFS_PLAYER, OF_GAME);
        // Done once after reading, not for a profile handed over by SavePlayer or LoadGameSave.
        if (Player) Player->ForgetFuture();
    }
    return Player;
}

void DataContainer::SavePlayer() {
    if (Player) DataSaver->Save(PREFS_PLAYER, Player, OF_GAME);
}

// A null player empties only the memory: nothing is written, so the next GetPlayer brings the old
// record back.
void DataContainer::SavePlayer(const std::shared_ptr<PlayerProfile>& player) {
    Player = player;
    SavePlayer();
}

QCoro::Task<> DataContainer::SavePlayerAsync() {
    SavePlayer();
    co_await DataSaver->Written();
}

QString DataContainer::getPlayerTeamId() {
    const auto player = GetPlayer();
    return player ? player->TeamId : QString();
}

GlobalPlayerProfile& DataContainer::GetGlobalPlayerProfile() {
    if (!globalPlayer) globalPlayer = DataSaver->Load<std::shared_ptr<GlobalPlayerProfile>>(PREFS_PLAYER_GLOBAL, OF_USER);
    if (!globalPlayer) globalPlayer = std::make_shared<GlobalPlayerProfile>();
    globalPlayer->LastDailyBonus = TimeUtils::NotAfterNow(globalPlayer->LastDailyBonus);
    return *globalPlayer;
}

void DataContainer::SaveGlobalPlayerProfile() {
    if (globalPlayer) DataSaver->Save(PREFS_PLAYER_GLOBAL, globalPlayer, OF_USER);
}

// Both are needed: a first season in a second game isn't the first ever.
bool DataContainer::IsPlayerPlayingFirstSeasonEver() {
    const auto player = GetPlayer();
    return player && player->SeasonsCount == 1 && GameSaves::GetListGameSaves().size() == 1;
}

// A season that isn't whole counts as none, though its record stays. A good one sets the college
// mode, on which GetMinorTeam and the texts depend, before it is handed out.
std::shared_ptr<Season> DataContainer::GetSeason() {
    if (season) return season;
    season = DataSaver->Load<std::shared_ptr<Season>>(PREFS_SEASON, OF_GAME);
    if (season && !season->IsWhole()) season = nullptr;
    if (season) PrepareFor(*season->SeasonConfig);
    return season;
}

// Unlike GetSeason and LoadGameSave this doesn't set the college mode: for a season of the other
// kind PrepareFor has to be called as well. A null season leaves the record as it is.
void DataContainer::SaveSeason(const std::shared_ptr<Season>& newSeason, bool saveGameDays) {
    season = newSeason;
    SaveSeason(saveGameDays);
}

void DataContainer::SaveSeason(bool saveGameDays) {
    if (!season) return;
    // Season and game days go together, so a program that ends in between doesn't leave one newer
    // than the other.
    const IDataSaver::Together together(*DataSaver);
    DataSaver->Save(PREFS_SEASON, season, OF_GAME);
    if (saveGameDays) season->SaveGamedays();
}

// Callers must reckon with null, in college mode and in a sport for which MakeMinorTeam gives
// none. A newly created team is only in memory until SaveMinorTeam.
std::shared_ptr<MinorTeam> DataContainer::GetMinorTeam() {
    if (isCollegeMode) return nullptr;
    if (!minorTeam) minorTeam = DataSaver->Load<std::shared_ptr<MinorTeam>>(PREFS_MINOR_TEAM, OF_GAME);
    if (!minorTeam) {
        minorTeam = Sport::Current().MakeMinorTeam();
        if (minorTeam) minorTeam->CreateNewMinorTeam(GetTeamData().listTeamNames, GetTeamData().listCities, GetListLastNames());
    }
    return minorTeam;
}

void DataContainer::SaveMinorTeam() {
    if (minorTeam) DataSaver->Save(PREFS_MINOR_TEAM, minorTeam, OF_GAME);
}

QCoro::Task<> DataContainer::SaveMinorTeamAsync() {
    SaveMinorTeam();
    co_await DataSaver->Written();
}

std::vector<QString>& DataContainer::GetWatchList() { return Kept(listWatchList, *DataSaver, PREFS_WATCH_LIST, OF_GAME); }
void DataContainer::SaveWatchList() { DataSaver->Save(PREFS_WATCH_LIST, GetWatchList(), OF_GAME); }

std::vector<QString>& DataContainer::GetToldTexts() { return Kept(listToldTexts, *DataSaver, PREFS_TOLD_TEXTS, OF_GAME); }
void DataContainer::SaveToldTexts() { DataSaver->Save(PREFS_TOLD_TEXTS, GetToldTexts(), OF_GAME); }

const OrderedMap<QString, QString>& DataContainer::GetPlayerAvatars() { return Kept(mapPlayerIdAndAvatars, *DataSaver, PREFS_AVATARS, OF_GAME); }

QString DataContainer::GetPlayerAvatar(const QString& playerId) {
    const auto& avatars = GetPlayerAvatars();
    const auto avatar = avatars.find(playerId);
    return avatar == avatars.end() ? QString() : avatar->second;
}

void DataContainer::AddNewAvatar(const QString& playerId, const QString& avatar, bool save) {
    // Called for its effect: it fills the map that the next line writes to.
    GetPlayerAvatars();
    (*mapPlayerIdAndAvatars)[playerId] = avatar;
    // A caller with many to add can pass false and call SavePlayerAvatars once at the end.
    if (save) SavePlayerAvatars();
}

void DataContainer::SavePlayerAvatars() { DataSaver->Save(PREFS_AVATARS, GetPlayerAvatars(), OF_GAME); }

void DataContainer::RemoveAvatar(const QString& playerId) {
    GetPlayerAvatars();
    if (mapPlayerIdAndAvatars->erase(playerId) > 0) SavePlayerAvatars();
}

const std::vector<TransactionHistory>& DataContainer::GetTradeHistory() {
    return Kept(listTradeHistory, *DataSaver, PREFS_TRADE_HISTORY, OF_GAME);
}

void DataContainer::AddTradeToHistory(const TransactionHistory& entry) {
    GetTradeHistory();
    listTradeHistory->push_back(entry);
    // The oldest stands first, so the 101st trade pushes it out and 100 remain.
    if (listTradeHistory->size() > MAX_TRADES_KEPT) listTradeHistory->erase(listTradeHistory->begin());
    DataSaver->Save(PREFS_TRADE_HISTORY, *listTradeHistory, OF_GAME);
}

void DataContainer::ResetTradeHistory() {
    listTradeHistory = std::make_shared<std::vector<TransactionHistory>>();
    DataSaver->Save(PREFS_TRADE_HISTORY, *listTradeHistory, OF_GAME);
}

EpicTiersProgression& DataContainer::GetEpicTiersProgression() { return Kept(epicTiersProgression, *DataSaver, PREFS_EPIC_TIERS, OF_GAME); }

void DataContainer::SaveEpicTiersProgression() {
    if (epicTiersProgression) DataSaver->Save(PREFS_EPIC_TIERS, *epicTiersProgression, OF_GAME);
}

// Not kept here: each call asks the saver, so changes to what it gives count as kept only after
// saveGameDay.
std::shared_ptr<GameDay> DataContainer::GetGameDay(const QString& gameDayId) {
    return DataSaver->Load<std::shared_ptr<GameDay>>(PREFS_GAMEDAY + gameDayId, OF_GAME);
}

void DataContainer::saveGameDay(const GameDay& gameDay) {
    // A record is written as what it is, through a pointer that doesn't own it.
    const std::shared_ptr<GameDay> record(const_cast<GameDay*>(&gameDay), [](auto*) {});
    DataSaver->Save(PREFS_GAMEDAY + gameDay.id, record, OF_GAME);
}

// And what the paper wrote about the user's match.
void DataContainer::DeleteGameDay(const QString& gameDayId) {
    DataSaver->Delete(PREFS_GAMEDAY + gameDayId, OF_GAME);
    DataSaver->Delete(TavrelArticle::RECORD + gameDayId, OF_GAME);
}

std::vector<TradeOffer> DataContainer::getListTradeOffers() { return DataSaver->Load<std::vector<TradeOffer>>(PREFS_TRADE_OFFERS, OF_GAME); }
void DataContainer::saveTradeOffers(const std::vector<TradeOffer>& offers) { DataSaver->Save(PREFS_TRADE_OFFERS, offers, OF_GAME); }

std::vector<std::shared_ptr<SportsSeasonHistory>> DataContainer::GetSeasonHistory() {
    return DataSaver->Load<std::vector<std::shared_ptr<SportsSeasonHistory>>>(PREFS_SEASON_HISTORY, OF_GAME);
}
void DataContainer::SaveSeasonHistory(const std::vector<std::shared_ptr<SportsSeasonHistory>>& history) {
    DataSaver->Save(PREFS_SEASON_HISTORY, history, OF_GAME);
}

// Each year has a record of its own: 2030 is found under PREFS_SEASON_STATS_HISTORY_2030.
std::shared_ptr<SeasonStatsHistory> DataContainer::GetSeasonStatsHistory(int year) {
    return DataSaver->Load<std::shared_ptr<SeasonStatsHistory>>(PREFS_SEASON_STATS_HISTORY + QString::number(year), OF_GAME);
}
void DataContainer::SaveSeasonStatsHistory(int year, const std::shared_ptr<SeasonStatsHistory>& history) {
    DataSaver->Save(PREFS_SEASON_STATS_HISTORY + QString::number(year), history, OF_GAME);
}

std::shared_ptr<DraftClass> DataContainer::GetDraftClass() {
    if (!draftClass) draftClass = DataSaver->Load<std::shared_ptr<DraftClass>>(PREFS_DRAFT, OF_GAME);
    return draftClass;
}

// Null deletes the record, where a null player or season would leave theirs; otherwise
// GetDraftClass would read the old class again.
void DataContainer::SaveDraftClass(const std::shared_ptr<DraftClass>& newClass) {
    draftClass = newClass;
    if (draftClass) DataSaver->Save(PREFS_DRAFT, draftClass, OF_GAME);
    else DataSaver->Delete(PREFS_DRAFT, OF_GAME);
}

std::vector<RetiredPlayer> DataContainer::GetListRetiredPlayers() {
    return DataSaver->Load<std::vector<RetiredPlayer>>(PREFS_RETIRED_PLAYERS, OF_GAME);
}
void DataContainer::SaveListRetiredPlayers(const std::vector<RetiredPlayer>& players) { DataSaver->Save(PREFS_RETIRED_PLAYERS, players, OF_GAME); }
void DataContainer::ClearListRetiredPlayers() { SaveListRetiredPlayers({}); }

std::vector<CustomColor> DataContainer::GetListCustomColors() {
    return DataSaver->Load<std::vector<CustomColor>>(PREFS_CUSTOM_COLORS, OF_USER);
}
void DataContainer::SaveCustomColors(const std::vector<CustomColor>& colors) { DataSaver->Save(PREFS_CUSTOM_COLORS, colors, OF_USER); }

std::vector<QString> DataContainer::GetUsedPromoCodes() { return DataSaver->Load<std::vector<QString>>(PREFS_PROMO_CODES, OF_USER); }
bool DataContainer::HasUsedPromoCode(const QString& code) { return std::ranges::count(GetUsedPromoCodes(), code) > 0; }

// The code comes by value because a coroutine can outlive what its caller passed. It isn't
// compared with the earlier ones here; HasUsedPromoCode is there to be asked before.
QCoro::Task<> DataContainer::UsePromoCode(QString code) {
    auto codes = GetUsedPromoCodes();
    codes.push_back(code);
    DataSaver->Save(PREFS_PROMO_CODES, codes, OF_USER);
    co_await DataSaver->Written();
}

// Replaces these three in memory only: saving is up to the caller, and whatever else is cached
// stays until RestartGame. Without a season the college mode stays as it was.
void DataContainer::LoadGameSave(const std::shared_ptr<PlayerProfile>& player, const std::shared_ptr<MinorTeam>& team,
                                 const std::shared_ptr<Season>& importedSeason) {
    Player = player;
    minorTeam = team;
    season = importedSeason;
    if (season) PrepareFor(*season->SeasonConfig);
}

// Writes and deletes nothing in its own records; the getters read again when next asked. Team
// data, last names and the global profile stay, as they aren't of one game.
void DataContainer::RestartGame() {
    idleGeneratorsData = nullptr;
    Player = nullptr;
    season = nullptr;
    neverendingEngine = nullptr;
    minorTeam = nullptr;
    draftClass = nullptr;
    TemporaryTeam = nullptr;
    postmanEngine = nullptr;
    personaEngine = nullptr;
    mapPlayerIdAndAvatars = nullptr;
    epicTiersProgression = nullptr;
    listTradeHistory = nullptr;
    listWatchList = nullptr;
    listToldTexts = nullptr;
    // After postmanEngine and personaEngine are gone, so of the three only tavrelEngine, which
    // stays, can be set up again.
    SetCollegeMode(false);

    // These live outside the container. An engine that keeps something of the game has to be
    // restarted here, or its old state would turn up in the next one.
    ScoutingEngine::GetInstance().RestartGame();
    AchievementsEngine::GetInstance().RestartGame();
    PlayerGoalsEngine::GetInstance().RestartGame();
    StadiumEngine::GetInstance().StadiumContainer.RestartGame();
    WorldCupEngine::GetInstance().RestartGame();
    SouvenirEngine::GetInstance().RestartGame();
    FrontOfficeEngine::GetInstance().RestartGame();
    ChroniclerEngine::GetInstance().RestartGame();
    VoskEngine::GetInstance().RestartGame();
    MyPlayerEngine::GetInstance().RestartGame();
    ExpeditionEngine::GetInstance().RestartGame();
    UniversityEngine::GetInstance().RestartGame();
    WillEngine::GetInstance().RestartGame();
    ProdigyEngine::GetInstance().RestartGame();
    Sport::Current().RestartGame();
}
