/*
 * Plays single matches between the clubs of a season, for whichever sport is current, and measures
 * the results. Play picks the clubs, gets them ready and runs each match, while its callers hand
 * in one function to prepare the home club and one to take the result. PrintMatches uses the
 * second to gather the sport's own summary rows; PrintTactics uses both, to force a choice on the
 * home club and to put the old one back.
 */
#include "LeagueMatches.h"
#include "DataContainer.h"
#include "GameDay.h"
#include "ListExtensions.h"
#include "Season.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"

#include <QElapsedTimer>

namespace {

QString Fixed(double value, int digits) { return QString::number(value, 'f', digits); }

double Strength(const SportsTeam& team) {
    double sum = 0;
    const auto players = team.GetListAllPlayers();
    for (auto& player : players) sum += player->GetPlayerRating();
    return sum / double(players.size());
}

// Each club is host for its share of them, one after the other: whoever sticks to a tactic is known for it. Both are fresh each time,
// and nothing is kept.
template <class Prepare, class Count> void Play(Season& season, int games, const Prepare& prepare, const Count& count) {
    const auto teams = season.GetListTeams();
    for (int played = 0; played < games;) {
        // Spreads the hosts over the games: with 30 clubs and 300 games, games 0 to 9 go to club 0
        // and game 299 to 299 * 30 / 300 = 29. As played stays below games, the index stays below
        // the number of clubs.
        const auto home = teams[std::size_t(played) * teams.size() / std::size_t(games)], visitor = ListExtensions::Sample(teams);
        // Drawing the host itself is repeated without counting, so there must be at least two
        // clubs or the loop won't end.
        if (home == visitor) continue;
        for (auto& team : {home, visitor}) {
            team->FillEmptyPlayerSpots(DataContainer::Instance().GetListLastNames());       // in summer some have left
            team->ApplyEnergyBonus(100);
            team->OrganizePositions();
        }
        prepare(*home);
        const auto day = season.MakeGameDay();
        day->AddGame(home->Id, visitor->Id);
        const auto game = day->GetGames()[0];
        season.PlayGame(*game);
        count(*game, *home, *visitor);
        ++played;
    }
}

}

void PrintMatches(Season& season, int games, QTextStream& out) {
    int homeWon = 0, betterWon = 0, drawn = 0, score = 0;
    std::vector<std::pair<QString, double>> figures;
    QElapsedTimer timer;
    timer.start();
    Play(season, games, [](auto&) {}, [&](const GameScore& game, const SportsTeam& home, const SportsTeam& visitor) {
        const int margin = game.GetHomeTeamScore() - game.GetVisitorTeamScore();
        score += game.GetHomeTeamScore() + game.GetVisitorTeamScore();
        homeWon += margin > 0, drawn += margin == 0;
        // Positive when the stronger club won: a home club weaker by 2 that loses by 3 gives -3 *
        // -2 = 6. Draws and equal strengths give 0 and don't count.
        betterWon += margin * (Strength(home) - Strength(visitor)) > 0;
        const auto rows = Sport::Current().Tables().Summary(game);
        // Rows are summed by index, so Summary must keep one order for all matches. Growing keeps
        // the old sums and starts new ones at 0.
        figures.resize(std::max(figures.size(), rows.size()));
        for (std::size_t i = 0; i < rows.size(); ++i) {
            // Shares are fractions, and 50 turns the sum of two into their mean in percent: (0.4 +
            // 0.5) * 50 = 45. Other rows are the total of both clubs.
            const bool isShare = rows[i].Shown == SportTables::Percentage;
            figures[i].first = rows[i].Label;
            figures[i].second += (rows[i].Home + rows[i].Visitor) * (isShare ? 50 : 1);
        }
    });
    const auto line = [&](const QString& what, double sum, int digits) { out << QString("%1 %2\n").arg(what, -20).arg(Fixed(sum / games, digits), 8); };
    out << "\na match, both clubs\n";
    line("score", score, 1);
    for (auto& [label, sum] : figures) line(label, sum, 1);
    line("home won, %", 100.0 * homeWon, 0);
    line("better won, %", 100.0 * betterWon, 0);
    line("drawn, %", 100.0 * drawn, 0);
    out << "\n" << games << " matches in " << timer.elapsed() << " ms\n";
}

void PrintTactics(Season& season, int games, QTextStream& out) {
    const auto tactics = [](SportsTeam& team) { return Sport::Current().Tables().Tactics(team); };
    // Titles and choices are read from the first club, so the others must offer the same tactics
    // in the same order.
    const auto known = tactics(*season.GetListTeams()[0]);
    out << "\ntactic                                     won  scored  conceded\n";
    for (std::size_t which = 0; which < known.size(); ++which)
        for (int choice = 0; choice < known[which].Choices.size(); ++choice) {
            int won = 0, scored = 0, conceded = 0, usual = 0;
            const auto choose = [&](SportsTeam& home) {
                const auto tactic = tactics(home)[which];
                // One variable is enough, because Play finishes each match before it prepares the
                // next. Without the way back, the club would take the forced choice into later
                // matches.
                usual = tactic.Get();
                tactic.Set(choice);
            };
            Play(season, games, choose, [&](const GameScore& game, SportsTeam& home, auto&) {
                tactics(home)[which].Set(usual);
                won += game.HasHomeTeamWon();
                scored += game.GetHomeTeamScore(), conceded += game.GetVisitorTeamScore();
            });
            out << QString("%1 %2% %3 %4\n").arg(known[which].Title + ": " + known[which].Choices[choice], -40).arg(Fixed(100.0 * won / games, 0), 4)
                       .arg(Fixed(double(scored) / games, 2), 7).arg(Fixed(double(conceded) / games, 2), 9);
            out.flush();
        }
}
