/*
 * Shows one scout of the staff and lets him swap jobs with a colleague or be fired. Navigation
 * picks the job and loads its holder; the base screen then works through the overrides here, which
 * rely on that scout being set. Swapping and firing wait for an answer from a popup, change the
 * slots of the staff, save, and close the screen.
 */
#include "DraftScoutDetailsScreen.h"
#include "ColorUtils.h"
#include "DraftScoutRow.h"
#include "NavigationArgs.h"
#include "ScoutingEngine.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

#include <map>

namespace {

ScoutingEngine& Engine() { return ScoutingEngine::GetInstance(); }

}

void DraftScoutDetailsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // Without such arguments, the job from the last visit is kept.
    if (const auto* wanted = std::any_cast<DraftAvailableScoutsArgs>(&args)) job = DraftScouts::ScoutType(wanted->Type);
    scout = Engine().GetDraftScouts().At(job);
    // Leaves before the base class runs, because the overrides use the scout without checking for
    // null.
    if (!scout) return Finish();
    AbstractStaffScreen::OnNavigateTo(args, fromBack);
}

StaffView DraftScoutDetailsScreen::Describe() {
    const auto& metadata = Engine().ScoutingMetadata;
    StaffView view;
    view.title = scout->GetCompleteName();
    view.portrait = TeamUiUtils::GetPortrait(*scout, scout->Age, coachTeam->Color);
    view.job = DraftScoutRow::GetJob(job);
    view.age = DraftScoutRow::GetSubtitle(*scout);
    view.bio = scout->Bio;
    view.skills = DraftScoutRow::GetSkills(*scout);
    view.figureNames << GetString("draft_scouts_scouted");
    view.figures << QString::number(scout->ScoutedPlayers);
    view.color = ColorUtils::ParseColor(coachTeam->Color);
    view.background = TeamUiUtils::GetTeamBackground(coachTeam->City, coachTeam->Color);

    view.level = scout->Level;
    view.canLevelUp = scout->CanLevelUp(metadata);
    // Progress is filled in only for a scout who still has a level to reach and has not yet seen
    // enough players for it.
    if (!view.canLevelUp && !scout->HasReachedMaxLevel()) {
        // The list starts with what level 1 needs, hence level - 1. If 50 are needed and he has
        // seen 20, progress is 0.4 and 30 remain.
        const int needed = metadata.ListDraftScoutLevelUpRequiredProspects.at(scout->Level - 1);
        view.progress = double(scout->ScoutedPlayers) / needed;
        view.nextLevel = GetString("draft_scout_next_level_needed", needed - scout->ScoutedPlayers, scout->Name);
    }
    // Counts repeated titles and sorts them by number: 2, 0, 2 becomes title 0 once, then title 2
    // with a count of 2.
    std::map<int, int> counts;
    for (const int title : scout->ListTitles) ++counts[title];
    for (auto [title, count] : counts) {
        const QString text = GetStringArray("scouts_titles").value(title);
        view.titles << (count > 1 ? GetString("player_titles_repeated", text, count) : text);
    }
    canSwitch = !ListOtherJobs().empty();
    return view;
}

int DraftScoutDetailsScreen::GetCoursePrice() { return scout->GetNextTrainingLevelPrice(Engine().ScoutingMetadata); }
void DraftScoutDetailsScreen::Save() { Engine().SaveDraftScouts(); }

std::vector<DraftScouts::ScoutType> DraftScoutDetailsScreen::ListOtherJobs() const {
    std::vector<DraftScouts::ScoutType> jobs;
    // Vacant jobs are left out, since a swap needs somebody on the other side.
    for (const auto other : DraftScouts::JOBS)
        if (other != job && Engine().GetDraftScouts().At(other)) jobs.push_back(other);
    return jobs;
}

void DraftScoutDetailsScreen::OnSwitchWithClick() {
    auto& staff = Engine().GetDraftScouts();
    const auto jobs = ListOtherJobs();
    QStringList names;
    // The names keep the order of jobs, so the picked index is valid for both lists.
    for (const auto other : jobs) names << GetString("draft_scout_switch_item", staff.At(other)->Name, DraftScoutRow::GetJob(other));
    const int picked = co_await picker.Show(GetString("draft_scout_switch_with"), names, -1);
    if (picked < 0) co_return;
    // Swaps the holders, not the data of the scouts. Afterwards this job belongs to the colleague,
    // while scout still points to the one shown, so the toast names both.
    std::swap(staff.At(job), staff.At(jobs[picked]));
    Save();
    Toast(GetString("draft_scout_switch_with_success", scout->Name, staff.At(job)->Name));
    Finish();
}

void DraftScoutDetailsScreen::OnFireClick() {
    const bool isSure = co_await fireConfirm.Show(GetString("draft_scout_fire_hint", scout->Name), GetString("draft_scout_fire"));
    if (!isSure) co_return;
    // Empties the slot only. The screen's own shared pointer keeps the scout alive for the toast
    // below.
    Engine().GetDraftScouts().At(job) = nullptr;
    Save();
    Toast(GetString("draft_scout_fire_success", scout->Name, scout->OriginCity));
    Finish();
}
