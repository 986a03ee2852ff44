#pragma once
#include "QuindrelComponent.h"

class QQuickItem;
class ScreenManager;

// A page of the game. Its template creates it and shows what it knows.
class AbstractScreen : public QuindrelComponent {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Screens derive from it")
public:
    // Called before the template shows anything, and again (fromBack) when the screen above has closed.
    virtual void OnNavigateTo(INavigationArgs args, bool fromBack) = 0;
    virtual void OnNavigateFrom() {}

    void NavigateToScreen(const QString& name, const INavigationArgs& args = {});
    Q_INVOKABLE virtual void Finish(bool shouldEnablePreviousScreen = true);

    ::ScreenManager* ScreenManager = nullptr;
    QQuickItem* View = nullptr;
};
