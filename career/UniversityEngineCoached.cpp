#include "UniversityEngine.h"
#include "DataContainer.h"

// The university that the user runs.

bool UniversityEngine::IsMyUniversityEnabled() const { return DataContainer::Instance().Type == GameType::Baseball; }
MyUniversityData* UniversityEngine::GetMyUniversityData() { return myUniversity ? &*myUniversity : nullptr; }
void UniversityEngine::SaveMyUniversityData() {}
bool UniversityEngine::IsManagingUniversity() { return false; }
bool UniversityEngine::CanTakeOwnership(const UniversityData&, const SportsTeam&) { return false; }
void UniversityEngine::CoachTakesOwnership(const SportsTeam&, int, IPersonaEngine&) {}
void UniversityEngine::LeaveMyUniversity() {}
void UniversityEngine::FinishSeasonForMyUniversity(bool) {}
int UniversityEngine::OnMyUniversityBudgetSet(SportsTeam&, IPostmanEngine&, bool) { return 0; }
void UniversityEngine::JoinMyUniversityInCollegeMode(const SportsTeam&, IPersonaEngine&) {}
void UniversityEngine::OnCollegeSeasonFinished(const SportsTeam&, int, bool, bool) {}
void UniversityEngine::OnCollegeModeDraftPlayed(int) {}
