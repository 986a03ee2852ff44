/*
 * Shows a list and returns an awaiter for the index of the item picked. Hints and crests are
 * replaced on every Show, so a list without them clears those of the one before.
 */
#include "GenericStringPickerPopup.h"

Question<int>::Awaiter GenericStringPickerPopup::Show(const QString& question, const QStringList& listItems, int selection,
                                                          const QStringList& itemHints, const QStringList& itemCrests) {
    title = question;
    items = listItems, hints = itemHints, crests = itemCrests;
    current = selection;
    GamePopup::Show();
    return selectionTask.Ask();
}

void GenericStringPickerPopup::OnItemSelected(int index) {
    // The base's Hide, as the override would dismiss the question before the index is given.
    GamePopup::Hide();
    selectionTask.Give(index);
}

void GenericStringPickerPopup::Hide() {
    GamePopup::Hide();
    selectionTask.Dismiss();
}
