/*
 * Declares the newsletter form, which shows a problem with the address and whether a request is
 * under way. QML passes the typed address to OnValidateClick, so it isn't kept here.
 */
#pragma once
#include "AbstractPlayerScreen.h"

// Letters from whoever keeps the server.
class RegisterNewsletterScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString problem MEMBER problem NOTIFY Changed)
    Q_PROPERTY(bool isLoading MEMBER isLoading NOTIFY Changed)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_NEWSLETTER"; }

    Q_INVOKABLE void OnValidateClick(QString email);

private:
    QString problem;
    bool isLoading = false;
};
