#pragma once
#include <QString>

#include <vector>

class SportsPlayer;
class SportsTeam;

struct WillTraitMetadata {
    QString Id, Label;
};
struct WillData {
    std::vector<WillTraitMetadata> ListTraits;
};

// The traits that events leave on players.
class WillEngine {
public:
    static WillEngine& GetInstance() { static WillEngine engine; return engine; }
    void InitMetadata(const WillData&) {}
    void AddTraitToPlayer(SportsPlayer&, SportsTeam&, const WillTraitMetadata&) {}
    void RemoveTraitFromPlayer(SportsPlayer&, const WillTraitMetadata&) {}
    void RestartGame() {}
};
