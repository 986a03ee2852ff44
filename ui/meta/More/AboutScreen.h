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
    Q_INVOKABLE void OnPrivacyPolicyClick() { Read("privacy"); }
    Q_INVOKABLE void OnTermsClick() { Read("terms"); }
    Q_INVOKABLE void OnLicensesClick() { Read("licences"); }
    Q_INVOKABLE void OnHiddenExportExceptionsClick();

private:
    void Read(const QString& page);
};
