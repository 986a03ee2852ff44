#pragma once
#include "GamePopup.h"

// Something to be told that a toast is too short for.
class MessagePopup : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QString message MEMBER message NOTIFY Changed)
public:
    using GamePopup::GamePopup;

    void Show(const QString& heading, const QString& text) {
        title = heading;
        message = text;
        GamePopup::Show();
    }

private:
    QString title, message;
};
