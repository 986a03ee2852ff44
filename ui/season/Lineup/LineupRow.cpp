#include "LineupRow.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "SoccerTeam.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"

using NumberExtensions::ToMoney;

namespace {

QString ContractOf(const SportsPlayer& player) {
    const auto& contract = player.CurrentContract;
    const auto offer = player.getContractOfferedByTeam(DataContainer::Instance().getPlayerTeamId());
    if (!contract && offer) return QuindrelComponent::GetString("roster_has_offer", ToMoney(offer->money));
    const double asked = std::max<double>(player.GetPlayerPrice(), player.MinAskedPriceForContract);       // others may have offered more
    if (!contract) return QuindrelComponent::GetString("roster_asks_for", ToMoney(asked));
    if (contract->remainingDuration == 1) return QuindrelComponent::GetString("roster_last_year", ToMoney(contract->money));
    return QuindrelComponent::GetString("roster_batter_name_formatter", ToMoney(contract->money), contract->remainingDuration);
}

}

LineupRow::LineupRow(const SportsPlayer& player, const QString& color, bool isRosterMode, bool isFreeAgent)
    : id(player.Id), name(player.Name), portrait(TeamUiUtils::GetPortrait(player, color)), shirt(ColorUtils::ParseColor(color)),
      skills(SportTables::RatingsOf(player)),
      rating(Sport::Current().Tables().RatingOf(player)), energy(Sport::Current().Tables().EnergyOf(player)), morale(player.Morale),
      isPlaying(!isFreeAgent && Sport::Current().Tables().IsPlaying(player)), isInjured(player.IsInjured()),
      isLeaving(isRosterMode && player.IsContractSoonExpiring()) {
    const QString position = PlayerUiHelper::GetPlayerPositionAcronym(player);
    if (isInjured) detail = QuindrelComponent::GetString("lineup_injured", position, player.InjuryDays);
    else if (isRosterMode || isFreeAgent) detail = QString("%1, %2 · %3").arg(position).arg(player.Age).arg(ContractOf(player));
    else detail = PlayerUiHelper::GetLevelAndPositionLabel(player);
}

namespace {

// What counts in a line: "Passing 62". A goalkeeper's rating says it.
QString AbilityAt(const SoccerPlayer& player, int line) {
    const auto tell = [](const char* skill, int rating) { return "\n" + QuindrelComponent::GetString(skill) + " " + QString::number(rating); };
    switch (line) {
    case SoccerPlayer::Goalkeeper: return {};
    case SoccerPlayer::Defense: return tell("soccer_skills_defense", player.GetDefenseRating(true));
    case SoccerPlayer::Middle: return tell("soccer_skills_assists", player.GetPassingRating(true));
    default: return tell("soccer_skills_shooting", player.GetShootingRating(true));
    }
}

}

LineupToken::LineupToken(const SoccerPlayer& player, const SoccerTeam& team, const SoccerPlayer* selected)
    : id(player.Id), name(player.Name), number(QString::number(player.JerseyNumber)), rating(Sport::Current().Tables().RatingOf(player)), energy(player.Energy),
      isCaptain(player.Id == team.TeamCaptainId), isInjured(player.IsInjured()), isSelected(&player == selected) {
    const auto positionOf = [](int line) { return QuindrelComponent::GetStringArray("player_positions_acronyms").value(line); };
    isOutOfPlace = player.IsOnPitch() && player.Position != player.CurrentLineupPosition;
    note = isOutOfPlace ? QuindrelComponent::GetString("lineup_out_of_place", positionOf(player.Position), positionOf(player.CurrentLineupPosition))
                        : positionOf(player.Position);
    if (isSelected || !player.IsOnPitch())
        note += AbilityAt(player, selected && selected->IsOnPitch() ? selected->CurrentLineupPosition : player.Position);
    if (!player.IsOnPitch()) return;
    // From left to right. The lines bend, so that the names of neighbours have room.
    constexpr double ALONG[][5] = {{0.08, 0.08, 0.08, 0.08, 0.08}, {0.34, 0.27, 0.27, 0.27, 0.34}, {0.61, 0.56, 0.5, 0.56, 0.61}, {0.79, 0.85, 0.85, 0.85, 0.79}};
    const int wing = player.CurrentLineupWing;
    along = ALONG[std::clamp<int>(player.CurrentLineupPosition, 0, 3)][wing];
    across = 0.12 + 0.19 * wing;
}
