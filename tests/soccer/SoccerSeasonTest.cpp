/*
 * Plays whole soccer careers through the engine and checks what is left of the league after them.
 * Tests found a league, move it on day by day with FinishDay or FinishYear, and then read rosters,
 * standings and the shared DataContainer. A full year goes in a fixed order: finish the season,
 * StartNextSeason, AdvanceOffseason, EndOffseason. CheckHealth gathers the rules that hold
 * whatever the results were. The shorter tests set up a state by hand instead and call one season
 * method on it, such as the Elo, rivalry or title update.
 */
#include "DataContainer.h"
#include "GameSaves.h"
#include "GameTest.h"
#include "IAnalyticsSender.h"
#include "IPostmanEngine.h"
#include "JsonConverter.h"
#include "LeagueServices.h"
#include "PlayerProfile.h"
#include "PostmanMessage.h"
#include "RandomExtension.h"
#include "SoccerDataContainer.h"
#include "SoccerGameScore.h"
#include "SoccerMinorTeam.h"
#include "SoccerSeason.h"
#include "SoccerSeasonConfig.h"
#include "SoccerSeasonHistory.h"
#include "SoccerTeamData.h"
#include "VoEngine.h"

class SoccerSeasonTest : public GameTest {
protected:
    // The flag is static and outlives a test. GoogleTest builds a new fixture for each test, so
    // setting it here undoes what a test of this class changed before.
    SoccerSeasonTest() { SoccerSeason::HasAssistant = true; }

    // Returns nothing because ASSERT macros need a void function. A failed one only leaves this
    // function, so callers wrap it in ASSERT_NO_FATAL_FAILURE to stop as well.
    static void FinishDay(Season& season) {
        const int day = season.CurrentDay;
        const bool wasPreseason = season.IsPreseason;
        VoEngine::FinishGameDay(season, true);
        // Usually the day goes up by exactly one, say from 6 to 7. On the day when the preseason
        // ends the counter may do something else, and the change of IsPreseason counts as
        // progress.
        ASSERT_TRUE(season.CurrentDay == day + 1 || (wasPreseason && !season.IsPreseason)) << "day " << day << " wasn't finished";
    }
    // The loop has no limit of its own. A day that doesn't advance is a fatal failure and ends it,
    // where otherwise it could run forever.
    static void FinishYear(SoccerSeason& season) {
        while (!season.IsSeasonComplete()) ASSERT_NO_FATAL_FAILURE(FinishDay(season));
    }

    // What must hold on every day of every career.
    static void CheckHealth(SoccerSeason& season) {
        // One set of ids for the whole league, so that a player is also found twice if his two
        // clubs are far apart in the list.
        QSet<QString> players;
        const auto meet = [&](const SoccerTeam& club) {
            for (auto& player : club.ListPlayers) {
                EXPECT_FALSE(players.contains(player->Id)) << qPrintable(player->Name) << " is in two clubs";
                players.insert(player->Id);
            }
        };
        // Free agents go into the same set, which catches a signed player who was never taken off
        // their list. The limits on size, keepers and money below apply to real clubs only.
        meet(*season.GetFreeAgentsTeam());
        for (auto& club : season.ListTeams) {
            SCOPED_TRACE(qPrintable(club->ToString()));
            meet(*club);
            EXPECT_GE(club->ListPlayers.size(), 12u);
            EXPECT_FALSE(club->GetGoaliePlayers().empty());
            EXPECT_GE(club->TransferMoney, 0);
        }
        EXPECT_EQ(season.ListTeams.size(), 20u);
        EXPECT_EQ(season.ListTeamsStats.size(), 20u);
        // The count is used as a yes or no: the contest must be held in a city that has a club, so
        // this has to keep up with any change of the clubs' cities.
        EXPECT_TRUE(std::ranges::count(season.ListTeams, season.LegendsContestCity, &SoccerTeam::City));
    }
};

