#include "ChroniclerEngine.h"
#include "DataContainer.h"
#include "ExpeditionEngine.h"
#include "FrontOfficeEngine.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "MyPlayerEngine.h"
#include "PlayerGoalsEngine.h"
#include "PlayerProfile.h"
#include "ProdigyEngine.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SouvenirEngine.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"
#include "TimeUtils.h"
#include "UniversityEngine.h"
#include "VoskEngine.h"
#include "WillEngine.h"
#include "WorldCupEngine.h"
#include "WorldEngine.h"

// The user's games: each has records of its own, and a line in the list that the main menu shows.

namespace {
constexpr const char *PREFS_GAME_SAVES = "PREFS_GAME_SAVES", *PREFS_LAST_GAME_SAVE = "PREFS_LAST_GAME_SAVE";
}

std::vector<GameSaveMetadata> DataContainer::GetListGameSaves() {
    return DataSaver->Load<std::vector<GameSaveMetadata>>(PREFS_GAME_SAVES, false);
}

QString DataContainer::GetLastGameSaveId() {
    const QString gameId = DataSaver->Load<QString>(PREFS_LAST_GAME_SAVE, false);
    const auto games = GetListGameSaves();
    return std::ranges::count(games, gameId, &GameSaveMetadata::GameId) ? gameId : QString();
}

QString DataContainer::AddNewSave() {
    const QString gameId = RandomExtension::GenerateId();
    auto games = GetListGameSaves();
    games.emplace_back(gameId);
    DataSaver->Save(PREFS_GAME_SAVES, games, false);
    SetGameSaveId(gameId);
    return gameId;
}

// Nothing of one game gets into another.
void DataContainer::SetGameSaveId(const QString& gameId) {
    if (gameId != DataSaver->GetCurrentGameId()) RestartGame();
    DataSaver->SetCurrentGameId(gameId);
    DataSaver->Save(PREFS_LAST_GAME_SAVE, gameId, false);
}

void DataContainer::UpdateGameSaveMetadata(const QString& gameId, const Season& season, const SportsTeam& team) {
    auto games = GetListGameSaves();
    const auto game = std::ranges::find(games, gameId, &GameSaveMetadata::GameId);
    const auto player = GetPlayer();
    if (game == games.end() || !player) return;

    const ::SeasonConfig& config = *season.SeasonConfig;
    game->TeamLogo = team.Logo;
    game->TeamName = team.teamCompleteName();
    game->TeamColor = team.Color;
    game->SeasonDay = season.CurrentDay;
    game->IsHardMode = config.IsHardMode;
    game->IsExtremeMode = config.IsExtremeMode;
    game->IsDynamicDifficultyOn = config.IsDynamicDifficultyOn;
    game->IsCareerMode = config.IsCoachCareerMode;
    game->IsGodMode = config.IsGodMode;
    game->IsMyPlayerMode = config.IsMyFranchisePlayerMode;
    game->ScenarioId = config.ScenarioId;
    game->GameMode = config.SpecialSelectedGameMode;
    game->LastModificationDate = TimeUtils::GetCurrentTimestamp();
    game->SeasonsCount = player->SeasonsCount;
    DataSaver->Save(PREFS_GAME_SAVES, games, false);
}

// Its records stay on the disk.
void DataContainer::DeleteGameSave(const QString& gameId) {
    const IDataSaver::Together together(*DataSaver);
    auto games = GetListGameSaves();
    if (std::erase_if(games, [&](auto& game) { return game.GameId == gameId; }) > 0) DataSaver->Save(PREFS_GAME_SAVES, games, false);
    if (gameId == DataSaver->Load<QString>(PREFS_LAST_GAME_SAVE, false)) DataSaver->Delete(PREFS_LAST_GAME_SAVE, false);
}

// A list that is gone or can't be read any more is written anew from the games themselves.
void DataContainer::FindLostGameSaves() {
    if (DataSaver->Load<std::optional<std::vector<GameSaveMetadata>>>(PREFS_GAME_SAVES, false)) return;
    for (auto& gameId : DataSaver->ListGameIds()) {
        RestartGame();
        DataSaver->SetCurrentGameId(gameId);
        const auto season = Sport::Current().GetSeason();
        const auto team = season ? season->GetTeamById(getPlayerTeamId()) : nullptr;
        if (!team) continue;
        auto games = GetListGameSaves();
        games.emplace_back(gameId);
        DataSaver->Save(PREFS_GAME_SAVES, games, false);
        UpdateGameSaveMetadata(gameId, *season, *team);
    }
    RestartGame();
}

DataContainer::Opening DataContainer::BackUpGameSave() {
    const auto isSound = [&] { return Sport::Current().GetSeason() && GetPlayer(); };
    const auto turnTo = [&](const QString& gameId) {
        RestartGame();
        DataSaver->SetCurrentGameId(gameId);
    };
    Opening opening = Opening::Sound;
    if (!isSound()) {
        const QString gameId = DataSaver->GetCurrentGameId();
        const auto games = GetListGameSaves();
        const auto game = std::ranges::find(games, gameId, &GameSaveMetadata::GameId);
        if (game == games.end() || game->TeamName.isEmpty()) return Opening::Sound;         // its club is still to be founded

        turnTo(IDataSaver::BackupOf(gameId));
        const bool hasBackup = isSound();
        turnTo(gameId);
        if (!hasBackup || !DataSaver->RestoreSaveFolder()) return Opening::Unreadable;
        opening = Opening::FromBackup;
    }
    DataSaver->CopySaveFolder();
    Logger::Log("Backup complete");
    return opening;
}

void DataContainer::LoadGameSave(const std::shared_ptr<PlayerProfile>& player, const std::shared_ptr<MinorTeam>& team) {
    Player = player;
    minorTeam = team;
}

void DataContainer::RestartGame() {
    idleGeneratorsData = nullptr;
    Player = nullptr;
    neverendingEngine = nullptr;
    minorTeam = nullptr;
    TemporaryTeam = nullptr;
    postmanEngine = nullptr;
    personaEngine = nullptr;
    mapPlayerIdAndAvatars = nullptr;
    epicTiersProgression = nullptr;
    listTradeHistory = nullptr;
    listWatchList = nullptr;

    ScoutingEngine::GetInstance().RestartGame();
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
    WorldEngine::GetInstance().RestartGame();
    ProdigyEngine::GetInstance().RestartGame();
    Sport::Current().RestartGame();
}
