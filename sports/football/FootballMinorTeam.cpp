#include "FootballMinorTeam.h"
#include "Saved.h"

SAVED(FootballMinorTeam, ListPlayers)

// How much of the coach's work reaches him.
int FootballMinorTeam::GetTrainingThreshold(const SportsPlayer& player) const {
    if (!MinorCoach) return 0;
    return dynamic_cast<const FootballPlayer&>(player).isOffensive() ? MinorCoach->BatterBonus : MinorCoach->PitchingBonus;
}
