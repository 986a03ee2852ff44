/*
 * Shows the scouts as cards and passes the user's wishes to the scouting engine. UpdateUi rebuilds
 * the cards and flags from the engine, and runs again after each change made here. A click on a
 * card either opens the scout's own page or, if he waits for a decision, asks for one in the
 * dialog and hands the answer over.
 */
#include "ScoutingScreen.h"
#include "DataContainer.h"
#include "NavigationArgs.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SportsTeam.h"

namespace {

constexpr int MIN_LEVEL_TO_SCOUT_ALL_STARS = 3;

ScoutingEngine& Engine() { return ScoutingEngine::GetInstance(); }

}

void ScoutingScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    UpdateUi();
}

void ScoutingScreen::UpdateUi() {
    const auto& all = Engine().GetListScouts();
    std::vector<ScoutingRow> rows;
    for (auto& scout : all) rows.emplace_back(Engine().ScoutingMetadata.ListContinents.at(scout.CurrentContinentId), scout, coachTeam->Color);
    scouts.Set(std::move(rows));
    // The first scout speaks for all of them here. This and the search for the best level need a
    // list that isn't empty.
    minLevel = all.front().MinPlayerSkillLevel;
    // One good scout is enough: levels 1, 2 and 2 keep it locked, 1, 2 and 3 open it.
    isMaxLevelLocked = std::ranges::max(all, {}, &Scout::Level).Level < MIN_LEVEL_TO_SCOUT_ALL_STARS;
    emit Changed();
}

void ScoutingScreen::OnSelectMinSkillLevel(int level) {
    if (level == Scout::HIGH && isMaxLevelLocked) return ToastWithTranslation("international_hint_selection_level_level_needed");
    Engine().SetMinSkillLevel(Scout::MinPlayerLevel(level));
    UpdateUi();
}

void ScoutingScreen::OnScoutCardClick(int index) {
    const Scout& asking = Engine().GetListScouts().at(index);
    if (!asking.IsWaitingADecision) {
        NavigateToScreen("Scouting/ScoutingScout", ScoutArgs{index});
        co_return;
    }
    // Stands if the prospect can't be found any more: then nobody is asked and the scout gets this
    // answer.
    int accuracy = ScoutingReport::LOW;
    if (const auto prospect = Engine().GetProspectById(asking.ScoutedPlayerId))
        accuracy = co_await takeDecisionDialog.ShowProspect(asking, *prospect, ScoutingEngine::GetDaysLeft(*season), coachTeam->Color);
    if (accuracy < 0) co_return;
    // The scout is looked up again, since the reference from before the question may not have
    // outlasted the wait.
    Engine().SetScoutingDecision(*coachTeam, Engine().GetListScouts().at(index), ScoutingEngine::Accuracy(accuracy),
                                 DataContainer::Instance().GetPostmanEngine());
    UpdateUi();
}
