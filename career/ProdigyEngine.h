#pragma once
#include "ProceduralTextMetadata.h"

struct ProdigyMetadata {};

// The prodigy himself: "P" for a pitcher, or where a batter stands.
struct ProdigyCharacter {
    QString Position;

    bool IsPitcher() const { return Position == "P"; }
};

// The career of a prodigy, from the playground on.
class ProdigyEngine {
public:
    static ProdigyEngine& GetInstance() { static ProdigyEngine engine; return engine; }
    void InitMetadata(const ProdigyMetadata&, const ProceduralTextMetadata&) {}
    void RestartGame() {}
};
