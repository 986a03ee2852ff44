/*
 * Holds the eight tactical choices of a club, each as an enum and a field with a moderate default.
 * The methods that return a probability also take one and are const, so asking them leaves the
 * choices as they were.
 */
#pragma once

class SoccerTeam;

// A club's tactics. Each changes one probability or bonus of the match.
struct SoccerGameStrategies {
    enum TackleStrategies : int { SoftTackle, MediumTackle, AggressiveTackle };
    enum OffenseStrategies : int { Wings, Center, BalancedOffense };
    enum PassingStrategies : int { ShortPassing, MediumPassing, LongPassing };
    enum OffensePacingStrategies : int { Patient, MediumPacing, NotPatient };
    enum LongRangShootingStrategies : int { RareLongShots, MediumLongShots, OftenLongShots };
    enum GoaliePassingStrategies : int { ShortGoalKick, MediumGoalKick, LongGoalKick };
    enum PressingStrategies : int { RegularPressing, HardPressing };
    enum MidFieldMovingFrequencies : int { RarelyMoving, BalancedMoving, OftenMoving };

    // Until something else is set, a choice is the middle or balanced one. Pressing has just two
    // values and starts at the regular one.
    TackleStrategies TackleStrategy = MediumTackle;
    OffenseStrategies OffenseStrategy = BalancedOffense;
    PassingStrategies PassingStrategy = MediumPassing;
    OffensePacingStrategies OffensePacingStrategy = MediumPacing;
    LongRangShootingStrategies LongRangShootingStrategy = MediumLongShots;
    GoaliePassingStrategies GoaliePassingStrategy = MediumGoalKick;
    PressingStrategies PressingStrategy = RegularPressing;
    MidFieldMovingFrequencies MidFieldMovingFrequency = BalancedMoving;

    // Compares field by field, so a field added to the struct takes part in the comparison without
    // further work.
    bool operator==(const SoccerGameStrategies&) const = default;

    void SetStrategiesFromTeam(const SoccerTeam& team);
    int GetFinalProbabilityToUsePassingPatience(int probability) const;
    int GetFinalProbabilityToTackle(int probability) const;
    int GetFinalProbabilityToShootLongRange(int probability) const;
    int GetFinalProbabilityToDoLongPass(int probability) const;
    int GetFinalProbabilityForLongGoaliePass(int probability) const;
    int GetFinalProbabilityForToMoveMidfielder(int probability) const;
};
