#pragma once
#include "OrderedMap.h"

#include <QString>

#include <optional>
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

// A trait as one player has it, in words that stay.
struct WillTrait {
    QString MetadataId, Label;
    bool IsHidden = false;
};

// What life at the club has made of its players. It goes with them from club to club, until they stop playing.
class WillEngine {
public:
    static WillEngine& GetInstance();
    void InitMetadata(const ::WillData& data) { WillData = data; }
    const WillTraitMetadata* GetTraitMetadataById(const QString& id) const;

    std::vector<WillTrait> GetTraitsForPlayer(const SportsPlayer& player);          // in the order he got them
    bool HasPlayerTrait(const SportsPlayer& player, const QString& traitId);
    void AddTraitToPlayer(const SportsPlayer& player, const SportsTeam& team, const WillTraitMetadata& trait);
    void RemoveTraitFromPlayer(const SportsPlayer& player, const WillTraitMetadata& trait);
    void OnPlayerRetired(const SportsPlayer& player);
    void RestartGame() { mapPlayerIdAndTraits.reset(); }

private:
    using Traits = OrderedMap<QString, std::vector<WillTrait>>;
    Traits& GetMapPlayerIdAndTraits();
    void SaveWillTraits();

    ::WillData WillData;
    std::optional<Traits> mapPlayerIdAndTraits;
};
