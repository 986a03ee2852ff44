#pragma once
#include <QString>

#include <vector>

// A way to attack or to defend: what it favours, and by how many percent when a club thinks of it first or second.
struct BasketballGameStrategy {
    enum StrategyType : int { Balanced, Three, Paint, Assists, BigMen, Rebounds, Guards, SmallForward, Forwards, ShootingGuardAndSmallForward };

    int Id = 0;
    QString Name, Description;
    bool IsOffense = true;
    double MainBonus = 0, SecondaryBonus = 0;
    int Position = -1;              // that it plays through
    StrategyType Type = Balanced;
};

struct BasketballGameStrategies {
    static constexpr int OFFENSES = 7, DEFENSES = 4;            // their ids, from 1

    std::vector<BasketballGameStrategy> ListStrategies;

    static const BasketballGameStrategies& Get();
    const BasketballGameStrategy& GetStrategyById(int id, bool isOffense) const;        // an unknown one favours nothing
};
