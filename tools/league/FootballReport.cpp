#include "FootballSeason.h"
#include "Report.h"

#include <array>

namespace {

using Stats = FootballFigures;

class FootballReport : public Report {
public:
    FootballReport(FootballSeason& season, QTextStream& out) : season(season), out(out) {}

    void CountDay() override {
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
                runs += figures.RushingPlays;
                yardsRun += figures.RushingYards;
                for (auto& line : game->GetTeamStats(isHome)) all += line;
            }
        }
    }

    void PrintHeading() override {
        out << "\nyear  champion          points   0  home | passes caught yards  runs yards | sacks  int punts   fg | wins | squads   payroll  free stars | "
               "thrown   run caught sacked  player of the year       ms\n";
    }

    void PrintYear(int year, double ms) override {
        std::vector<double> wins, squads, payrolls;
        for (auto& stats : season.ListTeamsStats) wins.push_back(stats.Wins);
        for (auto& team : season.ListTeams) {
            squads.push_back(double(team->ListPlayers.size()));
            payrolls.push_back(team->currentPayroll());
        }
        const double sides = 2.0 * matches;
        const auto& free = season.GetFreeAgentsTeam()->ListPlayers;
        const auto stars = std::ranges::count_if(free, [](auto& player) { return player->GetPlayerRating() >= 76; });
        const auto champion = season.GetTeamById(season.PlayoffsChampionTeamId);
        const auto mvp = season.GetPlayerById(season.MvpPlayerId);
        const auto aSide = [&](int count, int width, int digits = 1) { return QString("%1").arg(Fixed(count / sides, digits), width); };
        out << QString("%1  %2").arg(year, 4).arg((champion ? champion->City : "none").left(16), -17) << aSide(points, 6)
            << QString("%1%%2% |").arg(Fixed(100.0 * shutouts / matches, 0), 4).arg(Fixed(100.0 * homeWins / matches, 0), 4)
            << aSide(all.PassingAttempts, 7) << QString("%1%").arg(Fixed(100 * all.PassingPercentage(), 0), 6) << aSide(all.PassingYards, 6, 0)
            << aSide(runs, 6) << aSide(yardsRun, 6, 0) << " |" << aSide(all.PassingSacks, 6) << aSide(all.PassingInterceptions, 5)
            << aSide(all.PuntsMade, 6) << aSide(all.FgMade, 5) << QString(" | %1 |").arg(Range(wins), 4)
            << QString("%1 %2 %3 %4 |").arg(Range(squads), 7).arg(Range(payrolls), 9).arg(free.size(), 5).arg(stars, 5)
            << QString(" %1 %2 %3 %4").arg(Best<&Stats::PassingYards>(), 6).arg(Best<&Stats::RushingYards>(), 5).arg(Best<&Stats::ReceivingYards>(), 6)
                   .arg(Best<&Stats::DefenseSacks>(), 6)
            << QString("  %1%2\n").arg(mvp ? QString("%1, %2").arg(mvp->Name.left(14)).arg(mvp->GetPlayerRating()) : "nobody", -20).arg(Fixed(ms, 0), 6);
        out.flush();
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
        std::array<Seen, FootballPlayer::POSITIONS> seen;
        for (auto& team : season.ListTeams)
            for (int position = 0; position < FootballPlayer::POSITIONS; ++position)
                for (int place = 0; auto& player : team->GetListPlayersAtPosition(position)) {
                    Seen& there = seen[position];
                    const int rating = player->GetPlayerRating();
                    if (place++ < FootballTeam::GetRequireNumberOfPlayersAtPositionOnField(position)) ++there.starters, there.sum += rating;
                    else ++there.others, there.sumOfOthers += rating;
                    there.best = std::max(there.best, rating);
                }
        out << "\nposition  start  bench  best\n";
        for (int position = 0; position < FootballPlayer::POSITIONS; ++position) {
            const Seen& there = seen[position];
            out << QString("%1 %2 %3 %4\n").arg(position, 8).arg(Fixed(double(there.sum) / there.starters), 6)
                       .arg(there.others ? Fixed(double(there.sumOfOthers) / there.others) : "-", 6).arg(there.best, 5);
        }
    }

    template <int Stats::*figure> int Best() const {
        int best = 0;
        for (auto& player : season.GetAllListPlayers()) best = std::max(best, player->SeasonFigures.*figure);
        return best;
    }

    FootballSeason& season;
    QTextStream& out;
    int matches = 0, homeWins = 0, shutouts = 0, points = 0, runs = 0, yardsRun = 0;
    Stats all;
};

}

std::unique_ptr<Report> MakeFootballReport(Season& season, QTextStream& out) {
    return std::make_unique<FootballReport>(dynamic_cast<FootballSeason&>(season), out);
}