TEST_F(SoccerSeasonTest, OnlyWomenPlayInAWomensLeague) {
    SoccerSeason::HasAssistant = false; // a coach who signs nobody is left without players
    for (const bool isRandom : {false, true}) {
        const auto config = std::make_shared<SoccerSeasonConfig>();
        config->IsWomenLeague = true;
        config->IsUsingRandomRosters = isRandom;
        const auto season = FoundLeague(config);
        // With the club emptied first, whoever is in it afterwards has come during EndOffseason
        // and is checked below with the others.
        season->ListTeams[0]->ListPlayers.clear();
        VoEngine::EndOffseason(*season);
        auto players = season->GetAllListPlayers();
        // Free agents are added by hand. Should some be in the list already, duplicates do no harm
        // to all_of.
        std::ranges::copy(season->GetFreeAgentsTeam()->ListPlayers, std::back_inserter(players));
        auto& minorTeam = *std::dynamic_pointer_cast<SoccerMinorTeam>(DataContainer::Instance().GetMinorTeam());
        // Cleared so that the minor team players checked are those UpgradeTeamAfterSeason brings
        // in, not those from the foundation.
        minorTeam.ListPlayers.clear();
        minorTeam.UpgradeTeamAfterSeason(false);
        players.insert(players.end(), minorTeam.ListPlayers.begin(), minorTeam.ListPlayers.end());
        EXPECT_TRUE(std::ranges::all_of(players, [](auto& player) { return player->IsFemale(); })) << isRandom;
    }
}

// Whatever the dice say.
class SoccerCareerTest : public SoccerSeasonTest, public testing::WithParamInterface<int> {};
// Each value is a seed and gives a separate test with its own career, so a failure can be repeated
// by running that one alone.
INSTANTIATE_TEST_SUITE_P(Seeds, SoccerCareerTest, testing::Values(7, 10, 15));

TEST_P(SoccerCareerTest, ACareerStaysHealthy) {
    // Has to come before FoundLeague, because founding a league may draw random numbers too.
    RandomExtension::Seed(GetParam());
    const auto season = FoundLeague();
    const auto player = DataContainer::Instance().GetPlayer();
    // Average rating of those who play in a line across all clubs, leaving out the bench. Ratings
    // of 60, 70 and 80 give 210 / 3 = 70. The count is a double, so a line without anybody gives
    // NaN, which fails the comparison at the end.
    const auto ratingOf = [&](SoccerPlayer::PositionType line) {
        double sum = 0, count = 0;
        for (auto& club : season->ListTeams)
            for (auto& footballer : club->GetListPlayingPlayersAtPosition(line)) sum += footballer->GetPlayerRating(), ++count;
        return sum / count;
    };
    // The order must follow the enum values from 0, since firstRatings is filled in this order and
    // later read with the line itself as index.
    constexpr SoccerPlayer::PositionType LINES[] = {SoccerPlayer::Goalkeeper, SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack};
    std::vector<double> firstRatings;
    for (const auto line : LINES) firstRatings.push_back(ratingOf(line));
    for (int year = 1; year <= 6; ++year) {
        SCOPED_TRACE(year);
        ASSERT_NO_FATAL_FAILURE(FinishYear(*season));
        CheckHealth(*season);

        // Sums over both sides of every match. 20 clubs with 40 matches make 800 results; with 90
        // draws, ties are 180 and wins and losses 310 each. An odd number of ties means that a
        // draw was booked for one club only.
        int wins = 0, losses = 0, ties = 0, scored = 0, taken = 0;
        for (auto& stats : season->ListTeamsStats) {
            EXPECT_EQ(stats.Wins + stats.Ties + stats.Loses, 40);
            wins += stats.Wins, losses += stats.Loses, ties += stats.Ties, scored += stats.GoalsScored, taken += stats.GoalsTaken;
        }
        EXPECT_EQ(wins, losses);
        EXPECT_EQ(ties % 2, 0);
        EXPECT_EQ(scored, taken);
        EXPECT_TRUE(season->GetTeamById(season->PlayoffsChampionTeamId));
        // Looked up before StartNextSeason, so that the goals and assists are those of the year
        // just played.
        const auto best = season->GetPlayerById(season->MvpPlayerId);
        ASSERT_TRUE(best);
        EXPECT_GT(best->SeasonGoals + best->SeasonAssists, 15) << "nobody remembers the season's best player";

        VoEngine::StartNextSeason(*season, *season->GetTeamById(player->TeamId));
        // One entry a year: after the third year there must be three, neither two nor four.
        EXPECT_EQ(int(DataContainer::Instance().GetSeasonHistory().size()), year);
        VoEngine::AdvanceOffseason(*season);
        VoEngine::EndOffseason(*season);
        EXPECT_TRUE(season->IsPreseason);
        CheckHealth(*season);
        // Good players must find a club during the offseason instead of piling up among the free
        // agents.
        const auto isStar = [](auto& footballer) { return footballer->GetPlayerRating() >= 75; };
        EXPECT_LE(std::ranges::count_if(season->GetFreeAgentsTeam()->ListPlayers, isStar), 8);      // 1.5 on average
        for (auto& club : season->ListTeams) {
            // Keepers are left out here, as they have a check of their own below: at least one of
            // them must be good enough to play.
            for (const auto line : {SoccerPlayer::Defense, SoccerPlayer::Middle, SoccerPlayer::Attack})
                EXPECT_LE(club->GetListPlayersAtPosition(line).size(), 14u) << qPrintable(club->ToString());
            const auto isSound = [](auto& keeper) { return keeper->GetPlayerRating() >= 45; };
            EXPECT_TRUE(std::ranges::any_of(club->GetGoaliePlayers(), isSound)) << qPrintable(club->ToString());
        }
    }
    // Works in both directions: if defenders averaged 62 at the foundation, anything from 56 to 68
    // passes after six years.
    for (const auto line : LINES) EXPECT_NEAR(ratingOf(line), firstRatings[line], 6) << "who replaces the founders of line " << line << " isn't as good";
}

