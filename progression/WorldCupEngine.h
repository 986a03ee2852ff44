#pragma once

// The cup between continents that is being played.
class WorldCupEngine {
public:
    static WorldCupEngine& GetInstance() { static WorldCupEngine engine; return engine; }
    void RestartGame() {}
};
