#pragma once
#include "AbstractPlayerScreen.h"
#include "BottomView.h"

// The way back to the main menu, help, and what the user likes to have otherwise.
class MoreScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool hasSound MEMBER hasSound NOTIFY Changed)
    Q_PROPERTY(bool hasSlowGames MEMBER hasSlowGames NOTIFY Changed)
    Q_PROPERTY(bool hasInjuries MEMBER hasInjuries NOTIFY Changed)
    Q_PROPERTY(BottomView* bottomView READ GetBottomView CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_MORE"; }

    Q_INVOKABLE void OnMainMenuClick();
    Q_INVOKABLE void OnHelpClick();
    Q_INVOKABLE void OnBeginnerGuideClick();
    Q_INVOKABLE void OnAboutClick() { NavigateToScreen("More/About"); }
    Q_INVOKABLE void OnToggleSoundClick();
    Q_INVOKABLE void OnToggleSlowGamesClick();
    Q_INVOKABLE void OnToggleInjuriesClick();

    BottomView* GetBottomView() { return &bottomView; }

private:
    bool hasSound = true, hasSlowGames = false, hasInjuries = false;
    BottomView bottomView{this};
};
