#pragma once
#include <QString>

#include <vector>

class SoccerGameScore;
class SoccerTeam;

// What the assistant says at half time, and to which first halves it fits.
struct CoachInGameAdvice {
    QString Text;
    int MinCoachGoals = -1, MaxCoachGoals = 1000;
    int MinOpponentGoals = -1, MaxOpponentGoals = 1000;
    int MinCoachShots = -1, MaxCoachShots = 1000;
    int MinOpponentShots = -1, MaxOpponentShots = 1000;
    int MinFouls = -1, MaxFouls = 1000;

    bool IsEligible(int coachScore, int opponentScore, int coachShots, int opponentShots, int coachFouls) const;
};

struct CoachInGameAdvices {
    std::vector<CoachInGameAdvice> ListAdvices;

    CoachInGameAdvice GetRelevantAdvice(const SoccerGameScore& gamescore, const SoccerTeam& coachTeam) const;
};
