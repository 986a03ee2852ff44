#pragma once
#include "NpcPersonnality.h"
#include "OrderedMap.h"

class MinorTeam;

// How a player answers; what it fits.
struct NpcMessage {
    QString Subject, Message;
    bool IsExposingMemory = false;
    std::vector<NpcPersonnality::Temperament> ListTemperamentConditions;
    NpcMemory::MemoryType MemoryType = NpcMemory::Win;
};

// How often what happens, in percent, and the words for it.
struct VoskMetadata {
    int MemoryWinProbability = 0, MemoryContractFailureProbability = 0, RelationshipUpdateProbability = 0, ProbabilityToCreateNewRelationships = 0,
        ProbabilityToBalanceHumors = 0, ProbabilityToSendMemoryMessage = 0, MaxFriends = 0, ProbabilityToPostAboutTeammatesRelationship = 0;
    std::vector<QString> ListTeammatesLoveMessages, ListTeammatesHateMessages;
    std::vector<NpcMessage> ListMemoryReplies;
};

// The lives of the players of the user's club: what happens to them moves them, and who moves them.
class VoskEngine {
public:
    ::VoskMetadata VoskMetadata;

    static VoskEngine& GetInstance();
    void OnGamePlayed(const SeasonConfig& config, const SportsTeam& coachTeam, const SportsTeam& secondTeam, int coachTeamScore, int aiTeamScore, int humiliationThreshold);
    void OnSeasonEnded(const SportsTeam& coachTeam, bool hasWonCup);
    void OnAwardWon(const SportsTeam& coachTeam, const SportsPlayer& awardedPlayer);
    void OnPlayerScoring(const SportsPlayer& player) { ApplyDeedToPlayer({NpcDeed::Scoring}, player); }
    void OnPlayerHumiliatedByTeam(const SportsPlayer& player, const SportsTeam& secondTeam);
    void OnContractSuccess(const SportsPlayer& player);
    void OnContractFailure(const SportsPlayer& player);
    void OnNewSeasonStarted(const SportsTeam& coachTeam, const MinorTeam* minorTeam);       // who has left is forgotten

    NpcPersonnality* GetNpcPersonnality(const QString& playerId, bool shouldCreate);
    const NpcMessage* GetMemoryReplyMessage(const NpcMemory& memory) const;                 // with tokens; none: nothing to say
    void ForgetAll();
    void RestartGame();

private:
    void ApplyDeedToPlayer(const NpcDeed& deed, const SportsPlayer& player);
    void ApplyDeedToTeam(const SportsTeam& coachTeam, const NpcDeed& deed);
    OrderedMap<QString, NpcPersonnality>& GetPersonnalities();
    void SaveVosk();

    OrderedMap<QString, NpcPersonnality> mapPlayerIdAndPersonnality;
    bool isLoaded = false;
};
