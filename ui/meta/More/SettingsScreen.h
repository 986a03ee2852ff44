#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "OnlineSettings.h"

// What the user likes to have otherwise, in all his games or in this one, and the way back when one has gone wrong.
class SettingsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool hasSound MEMBER hasSound NOTIFY Changed)
    Q_PROPERTY(bool hasSlowGames MEMBER hasSlowGames NOTIFY Changed)
    Q_PROPERTY(bool hasInjuries MEMBER hasInjuries NOTIFY Changed)
    Q_PROPERTY(bool hasTradeLetters MEMBER hasTradeLetters NOTIFY Changed)
    Q_PROPERTY(bool isInArcadeMode READ IsInArcadeMode NOTIFY Changed)
    Q_PROPERTY(OnlineSettings* online READ GetOnline CONSTANT)
    Q_PROPERTY(ConfirmPopup* restorePopup READ GetRestorePopup CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SETTINGS"; }

    Q_INVOKABLE void OnToggleSoundClick();
    Q_INVOKABLE void OnToggleSlowGamesClick();
    Q_INVOKABLE void OnToggleInjuriesClick();
    Q_INVOKABLE void OnToggleTradeLettersClick();
    Q_INVOKABLE void OnDangerRestoreBackupClick();

    OnlineSettings* GetOnline() { return &online; }
    ConfirmPopup* GetRestorePopup() { return &restorePopup; }

private:
    bool hasSound = true, hasSlowGames = false, hasInjuries = false, hasTradeLetters = true;
    OnlineSettings online{this};
    ConfirmPopup restorePopup{this};
};
