/*
 * Declares a popup that keeps three prices as plain numbers while they are edited, so the stadium
 * itself stays untouched until Apply.
 */
#pragma once
#include "GameBottomSheet.h"
#include "Question.h"

class Stadium;

// What tickets, food and the things in the shops cost: co_await pricesSheet.Edit(stadium).
class StadiumPricesSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(int tickets MEMBER tickets NOTIFY Changed)
    Q_PROPERTY(int food MEMBER food NOTIFY Changed)
    Q_PROPERTY(int shopping MEMBER shopping NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    Question<bool>::Awaiter Edit(const Stadium& stadium);
    Q_INVOKABLE void OnValidateClick();
    void Hide() override;
    // Meant for after Edit has answered true; it neither saves the stadium nor refreshes a screen.
    void Apply(Stadium& stadium) const;

private:
    int tickets = 0, food = 0, shopping = 0;
    Question<bool> editing{this, false};
};
