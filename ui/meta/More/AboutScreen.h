/*
 * Leads to the news and to the pages on privacy, terms and licences, and shows the version. It
 * keeps no state: the version can't change while the program runs, so the property is constant and
 * navigation has nothing to load.
 */
#pragma once
#include "AbstractScreen.h"

// Which Quindrel this is, what is new in it, and what it promises.
class AboutScreen : public AbstractScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString version READ GetVersion CONSTANT)
public:
    void OnNavigateTo(INavigationArgs, bool) override {}
    QString GetScreenNameForAnalytics() const override { return "SCREEN_ABOUT"; }
    QString GetVersion() const;

    Q_INVOKABLE void OnWhatsNewClick() { NavigateToScreen("More/WhatsNew"); }
    Q_INVOKABLE void OnPrivacyPolicyClick() { GoToAboutPage("privacy"); }
    Q_INVOKABLE void OnTermsClick() { GoToAboutPage("terms"); }
    Q_INVOKABLE void OnLicensesClick() { GoToAboutPage("licences"); }
    Q_INVOKABLE void OnHiddenExportExceptionsClick();
};
