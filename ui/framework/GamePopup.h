#pragma once
#include "QuindrelComponent.h"

// What opens over a screen. It belongs to the screen's class; its view opens and closes with isShown.
class GamePopup : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(bool isShown READ IsShown NOTIFY Changed)
    Q_PROPERTY(int layer MEMBER layer NOTIFY Changed)
public:
    explicit GamePopup(QuindrelComponent* owner) : QuindrelComponent(owner) {}

    bool IsShown() const { return layer > 0; }
    virtual bool CoversScreen() const { return true; } // so the back key closes it first
    void Show();

    // Also what a press outside and the back key do.
    Q_INVOKABLE virtual void Hide();

private:
    friend class ScreenManager;
    int layer = 0; // 0 when hidden; of two shown the one opened last lies above
};
