/*
 * Answers look-ups in the stock of cities, names, logos and colours. The lists are searched from
 * the front, so the first match counts, and results are copies except for the university entry,
 * which is a pointer into its list.
 */
#include "TeamData.h"
#include "DataContainer.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(City, name, logo, color, conference)
SAVED(TeamName, name, logo, isLocked, LogoPrice)
SAVED(TeamColor, name, code)
SAVED(UniversityTeamData, City, OverrideCity, OverrideName)
SAVED(CustomColor, Id, Name, ColorCode)
SAVED(TeamData, listCities, ListAlternateCities, listTeamNames, listColors, ListUniversityTeamData, ListUniversityNames)

CustomColor::CustomColor() : Id(RandomExtension::GenerateShortId()) {}

std::vector<QString> TeamData::getListTeamNames() const {
    std::vector<QString> names;
    for (auto& teamName : listTeamNames)
        if (!teamName.isLocked) names.push_back(teamName.name);
    return names;
}

// An unknown name gives an empty string.
QString TeamData::getLogoFromTeamName(const QString& teamName) const {
    for (auto& known : listTeamNames)
        if (known.name.compare(teamName, Qt::CaseInsensitive) == 0) return known.logo;
    return "";
}

std::vector<TeamColor> TeamData::GetSortedListColors() const {
    std::vector<TeamColor> colors = listColors;
    for (auto& custom : DataContainer::Instance().GetListCustomColors()) colors.push_back({custom.Name, custom.ColorCode});
    // Stable, so a stock colour stays ahead of a custom one whose name differs only in case or not
    // at all.
    std::ranges::stable_sort(colors, [](auto& a, auto& b) { return a.name.compare(b.name, Qt::CaseInsensitive) < 0; });
    return colors;
}

// Null when the city has no entry. The pointer holds only until ListUniversityTeamData is changed.
const UniversityTeamData* TeamData::GetUniversityOverrideByCity(const QString& city) const {
    const auto found = std::ranges::find(ListUniversityTeamData, city, &UniversityTeamData::City);
    return found == ListUniversityTeamData.end() ? nullptr : &*found;
}
