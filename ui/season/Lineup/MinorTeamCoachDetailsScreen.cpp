#include "MinorTeamCoachDetailsScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IAnalyticsSender.h"
#include "SoccerMinorTeam.h"
#include "SoccerTeam.h"
#include "StringExtensions.h"

#include <map>

void MinorTeamCoachDetailsScreen::UpdateUi() {
    const MinorCoach& current = minorTeam->GetCurrentCoach();
    coach = CoachRow(current);
    job = GetString("awards_subtitle", StringExtensions::LcFirst(GetMinorTeamName()));
    record = QString("%1–%2").arg(current.Wins).arg(current.Loses);
    level = current.Level;
    canLevelUp = current.CanLevelUp();
    nextLevel.clear();
    if (!canLevelUp && !current.HasReachedMaxLevel()) {
        const int needed = MinorCoach::GetRequiredWinsForLevel(level + 1);
        progress = double(current.Wins) / needed;
        nextLevel = GetString("minor_team_coach_next_level_needed", needed - current.Wins, current.Name);
    }

    std::map<int, int> counts;
    for (const int title : current.ListTitles) ++counts[title];
    titles.clear();
    for (auto [title, count] : counts) {
        const QString text = GetStringArray("minor_team_coach_titles").value(title);
        titles << (count > 1 ? GetString("player_titles_repeated", text, count) : text);
    }
}

void MinorTeamCoachDetailsScreen::OnTrainingClick() {
    const int price = minorTeam->GetCurrentCoach().GetNextTrainingLevelPrice();
    const bool isSure = co_await confirm.Show(GetString("minor_team_coach_train", coach.name), GetString("training_verb"),
                                              GetString("training_use_for_player_coach", price, coachTeam->TrainingPoints));
    if (!isSure) co_return;
    if (coachTeam->TrainingPoints < price) {
        Toast(GetString("draft_scouts_confirm_error", coach.name));
        co_return;
    }
    minorTeam->GetCurrentCoach().LevelUp();
    coachTeam->AddTrainingPoints(-price);
    SaveSeasonAndMinorTeam();
    DataContainer::Instance().AnalyticsSender->OnTrainingPointsSpent(price, "minor_coach");
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    SendEvent("EVENT_MINOR_COACH_LEVEL_UP");
    Refresh();
}

void MinorTeamCoachDetailsScreen::OnEditClick() {
    editedName = coach.name, editedBio = coach.bio;
    nameProblem.clear();
    emit Changed();
    editDialog.Show();
}

void MinorTeamCoachDetailsScreen::OnValidateEditClick() {
    const QString name = editedName.trimmed();
    nameProblem = name.size() < 2 ? GetString("international_scout_rename_error") : "";
    if (!nameProblem.isEmpty()) return emit Changed();
    MinorCoach& current = minorTeam->GetCurrentCoach();
    current.Name = name;
    current.Bio = editedBio.trimmed();
    DataContainer::Instance().SaveMinorTeam();
    editDialog.Hide();
    Refresh();
}
