#include "HockeyMinorTeam.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(HockeyMinorTeam, ListPlayers)

bool HockeyMinorTeam::HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) {
    constexpr int ENERGY_PER_GAME = 25;
    const double chance = (hasBigLeagueTeamWon ? 0.4 : 0.3) - Difficulty / 100.0 + double(ListPlayers.size()) / 20 +
                          (MinorCoach ? MinorCoach->CoachingBonus / 100.0 : 0);
    const bool hasWon = RandomExtension::NextDouble() < chance;
    if (hasWon) GivePotentialTrainingToPlayers(GetListPlayers());
    for (auto& player : ListPlayers) {          // whoever needs rest has it here, too
        player->addOrRemoveEnergy(ENERGY_PER_GAME);
        player->RestForInjury(false);
    }
    FinishMinorGame(hasWon, coachTeam, postmanEngine);
    return hasWon;
}

void HockeyMinorTeam::UpgradeTeamAfterSeason(bool isPreseason) {
    MinorTeam::UpgradeTeamAfterSeason(isPreseason);
    for (auto& player : ListPlayers) player->UpdatePlayerAfterSeason(isPreseason);
}

// How much of the coach's work reaches him.
int HockeyMinorTeam::GetTrainingThreshold(const SportsPlayer& player) const {
    if (!MinorCoach) return 0;
    return dynamic_cast<const HockeyPlayer&>(player).IsOffensivePlayer() ? MinorCoach->BatterBonus : MinorCoach->PitchingBonus;
}
