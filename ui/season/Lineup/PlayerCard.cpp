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
      rating(player.GetPlayerRating()), energy(player.Energy), morale(player.Morale), stars(player.GetGeneralTrainingLevel()),
      isLegendary(player.IsLegendary()) {
    if (player.IsInjured()) injury = QuindrelComponent::GetString("status_injured_help", player.Name, player.InjuryDays, player.GetInjuryMalus());
}

namespace {

constexpr int HOPE = 5; // everybody seems able to grow a little

SkillRow RowOf(const SoccerPlayer& player, SoccerPlayer::TrainingType type, int trainingPoints) {
    struct Skill {
        const char* name;
        int rating, potential;
    };
    const Skill skill = type == SoccerPlayer::TrainPassing      ? Skill{"soccer_skills_assists", player.GetPassingRating(false), player.PotentialPassing}
                        : type == SoccerPlayer::TrainTechnicity ? Skill{"soccer_skills_technicality", player.GetTechnicityRating(false), player.PotentialTechnicity}
                        : type == SoccerPlayer::TrainDefense    ? Skill{"soccer_skills_defense", player.GetDefenseRating(false), player.PotentialDefense}
                        : player.IsGoalie() ? Skill{"soccer_skills_goalie", player.GetGoalKeepingRating(false), player.PotentialGoalkeeping}
                                            : Skill{"soccer_skills_shooting", player.GetShootingRating(false), player.PotentialShooting};
    SkillRow row;
    row.name = QuindrelComponent::GetString(skill.name);
    row.rating = skill.rating;
    row.level = player.GetTrainingLevel(type);
    row.potential = std::min(100, skill.rating + skill.potential - row.level + HOPE);
    row.price = player.GetNextTrainingLevelPriceOf(type);
    row.priceText = QuindrelComponent::GetString("training_level_up_price", row.price);
    row.canBeTrained = player.CanBeTrained(type);
    row.isAffordable = trainingPoints >= row.price;
    return row;
}

}

std::vector<SkillRow> SkillRow::Of(const SoccerPlayer& player, int trainingPoints) {
    std::vector<SkillRow> rows;
    for (const auto type : {SoccerPlayer::TrainShooting, SoccerPlayer::TrainPassing, SoccerPlayer::TrainTechnicity, SoccerPlayer::TrainDefense})
        rows.push_back(RowOf(player, type, trainingPoints));
    return rows;
}
