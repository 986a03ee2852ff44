/*
 * Adds up baseball matches day by day and prints them as a line for each year or as a table of the
 * clubs. Counting goes through the box scores of both sides of each match on the last game day.
 * The yearly line turns these sums into averages, adds ratings and leaders read from the season as
 * it stands, and then sets the sums back to zero. The table takes its figures from the season and
 * its clubs, not from the sums.
 */
#include "BaseballMinorTeam.h"
#include "BaseballStatsEngine.h"
#include "Report.h"

#include <numeric>

namespace {

class BaseballReport : public Report {
public:
    // The base class gets the season too; this class keeps its own reference with the baseball
    // type, to reach batters and pitchers without a cast.
    BaseballReport(BaseballSeason& season, QTextStream& out) : Report(season, out), season(season) {}

    void CountMatches() override {
        const auto today = season.GetLastGameDay();
        if (!today) return;
        for (auto& game : today->listGameScores) {
            // Matches not played yet are left out of the count, so they don't thin out the
            // averages.
            if (!game->HasBeenPlayed()) continue;
            ++matches;
            homeWins += game->HasHomeTeamWon();
            extras += game->HasGoneToOvertime();
            // The comparison adds 1 or 0: a 5:4 counts as close, a 6:4 doesn't.
            close += game->GetWinnerScore() - game->GetLoserScore() == 1;
            // Both sides are added to the same sums, so each match counts twice there. The
            // averages therefore divide by two for each match.
            for (const bool isHome : {true, false}) {
                const BaseballBoxscore box(game->GetHitResults(isHome));
                for (auto& [id, line] : box.Batters) batting += line;
                errors += box.CountErrors();
                // The batters faced by all the pitchers of a side, which the heading shows as PA.
                plays += std::accumulate(box.Pitchers.begin(), box.Pitchers.end(), 0, [](int sum, auto& line) { return sum + line.second.BattersFaced(); });
            }
        }
    }

    QString GetHeading() const override {
        // The columns follow the order and the widths used in PrintFigures, so a change there
        // needs one here.
        return "  runs  hits    2B    3B    HR    BB     K    SB   err    PA | extra by 1 home | batters starters relief idle | AVG   HR  SB | ERA   W   K  SV | best batter and pitcher                ms";
    }

    void PrintFigures(double ms) override {
        // A double, so that the divisions below keep their fractions: 900 runs in 100 matches are
        // 900 / 200 = 4.5 a side.
        const double sides = 2.0 * matches;
        const auto free = season.GetFreeAgentsTeam()->GetListAllPlayers();
        // Counts the players without a club whose price is still 9 or more.
        const auto idle = std::ranges::count_if(free, [](auto& player) { return player->GetPlayerPrice() >= 9; });
        // Same order as in the heading, from runs to PA, each in six places.
        for (const int figure : {batting.Runs, batting.Hits, batting.DoubleHits, batting.TripleHits, batting.Homeruns, batting.Walks, batting.Strikeouts,
                                 batting.Steals, errors, plays})
            out << Fixed(figure / sides, 2).rightJustified(6);
        // These are shares of matches, not of sides: 9 matches with extra innings out of 100 give
        // 9 percent. The ratings after them leave out batters on the bench and split the pitchers
        // by whether they are in the rotation.
        out << QString(" | %1% %2% %3% |").arg(Fixed(100.0 * extras / matches), 4).arg(Fixed(100.0 * close / matches, 0), 3)
                   .arg(Fixed(100.0 * homeWins / matches, 0), 3)
            << QString(" %1 %2 %3 %4 |").arg(Ratings(season.AllListBatters(), [](auto& batter) { return batter.currentPosition != BaseballBatter::Bench; }), 7)
                   .arg(Ratings(season.AllListPitchers(), [](auto& pitcher) { return pitcher.IsInRotation(); }), 8)
                   .arg(Ratings(season.AllListPitchers(), [](auto& pitcher) { return !pitcher.IsInRotation(); }), 6).arg(idle, 4);
        PrintLeaders();
        const auto name = [&](const QString& id) {
            const auto player = season.GetPlayerById(id);
            // Twelve letters, the comma and a rating of two digits make 16, which fits the 18
            // places. An id that finds no player gives nobody.
            return player ? QString("%1, %2").arg(player->Name.left(12)).arg(player->GetPlayerRating()) : "nobody";
        };
        out << QString(" %1 %2 %3\n").arg(name(season.MvpBatterId), -18).arg(name(season.MvpPitcherId), -18).arg(Fixed(ms, 0), 6);
        // Set back after printing, so that the next line covers just the matches counted from here
        // on.
        matches = homeWins = extras = close = errors = plays = 0;
        batting = {};
    }

