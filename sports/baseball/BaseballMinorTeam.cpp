#include "BaseballMinorTeam.h"
#include "RandomExtension.h"
#include "Saved.h"

SAVED(BaseballMinorTeam, ListPlayers)

// Good players, a good coach and a weak division win it; so does the mood when the big club has won.
bool BaseballMinorTeam::HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) {
    const double coaching = MinorCoach ? MinorCoach->CoachingBonus / 100.0 : 0;
    const double chance = (hasBigLeagueTeamWon ? 0.4 : 0.25) - Difficulty / 100.0 + double(ListPlayers.size()) / 20 + coaching;
    const bool hasWon = RandomExtension::NextDouble() < chance;
    if (hasWon) GivePotentialTrainingToPlayers(GetListPlayers());
    FinishMinorGame(hasWon, coachTeam, postmanEngine);
    return hasWon;
}

void BaseballMinorTeam::UpgradeTeamAfterSeason(bool isPreseason) {
    MinorTeam::UpgradeTeamAfterSeason(isPreseason);
    for (auto& player : ListPlayers) player->UpdatePlayerAfterSeason(isPreseason);
}

int BaseballMinorTeam::GetTrainingThreshold(const SportsPlayer& player) const {
    if (!MinorCoach) return MinorTeam::GetTrainingThreshold(player);
    return dynamic_cast<const BaseballPlayer&>(player).IsPitcher() ? MinorCoach->PitchingBonus : MinorCoach->BatterBonus;
}
