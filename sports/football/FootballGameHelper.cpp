/*
 * Turns the players' ratings and season averages, with the plays and coaching styles in Play, into
 * the numbers a match is decided by. The chances come back in percent and nothing is rolled for
 * them here, while the two Draw functions roll for themselves, so asking twice gives different
 * yards. Nothing is kept between calls. A Play only refers to its two strategies, which must
 * outlive it.
 */
#include "FootballGameHelper.h"
#include "FootballGameConsts.h"
#include "FootballPlayer.h"
#include "RandomExtension.h"
#include "SportsTeam.h"

using Strategy = FootballGameStrategy;

namespace {

constexpr int PASSING_SHORT_COACH = 1, PASSING_MEDIUM_COACH = 2;

// Coaches who think in passes have theirs: the short ones or the long ones.
bool IsPlayOf(int coaching, const Strategy& offense) {
    return (coaching == PASSING_SHORT_COACH && offense.distanceType == 0) || (coaching == PASSING_MEDIUM_COACH && offense.distanceType == 1);
}

// Of a runner's usual yards: mostly less than half of them, and sometimes nobody is left to catch him.
double DrawShareOfYards() {
    // Up to a roll of 55 open is 0 and only the first term counts: 50 gives 0.4. Above that the
    // square takes over: 100 gives 0.8 + 20 = 20.8 times the usual yards.
    const double x = RandomExtension::RollGaussianD100() / 100.0, open = std::max(0.0, (x - 0.55) / 0.45);
    return 0.8 * x + 20 * open * open;
}

}

// A defender 15 points better gets 5 percent, or 10 when the play was countered. One who is no
// better has only the 5 for the counter.
double FootballGameHelper::GetBreakthroughChance(const FootballPlayer& lineman, const FootballPlayer& defender, const Play& play) {
    const int lead = defender.GetDefensiveRatingForPlay(play.IsRun(), false) - lineman.GetOffensiveRatingForPlay(play.IsRun(), false);
    return std::max(0, lead) / 3.0 + (play.IsCountered() ? 5 : 0);
}

double FootballGameHelper::GetSackChance(const FootballPlayer& quarterback, const FootballPlayer& defender, bool isCountered, int protection) {
    constexpr double WEIGHT_OF_DEFENDER = 1.1 * 13, PER_PLAY = 100.0 / FootballGameConsts::PLAYS_PER_GAME;
    // Figures by the game become percent by the play: 2 sacks a game are 2 * 100 / 160 = 1.25.
    const double taken = quarterback.GetSacksPerGame() * PER_PLAY, made = defender.GetSacksPerGame() * PER_PLAY * WEIGHT_OF_DEFENDER;
    // The mean of both men's figures, so 4 points of protection lower the chance by 1. It never
    // falls below 1 percent.
    return std::max(1.0, (taken - protection / 2.0 + made * (isCountered ? 2 : 1)) / 2);
}

// The kick goes ten yards further than the line.
double FootballGameHelper::GetFieldGoalChance(const FootballPlayer& kicker, int distanceToGoal) {
    constexpr int LONGEST = 64, SAFE = 30, SAFE_CHANCE = 94;
    const int kick = distanceToGoal + 10;
    if (kick > LONGEST) return 0;
    // Up to 30 yards the kicker's figures don't matter. Beyond, an average of 25 yards and a share
    // of 0.8 make 25 + 80 - 40 = 65 percent from 40.
    const double chance = kick <= SAFE ? SAFE_CHANCE : kicker.CareerFigures.YardsPerFieldGoal() + kicker.getFieldGoalSuccessPercentage() * 100 - kick;
    return kicker.IsInjured() ? chance / 2 : chance;
}

double FootballGameHelper::GetPassChance(const FootballPlayer& quarterback, double malus, const Play& play) {
    constexpr double HIGHEST = 0.82;
    // Order matters: injury and isLongPass divide only this base, and what follows is added in
    // full. A share of 0.60 without malus starts at 0.85; a countered medium pass leaves 0.64,
    // while a short one reaches 0.90 and is cut to 0.82.
    double chance = quarterback.GetPassingPercentage() - malus / 100 + 0.25;
    if (quarterback.IsInjured()) chance /= 2;
    if (play.Offense.isLongPass) chance /= 1.5;
    chance += (play.Offense.passBonus - play.Defense.getPassingMalus(play.Offense.type)) / 100.0;
    if (IsPlayOf(play.OffenseCoaching, play.Offense)) chance += 0.02;
    if (IsPlayOf(play.DefenseCoaching, play.Offense)) chance -= 0.01;
    if (quarterback.IsLegendary()) chance += 0.05;
    if (play.Offense.type == Strategy::ShortPass) chance += 0.05;
    if (play.Offense.type == Strategy::MediumPass) chance -= play.IsCountered() ? 0.21 : 0.07;
    if (play.Offense.type == Strategy::LongPass) chance -= play.IsCountered() ? 0.24 : 0.12;
    return 100 * std::min(HIGHEST, chance);
}

