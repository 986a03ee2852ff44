#include "SoccerPostmanEngine.h"
#include "Season.h"
#include "SportsTeam.h"

void SoccerPostmanEngine::SendGoalOfYearMessage(const SportsPlayer& player, const SportsTeam& team) {
    Send(postmanData.ListSoccerGoalYearMessages, {.tokens = {{"PLAYER", Link(player)}, {"TEAM", Bold(team.getTeamCompleteName(true))}}});
}

void SoccerPostmanEngine::SendBestPlayersWorldRankingMessage(const Season& season, const PlayerList& players) {
    constexpr int TOO_FEW = 5;
    if (players.size() <= TOO_FEW) return;
    QString ranking;
    for (int place = 1; auto& player : players) {
        const auto team = season.GetPlayerTeamById(player->Id);
        ranking += QString("<b>%1. </b>").arg(place++) + Link(*player).markup + " (" + (team ? team->City.toHtmlEscaped() : QString()) + ")<br/>";
    }
    Send(postmanData.ListBestBattersWorldRankingMessages, {.tokens = {{"PLAYERS", {"", ranking}}}});
}
