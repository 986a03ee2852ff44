#include "DataContainer.h"
#include "GameTest.h"
#include "ImportData.h"
#include "JsonConverter.h"
#include "PlayerProfile.h"
#include "SoccerDataContainer.h"
#include "SoccerSeason.h"
#include "VoEngine.h"

class VoEngineTest : public GameTest {};

TEST_F(VoEngineTest, EachGameOpensWithItsOwnLeague) {
    auto& container = DataContainer::Instance();
    const QString first = FoundLeague()->ListTeams[0]->Id, firstGame = container.GetLastGameSaveId();
    container.RestartGame();
    const QString second = FoundLeague()->ListTeams[0]->Id;
    EXPECT_NE(first, second);
    EXPECT_EQ(container.GetListGameSaves().size(), 2u);

    container.RestartGame();
    container.SetGameSaveId(firstGame);
    EXPECT_EQ(container.getPlayerTeamId(), first);
    EXPECT_EQ(SoccerDataContainer::Instance().GetSeason()->ListTeams[0]->Id, first);

    container.DeleteGameSave(firstGame);
    EXPECT_TRUE(container.GetLastGameSaveId().isEmpty()) << "a deleted game isn't gone on with";
}

TEST_F(VoEngineTest, LegendsJoinAClubOnceAndStayInThePool) {
    const auto season = FoundLeague();
    SoccerTeam& team = *season->ListTeams[0];
    const auto players = team.ListPlayers.size();
    const auto legend = VoEngine::AddLegendaryPlayerToTeam(team, false);
    ASSERT_TRUE(legend);
    EXPECT_TRUE(legend->IsLegendary());
    EXPECT_EQ(team.ListPlayers.size(), players + 1);
    const auto& pool = SoccerDataContainer::Instance().GetExistingPlayers().at(SportsTeam::FREE_AGENTS_NAME);
    const auto original = std::ranges::find(pool, legend->UniqueId, [](auto& player) { return player->UniqueId; });
    ASSERT_TRUE(original != pool.end());
    EXPECT_NE((*original)->Id, legend->Id);
}

TEST_F(VoEngineTest, PlayersInPlainJsonAreOfTheSportThatIsPlayed) {
    const auto players = JsonConverter::FromJson<std::vector<std::shared_ptr<SportsPlayer>>>(R"([{"Name": "Marrick", "PassingRating": 70}])");
    EXPECT_EQ(dynamic_cast<SoccerPlayer&>(*players[0]).PassingRating, 70);
    EXPECT_THROW(JsonConverter::FromResFile<QString>("Data/nowhere"), std::exception);
}

// A document from anywhere gives names, nothing else.
TEST_F(VoEngineTest, ImportedNamesCannotBreakTheLeague) {
    const auto season = FoundLeague();
    SoccerTeam &team = *season->ListTeams[1], &other = *season->ListTeams[2];
    const auto player = team.ListPlayers[0];
    const int jersey = player->JerseyNumber;
    const QString name = other.Name;
    VoEngine::ImportNames({.Version = 1,
                           .ListPlayers = {{player->Name, "<b>Nova</b>", "file:///etc/passwd", {}}},
                           .ListTeams = {{team.City, "Night Owls", "", "", "http://example.org/a.png"}, {other.City, "Free Agents", "", "", ""}}});
    EXPECT_EQ(player->Name, "bNova/b");
    EXPECT_EQ(player->JerseyNumber, jersey);
    EXPECT_TRUE(DataContainer::Instance().GetPlayerAvatar(player->Id).isEmpty());
    EXPECT_EQ(team.Name, "Night Owls");
    EXPECT_TRUE(team.CustomLogoUrl.isEmpty());
    EXPECT_EQ(other.Name, name);
}
