/*
 * Declares a menu whose entries mostly just navigate. The hint on unsaved data is stored when the
 * screen is entered, while hasNewsletter is worked out at every reading, so a login that ends
 * later needs no field, just the signal.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "BottomView.h"

// The way back to the main menu, the settings, and help.
class MoreScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
    Q_PROPERTY(QString mainMenuHint MEMBER mainMenuHint NOTIFY Changed)
    Q_PROPERTY(bool hasNewsletter READ HasNewsletter NOTIFY Changed)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MORE"; }

    Q_INVOKABLE void OnSettingsClick() { NavigateToScreen("More/Settings"); }
    Q_INVOKABLE void OnHelpClick();
    Q_INVOKABLE void OnBeginnerGuideClick();
    Q_INVOKABLE void OnNewsletterClick() { NavigateToScreen("More/RegisterNewsletter"); }
    Q_INVOKABLE void OnAboutClick() { NavigateToScreen("More/About"); }

    static bool HasNewsletter();
    BottomView* GetBottomView() { return &bottomView; }

private:
    // Started by OnNavigateTo and not awaited there, so a slow server can't hold up the screen.
    Background LookForNewsletter();

    BottomView bottomView{this};
    QString mainMenuHint;
};
