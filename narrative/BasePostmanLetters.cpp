#include "BasePostmanEngine.h"
#include "DataContainer.h"
#include "ListExtensions.h"
#include "MinorTeam.h"
#include "NumberExtensions.h"
#include "RandomExtension.h"
#include "SportsPlayer.h"
#include "SportsTeam.h"
#include "StringExtensions.h"

namespace {

const char* ContractTag(const SportsContract& contract) {
    return contract.isExtension ? BasePostmanEngine::CONTRACT_EXTENSION_TAG : BasePostmanEngine::FREE_AGENCY_TAG;
}

// What it would take: a little more than the best offer, or than he asks for.
int GetBumpedPrice(const SportsPlayer& player, const SportsContract* bestOffer) {
    const double asked = player.MinAskedPriceForContract < 1 ? player.GetPlayerPriceForTrade() : player.MinAskedPriceForContract;
    return int((bestOffer ? bestOffer->money : asked) * RandomExtension::NextDouble(1.05, 1.2));
}

QString CoachOf(const MinorTeam& minorTeam, const SportsTeam& playerTeam) {
    return QString("%1 of %2").arg(minorTeam.MinorCoach ? minorTeam.MinorCoach->Name : "The coach", minorTeam.GetTeamCompleteName(playerTeam));
}

}

void BasePostmanEngine::SendContractOfferRefusal(const SportsPlayer& player, const QString&, const SportsTeam& playerTeam, const SportsContract& offer,
                                                 const SportsContract* bestOffer, const SportsTeam* bestOfferTeam, bool isNegotiating) {
    auto templates = offer.isExtension ? postmanData.listRefusalMessagesForContractExtension : postmanData.listRefusalMessagesForFreeAgent;
    if (!offer.isExtension)
        std::erase_if(templates, [&](auto& text) { return text.isPreferringAnotherOffer != (bestOffer != nullptr) || text.isNegociating != isNegotiating; });

    Letter letter{.sender = player.Name, .tag = ContractTag(offer), .tagId = player.Id, .about = &player};
    letter.tokens = {{"PRICE_BUMP", QString::number(GetBumpedPrice(player, bestOffer))}};
    if (bestOffer && bestOfferTeam) {
        letter.tokens.push_back({"BEST_OFFER_CITY", Bold(bestOfferTeam->City)});
        letter.tokens.push_back({"PRICE", NumberExtensions::ToSimplePercentageString(bestOffer->money)});
    }
    letter.tokens.insert(letter.tokens.end(), {{"CITY", playerTeam.City}, {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.Name}, {"PLAYER", player.Name}});
    if (playerTeam.HasPlayer(player)) letter.senderTeamId = playerTeam.Id;

    PostmanMessage details;
    if (offer.isExtension) details.CanReofferContract = true, details.ContractMoney = offer.money, details.ContractYears = offer.duration;
    Send(templates, letter, details);
}

void BasePostmanEngine::SendContractOfferAcceptation(const SportsPlayer& player, const QString&, const SportsTeam& playerTeam, const SportsContract& contract) {
    Send(contract.isExtension ? postmanData.listAcceptanceMessagesForContractExtension : postmanData.listAcceptanceMessagesForFreeAgent,
         {.tokens = {{"CITY", playerTeam.City}, {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.Name}, {"PLAYER", Link(player)}},
          .sender = player.Name, .tag = ContractTag(contract), .tagId = player.Id, .senderTeamId = playerTeam.Id});
}

void BasePostmanEngine::SendContractExpiringMessage(const SportsTeam& playerTeam, const SportsPlayer& player) {
    Send(postmanData.listContractExpiringMessages,
         {.tokens = {{"TEAM", playerTeam.Name}, {"CITY", playerTeam.City}, {"COACH", playerTeam.CoachName}, {"PLAYER", Link(player)}},
          .sender = player.Name, .tagId = player.Id, .senderTeamId = playerTeam.Id});
}

