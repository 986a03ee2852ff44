/*
 * Leads a talk between the coach and a player's agent about a new contract, in three steps:
 * introduction, length, money. OnNextStepClick moves on, and StartStep clears the talk and gives
 * the coach his turn. Each submitted offer is added as a message, held against an earlier one and
 * put to the player; Answer brings the reply after a delay, and then either Agree opens the way on
 * or Refuse takes morale and, unless the talk is over, gives the turn back. The years stay in
 * terms for the money step, where the contract is made.
 */
#include "ContractNegotiationScreen.h"
#include "DataContainer.h"
#include "Delay.h"
#include "JsonConverter.h"
#include "ListExtensions.h"
#include "NavigationArgs.h"
#include "NumberExtensions.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StringExtensions.h"
#include "TeamUiUtils.h"
#include "Trader.h"

namespace {

constexpr int MAX_YEARS = 5;
constexpr int FIRST_DAY_FOR_INTERNATIONALS = 3;         // of the offseason
// Waits are cut into steps, so that a tap or a changed offer counts within about 50 ms; HURRIED is
// two such steps.
constexpr int STEP = 50, HURRIED = 100;                 // milliseconds
constexpr int SEEN = 1000, RECONSIDERED = 2500;         // hardly anybody means to repeat what was refused

const ContractNegotiationMetadatas& Sayings() {
    // Loaded at the first call and kept until the program ends. The coroutines below hold
    // references to these texts across their waits, which works only because the object is static.
    static const auto sayings = JsonConverter::FromResFile<ContractNegotiationMetadatas>("Data/config/ContractNegotiationMetadatas");
    return sayings;
}

}

void ContractNegotiationScreen::OnNavigateTo(INavigationArgs args, bool fromBack) {
    AbstractPlayerScreen::OnNavigateTo(args, fromBack);
    // Coming back from another screen goes on with the same talk instead of starting it afresh.
    if (fromBack) return;
    const auto* details = std::any_cast<PlayerDetailsArgs>(&args);
    selectedPlayer = details ? coachTeam->GetPlayerById(details->PlayerId) : nullptr;
    // The null test has to stand first, as CheckForConditions dereferences the player.
    if (!selectedPlayer || !CheckForConditions()) return Finish();

    const RandomExtension::Aside dice;
    const auto& names = DataContainer::Instance().ProceduralTextEngine.ProceduralTextMetadata;
    agentFirstName = names.ListFirstNames.GenerateText();
    agentName = names.ListLastNames.GenerateText();
    club = TeamUiUtils::GetClub(*coachTeam);
    playerName = selectedPlayer->Name;
    morale = selectedPlayer->Morale;
    playerSubtitle = GetString("contract_negotiation_subtitle", selectedPlayer->Age, PlayerUiHelper::GetPlayerPositionLabel(*selectedPlayer));
    portrait = TeamUiUtils::GetPortrait(*selectedPlayer, coachTeam->Color);
    terms.Start(season, coachTeam, selectedPlayer, true, selectedPlayer->GetPlayerPrice(), MAX_YEARS);
    emit Changed();
    AddIntroMessage();
}

bool ContractNegotiationScreen::CheckForConditions() {
    const SportsPlayer& player = *selectedPlayer;
    const auto refuse = [](const QString& reason) {
        Toast(reason);
        return false;
    };
    if (HasGameInProgress()) return refuse(GetString("contract_offer_game_error", player.Name));
    if (player.hasAlreadyReceivedOfferFromTeam(coachTeam->Id)) return refuse(GetString("contract_offer_already_sent", player.Name));
    if (player.CurrentContract) {
        if (player.Morale < SportsPlayer::LOW_MORALE_NEGOTIATION_STOP)
            return refuse(GetStringAbout(player, "contract_offer_low_morale"));
        // Day 2 is still too soon, day 3 isn't.
        if (player.CurrentContract->isInternational && season->IsOffseason && season->OffseasonDay < FIRST_DAY_FOR_INTERNATIONALS)
            return refuse(GetString("contract_offer_international_too_soon", player.Name));
    }
    // The one refusal here without a message.
    if (!player.isEligibleForExtension()) return false;
    return IsInMyPlayerMode() ? refuse(GetString("my_player_feature_locked")) : true;
}

