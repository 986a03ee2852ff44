/*
 * Wires the services at the start, gives the engines their configuration for one sport, and
 * bundles the saving of season, player and trades. Init is the common path of Start and
 * ChangeSport: it sets the sport, then reads each configuration through SportData, where the
 * sport's files lie over the shared ones. SaveSeasonAndPlayer and MakeTrade hold an
 * IDataSaver::Together until they return; the asynchronous save adds a wait for the writing.
 */
#include "VoEngine.h"
#include "AchievementsEngine.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "DataSaver.h"
#include "EpicEngine.h"
#include "ExpeditionEngine.h"
#include "GameSaves.h"
#include "IAnalyticsSender.h"
#include "INeverendingEngine.h"
#include "IPostmanEngine.h"
#include "Logger.h"
#include "RandomExtension.h"
#include "MyPlayerEngine.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "RandomEvents.h"
#include "Scenario.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "SportData.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "Trader.h"
#include "TranslationService.h"
#include "UniversityEngine.h"
#include "VoskEngine.h"
#include "WillEngine.h"
#include "WorldEngine.h"

#include <QFile>

namespace {

// Each engine's tables and texts are a file of their own; without one the engine has none. Whoever stands in them draws no dice.
template <class Record> Record Config(const QString& name) {
    // A named local, so that it lasts until the whole record is read.
    const RandomExtension::Undisturbed dice;
    return SportData::Read<Record>("config/" + name);
}

QByteArray ReadStrings(GameType type) {
    QFile table(":/" + Sport::GetFolder(type) + "strings.xml");
    return table.open(QFile::ReadOnly) ? table.readAll() : QByteArray();
}

// Reads nothing of a game.
void Init(GameType type) {
    auto& container = DataContainer::Instance();
    // Comes before the first Config, which looks for its files in the folders of the current
    // sport.
    container.Type = type;
    TranslationService::Instance().SetSportTable(ReadStrings(type));
    // Read once and used twice: by the text engine here and by ProdigyEngine below.
    const auto texts = Config<ProceduralTextMetadata>("ProceduralTextMetadata");
    container.ProceduralTextEngine.InitMetadata(texts);
    container.Init(Config<ScenarioMetadatas>("ScenarioMetadatas"), Config<SessionMapMetadatas>("SessionMapMetadatas"));
    container.GetNeverendingEngine().Init(Config<NeverendingData>("NeverendingData"));
    StadiumEngine::GetInstance().StadiumData = Config<StadiumData>("StadiumData");
    UniversityEngine::GetInstance().InitMetadata(Config<UniversityMetadatas>("UniversityMetadatas"));
    AchievementsEngine::GetInstance().Init(Config<Achievements>("Achievements"));
    ChallengesEngine::GetInstance().InitData(Config<ChallengeModels>("ChallengeModels"), Config<ChallengeModels>("StarterChallengeModels"));
    ScoutingEngine::GetInstance().InitMetadata(Config<ScoutingMetadata>("ScoutingMetadata"));
    ProdigyEngine::GetInstance().InitMetadata(Config<ProdigyMetadata>("ProdigyMetadata"), texts);
    WillEngine::GetInstance().InitMetadata(Config<WillData>("WillData"));
    RandomEvents::GetInstance() = Config<RandomEvents>("RandomEvents");
    VoskEngine::GetInstance().VoskMetadata = Config<VoskMetadata>("VoskMetadata");
    ExpeditionEngine::GetInstance().ExpeditionsData = Config<ExpeditionsData>("ExpeditionsData");
    MyPlayerEngine::GetInstance().MyPlayerMetadata = Config<MyPlayerMetadata>("MyPlayerMetadata");
    WorldEngine::GetInstance().worldMetadatas = Config<WorldMetadatas>("WorldMetadatas");
    EpicEngine::GetInstance().Init(Config<EpicTiersMetadata>("EpicTiersMetadata"));
    PlayerGoalsEngine::GetInstance().InitMetadata(Config<PlayerGoalGenericMetadatas>("PlayerGoalGenericMetadatas"),
                                                  Config<PlayerGoalMetadatas>("PlayerGoalMetadatas"));
    Sport::Current().Init();
    Logger::Log("Vo Engine is init!");
}

}

