#pragma once
#include "Npc.h"

#include <memory>
#include <optional>

class IPersonaEngine;
class SportsPlayer;
class SportsTeam;
struct SeasonConfig;
struct VoskMetadata;

// What somebody still thinks of, for some days.
struct NpcMemory {
    enum MemoryType : int { Win, Loss, Humiliation, ContractFailure, ContractSuccess, Awards, CupWon, Divorce, Breakup, Dating, Wedding };

    QString Id;
    MemoryType Type = Win;
    int Duration = 0, DecayRate = 1;
    QString OtherEntityTeamId, OtherEntityPlayerId;
    QString OtherEntityNpcName;
    int OtherEntityNpcGender = Npc::GENDER_FEMALE;

    NpcMemory() = default;
    NpcMemory(MemoryType type, int duration, int decayRate);
    bool IsAboutTheGame() const { return Type < Divorce; }
};

// What happens to a player, or what he does.
struct NpcDeed {
    enum DeedType : int { Win, Loss, Scoring, ScoringAgainst, Humiliation, ContractSuccess, ContractFailure, Awards, AwardsToSomeoneElse, CupWon, BreakUp, Divorce,
                          Wedding, Dating, Congratulate, Criticize };

    DeedType Type = Win;
    QString DeedSourceTeamId;               // of a match
    const Npc* DeedNpcSource = nullptr;     // of a relationship
};

class NpcPersonnality;

// Somebody he knows. Friends grow close or drift apart.
struct NpcRelationship {
    enum RelationshipType : int { Friend, Dating, Married, Divorced, Hate, Teammates };

    QString Id;
    RelationshipType Type = Friend;
    std::shared_ptr<Npc> RelationshipNpc;
    int DurationYears = 0, HealthPoints = 50;

    NpcRelationship() = default;
    NpcRelationship(RelationshipType type, const std::shared_ptr<Npc>& npc);
    bool IsDead() const { return HealthPoints <= 0; }
    bool IsLoveInterest() const { return Type == Dating || Type == Married; }
    std::optional<NpcDeed::DeedType> OnDayPassed(const NpcPersonnality& personnality, const VoskMetadata& metadata);        // what has become of it
};

// The inner life of a player: traits that stay, moods that come and go, what he remembers, and whom he has.
class NpcPersonnality {
public:
    enum Temperament : int { Exuberant, Bored, Dependent, Disdainful, Relaxed, Anxious, Docile, Hostile, Neutral };

    INpc::PersonalityArchetype PersonalityArchetype;
    std::vector<NpcMemory> ListMemories;                        // the oldest first
    std::vector<NpcRelationship> ListRelationships;
    int Openness, Conscience, Extraversion, Friendly, Sensitivity;      // -100 to 100
    int Pleasure = 0, Arousal = 0, Dominance = 0;                       // the mood, too

    NpcPersonnality();
    Temperament GetCurrentTemperament() const;
    void ApplyDeed(const NpcDeed& deed, const VoskMetadata& metadata, const QString& playerId);

    void UpdateMemories();                                      // a day later
    void ClearMemories() { ListMemories.clear(); }
    void OnContractSuccess();
    const NpcMemory* GetBestMemory() const;                     // the strongest, if there is one

    void UpdateRelationships(const SportsPlayer& player, const SeasonConfig& config, const VoskMetadata& metadata, IPersonaEngine& personaEngine);
    void MayBecomeFriendWithTeammate(const SportsPlayer& player, const SportsTeam& team, const VoskMetadata& metadata);
    const NpcRelationship* GetLoveRelationship() const;
    bool IsInLove() const { return GetLoveRelationship() != nullptr; }
    void BalancePadIfPossible();
    void OnNewSeasonStarted();

private:
    void AddMemory(NpcMemory::MemoryType type, int duration, int decayRate, const NpcDeed& deed);
    void MakeFriend(const SeasonConfig& config);
    void ManageTeammateRelationship(const SportsPlayer& player, const VoskMetadata& metadata, IPersonaEngine& personaEngine) const;
};