int FootballGameHelper::DrawPassYards(const FootballPlayer& quarterback, const Play& play) {
    constexpr int SHORTEST = -10;
    const auto type = play.Offense.type;
    const double shortest = type == Strategy::ShortPass ? 0.5 : type == Strategy::LongPass ? 1.0 : 0.9;
    const double longest = type == Strategy::ShortPass ? 1.0 : type == Strategy::LongPass ? 1.6 : 1.4;
    // A counter shifts the whole range, a short pass to 0.3 to 0.8 of the average. The factor
    // stays positive, so only a negative average loses yards.
    const double length = RandomExtension::NextDouble(shortest, longest) - (play.IsCountered() ? 0.2 : 0);
    return std::max(SHORTEST, int(length * quarterback.getPassingYardsAverage()));
}

double FootballGameHelper::GetCatchChance(const FootballPlayer& receiver, const FootballPlayer& defender, int yards, bool isCountered) {
    constexpr double HIGHEST = 0.85, PER_POINT_OF_COVER = 0.005;
    constexpr int USUAL_COVER = 65;
    double chance = receiver.getReceivingPercentage() + ((isCountered ? -15 : 5) - yards + int(receiver.getReceivingAverageYards())) / 100;
    // Cover of 85 costs 20 * 0.005 = 0.10; cover below 65 helps the receiver.
    chance -= (defender.GetDefensiveRatingForPlay(false, false) - USUAL_COVER) * PER_POINT_OF_COVER;
    if (receiver.IsInjured()) chance /= 2;
    return 100 * std::clamp(chance, 0.0, HIGHEST);
}

double FootballGameHelper::GetInterceptionChance(const FootballPlayer& defender, bool isCountered) {
    const double x = defender.GetInterceptionsPerGame() * 100;
    const double perGame = 0.0553 * x + 0.0414 * x * x - 0.0003 * x * x * x - 0.6466;
    // The counter's point comes on top of the minimum, so a countered pass has at least 2 percent.
    return std::max(1.0, perGame * 15 / FootballGameConsts::PLAYS_PER_GAME) + isCountered;
}

int FootballGameHelper::DrawRushYards(const FootballPlayer& runner, const FootballPlayer& defender, const Play& play) {
    constexpr int WORST = -3, MOST_WHEN_STOPPED = 3;
    const int rating = defender.GetDefensiveRatingForPlay(play.IsRun(), true);
    double stopped = rating < 70 ? 10 : rating < 80 ? 20 : rating < 90 ? 30 : 40;
    stopped += (play.IsRun() ? 10 : 0) + (play.IsCountered() ? 20 : 0);
    if (play.DefenseCoaching == SportsTeam::COACHING_TEAM_BUILDING) stopped += 1;
    if (play.OffenseCoaching == SportsTeam::COACHING_TEAM_BUILDING) stopped -= 2;
    // Doubling comes after all additions: 30 + 10 + 20 becomes 120, a certain stop. If both men
    // are injured, the two effects cancel out.
    if (runner.IsInjured()) stopped *= 2;
    if (defender.IsInjured()) stopped /= 2;
    // The min keeps the lower bound from passing the upper one when malusRun is below -3. A malus
    // of 5 can cost a stopped runner 5 yards, as WORST limits only the free run below.
    if (stopped > RandomExtension::RollD100()) return RandomExtension::NextInt(std::min(-play.Defense.malusRun, MOST_WHEN_STOPPED), MOST_WHEN_STOPPED);
    return std::max(WORST, int(runner.getRushingYardsAverage() * DrawShareOfYards()) + play.Offense.runBonus - play.Defense.malusRun);
}

double FootballGameHelper::GetPythagoreanProjection(const SportsTeam& team) {
    // Without points scored the ratio can't be formed, so the answer is 0. Equal points give 0.5,
    // and 400 against 300 about 0.63.
    return team.PointsScored == 0 ? 0 : 1 / (std::pow(double(team.PointsAllowed) / team.PointsScored, 1.83) + 1);
}
