/*
 * Fills baseball's letters with players, clubs and lists and hands them to the base class's Send.
 * Texts come from two stores, the general postmanData and baseball's own letters, which Init
 * reads. Methods that serve both batters and pitchers choose the text by a flag or by the first
 * player. Numbered tokens such as PLAYER1 tie a list of candidates to places in the text, so the
 * numbering here and there must agree.
 */
#include "BaseballPostmanEngine.h"
#include "BaseballPlayer.h"
#include "Season.h"
#include "SportData.h"
#include "SportsTeam.h"

SAVED(BaseballLetters, listMvpBatterRaceMessages, listMvpPitcherRaceMessages, ListPowerContestMessages, ListPitchingContestMessages, ListBestPitchersWorldRankingMessages,
      ListTiredBattersMessages)

void BaseballPostmanEngine::Init() {
    BasePostmanEngine::Init();
    letters = SportData::Read<BaseballLetters>("postman");
}

void BaseballPostmanEngine::SendFreeAgencyOpeningMessage(const PlayerList& players, bool isNews) {
    QString list = "<br/><br/>";
    for (auto& player : players) list += QString("%1 - %2 years old<br/>").arg(Link(*player).markup).arg(player->Age);
    Send(postmanData.listFreeAgencyOpening, {.tag = FREE_AGENCY_TAG, .isNews = isNews, .end = list});
}

void BaseballPostmanEngine::SendBestPlayersWorldRankingMessage(const Season& season, const PlayerList& players) {
    // The first player speaks for the whole list, so it must not be mixed; an empty one counts as
    // batters. A player of another sport would make the cast throw.
    const bool arePitchers = !players.empty() && dynamic_cast<const BaseballPlayer&>(*players[0]).IsPitcher();
    SendWorldRanking(arePitchers ? letters.ListBestPitchersWorldRankingMessages : postmanData.ListBestBattersWorldRankingMessages, season, players);
}

void BaseballPostmanEngine::SendDefendersOfYearMessage(const QString& articleId) {
    // Without an article to lead to, no letter goes out.
    if (!articleId.isEmpty()) Send(postmanData.listDefenderYearMessages, {.tag = DEFENSIVE_PLAYERS_YEAR_TAG, .tagId = articleId});
}

void BaseballPostmanEngine::AddMvpRaceMessage(const PlayersOfClubs& candidates, bool arePitchers) {
    Tokens tokens;
    for (int number = 0; auto& [team, player] : candidates) {
        tokens.push_back({QString("PLAYER%1").arg(number), Link(*player)});
        // The number goes up only here, after both tokens, so PLAYER0 belongs with TEAM0.
        tokens.push_back({QString("TEAM%1").arg(number++), team->City});
    }
    Send(arePitchers ? letters.listMvpPitcherRaceMessages : letters.listMvpBatterRaceMessages,
         {.tokens = tokens, .tag = arePitchers ? MVP_PITCHERS_RACE_TAG : MVP_BATTERS_RACE_TAG});
}

void BaseballPostmanEngine::SendTiredBattersMessage(const SportsTeam& team, const PlayerList& batters) {
    QString list;
    for (auto& batter : batters) list += QString("%1: %2%<br/>").arg(Link(*batter).markup).arg(batter->Energy);
    Send(letters.ListTiredBattersMessages, {.tokens = {{"COACH", team.CoachName}, {"PLAYERS", {"", list}}}});
}

void BaseballPostmanEngine::AddContestMessage(const PlayerList& candidates, const SportsPlayer& winner, const SportsTeam& team, bool isPitching) {
    Tokens tokens{{"WINNER", Link(winner)}, {"WTEAM", Bold(team.getTeamCompleteName(true))}};
    // Counts from 1, where the MVP race counts from 0.
    for (int number = 1; auto& candidate : candidates) tokens.push_back({QString("PLAYER%1").arg(number++), Link(*candidate)});
    Send(isPitching ? letters.ListPitchingContestMessages : letters.ListPowerContestMessages, {.tokens = tokens, .about = winner});
}
