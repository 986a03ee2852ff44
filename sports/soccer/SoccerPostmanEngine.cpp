#include "SoccerPostmanEngine.h"
#include "Season.h"
#include "SportsTeam.h"

void SoccerPostmanEngine::SendFreeAgencyOpeningMessage(const PlayerList& players) {
    QString list = "<br/><br/>";
    for (auto& player : players) {
        const QString nickname = player->Nickname.isEmpty() ? "" : " \"" + player->Nickname + "\"";
        list += QString("%1 - %2 years old<br/>").arg((player->Name + nickname).toHtmlEscaped()).arg(player->Age);
    }
    Send(postmanData.listFreeAgencyOpening, {.tag = FREE_AGENCY_TAG, .isNews = true, .end = list});
}

void SoccerPostmanEngine::SendGoalOfYearMessage(const SportsPlayer& player, const SportsTeam& team) {
    Send(postmanData.ListSoccerGoalYearMessages, {.tokens = {{"PLAYER", Link(player)}, {"TEAM", Bold(team.getTeamCompleteName(true))}}});
}

void SoccerPostmanEngine::SendBestDefenderMessage(const SportsPlayer& player, const SportsTeam& team) {
    Send(postmanData.listDefenderYearMessages, {.tokens = {{"PLAYER", Link(player)}, {"TEAM", team.City}, {"COACH", team.CoachName}}, .about = player});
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
