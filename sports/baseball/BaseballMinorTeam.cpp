#include "BaseballMinorTeam.h"
#include "Saved.h"

SAVED(BaseballMinorTeam, ListPlayers)

// How much of the coach's work reaches him.
int BaseballMinorTeam::GetTrainingThreshold(const SportsPlayer& player) const {
    if (!MinorCoach) return 0;
    return dynamic_cast<const BaseballPlayer&>(player).IsPitcher() ? MinorCoach->PitchingBonus : MinorCoach->BatterBonus;
}
