/*
 * Holds the state of a popup for a team's tactics: the strategies, each with its choices and the
 * one selected, and a yes-or-no question that the caller of Show awaits. QML reads the rows
 * through one model and reports clicks back by number.
 */
#pragma once
#include "GamePopup.h"
#include "Question.h"
#include "Rows.h"
#include "SportTables.h"

struct StrategyRow {
    Q_GADGET
    QML_VALUE_TYPE(strategyRow)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QStringList choices MEMBER choices)
    Q_PROPERTY(int selection MEMBER selection)
public:
    QString title, description;
    QStringList choices;
    int selection = 0;
    bool operator==(const StrategyRow&) const = default;
};

// A club's tactics: co_await strategyPicker.Show(team) tells whether they have changed. They hold from the next action on.
class StrategyPicker : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(RowsModel* strategies READ GetStrategies CONSTANT)
public:
    using GamePopup::GamePopup;

    // The model is a member of the popup, so the pointer stays the same for the popup's whole life
    // and only its contents change.
    RowsModel* GetStrategies() { return &strategies; }
    Question<bool>::Awaiter Show(const std::shared_ptr<SportsTeam>& team);
    Q_INVOKABLE void OnChoiceClick(int strategy, int choice);
    Q_INVOKABLE void OnConfirmClick();
    void Hide() override;

private:
    std::vector<StrategyRow> rows;
    Rows<StrategyRow> strategies;
    // Shared, so that the team stays alive as long as the popup refers to it.
    std::shared_ptr<SportsTeam> coachTeam;
    std::vector<SportTables::Tactic> tactics;
    Question<bool> confirmation{this, false};
};
