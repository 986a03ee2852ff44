/*
 * Declares the museum screen: texts and numbers as properties that share the signal Changed, and
 * five lists as constant pointers to models. UpdateUi calls the private methods to refill them,
 * while tab, budget and outcome are set by the click handlers and survive a refresh.
 */
#pragma once
#include "Expedition.h"
#include "PersonRow.h"
#include "Rows.h"
#include "StadiumBaseScreen.h"
#include "StadiumRow.h"

class ExpeditionEngine;

// The cellar of the ground: who digs where, what they write home, and what of their finds is on show.
class StadiumMuseumScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int tab MEMBER tab NOTIFY Changed)
    Q_PROPERTY(int trainingPoints MEMBER trainingPoints NOTIFY Changed)
    Q_PROPERTY(int budget MEMBER budget NOTIFY Changed)
    Q_PROPERTY(QStringList budgets MEMBER budgets NOTIFY Changed)
    Q_PROPERTY(QString expedition MEMBER expedition NOTIFY Changed)
    Q_PROPERTY(int morale MEMBER morale NOTIFY Changed)
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString letter MEMBER letter NOTIFY Changed)
    Q_PROPERTY(QString outcome MEMBER outcome NOTIFY Changed)
    Q_PROPERTY(QString ending MEMBER ending NOTIFY Changed)
    Q_PROPERTY(QString exposed MEMBER exposed NOTIFY Changed)
    Q_PROPERTY(RowsModel* offers READ GetOffers CONSTANT)
    Q_PROPERTY(RowsModel* choices READ GetChoices CONSTANT)
    Q_PROPERTY(RowsModel* crew READ GetCrew CONSTANT)
    Q_PROPERTY(RowsModel* candidates READ GetCandidates CONSTANT)
    Q_PROPERTY(RowsModel* finds READ GetFinds CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_STADIUM_MUSEUM"; }

    Q_INVOKABLE void OnTabClick(int index);
    // The index is cast to a BudgetLevel, so the budgets must be listed in the order of that enum.
    Q_INVOKABLE void OnBudgetClick(int index);
    // Runs as a coroutine if the trip has a price, and does nothing more when the coach declines.
    Q_INVOKABLE void OnOfferClick(int index);
    Q_INVOKABLE void OnChoiceClick(int index);
    Q_INVOKABLE void OnFinishClick();
    // Taken by value, as the coroutine still needs the id after the popup has closed.
    Q_INVOKABLE void OnHireClick(QString id);
    Q_INVOKABLE void OnFireClick(QString id);
    Q_INVOKABLE void OnFindClick(int index);

    // The pointers stay the same for the life of the screen; only the rows behind them are
    // replaced.
    RowsModel* GetOffers() { return &offers; }
    RowsModel* GetChoices() { return &choices; }
    RowsModel* GetCrew() { return &crew; }
    RowsModel* GetCandidates() { return &candidates; }
    RowsModel* GetFinds() { return &finds; }

private:
    void UpdateUi() override;
    void ShowExpedition();
    void ListOffers();
    void ListPeople();
    void ListFinds();
    // Serves both crew and candidates, so it fills in only what is the same for the two.
    PersonRow Describe(const ExpeditionArcheologist& archeologist) const;

    // trainingPoints is a copy for display, renewed on each refresh; checks of what the coach can
    // pay ask the team itself.
    int tab = 0, trainingPoints = 0, budget = 0, morale = 0;
    QStringList budgets;
    // Of these texts only outcome is left alone by UpdateUi, so the result of a choice can still
    // be read after the refresh that follows it.
    QString expedition, title, letter, outcome, ending, exposed;
    Rows<StadiumRow> offers, choices, finds;
    Rows<PersonRow> crew, candidates;
};
