#pragma once
#include "QuindrelComponent.h"

class AbstractPlayerScreen;

// The bar that leads to the game's main places. Each of their screens has one.
class BottomView : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(bool isInArcadeMode MEMBER isInArcadeMode NOTIFY Changed)
    Q_PROPERTY(bool hasClubhouse READ HasClubhouse CONSTANT)
    Q_PROPERTY(bool hasMultiplayer READ HasMultiplayer CONSTANT)
    Q_PROPERTY(bool hasMpChip MEMBER hasMpChip NOTIFY Changed)
public:
    using QuindrelComponent::QuindrelComponent;

    static bool HasClubhouse(); // it takes three offices to be worth a place
    static bool HasMultiplayer(); // soccer alone has other coaches
    void InitScreenManager(const AbstractPlayerScreen& parentScreen);

    Q_INVOKABLE void OnNextGameClick() { SwitchTo("NextGame"); }
    Q_INVOKABLE void OnSeasonClick() { SwitchTo("Season"); }
    Q_INVOKABLE void OnClubhouseClick() { SwitchTo("Clubhouse/Clubhouse"); }
    Q_INVOKABLE void OnMpClick();
    Q_INVOKABLE void OnMoreClick() { SwitchTo("More/More"); }

private:
    void SwitchTo(const QString& screen);

    ScreenManager* screenManager = nullptr;
    bool isInArcadeMode = false, hasMpChip = false; // the chip: there is something he doesn't know yet
};
