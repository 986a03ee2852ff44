/*
 * Offers the coaches who can be hired and carries out the hiring: check the points, ask, recruit,
 * pay, save, then leave the screen.
 */
#include "MinorTeamCoachesScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "IPersonaEngine.h"
#include "MinorTeam.h"
#include "SportsTeam.h"
#include "VoEngine.h"

void MinorTeamCoachesScreen::UpdateUi() {
    std::vector<CoachRow> rows;
    for (auto& coach : minorTeam->GetListAvailableCoaches(false)) rows.emplace_back(coach, minorTeam->Color);
    coaches.Set(std::move(rows));
}

// Expects the id of a coach on the list.
void MinorTeamCoachesScreen::OnCoachClick(QString coachId) {
    const auto& available = minorTeam->GetListAvailableCoaches(false);
    // A copy, so his name and price hold through the wait and after the team has taken him on.
    const MinorCoach coach = *std::ranges::find(available, coachId, &MinorCoach::Id);
    const int price = coach.GetPrice();
    // Having exactly the price is enough.
    if (coachTeam->TrainingPoints < price) {
        Toast(GetString("draft_scouts_confirm_error", coach.Name));
        co_return;
    }
    // Written before the hiring, while GetCurrentCoach still names the one to be replaced.
    const QString consequence = GetString("minor_team_recruit_confirm", coach.Name, price, minorTeam->GetCurrentCoach().Name);
    const bool isSure = co_await confirm.Show(coach.Name, GetString("minor_team_recruit"), consequence);
    if (!isSure) co_return;

    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    minorTeam->RecruitCoach(coach);
    // The price goes in as a negative amount, and before the save, so the payment is stored too.
    VoEngine::AddTrainingPoints(*coachTeam, -price, "minor_coach");
    SaveSeasonAndMinorTeam();
    DataContainer::Instance().GetPersonaEngine().AddMinorCoachHiredMessage(*coachTeam, coach.Name, minorTeam->Name);
    Toast(GetString("minor_team_recruit_success", coach.Name, GetMinorTeamName()));
    Finish();
}
