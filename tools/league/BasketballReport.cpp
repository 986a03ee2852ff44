/*
 * Adds up basketball games day by day and turns the sums into one line of averages, with a table
 * of clubs beside it. CountMatches has to run once after each day played, since it looks at the
 * last game day alone and would count it again if called twice. PrintFigures divides the sums by
 * the games counted and then clears them, so it closes a season. The table comes straight from the
 * season and needs no counting beforehand.
 */
#include "BasketballSeason.h"
#include "BasketballStatsEngine.h"
#include "Report.h"

#include <numeric>

namespace {

class BasketballReport : public Report {
public:
    BasketballReport(BasketballSeason& season, QTextStream& out) : Report(season, out), season(season) {}

    void CountMatches() override {
        const auto today = season.GetLastGameDay();
        if (!today) return;
        for (auto& game : today->listGameScores) {
            if (!game->HasBeenPlayed()) continue;
            const int margin = game->GetWinnerScore() - game->GetLoserScore();
            ++matches;
            // Both limits are inclusive: a win by 5 is close, one by 20 is a rout, and one by 6 to
            // 19 is neither.
            close += margin <= 5;
            routs += margin >= 20;
            for (const bool isHome : {true, false}) all += game->GetSum(isHome);
        }
    }

    QString GetHeading() const override {
        return "points shots threes rebounds assists blocks | by 5  by 20 | ratings young prime  idle | "
               "points rebounds assists  player of the year        ms";
    }

    void PrintFigures(double ms) override {
        // Each match adds two sides to the sums, so 22000 points in 100 matches make 110 for a
        // club.
        const double sides = 2.0 * matches;
        const auto& free = season.GetFreeAgentsTeam()->ListPlayers;
        const auto idle = std::ranges::count_if(free, [](auto& player) { return player->GetPlayerRating() >= 85; });
        const auto mvp = season.GetPlayerById(season.MvpPlayerId);
        const auto best = [&](const auto& value) {
            // Whoever has 40 games or fewer is ranked as 0, so that a high average from a few
            // games can't win. A dash stands for nobody found.
            const auto player = BasketballStatsEngine::GetBest(season, [&](auto& player) { return player.SeasonGames > 40 ? value(player) : 0; });
            return player ? Fixed(value(*player)) : "-";
        };
        out << QString("%1 %2% %3% %4 %5 %6").arg(Fixed(all.Points() / sides), 6)
                   .arg(100 * all.ShootingPercentage(), 4, 'f', 0).arg(100 * all.ThreePointersPercentage(), 5, 'f', 0).arg(Fixed(all.Rebounds() / sides), 8)
                   .arg(Fixed(all.Assists / sides), 7).arg(Fixed(all.Blocks / sides), 6)
            << QString(" | %1% %2% |").arg(Fixed(100.0 * close / matches, 0), 4).arg(Fixed(100.0 * routs / matches, 0), 4)
            << QString(" %1 %2 %3 %4 |").arg(Ratings(0, 99), 7).arg(Ratings(0, 20), 5).arg(Ratings(25, 29), 5).arg(idle, 5)
            << QString(" %1 %2 %3  %4 %5\n").arg(best([](const BasketballPlayer& p) { return p.GetSeasonPtsPerGame(); }), 6)
                   .arg(best([](const BasketballPlayer& p) { return p.GetSeasonReboundsPerGame(); }), 8)
                   .arg(best([](const BasketballPlayer& p) { return p.GetSeasonAssistsPerGame(); }), 7)
                   .arg(mvp ? QString("%1, %2").arg(mvp->Name.left(14)).arg(mvp->GetPlayerRating()) : "nobody", -20).arg(Fixed(ms, 0), 6);
        // Without this the next averages would still hold the old games.
        matches = close = routs = 0;
        all = {};
    }

    void PrintSeason() override {
        out << "\n     club                              W  L      points  money  rating\n";
        for (int rank = 1; auto& team : season.GetStandings()) {
            const auto& stats = *season.GetTeamStatsById(team->Id);
            const int ratings = std::accumulate(team->ListPlayers.begin(), team->ListPlayers.end(), 0, [](int sum, auto& p) { return sum + p->GetPlayerRating(); });
            out << QString("%1  %2 %3 %4 %5 %6 %7\n").arg(rank++, 3).arg((team->City + " " + team->Name).left(30), -31).arg(stats.Wins, 3).arg(stats.Loses, 2)
                       .arg(QString("%1:%2").arg(team->PointsScored).arg(team->PointsAllowed), 11).arg(Fixed(team->moneyForFreeAgents()), 6)
                       .arg(Fixed(double(ratings) / double(team->ListPlayers.size())), 6);
        }
    }

private:
    // The average of everybody of that age.
    QString Ratings(int from, int to) const {
        // Both ages belong to the range, so 25 to 29 covers five years. When nobody fits, a dash
        // is given instead of dividing by zero.
        double sum = 0, count = 0;
        for (auto& player : season.GetAllListPlayers())
            if (player->Age >= from && player->Age <= to) sum += player->GetPlayerRating(), ++count;
        return count == 0 ? "-" : Fixed(sum / count);
    }

    BasketballSeason& season;
    int matches = 0, close = 0, routs = 0;
    BasketballFigures all;
};

}

std::unique_ptr<Report> MakeBasketballReport(Season& season, QTextStream& out) {
    // The cast throws std::bad_cast if the season is of another sport. The report keeps a
    // reference, so the season must outlive it.
    return std::make_unique<BasketballReport>(dynamic_cast<BasketballSeason&>(season), out);
}
