/*
 * Lets three prices be edited away from the stadium: Edit copies them in and asks, and the caller
 * writes them back with Apply once the answer is true.
 */
#include "StadiumPricesSheet.h"
#include "Stadium.h"

Question<bool>::Awaiter StadiumPricesSheet::Edit(const Stadium& stadium) {
    tickets = int(stadium.TicketsPrice), food = int(stadium.FoodPrice), shopping = int(stadium.ShoppingPrice);
    GamePopup::Show();
    return editing.Ask();
}

void StadiumPricesSheet::Apply(Stadium& stadium) const {
    stadium.TicketsPrice = Stadium::StadiumPrice(tickets);
    stadium.FoodPrice = Stadium::StadiumPrice(food);
    stadium.ShoppingPrice = Stadium::StadiumPrice(shopping);
}

void StadiumPricesSheet::OnValidateClick() {
    // The own Hide would dismiss the question before it gets its answer.
    GamePopup::Hide();
    editing.Give(true);
}

void StadiumPricesSheet::Hide() {
    GamePopup::Hide();
    editing.Dismiss();
}
