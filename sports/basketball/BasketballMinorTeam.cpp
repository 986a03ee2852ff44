#include "BasketballMinorTeam.h"
#include "Saved.h"

SAVED(BasketballMinorTeam, ListPlayers)

// Where five play, each man counts for more.
double BasketballMinorTeam::GetWinChance(bool hasBigLeagueTeamWon) const { return (hasBigLeagueTeamWon ? 0.55 : 0.4) + 0.0625 * double(ListPlayers.size()); }

// Everybody attacks and defends.
int BasketballMinorTeam::GetTrainingThreshold(const SportsPlayer&) const { return MinorCoach ? (MinorCoach->BatterBonus + MinorCoach->PitchingBonus) / 2 : 0; }
