/*
 * Builds the letters about contracts, trades, seasons, players and awards. A method picks a list
 * from postmanData, maps the tokens of its templates to values and hands both to Send, which does
 * the choosing and filling; where there is nothing to tell, some return before that. Lists of
 * players or clubs are built here as markup and go either into a token or below the text as end.
 * Plain names have to be escaped before they join such markup, while a plain string given as a
 * token is escaped by Value.
 */
#include "BasePostmanEngine.h"
#include "ListExtensions.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "SportsPlayer.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "TradeOffer.h"

#include <ranges>

namespace {

// Both comparisons are strict: a morale of 80 isn't happy yet and 20 isn't angry any more.
constexpr int ANGRY = 20, HAPPY = 80;           // a player's morale, below and above

QString ContractTag(const SportsContract& contract) {
    return contract.isExtension ? BasePostmanEngine::CONTRACT_EXTENSION_TAG : BasePostmanEngine::FREE_AGENCY_TAG;
}

// What letters about players or bids may ask for.
QStringList CountedAs(std::size_t count) { return {count == 1 ? "one" : "several"}; }

// Who has played for the club before isn't new in town.
QStringList KnownAs(const SportsPlayer& player, const SportsTeam& team) { return {player.LastTeamId == team.Id ? "back" : "new"}; }

// What it would take, in whole millions: more than the best offer; without one, more than he asks for and than he has just refused.
double GetBumpedPrice(const SportsPlayer& player, const SportsContract& offer, const SportsContract* bestOffer) {
    // With a best offer the asked salary plays no part. Without one, a player who asks for 8 and
    // refuses 10 starts from 10.
    const double price = bestOffer ? bestOffer->money : std::max(player.GetAskedSalary(), offer.money);
    // The second term guarantees a higher whole number when the factor adds too little. From 3.4
    // the factor gives 3.57 to 4.08, floored to 3 or 4, so the result is 4; from 20 it gives 21 to
    // 24, which is at least 21 anyway.
    return std::max(std::floor(price * RandomExtension::NextDouble(1.05, 1.2)), std::floor(price) + 1);
}

}

// Picks the templates by the kind of contract, then by what the player is holding out for, and
// lets an extension letter carry the refused terms along.
void BasePostmanEngine::SendContractOfferRefusal(const SportsPlayer& player, const QString&, const SportsTeam& playerTeam, const SportsContract& offer,
                                                 const SportsContract* bestOffer, const SportsTeam* bestOfferTeam, bool isNegotiating) {
    auto templates = offer.isExtension ? postmanData.listRefusalMessagesForContractExtension : postmanData.listRefusalMessagesForFreeAgent;
    // Both flags have to match: with another offer on the table and talks still open, only
    // templates with both set remain. Extension templates aren't sorted this way.
    if (!offer.isExtension)
        std::erase_if(templates, [&](auto& text) { return text.isPreferringAnotherOffer != (bestOffer != nullptr) || text.isNegociating != isNegotiating; });

    Letter letter{.sender = player.Name, .tag = ContractTag(offer), .tagId = player.Id, .about = player, .facts = KnownAs(player, playerTeam)};
    // PRICE_BUMP comes before PRICE and BEST_OFFER_CITY before CITY, since the shorter name is
    // part of the longer one and would be replaced inside it. That is why the general tokens are
    // added last.
    letter.tokens = {{"PRICE_BUMP", NumberExtensions::ToMoney(GetBumpedPrice(player, offer, bestOffer))}};
    // Both are needed for this pair of tokens; a best offer without its club still counts in the
    // choice above and in the bumped price.
    if (bestOffer && bestOfferTeam) {
        letter.tokens.push_back({"BEST_OFFER_CITY", Bold(bestOfferTeam->City)});
        letter.tokens.push_back({"PRICE", NumberExtensions::ToMoney(bestOffer->money)});
    }
    letter.tokens.insert(letter.tokens.end(), {{"CITY", playerTeam.City}, {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.Name}, {"PLAYER", player.Name}});
    // Only a player of this team has it as the sender's club; for a free agent the id stays empty.
    if (playerTeam.HasPlayer(player)) letter.senderTeamId = playerTeam.Id;

    PostmanMessage details;
    // Send keeps these fields, so the terms just refused stay with the letter and can be offered
    // again. A free agent's letter has none.
    if (offer.isExtension) {
        details.CanReofferContract = true;
        details.ContractMoney = offer.money;
        details.ContractYears = offer.duration;
    }
    Send(templates, letter, details);
}

