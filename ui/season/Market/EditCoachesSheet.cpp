/*
 * Lets the user rename the coach, the minor team's coach and the stadium director. Edit copies the
 * present names into the sheet and waits; the real objects stay untouched until OnValidateClick
 * writes the names back and answers the waiting coroutine. The season, the minor team and the
 * stadiums are saved separately.
 */
#include "EditCoachesSheet.h"
#include "DataContainer.h"
#include "MinorTeam.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "StadiumEngine.h"

namespace {

StadiumContainer& Stadiums() { return StadiumEngine::GetInstance().StadiumContainer; }

}

QCoro::Task<bool> EditCoachesSheet::Edit(std::shared_ptr<SportsTeam> team) {
    if (Sport::Current().HasCurrentGame()) {
        ToastWithTranslation("coaching_team_name_edit_error");
        co_return false;
    }
    coachTeam = team;
    coachName = team->CoachName;
    const auto minorTeam = DataContainer::Instance().GetMinorTeam();
    hasMinorTeam = minorTeam != nullptr;
    minorTeamCoachName = minorTeam ? minorTeam->GetCurrentCoach().Name : "";
    const Stadium* stadium = Stadiums().GetStadiumByTeamId(team->Id);
    hasStadium = stadium != nullptr;
    stadiumDirectorName = stadium ? stadium->DirectorName : "";
    stadiumDirectorPlaceholder = stadium ? GetString("coaching_ballpark_director", stadium->Name) : "";
    GameBottomSheet::Show();
    const bool isEdited = co_await editing.Ask();
    co_return isEdited;
}

bool EditCoachesSheet::CanValidate() const {
    // Spaces around a name don't count: " A " trims to 1 character and is refused.
    const auto isName = [](const QString& name) { return name.trimmed().size() >= 2; };
    return isName(coachName) && (!hasMinorTeam || isName(minorTeamCoachName)) && (!hasStadium || isName(stadiumDirectorName));
}

void EditCoachesSheet::OnValidateClick() {
    if (!CanValidate()) return;
    auto& container = DataContainer::Instance();
    // exchange writes the new name and returns the old one, so the season is saved only if they
    // differ.
    if (std::exchange(coachTeam->CoachName, coachName) != coachName) DataContainer::Instance().SaveSeason(false);
    if (hasMinorTeam && std::exchange(container.GetMinorTeam()->GetCurrentCoach().Name, minorTeamCoachName) != minorTeamCoachName) container.SaveMinorTeam();
    // Looked up again, and null for a team without a stadium.
    Stadium* stadium = Stadiums().GetStadiumByTeamId(coachTeam->Id);
    if (stadium && std::exchange(stadium->DirectorName, stadiumDirectorName) != stadiumDirectorName) Stadiums().SaveListStadiums();
    GameBottomSheet::Hide();
    editing.Give(true);
}

void EditCoachesSheet::Hide() {
    GameBottomSheet::Hide();
    editing.Dismiss();
}
