/*
 * Lists the staff by job and opens the right page for a tapped row.
 */
#include "DraftScoutsScreen.h"
#include "DraftScouts.h"
#include "NavigationArgs.h"
#include "ScoutingEngine.h"
#include "SportsTeam.h"

void DraftScoutsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    std::vector<DraftScoutRow> rows;
    for (const auto job : DraftScouts::JOBS) {
        // A vacant job gets a row too. OnScoutClick uses the job number as the row index, so JOBS
        // must list the jobs in the order of their numbers.
        const auto& scout = ScoutingEngine::GetInstance().GetDraftScouts().At(job);
        rows.push_back(scout ? DraftScoutRow(*scout, *coachTeam, DraftScoutRow::GetJob(job)) : DraftScoutRow(DraftScoutRow::GetJob(job)));
    }
    scouts.Set(std::move(rows));
    trainingPoints = coachTeam->TrainingPoints;
    emit Changed();
}

void DraftScoutsScreen::OnScoutClick(int job) {
    // Both pages read the job from the same arguments.
    NavigateToScreen(scouts[job].id.isEmpty() ? "Scouting/DraftAvailableScouts" : "Scouting/DraftScoutDetails", DraftAvailableScoutsArgs{job});
}
