/*
 * Turns two players' rates, ratings and training into the odds of a steal, a shot, a block or an
 * offensive rebound, and a club's points into its expected share of wins. Nothing is rolled or
 * changed here: each function reads its arguments and returns a number. Steals, shots and blocks
 * are clamped, so even a lopsided pairing stays within a set range.
 */
#include "BasketballGameHelper.h"
#include "BasketballTeam.h"
#include "NumberExtensions.h"

using NumberExtensions::Ratio;

namespace {

double LevelFactor(const BasketballPlayer& one, const BasketballPlayer& other) { return 1 + 0.01 * (one.PlayerLevel - other.PlayerLevel); }

}

double BasketballGameHelper::GetStealChance(const BasketballPlayer& shooter, const BasketballPlayer& defender) {
    constexpr int HANDS_ON_A_BALL = 42;         // a match, for each man
    double chance = defender.BaseStealsPerGame / HANDS_ON_A_BALL;
    if (const double difference = defender.BaseStealsPerGame - shooter.BaseTurnoversPerGame; std::abs(difference) > 10) chance *= difference < 0 ? 1.1 : 0.9;
    return std::clamp(chance * LevelFactor(defender, shooter), 0.1, 0.5);
}

// Under the basket tall men are hard to stop, from afar small ones. Big men are at home in the paint only.
double BasketballGameHelper::GetShotChance(const Shot& shot) {
    // Bound by position, so these names must follow the order of Shot's fields; IsThree and
    // IsPaint swapped would still compile.
    const auto& [shooter, defender, assistant, isThree, isPaint, energy, bonus] = shot;
    double chance = isThree ? shooter.Base3FieldGoalPercentage : shooter.BaseFieldGoalPercentage;
    if (shooter.IsBigMan() && !isPaint) chance /= 1.5;
    // In hundredths: 3 trained, 5 still to learn and a bonus of 4 add 0.02.
    chance += (shooter.TrainingBonus - shooter.Potential + bonus) / 100.0;       // his rates are those of a man who has learnt everything
    if (assistant) chance += assistant->GetTrainingLevel(BasketballPlayer::Assists) / 100.0;

    const double guard = defender.DefenseRating + defender.PotentialBonus - defender.Potential - 50;
    const int taller = shooter.Position - defender.Position;
    // A shooter two positions taller turns 0.45 into 0.468, but into 0.432 when it is a three.
    chance = (chance - guard / 500) * (1 + 0.02 * (isThree ? -taller : taller));
    chance -= defender.GetTrainingLevel(BasketballPlayer::Defense) / 100.0;
    if (shooter.IsInjured()) chance -= 0.2;
    if (defender.IsInjured()) chance += 0.2;
    // An energy of 50 is neutral, 30 costs 0.02.
    return std::clamp(chance - (50 - energy) / 1000.0, 0.15, 0.75);
}

double BasketballGameHelper::GetBlockChance(const BasketballPlayer& shooter, const BasketballPlayer& defender, bool isThree) {
    return std::clamp(defender.BaseBlocksPerGame / (isThree ? 60 : 20) * LevelFactor(defender, shooter), 0.0, 0.5);
}

double BasketballGameHelper::GetOffensiveReboundChance(const BasketballPlayer& attacker, const BasketballPlayer& defender, double bonus) {
    const double rate = attacker.BaseOffenseReboundsPerGame, otherRate = defender.BaseDefenseReboundsPerGame;
    const auto level = [](const BasketballPlayer& player) { return player.GetTrainingLevel(BasketballPlayer::Rebounds); };
    // Rates of 2 against 6 give 0.25; a bonus of 5 at equal training makes it 0.30.
    return Ratio(rate, rate + otherRate) + (bonus + level(attacker) - level(defender)) / 100;
}

double BasketballGameHelper::GetPythagoreanProjection(const BasketballTeam& team) {
    constexpr double EXPONENT = 13.91;
    // 105 points scored for 100 allowed give about 0.51 here, and so 66 percent of wins.
    const double share = std::pow(Ratio(team.PointsAllowed, team.PointsScored), EXPONENT);
    return 1 / (1 + share);
}
