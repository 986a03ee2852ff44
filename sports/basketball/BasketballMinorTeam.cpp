#include "BasketballMinorTeam.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(BasketballMinorTeam, ListPlayers)

bool BasketballMinorTeam::HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) {
    constexpr int ENERGY_PER_GAME = 25;
    const double chance = (hasBigLeagueTeamWon ? 0.55 : 0.4) + 0.0625 * double(ListPlayers.size()) + (MinorCoach ? MinorCoach->CoachingBonus / 100.0 : 0);
    const bool hasWon = RandomExtension::NextDouble() < chance;
    if (hasWon) GivePotentialTrainingToPlayers(GetListPlayers());
    for (auto& player : ListPlayers) {
        player->addOrRemoveEnergy(ENERGY_PER_GAME);
        player->RestForInjury(false);
    }
    FinishMinorGame(hasWon, coachTeam, postmanEngine);
    return hasWon;
}

void BasketballMinorTeam::UpgradeTeamAfterSeason(bool isPreseason) {
    MinorTeam::UpgradeTeamAfterSeason(isPreseason);
    for (auto& player : ListPlayers) player->UpdatePlayerAfterSeason(isPreseason);
}

// Everybody attacks and defends.
int BasketballMinorTeam::GetTrainingThreshold(const SportsPlayer&) const { return MinorCoach ? (MinorCoach->BatterBonus + MinorCoach->PitchingBonus) / 2 : 0; }
