/*
 * Goes through the clubs, cities and countries of the soccer team data and the continents of the
 * scouting metadata, and checks that Art knows the picture each name leads to. Cities and
 * continents are checked twice, for their own picture and for a team logo.
 */
#include "Art.h"
#include "DataContainer.h"
#include "GameTest.h"
#include "ScoutingEngine.h"
#include "SoccerTeamData.h"

// An unknown name gets some picture all the same, so a slip in the data would show only as a boar named Eagles.
class WorldPicturesTest : public GameTest {};

TEST_F(WorldPicturesTest, EveryClubCityAndCountryHasOneOfItsOwn) {
    const auto expectDrawn = [](const QString& path, const QString& name) {
        // Names become file names: "New York" as a city is looked up as gfx/cities/city_new_york.
        EXPECT_TRUE(Art::Knows("gfx/" + path + QString(name).toLower().replace(' ', '_'))) << qPrintable(path + name);
    };
    const auto expectCity = [&](const City& city) {
        expectDrawn("cities/city_", city.name);
        expectDrawn("teams/ic_team_", city.logo);
    };
    // A cast to a reference throws if the team data is of another kind, so the test can't pass
    // without checking anything.
    const auto& data = dynamic_cast<const SoccerTeamData&>(DataContainer::Instance().GetTeamData());
    for (auto& name : data.listTeamNames) expectDrawn("teams/ic_team_", name.logo);
    for (auto* cities : {&data.listCities, &data.ListAlternateCities}) std::ranges::for_each(*cities, expectCity);
    for (auto& country : data.ListCountries) {
        expectDrawn("countries/country_", country.Name);
        std::ranges::for_each(country.ListCities, expectCity);
    }
    for (auto& continent : ScoutingEngine::GetInstance().ScoutingMetadata.ListContinents) {
        expectDrawn("cities/city_", continent.Image);
        expectDrawn("teams/ic_team_", continent.WorldCupTeamLogo);
    }
}
