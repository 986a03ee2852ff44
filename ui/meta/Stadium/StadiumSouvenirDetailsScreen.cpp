/*
 * Shows one souvenir with its place among those of the same section, and steps to its neighbours.
 * The id is all that is remembered; UpdateUi looks the souvenir up by it each time, and Step
 * merely changes the id and calls UpdateUi again.
 */
#include "StadiumSouvenirDetailsScreen.h"
#include "ColorUtils.h"
#include "NavigationArgs.h"
#include "StadiumSouvenirsScreen.h"

void StadiumSouvenirDetailsScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    if (const auto* wanted = std::any_cast<SouvenirDetailsArgs>(&args)) souvenirId = wanted->SouvenirId;
    StadiumBaseScreen::OnNavigateTo(args, fromBack);
}

void StadiumSouvenirDetailsScreen::UpdateUi() {
    const auto* monument = Engine().GetSouvenirById(souvenirId);
    // An id that finds nothing closes the screen, so the lines below can rely on a souvenir.
    if (!monument) return Finish();
    const auto* metadata = Engine().StadiumData.GetSouvenirMetadataByType(monument->SouvenirType);
    const auto neighbours = Engine().GetListSouvenirsBySection(monument->Section);
    const auto at = std::ranges::find(neighbours, souvenirId, &StadiumSouvenir::Id) - neighbours.begin();
    name = monument->EntityName;
    honour = metadata ? GetString("souvenirs_year_formatter", metadata->Label, monument->Year) : "";
    tone = ColorUtils::ParseColor(metadata ? metadata->Color : "");
    icon = StadiumSouvenirsScreen::GetIcon(monument->MonumentType);
    text = monument->IsBuilding() ? GetString("souvenir_building_progress") : monument->Description;
    // value() gives an empty text for an index outside the list instead of failing. The position
    // starts at zero, so the third of five has at = 2 and is shown as 3 and 5.
    place = GetString("souvenirs_place", GetStringArray("souvenir_types").value(monument->MonumentType), GetStringArray("souvenir_sections").value(monument->Section),
                      int(at) + 1, int(neighbours.size()));
    hasNeighbours = neighbours.size() > 1;
    emit Changed();
}

// Behind the last one stands the first.
void StadiumSouvenirDetailsScreen::Step(int direction) {
    const auto* monument = Engine().GetSouvenirById(souvenirId);
    if (!monument) return;
    const auto neighbours = Engine().GetListSouvenirsBySection(monument->Section);
    const int count = int(neighbours.size()), at = int(std::ranges::find(neighbours, souvenirId, &StadiumSouvenir::Id) - neighbours.begin());
    // The added count keeps the left side from going negative, as % would then give a negative
    // index. Among three, back from the first is (0 - 1 + 3) % 3 = 2, and on from the last is (2 +
    // 1 + 3) % 3 = 0.
    souvenirId = neighbours[(at + direction + count) % count].Id;
    UpdateUi();
}
