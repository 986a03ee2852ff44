/*
 * Copies what a page needs of a player into a value, with his portrait and shirt both taken from
 * the team's colour.
 */
#include "NotablePlayer.h"
#include "ColorUtils.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

NotablePlayer::NotablePlayer(const SportsPlayer& player, const SportsTeam& team, const QString& stats)
    : name(player.Name), stats(stats), portrait(TeamUiUtils::GetPortrait(player, team.Color)), shirt(ColorUtils::ParseColor(team.Color)) {}
