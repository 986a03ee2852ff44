/*
 * Offers the club's great days as souvenirs and has the chosen one built in a section of the
 * ground. A click on a day remembers its id, lists what it can become and opens the popup. A click
 * there changes only the selected type, and validating looks everything up again before the engine
 * builds it. If it is built, the screen closes.
 */
#include "StadiumCreateSouvenirScreen.h"
#include "FxManager.h"
#include "NavigationArgs.h"
#include "Season.h"
#include "SouvenirEngine.h"
#include "StadiumSouvenirsScreen.h"

void StadiumCreateSouvenirScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    // Args of another type leave the section as it was, 0 at first.
    if (const auto* wanted = std::any_cast<SouvenirCreateArgs>(&args)) section = wanted->Section;
    StadiumBaseScreen::OnNavigateTo(args, fromBack);
}

void StadiumCreateSouvenirScreen::UpdateUi() {
    // By souvenir type, so a new type needs its icon here at the same position.
    static constexpr const char* ICONS[] = {"account_balance", "military_tech", "child_care", "emoji_events", "flag", "sports", "shield", "star", "event"};
    std::vector<StadiumRow> rows;
    for (auto& souvenir : SouvenirEngine::GetInstance().GetListSouvenirs()) {
        const auto* metadata = Engine().StadiumData.GetSouvenirMetadataByType(souvenir.Type);
        if (metadata)
            rows.push_back({.id = int(rows.size()), .icon = ICONS[souvenir.Type], .name = StadiumEngine::GetSouvenirName(*season, souvenir),
                            .description = GetString("souvenirs_year_formatter", metadata->Label, souvenir.Year), .price = ToMoney(metadata->Price),
                            .canPay = metadata->Price <= stadium->Money});
    }
    souvenirs.Set(std::move(rows));
    emit Changed();
}

// Looked up anew each time, so no pointer into the engine's list is kept between clicks. An id it
// doesn't know must be expected, and OnValidateSouvenirClick tests for null.
const Souvenir* StadiumCreateSouvenirScreen::GetSelected() const { return SouvenirEngine::GetInstance().GetSouvenirById(selectedSouvenir); }

void StadiumCreateSouvenirScreen::OnSouvenirClick(int index) {
    const auto& all = SouvenirEngine::GetInstance().GetListSouvenirs();
    if (index < 0 || index >= int(all.size())) return;
    selectedSouvenir = all[index].Id;
    // Back to the first type, since the one chosen for another day may lie beyond this day's list.
    selectedType = 0;
    const auto* metadata = Engine().StadiumData.GetSouvenirMetadataByType(all[index].Type);
    popupTitle = GetString("souvenirs_popup", metadata->Label, StadiumEngine::GetSouvenirName(*season, all[index]));
    buildText = GetString("souvenirs_build", ToMoney(metadata->Price));
    types.clear(), typeIcons.clear();
    // Names and icons keep the order of ListCompatibleTypes, because selectedType is a position in
    // it and not a type. With the types 2 and 5, a click on the second gives 1, which is read back
    // as 5.
    for (const auto type : metadata->ListCompatibleTypes)
        types << GetStringArray("souvenir_types").value(type), typeIcons << StadiumSouvenirsScreen::GetIcon(type);
    createPopup.Show();
    emit Changed();
}

void StadiumCreateSouvenirScreen::OnSouvenirTypeClick(int index) {
    selectedType = index;
    emit Changed();
}

void StadiumCreateSouvenirScreen::OnValidateSouvenirClick() {
    const auto* souvenir = GetSelected();
    const auto* metadata = souvenir ? Engine().StadiumData.GetSouvenirMetadataByType(souvenir->Type) : nullptr;
    if (!metadata || selectedType >= int(metadata->ListCompatibleTypes.size())) return;
    // Closed before the tests below, so a refusal also ends the popup and its toast stands alone.
    createPopup.Hide();
    if (HasGameInProgress()) return Toast(GetString("stadium_error_game_progress", stadium->Name));
    if (stadium->Money < metadata->Price) return ToastWithTranslation("stadium_new_shop_error_money");
    // The engine may still refuse. The builders are then reported as busy, and the screen stays
    // open for another try.
    if (!Engine().BuildSouvenir(*season, *stadium, *souvenir, StadiumSouvenir::SouvenirSection(section), metadata->ListCompatibleTypes[selectedType]))
        return ToastWithTranslation("souvenirs_builders_busy");
    SendEvent("EVENT_CREATE_SOUVENIR");
    FxManager::Instance().PlaySound(FxManager::PURCHASE);
    Toast(GetString("souvenirs_build_success", stadium->Name));
    Finish();
}
