/*
 * A popup with one yes-or-no question, whose texts are set anew on each Show and whose answer
 * comes back through a Question.
 */
#pragma once
#include "GamePopup.h"
#include "Question.h"

// One decision that costs something: co_await releasePopup.Show("Release Halvorsund?", "Release") tells whether to.
class ConfirmPopup : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString message MEMBER message NOTIFY Changed)
    Q_PROPERTY(QString confirmText MEMBER confirmText NOTIFY Changed)
public:
    using GamePopup::GamePopup;

    // Without a consequence the message is emptied, so none lingers from the question before.
    Question<bool>::Awaiter Show(const QString& question, const QString& verb, const QString& consequence = {});
    Q_INVOKABLE void OnConfirmClick();
    void Hide() override;

private:
    QString title, message, confirmText;
    // false is what it falls back on when nobody confirms.
    Question<bool> selection{this, false};
};
