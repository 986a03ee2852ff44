/*
 * Works out what the user may offer and whether the offer can stand. Start sets the player, the
 * limits and the first proposal; a click then changes the years or the money and ends in UpdateUi,
 * which rebuilds the texts and the problem and tells QML. CheckForMoney reads that stored problem,
 * so a change that skips UpdateUi would be judged by the old one.
 */
#include "ContractTerms.h"
#include "NumberExtensions.h"
#include "PlayerGoalsEngine.h"
#include "PlayerUiHelper.h"
#include "Season.h"
#include "SportsTeam.h"
#include "StepMoney.h"
#include "Trader.h"

using NumberExtensions::ToMoney;

namespace {

// The money steps are given 0.5 as their floor, while an offer below 1 is refused in
// CheckForMoney.
constexpr double LOWEST_SALARY = 0.5, HIGHEST_SALARY = 100, LOWEST_ACCEPTED_SALARY = 1;
constexpr int LIFETIME_YEARS = 10, FAVORITE_LEVEL_FOR_LIFETIME = 4;
constexpr double DUST = 1e-6;                           // a payroll is the sum of many salaries

}

void ContractTerms::Start(const std::shared_ptr<Season>& league, const std::shared_ptr<SportsTeam>& club,
                          const std::shared_ptr<SportsPlayer>& player, bool isExtension, double money, int mostYears) {
    season = league, coachTeam = club, selectedPlayer = player;
    isExtensionContract = isExtension;
    maxYears = mostYears;
    contractProposedYears = league->GetYearsForContract(*player);
    if (league->IsCollegeMode()) minYears = maxYears = contractProposedYears;       // nobody leaves before the last exam
    contractOfferedMoney = money;
    auto& goals = PlayerGoalsEngine::GetInstance();
    canBeForLife = goals.GetFavoritePlayerId() == player->Id && goals.GetPlayerCurrentLevel(*player) >= FAVORITE_LEVEL_FOR_LIFETIME;
    UpdateUi();
}

QString ContractTerms::GetYearsLabel() const { return PlayerUiHelper::GetYearsLabel(contractProposedYears); }
QString ContractTerms::GetMoneyLabel() const { return ToMoney(contractOfferedMoney); }

// Late in the season only those extend who get all they want.
QString ContractTerms::FindProblem() const {
    const SportsPlayer& player = *selectedPlayer;
    // The years must match his wish exactly: a longer contract than he wants doesn't count as what
    // he wants, though more money does.
    const bool isWhatHeWants = contractOfferedMoney >= player.GetPlayerPrice() && contractProposedYears == season->GetYearsForContract(player);
    if (!isWhatHeWants && !Trader::IsPlayerOkayToNegotiate(*season, isExtensionContract))
        return GetString("contract_offer_timing_error", player.Name);
    // With 4.9999999 left, an offer of 5 passes, as 5 - 0.000001 is 4.999999.
    const bool isAffordable = coachTeam->GetRemainingMoney(*season, isExtensionContract) >= contractOfferedMoney - DUST;
    return isAffordable ? "" : GetString("contract_not_enough_money");
}

void ContractTerms::UpdateUi() {
    remainingMoney = GetString(isExtensionContract ? "contract_remaining_budgect_extension" : "contract_remaining_budgect",
                               ToMoney(coachTeam->GetRemainingMoney(*season, isExtensionContract)));
    summary = GetString("contract_offer_formatter", selectedPlayer->Name, contractProposedYears, ToMoney(contractOfferedMoney));
    problem = FindProblem();
    emit Changed();
}

void ContractTerms::OnAddOrRemoveYearClick(int change) {
    if (selectedPlayer->CurrentContract && selectedPlayer->CurrentContract->isInternational && !isExtensionContract)
        return ToastWithTranslation("scouting_contract_error");
    // After a lifetime offer of 10 years with maxYears at 3, one step down gives clamp(9, 1, 3) =
    // 3.
    contractProposedYears = std::clamp(contractProposedYears + change, minYears, maxYears);
    UpdateUi();
}

void ContractTerms::OnLifetimeContractClick() {
    // Set directly and not clamped, since ten years may lie above maxYears.
    contractProposedYears = LIFETIME_YEARS;
    UpdateUi();
}

void ContractTerms::OnAddOrRemoveMoneyClick(double change) {
    contractOfferedMoney = StepMoney(contractOfferedMoney, change, LOWEST_SALARY, HIGHEST_SALARY);
    UpdateUi();
}

bool ContractTerms::CheckForMoney() {
    if (contractOfferedMoney < LOWEST_ACCEPTED_SALARY) Toast(GetString("contract_offer_money_error", selectedPlayer->Name));
    // The toast covers the low salary alone; a problem already reaches the view through its own
    // property.
    return contractOfferedMoney >= LOWEST_ACCEPTED_SALARY && problem.isEmpty();
}