// Unlike the refusal, it sets the sender's club without checking HasPlayer, and the player's name
// is a link in the body.
void BasePostmanEngine::SendContractOfferAcceptation(const SportsPlayer& player, const QString&, const SportsTeam& playerTeam, const SportsContract& contract) {
    Send(contract.isExtension ? postmanData.listAcceptanceMessagesForContractExtension : postmanData.listAcceptanceMessagesForFreeAgent,
         {.tokens = {{"CITY", playerTeam.City}, {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.Name}, {"PLAYER", Link(player)}},
          .sender = player.Name, .tag = ContractTag(contract), .tagId = player.Id, .senderTeamId = playerTeam.Id, .facts = KnownAs(player, playerTeam)});
}

void BasePostmanEngine::SendUnpaidOfferMessage(const SportsPlayer& player, const SportsTeam& playerTeam, const SportsContract& offer) {
    Send(postmanData.ListUnpaidOfferMessages,
         {.tokens = {{"PRICE", NumberExtensions::ToMoney(offer.money)}, {"CITY", playerTeam.City}, {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.Name}, {"PLAYER", player.Name}},
          .sender = player.Name, .tag = FREE_AGENCY_TAG, .tagId = player.Id, .about = player});
}

// Has no tag, so CleanInboxForMyPlayerMode leaves it in the inbox.
void BasePostmanEngine::SendContractExpiringMessage(const SportsTeam& playerTeam, const SportsPlayer& player) {
    Send(postmanData.listContractExpiringMessages,
         {.tokens = {{"TEAM", playerTeam.Name}, {"CITY", playerTeam.City}, {"COACH", playerTeam.CoachName}, {"PLAYER", Link(player)}},
          .sender = player.Name, .tagId = player.Id, .senderTeamId = playerTeam.Id});
}

// The list goes below the text rather than into a token, so the templates needn't mention it. One
// player gives the fact one, two or more give several.
void BasePostmanEngine::SendAboutFreeAgents(const PostmanData::Letters& templates, const SportsTeam& team, const PlayerList& players) {
    QString list = "<br/><br/>";
    for (auto& player : players) list += Link(*player).markup + "<br/>";
    Send(templates, {.tokens = {{"CITY", team.City}, {"COACH", team.CoachName}}, .tag = FREE_AGENCY_TAG, .end = list, .facts = CountedAs(players.size())});
}

void BasePostmanEngine::SendNewFreeAgentsMessage(const SportsTeam& team, const PlayerList& players) {
    // The shared method doesn't test for an empty list, so without this check a letter would
    // announce nobody.
    if (!players.empty()) SendAboutFreeAgents(postmanData.listFreeAgencyTeam, team, players);
}

void BasePostmanEngine::SendFreeAgentsFromWatchlistMessage(const SportsTeam& team, const PlayerList& players) {
    SendAboutFreeAgents(postmanData.listFreeAgencyFromWatchlistMessages, team, players);
}

void BasePostmanEngine::SendFreeAgencyOpeningMessage(const PlayerList& players, bool isNews) {
    QString list = "<br/><br/>";
    for (auto& player : players) {
        // The nickname brings its own leading space and quotes, so that nothing is left over when
        // there is none.
        const QString nickname = player->Nickname.isEmpty() ? "" : " \"" + player->Nickname + "\"";
        // Name and nickname are escaped together, quotes included; these are plain names, not
        // links.
        list += QString("%1 - %2 years old<br/>").arg((player->Name + nickname).toHtmlEscaped()).arg(player->Age);
    }
    Send(postmanData.listFreeAgencyOpening, {.tag = FREE_AGENCY_TAG, .isNews = isNews, .end = list});
}

