#include "GenericStringPickerPopup.h"

Question<int>::Awaiter GenericStringPickerPopup::Show(const QString& question, const QStringList& listItems, int selection) {
    title = question;
    items = listItems;
    current = selection;
    GamePopup::Show();
    return selectionTask.Ask();
}

void GenericStringPickerPopup::OnItemSelected(const QString& item) {
    GamePopup::Hide();
    selectionTask.Give(int(items.indexOf(item)));
}

void GenericStringPickerPopup::Hide() {
    GamePopup::Hide();
    selectionTask.Dismiss();
}
