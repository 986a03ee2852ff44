/*
 * Generates soccer clubs and lets them play many matches, to compare the results with fixed
 * figures of real leagues and to show what each strategy changes. Play draws two clubs, lets the
 * caller prepare them, runs the match action by action with the caller watching, and hands over
 * the finished game. The clubs live on from match to match, so what is set on them stays until it
 * is set again. Sums collects one side at a time, which lets PrintMatches add both and
 * PrintTactics keep them apart.
 */
#include "Matches.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "SoccerDataContainer.h"
#include "SoccerGame.h"
#include "SoccerTeam.h"
#include "SoccerTeamData.h"

#include <QElapsedTimer>

namespace {

using League = std::vector<std::shared_ptr<SoccerTeam>>;
using Strategies = SoccerGameStrategies;

QString Fixed(double value, int digits) { return QString::number(value, 'f', digits); }

std::vector<League> Leagues() {
    auto& soccer = SoccerDataContainer::Instance();
    std::vector<League> leagues;
    for (auto& country : soccer.GetSoccerTeamData().ListCountries) {
        const auto rosters = soccer.GetExistingPlayersFromCountry(country.Name);
        // The reference is good until the next emplace_back may move the leagues, so it is used
        // within one turn of this loop alone.
        auto& league = leagues.emplace_back();
        for (auto& city : country.ListCities) {
            league.push_back(std::make_shared<SoccerTeam>(city.name, "FC", city.color));
            league.back()->GenerateTeam(rosters, SeasonConfig());
        }
    }
    return leagues;
}

double Strength(const SoccerTeam& team) {
    double sum = 0;
    for (auto& player : team.GetListPlayingPlayers()) sum += player->GetPlayerRating();
    // The divisor is fixed at a full eleven, so a shorter list lowers the strength instead of
    // being averaged out.
    return sum / 11;
}

// Plays between two clubs of one league, drawn anew each time.
template <class Prepare, class Watch, class Count> void Play(int games, const Prepare& prepare, const Watch& watch, const Count& count) {
    // Built at the first call and then kept. Being in a template, there is one set for each
    // combination of function types: PrintMatches and PrintTactics have their own clubs, but all
    // rows of the tactics table share one set.
    static const auto leagues = Leagues();
    while (games > 0) {
        auto& league = leagues[RandomExtension::NextInt(int(leagues.size()) - 1)];
        const auto home = ListExtensions::Sample(league), visitor = ListExtensions::Sample(league);
        // Neither club is used and games isn't lowered, so the number of finished matches is
        // exact. Some league must have two clubs for this to end.
        if (home == visitor) continue;
        prepare(*home, *visitor);
        SoccerGame game(home, visitor);
        while (!game.IsFinished()) {
            // Watch sees the state after each action, the last one included.
            game.PlayNextAction();
            watch(game);
        }
        count(game);
        --games;
    }
}

// Of both sides, or of one.
struct Sums {
    double matches = 0, goals = 0, shots = 0, onTarget = 0, passes = 0, passesMade = 0, fouls = 0, yellows = 0, reds = 0;

    // Adds one side and leaves matches alone, so a caller who needs that number raises it once for
    // each game. Goals come from the score, the rest from the lines of the players.
    void Add(const SoccerGame& game, bool isHome) {
        goals += isHome ? game.HomeScore : game.VisitorScore;
        for (auto& [playerId, line] : game.GetTeamStats(isHome)) {
            shots += line.Shots, onTarget += line.ShotsOnTarget;
            passes += line.PassesAttempted, passesMade += line.PassesCompleted;
            fouls += line.Fouls, yellows += line.YellowCards, reds += line.RedCards;
        }
    }
};

}

