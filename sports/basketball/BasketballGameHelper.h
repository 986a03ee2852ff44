#pragma once
#include "BasketGameStats.h"

class BasketballPlayer;
class BasketballTeam;

// The odds of everything that happens on the court.
namespace BasketballGameHelper {

double GetStealChance(const BasketballPlayer& shooter, const BasketballPlayer& defender);

struct Shot {
    const BasketballPlayer &Shooter, &Defender;
    const BasketballPlayer* Assistant;          // none: on his own
    bool IsThree, IsPaint;
    int GameEnergy, Bonus;                      // the shooter's; percent
};
double GetShotChance(const Shot& shot);
double GetBlockChance(const BasketballPlayer& shooter, const BasketballPlayer& defender, bool isThree);       // of what would have gone in

// bonus: what both clubs' tactics are worth to the attackers, in percent.
double GetOffensiveReboundChance(const BasketballPlayer& attacker, const BasketballPlayer& defender, double bonus);

double GetPythagoreanProjection(const BasketballTeam& team);        // the share of wins that its points promise
}
