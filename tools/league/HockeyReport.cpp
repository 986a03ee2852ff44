/*
 * Measures how hockey is played over a season: what a club does in a match, how often games are
 * tight, and how good the players are in each part of the lineup. The lines of the last game day
 * flow into shared counters, which printing the figures empties again. A day that isn't counted
 * before the next one is played is therefore lost to the averages. The club table relies on the
 * season alone.
 */
#include "HockeyMinorTeam.h"
#include "HockeySeason.h"
#include "HockeyStatsEngine.h"
#include "Report.h"

#include <numeric>

namespace {

using Position = HockeyPlayer::PositionType;

class HockeyReport : public Report {
public:
    HockeyReport(HockeySeason& season, QTextStream& out) : Report(season, out), season(season) {}

    void CountMatches() override {
        const auto today = season.GetLastGameDay();
        if (!today) return;
        for (auto& game : today->listGameScores) {
            if (!game->HasBeenPlayed()) continue;
            ++matches;
            // Overtime and a margin of one goal are counted separately, so one game can raise
            // both.
            overtimes += game->WentToOvertime;
            close += game->GetWinnerScore() - game->GetLoserScore() == 1;
            for (const bool isHome : {true, false})
                for (auto& line : game->GetTeamStats(isHome)) all += line;
        }
    }

    QString GetHeading() const override {
        return "goals shots in  blocks  hits  box | extra  by 1 | forwards defence keepers  idle | "
               "goals assists points  player of the year        ms";
    }

    void PrintFigures(double ms) override {
        // The sums hold the lines of both clubs, so 600 goals in 100 matches are 3.00 for a side.
        const double sides = 2.0 * matches;
        const auto& free = season.GetFreeAgentsTeam()->ListPlayers;
        const auto idle = std::ranges::count_if(free, [](auto& player) { return player->GetPlayerRating() >= 80; });
        const auto mvp = season.GetPlayerById(season.MvpPlayerId);
        // The value is used twice: GetBest ranks the players by it, then it is read from the
        // winner to be printed. There must be a player to find, as the result is followed at once.
        const auto best = [&](const auto& value) { return QString::number(value(*HockeyStatsEngine::GetBest(season, value))); };
        out << QString("%1 %2 %3% %4 %5 %6").arg(Fixed(all.Goals / sides, 2), 5).arg(Fixed(all.Shots / sides), 5).arg(100 * all.ShootingPercentage(), 0, 'f', 0)
                   .arg(Fixed(all.Blocks / sides), 6).arg(Fixed(all.Hits / sides), 6).arg(Fixed(all.PenaltiesTime / sides), 4)
            << QString(" | %1% %2% |").arg(Fixed(100.0 * overtimes / matches, 0), 4).arg(Fixed(100.0 * close / matches, 0), 4)
            << QString(" %1 %2 %3 %4 |").arg(Ratings(0, HockeyTeam::FIRST_DEFENDER), 8).arg(Ratings(HockeyTeam::FIRST_DEFENDER, HockeyTeam::GOAL), 7)
                   .arg(Ratings(HockeyTeam::GOAL, HockeyTeam::PLACES), 7).arg(idle, 5)
            << QString(" %1 %2 %3  %4 %5\n").arg(best([](const HockeyPlayer& p) { return p.SeasonFigures.Goals; }), 5)
                   .arg(best([](const HockeyPlayer& p) { return p.SeasonFigures.Assists; }), 7)
                   .arg(best([](const HockeyPlayer& p) { return p.SeasonFigures.Points(); }), 6)
                   .arg(mvp ? QString("%1, %2").arg(mvp->Name.left(14)).arg(mvp->GetPlayerRating()) : "nobody", -20).arg(Fixed(ms, 0), 6);
        matches = overtimes = close = 0;
        all = {};
    }

    void PrintSeason() override {
        out << "\n     club                              W  L OT  goals    pts  money  rating\n";
        for (int rank = 1; auto& team : season.GetStandings()) {
            const auto& stats = *season.GetTeamStatsById(team->Id);
            const int ratings = std::accumulate(team->ListPlayers.begin(), team->ListPlayers.end(), 0, [](int sum, auto& p) { return sum + p->GetPlayerRating(); });
            // Loses includes the defeats in overtime, so they are taken off to show each one in a
            // single column: 30 with 6 in overtime are printed as 24 and 6.
            out << QString("%1  %2 %3 %4 %5 %6 %7 %8 %9\n").arg(rank++, 3).arg((team->City + " " + team->Name).left(30), -31).arg(stats.Wins, 3)
                       .arg(stats.Loses - stats.OvertimeLoses, 2).arg(stats.OvertimeLoses, 2)
                       .arg(QString("%1:%2").arg(team->PointsScored).arg(team->PointsAllowed), 8).arg(stats.GetSeasonPoints(), 4)
                       .arg(Fixed(team->moneyForFreeAgents()), 6).arg(Fixed(double(ratings) / double(team->ListPlayers.size())), 6);
        }
    }

private:
    // The average and the best of those who play there.
    QString Ratings(int from, int to) const {
        // From is included and to is not, so the three calls share the borders FIRST_DEFENDER and
        // GOAL without counting anybody twice. A player whose place is below 0, or PLACES and
        // above, is in none of the groups. Ratings of 70, 80 and 90 give 80/90.
        double sum = 0, count = 0;
        int best = 0;
        for (auto& player : season.GetAllListPlayers())
            if (player->LineupPlace >= from && player->LineupPlace < to) {
                const int rating = player->GetPlayerRating();
                sum += rating, ++count;
                best = std::max(best, rating);
            }
        return Fixed(sum / count, 0) + "/" + QString::number(best);
    }

    HockeySeason& season;
    int matches = 0, overtimes = 0, close = 0;
    HockeyFigures all;
};

}

// Only a hockey season passes the cast; another one makes it throw std::bad_cast.
std::unique_ptr<Report> MakeHockeyReport(Season& season, QTextStream& out) {
    return std::make_unique<HockeyReport>(dynamic_cast<HockeySeason&>(season), out);
}
