/*
 * Starts and ends the program around a test and founds leagues in it. The constructor fixes clock,
 * chance and data folder before Start, so that nothing is read from the user's own folder.
 * Destructor and RestartProgram both flush the saver before they reset the container, or records
 * still waiting to be written could be lost.
 */
#include "GameTest.h"
#include "Clock.h"
#include "DataContainer.h"
#include "GameSaves.h"
#include "IDataSaver.h"
#include "IPostmanEngine.h"
#include "OnlineWorld.h"
#include "PlayfabService.h"
#include "PostmanMessage.h"
#include "SaveManager.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "Sport.h"
#include "VoEngine.h"

#include <QFile>
#include <QTimeZone>

GameTest::GameTest() {
    Clock::Set(QDateTime({2031, 8, 14}, {18, 30}, QTimeZone::utc()).toMSecsSinceEpoch());
    RandomExtension::Seed(7);
    // Qt takes its data folder from this variable on Linux. The temporary folder is a member and
    // so exists before this body runs.
    qputenv("XDG_DATA_HOME", userData.path().toUtf8());
    Start();
}

GameTest::~GameTest() {
    OnlineWorld::Instance().Close();
    PlayfabService::Instance().EndSession();
    // The temporary folder is removed only after this body, so the last writes still find it.
    DataContainer::Instance().DataSaver->Flush();
    DataContainer::Reset();
    // This flag is static and would otherwise carry over into the next test.
    SoccerSeason::HasAssistant = false;
    Clock::Release();
}

void GameTest::Start() { VoEngine::Start(); }

std::shared_ptr<Season> GameTest::FoundLeague(GameType type, const std::shared_ptr<SeasonConfig>& config) {
    GameSaves::AddNewSave();
    // The sport is chosen before Sport::Current() is asked, so the config, the city and the team
    // below are all of that sport.
    GameSaves::ChooseSport(type);
    const Sport& sport = Sport::Current();
    const std::shared_ptr options = config ? config : sport.MakeConfig();
    const City city = sport.GetCities(*options)[0];
    const auto team = sport.MakeTeam(city.name, "Lamplighters", city.color);
    team->Conference = city.conference;
    return VoEngine::FoundLeague(team, options, false);
}

bool GameTest::HasLetterAbout(const QString& playerId) {
    const auto& letters = DataContainer::Instance().GetPostmanEngine().GetListAllMessages();
    // Letters refer to a player by a link with his id, so his name alone in a letter doesn't
    // count.
    return std::ranges::any_of(letters, [&](auto& letter) { return letter.body.contains("player/" + playerId); });
}

void GameTest::LoseRecord(const QString& key) {
    // A write still waiting could otherwise bring the file back after it is removed.
    DataContainer::Instance().DataSaver->Flush();
    QFile::remove(SaveManager::DetermineSavePath("Save") + key + ".binary");
}

void GameTest::RestartProgram() {
    DataContainer::Instance().DataSaver->Flush();
    DataContainer::Reset();
    Start();
}

std::shared_ptr<SoccerSeason> GameTest::FoundLeague(const std::shared_ptr<SoccerSeasonConfig>& config, const std::shared_ptr<SoccerTeam>& team) {
    GameSaves::AddNewSave();
    const auto ordinary = std::make_shared<SoccerSeasonConfig>();
    ordinary->AreAutoPortraitsEnabled = true;
    VoEngine::FoundLeague(team ? team : std::make_shared<SoccerTeam>("London", "Lamplighters", "#c8102e"), config ? config : ordinary, false);
    return SoccerDataContainer::Instance().GetSeason();
}
