#pragma once
#include "FootballGameStrategy.h"

class FootballPlayer;
class SportsTeam;

// The odds of everything that happens on the field, in percent, from what the men can do and what both sides have called.
namespace FootballGameHelper {

struct Play {
    const FootballGameStrategy &Offense, &Defense;
    int OffenseCoaching = 0, DefenseCoaching = 0;           // SportsTeam::CoachingStyle

    bool IsRun() const { return Offense.type == FootballGameStrategy::Run; }
    bool IsCountered() const { return Offense.type == Defense.counter; }
};

double GetBreakthroughChance(const FootballPlayer& lineman, const FootballPlayer& defender, const Play& play);
double GetSackChance(const FootballPlayer& quarterback, const FootballPlayer& defender, bool isCountered, int protection = 0);
double GetFieldGoalChance(const FootballPlayer& kicker, int distanceToGoal);
double GetPassChance(const FootballPlayer& quarterback, double malus, const Play& play);
int DrawPassYards(const FootballPlayer& quarterback, const Play& play);
double GetCatchChance(const FootballPlayer& receiver, const FootballPlayer& defender, int yards, bool isCountered);
double GetInterceptionChance(const FootballPlayer& defender, bool isCountered);
int DrawRushYards(const FootballPlayer& runner, const FootballPlayer& defender, const Play& play);

double GetPythagoreanProjection(const SportsTeam& team);    // the share of wins that its points promise

}
