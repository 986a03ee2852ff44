/*
 * Keeps a personality for each player id and turns the events of the game into deeds that change
 * it. An event builds an NpcDeed and hands it to ApplyDeedToPlayer, which finds or creates the
 * entry and passes on the odds from VoskMetadata. The map is read from the data saver at the first
 * access through GetPersonnalities, and is written back by SaveVosk. OnPlayerScoring and
 * OnPlayerHumiliatedByTeam change it in memory alone and leave the writing to a later event.
 */
#include "VoskEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "Saved.h"
#include "SportsTeam.h"

SAVED(NpcMessage, Subject, Message, IsExposingMemory, ListTemperamentConditions, MemoryType)
SAVED(VoskMetadata, MemoryWinProbability, MemoryContractFailureProbability, RelationshipUpdateProbability, ProbabilityToCreateNewRelationships,
      ProbabilityToBalanceHumors, ProbabilityToSendMemoryMessage, MaxFriends, ProbabilityToPostAboutTeammatesRelationship, ListTeammatesLoveMessages,
      ListTeammatesHateMessages, ListMemoryReplies)

namespace {

constexpr const char* PREFS_VOSK_PER = "PREFS_VOSK_PER";

}

VoskEngine& VoskEngine::GetInstance() {
    static VoskEngine engine;
    return engine;
}

OrderedMap<QString, NpcPersonnality>& VoskEngine::GetPersonnalities() {
    // Read once, then served from memory until RestartGame resets isLoaded.
    if (!isLoaded) mapPlayerIdAndPersonnality = DataContainer::Instance().DataSaver->Load<OrderedMap<QString, NpcPersonnality>>(PREFS_VOSK_PER, true);
    isLoaded = true;
    return mapPlayerIdAndPersonnality;
}

// Going through GetPersonnalities loads first when nothing has been read yet; saving the bare
// member then would replace the stored personalities with an empty map.
void VoskEngine::SaveVosk() { DataContainer::Instance().DataSaver->Save(PREFS_VOSK_PER, GetPersonnalities(), true); }

void VoskEngine::ForgetAll() {
    // This check also loads the map, so isLoaded is set before the clearing and the old entries
    // aren't read back by SaveVosk.
    if (GetPersonnalities().empty()) return;
    mapPlayerIdAndPersonnality.clear();
    SaveVosk();
}

// Drops the memory without writing: the next access reads the stored map again. ForgetAll, in
// contrast, empties the stored one too.
void VoskEngine::RestartGame() {
    mapPlayerIdAndPersonnality.clear();
    isLoaded = false;
}

// The pointer leads into the map itself, so it must not be kept across ForgetAll, RestartGame or
// OnNewSeasonStarted. It is null just when the player is unknown and shouldCreate is false.
NpcPersonnality* VoskEngine::GetNpcPersonnality(const QString& playerId, bool shouldCreate) {
    auto& personnalities = GetPersonnalities();
    if (auto known = personnalities.find(playerId); known != personnalities.end()) return &known.value();
    return shouldCreate ? &personnalities[playerId] : nullptr;
}

void VoskEngine::ApplyDeedToPlayer(const NpcDeed& deed, const SportsPlayer& player) { GetNpcPersonnality(player.Id, true)->ApplyDeed(deed, VoskMetadata, player.Id); }

void VoskEngine::ApplyDeedToTeam(const SportsTeam& coachTeam, const NpcDeed& deed) {
    for (auto& player : coachTeam.GetListAllPlayers()) ApplyDeedToPlayer(deed, *player);
}

void VoskEngine::OnGamePlayed(const SeasonConfig& config, const SportsTeam& coachTeam, const SportsTeam& secondTeam, int coachTeamScore, int aiTeamScore,
                              int humiliationThreshold) {
    // A tie leaves no deed, updates no relationship and saves nothing.
    if (coachTeamScore == aiTeamScore) return;
    // Losing by exactly the threshold is already a humiliation: with 3, a 1:3 is a Loss and a 0:3
    // a Humiliation.
    const auto type = coachTeamScore > aiTeamScore ? NpcDeed::Win : aiTeamScore - coachTeamScore < humiliationThreshold ? NpcDeed::Loss : NpcDeed::Humiliation;
    // The whole team gets the deed before the loop below updates the first player.
    ApplyDeedToTeam(coachTeam, {type, secondTeam.Id});
    auto& feed = DataContainer::Instance().GetPersonaEngine();
    for (auto& player : coachTeam.GetListAllPlayers()) {
        NpcPersonnality& personnality = *GetNpcPersonnality(player->Id, true);
        personnality.UpdateMemories();
        personnality.MayBecomeFriendWithTeammate(*player, coachTeam, VoskMetadata);
        personnality.UpdateRelationships(*player, config, VoskMetadata, feed);
    }
    SaveVosk();
}