Background ContractNegotiationScreen::AddIntroMessage() {
    canGoOn = true;
    AddMessage(Sayings().ListIntroCoachMessages, true, 0, 0);
    co_await Answer(Sayings().ListIntroPlayerReplies, 0, 0);
}

void ContractNegotiationScreen::OnNextStepClick() {
    if (currentStep == Intro) co_await StartStep(Length, Sayings().ListDurationCoachIntroMessages);
    else if (currentStep == Length) co_await StartStep(Money, Sayings().ListMoneyCoachIntroMessages);
    else Finish();
}

QCoro::Task<> ContractNegotiationScreen::StartStep(NegotiationStep step, const Texts& opening) {
    currentStep = step;
    canGoOn = false;
    // Each step starts with an empty talk; AddMessage then passes the new list on to the view.
    messages.clear();
    AddMessage(opening, true, 0, 0);
    co_await TakeTurn(SEEN);
}

// Whoever taps on and on hasn't seen what the next tap would propose: he has to pause first, or to change the offer.
QCoro::Task<> ContractNegotiationScreen::TakeTurn(int pause) {
    isMyTurn = true;
    canPropose = isTapped = false;
    emit Changed();
    const auto offer = [&] { return std::pair(terms.contractProposedYears, terms.contractOfferedMoney); };
    const auto before = offer();
    // paused counts quiet time only. With a pause of 1000 it takes 20 steps without a tap; a tap
    // after 900 sets the count back to 0. A changed offer ends the loop at the next step, whatever
    // the count.
    for (int paused = 0; paused < pause && offer() == before; paused = std::exchange(isTapped, false) ? 0 : paused + STEP) co_await Delay(STEP);
    canPropose = true;
    emit Changed();
}

void ContractNegotiationScreen::Agree() {
    isMyTurn = false;
    canGoOn = true;
    emit Changed();
}

// Late in the season he signs for the years he wants, or not at all.
void ContractNegotiationScreen::OnSubmitContractDurationClick() {
    const int years = terms.contractProposedYears, wanted = selectedPlayer->GetYearsWantedForContract();
    const double price = selectedPlayer->GetPlayerPrice();
    AddMessage(Sayings().ListDurationCoachOfferMessages, true, years, 0);
    // Only the last refused length is remembered: 4, 2 and 4 again is weighed anew, while 4 and 4
    // costs the loss for repetition.
    if (years == lastContractProposedYears) {
        co_await Refuse(SportsPlayer::MORALE_LOST_BY_REPETITION, Sayings().ListDurationPlayerSameDurationMessages, price);
        co_return;
    }
    const bool isOpenToTalks = Trader::IsPlayerOkayToNegotiate(*season, true);
    // When he isn't open to talks and wants 3 years, 3 is agreed and both 2 and 4 are refused.
    const bool isAgreed = isOpenToTalks ? selectedPlayer->EvaluateContractOfferYears(*season, years, true, coachTeam->Popularity()) : years == wanted;
    if (isAgreed) {
        co_await Answer(Sayings().ListDurationPlayerAgreeMessages, years, price);
        Agree();
    } else {
        lastContractProposedYears = years;
        const Texts& texts = isOpenToTalks ? Sayings().ListDurationPlayerDisagreeMessages : Sayings().ListPlayerNotOkayToNegotiateMessages;
        co_await Refuse(SportsPlayer::MORALE_LOST_BY_REFUSAL, texts, price);
    }
}