TEST_F(SoccerSeasonTest, PlayersChangeClubsFromTheFirstSeason) {
    const auto season = FoundLeague();
    // Club of each player at the start, by id, to compare with a week later.
    QHash<QString, QString> clubs;
    for (auto& club : season->ListTeams)
        for (auto& player : club->ListPlayers) clubs[player->Id] = club->Id;
    while (season->CurrentDay < 7) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    // A player without a club at the start has no entry, and the lookup gives an empty id. So a
    // signed free agent counts as a transfer too.
    int transfers = 0;
    for (auto& club : season->ListTeams)
        for (auto& player : club->ListPlayers) transfers += clubs[player->Id] != club->Id;
    EXPECT_GT(transfers, 10);
}

TEST_F(SoccerSeasonTest, ClubsCompeteForFreeAgents) {
    const auto season = FoundLeague();
    SoccerTeam& poor = *season->ListTeams[1];
    FinishYear(*season);
    // A shared pointer of our own, which keeps him at hand after he has left the free agents'
    // list.
    const auto asked = season->GetFreeAgentsTeam()->ListPlayers[0];
    season->ListTeams[0]->SetTeamMoney(900);
    // Offers one more than his price, from a club that was just given enough money, so neither
    // should be a reason to refuse.
    asked->ListOfferedContract = {std::make_shared<SportsContract>(2, asked->GetPlayerPriceForTrade() + 1, false, false, season->ListTeams[0]->Id)};
    asked->Age = 25;
    VoEngine::StartNextSeason(*season, *season->ListTeams[0]);
    EXPECT_TRUE(season->ListTeams[0]->HasPlayer(*asked)) << "he was asked after the last match, and the year is over";
    poor.TransferMoney = 0;
    while (season->OffseasonDay < 3) VoEngine::AdvanceOffseason(*season);
    EXPECT_GT(poor.TransferMoney, 0) << "no club stays without money for good";
    // A copy of the list on day 3. The real one shrinks as clubs sign players, and those signed
    // are just the ones to be counted.
    const auto freeAgents = season->GetFreeAgentsTeam()->ListPlayers;
    while (season->OffseasonDay < 31) VoEngine::AdvanceOffseason(*season);
    const auto signings = std::ranges::count_if(freeAgents, [&](auto& player) { return season->GetPlayerTeamById(player->Id) != nullptr; });
    EXPECT_GT(signings, 3);
}