    void PrintSeason() override {
        out << "\n     club                              W  L   runs   OPS   ERA  money  batters pitchers\n";
        for (int rank = 1; auto& team : season.GetStandings()) {
            const auto& stats = *season.GetTeamStatsById(team->Id);
            out << QString("%1  %2 %3 %4 %5 %6 %7 %8 %9").arg(rank++, 3).arg((team->City + " " + team->Name).left(30), -31).arg(stats.Wins, 3).arg(stats.Loses, 2)
                       .arg(QString("%1:%2").arg(team->PointsScored).arg(team->PointsAllowed), 8).arg(Fixed(BaseballStatsEngine::GetLineupSeasonOps(*team), 3), 5)
                       .arg(Fixed(BaseballStatsEngine::GetAverageEra(team->listPitchers), 2), 5).arg(Fixed(team->moneyForFreeAgents()), 6)
                       .arg(Ratings(team->BattingLineup(), [](auto&) { return true; }), 7)
                << "  " << Ratings(team->ListStarters(), [](auto&) { return true; }) << "\n";
        }
    }

private:
    void PrintLeaders() {
        using namespace BaseballStatsEngine;
        const auto batters = GetListEligibleBatters(season);
        const auto pitchers = GetListEligiblePitchers(season);
        // Finds the player with the highest value and gives that value, or 0 if there are no
        // players to look at.
        const auto most = [](const auto& players, const auto& value) { return players.empty() ? 0 : double(value(*GetBest(players, value))); };
        const auto count = [&](const auto& players, const auto& value) { return Fixed(most(players, value), 0); };
        // A low ERA is the good one, so it is searched for with the sign turned and turned back
        // for printing: of 2.10 and 3.40, -2.10 is the highest and 2.10 is shown. Saves are looked
        // for among all pitchers, the other figures among the eligible ones.
        out << QString(" %1 %2 %3 |").arg(Fixed(most(batters, [](auto& b) { return b.SeasonAverage(); }), 3))
                   .arg(count(batters, [](auto& b) { return b.SeasonFigures.Homeruns; }), 3).arg(count(batters, [](auto& b) { return b.SeasonFigures.Steals; }), 3)
            << QString(" %1 %2 %3 %4 |").arg(Fixed(-most(pitchers, [](auto& p) { return -p.SeasonEra(); }), 2))
                   .arg(count(pitchers, [](auto& p) { return p.SeasonFigures.Wins; }), 3).arg(count(pitchers, [](auto& p) { return p.SeasonFigures.Strikeouts; }), 3)
                   .arg(count(season.AllListPitchers(), [](auto& p) { return p.SeasonFigures.Saves; }), 3);
    }

    // The average and the best of them.
    template <class List, class Condition> static QString Ratings(const List& players, const Condition& counts) {
        // Ratings of 70, 75 and 83 add up to 228 and give 76/83. Players that the condition turns
        // down count neither for the average nor for the best.
        double sum = 0, count = 0;
        int best = 0;
        for (auto& player : players)
            if (counts(*player)) {
                const int rating = player->GetPlayerRating();
                sum += rating, ++count;
                best = std::max(best, rating);
            }
        // At least 1 in the division, so that a list where nobody counts gives 0/0 as text.
        return Fixed(sum / std::max(1.0, count), 0) + "/" + QString::number(best);
    }

    BaseballSeason& season;
    int matches = 0, homeWins = 0, extras = 0, close = 0, errors = 0, plays = 0;
    BatterFigures batting;
};

}

std::unique_ptr<Report> MakeBaseballReport(Season& season, QTextStream& out) {
    // The cast throws if the season is of another sport. The report holds a reference to the
    // season, which must therefore live longer than the report.
    return std::make_unique<BaseballReport>(dynamic_cast<BaseballSeason&>(season), out);
}
