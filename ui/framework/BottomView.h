#pragma once
#include "QuindrelComponent.h"

class AbstractPlayerScreen;

// The bar that leads to the game's main places. Each of their screens has one.
class BottomView : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(bool isInArcadeMode MEMBER isInArcadeMode NOTIFY Changed)
public:
    using QuindrelComponent::QuindrelComponent;

    void InitScreenManager(const AbstractPlayerScreen& parentScreen);

    Q_INVOKABLE void OnNextGameClick() { SwitchTo("NextGame"); }
    Q_INVOKABLE void OnSeasonClick() { SwitchTo("Season"); }
    Q_INVOKABLE void OnClubhouseClick() { SwitchTo("Clubhouse/Clubhouse"); }
    Q_INVOKABLE void OnMpClick();
    Q_INVOKABLE void OnMoreClick() { SwitchTo("More/More"); }

private:
    void SwitchTo(const QString& screen);

    ScreenManager* screenManager = nullptr;
    bool isInArcadeMode = false;
};
