#pragma once
#include <QString>

#include <vector>

// A play of the attack or the defence's answer: what it favours, and who has the ball.
struct FootballGameStrategy {
    enum PlayType : int { Run, ShortPass, MediumPass, LongPass, Punt, FieldGoal };
    enum RiskLevel : int { Regular, Intermediate, Extreme };
    enum PassingPlayBalance : int { RunMax, RunHigh, Balanced, PassingHigh, PassingMax };

    QString id = "0", name, description;
    PlayType type = Run;
    bool isLongPass = false;                        // harder to throw
    int distanceType = 0;                           // 0 short, 1 medium: coaches like the one or the other
    int passBonus = 0, runBonus = 0;                // percent, yards
    PlayType counter = Run;                         // a defence's: the plays it waits for
    int malusRun = 0, malusShortPass = 0, malusMediumPass = 0;      // what it takes from them
    int RiskProbability = 0;                        // percent: a pass that isn't caught is intercepted, a run goes wrong
    bool IsCustom = false, IsOffense = false;
    std::vector<int> listPlayerPositions;           // who may carry or catch the ball

    FootballGameStrategy() = default;
    // A coach's own play.
    FootballGameStrategy(const QString& name, PlayType type, bool isOffense, RiskLevel risk, const std::vector<int>& positions,
                         PassingPlayBalance balance);

    bool IsPassingStrategy() const { return type >= ShortPass && type <= LongPass; }
    bool IsKick() const { return type >= Punt; }
    int getPassingMalus(PlayType offense) const;
};

struct FootballGameStrategies {
    std::vector<FootballGameStrategy> listOffenseStrategies, listDefenseStrategies;

    static const FootballGameStrategies& Get();
    const FootballGameStrategy* Find(const QString& id, bool isOffense) const;
};
