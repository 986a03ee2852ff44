#pragma once
#include "GameBottomSheet.h"
#include "Question.h"

class SportsTeam;

// How much money to move: const double money = co_await budgetDialog.Show(coachTeam) gives 0 when nothing is moved.
class EditBudgetDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(QString money READ GetMoney NOTIFY Changed)
    Q_PROPERTY(QString verb MEMBER verb NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    Question<double>::Awaiter Show(const SportsTeam& coachTeam);                                // from wages to transfers
    Question<double>::Awaiter Show(const SportsTeam& secondTeam, double offeredMoney);          // to ask a buyer for less
    Q_INVOKABLE void OnAddOrRemoveMoneyClick(double amount);
    Q_INVOKABLE void OnValidateClick();
    void Hide() override;

private:
    QString GetMoney() const;

    QString title, hint, verb;
    double moneyToTransfer = 0, maxMoney = 0;
    Question<double> selection{this, 0};
};