void VoEngine::Start() {
    auto& container = DataContainer::Instance();
    container.AnalyticsSender = std::make_shared<::AnalyticsSender>();
    container.AnalyticsSender->Init();
    container.StringProvider = &TranslationService::Instance();
    container.DataSaver = std::make_shared<::DataSaver>();
    container.DataSaver->Init();
    GameSaves::FindLostGameSaves();
    // The last game decides the sport, so its id is needed before Init; the saver is pointed at
    // that game only once the engines are configured.
    const QString lastGame = GameSaves::GetLastGameSaveId();
    Init(GameSaves::GetSport(lastGame));
    container.DataSaver->SetCurrentGameId(lastGame);
}

void VoEngine::ChangeSport(GameType type) {
    // For the same sport nothing is restarted or read again, and the open game stays as it is.
    if (type == Sport::CurrentType()) return;
    DataContainer::Instance().RestartGame();
    Init(type);
}

void VoEngine::OnGameSaveLoaded() {
    StadiumEngine::GetInstance().OnGameSaveLoaded();
    ChallengesEngine::GetInstance().OnGameSaveLoaded();
}

void VoEngine::SaveSeasonAndPlayer(Season& season, bool saveGameDays) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    container.SaveSeason(saveGameDays);
    container.SavePlayer();
    // When the season doesn't know the player's club, season and player are still saved and only
    // the game's metadata keeps its old state.
    if (const auto team = season.GetTeamById(container.getPlayerTeamId()))
        GameSaves::UpdateGameSaveMetadata(GameSaves::GetLastGameSaveId(), season, *team);
}

// Takes shared ownership, so the season lives on while the coroutine waits. The saving itself is
// asked for before the wait; the task ends when Written does.
QCoro::Task<> VoEngine::SaveSeasonAndPlayerAsync(std::shared_ptr<Season> season, bool saveGameDays) {
    SaveSeasonAndPlayer(*season, saveGameDays);
    co_await DataContainer::Instance().DataSaver->Written();
}

void VoEngine::StartStadiumNewSeason(const PlayerProfile& player) {
    auto& stadiums = StadiumEngine::GetInstance().StadiumContainer;
    if (stadiums.GetListStadiums().empty()) return;
    const auto season = DataContainer::Instance().GetSeason();
    // If the club keeps the stadium, OnSeasonEnded gets no team id and the player is offered no
    // extension below. Without an open season this is false.
    const bool isBuiltByClub = season && MyPlayerEngine::GetInstance().LeavesStadiumToClub(*season);
    StadiumEngine::GetInstance().OnSeasonEnded(isBuiltByClub ? QString() : player.TeamId);
    stadiums.SaveListStadiums();
    const auto* stadium = stadiums.GetStadiumByTeamId(player.TeamId);
    if (stadium && !isBuiltByClub && stadium->CanPayExtension()) DataContainer::Instance().GetPostmanEngine().SendStadiumExtensionsMessage(*stadium);
}

// Takes the offers by value, so the caller's list stays whole; saving is skipped when the cleaning
// returns false.
void VoEngine::CleanTradeOffers(const Season& season, std::vector<TradeOffer> offers) {
    if (Trader::CleanTradeOffers(season, offers)) DataContainer::Instance().saveTradeOffers(offers);
}

// Whoever has left with it isn't asked for any more.
bool VoEngine::MakeTrade(const Season& season, SportsTeam& coachTeam, SportsTeam& secondTeam, const Trader::Deal& deal) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    // A refused deal ends here, before offers, season or achievements are touched.
    if (!Sport::Current().CarryOut(deal, season.Rules(), coachTeam, secondTeam)) return false;
    // The offers are saved even if none was dropped, unlike in CleanTradeOffers.
    auto offers = container.getListTradeOffers();
    Trader::CleanTradeOffers(season, offers);
    container.saveTradeOffers(offers);
    container.SaveSeason(false);

    auto& achievements = AchievementsEngine::GetInstance();
    achievements.UnlockAchievement(season, Achievement::DEAL, true);
    // One all-star among several received is enough, and the ones given away don't count.
    if (std::ranges::count(deal.Received, SportsPlayer::PLAYER_LEVEL_ALL_STAR, &SportsPlayer::PlayerLevel) > 0)
        achievements.UnlockAchievement(season, Achievement::STAR_SIGNING, true);
    return true;
}
