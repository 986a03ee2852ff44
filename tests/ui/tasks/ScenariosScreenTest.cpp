#include "DataContainer.h"
#include "GameSaves.h"
#include "PlayerProfile.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "SoccerTeamData.h"

class ScenariosScreenTest : public ScreenTest {
protected:
    void OpenPicker() {
        GameSaves::AddNewSave();
        Open("CreateTeam");
        Tap("Soccer"), Tap("ScenariosButton");
    }

    void Found() {
        Type("TeamNameInput", "Lanterns");
        Type("CoachNameInput", "Ann Ferrow");
        Tap("ValidateButton");
    }
};

TEST_F(ScenariosScreenTest, EndsWithAVerdict) {
    OpenPicker();
    Tap("Good neighbours");
    SavePicture("ScenarioDetails");
    Tap("Take it on");
    SavePicture("CreateTeamScenario");
    Found();
    const auto season = SoccerDataContainer::Instance().GetSeason();
    const auto own = season->GetTeamById(DataContainer::Instance().getPlayerTeamId());
    const auto other = std::ranges::find(season->ListTeams, QString("Turin"), [](auto& team) { return team->City; });
    ASSERT_NE(other, season->ListTeams.end());
    EXPECT_EQ(own->City, "Genoa");
    EXPECT_TRUE(season->SeasonConfig->IsExtremeMode);

    season->PlayoffsChampionTeamId = (*other)->Id;
    season->ListPlayoffsTeamIds = {own->Id, (*other)->Id};
    Open("EndSeason");
    EXPECT_TRUE(Shows("NextSeasonButton")) << "there is another season to come";
    GoBack();
    DataContainer::Instance().GetPlayer()->SeasonsCount = 2;
    Open("EndSeason");
    EXPECT_TRUE(Shows("Good neighbours: you have done it. Nobody here will forget this."));
    EXPECT_FALSE(Shows("NextSeasonButton"));
    SavePicture("ScenarioWon");
    season->ListPlayoffsTeamIds = {own->Id};
    Open("EndSeason");
    EXPECT_TRUE(Shows("Good neighbours: it wasn't to be. Somebody else will have to try now."));
    Tap("MainMenuButton");
    EXPECT_EQ(CurrentName(), "MainMenuScreen");
}

TEST_F(ScenariosScreenTest, CanBeLeftAgain) {
    OpenPicker();
    Tap("The mayor's promise"), Tap("Take it on");
    GoBack();
    EXPECT_TRUE(Shows("Scenarios")) << "that town or none";
    Tap("ScenariosButton"), Tap("The dynasty"), Tap("Take it on");
    EXPECT_TRUE(Shows("The dynasty"));
    Tap("ScenariosButton"), GoBack();
    EXPECT_FALSE(Shows("The dynasty"));
}

// Every town that is spoken of exists, and every condition can be met by football.
TEST_F(ScenariosScreenTest, AreAllPlayable) {
    const auto& data = SoccerDataContainer::Instance().GetSoccerTeamData();
    const auto exists = [&](const QString& town) {
        return std::ranges::any_of(data.ListCountries, [&](auto& country) { return std::ranges::count(country.ListCities, town, &City::name) > 0; });
    };
    for (auto& scenario : DataContainer::Instance().ScenarioMetadatas.ListScenarios) {
        EXPECT_TRUE(!scenario.SeasonConfig->IsForcingTeam || exists(scenario.SeasonConfig->ForcedTeam)) << qPrintable(scenario.Name);
        for (auto& condition : scenario.ListVictoryConditions)
            EXPECT_TRUE(condition.Type <= VictoryCondition::OTHER_TEAM_PLAYOFFS || condition.Type == VictoryCondition::STADIUM_MONEY) << qPrintable(scenario.Name);
    }
}
