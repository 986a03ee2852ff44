#include "UniversityEngine.h"
#include "Saved.h"

SAVED(UniversityMetadata, Id, Name, City, Color, PlayerTitleId)
SAVED(UniversityMetadatas, ListMetadatas)
SAVED(UniversityData, Id, CoachName, OverrideName, friendship)
SAVED(MyUniversityData, UniversityId, BudgetHiring, BudgetTraining)

namespace {
auto ById(auto& items, int id) {
    const auto found = std::ranges::find(items, id, [](auto& item) { return item.Id; });
    return found == items.end() ? nullptr : &*found;
}
}

const UniversityMetadata* UniversityMetadatas::GetMetadataById(int id) const { return ById(ListMetadatas, id); }

UniversityEngine& UniversityEngine::GetInstance() {
    static UniversityEngine engine;
    return engine;
}

UniversityData* UniversityEngine::GetUniversityById(int id) { return ById(universities, id); }

QString UniversityEngine::GetUniversityName(const UniversityMetadata& metadata, const UniversityData* university) {
    if (!university) university = GetUniversityById(metadata.Id);
    return university && !university->OverrideName.isEmpty() ? university->OverrideName : metadata.Name;
}
