#include "GameSaves.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "Logger.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TimeUtils.h"

namespace {

constexpr const char *PREFS_GAME_SAVES = "PREFS_GAME_SAVES", *PREFS_LAST_GAME_SAVE = "PREFS_LAST_GAME_SAVE";

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

// Turns to another game's records.
void Open(const QString& gameId) {
    DataContainer::Instance().RestartGame();
    Saver().SetCurrentGameId(gameId);
}

}

std::vector<GameSaveMetadata> GameSaves::GetListGameSaves() {
    return Saver().Load<std::vector<GameSaveMetadata>>(PREFS_GAME_SAVES, false);
}

QString GameSaves::GetLastGameSaveId() {
    const QString gameId = Saver().Load<QString>(PREFS_LAST_GAME_SAVE, false);
    const auto games = GetListGameSaves();
    return std::ranges::count(games, gameId, &GameSaveMetadata::GameId) ? gameId : QString();
}

QString GameSaves::AddNewSave() {
    const QString gameId = RandomExtension::GenerateId();
    auto games = GetListGameSaves();
    games.emplace_back(gameId);
    Saver().Save(PREFS_GAME_SAVES, games, false);
    SetGameSaveId(gameId);
    return gameId;
}

// Nothing of one game gets into another.
void GameSaves::SetGameSaveId(const QString& gameId) {
    if (gameId != Saver().GetCurrentGameId()) DataContainer::Instance().RestartGame();
    Saver().SetCurrentGameId(gameId);
    Saver().Save(PREFS_LAST_GAME_SAVE, gameId, false);
}

void GameSaves::UpdateGameSaveMetadata(const QString& gameId, const Season& season, const SportsTeam& team) {
    auto games = GetListGameSaves();
    const auto game = std::ranges::find(games, gameId, &GameSaveMetadata::GameId);
    const auto player = DataContainer::Instance().GetPlayer();
    if (game == games.end() || !player) return;

    const SeasonConfig& config = *season.SeasonConfig;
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
    Saver().Save(PREFS_GAME_SAVES, games, false);
}

// Its records stay on the disk.
void GameSaves::DeleteGameSave(const QString& gameId) {
    const IDataSaver::Together together(Saver());
    auto games = GetListGameSaves();
    if (std::erase_if(games, [&](auto& game) { return game.GameId == gameId; }) > 0) Saver().Save(PREFS_GAME_SAVES, games, false);
    if (gameId == Saver().Load<QString>(PREFS_LAST_GAME_SAVE, false)) Saver().Delete(PREFS_LAST_GAME_SAVE, false);
}

// A list that is gone or can't be read any more is written anew from the games themselves.
void GameSaves::FindLostGameSaves() {
    if (Saver().Load<std::optional<std::vector<GameSaveMetadata>>>(PREFS_GAME_SAVES, false)) return;
    for (auto& gameId : Saver().ListGameIds()) {
        Open(gameId);
        const auto season = DataContainer::Instance().GetSeason();
        const auto team = season ? season->GetTeamById(DataContainer::Instance().getPlayerTeamId()) : nullptr;
        if (!team) continue;
        auto games = GetListGameSaves();
        games.emplace_back(gameId);
        Saver().Save(PREFS_GAME_SAVES, games, false);
        UpdateGameSaveMetadata(gameId, *season, *team);
    }
    DataContainer::Instance().RestartGame();
}

GameSaves::Opening GameSaves::BackUpGameSave() {
    const auto isSound = [&] { return DataContainer::Instance().GetSeason() && DataContainer::Instance().GetPlayer(); };
    Opening opening = Opening::Sound;
    if (!isSound()) {
        const QString gameId = Saver().GetCurrentGameId();
        const auto games = GetListGameSaves();
        const auto game = std::ranges::find(games, gameId, &GameSaveMetadata::GameId);
        if (game == games.end() || game->TeamName.isEmpty()) return Opening::Sound;         // its club is still to be founded

        Open(IDataSaver::BackupOf(gameId));
        const bool hasBackup = isSound();
        Open(gameId);
        if (!hasBackup || !Saver().RestoreSaveFolder()) return Opening::Unreadable;
        opening = Opening::FromBackup;
    }
    Saver().CopySaveFolder();
    Logger::Log("Backup complete");
    return opening;
}
