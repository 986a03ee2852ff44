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
    static inline std::function<void(bool isNextStep)> Click;
    Q_INVOKABLE static void OnClick(bool isNextStep) {
        if (Click) Click(isNextStep);
    }
};
