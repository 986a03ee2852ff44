/*
 * Asks for an amount of money in a bottom sheet and gives it to the coroutine that waits for it.
 * Both Show methods set the start, the ceiling and the texts, then open the sheet and return the
 * awaiter; validating gives the amount, while hiding dismisses the question.
 */
#include "EditBudgetDialog.h"
#include "NumberExtensions.h"
#include "SportsTeam.h"
#include "StepMoney.h"

using NumberExtensions::ToMoney;

namespace {

constexpr double MIN_MONEY = 1;

}

Question<double>::Awaiter EditBudgetDialog::Show(const SportsTeam& coachTeam) {
    moneyToTransfer = 0;
    // An overspent budget of -2 gives a ceiling of 0.
    maxMoney = std::max(0.0, coachTeam.moneyForFreeAgents());
    title = GetString("money_transfers_title");
    hint = GetString("money_transfers_budget_year", ToMoney(coachTeam.moneyForFreeAgents()), ToMoney(coachTeam.GetTransferMoney()));
    verb = GetString("money_transfers_move");
    GameBottomSheet::Show();
    return selection.Ask();
}

Question<double>::Awaiter EditBudgetDialog::Show(const SportsTeam& secondTeam, double offeredMoney) {
    moneyToTransfer = offeredMoney;
    maxMoney = std::min(offeredMoney, secondTeam.GetTransferMoney());
    title = GetString("trade_soccer_edit_money_title");
    hint = GetString("trade_soccer_edit_money_hint", secondTeam.City, ToMoney(secondTeam.GetTransferMoney()));
    verb = GetString("trade_soccer_edit_money_ask");
    GameBottomSheet::Show();
    return selection.Ask();
}

QString EditBudgetDialog::GetMoney() const { return ToMoney(moneyToTransfer); }

void EditBudgetDialog::OnAddOrRemoveMoneyClick(double amount) {
    moneyToTransfer = StepMoney(moneyToTransfer, amount, MIN_MONEY, maxMoney);
    emit Changed();
}

void EditBudgetDialog::OnValidateClick() {
    // The overridden Hide would dismiss the question before Give could answer it.
    GameBottomSheet::Hide();
    selection.Give(moneyToTransfer);
}

void EditBudgetDialog::Hide() {
    GameBottomSheet::Hide();
    selection.Dismiss();
}
