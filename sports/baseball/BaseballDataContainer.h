#pragma once
#include "CurrentGameOf.h"

class BaseballGame;
class BaseballSeason;

// Baseball's half of the data container: the match that is on, and the season as baseball's.
class BaseballDataContainer {
public:
    static BaseballDataContainer& Instance();

    std::shared_ptr<BaseballSeason> GetSeason() const;                          // none before a league is founded
    std::shared_ptr<BaseballGame> GetCurrentGame();                             // with the league's own clubs
    void SaveCurrentGame(const std::shared_ptr<BaseballGame>& game);            // none: it is over
    void RestartGame() { currentGame.Forget(); }

private:
    CurrentGameOf<BaseballGame, BaseballSeason> currentGame;
};
