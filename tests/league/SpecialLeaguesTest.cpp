/*
 * Plays hockey and toy leagues whose calendar, votes, size or cup differ from the usual, and
 * checks that a year still runs from its first day through the cup and into the next. The tests
 * with changed rules write them into the fixture's sport before they call FoundLeague, then step
 * the season day by day through VoEngine. Expected numbers follow from those rules, so a change to
 * a rule means working out the expectations below it again.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "HockeyPlayer.h"
#include "HockeySport.h"
#include "PlayerProfile.h"
#include "Season.h"
#include "SportsTeam.h"
#include "SportsTeamStats.h"
#include "StadiumEngine.h"
#include "ToySport.h"
#include "UniversityEngine.h"
#include "VoEngine.h"
#include "WithRules.h"

// Leagues that differ from a sport's own in nothing but their rules.
class SpecialLeaguesTest : public GameTest {
protected:
    SpecialLeaguesTest() { Season::HasAssistant = true; }

    // Each step must move the day on by exactly one or return it to 0, so a calendar that gets
    // stuck ends the loop instead of running forever. ASSERT leaves only this helper; the calling
    // test goes on with its own checks.
    static void PlayYear(Season& season) {
        while (!season.IsSeasonComplete()) {
            const int day = season.CurrentDay;
            VoEngine::FinishGameDay(season, false);
            ASSERT_TRUE(season.CurrentDay == day + 1 || season.CurrentDay == 0) << "day " << day;
        }
    }
    static void StartNextYear(Season& season) {
        VoEngine::StartNextSeason(season, *season.GetTeamById(DataContainer::Instance().getPlayerTeamId()));
        VoEngine::EndOffseason(season);
    }

    // Must stay declared before the reference below, which is bound to a member of it. Writing
    // through that reference changes the sport itself.
    WithRules<HockeySport, GameType::Hockey> sport;
    LeagueRules& rules = sport.rules;
};

TEST_F(SpecialLeaguesTest, SeventeenDaysHaveEverythingThatAYearHas) {
    using enum LeagueDay::Event;
    // Every day named in these rules lies within the 17 days of the season.
    rules.PreseasonDays = 4, rules.SeasonDays = 17;
    rules.LegendsContestDay = 5, rules.StadiumAwardsDay = 14;
    rules.ProspectsDay = 2, rules.DraftDay = 10, rules.UniversitiesDay = 12, rules.UniversitiesReminderDay = 13;
    rules.Calendar = {{1, 14, 1, PowerRankings}, {7, Trades}, {16, SeasonEnds}};
    rules.Votes = {{4, 12, 4, PlayerOfMonth}, {1, 3, 1, PlayerOfWeek}, {12, AllStars}, {15, MostValuable}, {15, RookieOfYear}};
    rules.TradeWindows = {{0, 7}};
    // Eight clubs need three rounds, 8 to 4 to 2 to 1, and one win settles each. The cup therefore
    // takes three days, and the year ends on day 17 + 3 = 20.
    rules.PlayoffsClubs = 8, rules.PlayoffsWins = {1, 1, 1};
    rules.AllStarGames = 4, rules.GamesForTitles = 8, rules.WinsOfGreatYear = 10;

    const auto season = FoundLeague(GameType::Hockey);
    for (int year = 1; year <= 2; ++year) {
        // Titles of the year before would spoil the count of players with exactly one all-star
        // title.
        for (auto& player : season->GetAllListPlayers()) player->ListTitles.clear();
        PlayYear(*season);
        EXPECT_EQ(season->CurrentDay, 17 + 3);
        const auto players = season->GetAllListPlayers();
        const int allStar = HockeyPlayer::TITLE_ALL_STAR;
        EXPECT_GE(std::ranges::count_if(players, [&](auto& player) { return std::ranges::count(player->ListTitles, allStar) == 1; }), 36);
        EXPECT_TRUE(season->GetPlayerById(season->GetSeasonMvpId()));
        EXPECT_TRUE(season->GetTeamById(season->CoachYearTeamId));
        EXPECT_TRUE(season->HasDraftedPlayers);
        int champions = 0, stadiumAwards = 0;
        for (auto& university : UniversityEngine::GetInstance().GetListUniversities()) champions += university.ChampionTitles;
        for (auto& stadium : StadiumEngine::GetInstance().StadiumContainer.GetListStadiums()) stadiumAwards += int(stadium.ListAwards.size());
        // These totals are not cleared between the years: one university title a year makes 1
        // after the first pass and 2 after the second.
        EXPECT_EQ(champions, year);
        EXPECT_GE(stadiumAwards, year);
        StartNextYear(*season);
    }
}

TEST_F(SpecialLeaguesTest, AVoteMayElectOneOfEachKind) {
    ToySport::Open();
    const auto season = FoundLeague(ToySport::TYPE);
    while (season->CurrentDay < 13) VoEngine::FinishGameDay(*season, false);
    // Holds the parity of the jersey number for each player with a title. The result {0, 1} means
    // exactly two such players, one even and one odd; sorting makes their order in the league
    // irrelevant.
    std::vector<int> elected;
    for (auto& player : season->GetAllListPlayers())
        if (!player->ListTitles.empty()) elected.push_back(player->JerseyNumber % 2);
    std::ranges::sort(elected);
    EXPECT_EQ(elected, (std::vector{0, 1}));
}

// The two best of each division wait for the winners among the four best others.
TEST_F(SpecialLeaguesTest, ThreeDivisionsMeetInTheCup) {
    rules.Clubs = 30, rules.Conferences = 3;
    // Two clubs from each of three divisions make 6, and 4 wild cards make 10. One round cuts the
    // wild cards to 2, which leaves 8 for the remaining three rounds.
    rules.PlayoffsClubs = 10, rules.Wildcards = 4, rules.PlayoffsWins = {1, 3, 4, 4};

    const auto season = FoundLeague(GameType::Hockey);
    for (const int division : {SportsTeam::CONFERENCE_WEST, SportsTeam::CONFERENCE_CENTRAL, SportsTeam::CONFERENCE_EAST})
        EXPECT_EQ(std::ranges::count(season->GetListTeams(), division, &SportsTeam::Conference), 10);
    while (!season->IsInPlayoffs()) VoEngine::FinishGameDay(*season, false);

    const auto rounds = season->GetPlayoffsRounds();
    // Copies, because the rounds are read again after the next day and compared with who was
    // waiting before it.
    const auto wildcards = *rounds[0], waiting = *rounds[1];
    const auto table = season->GetStandings();
    // The table comes in blocks of ten per division, so places 0, 1, 10, 11, 20 and 21 must be
    // waiting once each and all others not at all.
    for (std::size_t place = 0; place < table.size(); ++place)
        EXPECT_EQ(std::ranges::count(waiting, table[place]->Id), place % 10 < 2) << place;
    // Goes from 30 - 10 = 20 before the cup to 22 after the wild card day, and to 29 when only the
    // champion is left.
    const auto countOut = [&] { return std::ranges::count_if(table, [&](auto& team) { return season->IsOutOfPlayoffs(team->Id); }); };
    EXPECT_EQ(wildcards.size(), 4u);
    EXPECT_EQ(countOut(), 20);

    VoEngine::FinishGameDay(*season, false);
    EXPECT_EQ(countOut(), 22) << "two wild cards are beaten";
    EXPECT_EQ(season->ListPlayoffsTeamIds, *rounds[1]);
    for (auto& club : waiting) EXPECT_TRUE(std::ranges::count(*rounds[1], club)) << "whoever has waited is still in";
    PlayYear(*season);
    EXPECT_EQ(countOut(), 29);
    EXPECT_EQ(season->GetTeamPlayoffsRanking(season->PlayoffsChampionTeamId), 1);
    StartNextYear(*season);
    EXPECT_TRUE(season->GetPlayoffsRounds()[0]->empty());
}
