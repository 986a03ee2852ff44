#pragma once
#include "CurrentGameOf.h"

class HockeyGame;
class HockeySeason;
struct HockeySeasonStatsHistory;

// Hockey's half of the data container: the match that is on, and the season as hockey's.
class HockeyDataContainer {
public:
    static HockeyDataContainer& Instance();

    std::shared_ptr<HockeySeason> GetSeason() const;                            // none before a league is founded
    std::shared_ptr<HockeyGame> GetCurrentGame();                               // with the league's own clubs
    void SaveCurrentGame(const std::shared_ptr<HockeyGame>& game);              // none: it is over
    std::shared_ptr<HockeySeasonStatsHistory> GetSeasonStatsHistory(int year) const;
    void RestartGame() { currentGame.Forget(); }

private:
    CurrentGameOf<HockeyGame, HockeySeason> currentGame;
};
