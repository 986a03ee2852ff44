#pragma once
#include "CurrentGameOf.h"
#include "FootballGame.h"
#include "FootballSeason.h"

// Football's half of the data container: the match that is on, and the season as football's.
class FootballDataContainer {
public:
    static FootballDataContainer& Instance();

    std::shared_ptr<FootballSeason> GetSeason() const;                          // none before a league is founded
    std::shared_ptr<FootballGame> GetCurrentGame() { return currentGame.Get(); }       // with the league's own clubs
    void SaveCurrentGame(const std::shared_ptr<FootballGame>& game) { currentGame.Save(game); }        // none: it is over
    void RestartGame() { currentGame.Forget(); }

private:
    CurrentGameOf<FootballGame, FootballSeason> currentGame;
};
