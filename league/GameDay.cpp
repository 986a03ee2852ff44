#include "GameDay.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(GameDay, id)
SAVED(GameScore, id, homeTeamId, visitorTeamId)

GameDay::GameDay() : id(RandomExtension::GenerateId()) {}
GameScore::GameScore() : id(RandomExtension::GenerateId()) {}

void GameDay::PrepareForSave() {
    for (auto& game : GetGames()) game->PrepareForSave();
}
