#pragma once

struct VoskMetadata {};

// Who likes whom among the people around the club.
class VoskEngine {
public:
    ::VoskMetadata VoskMetadata;

    static VoskEngine& GetInstance() { static VoskEngine engine; return engine; }
    void RestartGame() {}
};
