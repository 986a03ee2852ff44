#include "WillEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "Saved.h"
#include "SportsTeam.h"
#include "StringExtensions.h"

SAVED(WillTraitMetadata, Id, Name, RewardLabel, NeedsOtherPlayer, Condition, Description, IsHidden)
SAVED(WillData, listWillTraitMetadatas)
SAVED(WillTrait, MetadataId, Label, IsHidden)

namespace {

constexpr const char* PREFS_WILL = "PREFS_WILL";

}

WillEngine& WillEngine::GetInstance() {
    static WillEngine engine;
    return engine;
}

const WillTraitMetadata* WillEngine::GetTraitMetadataById(const QString& id) const {
    const auto& kinds = WillData.listWillTraitMetadatas;
    const auto kind = std::ranges::find(kinds, id, &WillTraitMetadata::Id);
    return kind == kinds.end() ? nullptr : &*kind;
}

WillEngine::Traits& WillEngine::GetMapPlayerIdAndTraits() {
    if (!mapPlayerIdAndTraits) mapPlayerIdAndTraits = DataContainer::Instance().DataSaver->Load<Traits>(PREFS_WILL, true);
    return *mapPlayerIdAndTraits;
}

void WillEngine::SaveWillTraits() { DataContainer::Instance().DataSaver->Save(PREFS_WILL, GetMapPlayerIdAndTraits(), true); }

std::vector<WillTrait> WillEngine::GetTraitsForPlayer(const SportsPlayer& player) {
    const auto traits = GetMapPlayerIdAndTraits().find(player.Id);
    return traits == mapPlayerIdAndTraits->end() ? std::vector<WillTrait>() : traits->second;
}

bool WillEngine::HasPlayerTrait(const SportsPlayer& player, const QString& traitId) {
    return std::ranges::count(GetTraitsForPlayer(player), traitId, &WillTrait::MetadataId) > 0;
}

// Traits that name a team-mate are for sports whose clubs have a first line-up or two kinds of players: nobody gets them here.
void WillEngine::AddTraitToPlayer(const SportsPlayer& player, const SportsTeam& team, const WillTraitMetadata& trait) {
    const bool namesTeammate = trait.Condition != WillTraitMetadata::NONE && trait.Condition != WillTraitMetadata::COACH;
    if (namesTeammate || HasPlayerTrait(player, trait.Id)) return;
    const bool namesCoach = trait.Condition == WillTraitMetadata::COACH;
    const QString label = namesCoach ? StringExtensions::Format(trait.Name, team.CoachName) : trait.Name;
    GetMapPlayerIdAndTraits()[player.Id].push_back({trait.Id, label});
    SaveWillTraits();
}

void WillEngine::RemoveTraitFromPlayer(const SportsPlayer& player, const WillTraitMetadata& trait) {
    if (!HasPlayerTrait(player, trait.Id)) return;
    std::erase_if(GetMapPlayerIdAndTraits()[player.Id], [&](auto& one) { return one.MetadataId == trait.Id; });
    SaveWillTraits();
}

void WillEngine::OnPlayerRetired(const SportsPlayer& player) {
    if (GetMapPlayerIdAndTraits().erase(player.Id) > 0) SaveWillTraits();
}
