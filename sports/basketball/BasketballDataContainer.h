#pragma once
#include "CurrentGameOf.h"

class BasketballGame;
class BasketballSeason;

// Basketball's half of the data container: the match that is on, and the season as basketball's.
class BasketballDataContainer {
public:
    static BasketballDataContainer& Instance();

    std::shared_ptr<BasketballSeason> GetSeason() const;                        // none before a league is founded
    std::shared_ptr<BasketballGame> GetCurrentGame();                           // with the league's own clubs
    void SaveCurrentGame(const std::shared_ptr<BasketballGame>& game);          // none: it is over
    void RestartGame() { currentGame.Forget(); }

private:
    CurrentGameOf<BasketballGame, BasketballSeason> currentGame;
};
