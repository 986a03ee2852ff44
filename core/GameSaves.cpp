#include "GameSaves.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "TimeUtils.h"
#include "VoEngine.h"

namespace {

constexpr const char *PREFS_GAME_SAVES = "PREFS_GAME_SAVES", *PREFS_LAST_GAME_SAVE = "PREFS_LAST_GAME_SAVE",
                     *PREFS_SEASON = "PREFS_SEASON", *PREFS_PLAYER = "PREFS_PLAYER";

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

// What a game needs, as far as it can be read.
struct Essentials {
    std::shared_ptr<Season> season;
    std::shared_ptr<PlayerProfile> player;
    bool isSeasonWhole = false;

    bool IsPlayable() const { return GameSaves::IsPlayable(season.get(), player.get()); }
};

Essentials ReadEssentials() {
    return {Saver().Load<std::shared_ptr<Season>>(PREFS_SEASON, true), Saver().Load<std::shared_ptr<PlayerProfile>>(PREFS_PLAYER, true),
            Saver().IsWhole(PREFS_SEASON)};
}

// While it lives, records are those of another game; the one that is open stays as it is.
class Beside {
public:
    explicit Beside(const QString& gameId) { Saver().SetCurrentGameId(gameId); }
    ~Beside() { Saver().SetCurrentGameId(openId); }
    Beside(const Beside&) = delete;

private:
    const QString openId = Saver().GetCurrentGameId();
};

std::pair<Essentials, bool> ReadBackup() {
    const Beside backup(IDataSaver::BackupOf(Saver().GetCurrentGameId()));
    const bool isWhole = Saver().IsWhole();             // waits: while a copy takes its place there is none
    return {ReadEssentials(), isWhole};
}

// A coach without a profile has that of the other folder, or begins a new one: the list of games knows his club, too.
void FindProfile(Essentials& game, const Essentials& other) {
    if (!game.season || game.IsPlayable()) return;
    game.player = other.player;
    if (game.IsPlayable()) return;
    const auto games = GameSaves::GetListGameSaves();
    const auto known = std::ranges::find(games, Saver().GetCurrentGameId(), &GameSaveMetadata::GameId);
    const auto teams = game.season->GetListTeams();
    const auto team = std::ranges::find(teams, known == games.end() ? QString() : known->TeamName, [](auto& one) { return one->teamCompleteName(); });
    if (team == teams.end()) return;
    game.player = std::make_shared<PlayerProfile>();
    game.player->TeamId = (*team)->Id;
    game.player->SeasonsCount = known->SeasonsCount;
}

// Game and backup are both damaged. A season goes on with what was kept beside it, at best one that is whole, of two the newer one; the
// other folder gives what is damaged there. Both stay as they are until that is on the disk.
bool PutTogether() {
    Essentials newer = ReadEssentials(), older = ReadBackup().first;
    const Essentials asItWas = newer;
    FindProfile(newer, older);
    FindProfile(older, asItWas);
    if (!newer.IsPlayable() && !older.IsPlayable()) return false;
    const bool isOlderBetter = older.IsPlayable() && (!newer.IsPlayable() || older.isSeasonWhole > newer.isSeasonWhole);
    const QString gameId = Saver().GetCurrentGameId(), backupId = IDataSaver::BackupOf(gameId);
    {
        const Beside mended(isOlderBetter ? backupId : gameId);
        IDataSaver::Attempt attempt(Saver());
        Saver().MendRecords(isOlderBetter ? gameId : backupId);
        if (!ReadEssentials().IsPlayable()) {
            const Essentials& better = isOlderBetter ? older : newer;
            Saver().Save(PREFS_SEASON, better.season, true);
            Saver().Save(PREFS_PLAYER, better.player, true);
        }
        attempt.Commit();
    }
    if (isOlderBetter) Saver().RestoreSaveFolder();
    else Saver().SetBackupAside();
    return true;
}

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

GameType GameSaves::GetSport(const QString& gameId) {
    const auto games = GetListGameSaves();
    const auto game = std::ranges::find(games, gameId, &GameSaveMetadata::GameId);
    return game == games.end() ? GameType::Soccer : game->Type;
}

QString GameSaves::AddNewSave() {
    const QString gameId = RandomExtension::GenerateId();
    auto games = GetListGameSaves();
    games.emplace_back(gameId).Type = Sport::CurrentType();
    Saver().Save(PREFS_GAME_SAVES, games, false);
    SetGameSaveId(gameId);
    return gameId;
}

void GameSaves::ChooseSport(GameType type) {
    auto games = GetListGameSaves();
    const auto game = std::ranges::find(games, Saver().GetCurrentGameId(), &GameSaveMetadata::GameId);
    if (game == games.end()) return;
    game->Type = type;
    Saver().Save(PREFS_GAME_SAVES, games, false);
    VoEngine::ChangeSport(type);
}

// Nothing of one game gets into another, and its sport is there before anything of it is read.
void GameSaves::SetGameSaveId(const QString& gameId) {
    if (gameId != Saver().GetCurrentGameId()) DataContainer::Instance().RestartGame();
    VoEngine::ChangeSport(GetSport(gameId));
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
    game->Part = season.IsOffseason || season.IsSeasonComplete() ? GameSaveMetadata::Offseason
                 : season.IsPreseason                            ? GameSaveMetadata::Preseason
                 : season.IsInPlayoffs()                         ? GameSaveMetadata::Knockout
                                                                 : GameSaveMetadata::League;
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
    game->Type = Sport::CurrentType();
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
        if (!DataContainer::Instance().GetSeason()) Open(IDataSaver::BackupOf(gameId));     // which takes its place when it is opened
        const auto season = DataContainer::Instance().GetSeason();
        if (season) DataContainer::Instance().Type = Sport::TypeOf(*season);
        const auto team = season ? season->GetTeamById(DataContainer::Instance().getPlayerTeamId()) : nullptr;
        if (!team) continue;
        auto games = GetListGameSaves();
        games.emplace_back(gameId);
        Saver().Save(PREFS_GAME_SAVES, games, false);
        UpdateGameSaveMetadata(gameId, *season, *team);
    }
    DataContainer::Instance().RestartGame();
}

bool GameSaves::IsPlayable(const Season* season, const PlayerProfile* player) {
    return season && player && season->IsWhole() && season->GetTeamById(player->TeamId);
}

bool GameSaves::RestoreBackup() {
    const auto [backup, isWhole] = ReadBackup();
    if (!isWhole || !backup.IsPlayable() || !Saver().RestoreSaveFolder()) return false;
    DataContainer::Instance().RestartGame();
    return true;
}

GameSaves::Opening GameSaves::BackUpGameSave() {
    auto& container = DataContainer::Instance();
    if (!Saver().IsWritten()) throw std::runtime_error("What was saved still waits for room");
    container.RestartGame();                // what is on the disk counts
    const bool isPlayable = IsPlayable(container.GetSeason().get(), container.GetPlayer().get());
    if (isPlayable && Saver().CopySaveFolder()) return Opening::Sound;
    if (!isPlayable) {
        const auto games = GetListGameSaves();
        const auto game = std::ranges::find(games, Saver().GetCurrentGameId(), &GameSaveMetadata::GameId);
        if (game == games.end() || game->TeamName.isEmpty()) return Opening::Sound;         // its club is still to be founded
    }

    // A damaged game gives way to a whole one.
    const bool isFromBackup = RestoreBackup();
    if (!isFromBackup && !PutTogether()) return Opening::Unreadable;
    container.RestartGame();
    Saver().CopySaveFolder();
    return isFromBackup ? Opening::FromBackup : Opening::Mended;
}
