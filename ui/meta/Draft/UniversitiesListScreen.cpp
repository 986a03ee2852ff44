/*
 * Splits the engine's ranked universities into two leagues on each visit and opens the one
 * clicked.
 */
#include "UniversitiesListScreen.h"
#include "NavigationArgs.h"
#include "UniversityEngine.h"

void UniversitiesListScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    std::vector<UniversityRow> first, second;
    for (auto* university : UniversityEngine::GetInstance().GetRankedListUniversities()) {
        auto& league = university->IsInFirstLeague ? first : second;
        // The ranking order is kept, so the place is the league's size before adding, plus one:
        // after two universities comes place 3.
        league.emplace_back(*university, int(league.size()) + 1);
    }
    firstLeague.Set(std::move(first));
    secondLeague.Set(std::move(second));
    emit Changed();
}

void UniversitiesListScreen::OnUniversityClick(int id) { NavigateToScreen("Clubhouse/University", UniversityArgs{id}); }
