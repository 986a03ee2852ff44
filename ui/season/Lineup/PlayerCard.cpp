/*
 * Turns a player into plain values that QML can show. The card copies texts, colours and numbers
 * once, so it keeps no link to the player and must be built again after he changes. The skill rows
 * come from the tables of the current sport and are priced against the training points handed in,
 * with an extra row when he can receive the sixth star.
 */
#include "PlayerCard.h"
#include "ColorUtils.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

// A free agent gets an empty number, but the team passed in still colours his shirt and portrait.
PlayerCard::PlayerCard(const SportsPlayer& player, const SportsTeam& team, bool isFreeAgent)
    : name(player.Name), nickname(player.Nickname), position(PlayerUiHelper::GetLevelAndPositionLabel(player)),
      age(QuindrelComponent::GetString("draft_player_subtitle_formatter", player.Age)), portrait(TeamUiUtils::GetPortrait(player, team.Color)),
      number(isFreeAgent ? QString() : QString::number(player.JerseyNumber)), shirt(ColorUtils::ParseColor(team.Color)),
      rating(Sport::Current().Tables().RatingOf(player)), energy(Sport::Current().Tables().EnergyOf(player)), morale(player.Morale), stars(player.GetGeneralTrainingLevel()),
      isLegendary(player.IsLegendary()) {
    // Left empty for a player who is not injured, so an empty text means no injury to show.
    if (player.IsInjured()) injury = QuindrelComponent::GetString("status_injured_help", player.Name, player.InjuryDays, Sport::Current().Tables().InjuryMalus(player));
}

std::vector<SkillRow> SkillRow::Of(const SportsPlayer& player, int trainingPoints) {
    std::vector<SkillRow> rows;
    for (auto& skill : Sport::Current().Tables().Skills(player)) {
        SkillRow& row = rows.emplace_back();
        row.name = skill.Name;
        row.rating = skill.Rating, row.potential = skill.Potential;
        row.level = skill.Level, row.price = skill.Price;
        row.priceText = QuindrelComponent::GetString("training_level_up_price", row.price);
        row.course = skill.Course;
        row.choices = skill.Choices;
        row.canBeTrained = skill.CanBeTrained;
        // Having exactly the price is enough: 3 points pay for a price of 3.
        row.isAffordable = trainingPoints >= row.price;
    }
    // The last one, for an all-star who has had all others.
    if (player.CanReceiveSixthStarTraining()) {
        // Rating, potential and level keep their default 0 in this row.
        SkillRow& row = rows.emplace_back();
        row.name = QuindrelComponent::GetString("sixth_star"), row.course = QuindrelComponent::GetString("sixth_star_hint");
        row.price = player.GetSixthStarTrainingPrice();
        row.priceText = QuindrelComponent::GetString("training_level_up_price", row.price);
        row.canBeTrained = row.isSixthStar = true;
        row.isAffordable = trainingPoints >= row.price;
    }
    return rows;
}
