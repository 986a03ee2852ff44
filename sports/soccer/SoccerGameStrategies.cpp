/*
 * Draws a club's tactical settings at random and bends the match's base probabilities by them. The
 * results are cut to whole numbers and aren't capped at 100, so a doubled 60 becomes 120 and beats
 * any roll of 1 to 100.
 */
#include "SoccerGameStrategies.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(SoccerGameStrategies, TackleStrategy, OffenseStrategy, PassingStrategy, OffensePacingStrategy, LongRangShootingStrategy,
      GoaliePassingStrategy, PressingStrategy, MidFieldMovingFrequency)

namespace {

// The low setting halves a probability, the high one doubles it.
int Scaled(int probability, int setting) { return setting == 0 ? probability / 2 : setting == 2 ? probability * 2 : probability; }

}

// The team isn't looked at. The draws run in a fixed order, so moving one changes what the same
// dice give the others.
void SoccerGameStrategies::SetStrategiesFromTeam(const SoccerTeam&) {
    const auto draw = [](auto& setting, int highest) { setting = std::decay_t<decltype(setting)>(RandomExtension::NextInt(0, highest)); };
    draw(TackleStrategy, 2);
    draw(OffenseStrategy, 2);
    draw(PassingStrategy, 2);
    draw(OffensePacingStrategy, 2);
    draw(LongRangShootingStrategy, 2);
    draw(GoaliePassingStrategy, 2);
    // Pressing has two settings, the others three.
    draw(PressingStrategy, 1);
    draw(MidFieldMovingFrequency, 2);
}

int SoccerGameStrategies::GetFinalProbabilityToUsePassingPatience(int probability) const {
    // 30 becomes 39.9, cut to 39.
    if (OffensePacingStrategy == Patient) return int(probability * 1.33);
    return OffensePacingStrategy == NotPatient ? probability / 2 : probability;
}

int SoccerGameStrategies::GetFinalProbabilityForToMoveMidfielder(int probability) const {
    if (MidFieldMovingFrequency == OftenMoving) return int(probability * 1.5);
    return MidFieldMovingFrequency == RarelyMoving ? probability / 2 : probability;
}

// Setting 0, 1 or 2 turns 15 into 7, 15 or 30, so the enum values must run from low to high.
int SoccerGameStrategies::GetFinalProbabilityToTackle(int probability) const { return Scaled(probability, TackleStrategy); }
int SoccerGameStrategies::GetFinalProbabilityToShootLongRange(int probability) const { return Scaled(probability, LongRangShootingStrategy); }
int SoccerGameStrategies::GetFinalProbabilityToDoLongPass(int probability) const { return Scaled(probability, PassingStrategy); }
int SoccerGameStrategies::GetFinalProbabilityForLongGoaliePass(int probability) const { return Scaled(probability, GoaliePassingStrategy); }
