/*
 * Fills the shared staff screen with the youth team's current coach. Each method fetches him anew
 * from the stored team, so what Describe shows after LevelUp is the changed coach.
 */
#include "MinorTeamCoachDetailsScreen.h"
#include "ColorUtils.h"
#include "CoachRow.h"
#include "DataContainer.h"
#include "MinorTeam.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "TeamUiUtils.h"

#include <map>

namespace {

// A reference to the team's own coach, not a copy, which is why LevelUp reaches the data that Save
// then stores. There must be a youth team.
MinorCoach& CurrentCoach() { return DataContainer::Instance().GetMinorTeam()->GetCurrentCoach(); }

}

StaffView MinorTeamCoachDetailsScreen::Describe() {
    const MinorTeam& team = *DataContainer::Instance().GetMinorTeam();
    const MinorCoach& coach = CurrentCoach();
    const CoachRow row(coach, team.Color);
    StaffView view;
    view.title = coach.Name;
    view.portrait = row.portrait;
    view.job = GetString("awards_subtitle", StringExtensions::LcFirst(team.GetTeamCompleteName(*coachTeam)));
    view.age = row.age, view.bio = row.bio, view.skills = row.skills;
    view.figureNames << GetString("minor_team_coach_record");
    view.figures << QString("%1–%2").arg(coach.Wins).arg(coach.Loses);
    view.color = ColorUtils::ParseColor(team.Color);
    view.background = TeamUiUtils::GetTeamBackground(coachTeam->City, team.Color);

    view.level = coach.Level;
    view.canLevelUp = coach.CanLevelUp();
    // Progress is for a coach still short of wins: neither one ready to level up nor one at the
    // top gets a bar.
    if (!view.canLevelUp && !coach.HasReachedMaxLevel()) {
        const int needed = MinorCoach::GetRequiredWinsForLevel(coach.Level + 1);
        // Made a double first, or whole-number division would give 0. With 12 wins of 20 needed
        // the bar stands at 0.6 and the text says 8 are missing.
        view.progress = double(coach.Wins) / needed;
        view.nextLevel = GetString("minor_team_coach_next_level_needed", needed - coach.Wins, coach.Name);
    }

    // Counts equal titles and orders them by number: 3, 1, 1 becomes title 1 twice, then title 3
    // once, and only the first is written as repeated.
    std::map<int, int> counts;
    for (const int title : coach.ListTitles) ++counts[title];
    for (auto [title, count] : counts) {
        const QString text = GetStringArray("minor_team_coach_titles").value(title);
        view.titles << (count > 1 ? GetString("player_titles_repeated", text, count) : text);
    }
    return view;
}

MinorTeamCoachDetailsScreen::Story MinorTeamCoachDetailsScreen::GetStory() { return {CurrentCoach().Name, CurrentCoach().Bio}; }
int MinorTeamCoachDetailsScreen::GetCoursePrice() { return CurrentCoach().GetNextTrainingLevelPrice(); }
void MinorTeamCoachDetailsScreen::LevelUp() { CurrentCoach().LevelUp(); }
void MinorTeamCoachDetailsScreen::Save() { DataContainer::Instance().SaveMinorTeam(); }