void BasePostmanEngine::SendNewFreeAgentsMessage(const SportsTeam& team, const PlayerList& players) {
    if (players.empty()) return;
    QString list = "<br/><br/>";
    for (auto& player : players) list += Link(*player).markup + "<br/>";
    Send(postmanData.listFreeAgencyTeam, {.tokens = {{"CITY", team.City}, {"COACH", team.CoachName}}, .tag = FREE_AGENCY_TAG, .end = list});
}

void BasePostmanEngine::SendTradeDeadlineMessages(const SportsTeam& team) {
    Send(postmanData.listTradeDeadlineMessages, {.tokens = {{"CITY", team.City}, {"COACH", team.CoachName}}});
}

void BasePostmanEngine::SendPowerRankingsMessage(const TeamList& teams, const QString& articleId) {
    if (teams.empty()) return;
    Send(postmanData.listPowerRankingsMessages, {.tokens = {{"TEAM", teams[0]->getTeamCompleteName(true)}, {"COACH", teams[0]->CoachName}},
                                                 .tag = POWER_RANKINGS_TAG, .tagId = articleId, .isNews = true});
}

void BasePostmanEngine::SendPlayoffsMessage() { Send(postmanData.listPlayoffsMessages, {.isNews = true}); }
void BasePostmanEngine::SendSpringTrainingBeginningMessage() { Send(postmanData.listSpringTrainingBeginningMessages, {.isNews = true}); }
void BasePostmanEngine::SendSpringTrainingEndMessage() { Send(postmanData.listSpringTrainingEndMessages, {.isNews = true}); }

void BasePostmanEngine::SendInjuryReport(const SportsTeam& team, const SportsPlayer& player) {
    Send(postmanData.ListInjuryReportMessages,
         {.tokens = {{"COACH", team.CoachName}, {"DAYS", QString::number(player.InjuryDays)}, {"PLAYER", Link(player)}}, .about = &player});
}

void BasePostmanEngine::SendCoverMessage(const SportsPlayer& player, const SportsTeam& team) {
    Send(postmanData.listCoverMessages, {.tokens = {{"PLAYER", Link(player)}, {"COACH", team.CoachName}}, .about = &player});
}

void BasePostmanEngine::SendSoonRetiringPlayerMessage(const SportsTeam& team, const SportsPlayer& player) {
    Send(postmanData.listSoonRetiringPlayerMessages, {.tokens = {{"COACH", team.CoachName}, {"PLAYER", Link(player)}}, .sender = player.Name});
}

void BasePostmanEngine::SendRetiringPlayersMessage(const SportsTeam& team, const PlayerList& players) {
    QString names;
    for (auto& player : players) names += Bold(player->Name).markup + "<br/>";
    Send(postmanData.listRetiringPlayersMessages, {.tokens = {{"COACH", team.CoachName}, {"PLAYERS", {"", names}}, {"TEAM", team.Name}}});
}

void BasePostmanEngine::SendHofMessage(const SportsTeam& team, const SportsPlayer& player) {
    Send(postmanData.listHofMessages, {.tokens = {{"COACH", team.CoachName}, {"PLAYER", player.Name}, {"CITY", team.City}}, .sender = player.Name});
}

void BasePostmanEngine::SendHalvardAwardMessage(const SportsTeam& team) {
    Send(postmanData.listHalvardAwardMessages, {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}});
}

void BasePostmanEngine::SendCorwinAwardMessage(const SportsTeam& team) {
    Send(postmanData.listCorwinAwardMessages, {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}});
}

void BasePostmanEngine::SendCoachOfTheYearAwardMessage(const SportsTeam& team) {
    const auto best = team.GetBestPlayer();
    Send(postmanData.listCoachOfTheYearMessages, {.tokens = {{"COACH", team.CoachName}, {"TEAM", team.getTeamCompleteName(true)}}, .about = best.get()});
}

