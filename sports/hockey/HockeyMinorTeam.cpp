#include "HockeyMinorTeam.h"
#include "Saved.h"

SAVED(HockeyMinorTeam, ListPlayers)

// A defeat of the first team weighs less than elsewhere.
double HockeyMinorTeam::GetWinChance(bool hasBigLeagueTeamWon) const {
    return MinorTeam::GetWinChance(hasBigLeagueTeamWon) + (hasBigLeagueTeamWon ? 0 : 0.05);
}

// How much of the coach's work reaches him.
int HockeyMinorTeam::GetTrainingThreshold(const SportsPlayer& player) const {
    if (!MinorCoach) return 0;
    return dynamic_cast<const HockeyPlayer&>(player).IsOffensivePlayer() ? MinorCoach->BatterBonus : MinorCoach->PitchingBonus;
}
