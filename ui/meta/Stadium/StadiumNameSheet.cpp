/*
 * Asks for a name on a popup and hands the answer to the coroutine that awaits Show.
 * OnValidateClick answers only with a name of allowed length, Hide dismisses the question.
 */
#include "StadiumNameSheet.h"

Question<QString>::Awaiter StadiumNameSheet::Show(const QString& question, const QString& explanation, const QString& example, const QString& current,
                                                  int shortest, int longest) {
    title = question, hint = explanation, placeholder = example, name = current;
    minLength = shortest, maxLength = longest;
    problem.clear();
    GamePopup::Show();
    return typing.Ask();
}

void StadiumNameSheet::OnValidateClick() {
    name.removeIf([](QChar sign) { return QStringView(u"\"\\/").contains(sign); });
    const QString typed = name.trimmed();
    const bool isValid = typed.size() >= minLength && typed.size() <= maxLength;
    problem = isValid ? "" : GetString("stadium_rename_invalid", minLength, maxLength);
    if (!isValid) return emit Changed();
    // The base's Hide, since the own one would dismiss the question before Give answers it.
    GamePopup::Hide();
    // Null stands for a sheet that was left, so an allowed empty name goes out as "".
    typing.Give(typed.isNull() ? QString("") : typed);
}

void StadiumNameSheet::Hide() {
    GamePopup::Hide();
    typing.Dismiss();
}
