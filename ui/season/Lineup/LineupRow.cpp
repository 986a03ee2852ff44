/*
 * Gathers what a squad list shows of one player, taking the sport's own figures from its
 * SportTables. The two flags decide which second line he gets and whether his state as a starter
 * or a leaver counts. The youth team's training isn't set here, so it stays at -1 unless the
 * caller fills it in.
 */
#include "LineupRow.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "QuindrelComponent.h"
#include "Sport.h"
#include "SportTables.h"
#include "TeamUiUtils.h"

using NumberExtensions::ToMoney;

namespace {

// A running contract comes first and gives wages and time left. Without one, an offer from the
// coach's team is shown, and failing that the salary he asks for.
QString ContractOf(const SportsPlayer& player) {
    const auto& contract = player.CurrentContract;
    const auto offer = player.getContractOfferedByTeam(DataContainer::Instance().getPlayerTeamId());
    if (!contract && offer) return QuindrelComponent::GetString("roster_has_offer", ToMoney(offer->money));
    if (!contract) return QuindrelComponent::GetString("roster_asks_for", ToMoney(player.GetAskedSalary()));
    return QuindrelComponent::GetString("roster_batter_name_formatter", PlayerUiHelper::GetWagesLabel(*contract), PlayerUiHelper::GetTimeLeftLabel(*contract));
}

}

// A free agent never counts as playing, and only roster mode marks who is leaving.
LineupRow::LineupRow(const SportsPlayer& player, const QString& color, bool isRosterMode, bool isFreeAgent)
    : id(player.Id), name(player.Name), portrait(TeamUiUtils::GetPortrait(player, color)), shirt(ColorUtils::ParseColor(color)),
      skills(SportTables::RatingsOf(player)),
      rating(Sport::Current().Tables().RatingOf(player)), energy(Sport::Current().Tables().EnergyOf(player)), morale(player.Morale),
      isPlaying(!isFreeAgent && Sport::Current().Tables().IsPlaying(player)), isInjured(player.IsInjured()),
      isLeaving(isRosterMode && player.IsContractSoonExpiring()) {
    const SportTables& tables = Sport::Current().Tables();
    const QString first = tables.SkillColumns(tables.KindOf(player)).value(0);
    // Stays empty when his first skill is the one the list's heading already names.
    if (first != QuindrelComponent::GetStringArray("lineup_players_stats_options").value(0)) ownSkill = first;
    const QString position = PlayerUiHelper::GetPlayerPositionAcronym(player);
    // An injury hides age and contract. Otherwise a roster or free agent line reads like
    // "position, 24 · contract", and other lists show level and position.
    if (isInjured) detail = QuindrelComponent::GetString("lineup_injured", position, player.InjuryDays);
    else if (isRosterMode || isFreeAgent) detail = QString("%1, %2 · %3").arg(position).arg(player.Age).arg(ContractOf(player));
    else detail = PlayerUiHelper::GetLevelAndPositionLabel(player);
}
