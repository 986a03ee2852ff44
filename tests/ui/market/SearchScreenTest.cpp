/*
 * Opens the search and ranking screens on a freshly founded soccer league and checks what they
 * list. Where figures matter, a test writes names, goals or games straight into the shared season
 * before it opens a screen or switches a tab, so that the screen reads the changed figures.
 * RankingsTest takes its season from the search fixture. Clubs and players are picked by fixed
 * positions, so the league must be large enough for them.
 */
#include "NavigationArgs.h"
#include "RankingsScreen.h"
#include "ScreenTest.h"
#include "SoccerSeason.h"

#include <QTest>

class SearchScreenTest : public ScreenTest {
protected:
    const std::shared_ptr<SoccerSeason> season = FoundLeague();
};

TEST_F(SearchScreenTest, FindsPlayersWhileOneTypes) {
    season->ListTeams[4]->ListPlayers[3]->Name = "Ærøskøbing";
    season->ListTeams[4]->ListPlayers[3]->Position = SoccerPlayer::Attack;
    Open("Clubhouse/Search");
    EXPECT_TRUE(Shows("50+ found"));
    // Matches letters 3 to 6 of the name: the search has to look inside names and ignore case
    // beyond plain ASCII, Ø against ø.
    Type("FilterInput", "øSKØ");
    EXPECT_TRUE(Shows("1 found"));
    EXPECT_TRUE(Shows("Ærøskøbing"));
    Tap(Row("Chips", 6));
    EXPECT_TRUE(Shows("Ærøskøbing"));
    Tap(Row("Chips", 8));
    EXPECT_TRUE(Shows("Nobody like that")) << "all filters must be true";
    SavePicture("SearchScreenNobody");
}

TEST_F(SearchScreenTest, SortsFreeAgentsByWhatMatters) {
    Open("Lineup/Lineup", LineupArgs{.IsFreeAgents = true});
    Tap("SearchButton");
    Tap("By wages");
    SavePicture("SearchScreenSort");
    Tap("Shooting");
    const auto& agents = season->GetFreeAgentsTeam()->ListPlayers;
    // Keepers count as 0, so an outfield player is picked whatever a keeper's shooting is.
    const auto best = *std::ranges::max_element(agents, {}, [](auto& player) { return player->IsGoalie() ? 0 : player->GetShootingRating(false); });
    EXPECT_TRUE(Shows(best->Name, Row("Results", 0)));
}

class RankingsTest : public SearchScreenTest {};

TEST_F(RankingsTest, LeavesOutWhoHasHardlyPlayed) {
    auto& players = season->ListTeams[2]->ListPlayers;
    const auto star = *std::ranges::find_if(players, [](auto& player) { return player->Position == SoccerPlayer::Attack; });
    season->CurrentDay = 10;
    // Five games in ten days is just enough to be listed, as the star's fall to four shows below.
    // The keepers' 20 goals would fill the top rows if they counted as scored.
    for (auto& player : season->GetAllListPlayers()) player->SeasonGames = 5, player->SeasonGoals = player->IsGoalie() ? 20 : 1, player->SeasonShots = 6;
    star->SeasonGoals = 3;
    Open("Lineup/Rankings");
    EXPECT_TRUE(Shows(star->Name, Row("Ranking", 0)));
    Tap(Row("Tabs", 2));
    // The star has 3 goals from 6 shots, the other outfield players 1 from 6.
    EXPECT_TRUE(Shows("50%", Row("Ranking", 0)));
    star->SeasonGames = 4;
    Tap(Row("Tabs", 0));
    EXPECT_FALSE(Shows(star->Name, Row("Ranking", 0)));
    EXPECT_TRUE(Shows("1", Row("Ranking", 24))) << "no keeper counts as a scorer for what he let in";
}

TEST_F(RankingsTest, PutsTheClubFirstThatLetFewestIn) {
    for (auto& player : season->GetAllListPlayers()) player->SeasonGoals = 4;
    const auto& team = *season->ListTeams[7];
    // For a keeper SeasonGoals counts what he let in, so this club stands at 1 where the others
    // stand at 4.
    for (auto& player : team.GetGoaliePlayers()) player->SeasonGoals = 1;
    Open("Lineup/TeamRankings");
    Tap(Row("Tabs", 4));
    EXPECT_TRUE(Shows(team.teamCompleteName(), Row("Ranking", 0)));
}

TEST_F(RankingsTest, NobodyOpensWhoIsGoneAMomentLater) {
    for (auto& player : season->GetAllListPlayers()) player->SeasonGames = 5, player->SeasonGoals = 4;
    Resize(1280, 800);
    Open("Lineup/Rankings");
    QTest::keyClick(window, Qt::Key_Down);          // who is reached opens a moment later
    // Changes the tab before the delayed opening fires; Settle then lets it run against a list
    // that no longer holds the player.
    Current<RankingsScreen>().UpdateTabIndex(3);
    Settle();
    EXPECT_TRUE(Shows("Nothing to compare yet"));
}

TEST_F(RankingsTest, OpenFromTheSeason) {
    Open("Season");
    Tap("Players");
    EXPECT_TRUE(Shows("No leaders yet"));
    GoBack();

    season->CurrentDay = 3;
    const auto scorer = season->ListTeams[5]->GetListPlayersAtPosition(SoccerPlayer::Attack)[0];
    scorer->SeasonGoals = 4;
    Open("Season");
    Tap("Players");
    SavePicture("SeasonScreenPlayers");
    EXPECT_TRUE(Shows(scorer->Name, Row("Leaders", 0)));
    Tap("TeamRankingsButton");
    EXPECT_EQ(CurrentName(), "TeamRankingsScreen");
    GoBack();
    EXPECT_TRUE(Shows("Leaders")) << "the tab stays open";
    SetTextScale(1.3);
    Resize(360, 640);
    CheckTexts();
    SavePicture("SeasonScreenPlayers-small");
    Tap("PlayersRankingsButton");
    EXPECT_EQ(CurrentName(), "RankingsScreen");
}
