#pragma once

class Season;

struct WorldMetadatas {};

// The places and organisations of the world.
class WorldEngine {
public:
    WorldMetadatas worldMetadatas;

    static WorldEngine& GetInstance() { static WorldEngine engine; return engine; }
    void SimulateWorld(Season&) {}          // a day of it
    void RestartGame() {}
};
