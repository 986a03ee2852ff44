/*
 * Keeps the traits of each player under his id. The map is loaded when first asked for, by
 * GetMapPlayerIdAndTraits, and each change made here writes the whole map back. A stored trait
 * holds the id of its kind and a finished label, while the kinds themselves stay in WillData.
 */
#include "WillEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "Saved.h"
#include "Sport.h"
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
    // Must come first, as it loads the map that the next line reads directly. It uses find, since
    // the index operator would leave an empty entry for a player without traits.
    const auto traits = GetMapPlayerIdAndTraits().find(player.Id);
    return traits == mapPlayerIdAndTraits->end() ? std::vector<WillTrait>() : traits->second;
}

bool WillEngine::HasPlayerTrait(const SportsPlayer& player, const QString& traitId) {
    return std::ranges::count(GetTraitsForPlayer(player), traitId, &WillTrait::MetadataId) > 0;
}

// Some name the coach or a team-mate, and say so for good. Where there is nobody to name, he doesn't get it.
void WillEngine::AddTraitToPlayer(const SportsPlayer& player, const SportsTeam& team, const WillTraitMetadata& trait) {
    // A player has each kind once, so a second call doesn't draw another name.
    if (HasPlayerTrait(player, trait.Id)) return;
    QString label = trait.Name;
    if (trait.Condition == WillTraitMetadata::COACH) label = StringExtensions::Format(trait.Name, team.CoachName);
    else if (trait.Condition != WillTraitMetadata::NONE) {
        auto others = Sport::Current().GetCloseTeammates(team);
        // He must not name himself.
        std::erase_if(others, [&](auto& other) { return other->Id == player.Id; });
        const auto friendOfHis = ListExtensions::Sample(others);
        if (!friendOfHis) return;
        label = StringExtensions::Format(trait.Name, friendOfHis->Name);
    }
    GetMapPlayerIdAndTraits()[player.Id].push_back({trait.Id, label});
    SaveWillTraits();
}

void WillEngine::RemoveTraitFromPlayer(const SportsPlayer& player, const WillTraitMetadata& trait) {
    // Checked first, so that a player without the trait gets no empty entry and nothing is saved
    // for him.
    if (!HasPlayerTrait(player, trait.Id)) return;
    std::erase_if(GetMapPlayerIdAndTraits()[player.Id], [&](auto& one) { return one.MetadataId == trait.Id; });
    SaveWillTraits();
}

void WillEngine::OnPlayerRetired(const SportsPlayer& player) {
    // The erase returns how many entries went, so nothing is saved for a player who had none.
    if (GetMapPlayerIdAndTraits().erase(player.Id) > 0) SaveWillTraits();
}
