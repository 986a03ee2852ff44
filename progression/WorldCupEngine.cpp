/*
 * Holds the one cup of a game in memory and under a single key in the save. A create call makes
 * the cup, fills it with teams and stores it; the getters read it back when memory has none.
 * PlayDay moves it on a day, and DeleteWorldCup clears it and tells the season. PlayDay takes the
 * cup straight from memory, so a create call or a getter that found one has to come first.
 */
#include "WorldCupEngine.h"
#include "DataContainer.h"
#include "IDataSaver.h"
#include "LeagueServices.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "Sport.h"
#include "WorldCup.h"

namespace {
constexpr const char* PREFS_WORLD_CUP = "PREFS_WORLD_CUP";
}

WorldCupEngine& WorldCupEngine::GetInstance() {
    static WorldCupEngine engine;
    return engine;
}

bool WorldCupEngine::IsOpen(const Season& season) {
    if (GetCurrentWorldCup()) return true;
    const auto next = MakeNext(season);
    return next && (next->IsWorldCup() ? season.IsWorldCupAvailable() : season.IsAlumniCupAvailable());
}

// The nations' comes first; the universities' has the years between.
std::shared_ptr<WorldCup> WorldCupEngine::MakeNext(const Season& season) {
    // If the sport makes no alumni cup, the world cup is the answer even with its own flag off.
    // That is why IsOpen asks for the flag again, by the kind of cup it got.
    const auto alumnis = season.IsWorldCupAvailable() || !season.IsAlumniCupAvailable() ? nullptr : Sport::Current().MakeAlumniCup();
    return alumnis ? alumnis : Sport::Current().MakeWorldCup();
}

bool WorldCupEngine::IsForNations(const Season& season) {
    const auto cup = GetCurrentWorldCup() ? GetCurrentWorldCup() : MakeNext(season);
    return !cup || cup->IsWorldCup();
}

std::shared_ptr<WorldCup> WorldCupEngine::CreateWorldCup(const Season& season) { return Create(MakeNext(season), season); }
std::shared_ptr<WorldCup> WorldCupEngine::CreateStudentsCup(const Season& season) { return Create(Sport::Current().MakeStudentsCup(), season); }

std::shared_ptr<WorldCup> WorldCupEngine::Create(const std::shared_ptr<WorldCup>& cup, const Season& season) {
    currentWorldcup = cup;
    currentWorldcup->GenerateTeams(season, ScoutingEngine::GetInstance().ScoutingMetadata);
    SaveWorldCup();
    return currentWorldcup;
}

std::shared_ptr<WorldCup> WorldCupEngine::FindCurrent(bool isOfStudents) {
    if (!currentWorldcup) {
        const auto stored = DataContainer::Instance().DataSaver->Load<std::shared_ptr<WorldCup>>(PREFS_WORLD_CUP, true);
        // A stored cup that isn't whole stays out of memory, so the next question loads again.
        if (stored && stored->IsWhole()) currentWorldcup = stored;
    }
    // A cup of the other kind stays in memory and is only kept from this caller.
    return currentWorldcup && currentWorldcup->IsStudentsCup() == isOfStudents ? currentWorldcup : nullptr;
}

void WorldCupEngine::PlayDay(Season& season) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    currentWorldcup->GenerateCurrentDayGames();
    currentWorldcup->StartNextStep(season, LeagueServices::Current());
    SaveWorldCup();
    if (currentWorldcup->CurrentStep == WorldCup::FINISHED) container.SaveSeason(false);
}

void WorldCupEngine::SaveWorldCup() { DataContainer::Instance().DataSaver->Save(PREFS_WORLD_CUP, currentWorldcup, true); }

void WorldCupEngine::DeleteWorldCup(Season& season) {
    auto& container = DataContainer::Instance();
    const IDataSaver::Together together(*container.DataSaver);
    // Both are asked before the cup is cleared: afterwards IsForNations would speak of the next
    // cup, not of this one.
    const bool wasOfStudents = GetCurrentStudentsCup() != nullptr, wasForNations = IsForNations(season);
    currentWorldcup = nullptr;
    container.DataSaver->Delete(PREFS_WORLD_CUP, true);
    if (wasOfStudents) return;
    if (wasForNations) season.OnWorldCupPlayed();
    else season.OnAlumniCupPlayed();
    container.SaveSeason(false);
}
