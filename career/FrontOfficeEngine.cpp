/*
 * Keeps the one copy of the club's coaches in memory, loaded when first asked for, and saves it
 * after each change made here. Everything reaches them through GetCoaches, so no order of calls is
 * needed. A reset makes the next call load again, and references handed out before it are no
 * longer valid.
 */
#include "FrontOfficeEngine.h"
#include "ChallengesEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "ListExtensions.h"
#include "ScoutingEngine.h"
#include "SportsTeam.h"
#include "UniversityEngine.h"

namespace {

constexpr const char* PREFS_FRONT_OFFICE = "PREFS_FRONT_OFFICE";

IDataSaver& Saver() { return *DataContainer::Instance().DataSaver; }

MinorCoach GenerateCoach(const std::vector<QString>& lastNames) {
    const auto& scouting = ScoutingEngine::GetInstance();
    const int universities = int(UniversityEngine::GetInstance().UniversityMetadatas.ListMetadatas.size());
    MinorCoach coach = MinorCoach::GenerateMinorCoach(ListExtensions::Sample(lastNames), ListExtensions::Sample(scouting.ScoutingMetadata.ListCoachBios), universities);
    // The bio drawn above is passed in again, since its final text also depends on the finished
    // coach.
    coach.Bio = scouting.GenerateCoachBio(coach, coach.Bio);
    return coach;
}

}

BaseballCoaches& FrontOfficeEngine::GetCoaches() {
    if (!coaches) coaches = Saver().Load<BaseballCoaches>(PREFS_FRONT_OFFICE, true);
    return *coaches;
}

void FrontOfficeEngine::SaveCoaches() { Saver().Save(PREFS_FRONT_OFFICE, GetCoaches(), true); }

void FrontOfficeEngine::FillList(const std::vector<QString>& lastNames) {
    const RandomExtension::Aside dice;
    auto& candidates = GetCoaches().ListAvailableCoaches;
    while (int(candidates.size()) < IDEAL_COACHES_COUNT) candidates.push_back(GenerateCoach(lastNames));
}

const std::vector<MinorCoach>& FrontOfficeEngine::GetListAvailableCoaches(const std::vector<QString>& lastNames, bool force) {
    auto& candidates = GetCoaches().ListAvailableCoaches;
    // A list that has only shrunk is left alone: after two of 12 are hired, 10 are shown until the
    // season ends. Force throws out the remaining ones too.
    if (force || candidates.empty()) {
        candidates.clear();
        FillList(lastNames);
        SaveCoaches();
    }
    return candidates;
}

bool FrontOfficeEngine::TrainCoach(SportsTeam& coachTeam, MinorCoach& coach) {
    // Read before LevelUp, so that he pays for the level he gets and not for the one after it.
    const int price = coach.GetNextTrainingLevelPrice();
    if (coach.HasReachedMaxLevel() || coachTeam.TrainingPoints < price) return false;
    coach.LevelUp();
    coachTeam.AddTrainingPoints(-price);
    ChallengesEngine::GetInstance().AddProgressToChallengesOfType(ChallengeModel::TRAIN_COACHES, 1, true);
    // Saves the office's own coaches, so the coach passed in must be one of them, not a copy.
    SaveCoaches();
    return true;
}

// An empty office has nothing to remember.
void FrontOfficeEngine::OnGameEnd(bool isWin) {
    if (!GetCoaches().HasAnyCoach()) return;
    GetCoaches().OnGameEnd(isWin);
    SaveCoaches();
}

void FrontOfficeEngine::OnSeasonEnds(const std::vector<QString>& lastNames, IPostmanEngine& postmanEngine) {
    GetCoaches().OnSeasonEnds(postmanEngine);
    // Adds only as many as are missing; the candidates already there stay.
    FillList(lastNames);
    SaveCoaches();
}

void FrontOfficeEngine::ChangeTeamInCareerMode() {
    // Both have to go: coaches left in memory would be saved again, and a record left behind would
    // be loaded again.
    coaches.reset();
    Saver().Delete(PREFS_FRONT_OFFICE, true);
}
