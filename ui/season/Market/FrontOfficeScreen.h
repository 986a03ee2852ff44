/*
 * Puts the club's budget, fans, names and tactics in front of QML and owns the sheets and pickers
 * that edit them. The texts are ready-made copies, rebuilt together by UpdateUi, so a change to
 * the club shows once that has run. QML reaches the sheets through constant pointers and calls the
 * click methods, and those that edit wait for a sheet's answer before they touch the club.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ClubView.h"
#include "EditBudgetDialog.h"
#include "EditCoachesSheet.h"
#include "EditTeamSheet.h"
#include "FansCard.h"
#include "GenericStringPickerPopup.h"
#include "StrategyPicker.h"

// The user's office: the year's money, the fans, and who the club is.
class FrontOfficeScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ClubView club MEMBER club NOTIFY Changed)
    Q_PROPERTY(QString background MEMBER background NOTIFY Changed)
    Q_PROPERTY(QString totalBudget MEMBER totalBudget NOTIFY Changed)
    Q_PROPERTY(QString usedBudget MEMBER usedBudget NOTIFY Changed)
    Q_PROPERTY(double usedShare MEMBER usedShare NOTIFY Changed)
    Q_PROPERTY(QString freeAgentsBudget MEMBER freeAgentsBudget NOTIFY Changed)
    Q_PROPERTY(QString extensionsBudget MEMBER extensionsBudget NOTIFY Changed)
    Q_PROPERTY(QString transferBudget MEMBER transferBudget NOTIFY Changed)
    Q_PROPERTY(QString coachName MEMBER coachName NOTIFY Changed)
    Q_PROPERTY(QString coachingStyle MEMBER coachingStyle NOTIFY Changed)
    Q_PROPERTY(bool hasPlays MEMBER hasPlays NOTIFY Changed)
    Q_PROPERTY(FansCard fansCard MEMBER fansCard NOTIFY Changed)
    Q_PROPERTY(EditBudgetDialog* budgetDialog READ GetBudgetDialog CONSTANT)
    Q_PROPERTY(EditTeamSheet* teamSheet READ GetTeamSheet CONSTANT)
    Q_PROPERTY(EditCoachesSheet* coachesSheet READ GetCoachesSheet CONSTANT)
    Q_PROPERTY(StrategyPicker* strategyPicker READ GetStrategyPicker CONSTANT)
    Q_PROPERTY(GenericStringPickerPopup* picker READ GetPicker CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_COACHING"; }

    Q_INVOKABLE void OnEditBudgetClick();
    Q_INVOKABLE void OnPayrollHelpClick() { GoToHelpPage(5); }
    Q_INVOKABLE void OnEditTeamClick();
    Q_INVOKABLE void OnEditCoachesClick();
    Q_INVOKABLE void OnEditCoachingStyleClick();
    Q_INVOKABLE void OnOpenStrategyPickerClick();
    Q_INVOKABLE void OnPlaysClick() { NavigateToScreen("Clubhouse/StrategiesDashboard"); }
    Q_INVOKABLE void OnDisplayWatchListClick();

    // The getters point at members, so the pointers hold as long as the screen does and must not
    // be deleted.
    EditBudgetDialog* GetBudgetDialog() { return &budgetDialog; }
    EditTeamSheet* GetTeamSheet() { return &teamSheet; }
    EditCoachesSheet* GetCoachesSheet() { return &coachesSheet; }
    StrategyPicker* GetStrategyPicker() { return &strategyPicker; }
    GenericStringPickerPopup* GetPicker() { return &picker; }

private:
    void UpdateUi();

    ClubView club;
    // transferBudget stays empty when the season's rules know no transfer money.
    QString background, totalBudget, usedBudget, freeAgentsBudget, extensionsBudget, transferBudget, coachName, coachingStyle;
    // A share and not a percentage; it passes 1 when the payroll exceeds the budget, and is 1 when
    // there is no budget.
    double usedShare = 0;
    bool hasPlays = false;                  // to learn from
    // Replaced as a whole by UpdateUi, as its texts are made in its constructor.
    FansCard fansCard;
    EditBudgetDialog budgetDialog{this};
    EditTeamSheet teamSheet{this};
    EditCoachesSheet coachesSheet{this};
    StrategyPicker strategyPicker{this};
    GenericStringPickerPopup picker{this};
};
