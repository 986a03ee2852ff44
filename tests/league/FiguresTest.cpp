/*
 * Compares the same figure wherever the program shows it, sport by sport. ALL names each figure's
 * label in the result, the box score, the player's season and the club rankings. The first test
 * plays at least sixty matches, adds up the box scores by club and by player, and holds the sums
 * against the other places. That works because it counts from the first match on, as the season
 * totals do. The second test checks that whoever leads a ranking has really played.
 */
#include "DataContainer.h"
#include "GameTest.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "VoEngine.h"

#include <map>

namespace {

// One thing that is counted, under the name it has in a result, a box score, a player's season and the clubs' rankings. Where a box score
// tells two things in one column ("2/5"), the second has a 1.
struct Counted {
    const char *Result, *Table, *Column;
    int Part;
    const char *Season, *Club;
};
// Not a label of any summary line: ReadResult answers it with the score of the game.
constexpr const char* SCORE = "score";

// The test uses the addresses of these entries as keys, so it goes through them by reference and
// never through copies.
const std::map<GameType, std::vector<Counted>> ALL = {
    {GameType::Soccer, {{SCORE, "Player", "Goals", 0, "Goals", "Goals"},
                        {"Shots", "Player", "Goals", 1, "Shots", ""},
                        {"", "Player", "Assists", 0, "Assists", "Assists"},
                        {"", "Goalkeeper", "Let in", 0, "Goals let in", "Fewest let in"},
                        {"", "Goalkeeper", "Survived", 0, "Shots survived", "Shots survived"}}},
    {GameType::Hockey, {{SCORE, "Player", "G", 0, "Goals", "Goals"},
                        {"Shots", "Player", "S", 0, "Shots", "Shots"},
                        {"", "Player", "A", 0, "Assists", "Assists"},
                        {"Shots blocked", "Player", "B", 0, "Shots blocked", "Shots blocked"},
                        {"Hits", "Player", "H", 0, "Hits", "Hits"},
                        {"", "Goalkeeper", "Sv", 0, "Saves", ""}}},
    {GameType::Basketball, {{SCORE, "Player", "Pts", 0, "Points a game", ""},
                            {"Rebounds", "Player", "Reb", 0, "Rebounds a game", "Rebounds"},
                            {"Assists", "Player", "Ast", 0, "Assists a game", "Assists"}}},
    {GameType::Baseball, {{SCORE, "Batters", "R", 0, "Runs", "Runs"},
                          {"Hits", "Batters", "H", 0, "Hits", ""},
                          {"Home runs", "Batters", "HR", 0, "Home runs", "Home runs"},
                          {"Walks", "Batters", "BB", 0, "Walks", ""},
                          {"Struck out", "Batters", "K", 0, "", ""},
                          {"", "Pitchers", "R", 0, "", "Runs allowed"},
                          {"", "Pitchers", "H", 0, "Hits allowed", ""},
                          {"", "Pitchers", "K", 0, "Strikeouts", ""}}},
    {GameType::Football, {{"Thrown", "Passing", "Yds", 0, "Yards thrown", "Yards thrown"},
                          {"Run", "Gaining yards", "Run", 0, "Yards run", "Yards run"},
                          {"", "Gaining yards", "Catch", 0, "Yards caught", "Yards caught"},
                          {"Sacks", "Defence", "Sck", 0, "Sacks", ""},
                          {"Interceptions", "Defence", "Int", 0, "Interceptions", ""}}}};

}

class FiguresTest : public GameTest, public testing::WithParamInterface<GameType> {
protected:
    static double Read(QString shown) { return shown.remove(',').replace("−", "-").toDouble(); }
    // Takes the score from the game itself and other labels from the summary. A label that isn't
    // found is a failure, but not a fatal one, and counts as 0.
    static int ReadResult(const SportTables& tables, const GameScore& game, bool isHome, const QString& label) {
        if (label == SCORE) return game.GetTeamScore(isHome);
        for (auto& line : tables.Summary(game))
            if (line.Label == label) return int(isHome ? line.Home : line.Visitor);
        ADD_FAILURE() << "no result tells of " << qPrintable(label);
        return 0;
    }
};