void BasePostmanEngine::SendBiggestFaSignedMessage(PlayersOfClubs signings, bool isCollegeMode) {
    // Highest contract first; equal ones keep the order they came in.
    std::ranges::stable_sort(signings, std::greater(), [](auto& signing) { return signing.second->ContractFormatted(); });
    QString list = "<br/><br/>";
    for (auto& [team, player] : signings) {
        const double money = player->ContractFormatted();
        // College money is shown in thousands of euros instead of through ToMoney.
        const QString price = isCollegeMode ? "€" + NumberExtensions::ToSimplePercentageString(money) + "k" : NumberExtensions::ToMoney(money);
        list += Link(*player).markup + " - " + team->City.toHtmlEscaped() + " (" + price + ")<br/>";
    }
    Send(postmanData.ListBiggestFaSignedMessages, {.tag = FREE_AGENCY_TAG, .end = list});
}

void BasePostmanEngine::SendTradeDeadlineMessages(const SportsTeam& team) {
    Send(postmanData.listTradeDeadlineMessages, {.tokens = {{"CITY", team.City}, {"COACH", team.CoachName}}});
}

// Money or players for players. The letter knows its bids by their ids.
void BasePostmanEngine::SendTradeOffersMessage(const Season& season, const SportsTeam& team, const std::vector<TradeOffer>& offers) {
    // bids and ids grow together, one entry for each bid that is kept: bids feeds the subject, ids
    // the tagId. names serves the subject when there are several bids.
    QStringList bids, ids, names;
    QString list = "<br/><br/>";
    for (auto& offer : offers) {
        const auto bidder = season.GetTeamById(offer.proposingTeamId);
        // Only the first wanted player counts. An offer without one, or whose player or club isn't
        // found, is skipped below.
        const auto player = offer.listWantedPlayersId.empty() ? nullptr : team.GetPlayerById(offer.listWantedPlayersId[0]);
        if (!bidder || !player) continue;
        const QString price = offer.GetPrice(*bidder);
        bids << price + " for " + player->Name;
        ids << offer.id;
        if (!names.contains(player->Name)) names << player->Name;
        list += Link(*player).markup + " - " + bidder->City.toHtmlEscaped() + " (" + price.toHtmlEscaped() + ")<br/>";
    }
    // Tested after the loop, since every offer may have been skipped.
    if (bids.empty()) return;
    // Plain text, so the price isn't escaped here. A single bid is its own subject; three bids for
    // two players read as 3 offers for both names, joined by a comma.
    const QString subject = bids.size() == 1 ? bids[0] : QString("%1 offers for %2").arg(bids.size()).arg(names.join(", "));
    // The ids can be split again at the spaces; Forget knows by TRADES_TAG that they lead to no
    // article.
    Send(postmanData.listTradeOffersMessages, {.tokens = {{"CITY", team.City}, {"COACH", team.CoachName}}, .subject = subject,
                                               .tag = TRADES_TAG, .tagId = ids.join(' '), .end = list, .facts = CountedAs(bids.size())});
}

void BasePostmanEngine::SendYearProjectionsMessage(const TeamList& teams, const QString& coachTeamId) {
    QString list = "<br/><br/>";
    // The order of teams is taken as the ranking; place goes up once a line.
    for (int place = 1; auto& team : teams) {
        const QString line = QString("%1. %2<br/>").arg(place++).arg(team->ToString().toHtmlEscaped());
        // The coach's own team stands out in bold; the name in the line is already escaped.
        list += team->Id == coachTeamId ? StringExtensions::Bold(line) : line;
    }
    Send(postmanData.ListYearProjectionMessages, {.end = list});
}

