/*
 * Sums up football matches from two sources, the figures of each side and the lines of its
 * players, and prints averages for one club in one match. The sums grow with each CountMatches,
 * are read and cleared by PrintFigures, and play no part in the tables of PrintSeason, which show
 * clubs and rosters as they stand at that moment. Those tables end with a look at each position
 * across the league.
 */
#include "FootballSeason.h"
#include "Report.h"

#include <array>

namespace {

using Stats = FootballFigures;

class FootballReport : public Report {
public:
    FootballReport(FootballSeason& season, QTextStream& out) : Report(season, out), season(season) {}

    void CountMatches() override {
        const auto today = season.GetLastGameDay();
        if (!today) return;
        for (auto& game : today->listGameScores) {
            if (!game->HasBeenPlayed()) continue;
            ++matches;
            homeWins += game->HasHomeTeamWon();
            shutouts += game->GetLoserScore() == 0;
            points += game->GetHomeTeamScore() + game->GetVisitorTeamScore();
            for (const bool isHome : {true, false}) {
                const auto& figures = game->GetFigures(isHome);
                // Rushing is taken from the side as a whole and kept in counters of its own, while
                // passing, sacks and kicks come from the players' lines in all.
                runs += figures.RushingPlays;
                yardsRun += figures.RushingYards;
                for (auto& line : game->GetTeamStats(isHome)) all += line;
            }
        }
    }

    QString GetHeading() const override {
        return "points   0  home | passes caught yards  runs yards | sacks  int punts   fg | stars | "
               "thrown   run caught sacked  player of the year       ms";
    }

    void PrintFigures(double ms) override {
        const double sides = 2.0 * matches;
        const auto& free = season.GetFreeAgentsTeam()->ListPlayers;
        const auto stars = std::ranges::count_if(free, [](auto& player) { return player->GetPlayerRating() >= 76; });
        const auto mvp = season.GetPlayerById(season.MvpPlayerId);
        // Averages are for one club, so 4400 points in 100 matches give 4400 / 200 = 22.0. Sides
        // is a double, which keeps the division from cutting off the decimals.
        const auto aSide = [&](int count, int width, int digits = 1) { return QString("%1").arg(Fixed(count / sides, digits), width); };
        // A shutout or a home win happens at most once in a match, so these are divided by matches
        // and not by sides: 57 home wins in 100 matches are 57%.
        out << aSide(points, 6)
            << QString("%1%%2% |").arg(Fixed(100.0 * shutouts / matches, 0), 4).arg(Fixed(100.0 * homeWins / matches, 0), 4)
            << aSide(all.PassingAttempts, 7) << QString("%1%").arg(Fixed(100 * all.PassingPercentage(), 0), 6) << aSide(all.PassingYards, 6, 0)
            << aSide(runs, 6) << aSide(yardsRun, 6, 0) << " |" << aSide(all.PassingSacks, 6) << aSide(all.PassingInterceptions, 5)
            << aSide(all.PuntsMade, 6) << aSide(all.FgMade, 5) << QString(" | %1 |").arg(stars, 5)
            << QString(" %1 %2 %3 %4").arg(Best<&Stats::PassingYards>(), 6).arg(Best<&Stats::RushingYards>(), 5).arg(Best<&Stats::ReceivingYards>(), 6)
                   .arg(Best<&Stats::DefenseSacks>(), 6)
            << QString("  %1%2\n").arg(mvp ? QString("%1, %2").arg(mvp->Name.left(14)).arg(mvp->GetPlayerRating()) : "nobody", -20).arg(Fixed(ms, 0), 6);
        matches = homeWins = shutouts = points = runs = yardsRun = 0;
        all = {};
    }

    void PrintSeason() override {
        out << "\n     club                              W  L   points  money  attack defence\n";
        for (int rank = 1; auto& team : season.GetStandings()) {
            const auto& stats = *season.GetTeamStatsById(team->Id);
            const auto rating = [](const auto& players) {
                double sum = 0;
                for (auto& player : players) sum += player->GetPlayerRating();
                return sum / double(players.size());
            };
            out << QString("%1  %2 %3 %4 %5 %6 %7 %8\n").arg(rank++, 3).arg((team->City + " " + team->Name).left(30), -31).arg(stats.Wins, 3).arg(stats.Loses, 2)
                       .arg(QString("%1:%2").arg(team->PointsScored).arg(team->PointsAllowed), 8).arg(Fixed(team->moneyForFreeAgents()), 6)
                       .arg(Fixed(rating(team->GetListPlayersOnOffense())), 7).arg(Fixed(rating(team->GetListPlayersOnDefense())), 7);
        }
        PrintPositions();
    }

private:
    // Who starts, who sits behind him, and the best.
    void PrintPositions() const {
        struct Seen { int starters = 0, sum = 0, others = 0, sumOfOthers = 0, best = 0; };
        // The defaults in Seen start each element at zero, though the array has no initializer of
        // its own.
        std::array<Seen, FootballPlayer::POSITIONS> seen;
        for (auto& team : season.ListTeams)
            for (int position = 0; position < FootballPlayer::POSITIONS; ++position)
                for (int place = 0; auto& player : team->GetListPlayersAtPosition(position)) {
                    // Place starts at 0 for each club and position and follows the order of the
                    // list, so the split relies on starters coming first. Where the field needs 2
                    // and a club has 3, places 0 and 1 start and place 2 is on the bench.
                    Seen& there = seen[position];
                    const int rating = player->GetPlayerRating();
                    if (place++ < FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(position)) ++there.starters, there.sum += rating;
                    else ++there.others, there.sumOfOthers += rating;
                    there.best = std::max(there.best, rating);
                }
        out << "\nposition  start  bench  best\n";
        for (int position = 0; position < FootballPlayer::POSITIONS; ++position) {
            // The players of all clubs are averaged together, so a club with a long bench weighs
            // more in that column. A dash shows that no club has anybody behind its starters.
            const Seen& there = seen[position];
            out << QString("%1 %2 %3 %4\n").arg(position, 8).arg(Fixed(double(there.sum) / there.starters), 6)
                       .arg(there.others ? Fixed(double(there.sumOfOthers) / there.others) : "-", 6).arg(there.best, 5);
        }
    }

    // The figure is a member pointer fixed at compile time, so another column needs just another
    // call. The search begins at 0, which is also the answer when nobody has more.
    template <int Stats::*figure> int Best() const {
        int best = 0;
        for (auto& player : season.GetAllListPlayers()) best = std::max(best, player->SeasonFigures.*figure);
        return best;
    }

    FootballSeason& season;
    int matches = 0, homeWins = 0, shutouts = 0, points = 0, runs = 0, yardsRun = 0;
    Stats all;
};

}

// Throws std::bad_cast for the season of another sport.
std::unique_ptr<Report> MakeFootballReport(Season& season, QTextStream& out) {
    return std::make_unique<FootballReport>(dynamic_cast<FootballSeason&>(season), out);
}
