/*
 * Follows a scenario from the picker to its end. One test founds a club in a scenario and forges
 * the season's results to see each verdict, one backs out of scenarios already chosen, and one
 * starts the scenarios of four sports in turn. They share the way to the picker, which begins with
 * a new save, so no test depends on a league that was there before.
 */
#include "DataContainer.h"
#include "GameSaves.h"
#include "PlayerProfile.h"
#include "Scenario.h"
#include "ScreenTest.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "Sport.h"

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
    // The search compares cities and gives an iterator, which must be checked against the end
    // before the lines below look into it.
    const auto other = std::ranges::find(season->ListTeams, QString("Parma"), [](auto& team) { return team->City; });
    ASSERT_NE(other, season->ListTeams.end());
    EXPECT_EQ(own->City, "Genoa");
    EXPECT_TRUE(season->SeasonConfig->IsHardMode);

    season->PlayoffsChampionTeamId = (*other)->Id;
    // Both neighbours are in the playoffs and the other one is champion; these results stay as
    // they are for the next two openings of the screen.
    season->ListPlayoffsTeamIds = {own->Id, (*other)->Id};
    Open("EndSeason");
    EXPECT_TRUE(Shows("NextSeasonButton")) << "there is another season to come";
    GoBack();
    // Nothing but the count of seasons changes here, so it alone turns the offer of another season
    // into a verdict.
    DataContainer::Instance().GetPlayer()->SeasonsCount = 2;
    Open("EndSeason");
    EXPECT_TRUE(Shows("Good neighbours: you have done it. Nobody here will forget this."));
    EXPECT_FALSE(Shows("NextSeasonButton"));
    SavePicture("ScenarioWon");
    // The other club drops out of the playoffs while the count and the champion stay, and the same
    // screen now tells of a defeat.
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
    // Going back from the picker without a choice also drops the scenario that was chosen before.
    Tap("ScenariosButton"), GoBack();
    EXPECT_FALSE(Shows("The dynasty"));
}

// Each begins where it is set, and every condition can be met by its sport.
TEST_F(ScenariosScreenTest, AreAllPlayable) {
    for (const auto sport : {GameType::Soccer, GameType::Hockey, GameType::Basketball, GameType::Football}) {
        GameSaves::AddNewSave();
        GameSaves::ChooseSport(sport);
        // The list is copied, so the loop doesn't lean on the container while new saves are made
        // inside it.
        const auto scenarios = DataContainer::Instance().ScenarioMetadatas->ListScenarios;
        EXPECT_GE(scenarios.size(), 3u);
        for (auto& scenario : scenarios) {
            SCOPED_TRACE(qPrintable(scenario.Name));
            // Each scenario gets a save of its own, so nothing chosen for the last one carries
            // over.
            GameSaves::AddNewSave();
            Open("CreateTeam");
            Tap(Sport::GetLabel(sport)), Tap("ScenariosButton"), Tap(scenario.Name);
            SavePicture("Scenario-" + scenario.Id);
            Tap("Take it on");
            if (scenario.SeasonConfig->IsForcingTeam) EXPECT_TRUE(Shows("TeamNameInput")) << "it is known where";
            else EXPECT_TRUE(Shows(scenario.Name));
            for (auto& condition : scenario.ListVictoryConditions) {
                // Conditions about stars may appear in basketball only; for other conditions the
                // check below holds in each sport.
                const bool isOfStars = condition.Type == VictoryCondition::MVP || condition.Type == VictoryCondition::ALL_STAR;
                EXPECT_TRUE(!isOfStars || sport == GameType::Basketball);
            }
        }
    }
}