// These two only point to an article.
void BasePostmanEngine::SendPositionPlayersOfYearMessage(const QString& articleId) {
    if (!articleId.isEmpty()) Send(postmanData.listPositionPlayersYearMessage, {.tag = POSITION_PLAYERS_YEAR_TAG, .tagId = articleId});
}

void BasePostmanEngine::SendLegendsContestMessage(const QString& articleId) {
    if (!articleId.isEmpty()) Send(postmanData.listLegendsContestMessage, {.tag = LEGENDS_CONTEST_TAG, .tagId = articleId});
}

void BasePostmanEngine::SendLegendsContestCityMessage(const QString& city) {
    Send(postmanData.listLegendsContestCityMessages, {.tokens = {{"CITY", city}}, .isNews = true});
}

void BasePostmanEngine::SendTutorialMessage(const SportsTeam& team, const std::vector<QString>& lastNames) {
    const QString assistant = ListExtensions::Sample(lastNames);
    Send(postmanData.listTutorialMessages,
         {.tokens = {{"ASSISTANT", assistant}, {"TEAM", team.getTeamCompleteName(true)}, {"COACH", team.CoachName}}, .sender = assistant, .tag = TUTORIAL_TAG});
}

void BasePostmanEngine::SendMinorTeamReportMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) {
    Send(postmanData.listMinorTeamReportMessages,
         {.tokens = {{"MINORTEAMCOACH", minorTeam.MinorCoach ? minorTeam.MinorCoach->Name : ""}, {"MINORTEAM", StringExtensions::LcFirst(minorTeam.GetTeamCompleteName(playerTeam))},
                     {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.getTeamCompleteName(true)}, {"WINS", QString::number(minorTeam.Wins)},
                     {"LOSSES", QString::number(minorTeam.Losses)}},
          .sender = CoachOf(minorTeam, playerTeam), .tag = MINOR_TEAM_TAG});
}

void BasePostmanEngine::SendMinorCoachLevelUpMessage(const SportsTeam& playerTeam, const MinorTeam& minorTeam) {
    Send(postmanData.ListMinorTeamLevelUpMessages,
         {.tokens = {{"MINORTEAMCOACH", minorTeam.MinorCoach ? minorTeam.MinorCoach->Name : ""}, {"MINORTEAM", StringExtensions::LcFirst(minorTeam.GetTeamCompleteName(playerTeam))},
                     {"COACH", playerTeam.CoachName}, {"TEAM", playerTeam.getTeamCompleteName(true)}},
          .sender = CoachOf(minorTeam, playerTeam), .tag = MINOR_TEAM_TAG});
}

void BasePostmanEngine::SendMinorCoachRetireMessage(const MinorTeam& minorTeam, const MinorCoach& coach) {
    Send(postmanData.ListMinorCoachRetiresMessages, {.tokens = {{"NAME", coach.Name}, {"TEAM", minorTeam.Name}}, .sender = coach.Name, .tag = MINOR_TEAM_TAG});
}

void BasePostmanEngine::SendNewCoachTeamWelcomeCareerModeMessage(const SportsTeam&, const SportsTeam& next) {
    const QString name = DataContainer::Instance().ProceduralTextEngine.ProceduralTextMetadata.ListFirstNames.GenerateText();
    Send(postmanData.ListNewCoachWelcomeCareerMode, {.tokens = {{"RNAME", name}, {"COACH", next.CoachName}, {"TEAM", next.getTeamCompleteName(true)}}, .sender = name});
}

void BasePostmanEngine::SendCoachChangedTeamCareerModeMessage(const SportsTeam& former, const SportsTeam& next) {
    Send(postmanData.ListChangedCoachTeamInCareerMode,
         {.tokens = {{"COACH", next.CoachName}, {"OLD_TEAM", former.getTeamCompleteName(true)}, {"TEAM", next.getTeamCompleteName(true)}}, .isNews = true});
}
