/*
 * Edits the youth team on drafts: Edit copies its values and waits, and only OnValidateClick
 * writes them back and saves.
 */
#include "EditMinorTeamSheet.h"
#include "DataContainer.h"
#include "MinorTeam.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

// Answers false at once, without opening the sheet, while a game is under way.
QCoro::Task<bool> EditMinorTeamSheet::Edit(std::shared_ptr<MinorTeam> team) {
    if (Sport::Current().HasCurrentGame()) {
        ToastWithTranslation("coaching_team_name_edit_error");
        co_return false;
    }
    minorTeam = team;
    teamName = team->Name;
    cityName = team->City;
    selectedLogo = team->Logo;
    nameProblem.clear();
    GameBottomSheet::Show();
    const bool isEdited = co_await editing.Ask();
    co_return isEdited;
}

QString EditMinorTeamSheet::GetCrest() const { return minorTeam ? TeamUiUtils::GetTeamLogo(selectedLogo, minorTeam->Color) : QString(); }

void EditMinorTeamSheet::OnSelectLogoClick() {
    const QString logo = co_await logoPicker.Show(minorTeam->Color, false);
    // An empty answer means no crest was picked, so the draft keeps its own.
    if (!logo.isEmpty()) selectedLogo = logo;
    emit Changed();
}

void EditMinorTeamSheet::OnValidateClick() {
    const QString name = teamName.trimmed(), city = cityName.trimmed();
    const bool isNamed = SportsTeam::CanBeCalled(name);
    nameProblem = isNamed ? "" : GetString("create_team_error_name");
    // A refused name leaves the sheet open and the team untouched.
    if (!isNamed) return emit Changed();
    minorTeam->Name = name;
    minorTeam->Logo = selectedLogo;
    // A city of fewer than two characters is passed over, and the old one stays.
    if (city.size() > 1) minorTeam->City = city;
    DataContainer::Instance().SaveMinorTeam();
    // The base class's Hide, because this class's own would dismiss the question before it is
    // answered with true.
    GameBottomSheet::Hide();
    editing.Give(true);
}

void EditMinorTeamSheet::Hide() {
    GameBottomSheet::Hide();
    editing.Dismiss();
}