void BasePostmanEngine::SendPowerRankingsMessage(const TeamList& teams, const QString& articleId) {
    // The first team is read below, so an empty list has to stop here.
    if (teams.empty()) return;
    Send(postmanData.listPowerRankingsMessages, {.tokens = {{"TEAM", teams[0]->getTeamCompleteName(true)}, {"COACH", teams[0]->CoachName}},
                                                 .tag = POWER_RANKINGS_TAG, .tagId = articleId, .isNews = true});
}

void BasePostmanEngine::SendPlayoffsMessage() { Send(postmanData.listPlayoffsMessages, {.isNews = true}); }

void BasePostmanEngine::SendFromPlayer(const PostmanData::Letters& templates, const SportsTeam& team, const SportsPlayer& player) {
    Send(templates, {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}, {"CITY", team.City}},
                     .sender = player.Name, .tagId = player.Id, .senderTeamId = team.Id});
}

// Who is happy may write, who is angry will.
void BasePostmanEngine::SendHappyPlayerMessage(const SportsTeam& team) {
    // A copy of the list, so removing players from it doesn't touch the team.
    auto players = team.GetListAllPlayers();
    std::erase_if(players, [](auto& player) { return player->Morale <= HAPPY; });
    if (!players.empty()) SendFromPlayer(postmanData.listHappyPlayerMessages, team, *ListExtensions::Sample(players));
}

void BasePostmanEngine::SendAngryPlayerMessage(const SportsTeam& team) {
    const auto players = team.GetListAllPlayers();
    // The first one below the limit in the team's order, not the lowest morale.
    const auto angry = std::ranges::find_if(players, [](auto& player) { return player->Morale < ANGRY; });
    if (angry != players.end()) SendFromPlayer(postmanData.listAngryPlayerMessages, team, **angry);
}

void BasePostmanEngine::SendSpringTrainingBeginningMessage() { Send(postmanData.listSpringTrainingBeginningMessages, {.isNews = true}); }
void BasePostmanEngine::SendSpringTrainingEndMessage() { Send(postmanData.listSpringTrainingEndMessages, {.isNews = true}); }

void BasePostmanEngine::SendInjuryReport(const SportsTeam& team, const SportsPlayer& player) {
    // The number and its noun are replaced as one phrase, so that the ending can follow the count,
    // as in 1 day and 3 days. Both phrases use the same InjuryDays.
    const auto count = [&](const char* what) { return StringExtensions::Format(what, player.InjuryDays); };      // some sports play once a week
    Send(postmanData.ListInjuryReportMessages, {.tokens = {{"COACH", team.CoachName}, {"DAYS days", count("{0} day{0|s}")}, {"DAYS games", count("{0} game{0|s}")},
                                                           {"PLAYER", Link(player)}}, .about = player});
}

void BasePostmanEngine::SendNicknameMessage(const SportsPlayer& player, const NicknameAndCategory& nickname) {
    auto [own, category] = nickname;
    // The player's own reason wins over the one of the category. Escaping has to come before
    // PLAYER is replaced, or the bold tags would be escaped with the rest.
    const QString reason = (own.text.isEmpty() ? category.text : own.text).toHtmlEscaped().replace("PLAYER", Bold(player.Name).markup);
    // TEXT is markup only: its plain text is empty, so a subject that uses it gets nothing there.
    Send(postmanData.listNicknameMessages,
         {.tokens = {{"PLAYER", Link(player)}, {"NICKNAME", Bold(player.Nickname)}, {"TEXT", {"", reason}}}, .about = player});
}

void BasePostmanEngine::SendCoverMessage(const SportsPlayer& player, const SportsTeam& team) {
    Send(postmanData.listCoverMessages, {.tokens = {{"PLAYER", Link(player)}, {"COACH", team.CoachName}}, .about = player});
}