void PrintMatches(int games, QTextStream& out) {
    struct Row : Sums {
        double drawn = 0, homeWon = 0, betterWon = 0;
    };
    constexpr int GAPS = 6;
    Row all, rows[GAPS];
    QElapsedTimer timer;
    // Started before Play, so the time includes generating the clubs when this is the first call.
    timer.start();
    Play(games, [](auto&, auto&) {}, [](auto&) {}, [&](const SoccerGame& game) {
        const double gap = Strength(*game.HomeTeam) - Strength(*game.VisitorTeam);
        const int difference = game.HomeScore - game.VisitorScore;
        // Each match goes into the total and into one row two rating points wide: a gap of 3.4
        // gives index 1, and one of 13 gives 6, which is held at the last row, 5.
        for (Row* row : {&all, &rows[std::min(GAPS - 1, int(std::abs(gap) / 2))]}) {
            ++row->matches;
            row->drawn += difference == 0;
            row->homeWon += difference > 0;
            // Both factors have the same sign when the better club won. A home side weaker by 3
            // that loses by 2 gives -2 * -3 = 6, while a draw gives 0.
            row->betterWon += difference * gap > 0;
            row->Add(game, true), row->Add(game, false);
        }
    });
    const double ms = double(timer.nsecsElapsed()) / 1e6;

    // An empty whole gives 0% instead of a division by zero, which a gap without matches would
    // otherwise cause.
    const auto percent = [](double part, double whole) { return Fixed(whole == 0 ? 0 : 100 * part / whole, 0) + "%"; };
    // The last column is text written into the calls below, not something computed.
    const auto line = [&](const char* what, const QString& here, const char* real) {
        out << QString("%1 %2 %3\n").arg(what, -16).arg(here, 6).arg(real, 14);
    };
    const double n = all.matches;
    out << "\na match             here   real leagues\n";
    line("goals", Fixed(all.goals / n, 2), "2.7");
    line("shots", Fixed(all.shots / n, 1), "25");
    line("on target", Fixed(all.onTarget / n, 1), "9");
    line("passes arrive", percent(all.passesMade, all.passes), "81%");
    line("fouls", Fixed(all.fouls / n, 1), "22");
    line("yellow cards", Fixed(all.yellows / n, 2), "3.9");
    line("red cards", Fixed(all.reds / n, 2), "0.2");
    line("drawn", percent(all.drawn, n), "25%");
    line("won at home", percent(all.homeWon, n), "44%");
    // Whatever is neither drawn nor won at home was won away, so the three shares add up to the
    // whole before rounding.
    line("won away", percent(n - all.drawn - all.homeWon, n), "31%");

    out << "\nrating gap   matches  better club wins  drawn  loses  goals  shots  passes  fouls  yellow   red\n";
    for (int i = 0; i < GAPS; ++i) {
        const Row& row = rows[i];
        // A row without matches is divided by 1 and shows averages of 0, while its column of
        // matches still says 0.
        const double count = std::max(1.0, row.matches);
        // The labels repeat the width of 2 by which the gap was divided above, so both must change
        // together. Row 1 reads "2 to 4" and row 5 "10 and more".
        out << QString("%1 %2 %3 %4 %5 %6 ").arg(i == GAPS - 1 ? QString("%1 and more").arg(2 * i) : QString("%1 to %2").arg(2 * i).arg(2 * i + 2), -11)
                   .arg(row.matches, 8).arg(percent(row.betterWon, row.matches), 17).arg(percent(row.drawn, row.matches), 6)
                   .arg(percent(row.matches - row.betterWon - row.drawn, row.matches), 6).arg(Fixed(row.goals / count, 2), 6)
            << QString("%1 %2 %3 %4 %5\n").arg(Fixed(row.shots / count, 1), 6).arg(percent(row.passesMade, row.passes), 7)
                   .arg(Fixed(row.fouls / count, 1), 6).arg(Fixed(row.yellows / count, 2), 7).arg(Fixed(row.reds / count, 2), 5);
    }
    out << "\n" << n << " matches in " << Fixed(ms, 0) << " ms\n";
}

