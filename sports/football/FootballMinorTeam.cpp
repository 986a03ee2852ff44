#include "FootballMinorTeam.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(FootballMinorTeam, ListPlayers)

bool FootballMinorTeam::HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) {
    const double chance = (hasBigLeagueTeamWon ? 0.4 : 0.25) - Difficulty / 100.0 + double(ListPlayers.size()) / 20 +
                          (MinorCoach ? MinorCoach->CoachingBonus / 100.0 : 0);
    const bool hasWon = RandomExtension::NextDouble() < chance;
    if (hasWon) GivePotentialTrainingToPlayers(GetListPlayers());
    FinishMinorGame(hasWon, coachTeam, postmanEngine);
    return hasWon;
}

void FootballMinorTeam::UpgradeTeamAfterSeason(bool isPreseason) {
    MinorTeam::UpgradeTeamAfterSeason(isPreseason);
    for (auto& player : ListPlayers) player->UpdatePlayerAfterSeason(isPreseason);
}

// How much of the coach's work reaches him.
int FootballMinorTeam::GetTrainingThreshold(const SportsPlayer& player) const {
    if (!MinorCoach) return 0;
    return dynamic_cast<const FootballPlayer&>(player).isOffensive() ? MinorCoach->BatterBonus : MinorCoach->PitchingBonus;
}
