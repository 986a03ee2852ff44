#pragma once
#include "GameSaveMetadata.h"

#include <vector>

class PlayerProfile;
class Season;
class SportsTeam;

// The user's games: each has records of its own, and a line in the list that the main menu shows.
namespace GameSaves {

std::vector<GameSaveMetadata> GetListGameSaves();
QString GetLastGameSaveId();
GameType GetSport(const QString& gameId);
QString AddNewSave();
void ChooseSport(GameType type);        // of the game that is open and has no club yet
void SetGameSaveId(const QString& gameId);
void UpdateGameSaveMetadata(const QString& gameId, const Season& season, const SportsTeam& team);
void DeleteGameSave(const QString& gameId);
void FindLostGameSaves();

bool RestoreBackup();                   // in place of the game that is open; a damaged one takes nobody's place. Throws when that fails
enum class Opening { Sound, FromBackup, Mended, Unreadable };
Opening BackUpGameSave();               // before a game is opened; one that is damaged goes on from its last copy. Throws when that fails
bool IsPlayable(const Season* season, const PlayerProfile* player);         // as they were read

}
