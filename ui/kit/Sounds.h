#pragma once
#include <QObject>
#include <QtQml/qqmlregistration.h>

#include <functional>

// What is heard when something is pressed. Who plays the sounds of the game sets it.
class Sounds : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    enum Kind { Press, NextStep, Menu, MainMenu };
    Q_ENUM(Kind)

    static inline std::function<void(Kind)> Play;
    Q_INVOKABLE static void OnClick(Kind kind) {
        if (Play) Play(kind);
    }
};
