/*
 * Tests the soccer world cup from the making of its selections to the title, and the rules for a
 * squad. The fixture founds a league, and Create makes a cup from it through WorldCupEngine, which
 * keeps the current cup and plays its days. After RestartGame the cup must be fetched from the
 * engine again, because the reference that Create returned belongs to the time before.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "IPersonaEngine.h"
#include "IPostmanEngine.h"
#include "SoccerSeason.h"
#include "SoccerWorldCup.h"
#include "WorldCupEngine.h"

#include <numeric>
#include <set>

class WorldCupTest : public GameTest {
protected:
    SoccerWorldCup& Create() { return dynamic_cast<SoccerWorldCup&>(*engine.CreateWorldCup(*season)); }
    static double Rating(const std::shared_ptr<SoccerTeam>& team) {
        return std::accumulate(team->ListPlayers.begin(), team->ListPlayers.end(), 0.0,
                               [](double sum, auto& player) { return sum + player->GetPlayerRating(); }) / double(team->ListPlayers.size());
    }

    // Made after GameTest's constructor has started the program, as a base class comes before its
    // members.
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
    WorldCupEngine& engine = WorldCupEngine::GetInstance();
};

// A young league knows players of one country only; the others find theirs elsewhere.
TEST_F(WorldCupTest, SixEqualSelectionsAreMadeFromCopies) {
    auto& cup = Create();
    ASSERT_EQ(cup.ListTeams.size(), 6u);
    // The highest average rating among the six selections; none may lie more than 2.5 below it.
    const double best = Rating(*std::ranges::max_element(cup.ListTeams, {}, Rating));
    for (auto& team : cup.ListTeams) {
        EXPECT_EQ(team->ListPlayers.size(), 18u);
        EXPECT_EQ(team->GetGoaliePlayers().size(), 2u);
        EXPECT_GE(Rating(team), best - 2.5) << qPrintable(team->Name);
        EXPECT_EQ(team->getTeamCompleteName(true), team->Name);
    }
    const auto& star = cup.ListTeams[WorldCup::US_CONTINENT_ID]->ListPlayers[0];
    ASSERT_TRUE(season->GetPlayerById(star->Id));
    // The same Id gives another object in the league, so what happens to a player in the cup
    // doesn't touch him there.
    EXPECT_NE(season->GetPlayerById(star->Id), star);
}

TEST_F(WorldCupTest, EverybodyMeetsOnceThenTheBestPlayForTheTitle) {
    auto& cup = Create();
    // Six teams have the indices 0 to 5, so 6 is just past the end and must leave the user without
    // a team.
    cup.AcceptToCoachTeam(6);
    EXPECT_FALSE(cup.GetCoachTeam());
    cup.StartCup();
    // The inner set has no order, so home and away count as one pair. Six teams make 6 * 5 / 2 =
    // 15 of them.
    std::set<std::set<QString>> pairs;
    for (auto& day : cup.listGameDays)
        for (auto& game : day->listGameScores) pairs.insert({game->homeTeamId, game->visitorTeamId});
    EXPECT_EQ(pairs.size(), 15u);

    for (int day = 0; day < 6; ++day) engine.PlayDay(*season);
    ASSERT_EQ(cup.CurrentStep, WorldCup::FINALE);
    // The user coaches whoever wins.
    const auto final = cup.GetCurrentGameDay()->GetGames().at(0);
    engine.RestartGame();
    const auto stored = engine.GetCurrentWorldCup();
    ASSERT_TRUE(stored) << "a restart before the final";
    const auto finalist = stored->GetTeamById(final->homeTeamId);
    const auto teams = stored->GetListTeams();
    // The team to coach is named by its place in the list, so the finalist is looked up there.
    stored->AcceptToCoachTeam(int(std::ranges::find(teams, finalist) - teams.begin()));
    engine.PlayDay(*season);

    EXPECT_EQ(stored->CurrentStep, WorldCup::FINISHED);
    EXPECT_EQ(stored->GetTeamStatsById(stored->ChampionTeamId)->PlayoffsWins, 2);
    // The user's club gets the award only if the finalist he coached won. The comparison holds
    // whichever way the final ends.
    EXPECT_EQ(season->ListTeams[0]->hasAward(SportsTeam::AWARD_WORLD_CUP), stored->ChampionTeamId == finalist->Id);
    const QString name = stored->GetTeamById(stored->ChampionTeamId)->Name;
    EXPECT_TRUE(DataContainer::Instance().GetPostmanEngine().GetListAllMessages().back().body.contains(name));
    EXPECT_TRUE(DataContainer::Instance().GetPersonaEngine().GetListMessages().back().Content.contains(name));
}

TEST_F(WorldCupTest, ASquadKeepsWhatItNeeds) {
    auto& cup = Create();
    cup.AcceptToCoachTeam(WorldCup::US_CONTINENT_ID);
    // A reference, so that it shows each player who is added or removed below.
    const auto& squad = cup.ListTeams[WorldCup::US_CONTINENT_ID]->ListPlayers;
    EXPECT_FALSE(cup.RemovePlayer(squad[0]->Id)) << "one of two goalkeepers";
    // The whole league is offered, and AddPlayer has to stop at the limit by itself.
    for (auto& player : season->GetAllListPlayers()) cup.AddPlayer(*player);
    EXPECT_EQ(squad.size(), std::size_t(SoccerWorldCup::MAX_SQUAD));
    EXPECT_TRUE(std::ranges::all_of(squad, [](auto& player) { return player->ContinentId == -1; }));
    // The loop ends when RemovePlayer refuses, and the last player is looked up anew each time.
    while (cup.RemovePlayer(squad.back()->Id)) {}
    EXPECT_EQ(squad.size(), std::size_t(SoccerWorldCup::MIN_SQUAD));
}

TEST_F(WorldCupTest, ARecordWithoutItsSelectionsIsNotPlayedOn) {
    // A cup saved with five selections instead of six must not be opened again after the restart.
    Create().ListTeams.pop_back();
    engine.SaveWorldCup();
    engine.RestartGame();
    EXPECT_FALSE(engine.GetCurrentWorldCup());
}
