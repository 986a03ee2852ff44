#include "DataContainer.h"
#include "GameTest.h"
#include "Pictures.h"
#include "ScoutingEngine.h"
#include "SoccerTeamData.h"

#include <QRegularExpression>

// An unknown logo code gets some emblem all the same, so a slip in the data would show only as a boar named Eagles.
class WorldPicturesTest : public GameTest {};

TEST_F(WorldPicturesTest, EveryLogoIsOneThatIsDrawn) {
    static const QRegularExpression PATTERN("^simple_([1-9]|1[0-2])$");
    const auto expectDrawn = [](const QString& logo, const QString& owner) {
        EXPECT_TRUE(PATTERN.match(logo).hasMatch() || Pictures::Find("emblems", logo.section('_', 0, 0)))
            << qPrintable(owner) << " has the logo " << qPrintable(logo);
    };
    const auto& data = dynamic_cast<const SoccerTeamData&>(DataContainer::Instance().GetTeamData());
    for (auto& name : data.listTeamNames) expectDrawn(name.logo, name.name);
    for (auto* cities : {&data.listCities, &data.ListAlternateCities})
        for (auto& city : *cities) expectDrawn(city.logo, city.name);
    for (auto& country : data.ListCountries) {
        EXPECT_TRUE(Pictures::Find("countries", QString(country.Name).toLower().replace(' ', '_'))) << qPrintable(country.Name);
        for (auto& city : country.ListCities) expectDrawn(city.logo, city.name);
    }
    for (auto& continent : ScoutingEngine::GetInstance().ScoutingMetadata.ListContinents) expectDrawn(continent.WorldCupTeamLogo, continent.Name);
}
