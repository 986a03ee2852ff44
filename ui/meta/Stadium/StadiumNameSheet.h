#pragma once
#include "GameBottomSheet.h"
#include "Question.h"

// Asks for a name: const QString typed = co_await nameSheet.Show(…). Null when it was left; empty only where nothing need be typed.
class StadiumNameSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString hint MEMBER hint NOTIFY Changed)
    Q_PROPERTY(QString placeholder MEMBER placeholder NOTIFY Changed)
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString problem MEMBER problem NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    Question<QString>::Awaiter Show(const QString& question, const QString& explanation, const QString& example, const QString& current,
                                    int shortest, int longest);
    Q_INVOKABLE void OnValidateClick();
    void Hide() override;

private:
    QString title, hint, placeholder, name, problem;
    int minLength = 0, maxLength = 0;
    Question<QString> typing{this, QString()};
};