void BasePostmanEngine::SendSoonRetiringPlayerMessage(const SportsTeam& team, const SportsPlayer& player) {
    Send(postmanData.listSoonRetiringPlayerMessages, {.tokens = {{"COACH", team.CoachName}, {"PLAYER", Link(player)}}, .sender = player.Name});
}

void BasePostmanEngine::SendRetiringPlayersMessage(const SportsTeam& team, const PlayerList& players) {
    QString names;
    for (auto& player : players) names += Bold(player->Name).markup + "<br/>";
    // PLAYERS is a token and not the end, so the template decides where the names appear and what
    // follows them.
    Send(postmanData.listRetiringPlayersMessages, {.tokens = {{"COACH", team.CoachName}, {"PLAYERS", {"", names}}, {"TEAM", team.Name}},
                                                   .facts = CountedAs(players.size())});
}

void BasePostmanEngine::SendHofMessage(const SportsTeam& team, const SportsPlayer& player) {
    Send(postmanData.listHofMessages, {.tokens = {{"COACH", team.CoachName}, {"PLAYER", player.Name}, {"CITY", team.City}}, .sender = player.Name});
}

void BasePostmanEngine::SendNewHofNewPlayersMessage(const PlayersOfClubs& players) {
    QString list;
    for (auto& [team, player] : players) list += Link(*player).markup + " from " + Bold(team->getTeamCompleteName(true)).markup + "\n";
    Send(postmanData.ListHofNewPlayersMessages, {.tokens = {{"PLAYERS", {"", list}}}});
}

void BasePostmanEngine::SendHalvardAwardMessage(const SportsTeam& team) {
    Send(postmanData.listHalvardAwardMessages, {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}});
}

void BasePostmanEngine::SendCorwinAwardMessage(const SportsTeam& team) {
    Send(postmanData.listCorwinAwardMessages, {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}});
}

void BasePostmanEngine::SendCoachOfTheYearAwardMessage(const SportsTeam& team) {
    // The pronouns are those of the team's best player; a team without one gets the default ones.
    const auto best = team.GetBestPlayer();
    Send(postmanData.listCoachOfTheYearMessages,
         {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}, .about = best ? Pronouns(*best) : Pronouns()});
}

// These only point to an article.
void BasePostmanEngine::SendBestDefenderMessage(const SportsPlayer& player, const SportsTeam& team) {
    // TEAM is filled with the city here, not with the complete name.
    Send(postmanData.listDefenderYearMessages, {.tokens = {{"PLAYER", Link(player)}, {"TEAM", team.City}, {"COACH", team.CoachName}}, .about = player});
}

void BasePostmanEngine::SendWorldRanking(const PostmanData::Letters& templates, const Season& season, const PlayerList& players) {
    constexpr int TOO_FEW = 5;
    // Five are still too few: a ranking needs at least six players.
    if (players.size() <= TOO_FEW) return;
    QString ranking;
    for (int place = 1; auto& player : players) {
        // May be null for a player without a club, which leaves the brackets empty.
        const auto team = season.GetPlayerTeamById(player->Id);
        ranking += QString("<b>%1. </b>").arg(place++) + Link(*player).markup + " (" + (team ? team->City.toHtmlEscaped() : QString()) + ")<br/>";
    }
    Send(templates, {.tokens = {{"PLAYERS", {"", ranking}}}});
}
void BasePostmanEngine::SendBestPlayersWorldRankingMessage(const Season& season, const PlayerList& players) {
    SendWorldRanking(postmanData.ListBestBattersWorldRankingMessages, season, players);
}
void BasePostmanEngine::SendPositionPlayersOfYearMessage(const QString& articleId) {
    // The article id becomes tagId, so the article is deleted along with the letter.
    if (!articleId.isEmpty()) Send(postmanData.listPositionPlayersYearMessage, {.tag = POSITION_PLAYERS_YEAR_TAG, .tagId = articleId});
}
void BasePostmanEngine::SendTeamYearMessage(const QString& articleId, bool isOffense) {
    const auto& letters = isOffense ? postmanData.ListOffenseYearTeamMessages : postmanData.listDefenderYearMessages;
    if (!articleId.isEmpty()) Send(letters, {.tag = TEAM_YEAR_TAG, .tagId = articleId});
}
void BasePostmanEngine::SendLegendsContestMessage(const QString& articleId) {
    if (!articleId.isEmpty()) Send(postmanData.listLegendsContestMessage, {.tag = LEGENDS_CONTEST_TAG, .tagId = articleId});
}
void BasePostmanEngine::SendStadiumAwardsMessage(const QString& articleId) {
    if (!articleId.isEmpty()) Send(postmanData.listStadiumAwardsMessages, {.tag = BALLPARK_AWARDS_TAG, .tagId = articleId});
}