void PrintTactics(int games, QTextStream& out) {
    struct Tactic {
        const char* name;
        void (*choose)(Strategies&);
    };
    // The lambdas capture nothing, which is what lets them become plain function pointers in a
    // constant table. The first entry changes nothing and is the row to compare the others with;
    // each of the others sets a single strategy.
    static constexpr Tactic TACTICS[] = {
        {"none", [](Strategies&) {}},
        {"soft tackles", [](Strategies& s) { s.TackleStrategy = Strategies::SoftTackle; }},
        {"hard tackles", [](Strategies& s) { s.TackleStrategy = Strategies::AggressiveTackle; }},
        {"hard pressing", [](Strategies& s) { s.PressingStrategy = Strategies::HardPressing; }},
        {"over the wings", [](Strategies& s) { s.OffenseStrategy = Strategies::Wings; }},
        {"through the centre", [](Strategies& s) { s.OffenseStrategy = Strategies::Center; }},
        {"short passes", [](Strategies& s) { s.PassingStrategy = Strategies::ShortPassing; }},
        {"long passes", [](Strategies& s) { s.PassingStrategy = Strategies::LongPassing; }},
        {"patient", [](Strategies& s) { s.OffensePacingStrategy = Strategies::Patient; }},
        {"impatient", [](Strategies& s) { s.OffensePacingStrategy = Strategies::NotPatient; }},
        {"few long shots", [](Strategies& s) { s.LongRangShootingStrategy = Strategies::RareLongShots; }},
        {"many long shots", [](Strategies& s) { s.LongRangShootingStrategy = Strategies::OftenLongShots; }},
        {"short goal kicks", [](Strategies& s) { s.GoaliePassingStrategy = Strategies::ShortGoalKick; }},
        {"long goal kicks", [](Strategies& s) { s.GoaliePassingStrategy = Strategies::LongGoalKick; }},
        {"few dribbles", [](Strategies& s) { s.MidFieldMovingFrequency = Strategies::RarelyMoving; }},
        {"many dribbles", [](Strategies& s) { s.MidFieldMovingFrequency = Strategies::OftenMoving; }},
    };
    out << "\ntactic              points  goals  shots  passes  arrive  fouls  cards  centre | goals against  shots against\n";
    for (auto& [name, choose] : TACTICS) {
        Sums own, other;
        int points = 0;
        double attacks = 0, centralAttacks = 0;
        const auto prepare = [&](SoccerTeam& home, SoccerTeam& visitor) {
            // The visitor gets the defaults before choose changes them, and both clubs are set for
            // each match. A club that was host before would otherwise bring its last tactic along
            // as a visitor.
            Strategies strategies;
            visitor.SetStrategies(strategies);
            choose(strategies);
            home.SetStrategies(strategies);
        };
        const auto watch = [&](const SoccerGame& game) {
            // Counts actions that leave the ball with the home team in attack, not separate
            // attacks: a long spell there adds many. If 40 of 100 such actions are neither left
            // nor right, the centre column says 40%.
            if (!game.IsBallAtHomeTeam || game.CurrentBallPositionY != SoccerPlayer::Attack) return;
            ++attacks;
            centralAttacks += game.CurrentBallPositionX != SoccerPlayer::Left && game.CurrentBallPositionX != SoccerPlayer::Right;
        };
        Play(games, prepare, watch, [&](const SoccerGame& game) {
            // Three for a win, and the comparison itself gives 1 for a draw or 0 for a defeat.
            // With 5 wins and 3 draws in 10 games that is 18 points, or 1.80 a game.
            points += game.HomeScore > game.VisitorScore ? 3 : game.HomeScore == game.VisitorScore;
            own.Add(game, true);
            other.Add(game, false);
        });
        out << QString("%1 %2 %3 %4 %5 %6% %7 %8 ").arg(name, -19).arg(Fixed(double(points) / games, 2), 6).arg(Fixed(own.goals / games, 2), 6)
                   .arg(Fixed(own.shots / games, 2), 6).arg(Fixed(own.passes / games, 1), 7).arg(Fixed(100 * own.passesMade / own.passes, 0), 6)
                   .arg(Fixed(own.fouls / games, 2), 6).arg(Fixed((own.yellows + own.reds) / games, 2), 6)
            << QString("%1% | %2 %3\n").arg(Fixed(100 * centralAttacks / attacks, 0), 6).arg(Fixed(other.goals / games, 2), 13).arg(Fixed(other.shots / games, 2), 14);
        // Each row takes a whole set of games, so it is shown as soon as it is ready.
        out.flush();
    }
}
