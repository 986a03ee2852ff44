#include "SoccerMinorTeam.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SeasonConfig.h"
#include "SharedList.h"
#include "SoccerDataContainer.h"
#include "SoccerGenerator.h"
#include "SoccerSeason.h"

SAVED(SoccerMinorTeam, ListPlayers)

namespace {

constexpr int SQUAD = 10, MAX_AGE = 26, TRAINING_FOR_A_POINT = 100, ENERGY_PER_GAME = 25;

// How much of the coach's work reaches a player.
int CoachBonus(const MinorCoach& coach, const SoccerPlayer& player) {
    if (player.Position == SoccerPlayer::Defense) return coach.DefenseBonus;
    return player.Position == SoccerPlayer::Attack ? coach.BatterBonus : coach.PitchingBonus;
}

}

void SoccerMinorTeam::GenerateTeam(const SeasonConfig& seasonConfig) {
    ListPlayers = SoccerGenerator::GenerateListPlayers(SQUAD, SportsPlayer::PLAYER_LEVEL_ROOKIE, seasonConfig.IsWomenLeague);
}

void SoccerMinorTeam::RecallPlayerFromMinorTeam(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) {
    if (!GetPlayerById(player->Id)) return;
    player->CurrentContract = std::make_shared<SportsContract>(1, 0, false, false);
    MinorTeam::RecallPlayerFromMinorTeam(team, player);
}

bool SoccerMinorTeam::HandleMinorTeam(const SportsTeam& coachTeam, bool hasBigLeagueTeamWon, IPostmanEngine& postmanEngine) {
    double chance = (hasBigLeagueTeamWon ? 0.40 : 0.25) - Difficulty / 100.0;
    double ratings = 0;
    for (auto& player : ListPlayers) ratings += player->GetPlayerRating();
    if (!ListPlayers.empty()) chance += ratings / double(ListPlayers.size()) / 200;
    if (MinorCoach) chance += MinorCoach->CoachingBonus / 100.0;

    const bool hasWon = RandomExtension::NextDouble() < chance;
    if (hasWon) GivePotentialTrainingToPlayers();
    FinishMinorGame(hasWon, coachTeam, postmanEngine);
    return hasWon;
}

void SoccerMinorTeam::GivePotentialTrainingToPlayers() {
    static constexpr int POINTS_PER_WIN[] = {2, 3, 5};      // slow, medium and fast learners
    for (auto& player : ListPlayers) {
        if (player->HasPotentialToTrain() && player->PlayerLevel == SportsPlayer::PLAYER_LEVEL_ROOKIE) {
            int& training = MapPlayerIdAndTraining[player->Id];
            if (RandomExtension::RollD100() < 90) training += POINTS_PER_WIN[player->PotentialSpeed];
            if (MinorCoach && RandomExtension::RollD100() < CoachBonus(*MinorCoach, *player)) ++training;
            if (training >= TRAINING_FOR_A_POINT) {
                MapPlayerIdAndTraining.erase(player->Id);
                player->ApplyPotentialTraining();
            }
        }
        player->addOrRemoveEnergy(ENERGY_PER_GAME);
        player->RestForInjury(false);
    }
    ForgetPlayersWhoLeft(GetListPlayers());
}

bool SoccerMinorTeam::CanPlayerBeTrained(const SportsPlayer& player) const { return player.HasPotentialToTrain(); }
int SoccerMinorTeam::GetTrainingOfLesson(const SportsPlayer&) const { return TRAINING_FOR_A_POINT; }

void SoccerMinorTeam::UpgradeTeamAfterSeason(bool isPreseason) {
    MinorTeam::UpgradeTeamAfterSeason(isPreseason);
    for (auto& player : ListPlayers) player->UpdatePlayerAfterSeason(isPreseason);
    std::erase_if(ListPlayers, [](auto& player) { return player->Age > MAX_AGE; });
    if (ListPlayers.size() >= SQUAD) return;
    const auto season = SoccerDataContainer::Instance().GetSeason();
    const bool isWomenTeam = season && season->IsWomenLeague();
    const auto rookies = SoccerGenerator::GenerateListPlayers(int(SQUAD - ListPlayers.size()), SportsPlayer::PLAYER_LEVEL_ROOKIE, isWomenTeam);
    ListPlayers.insert(ListPlayers.end(), rookies.begin(), rookies.end());
}
