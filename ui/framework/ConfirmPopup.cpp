/*
 * Fills in the texts, opens the popup and returns an awaiter that a confirm or a hide settles.
 */
#include "ConfirmPopup.h"

Question<bool>::Awaiter ConfirmPopup::Show(const QString& question, const QString& verb, const QString& consequence) {
    title = question;
    confirmText = verb;
    message = consequence;
    GamePopup::Show();
    return selection.Ask();
}

void ConfirmPopup::OnConfirmClick() {
    // The base's Hide, since the one below would dismiss the question before the yes is given.
    GamePopup::Hide();
    selection.Give(true);
}

void ConfirmPopup::Hide() {
    GamePopup::Hide();
    selection.Dismiss();
}
