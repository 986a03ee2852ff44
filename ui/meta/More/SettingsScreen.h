/*
 * Declares the settings screen: switches as fields that QML reads, and the larger tasks as
 * components of their own for names, promo codes, online play and the confirmation of a restore.
 * The fields are copies for display, filled by OnNavigateTo and changed by the toggles, which also
 * write the real value. What a sport or a mode doesn't offer is told by HasOnline, CanReport and
 * DoClubsMakeOffers.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "ConfirmPopup.h"
#include "ImportNamesDialog.h"
#include "OnlineSettings.h"
#include "PromoCodesDialog.h"

// What the user likes to have otherwise, in all his games or in this one, and the way back when one has gone wrong.
class SettingsScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool hasSound MEMBER hasSound NOTIFY Changed)
    Q_PROPERTY(bool hasSlowGames MEMBER hasSlowGames NOTIFY Changed)
    Q_PROPERTY(bool hasReminder MEMBER hasReminder NOTIFY Changed)
    Q_PROPERTY(bool hasInjuries MEMBER hasInjuries NOTIFY Changed)
    Q_PROPERTY(bool hasTradeLetters MEMBER hasTradeLetters NOTIFY Changed)
    Q_PROPERTY(bool doClubsMakeOffers READ DoClubsMakeOffers NOTIFY Changed)
    Q_PROPERTY(bool isInArcadeMode READ IsInArcadeMode NOTIFY Changed)
    Q_PROPERTY(bool isAboutServer MEMBER isAboutServer NOTIFY Changed)
    Q_PROPERTY(bool hasOnline READ HasOnline NOTIFY Changed)
    Q_PROPERTY(bool canReport READ CanReport NOTIFY Changed)
    Q_PROPERTY(ImportNamesDialog* namesDialog READ GetNamesDialog CONSTANT)
    Q_PROPERTY(PromoCodesDialog* promoDialog READ GetPromoDialog CONSTANT)
    Q_PROPERTY(OnlineSettings* online READ GetOnline CONSTANT)
    Q_PROPERTY(ConfirmPopup* restorePopup READ GetRestorePopup CONSTANT)
public:
    // Must run before the switches are shown, as it replaces the defaults below with the stored
    // values.
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SETTINGS"; }

    Q_INVOKABLE void OnToggleSoundClick();
    Q_INVOKABLE void OnToggleSlowGamesClick();
    Q_INVOKABLE void OnToggleReminderClick();
    Q_INVOKABLE void OnToggleInjuriesClick();
    Q_INVOKABLE void OnToggleTradeLettersClick();
    Q_INVOKABLE void OnNamesClick() { namesDialog.Show(); }
    Q_INVOKABLE void OnNamesHelpClick();
    Q_INVOKABLE void OnPromoCodesClick() { promoDialog.Show(); }
    // Asks first, and replaces the game after a yes.
    Q_INVOKABLE void OnDangerRestoreBackupClick();

    // The getters give out addresses of members, so QML may use them as long as the screen lives
    // and must not delete them. That the address stays the same is why these properties are
    // CONSTANT.
    ImportNamesDialog* GetNamesDialog() { return &namesDialog; }
    PromoCodesDialog* GetPromoDialog() { return &promoDialog; }
    OnlineSettings* GetOnline() { return &online; }
    ConfirmPopup* GetRestorePopup() { return &restorePopup; }

private:
    // Stricter than CanReport: a sport without online play can still send a report.
    bool HasOnline() const;                             // other coaches
    bool CanReport() const;                             // a game that is stuck, and fetch it mended
    bool DoClubsMakeOffers() const;

    // Starting values until OnNavigateTo has run; isAboutServer stays false unless SettingsArgs
    // ask for it.
    bool hasSound = true, hasSlowGames = false, hasReminder = true, hasInjuries = false, hasTradeLetters = true, isAboutServer = false;
    ImportNamesDialog namesDialog{this};
    PromoCodesDialog promoDialog{this};
    OnlineSettings online{this};
    ConfirmPopup restorePopup{this};
};
