/*
 * Fills the staff page with one scout: his continent, his figures and how near he is to the next
 * level. The scout is remembered by his index and looked up in the engine's list for each use.
 * Describe reads him, while LevelUp changes that same entry and Save stores the list, so a course
 * lasts only once both have run.
 */
#include "ScoutingScoutScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "ScoutingEngine.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

namespace {

// What one missing pick weighs in the progress, counted in reports.
constexpr int REPORTS_WORTH_A_PICK = 3;

ScoutingEngine& Engine() { return ScoutingEngine::GetInstance(); }

}

void ScoutingScoutScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // Set before the base class takes over, so that whatever it asks for concerns the right scout.
    // Args of another type give a null pointer, and the index stays as it was.
    if (const auto* wanted = std::any_cast<ScoutArgs>(&args)) scoutIndex = wanted->ScoutIndex;
    AbstractStaffScreen::OnNavigateTo(args, fromBack);
}

Scout& ScoutingScoutScreen::GetScout() const { return Engine().GetListScouts().at(scoutIndex); }

StaffView ScoutingScoutScreen::Describe() {
    const Scout& scout = GetScout();
    const auto& metadata = Engine().ScoutingMetadata;
    const Continent& continent = metadata.ListContinents.at(scout.CurrentContinentId);
    StaffView view;
    view.title = GetString("international_title_scout_name", scout.Name, scout.Nickname);
    view.portrait = TeamUiUtils::GetPortrait(scout, scout.Age, coachTeam->Color);
    view.job = GetString("international_scout_job", continent.Name);
    view.age = GetString("minor_team_coach_subtitle", scout.Age);
    view.bio = scout.Bio;
    view.figureNames << GetString("international_scout_stats_scouted") << GetString("international_scout_stats_picked");
    view.figures << QString::number(scout.ScoutedPlayers) << QString::number(scout.DraftedPlayers);
    view.color = ColorUtils::ParseColor(coachTeam->Color);
    view.background = TeamUiUtils::GetTeamBackground(continent.Image, coachTeam->Color);

    view.level = scout.Level;
    view.canLevelUp = scout.CanLevelUp(metadata);
    if (scout.HasReachedMaxLevel()) UnlockAchievement(Achievement::WORLD_SCOUT, true);
    else if (!view.canLevelUp) {
        // The lists start with what level 1 needs, hence the - 1. They are read only below the top
        // level. Each shortfall stops at 0, so extra reports can't make up for missing picks.
        const int reports = metadata.ListScoutLevelUpRequiredProspects.at(scout.Level - 1), picks = metadata.ListScoutLevelUpRequiredPicks.at(scout.Level - 1);
        const int missingReports = std::max(0, reports - scout.ScoutedPlayers), missingPicks = std::max(0, picks - scout.DraftedPlayers);
        // With 10 reports and 2 picks required, 7 reports and 1 pick leave 3 and 1 missing: 1 - (3
        // + 3 * 1) / (10 + 3 * 2) = 0.625. The cast to double keeps the division from being cut to
        // a whole number.
        view.progress = 1 - double(missingReports + REPORTS_WORTH_A_PICK * missingPicks) / (reports + REPORTS_WORTH_A_PICK * picks);
        // Reports are asked for first, and picks are mentioned once no report is missing.
        view.nextLevel = missingReports > 0 ? GetString("international_scout_next_level_needed", missingReports, scout.Name)
                                            : GetString("international_scout_pick_needed", scout.Name);
    }
    return view;
}

// The last part points to the nickname inside the engine's list, so it must not outlive that
// entry.
ScoutingScoutScreen::Story ScoutingScoutScreen::GetStory() { return {GetScout().Name, GetScout().Bio, &GetScout().Nickname}; }
int ScoutingScoutScreen::GetCoursePrice() { return GetScout().GetNextTrainingLevelPrice(Engine().ScoutingMetadata); }
void ScoutingScoutScreen::LevelUp() { GetScout().LevelUp(); }
void ScoutingScoutScreen::Save() { Engine().SaveListScouts(); }
