/*
 * Runs the reserves: it fills the squad with rookies, turns training points into better ratings
 * and replaces those who grow too old. Training points gather by player id in
 * MapPlayerIdAndTraining until they reach a threshold, and are then spent on one step of growth.
 * Free places are filled after a season and after a change of team.
 */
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

constexpr int SQUAD = 10, MAX_AGE = 26, TRAINING_FOR_A_POINT = 100;

// How much of the coach's work reaches a player.
int CoachBonus(const MinorCoach& coach, const SoccerPlayer& player) {
    // The coach's bonuses carry names from another sport: BatterBonus serves attackers,
    // PitchingBonus midfielders and goalkeepers.
    if (player.Position == SoccerPlayer::Defense) return coach.DefenseBonus;
    return player.Position == SoccerPlayer::Attack ? coach.BatterBonus : coach.PitchingBonus;
}

}

void SoccerMinorTeam::GenerateTeam(const SeasonConfig& seasonConfig) {
    ListPlayers = SoccerGenerator::GenerateListPlayers(SQUAD, SportsPlayer::PLAYER_LEVEL_ROOKIE, seasonConfig.IsWomenLeague);
}

void SoccerMinorTeam::RecallPlayerFromMinorTeam(SportsTeam& team, const std::shared_ptr<SportsPlayer>& player) {
    // Must come before the new contract, or someone who isn't in this squad would lose the one he
    // has.
    if (!GetPlayerById(player->Id)) return;
    player->CurrentContract = std::make_shared<SportsContract>(1, 0, false, false);
    MinorTeam::RecallPlayerFromMinorTeam(team, player);
}

// Here it counts how good they are, not how many.
double SoccerMinorTeam::GetWinChance(bool hasBigLeagueTeamWon) const {
    double ratings = 0;
    for (auto& player : ListPlayers) ratings += player->GetPlayerRating();
    // An average rating of 60 adds 0.30. After a win of the big team and with Difficulty 10 the
    // chance is 0.40 - 0.10 + 0.30 = 0.60. An empty squad adds 0 instead of dividing by zero.
    const double strength = ListPlayers.empty() ? 0 : ratings / double(ListPlayers.size()) / 200;
    return (hasBigLeagueTeamWon ? 0.40 : 0.25) - Difficulty / 100.0 + strength;
}

void SoccerMinorTeam::GivePotentialTrainingToPlayers() {
    static constexpr int POINTS_PER_WIN[] = {2, 3, 5};      // slow, medium and fast learners
    for (auto& player : ListPlayers) {
        if (!player->HasPotentialToTrain() || player->PlayerLevel != SportsPlayer::PLAYER_LEVEL_ROOKIE) continue;
        // A player without an entry starts at 0. The reference ends with the erase below and must
        // not be used after it.
        int& training = MapPlayerIdAndTraining[player->Id];
        // PotentialSpeed is the index, so the points must stay in the order Slow, Medium, Fast.
        if (RandomExtension::RollD100() < 90) training += POINTS_PER_WIN[player->PotentialSpeed];
        if (MinorCoach && RandomExtension::RollD100() < CoachBonus(*MinorCoach, *player)) ++training;
        if (training < TRAINING_FOR_A_POINT) continue;
        // What exceeds the threshold is lost: 98 + 5 = 103 starts again from 0.
        MapPlayerIdAndTraining.erase(player->Id);
        player->ApplyPotentialTraining();
    }
    ForgetPlayersWhoLeft();
}

bool SoccerMinorTeam::CanPlayerBeTrained(const SportsPlayer& player) const { return player.HasPotentialToTrain(); }
// The same total at which GivePotentialTrainingToPlayers grants a step.
int SoccerMinorTeam::GetTrainingOfLesson(const SportsPlayer&) const { return TRAINING_FOR_A_POINT; }

void SoccerMinorTeam::UpgradeTeamAfterSeason(bool isPreseason) {
    MinorTeam::UpgradeTeamAfterSeason(isPreseason);
    if (isPreseason) return;
    // At 26 he stays, at 27 he goes. This has to precede TakeNewProspects, which fills the places
    // it frees.
    std::erase_if(ListPlayers, [](auto& player) { return player->Age > MAX_AGE; });
    TakeNewProspects();
}

void SoccerMinorTeam::ChangeTeamInCareerMode(const SportsTeam& newTeam) {
    MinorTeam::ChangeTeamInCareerMode(newTeam);
    TakeNewProspects();
}

void SoccerMinorTeam::TakeNewProspects() {
    // Also keeps the unsigned subtraction below from going under zero.
    if (ListPlayers.size() >= SQUAD) return;
    const auto season = SoccerDataContainer::Instance().GetSeason();
    // Without a season the prospects are men.
    const bool isWomenTeam = season && season->IsWomenLeague();
    const auto rookies = SoccerGenerator::GenerateListPlayers(int(SQUAD - ListPlayers.size()), SportsPlayer::PLAYER_LEVEL_ROOKIE, isWomenTeam);
    ListPlayers.insert(ListPlayers.end(), rookies.begin(), rookies.end());
}
