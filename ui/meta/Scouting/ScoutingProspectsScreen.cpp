/*
 * Lists the scouts' finds and lets the user take one of them on the international pick day. A
 * click doesn't settle the pick at once: it moves the state from Choosing to Undoable and starts a
 * delay, after which PickUnlessUndone hands the choice to the engine and the state becomes
 * Arrived. Undoing, or leaving the screen, goes back to Choosing and makes the waiting coroutine
 * give up. The counter lastPick ties the two together.
 */
#include "ScoutingProspectsScreen.h"
#include "DataContainer.h"
#include "Delay.h"
#include "FxManager.h"
#include "ScoutingEngine.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

#include <ranges>

void ScoutingProspectsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Coming back keeps the rows and the state as they were.
    if (fromBack) return;
    club = TeamUiUtils::GetClub(*coachTeam);
    auto& engine = ScoutingEngine::GetInstance();
    std::vector<ProspectRow> rows;
    // Backwards, so that the last report in the engine's list stands first.
    for (auto& report : engine.GetListScoutingReports() | std::views::reverse) {
        const auto prospect = engine.GetProspectById(report.PlayerId);
        const auto scout = std::ranges::find(engine.GetListScouts(), report.ScoutId, &Scout::Id);
        // A report whose prospect is gone gets no row, while a missing scout merely leaves his
        // name empty.
        if (prospect) rows.emplace_back(*prospect, scout == engine.GetListScouts().end() ? "" : scout->Name, report, coachTeam->Color);
    }
    prospects.Set(std::move(rows));
    emit Changed();
}

void ScoutingProspectsScreen::OnProspectClick(const QString& playerId) {
    if (state != Choosing || !season->IsInternationalPickDay()) return;
    for (int i = 0; i < prospects.rowCount(); ++i)
        if (prospects[i].id == playerId) picked = prospects[i];
    undoText = GetString("international_prospect_undo", picked.name);
    state = Undoable;
    emit Changed();
    PickUnlessUndone(++lastPick);
}

void ScoutingProspectsScreen::OnUndoClick() {
    if (state != Undoable) return;
    state = Choosing;
    // The delay can't be stopped, so its number is made stale instead.
    ++lastPick;
    emit Changed();
}

// Who leaves too early has picked nobody.
void ScoutingProspectsScreen::OnNavigateFrom() { OnUndoClick(); }

Background ScoutingProspectsScreen::PickUnlessUndone(int mine) {
    co_await Delay(UNDO_DURATION);
    // Each pick and each undo raises lastPick. The first pick waits with 1, an undo makes it 2 and
    // a second pick waits with 3, so the first one wakes up, finds 1 != 3 and stops. The season
    // and the day are tested again because both may have changed during the wait.
    if (mine != lastPick || DataContainer::Instance().GetSeason() != season || !season->IsInternationalPickDay()) co_return;
    ScoutingEngine::GetInstance().FinishPickDay(*season, *coachTeam, picked.id, DataContainer::Instance().GetPostmanEngine());
    state = Arrived;
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    emit Changed();
}
