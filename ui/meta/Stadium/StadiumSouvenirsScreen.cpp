/*
 * Lists the souvenirs section by section and tells how long the one under construction still
 * takes. UpdateUi rebuilds both from the engine, and since OnSecondPassed calls it too, the
 * remaining time counts down. Clicks hand only a section or an id on to the next screen.
 */
#include "StadiumSouvenirsScreen.h"
#include "NavigationArgs.h"
#include "TimeUtils.h"

QString StadiumSouvenirsScreen::GetIcon(StadiumSouvenir::SouvenirMonumentType type) {
    static constexpr const char* ICONS[] = {"emoji_people", "article", "sports_baseball", "collections", "flag"};
    // Keeps the index within the five icons: a type of 7 would get the last one, a negative one
    // the first.
    return ICONS[std::clamp(int(type), 0, 4)];
}

void StadiumSouvenirsScreen::UpdateUi() {
    const QStringList names = GetStringArray("souvenir_sections"), types = GetStringArray("souvenir_types");
    // The loop only appends, so without this each refresh would add all sections once more.
    sections.clear();
    for (int section = 0; section < StadiumSouvenir::SECTIONS; ++section) {
        SouvenirSectionRow row{.name = names.value(section)};
        for (auto& monument : Engine().GetListSouvenirsBySection(StadiumSouvenir::SouvenirSection(section))) {
            // The four lists run in parallel: one entry each per monument, at the same index.
            row.ids << monument.Id, row.names << monument.EntityName, row.icons << GetIcon(monument.MonumentType);
            row.details << GetString("souvenirs_year_formatter", types.value(monument.MonumentType), monument.Year);
        }
        row.hasRoom = row.ids.size() < qsizetype(StadiumSouvenir::MAX_PER_SECTION);
        sections << QVariant::fromValue(row);
    }
    building.clear();
    if (const auto* monument = Engine().GetCurrentlyBuildingSouvenir()) {
        const auto seconds = TimeUtils::TimestampToDateTime(TimeUtils::GetCurrentTimestamp()).secsTo(monument->EndBuilding);
        // Counted from midnight to get a clock text: 3725 seconds become 01:02:05.
        building = GetString("souvenir_building", types.value(monument->MonumentType), monument->EntityName, QTime(0, 0).addSecs(int(seconds)).toString("HH:mm:ss"));
    }
    emit Changed();
}

void StadiumSouvenirsScreen::OnAddSouvenirClick(int section) { NavigateToScreen("Stadium/StadiumCreateSouvenir", SouvenirCreateArgs{.Section = section}); }
void StadiumSouvenirsScreen::OnSouvenirClick(const QString& id) { NavigateToScreen("Stadium/StadiumSouvenirDetails", SouvenirDetailsArgs{.SouvenirId = id}); }