void BasePostmanEngine::SendLegendsContestCityMessage(const QString& city) {
    Send(postmanData.listLegendsContestCityMessages, {.tokens = {{"CITY", city}}, .isNews = true});
}

void BasePostmanEngine::SendAllStarPreview(PlayersOfClubs batters, PlayersOfClubs pitchers) {
    QString list = "\n\n";
    // Shuffles first and then takes, so the few shown are a random choice; take stops early if
    // there are fewer than count.
    const auto present = [&](PlayersOfClubs& candidates, std::size_t count) {
        ListExtensions::Shuffle(candidates);
        for (auto& [team, player] : candidates | std::views::take(count))
            list += QString("%1 (%2) from %3\n").arg(Link(*player).markup, PlayerUiHelper::GetPlayerPositionAcronym(*player), Bold(team->City).markup);
    };
    present(batters, 5);
    present(pitchers, 3);
    Send(postmanData.ListAllStarPreviewMessages, {.end = list});
}

void BasePostmanEngine::SendJeuxDeParisMessage(const SportsPlayer& firstBatter, const SportsPlayer& secondBatter, const SportsPlayer& firstPitcher,
                                               const SportsPlayer& secondPitcher) {
    Send(postmanData.ListJeuxParisMessages, {.tokens = {{"BATTER1", Link(firstBatter)}, {"BATTER2", Link(secondBatter)}, {"PITCHER1", Link(firstPitcher)},
                                                        {"PITCHER2", Link(secondPitcher)}}, .isNews = true});
}

void BasePostmanEngine::SendCupChampionMessage(const SportsTeam& team) {
    const auto best = team.GetBestPlayer();
    // Without a best player the token is emptied, so its name doesn't show up in the news.
    Send(postmanData.ListCupChampionMessages, {.tokens = {{"TEAM", Bold(team.getTeamCompleteName(true))}, {"PLAYER", best ? Link(*best) : Value("")},
                                                          {"COACH", Bold(team.CoachName)}}, .isNews = true});
}

void BasePostmanEngine::AddCupMvpMessage(const SportsTeam& team, const SportsPlayer& player) {
    Send(postmanData.ListCupMvpMessages, {.tokens = {{"PLAYER", Link(player)}, {"TEAM", Bold(team.getTeamCompleteName(true))}}, .isNews = true});
}

void BasePostmanEngine::AddWorldCupChampionMessage(const SportsTeam& team) {
    Send(postmanData.ListWorldCupEndMessages, {.tokens = {{"TEAM", team.getTeamCompleteName(true)}}, .isNews = true});
}

void BasePostmanEngine::SendBestPlayerOfAllTimeMessage(const SportsPlayer& player) {
    Send(postmanData.ListBestPlayerOfAllTimeMessages, {.tokens = {{"PLAYER", player.Name}}});
}

void BasePostmanEngine::SendInternationalBestMessage(const SportsPlayer& player, const SportsTeam& team) {
    // A letter, not news, so DeleteAllMessages removes it.
    Send(postmanData.ListInternationalBestMessages, {.tokens = {{"PLAYER", Link(player)}, {"TEAM", team.getTeamCompleteName(true)}}});
}
