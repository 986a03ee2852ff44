/*
 * Sends the goal of the year letter, with the player linked and his team in bold.
 */
#include "SoccerPostmanEngine.h"
#include "SportsTeam.h"

void SoccerPostmanEngine::SendGoalOfYearMessage(const SportsPlayer& player, const SportsTeam& team) {
    Send(postmanData.ListSoccerGoalYearMessages, {.tokens = {{"PLAYER", Link(player)}, {"TEAM", Bold(team.getTeamCompleteName(true))}}});
}
