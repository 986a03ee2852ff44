#pragma once
#include <QString>

#include <vector>

// What the assistant says in a break, and to which matches it fits so far.
struct CoachInGameAdvice {
    QString Text;
    int MinCoachGoals = -1, MaxCoachGoals = 1000;
    int MinOpponentGoals = -1, MaxOpponentGoals = 1000;
    int MinLead = -1000, MaxLead = 1000;            // of the coach's club
    int MinCoachShots = -1, MaxCoachShots = 1000;
    int MinOpponentShots = -1, MaxOpponentShots = 1000;
    int MinFouls = -1, MaxFouls = 1000;

    bool IsEligible(int coachScore, int opponentScore, int coachShots, int opponentShots, int coachFouls) const;
};

struct CoachInGameAdvices {
    std::vector<CoachInGameAdvice> ListAdvices;

    CoachInGameAdvice GetRelevantAdvice(int coachScore, int opponentScore, int coachShots, int opponentShots, int coachFouls) const;
};
