/*
 * Turns a university into a row ready for display, with its texts already translated.
 */
#include "UniversityRow.h"
#include "QuindrelComponent.h"
#include "TeamUiUtils.h"
#include "UniversityEngine.h"

// Whether it is the user's is decided by address, so the engine's own object must be passed, not a
// copy.
UniversityRow::UniversityRow(const UniversityData& university, int place)
    : id(university.Id), place(place), name(UniversityEngine::GetInstance().GetUniversityName(university.Id)),
      coach(QuindrelComponent::GetString("university_coached_by", university.CoachName, GetLabelForCoachStatus(university.Friendship()))),
      friendship(university.Friendship()), isMine(&university == UniversityEngine::GetInstance().GetMyUniversity()) {
    auto& engine = UniversityEngine::GetInstance();
    // Without metadata the crest stays empty.
    if (const auto* metadata = engine.UniversityMetadatas.GetMetadataById(id)) crest = TeamUiUtils::GetCrest(*metadata);
}

QString UniversityRow::GetLabelForCoachStatus(int friendship) {
    // Friendship is the index and must lie between 0 and 5; 3 and 4 share a label.
    constexpr const char* LABELS[] = {"university_coach_status_unknown", "university_coach_status_acquaintance", "university_coach_status_work",
                                      "university_coach_status_friend",  "university_coach_status_friend",       "university_coach_status_best"};
    return QuindrelComponent::GetString(LABELS[friendship]);
}
