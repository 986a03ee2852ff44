#pragma once
#include "BaseballBatter.h"
#include "BaseballPitcher.h"
#include "GameHit.h"

// What happens when a batter meets a pitcher, when a ball is in play, and when a runner takes his chance.
namespace BaseballGameHelper {

struct PlateAppearance {
    const BaseballBatter& Batter;
    BaseballBatter::PositionType Position;          // where he stands when his side is in the field
    const BaseballPitcher& Pitcher;
    int PitcherEnergy = 100;
    int Inning = 1, Outs = 0;
    int DefenseRating = 50, AverageDefense = 50;    // of who is in the field
    int BalanceLevel = 0;
    double Bonus = 0;                               // of the batter, as a share of hits
    double HomerunWeight = 3.25;
    double FewerWalks = 0, MoreStrikeouts = 0;      // of the pitcher, for each out
};

GameHit::Result GetHitResult(const PlateAppearance& at);
double GetHitProbability(const PlateAppearance& at);
bool SeesWell(const BaseballBatter& batter, const BaseballPitcher& pitcher);       // left against right, or whoever bats from both sides
double GetErrorProbability(const BaseballBatter& fielder, bool isHardMode);
double GetStealProbability(const BaseballBatter& runner, const BaseballBatter* catcher, const BaseballPitcher& pitcher, int bonus = 0);      // in percent

double GetAdvancedLog5Probability(double pa, double pb, double average);        // one rate against another, in a league of that average
double GetBasicProbability(double one, double other);

}
