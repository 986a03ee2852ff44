/*
 * Lets the user change a club's name, city, colour and crest while the caller of Edit waits for
 * the outcome. Edit copies the club's present values into the fields, and the pickers only note a
 * choice. OnValidateClick writes the choices to the club, then fetches a picture from the web if
 * an address was typed in. Every way out ends in Hide, which saves if something was applied and
 * answers the waiting caller.
 */
#include "EditTeamSheet.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "RegexUtilities.h"
#include "Season.h"
#include "Sport.h"
#include "SportsTeam.h"
#include "Strings.h"
#include "TeamUiUtils.h"
#include "VoEngine.h"

QCoro::Task<bool> EditTeamSheet::Edit(std::shared_ptr<SportsTeam> team) {
    // No editing while a game is under way: the caller gets false at once and the sheet stays
    // shut.
    if (Sport::Current().HasCurrentGame()) {
        ToastWithTranslation("coaching_team_name_edit_error");
        co_return false;
    }
    editedTeam = team;
    teamName = team->Name, cityName = team->City;
    // One sheet serves every edit, so choices and complaints from the last one have to go.
    customLogo = nameProblem = logoProblem = selectedLogo = selectedColor = "";
    isLoading = hasChanged = false;
    const auto colors = DataContainer::Instance().GetTeamData().GetSortedListColors();
    // A club's colour may be missing from the list; it then has no name, but its code still paints
    // the crest.
    const auto current = std::ranges::find(colors, team->Color, &TeamColor::code);
    colorName = current == colors.end() ? "" : current->name;
    SendEvent("EVENT_TEAM_DETAILS_EDIT");
    GameBottomSheet::Show();
    const bool isEdited = co_await editing.Ask();
    co_return isEdited;
}

// The colour just picked, or else the club's own. Before the first Edit there is neither, and
// ParseColor makes the empty code transparent.
QString EditTeamSheet::GetColorCode() const { return selectedColor.isEmpty() && editedTeam ? editedTeam->Color : selectedColor; }
QColor EditTeamSheet::GetColor() const { return ColorUtils::ParseColor(GetColorCode()); }

QString EditTeamSheet::GetCrest() const {
    if (!editedTeam) return {};
    // A custom picture shows only until a crest is picked, just as validating would have it.
    if (selectedLogo.isEmpty() && HasCustomLogo()) return TeamUiUtils::GetTeamLogo(*editedTeam);
    return TeamUiUtils::GetTeamLogo(selectedLogo.isEmpty() ? editedTeam->Logo : selectedLogo, GetColorCode());
}

bool EditTeamSheet::HasCustomLogo() const { return editedTeam && !editedTeam->CustomLogoUrl.isEmpty(); }

void EditTeamSheet::OnSelectLogoClick() {
    const QString logo = co_await logoPicker.Show(GetColorCode(), true);
    // Empty means nothing was picked, so an earlier choice stays.
    if (!logo.isEmpty()) selectedLogo = logo;
    emit Changed();
}

void EditTeamSheet::OnSelectColorClick() {
    const auto colors = DataContainer::Instance().GetTeamData().GetSortedListColors();
    QStringList names, crests;
    // Each colour is previewed on the crest picked so far. Names and crests are filled in step, so
    // one index fits both and the colours as well.
    for (auto& color : colors) names << color.name, crests << TeamUiUtils::GetTeamLogo(selectedLogo.isEmpty() ? editedTeam->Logo : selectedLogo, color.code);
    const QStringList noHints;
    const int index = co_await colorPicker.Show(GetString("team_edit_color"), names, int(names.indexOf(colorName)), noHints, crests);
    if (index < 0) co_return;
    // The list is held across the wait, so the index still points at the colour that was shown.
    selectedColor = colors[index].code;
    colorName = colors[index].name;
    emit Changed();
}

void EditTeamSheet::OnDeleteCustomLogoClick() {
    // Taken off the club at once, without validating; Hide saves it.
    editedTeam->CustomLogoUrl.clear();
    hasChanged = true;
    ToastWithTranslation("team_custom_logo_delete_success");
    emit Changed();
}

void EditTeamSheet::OnValidateClick() {
    // The cleaned texts are what is checked and stored, so a city that is empty after cleaning is
    // refused.
    const QString name = Strings::CleanInput(teamName), city = Strings::CleanInput(cityName);
    const bool isNamed = SportsTeam::CanBeCalled(name) && !city.isEmpty();
    nameProblem = isNamed ? "" : GetString("create_team_error_name");
    emit Changed();
    if (!isNamed) co_return;
    DataContainer::Instance().GetSeason()->RenameTeam(*editedTeam, city, name);
    if (!selectedLogo.isEmpty()) {
        editedTeam->Logo = selectedLogo;
        editedTeam->CustomLogoUrl.clear();              // or it would hide the one just picked
    }
    if (!selectedColor.isEmpty()) editedTeam->Color = selectedColor;
    hasChanged = true;
    SendEvent("EVENT_TEAM_DETAILS_EDIT_VALIDATE");
    // Name, crest and colour are on the club already, so a picture that fails does not undo them.
    if (!customLogo.isEmpty()) co_await FetchCustomLogo();
    if (logoProblem.isEmpty()) Hide();
}

QCoro::Task<> EditTeamSheet::FetchCustomLogo() {
    logoProblem = "";
    isLoading = true;
    emit Changed();
    QString id;
    // An address that fails the check is not downloaded. The id then stays empty and the complaint
    // set here is kept, instead of the one about the network.
    if (!RegexUtilities::ValidateImageUrl(customLogo)) logoProblem = GetString("player_avatar_error");
    else id = co_await TeamUiUtils::TryToDownloadCustomLogo(customLogo);
    isLoading = false;
    if (!id.isEmpty()) {
        editedTeam->CustomLogoUrl = id;
        hasChanged = true;                              // the sheet may have been left meanwhile
        SendEvent("EVENT_CUSTOM_LOGO");
    } else if (logoProblem.isEmpty()) {
        logoProblem = GetString("player_avatar_error_network");
    }
    emit Changed();
}

// Whatever was applied stays, also when the sheet is left because its picture could not be fetched.
void EditTeamSheet::Hide() {
    GameBottomSheet::Hide();
    if (hasChanged) VoEngine::SaveSeasonAndPlayer(*DataContainer::Instance().GetSeason(), false);
    // Saved before the caller goes on. The flag is cleared in the same step, so hiding twice
    // neither saves again nor reports the same change again.
    editing.Give(std::exchange(hasChanged, false));
}
