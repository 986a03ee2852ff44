/*
 * Lets the user build a player's face part by part. OnNavigateTo finds the player and his present
 * face; after that each choice changes face, and UpdateUi redraws the portrait and one preview for
 * each choice of the category. The choices live only in face until OnSaveClick hands them to
 * DataContainer. The random portrait goes another way, leaves face alone and is shown in a popup.
 * Saving and accepting the popup both end in OnAvatarCreated.
 */
#include "AvatarCreatorScreen.h"
#include "DataContainer.h"
#include "FxManager.h"
#include "MinorTeam.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

#include <numeric>

namespace {

// In the order of the texts "avatar_categories".
constexpr Face::Part CATEGORIES[] = {Face::Hair, Face::HairColor, Face::Skin, Face::Jaw, Face::Eyes, Face::Iris, Face::Brows, Face::Nose,
                                     Face::Mouth, Face::Beard, Face::Glasses, Face::Extra, Face::Years, Face::Body};

}

void AvatarCreatorScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Coming back keeps the face as it was left, with choices not yet saved.
    if (fromBack) return;
    if (const auto* wanted = std::any_cast<AvatarEditorArgs>(&args)) {
        selectedPlayer = season->GetPlayerById(wanted->PlayerId);
        const auto minorTeam = DataContainer::Instance().GetMinorTeam();
        // The youth team is searched only when the season does not know the player.
        if (!selectedPlayer && minorTeam) selectedPlayer = minorTeam->GetPlayerById(wanted->PlayerId);
        isFemale = wanted->IsFemale;
    }
    if (!selectedPlayer) return Finish();
    const auto team = season->GetPlayerTeamById(selectedPlayer->Id);
    // A player without a club in the season wears the colour of the coach's.
    shirt = (team ? team : coachTeam)->Color;
    name = selectedPlayer->Name;
    categories = GetStringArray("avatar_categories");
    face = TeamUiUtils::FindFace(*selectedPlayer);
    UpdateUi();
}

// The bodies of men come before those of women.
std::vector<int> AvatarCreatorScreen::GetChoices() const {
    const Face::Part part = CATEGORIES[category];
    int first = 0, end = int(Face::Choices(part).size());
    // Moves one end of the range, and only for bodies. With 10 bodies and WOMEN_FROM at 6, men
    // would get 0 to 5 and women 6 to 9, as end itself is not included.
    if (part == Face::Body) (isFemale ? first : end) = Face::WOMEN_FROM;
    std::vector<int> choices(end - first);
    std::iota(choices.begin(), choices.end(), first);
    return choices;
}

void AvatarCreatorScreen::UpdateUi() {
    portrait = TeamUiUtils::GetPlayerFace(face, shirt);
    std::vector<FacePartRow> rows;
    for (const int choice : GetChoices()) {
        // A copy, so that a preview changes this one part and leaves the face being edited as it
        // is.
        Face other = face;
        other.Choose(CATEGORIES[category], choice);
        rows.push_back({TeamUiUtils::GetPlayerFace(other, shirt), choice == face[CATEGORIES[category]]});
    }
    items.Set(std::move(rows));
    emit Changed();
}

void AvatarCreatorScreen::OnCategorySelected(int index) {
    category = index;
    UpdateUi();
}

void AvatarCreatorScreen::OnItemSelected(int index) {
    if (index < 0) return;                              // of another category, and still in sight
    // index is a position in the list, not the choice itself: were WOMEN_FROM 6, position 2 among
    // the women's bodies would be choice 8.
    face.Choose(CATEGORIES[category], GetChoices()[index]);
    UpdateUi();
}

void AvatarCreatorScreen::OnPickRandomPortraitClick() {
    // Comes before the new avatar is set, so that the portrait fetched below does not come from an
    // earlier picture.
    TeamUiUtils::ClearAvatarCache(selectedPlayer->Id);
    AbstractScreen::SetDefaultAvatarToPlayer(*selectedPlayer, isFemale, true);
    readyPortrait = TeamUiUtils::GetPortrait(*selectedPlayer, shirt);
    emit Changed();
    // While the popup is open, another random pick just changes the portrait in it.
    if (!previewPopup.IsShown()) previewPopup.Show();
}

void AvatarCreatorScreen::OnValidatePreviewClick() {
    previewPopup.Hide();
    OnAvatarCreated();
}

void AvatarCreatorScreen::OnSaveClick() {
    TeamUiUtils::ClearAvatarCache(selectedPlayer->Id);
    DataContainer::Instance().AddNewAvatar(selectedPlayer->Id, TeamUiUtils::GetAvatar(face), true);
    OnAvatarCreated();
}

void AvatarCreatorScreen::OnAvatarCreated() {
    SendEvent("EVENT_AVATAR_CREATED");
    FxManager::Instance().PlaySound(FxManager::SUCCESS);
    Finish();
}