TEST_P(FiguresTest, AgreeWhereverTheyStand) {
    // A lower limit, since days are finished whole. It also keeps the games of each player few,
    // which the averages below depend on.
    constexpr int MATCHES = 60;
    const auto season = FoundLeague(GetParam());
    const SportTables& tables = Sport::Current().Tables();
    int matches = 0;
    std::map<const Counted*, std::map<QString, int>> ofPlayers;
    while (matches < MATCHES) {
        VoEngine::FinishGameDay(*season, true);
        // No match has been finished yet, and on day 0 the day before would be -1.
        if (season->IsPreseason || season->CurrentDay == 0) continue;
        for (auto& game : season->GetGameDay(season->CurrentDay - 1)->GetGames()) {
            ++matches;
            for (const bool isHome : {true, false}) {
                const auto club = season->GetTeamById(isHome ? game->homeTeamId : game->visitorTeamId);
                const auto boxscore = tables.Boxscore(*game, *club, isHome);
                for (auto& counted : ALL.at(GetParam())) {
                    const auto table = std::ranges::find(boxscore, counted.Table, &SportTables::Table::Title);
                    // A box score may come without this table, and then there is nothing to add. A
                    // table that is there must have the column, though.
                    if (table == boxscore.end()) continue;
                    const auto column = table->Columns.indexOf(counted.Column);
                    ASSERT_GE(column, 0) << counted.Column;
                    int sum = 0;
                    for (auto& line : table->Lines) {
                        // From "2/5" part 0 is 2 and part 1 is 5; without a slash part 0 is the
                        // whole text. A count of 0 is entered too, so that player's season is
                        // checked as well.
                        const int count = int(Read(line.Values[column].section('/', counted.Part, counted.Part)));
                        sum += count, ofPlayers[&counted][line.PlayerId] += count;
                    }
                    // When Result has no characters, the sum is compared with itself, and the
                    // figure is tested by the season and club checks further down.
                    const int told = *counted.Result ? ReadResult(tables, *game, isHome, counted.Result) : sum;
                    EXPECT_EQ(told, sum) << counted.Result;
                }
            }
        }
    }

    for (auto& counted : ALL.at(GetParam())) {
        int all = 0;
        for (auto& [playerId, count] : ofPlayers[&counted]) {
            all += count;
            const auto player = season->GetPlayerById(playerId);
            for (auto& figure : tables.Figures(*player)) {
                if (figure.Label != counted.Season) continue;
                const double shown = Read(figure.Season);
                // An average is multiplied back: 7.5 in 4 games is 30. Shown with one decimal, it
                // could be off by 0.05 a game, which lround still absorbs for nine games but no
                // longer for eleven.
                EXPECT_EQ(std::lround(figure.Label.endsWith("a game") ? shown * player->SeasonGames : shown), count) << counted.Season << " of " << qPrintable(player->Name);
            }
        }
        for (auto& ranking : tables.TeamRankings()) {
            if (ranking.Label != counted.Club) continue;
            double ofClubs = 0;
            // The clubs' values add up to what the players did, so a match counted for one and not
            // for the other shows here.
            for (auto& team : season->GetListTeams()) ofClubs += ranking.Value(*team);
            EXPECT_EQ(ofClubs, all) << counted.Club;
        }
    }
}

// On the third day, too. And whoever has tried once, and with success, leads nothing.
TEST_P(FiguresTest, WhoeverLeadsHasPlayed) {
    const auto season = FoundLeague(GetParam());
    Season::HasAssistant = true;
    // The same season goes on from the third day to the thirtieth; it isn't founded again.
    for (const int day : {3, 30}) {
        while (season->IsPreseason || season->CurrentDay < day) VoEngine::FinishGameDay(*season, false);
        for (auto& ranking : Sport::Current().Tables().Rankings()) {
            SCOPED_TRACE(ranking.Label.toStdString());
            const auto ranked = SportTables::Rank(*season, ranking);
            // Fatal, because the next lines read the first entry.
            ASSERT_FALSE(ranked.empty());
            EXPECT_GT(ranked[0]->SeasonGames, 0);
            // A perfect percentage may lead after three days. After thirty it has to be below 1.
            EXPECT_TRUE(day == 3 || ranking.Shown != SportTables::Percentage || ranking.Value(*ranked[0]) < 1);
        }
    }
}

// The sport's name becomes part of the test's name, so a single sport can be picked with a filter.
INSTANTIATE_TEST_SUITE_P(Sports, FiguresTest, testing::Values(GameType::Soccer, GameType::Hockey, GameType::Basketball, GameType::Baseball, GameType::Football),
                         [](auto& sport) { return Sport::GetName(sport.param).toStdString(); });
