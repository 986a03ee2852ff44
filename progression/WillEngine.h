#pragma once
#include <QString>

#include <vector>

class SportsPlayer;
class SportsTeam;

// A kind of trait. Some name another person: "{0}" in the name.
struct WillTraitMetadata {
    enum OtherPlayerCondition : int { NONE, PLAYER, BATTER, PITCHER, COACH };
    QString Id, Name, RewardLabel;
    bool NeedsOtherPlayer = false;
    OtherPlayerCondition Condition = NONE;
    QString Description;
    bool IsHidden = false;
};
struct WillData {
    std::vector<WillTraitMetadata> listWillTraitMetadatas;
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
