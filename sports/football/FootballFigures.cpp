/*
 * Works out averages from the counted figures and adds one set of figures to another. The averages
 * all go through Ratio, and the sum runs over a table of member pointers, so a new figure needs a
 * place in the struct, in that table and in the saved list.
 */
#include "FootballFigures.h"
#include "NumberExtensions.h"
#include "Saved.h"

SAVED(FootballFigures, PassingAttempts, PassingMade, PassingYards, PassingTouchdowns, PassingInterceptions, PassingSacks, ReceivingTargets,
      Receptions, ReceivingYards, ReceivedTouchdowns, RushingAttempts, RushingYards, RushedTouchdowns, DefenseInterceptions, DefenseSacks,
      DefenseTackles, FgAttempts, FgMade, FgYards, PuntsMade, PuntsYards)

using NumberExtensions::Ratio;
using Figures = FootballFigures;

double FootballFigures::PassingPercentage() const { return Ratio(PassingMade, PassingAttempts); }
// Divided by completions, not by attempts: 200 yards from 20 caught of 30 thrown make 10.
double FootballFigures::YardsPerPass() const { return Ratio(PassingYards, PassingMade); }
double FootballFigures::YardsPerRush() const { return Ratio(RushingYards, RushingAttempts); }
double FootballFigures::ReceivingPercentage() const { return Ratio(Receptions, ReceivingTargets); }
double FootballFigures::YardsPerReception() const { return Ratio(ReceivingYards, Receptions); }
double FootballFigures::FieldGoalPercentage() const { return Ratio(FgMade, FgAttempts); }
double FootballFigures::YardsPerPunt() const { return Ratio(PuntsYards, PuntsMade); }
// Misses add neither yards nor a made kick, so they leave this average alone.
double FootballFigures::YardsPerFieldGoal() const { return Ratio(FgYards, FgMade); }

FootballFigures& FootballFigures::operator+=(const FootballFigures& other) {
    static constexpr int Figures::*ALL[] = {
        &Figures::PassingAttempts, &Figures::PassingMade, &Figures::PassingYards, &Figures::PassingTouchdowns, &Figures::PassingInterceptions,
        &Figures::PassingSacks, &Figures::ReceivingTargets, &Figures::Receptions, &Figures::ReceivingYards, &Figures::ReceivedTouchdowns,
        &Figures::RushingAttempts, &Figures::RushingYards, &Figures::RushedTouchdowns, &Figures::DefenseInterceptions, &Figures::DefenseSacks,
        &Figures::DefenseTackles, &Figures::FgAttempts, &Figures::FgMade, &Figures::FgYards, &Figures::PuntsMade, &Figures::PuntsYards};
    // A figure added to the struct but not to ALL stops the build here. Just the number is
    // compared, so one listed twice in place of another would pass.
    static_assert(sizeof(Figures) == std::size(ALL) * sizeof(int), "every figure is added up");
    // Adding a set to itself works too and doubles it, as each figure is read and written on its
    // own.
    for (const auto figure : ALL) this->*figure += other.*figure;
    return *this;
}
