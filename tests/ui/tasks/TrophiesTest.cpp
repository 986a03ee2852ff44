/*
 * Looks at the club's trophies twice, in a new league and in one that seems thirty seasons old.
 * The years aren't played: their figures are written into the season and stored one by one as
 * history, then retired players and legends are added. The same walk through the screens takes
 * pictures of both states, and the figures planted on the way are looked for at the end. A second
 * test checks that a legend's portrait doesn't hang on his id.
 */
#include "DataContainer.h"
#include "PlayerProfile.h"
#include "RandomExtension.h"
#include "ScreenTest.h"
#include "Sport.h"
#include "SoccerSeason.h"
#include "SoccerSeasonHistory.h"
#include "TeamUiUtils.h"

class TrophiesTest : public ScreenTest {
protected:
    // As after thirty seasons, in which the user's club has won a few cups.
    void AgeLeague(SoccerSeason& season) {
        SoccerTeam& team = *season.ListTeams[0];
        // The three results add up to 1200, which is 40 for each of the thirty seasons.
        team.OverallWins = 604, team.OverallTies = 287, team.OverallLosses = 309, team.MvpCount = 4, team.RookieYearCount = 1;
        team.ListTeamTitles = {8, 10, 8, 10, 11, 5, 10, 12, 10};
        DataContainer::Instance().GetPlayer()->SeasonsCount = 31;

        std::vector<std::shared_ptr<SportsSeasonHistory>> history;
        for (int year = 1; year <= 30; ++year) {
            for (auto& stats : season.ListTeamsStats)
                stats.Wins = RandomExtension::NextInt(5, 30), stats.GoalsScored = RandomExtension::NextInt(25, 80), stats.GoalsTaken = RandomExtension::NextInt(25, 80);
            // The clubs take turns: year 12 gives club 12, whose player gets 41 goals. In other
            // years it is at most 20 + 8 = 28, so 41 stays the record that the test looks for.
            const auto best = season.ListTeams[year % 20]->ListPlayers[3];
            best->SeasonGoals = year == 12 ? 41 : 20 + year % 9, best->SeasonAssists = 5 + year % 7;
            season.MvpPlayerId = season.RotyPlayerId = season.GoalYearPlayerId = best->Id;
            const auto past = std::make_shared<SoccerSeasonHistory>(year, season.ListTeams[year * 7 % 20]->Id, true, team.Id, 20, 12, 8);
            // This takes its figures from the season, so the statistics, the goals and the awards
            // have to be set before it.
            past->SetSeasonStats(season);
            // The place runs from 1 to 19: year 1 gives 1 + 7 = 8, and year 19 gives 1.
            past->CoachPlace = 1 + year * 7 % 19;
            history.push_back(past);
            // Cleared again, so that this player's goals don't count in the following years too.
            best->SeasonGoals = best->SeasonAssists = 0;
        }
        DataContainer::Instance().SaveSeasonHistory(history);
        for (int i = 0; i < 3; ++i) season.RetirePlayer(team, &team, *team.ListPlayers.back(), DataContainer::Instance().GetPostmanEngine(), true);
        const auto legends = Sport::Current().GetLegends();
        // Twelve legends are spread over the first five clubs, beginning with club 2; the user's
        // club 0 gets numbers 3 and 8.
        for (int i = 0; i < 12; ++i) season.MapHallOfFame[season.ListTeams[(i + 2) % 5]->Id].push_back(legends[i]);
        for (int i = 0; i < 8; ++i) DataContainer::Instance().GetPlayer()->AddCollectedLegend(legends[2 * i]->UniqueId);
    }

    static QString GetHallName(const SportsPlayer& player) {
        return player.Nickname.isEmpty() ? player.Name : player.Name + " “" + player.Nickname + "”";
    }

    // Ends with the hall of fame still open, since each screen opened from it is left again. The
    // test goes on from there.
    void SeeAll(const QString& picture) {
        Open("Clubhouse/Awards"), SavePicture("Awards" + picture);
        Tap("AchievementsButton"), SavePicture("Achievements" + picture), GoBack(), GoBack();
        Open("Clubhouse/Hof"), SavePicture("Hof" + picture);
        for (const char* screen : {"History", "Records", "Legends"}) Tap(screen + QString("Button")), CheckTexts(), SavePicture(screen + picture), GoBack();
    }
};

TEST_F(TrophiesTest, FillInTheCourseOfThirtySeasons) {
    const auto season = FoundLeague();
    Open("Clubhouse");
    SeeAll("Empty");
    AgeLeague(*season);
    SeeAll("Full");

    const auto immortal = season->MapHallOfFame[season->ListTeams[0]->Id][0];
    Tap(GetHallName(*immortal));
    EXPECT_EQ(CurrentName(), "PlayerDetailsScreen");
    GoBack();
    EXPECT_TRUE(Shows("RetiredPlayer"));
    Tap("HistoryButton");
    Tap("Point0");
    EXPECT_TRUE(Shows("Season 1, 2023"));
    GoBack();
    Tap("RecordsButton");
    EXPECT_TRUE(Shows("41"));
    EXPECT_TRUE(Shows(season->ListTeams[12]->ListPlayers[3]->Name));
}

// Each reading of the legends, and each contract, gives them another id.
TEST_F(TrophiesTest, ALegendHasOneFace) {
    const auto legend = Sport::Current().GetLegends().front();
    const QString face = TeamUiUtils::GetPortrait(*legend, "");
    legend->GenerateNewId();
    EXPECT_EQ(TeamUiUtils::GetPortrait(*legend, ""), face);
}
