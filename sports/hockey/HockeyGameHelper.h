#pragma once
#include "HockeyGameConfig.h"
#include "HockeyGameStrategies.h"

class HockeyPlayer;
class HockeyTeam;

// The odds of everything that happens on the ice, from what both men can do and both sides try.
namespace HockeyGameHelper {

double GetStealChance(const HockeyPlayer& defender, bool isDoubleTeam, HockeyOffense offense, HockeyDefense defense);
double GetFastBreakChance(const HockeyPlayer& thief, HockeyOffense offenseOfLosers);
double GetFoulChance(const HockeyPlayer& defender);
double GetHitChance(const HockeyPlayer& defender, HockeyDefense defense);
double GetBlockChance(const HockeyPlayer& defender, const HockeyPlayer& shooter, HockeyDefense defense);
double GetFaceoffChance(const HockeyPlayer& taker, const HockeyPlayer& opponent);

struct Shot {
    const HockeyPlayer& Shooter;
    const HockeyPlayer* Assistant;              // none: on his own
    const HockeyPlayer& Goalie;
    bool IsGoalieTired;
    double Malus;                               // the wrong side, a decided match
    HockeyOffense Offense;
    HockeyDefense Defense;
};
double GetSaveChance(const Shot& shot, double handicap);
double GetHandicap(const HockeyGameConfig& config, const QString& shootingTeamId, const QString& savingTeamId);     // what a hard level takes

double GetPythagoreanProjection(const HockeyTeam& team);        // the share of wins that its goals promise

}
