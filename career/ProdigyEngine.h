#pragma once
#include "ProceduralTextMetadata.h"

struct ProdigyMetadata {};

// The career of a prodigy, from the playground on.
class ProdigyEngine {
public:
    static ProdigyEngine& GetInstance() { static ProdigyEngine engine; return engine; }
    void InitMetadata(const ProdigyMetadata&, const ProceduralTextMetadata&) {}
    void RestartGame() {}
};
