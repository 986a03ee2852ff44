#pragma once

struct WorldMetadatas {};

// The places and organisations of the world.
class WorldEngine {
public:
    WorldMetadatas worldMetadatas;

    static WorldEngine& GetInstance() { static WorldEngine engine; return engine; }
    void RestartGame() {}
};

class WorldCupEngine {
public:
    static WorldCupEngine& GetInstance() { static WorldCupEngine engine; return engine; }
    void RestartGame() {}
};