void ContractNegotiationScreen::OnSubmitMoneyClick() {
    if (!terms.CheckForMoney()) co_return;
    const int years = terms.contractProposedYears;
    const double money = terms.contractOfferedMoney, price = selectedPlayer->GetPlayerPriceForTrade();
    AddMessage(Sayings().ListMoneyCoachOfferMessages, true, years, money);
    // The stored offer is replaced only by a higher one, so it is the highest so far: after 5
    // million, 5 or 4 count as repetition and only more is weighed.
    if (money <= lastContractOfferedMoney) {
        co_await Refuse(SportsPlayer::MORALE_LOST_BY_REPETITION, Sayings().ListMoneyPlayerSameMoneyMessages, price);
        co_return;
    }
    lastContractOfferedMoney = money;
    const bool isAccepted = selectedPlayer->EvaluateExtensionContractOfferMoney(*season, money, years, true, coachTeam->Popularity(), false, false);
    if (isAccepted) {
        selectedPlayer->AcceptContract(std::make_shared<SportsContract>(years, money, true, false), false);
        // Saved before the reply, so that leaving during the agent's delay doesn't lose the
        // contract.
        SaveSeason(false);
        co_await Answer(Sayings().ListMoneyPlayerAgreeMessages, years, money);
        Agree();
    } else {
        co_await Refuse(SportsPlayer::MORALE_LOST_BY_REFUSAL, Sayings().ListMoneyPlayerDisagreeMessages, price);
    }
}

// Whoever has lost too much of his good mood breaks off for good.
QCoro::Task<> ContractNegotiationScreen::Refuse(int lostMorale, const Texts& texts, double money) {
    // Comes before the reply, since the new morale decides which text he gives; saved at once, the
    // loss also outlasts leaving the screen.
    selectedPlayer->addOrRemoveMorale(-lostMorale);
    SaveSeason(false);
    const bool isOver = selectedPlayer->Morale < SportsPlayer::LOW_MORALE_NEGOTIATION_STOP;
    co_await Answer(isOver ? Sayings().ListPlayerLowMoraleMessages : texts, selectedPlayer->GetYearsWantedForContract(), money);
    // When it is over the turn isn't given back, and canGoOn is still false from StartStep.
    isMyTurn = !isOver;
    emit Changed();
    if (!isOver) co_await TakeTurn(RECONSIDERED);
}

// The agent takes his time, until somebody taps. The buttons wait where they are, so that none comes up under the finger.
QCoro::Task<> ContractNegotiationScreen::Answer(const Texts& texts, int years, double money) {
    loadingText = GetString(isImpatient ? "vosk_talk_loading" : "vosk_talk_hurry", GetAgent());
    emit Changed();
    const int usual = RandomExtension::NextInt(2000, 4000);
    // The limit is read anew at each step: impatience after 1500 ms ends the wait at the next
    // check, as 1500 is past 100, and impatience from the start leaves two steps.
    for (int taken = 0; taken < (isImpatient ? HURRIED : usual); taken += STEP) co_await Delay(STEP);
    loadingText = "";
    // Only now, so that the shown morale drops together with the reply.
    morale = selectedPlayer->Morale;
    AddMessage(texts, false, years, money);
}

void ContractNegotiationScreen::AddMessage(const Texts& texts, bool isFromCoach, int years, double money) {
    const auto& engine = DataContainer::Instance().ProceduralTextEngine;
    // Names and figures go in last, after the gender and procedural replacements, which therefore
    // don't work on a name. UcFirst follows below because a filled-in token may open the sentence.
    const QString text = engine.FillTokens(engine.ReplaceAllProceduralText(engine.ReplaceGenderTexts(engine.Tell(texts), *selectedPlayer)),
                                           {{"YEAR", PlayerUiHelper::GetYearsLabel(years)}, {"MONEY", NumberExtensions::ToMoney(money)},
                                            {"FAGENT", agentFirstName}, {"LAGENT", agentName}, {"AGENT", GetAgent()},
                                            {"PLAYER", selectedPlayer->Name}, {"COACH", coachTeam->CoachName}});
    const QString agent = StringExtensions::Format(Sayings().AgentNameFormatter, GetAgent());
    messages.push_back({StringExtensions::UcFirst(text), isFromCoach ? coachTeam->CoachName : agent, isFromCoach});
    talk.Set(messages);
    emit Changed();
}