// However many other days have been looked at since.
TEST_F(SoccerSeasonTest, AResultCountsForItsDay) {
    FoundLeague();
    // After the restart the season is taken from the container again, so the test works with what
    // was loaded and not with the object from the foundation.
    RestartProgram();
    const auto season = SoccerDataContainer::Instance().GetSeason();
    const auto schedule = std::dynamic_pointer_cast<SoccerGameDay>(DataContainer::Instance().GetGameDay(season->ListGamedaysIds[0]));
    // A copy: the 3 goals reach the season only through UpdateGameScoreForTeamAndDay.
    SoccerGameScore result = *schedule->listGameScores[0];
    result.FinalHomeTeamScore = 3;
    // Makes another day the last one looked at, so an update that went to that day would be
    // noticed below.
    for (int day = 1; day <= 7; ++day) season->GetGameDay(day);
    season->UpdateGameScoreForTeamAndDay(result);
    EXPECT_EQ(season->GetTodayTeamGameScore(result.homeTeamId)->FinalHomeTeamScore, 3);
}

TEST_F(SoccerSeasonTest, TheTopSixteenPlayForTheCup) {
    const auto season = FoundLeague();
    while (!season->IsInPlayoffs()) ASSERT_NO_FATAL_FAILURE(FinishDay(*season));
    // Taken as soon as the playoffs begin, before any further day is played.
    const auto table = season->GetStandings();
    QSet<QString> qualified;
    for (int i = 0; i < 16; ++i) qualified.insert(table[i]->Id);
    const auto& cup = season->ListPlayoffsTeamIds;
    // Compared as sets, since the cup may list the clubs in another order than the table.
    EXPECT_EQ(QSet<QString>(cup.begin(), cup.end()), qualified);
    FinishYear(*season);
    EXPECT_TRUE(qualified.contains(season->PlayoffsChampionTeamId));
    const auto& news = DataContainer::Instance().GetPostmanEngine().GetListAllMessages().back();
    EXPECT_TRUE(news.body.contains(season->GetTeamById(season->PlayoffsChampionTeamId)->Name)) << "everybody hears who has won";
}

TEST_F(SoccerSeasonTest, TheBoardKeepsItsWord) {
    const auto season = FoundLeague();
    auto& club = *season->ListTeams[0];
    season->ListPlayoffsTeamIds = {club.Id};
    season->PlayoffsChampionTeamId = club.Id;
    // The rounds build on each other: the title added in the first makes the second bonus bigger.
    // From 100 the money goes to 100.5, then 102, and stays there.
    for (const double bonus : {0.5, 1.5, 0.0}) {        // the first title, the next, and on a harder level
        season->SeasonConfig->IsExtremeMode = bonus == 0;
        const double money = club.TeamMoney();
        // Must be asked before the title is added, because the titles won so far change the
        // answer.
        EXPECT_EQ(season->GetPayrollBonus(club), bonus);
        season->AddTeamTitlesAtSeasonEnd(club, DataContainer::Instance().GetPostmanEngine());
        EXPECT_DOUBLE_EQ(club.TeamMoney(), money + bonus);
    }
}

TEST_F(SoccerSeasonTest, EloGoesFromTheLoserToTheWinner) {
    const auto season = FoundLeague();
    SoccerTeam &home = *season->ListTeams[0], &visitor = *season->ListTeams[1];
    struct Case { int home, visitor; bool isHomeWin; int homeAfter, visitorAfter; };
    // What one side gains the other loses. Between equals 16 points move, and 2116 + 2084 is still
    // 4200. In the second case the visitor wins, 15 points move, and 2385 + 2015 is still 4400.
    for (const Case& game : {Case{2100, 2100, true, 2116, 2084}, Case{2400, 2000, false, 2385, 2015}}) {
        home.Elo = game.home, visitor.Elo = game.visitor;
        season->UpdateEloFromGame(home, visitor, game.isHomeWin ? home.Id : visitor.Id);
        EXPECT_EQ(home.Elo, game.homeAfter);
        EXPECT_EQ(visitor.Elo, game.visitorAfter);
    }
}

