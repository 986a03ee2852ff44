/*
 * Copies what a row shows out of the team, with the city as its name.
 */
#include "ClubRow.h"
#include "ColorUtils.h"
#include "SportsTeam.h"
#include "TeamUiUtils.h"

ClubRow::ClubRow(const SportsTeam& team)
    : id(team.Id), name(team.City), crest(TeamUiUtils::GetTeamLogo(team)), color(ColorUtils::ParseColor(team.Color)) {}