void VoskEngine::OnSeasonEnded(const SportsTeam& coachTeam, bool hasWonCup) {
    // Cleared before the cup is applied, so that this doesn't wipe the new deed. Who has no
    // personality needs none created for it.
    for (auto& player : coachTeam.GetListAllPlayers())
        if (auto* personnality = GetNpcPersonnality(player->Id, false)) personnality->ClearMemories();
    if (hasWonCup) ApplyDeedToTeam(coachTeam, {NpcDeed::CupWon});
    SaveVosk();
}

// Now and then somebody else had hoped for it.
void VoskEngine::OnAwardWon(const SportsTeam& coachTeam, const SportsPlayer& awardedPlayer) {
    constexpr int ENVY = 9;
    ApplyDeedToPlayer({NpcDeed::Awards}, awardedPlayer);
    auto others = coachTeam.GetListAllPlayers();
    // The list is a copy, so the team keeps the awarded player.
    std::erase_if(others, [&](auto& player) { return player->Id == awardedPlayer.Id; });
    // A roll of 9 still passes, a 10 doesn't. Sample is called just when somebody else is left to
    // draw.
    if (RandomExtension::RollD100() <= ENVY && !others.empty()) ApplyDeedToPlayer({NpcDeed::AwardsToSomeoneElse}, *ListExtensions::Sample(others));
    SaveVosk();
}

void VoskEngine::OnPlayerHumiliatedByTeam(const SportsPlayer& player, const SportsTeam& secondTeam) {
    ApplyDeedToPlayer({NpcDeed::Humiliation, secondTeam.Id}, player);
}

void VoskEngine::OnContractSuccess(const SportsPlayer& player) {
    ApplyDeedToPlayer({NpcDeed::ContractSuccess}, player);
    GetNpcPersonnality(player.Id, true)->OnContractSuccess();
    SaveVosk();
}

void VoskEngine::OnContractFailure(const SportsPlayer& player) {
    ApplyDeedToPlayer({NpcDeed::ContractFailure}, player);
    SaveVosk();
}

void VoskEngine::OnNewSeasonStarted(const SportsTeam& coachTeam, const MinorTeam* minorTeam) {
    if (GetPersonnalities().empty()) return;
    auto staying = coachTeam.GetListAllPlayers();
    // Players of the minor team keep their personalities, but the new season below is told to the
    // coach's team alone.
    if (minorTeam) std::ranges::copy(minorTeam->GetListPlayers(), std::back_inserter(staying));
    OrderedMap<QString, NpcPersonnality> kept;
    for (auto& player : staying)
        if (auto* personnality = GetNpcPersonnality(player->Id, false)) kept[player->Id] = std::move(*personnality);
    // Who wasn't moved into the new map is gone with the old one. The loop below looks everybody
    // up again, since the old entries are emptied by the move.
    mapPlayerIdAndPersonnality = std::move(kept);
    for (auto& player : coachTeam.GetListAllPlayers())
        if (auto* personnality = GetNpcPersonnality(player->Id, false)) personnality->OnNewSeasonStarted();
    SaveVosk();
}

const NpcMessage* VoskEngine::GetMemoryReplyMessage(const NpcMemory& memory) const {
    std::vector<const NpcMessage*> replies;
    std::vector<QString> texts;
    // Both lists grow in step, so that the index chosen among the texts also fits the replies. The
    // result points into VoskMetadata and holds while its list is unchanged.
    for (auto& reply : VoskMetadata.ListMemoryReplies)
        if (reply.IsExposingMemory && reply.MemoryType == memory.Type) replies.push_back(&reply), texts.push_back(reply.Message);
    return replies.empty() ? nullptr : replies[BaseProceduralTextEngine::ChooseUntold(texts)];
}
