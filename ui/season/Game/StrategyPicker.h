/*
 * Declares the popup in which a soccer team's strategies are chosen, and the row that describes
 * one of them. QML gets the rows through a constant model pointer and answers with two clicks, one
 * for a choice and one to confirm. The team is kept between Show and those clicks.
 */
#pragma once
#include "ConfirmPopup.h"
#include "Rows.h"

class SoccerTeam;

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
    // An index into choices; it starts at the first.
    int selection = 0;
    bool operator==(const StrategyRow&) const = default;
};

// A club's eight tactics. Confirmed, they hold from the next action on.
class StrategyPicker : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(RowsModel* strategies READ GetStrategies CONSTANT)
public:
    using GamePopup::GamePopup;

    RowsModel* GetStrategies() { return &strategies; }
    void Show(const std::shared_ptr<SoccerTeam>& team);
    // Both numbers are indexes: which strategy, and which of its choices.
    Q_INVOKABLE void OnChoiceClick(int strategy, int choice);
    Q_INVOKABLE void OnConfirmClick();

private:
    std::vector<StrategyRow> rows;
    Rows<StrategyRow> strategies;
    // Held as a shared pointer, so the team outlives the time the popup is open.
    std::shared_ptr<SoccerTeam> coachTeam;
};
