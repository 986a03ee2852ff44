/*
 * Gives each day and each result a new id when it is made, and works on a day's games through
 * GetGames alone.
 */
#include "GameDay.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(GameDay, id)
SAVED(GameScore, id, homeTeamId, visitorTeamId)

GameDay::GameDay() : id(RandomExtension::GenerateId()) {}
GameScore::GameScore() : id(RandomExtension::GenerateId()) {}

std::shared_ptr<GameScore> GameDay::GetGameById(const QString& gameId) const {
    // Kept in a variable because GetGames returns a new list, and the iterators need it alive.
    const auto games = GetGames();
    const auto game = std::ranges::find(games, gameId, &GameScore::id);
    return game == games.end() ? nullptr : *game;
}

void GameDay::PrepareForSave() {
    for (auto& game : GetGames()) game->PrepareForSave();
}
