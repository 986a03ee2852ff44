#pragma once
#include <memory>

class Season;
class WorldCup;

// Keeps the cup between continents that is being played, until its champion has been seen.
class WorldCupEngine {
public:
    static WorldCupEngine& GetInstance();

    bool IsOpen(const Season& season);                              // one can be started, or gone on with
    bool IsForNations(const Season& season);                        // or for universities
    std::shared_ptr<WorldCup> CreateWorldCup(const Season& season);
    std::shared_ptr<WorldCup> GetCurrentWorldCup();
    void PlayDay(Season& season);                                   // all games of it
    void SaveWorldCup();
    void DeleteWorldCup(Season& season);                            // the next one is four years away
    void RestartGame() { currentWorldcup = nullptr; }

private:
    static std::shared_ptr<WorldCup> MakeNext(const Season& season);        // none this year

    std::shared_ptr<WorldCup> currentWorldcup;
};
