#include "PlayerCard.h"
#include "ColorUtils.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "SoccerTeam.h"
#include "TeamUiUtils.h"

PlayerCard::PlayerCard(const SoccerPlayer& player, const SoccerTeam& team, bool isFreeAgent)
    : name(player.Name), nickname(player.Nickname), position(PlayerUiHelper::GetLevelAndPositionLabel(player)),
      age(QuindrelComponent::GetString("draft_player_subtitle_formatter", player.Age)), portrait(TeamUiUtils::GetPortrait(player, team.Color)),
      number(isFreeAgent ? QString() : QString::number(player.JerseyNumber)), shirt(ColorUtils::ParseColor(team.Color)),
      rating(player.GetPlayerRating()), energy(player.Energy), morale(player.Morale), stars(player.GetGeneralTrainingLevel()) {
    if (player.IsInjured()) injury = QuindrelComponent::GetString("status_injured_help", player.Name, player.InjuryDays, player.GetInjuryMalus());
}

SkillRow::SkillRow(const SoccerPlayer& player, int trainingType, int trainingPoints) {
    const auto type = SoccerPlayer::TrainingType(trainingType);
    struct Skill {
        const char* name;
        int rating, potential;
    };
    const Skill skill = type == SoccerPlayer::TrainPassing      ? Skill{"soccer_skills_assists", player.GetPassingRating(false), player.PotentialPassing}
                        : type == SoccerPlayer::TrainTechnicity ? Skill{"soccer_skills_technicality", player.GetTechnicityRating(false), player.PotentialTechnicity}
                        : type == SoccerPlayer::TrainDefense    ? Skill{"soccer_skills_defense", player.GetDefenseRating(false), player.PotentialDefense}
                        : player.IsGoalie() ? Skill{"soccer_skills_goalie", player.GetGoalKeepingRating(false), player.PotentialGoalkeeping}
                                            : Skill{"soccer_skills_shooting", player.GetShootingRating(false), player.PotentialShooting};
    constexpr int HOPE = 5; // everybody seems able to grow a little
    name = QuindrelComponent::GetString(skill.name);
    rating = skill.rating;
    level = player.GetTrainingLevel(type);
    potential = std::min(100, rating + skill.potential - level + HOPE);
    price = player.GetNextTrainingLevelPriceOf(type);
    priceText = QuindrelComponent::GetString("training_level_up_price", price);
    canBeTrained = player.CanBeTrained(type);
    isAffordable = trainingPoints >= price;
}
