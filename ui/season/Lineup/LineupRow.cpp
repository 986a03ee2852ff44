#include "LineupRow.h"
#include "ColorUtils.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "SoccerTeam.h"
#include "TeamUiUtils.h"

using NumberExtensions::ToMoney;

namespace {

QString ContractOf(const SoccerPlayer& player) {
    const auto& contract = player.CurrentContract;
    if (!contract) return QuindrelComponent::GetString("roster_asks_for", ToMoney(player.GetPlayerPrice()));
    if (contract->remainingDuration == 1) return QuindrelComponent::GetString("roster_last_year", ToMoney(contract->money));
    return QuindrelComponent::GetString("roster_batter_name_formatter", ToMoney(contract->money), contract->remainingDuration);
}

}

LineupRow::LineupRow(const SoccerPlayer& player, const QString& color, bool isRosterMode, bool isFreeAgent)
    : id(player.Id), name(player.Name), portrait(TeamUiUtils::GetPortrait(player, color)), shirt(ColorUtils::ParseColor(color)),
      skills{player.IsGoalie() ? player.GetGoalKeepingRating(false) : player.GetShootingRating(false), player.GetPassingRating(false),
             player.GetTechnicityRating(false), player.GetDefenseRating(false)},
      energy(player.Energy), morale(player.Morale), isPlaying(player.IsOnPitch() && !isFreeAgent), isInjured(player.IsInjured()),
      isLeaving(isRosterMode && player.IsContractSoonExpiring()) {
    const QString position = PlayerUiHelper::GetPlayerPositionAcronym(player);
    if (isInjured) detail = QuindrelComponent::GetString("lineup_injured", position, player.InjuryDays);
    else if (isRosterMode || isFreeAgent) detail = QString("%1, %2 · %3").arg(position).arg(player.Age).arg(ContractOf(player));
    else detail = PlayerUiHelper::GetLevelAndPositionLabel(player);
}

LineupToken::LineupToken(const SoccerPlayer& player, const SoccerTeam& team, bool isSelected)
    : id(player.Id), name(player.Name), number(QString::number(player.JerseyNumber)), rating(player.GetPlayerRating()), energy(player.Energy),
      isCaptain(player.Id == team.TeamCaptainId), isInjured(player.IsInjured()), isSelected(isSelected) {
    if (!player.IsOnPitch()) return;
    constexpr double LINES[] = {0.08, 0.3, 0.56, 0.82};
    const bool isWide = player.CurrentLineupWing % 2 == 0;          // neighbours stand a little apart, so that names have room
    along = LINES[std::clamp<int>(player.CurrentLineupPosition, 0, 3)] + (player.IsGoalie() ? 0 : isWide ? 0.03 : -0.03);
    across = (int(player.CurrentLineupWing) + 0.5) / 5;
}
