#include "UniversityEngine.h"
#include "Saved.h"

SAVED(UniversityMetadata, Id, Name, Color, PlayerTitleId)
SAVED(UniversityMetadatas, ListMetadatas)
SAVED(UniversityData, Id, CoachName, OverrideName, Friendship)

namespace {
template <class Item> const Item* ById(const std::vector<Item>& items, int id) {
    const auto found = std::ranges::find(items, id, &Item::Id);
    return found == items.end() ? nullptr : &*found;
}
}

const UniversityMetadata* UniversityMetadatas::GetMetadataById(int id) const { return ById(ListMetadatas, id); }

UniversityEngine& UniversityEngine::GetInstance() {
    static UniversityEngine engine;
    return engine;
}

const UniversityData* UniversityEngine::GetUniversityById(int id) const { return ById(universities, id); }

QString UniversityEngine::GetUniversityName(const UniversityMetadata& metadata, const UniversityData* university) const {
    if (!university) university = GetUniversityById(metadata.Id);
    return university && !university->OverrideName.isEmpty() ? university->OverrideName : metadata.Name;
}