TEST_F(SoccerSeasonTest, ADrawnDerbyIsNobodysAndSpringIsPractice) {
    const auto season = FoundLeague();
    const auto score = season->GetGameDay(0)->listGameScores[0];
    auto &club = *season->ListTeams[0], &rival = *season->ListTeams[1];
    // Turns a scheduled match into one between these two clubs, so that together with
    // createNewRival it counts as a derby.
    score->homeTeamId = club.Id, score->visitorTeamId = rival.Id;
    club.createNewRival(rival.Id);
    struct Case { bool isPreseason; int goals, wins, losses; };
    // The rival scores 1 each time: a 2-1 in preseason and a 1-1 count for nothing, then 2-1 is a
    // win and 0-1 a defeat. The counters aren't reset between cases, so the last expects one of
    // each.
    for (const Case& game : {Case{true, 2, 0, 0}, Case{false, 1, 0, 0}, Case{false, 2, 1, 0}, Case{false, 0, 1, 1}}) {
        season->IsPreseason = game.isPreseason;
        score->FinalHomeTeamScore = game.goals, score->FinalVisitorTeamScore = 1;
        season->UpdateTeamsFromGame(*score, LeagueServices::Current());
        EXPECT_EQ(std::pair(club.RivalryWins, club.RivalryLosses), std::pair(game.wins, game.losses));
    }
}

// A city that the data doesn't know gets the roster of one that has no club.
TEST_F(SoccerSeasonTest, AClubInACityOfOnesOwnIsAsGoodAsTheOthers) {
    const auto team = std::make_shared<SoccerTeam>("Nether Wallop", "Wayfarers", "#0b7a4b");
    // The league takes this very object, so its new roster can be read through the test's own
    // pointer.
    FoundLeague(nullptr, team);
    EXPECT_GE(team->ListPlayers.size(), 18u);
    EXPECT_GT(team->GetPlayingGoalie()->GetPlayerRating(), 50);
}

TEST_F(SoccerSeasonTest, RandomRostersCanPlayToo) {
    const auto config = std::make_shared<SoccerSeasonConfig>();
    config->IsUsingRandomRosters = true;
    const auto season = FoundLeague(config);
    // Checked before any day is played, so it is the foundation itself that has to give every club
    // enough players and a keeper.
    CheckHealth(*season);
    for (auto& team : season->ListTeams) EXPECT_GE(team->GetPlayingGoalie()->GetPlayerRating(), 40) << qPrintable(team->City);
    FinishDay(*season);
}

TEST_F(SoccerSeasonTest, AFormerPlayerCoachesAsWhoHeWas) {
    const auto player = FoundLeague()->ListTeams[0]->GetBestPlayer();
    auto& minorTeam = *DataContainer::Instance().GetMinorTeam();
    // Counts only the retirements that produced a coach. OnPlayerRetires may say no, and then the
    // same player is tried again until there are ten.
    for (int coaches = 0; coaches < 10;) {
        if (!minorTeam.OnPlayerRetires(*player)) continue;
        ++coaches;
        EXPECT_EQ(minorTeam.GetListAvailableCoaches(false).back().IsFemale(), player->IsFemale());
    }
}

// Nothing is left of a league that can't be founded, and another can be.
TEST_F(SoccerSeasonTest, AFailedFoundationLeavesNoClub) {
    const auto team = std::make_shared<SoccerTeam>("London", "Lamplighters", "#c8102e");
    GameSaves::AddNewSave();
    const auto config = std::make_shared<SoccerSeasonConfig>();
    // No country has this id, which is what makes the foundation throw.
    config->CountryId = -1;
    EXPECT_THROW(VoEngine::FoundLeague(team, config, false), std::exception);
    EXPECT_FALSE(DataContainer::Instance().GetPlayer());
    // The first check looks at memory; after the restart the second shows that nothing was saved
    // either.
    RestartProgram();
    EXPECT_FALSE(DataContainer::Instance().GetPlayer());
}
